/*
 * Holds the catalogue's state: what the filters offer, what is chosen, the pages that came last
 * and the detail of one subject. Each service call has a request, a success and a failure action:
 * the request raises a loading flag and clears an error flag, and either answer lowers the loading
 * flag again. The handlers return just the fields that they change. The chosen filters and the
 * search text are set by actions of their own, and the workflows read them from here when a search
 * runs, so they have to be set before subjectsSearchRequest.
 */
import { sameValue } from '../../core/sameValue';
import { defineSlice } from '../../core/store/defineSlice';
import type { WeekDay } from '../shared/weekDays';
import type { CatalogOption, CatalogSubject, CatalogSubjectDetail, PagingKey } from './SubjectsCatalogApi';

export interface CourseOption {
  number: string | number;
}

/** What the filters offer; a list that the back end lacks is empty. */
export interface FiltersCatalog {
  study_levels: CatalogOption[];
  subject_types: CatalogOption[];
  department_names: CatalogOption[];
  study_centers: CatalogOption[];
  subject_courses: CourseOption[];
  /**
   * Only whether the back end lists at least one modality; the values themselves aren't kept. The
   * same goes for the shifts.
   */
  hasModalities: boolean;
  hasShifts: boolean;
  /**
   * In the order of WEEK_DAYS, not in that of the answer, and without days that WEEK_DAYS lacks.
   */
  week_days: WeekDay[];
}

/** The three choices that lead to the subjects of a plan. Each belongs to the one before. */
export interface LevelsFilters {
  studyLevel?: CatalogOption;
  subtype?: CatalogOption;
  studyPlan?: CatalogOption;
}

export interface CatalogFilters extends LevelsFilters {
  subjectCourse?: CourseOption;
  credits?: string;
  subjectType?: CatalogOption;
  studyCenter?: CatalogOption;
  department?: CatalogOption;
  professor?: string;
  teachingMode?: string;
  turn?: string;
  schedule?: WeekDay[];
}

interface Searched {
  search?: string | null;
}

/**
 * Merges the parameters of the catalogue's routes into the shared interface. This exists for the
 * type checker alone and adds nothing at run time.
 */
declare module '../../core/routes' {
  interface OwnParameters {
    CATALOG_TYPES: Searched;
    CATALOG_SUBTYPES: Searched & { type: CatalogOption };
    CATALOG_PLANS: Searched & { type: CatalogOption; subtype: CatalogOption };
    CATALOG_SUBJECTS: Searched & { filters?: CatalogFilters | null };
    /** The list that it was opened from, by the key of its route, and whether that one shows the results. */
    CATALOG_FILTERS: { list?: string; isResults?: boolean };
    CATALOG_DTL: { id: string | number };
  }
}

/** By `optionsKey`: what lies below one choice never stands below another. */
type OptionPages = Readonly<Record<string, CatalogOption[]>>;

export interface CatalogState {
  /** Null until it has come. */
  filtersCatalog: FiltersCatalog | null;
  /** Null while nothing is chosen. */
  filters: CatalogFilters | null;
  search: string | null;
  /** Of subtypes, plans and subjects the page received last; the screens gather the pages. */
  subtypes: OptionPages;
  studyPlans: OptionPages;
  subjects: CatalogSubject[];
  /**
   * One flag for all keys of `subtypes`: it belongs to the answer that came last, whichever study
   * level that was for. studyPlansHasMorePages works the same way.
   */
  subtypesHasMorePages: boolean;
  studyPlansHasMorePages: boolean;
  /** Where the subjects go on; null after the last page. */
  lastEvaluatedKey: PagingKey | null;
  /**
   * Its subjectId is the code that it was asked for by, which catalogDetailRequest relies on to
   * recognise it.
   */
  detailCatalog: CatalogSubjectDetail | null;
  loading: boolean;
  loadingDetail: boolean;
  loadingFilters: boolean;
  loadingSubtypes: boolean;
  loadingStudyPlans: boolean;
  /**
   * Raised when the filters catalogue fails, because the study levels come as a part of it.
   */
  isLevelsServiceError: boolean;
  isSubtypesServiceError: boolean;
  isPlansServiceError: boolean;
  isSubjectsServiceError: boolean;
  isDetailServiceError: boolean;
}

