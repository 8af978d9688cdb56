/*
 * Holds what the occupancy screens and the widget share: the periods, the summary of one period, a
 * page of groups, the lookup lists and the filters. Requests for periods, summary and groups mark
 * their part as loading and clear its error flag, and the matching success or failure ends the
 * loading. The calls themselves are made by the workflows. The set actions only change the
 * question; the answer to it has to be requested separately.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import type { AcademicPeriod } from '../shared/academic/academicSlice';
import { lookupLists, type Named } from '../shared/lookups/lookups';
import type { Centre, OccupancyGroup, OccupancySummary, StudySubtype } from './GroupOccupancyApi';

export interface GroupOccupancyFilters {
  university?: Named<Centre>;
  subtype?: Named<StudySubtype>;
  studyPlan?: Named<StudyPlan>;
  /** In per cent; absent: from 0 and up to 100. */
  minOccupancy?: number;
  maxOccupancy?: number;
}

/** The centre and the kind of studies whose plans are asked for. */
export interface StudyPlansQuestion {
  university?: Centre['codigo_centro'];
  subtype?: StudySubtype['codigo_subtipoestudio'];
}

/**
 * The key is the state field with the options; the entry gives the prefix of the action names, the
 * loading flag and the more-pages flag. The prefix 'groupOccupancySubtypes' stands behind
 * groupOccupancySubtypesRequest and groupOccupancySubtypesSuccess, so changing it changes those
 * names too.
 */
export const lookups = lookupLists<{ universities: Centre; subtypes: StudySubtype; studyPlans: StudyPlan }>()({
  universities: ['groupOccupancyUniversities', 'loadingUniversities', 'universityHasMorePages'],
  subtypes: ['groupOccupancySubtypes', 'loadingSubtypes', 'subtypesHasMorePages'],
  studyPlans: ['groupOccupancyStudyPlans', 'loadingStudyPlans', 'studyPlansHasMorePages'],
});

type Lookups = typeof lookups.INITIAL_STATE;

interface GroupOccupancyState extends Lookups {
  /** Null until they have come. */
  groupOccupancyPeriods: AcademicPeriod[] | null;
  groupOccupancyActivePeriod: string | null;
  groupOccupancySummary: OccupancySummary | null;
  /** The period that the summary is about, or was asked for. */
  summaryPeriod: string | null;
  /** The page received last. */
  details: OccupancyGroup[] | null;
  /** The periods or the summary are loading. */
  loading: boolean;
  loadingDetail: boolean;
  hasMorePages: boolean;
  filters: GroupOccupancyFilters | null;
  search: string | null;
  /**
   * What the latest plans request asked for, so that a screen can tell whether `studyPlans` fits
   * its own choices.
   */
  studyPlansQuestion: StudyPlansQuestion | null;
  isSummaryServiceError: boolean;
  isPeriodsServiceError: boolean;
  isDetailServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    groupOccupancy: GroupOccupancyState;
  }
}

const INITIAL_STATE: GroupOccupancyState = {
  ...lookups.INITIAL_STATE,
  groupOccupancyPeriods: null,
  groupOccupancyActivePeriod: null,
  groupOccupancySummary: null,
  summaryPeriod: null,
  details: null,
  loading: false,
  loadingDetail: false,
  hasMorePages: true,
  filters: null,
  search: null,
  studyPlansQuestion: null,
  isSummaryServiceError: false,
  isPeriodsServiceError: false,
  isDetailServiceError: false,
};

/**
 * An object without keys becomes null, so that null stands for no filters. Keys are counted, not
 * values: { university: undefined } stays an object.
 */
const orNull = (filters: GroupOccupancyFilters) => (Object.keys(filters).length > 0 ? filters : null);

