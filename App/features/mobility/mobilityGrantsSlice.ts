/*
 * Defines the store state of the mobility feature and the actions that change it. Shared builders
 * supply the parts for the paged list, the lookups and the filters with search; the study plans
 * and the request for a place are added here. Request actions start the workflows, whose success
 * and failure actions come back to the handlers below. The screens read the result, and the filter
 * screen also uses the exported lookup fields.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import { countChange, countDoubt } from '../shared/changeCount';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import { lookupLists } from '../shared/lookups/lookups';
import { REQUESTS_STATE, type RequestsState } from '../shared/requests/requestsState';
import type { Enrolled } from '../shared/requests/requestTabs';
import type {
  Country,
  Duration,
  HostUniversity,
  MobilityGrant,
  MobilityGrantFilters,
  MobilityType,
} from './MobilityGrantsApi';

/**
 * Pages start at 0: a request with 'S' alone carries { enroll: 'S', page: 0 }.
 */
const grants = publishedList<MobilityGrant>()('subjects', 'mobilityGrantsSubjects', (enroll: Enrolled, page = 0) => ({
  enroll,
  page,
}));

interface Lookups {
  types: MobilityType;
  countries: Country;
  universities: HostUniversity;
  durations: Duration;
}

/**
 * Each row gives the stem of the action names, the loading flag and the flag for further pages.
 * From 'mobilityGrantsCountries' come the Request, Success and Failure creators that the workflows
 * and the filter screen use, so changing a stem changes those names too.
 */
export const lookups = lookupLists<Lookups>()({
  types: ['mobilityGrantsTypes', 'loadingTypes', 'typesHasMorePages'],
  countries: ['mobilityGrantsCountries', 'loadingCountries', 'countriesHasMorePages'],
  universities: ['mobilityGrantsUniversities', 'loadingUniversities', 'universitiesHasMorePages'],
  durations: ['mobilityGrantsDurations', 'loadingDurations', 'durationsHasMorePages'],
});

type MobilityGrantsState = PublishedListState<'subjects', MobilityGrant> &
  typeof lookups.INITIAL_STATE &
  RequestsState<MobilityGrantFilters> & {
    /** Those with which one can ask for the grant pressed last; null until they have come. */
    studyPlans: StudyPlan[] | null;
    /**
     * The grants screen waits for this to fall before it opens the form.
     */
    loadingStudyPlans: boolean;
  };

declare module '../../core/store/StoreState' {
  interface StoreState {
    /**
     * Adds the slice to the typed store; the key has to be the name given to defineSlice.
     */
    mobilityGrants: MobilityGrantsState;
  }
}

/**
 * The arguments are the name, the first state, the action creators and the handlers. A handler
 * returns only the fields it changes.
 */
export const mobilityGrantsSlice = defineSlice(
  'mobilityGrants',
  {
    ...grants.INITIAL_STATE,
    ...lookups.INITIAL_STATE,
    ...REQUESTS_STATE,
    studyPlans: null,
    loadingStudyPlans: false,
  },
  {
    ...grants.creators,
    ...lookups.creators,
    mobilityGrantsStudyPlansRequest: (mobilityType: MobilityGrant['tipo_movilidad']) => ({ mobilityType }),
    mobilityGrantsStudyPlansSuccess: (studyPlans: StudyPlan[]) => ({ studyPlans }),
    mobilityGrantsStudyPlansFailure: (error: string) => ({ error }),
    // Has no handler, so the state does not change until the answer comes. The card recognises its
    // own running request by grantCode.
    mobilityGrantsSubscribeRequest: (
      studyPlanCode: StudyPlan['codigo_programa'],
      grantCode: MobilityGrant['codigo_detalle_plaza'],
      share: 'S' | 'N',
    ) => ({ studyPlanCode, grantCode, share }),
    mobilityGrantsSubscribeSuccess: () => ({}),
    // The error is left out when the outcome is unclear, and countDoubt treats that case
    // differently from a refusal with a reason.
    mobilityGrantsSubscribeFailure: (error?: string) => ({ error }),
    setFilters: (filters: MobilityGrantFilters | null) => ({ filters }),
    /** Reaches the filters of every list that can be asked from. */
    resetFilters: () => ({}),
    // Called without a text, it clears the search.
    setMobilityGrantsSearch: (search: string | null = null) => ({ search }),
  },
  {
    ...grants.handlers,
    ...lookups.handlers,
    // Clearing the old plans first is essential: after loading, null tells the screen that the
    // fetch failed, and plans of another mobility type cannot be offered.
    mobilityGrantsStudyPlansRequest: () => ({ studyPlans: null, loadingStudyPlans: true }),
    mobilityGrantsStudyPlansSuccess: (_state, { studyPlans }) => ({ studyPlans, loadingStudyPlans: false }),
    // Leaves studyPlans at the null which the request has set.
    mobilityGrantsStudyPlansFailure: () => ({ loadingStudyPlans: false }),
    mobilityGrantsSubscribeSuccess: countChange,
    mobilityGrantsSubscribeFailure: countDoubt,
    setFilters: (_state, { filters }) => ({ filters }),
    // The search text stays as it is.
    resetFilters: () => ({ filters: null }),
    setMobilityGrantsSearch: (_state, { search }) => ({ search }),
  },
);

export const { Types: MobilityGrantsTypes, Actions: MobilityGrantsActions } = mobilityGrantsSlice;
export default MobilityGrantsActions;