/**
 * Lets selectors read `catalog` with its type. The key is the same word as the name given to
 * defineSlice below.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    catalog: CatalogState;
  }
}

const INITIAL_STATE: CatalogState = {
  filtersCatalog: null,
  filters: null,
  search: null,
  subtypes: {},
  studyPlans: {},
  subjects: [],
  subtypesHasMorePages: false,
  studyPlansHasMorePages: false,
  lastEvaluatedKey: null,
  detailCatalog: null,
  loading: false,
  loadingDetail: false,
  loadingFilters: false,
  loadingSubtypes: false,
  loadingStudyPlans: false,
  isLevelsServiceError: false,
  isSubtypesServiceError: false,
  isPlansServiceError: false,
  isSubjectsServiceError: false,
  isDetailServiceError: false,
};

/**
 * JSON keeps the two names apart whatever characters they contain. Level "A" alone gives
 * '["A",null]', since a missing subtype turns into null, and level "A" with subtype "B" gives
 * '["A","B"]'. Readers of `subtypes` and `studyPlans` must build their keys with this function
 * too.
 */
export const optionsKey = (studyLevel: CatalogOption, subtype?: CatalogOption): string =>
  JSON.stringify([studyLevel.name, subtype?.name]);

/**
 * Filters whose values are all undefined or blank become null, so that a plain test for null tells
 * whether anything is chosen. { credits: '' } gives null, while { credits: '6', professor: '' } is
 * kept as it is.
 */
const orNull = (filters: CatalogFilters) => (Object.values(filters).some(Boolean) ? filters : null);