export const groupOccupancySlice = defineSlice(
  'groupOccupancy',
  INITIAL_STATE,
  {
    ...lookups.creators,
    groupOccupancyPeriodsRequest: () => ({}),
    groupOccupancyPeriodsSuccess: (periods: AcademicPeriod[]) => ({ periods }),
    groupOccupancyPeriodsFailure: (error: string) => ({ error }),
    groupOccupancySummaryRequest: (periodId: string) => ({ periodId }),
    groupOccupancySummarySuccess: (summary: OccupancySummary) => ({ summary }),
    groupOccupancySummaryFailure: (error: string) => ({ error }),
    // Stands after the spread lookup creators so that it wins over one of the same name: the plans
    // need a centre and a kind of studies besides the page.
    groupOccupancyStudyPlansRequest: ({ university, subtype }: StudyPlansQuestion, page: number) => ({
      university,
      subtype,
      page,
    }),
    groupOccupancyDetailRequest: (page: number) => ({ page }),
    groupOccupancyDetailSuccess: (details: OccupancyGroup[], hasMorePages: boolean) => ({ details, hasMorePages }),
    groupOccupancyDetailFailure: (error: string) => ({ error }),
    setGroupOccupancyActivePeriod: (periodId: string) => ({ periodId }),
    setGroupOccupancySearch: (search: string | null = null) => ({ search }),
    setGroupOccupancyFilters: (filters: GroupOccupancyFilters | null = null) => ({ filters }),
    // Takes the upper bound first, the reverse of the slider's start and stop.
    setOccupancyPercent: (max: number, min: number) => ({ max, min }),
  },
  {
    ...lookups.handlers,
    groupOccupancyPeriodsRequest: () => ({ loading: true, isPeriodsServiceError: false }),
    // Relies on the workflow having sorted the latest period to the front. An empty list leaves no
    // active period.
    groupOccupancyPeriodsSuccess: (_state, { periods }) => ({
      groupOccupancyPeriods: periods,
      groupOccupancyActivePeriod: periods[0]?.tid ?? null,
      loading: false,
    }),
    groupOccupancyPeriodsFailure: () => ({ groupOccupancyPeriods: null, loading: false, isPeriodsServiceError: true }),
    // A repeated request for the same period keeps the old summary while loading, but another
    // period drops it at once. With '2026-27' loaded, asking for '2024-25' gives null until the
    // answer comes.
    groupOccupancySummaryRequest: ({ summaryPeriod, groupOccupancySummary }, { periodId }) => ({
      groupOccupancySummary: periodId === summaryPeriod ? groupOccupancySummary : null,
      summaryPeriod: periodId,
      loading: true,
      isSummaryServiceError: false,
    }),
    groupOccupancySummarySuccess: (_state, { summary }) => ({ groupOccupancySummary: summary, loading: false }),
    groupOccupancySummaryFailure: () => ({ groupOccupancySummary: null, loading: false, isSummaryServiceError: true }),
    groupOccupancyStudyPlansRequest: (_state, { university, subtype }) => ({
      // The plans of another centre are not offered meanwhile.
      studyPlans: null,
      studyPlansQuestion: { university, subtype },
      loadingStudyPlans: true,
    }),
    groupOccupancyDetailRequest: () => ({ loadingDetail: true, isDetailServiceError: false }),
    groupOccupancyDetailSuccess: (_state, { details, hasMorePages }) => ({
      details,
      hasMorePages,
      loadingDetail: false,
    }),
    // `details` stays as it is, so the page received last outlives a failed request.
    groupOccupancyDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    setGroupOccupancyActivePeriod: (_state, { periodId }) => ({ groupOccupancyActivePeriod: periodId }),
    setGroupOccupancySearch: (_state, { search }) => ({ search }),
    // Replaces all filters, the range included, so a range has to be set after this and not
    // before.
    setGroupOccupancyFilters: (_state, { filters }) => ({ filters: filters && orNull(filters) }),
    // Takes the old bounds out, then stores only those that narrow the range, leaving centre,
    // subtype and plan alone. From { minOccupancy: 90 }, a max of 10 and a min of 0 give {
    // maxOccupancy: 10 }; a max of 100 and a min of 0 leave no keys and give null.
    setOccupancyPercent: ({ filters }, { max, min }) => {
      const { minOccupancy, maxOccupancy, ...others } = filters ?? {};
      return {
        filters: orNull({
          ...others,
          ...(min > 0 && { minOccupancy: min }),
          // None is allowed to be full, so 0 is a bound too.
          ...(max < 100 && { maxOccupancy: max }),
        }),
      };
    },
  },
);

export const { Types: GroupOccupancyTypes, Actions: GroupOccupancyActions } = groupOccupancySlice;
export default GroupOccupancyActions;
