import { defineSlice } from '../../../core/store/defineSlice';
import type { DescribedFile } from '../../../ui/fields/UploadModal';
import { type ChangeCount, countChange, countDoubt } from '../../shared/changeCount';
import { type FilteredState, storedFilters } from '../../shared/lists/filteredState';
import { storedLists } from '../../shared/lists/storedList';
import { lookupLists } from '../../shared/lookups/lookups';
import type {
  CommissionCountry,
  CommissionDocument,
  CommissionFilters,
  CommissionInput,
  CommissionLocality,
  CommissionStatus,
  ProposedLocality,
  ServiceCommission,
} from './ServiceCommissionsApi';

type Id = ServiceCommission['id_comision'];

interface Lists {
  commissions: ServiceCommission;
  /** The recent trips of the home screen. */
  widgetCommissions: ServiceCommission;
  countries: CommissionCountry;
  locations: CommissionLocality;
  /** The proposed origins and destinations. */
  sources: ProposedLocality;
  destinations: ProposedLocality;
}

const lists = storedLists<Lists>()({
  commissions: ['serviceCommissions', (page = 0) => ({ page })],
  widgetCommissions: ['serviceCommissionsWidget', () => ({})],
  countries: ['serviceCommissionsCountries', (search?: string, page = 0) => ({ search, page })],
  locations: [
    'serviceCommissionsLocations',
    (countryId: CommissionCountry['id_pais'], search?: string, page = 0) => ({ countryId, search, page }),
  ],
  sources: ['serviceCommissionsLocationsProposedSources', () => ({})],
  destinations: ['serviceCommissionsLocationsProposedDestinations', () => ({})],
});

export const lookups = lookupLists<{ statuses: CommissionStatus }>()({
  statuses: ['serviceCommissionsStatuses', 'loadingStatus', 'statusesHasMorePages'],
});

/** Of the list of trips; countries and places are asked for with a search of their own. */
const narrowing = storedFilters<CommissionFilters>()('ServiceCommissions');

/** One end of a leg: the leg's position, counted from 1, and "S" for where it starts or "D" for its destination. */
export interface LegEnd {
  number: number;
  type: 'S' | 'D';
  /** Names the trip, by the opening of its editor: a chooser of places may outlast it. */
  opening?: number;
}

/** A place that was found, or typed, for one end of a leg. */
export interface ChosenLocation {
  location: CommissionLocality & CommissionCountry;
  navigationData: LegEnd;
}

export type ServiceCommissionsState = typeof lists.INITIAL_STATE &
  typeof lookups.INITIAL_STATE &
  FilteredState<CommissionFilters> &
  ChangeCount & {
    /** The default origin, as the back end sends it. */
    sourcesDefault: unknown;
    detail: ServiceCommission | null;
    /** The trip whose detail was asked for last. */
    detailId: Id | null;
    loadingDetail: boolean;
    isDetailServiceError: boolean;
    /** What the chooser of places leaves for the editor. */
    chosenLocation: ChosenLocation | null;
  };

declare module '../../../core/store/StoreState' {
  interface StoreState {
    serviceCommissions: ServiceCommissionsState;
  }
}

export const serviceCommissionsSlice = defineSlice(
  'serviceCommissions',
  {
    ...lists.INITIAL_STATE,
    ...lookups.INITIAL_STATE,
    ...narrowing.INITIAL_STATE,
    sourcesDefault: null,
    detail: null,
    detailId: null,
    loadingDetail: false,
    isDetailServiceError: false,
    changeCount: 0,
    chosenLocation: null,
  },
  {
    ...lists.creators,
    ...lookups.creators,
    ...narrowing.creators,
    serviceCommissionsLocationsProposedSourcesDefaultRequest: () => ({}),
    serviceCommissionsLocationsProposedSourcesDefaultSuccess: (sourcesDefault: unknown) => ({ sourcesDefault }),
    serviceCommissionsLocationsProposedSourcesDefaultFailure: (error: string) => ({ error }),
    serviceCommissionsDetailRequest: (commissionId: Id) => ({ commissionId }),
    serviceCommissionsDetailSuccess: (detail: ServiceCommission) => ({ detail }),
    serviceCommissionsDetailFailure: (error: string) => ({ error }),
    serviceCommissionsDetailReset: () => ({}),
    serviceCommissionsAddRequest: (commission: CommissionInput) => ({ commission }),
    serviceCommissionsAddSuccess: (response?: string | null) => ({ response }),
    serviceCommissionsAddFailure: (error?: string) => ({ error }),
    serviceCommissionsEditRequest: (commission: CommissionInput) => ({ commission }),
    serviceCommissionsEditSuccess: (commission: CommissionInput, response?: string | null) => ({
      commission,
      response,
    }),
    serviceCommissionsEditFailure: (error?: string) => ({ error }),
    serviceCommissionsDeleteRequest: (commissionId: Id) => ({ commissionId }),
    serviceCommissionsDeleteSuccess: () => ({}),
    serviceCommissionsDeleteFailure: (error?: string) => ({ error }),
    serviceCommissionsAddDocumentRequest: (file: DescribedFile, commissionId: Id) => ({ file, commissionId }),
    serviceCommissionsAddDocumentSuccess: (response?: string | null) => ({ response }),
    serviceCommissionsAddDocumentFailure: (error?: string) => ({ error }),
    serviceCommissionsDeleteDocumentRequest: (attachedId: CommissionDocument['id_archivo'], commissionId: Id) => ({
      attachedId,
      commissionId,
    }),
    serviceCommissionsDeleteDocumentSuccess: () => ({}),
    serviceCommissionsDeleteDocumentFailure: (error?: string) => ({ error }),
    setServiceCommissionsLocation: (chosenLocation: ChosenLocation | null) => ({ chosenLocation }),
  },
  {
    ...lists.handlers,
    ...lookups.handlers,
    ...narrowing.handlers,
    serviceCommissionsLocationsProposedSourcesDefaultSuccess: (_state, { sourcesDefault }) => ({ sourcesDefault }),
    serviceCommissionsLocationsProposedSourcesDefaultFailure: () => ({ sourcesDefault: null }),
    serviceCommissionsDetailRequest: ({ detail, detailId }, { commissionId = null }) => ({
      // Only the trip that was opened shows; it stays while it is loaded anew.
      detail: commissionId === detailId ? detail : null,
      detailId: commissionId,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    serviceCommissionsDetailSuccess: (_state, { detail }) => ({ detail, loadingDetail: false }),
    serviceCommissionsDetailFailure: () => ({ detail: null, loadingDetail: false, isDetailServiceError: true }),
    serviceCommissionsDetailReset: () => ({ detail: null }),
    serviceCommissionsAddSuccess: countChange,
    serviceCommissionsAddFailure: countDoubt,
    serviceCommissionsEditFailure: countDoubt,
    serviceCommissionsEditSuccess: (state, answer) => ({
      ...countChange(state),
      // Opened again, the trip would show its former times until it is loaded, and they could be saved anew.
      detail: state.detailId === answer.commission.commissionId ? null : state.detail,
    }),
    serviceCommissionsDeleteSuccess: countChange,
    serviceCommissionsDeleteFailure: countDoubt,
    setServiceCommissionsLocation: (_state, { chosenLocation }) => ({ chosenLocation }),
  },
);

export const { Types: ServiceCommissionsTypes, Actions: ServiceCommissionsActions } = serviceCommissionsSlice;
export default ServiceCommissionsActions;