export const catalogSlice = defineSlice(
  'catalog',
  INITIAL_STATE,
  {
    filtersCatalogRequest: () => ({}),
    filtersCatalogSuccess: (filtersCatalog: FiltersCatalog) => ({ filtersCatalog }),
    filtersCatalogFailure: (error: string) => ({ error }),
    // The page is there for the workflow that makes the call; the handler below doesn't store it.
    subtypesRequest: (studyLevel: CatalogOption, page: number) => ({ studyLevel, page }),
    // The study level travels back with the answer, so that the options are filed under the level
    // they were asked for, even if another one has been requested since.
    subtypesSuccess: (subtypes: CatalogOption[], hasMorePages: boolean, studyLevel: CatalogOption) => ({
      subtypes,
      hasMorePages,
      studyLevel,
    }),
    // The message travels with the action, but the handlers of this slice keep only the error
    // flag.
    subtypesFailure: (error: string) => ({ error }),
    studyPlansRequest: (studyLevel: CatalogOption, subtype: CatalogOption, page: number) => ({
      studyLevel,
      subtype,
      page,
    }),
    studyPlansSuccess: (
      studyPlans: CatalogOption[],
      hasMorePages: boolean,
      studyLevel: CatalogOption,
      subtype: CatalogOption,
    ) => ({ studyPlans, hasMorePages, studyLevel, subtype }),
    studyPlansFailure: (error: string) => ({ error }),
    /** Without a key it asks for the first page. */
    subjectsSearchRequest: (lastEvaluatedKey?: PagingKey) => ({ lastEvaluatedKey }),
    subjectsSearchSuccess: (subjects: CatalogSubject[], lastEvaluatedKey?: PagingKey | null) => ({
      subjects,
      lastEvaluatedKey,
    }),
    subjectsSearchFailure: (error: string) => ({ error }),
    catalogDetailRequest: (subjectCode: string | number) => ({ subjectCode }),
    catalogDetailSuccess: (detailCatalog: CatalogSubjectDetail) => ({ detailCatalog }),
    catalogDetailFailure: (error: string) => ({ error }),
    // Called without levels it clears all three choices and leaves the other filters alone.
    setLevelsFilters: (levels: LevelsFilters = {}) => ({ levels }),
    setSubjectsCatalogFilters: (filters: CatalogFilters | null = null) => ({ filters }),
    setSubjectsCatalogSearch: (search: string | null = null) => ({ search }),
  },
  {
    filtersCatalogRequest: () => ({ loadingFilters: true, isLevelsServiceError: false }),
    filtersCatalogSuccess: (_state, { filtersCatalog }) => ({ filtersCatalog, loadingFilters: false }),
    // What came before still holds.
    filtersCatalogFailure: () => ({ loadingFilters: false, isLevelsServiceError: true }),
    subtypesRequest: () => ({ loadingSubtypes: true, isSubtypesServiceError: false }),
    // Replaces the page held for this level and keeps those of other levels. A second page
    // therefore doesn't extend the first one here.
    subtypesSuccess: (state, { subtypes, hasMorePages, studyLevel }) => ({
      subtypes: { ...state.subtypes, [optionsKey(studyLevel)]: subtypes },
      subtypesHasMorePages: hasMorePages,
      loadingSubtypes: false,
    }),
    // The action doesn't say which level failed, so the pages of all levels are dropped.
    subtypesFailure: () => ({ subtypes: {}, loadingSubtypes: false, isSubtypesServiceError: true }),
    studyPlansRequest: () => ({ loadingStudyPlans: true, isPlansServiceError: false }),
    studyPlansSuccess: (state, { studyPlans, hasMorePages, studyLevel, subtype }) => ({
      studyPlans: { ...state.studyPlans, [optionsKey(studyLevel, subtype)]: studyPlans },
      studyPlansHasMorePages: hasMorePages,
      loadingStudyPlans: false,
    }),
    studyPlansFailure: () => ({ studyPlans: {}, loadingStudyPlans: false, isPlansServiceError: true }),
    subjectsSearchRequest: () => ({ loading: true, isSubjectsServiceError: false }),
    // The default turns an undefined key into null, the mark of the last page.
    subjectsSearchSuccess: (_state, { subjects, lastEvaluatedKey = null }) => ({
      subjects,
      lastEvaluatedKey,
      loading: false,
    }),
    // The subjects go, but lastEvaluatedKey stays as the last successful answer left it.
    subjectsSearchFailure: () => ({ subjects: [], loading: false, isSubjectsServiceError: true }),
    catalogDetailRequest: ({ detailCatalog }, { subjectCode }) => ({
      // What is known of it stays while it is renewed.
      detailCatalog: detailCatalog && sameValue(detailCatalog.subjectId, subjectCode) ? detailCatalog : null,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    catalogDetailSuccess: (_state, { detailCatalog }) => ({ detailCatalog, loadingDetail: false }),
    // detailCatalog is left alone: the request has already emptied it if it held another subject,
    // so whatever remains belongs to the code that was asked for.
    catalogDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    // The three levels are replaced together: one that isn't passed becomes undefined, so that no
    // plan outlives the level it belongs to. With { studyLevel: A, credits: '6' } stored, empty
    // levels leave only the credits; without the credits the result would be null. Spreading null
    // filters is harmless.
    setLevelsFilters: ({ filters }, { levels: { studyLevel, subtype, studyPlan } }) => ({
      filters: orNull({ ...filters, studyLevel, subtype, studyPlan }),
    }),
    // Replaces all filters, the levels included, unlike setLevelsFilters, which merges into what
    // is there.
    setSubjectsCatalogFilters: (_state, { filters }) => ({ filters: filters && orNull(filters) }),
    setSubjectsCatalogSearch: (_state, { search }) => ({ search }),
  },
);

export const { Types: SubjectsCatalogTypes, Actions: SubjectsCatalogActions } = catalogSlice;
export default SubjectsCatalogActions;
