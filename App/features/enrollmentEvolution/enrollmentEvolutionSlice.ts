/*
 * Keeps the periods and three lists of one shape, each with its own rows, total, question and
 * order. A request records its question at once and marks the list as loading; the success or
 * failure then fills or empties that same list. The helpers asked, answered and failed hold these
 * steps, and the handlers only choose the list. The order is read from the state, so it has to be
 * set before the request is dispatched.
 */
import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../core/store/defineSlice';
import type { EnrollmentPeriod, EnrollmentRecord, EnrollmentTotal } from './EnrollmentEvolutionApi';

type Code = string | number;

/**
 * A field and a direction joined under one name, like 'Amount down'. The name is for the person
 * and the ids are for the back end.
 */
export interface EnrollmentSortOption {
  name: string;
  fieldId?: Code;
  directionId?: Code;
}

/** What chooses the rows of a list, besides their order. */
export interface EnrollmentQuestion {
  period: Code;
  /** The search text. */
  query?: string;
  /** The plan whose subjects are listed. */
  plan?: Code;
}

export interface EnrollmentList {
  /** Null until they have come, and after a failure. */
  rows: EnrollmentRecord[] | null;
  /**
   * Also null when a good answer had no total, so a failure is told by `isServiceError` and not by
   * this.
   */
  total: EnrollmentTotal | null;
  /** What the rows answer, or will answer. */
  question: (EnrollmentQuestion & { sort: EnrollmentSortOption | null }) | null;
  /**
   * True from a request until its success or failure.
   */
  loading: boolean;
  isServiceError: boolean;
  /** Null until they have come. */
  sortOptions: EnrollmentSortOption[] | null;
  /** Null is the back end's own order. */
  sort: EnrollmentSortOption | null;
}

export interface EnrollmentEvolutionState {
  /** Null until they have come. */
  periods: EnrollmentPeriod[] | null;
  /** The periods could not be had. */
  isServiceError: boolean;
  /**
   * One flag for the three lists, because one request brings the options of them all.
   */
  loadingSort: boolean;
  centers: EnrollmentList;
  plans: EnrollmentList;
  subjects: EnrollmentList;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    enrollmentEvolution: EnrollmentEvolutionState;
  }
}

/**
 * The three lists start from this same object, which works because the handlers copy a list and do
 * not write into it.
 */
const NO_LIST: EnrollmentList = {
  rows: null,
  total: null,
  question: null,
  loading: false,
  isServiceError: false,
  sortOptions: null,
  sort: null,
};

const INITIAL_STATE: EnrollmentEvolutionState = {
  periods: null,
  isServiceError: false,
  loadingSort: false,
  centers: NO_LIST,
  plans: NO_LIST,
  subjects: NO_LIST,
};

/**
 * Marks a list as asked for. Asking for '2025' twice keeps the rows on show while they are
 * renewed; another period, search, plan or order clears rows and total, so that old figures do not
 * stand under a new question.
 */
function asked(list: EnrollmentList, { period, query, plan }: EnrollmentQuestion): EnrollmentList {
  // The keys are picked by name, which keeps anything else on the action out of the comparison.
  const question = { period, query, plan, sort: list.sort };
  // Spreading undefined adds nothing, so an equal question leaves rows and total as they were.
  const kept = isEqual(question, list.question) ? undefined : { rows: null, total: null };
  return { ...list, ...kept, question, loading: true, isServiceError: false };
}
/**
 * `question` stays as the request set it, so a reader can tell what the rows answer. `sort` may
 * have changed in the meantime, and then the two differ.
 */
const answered = (list: EnrollmentList, rows: EnrollmentRecord[], total: EnrollmentTotal | null): EnrollmentList => ({
  ...list,
  rows,
  total,
  loading: false,
});
/**
 * Drops even the rows of an earlier good answer. The question, the order and its options stay, so
 * the same list can be asked for again.
 */
const failed = (list: EnrollmentList): EnrollmentList => ({
  ...list,
  rows: null,
  total: null,
  loading: false,
  isServiceError: true,
});

type Sort = EnrollmentSortOption | null;

export const enrollmentEvolutionSlice = defineSlice(
  'enrollmentEvolution',
  INITIAL_STATE,
  {
    enrollmentPeriodsRequest: () => ({}),
    enrollmentPeriodsSuccess: (periods: EnrollmentPeriod[]) => ({ periods }),
    enrollmentPeriodsFailure: (error: string) => ({ error }),
    enrollmentCentersRequest: (period: Code) => ({ period }),
    // Rows and total travel in one action, so the state does not pair the rows of one answer with
    // the total of another.
    enrollmentCentersSuccess: (centers: EnrollmentRecord[], centersTotal: EnrollmentTotal | null) => ({
      centers,
      centersTotal,
    }),
    enrollmentCentersFailure: (error: string) => ({ error }),
    enrollmentPlansRequest: (period: Code, query?: string) => ({ period, query }),
    enrollmentPlansSuccess: (plans: EnrollmentRecord[], plansTotal: EnrollmentTotal | null) => ({ plans, plansTotal }),
    enrollmentPlansFailure: (error: string) => ({ error }),
    // The search comes before the plan, so a plan without a search needs undefined in between.
    enrollmentSubjectsRequest: (period: Code, query?: string, plan?: Code) => ({ period, query, plan }),
    enrollmentSubjectsSuccess: (subjects: EnrollmentRecord[], subjectsTotal: EnrollmentTotal | null) => ({
      subjects,
      subjectsTotal,
    }),
    enrollmentSubjectsFailure: (error: string) => ({ error }),
    enrollmentSortRequest: () => ({}),
    enrollmentSortSuccess: (
      centersSortOptions: EnrollmentSortOption[],
      plansSortOptions: EnrollmentSortOption[],
      subjectsSortOptions: EnrollmentSortOption[],
    ) => ({ centersSortOptions, plansSortOptions, subjectsSortOptions }),
    enrollmentSortFailure: (error: string) => ({ error }),
    setCentersSort: (value: Sort) => ({ value }),
    setPlansSort: (value: Sort) => ({ value }),
    setSubjectsSort: (value: Sort) => ({ value }),
    clearSort: () => ({}),
  },
  {
    // Old periods go at once, unlike the rows of a list that is asked for again.
    enrollmentPeriodsRequest: () => ({ periods: null, isServiceError: false }),
    enrollmentPeriodsSuccess: (_state, { periods }) => ({ periods }),
    // `periods` is still null from the request, and the flag tells this from waiting.
    enrollmentPeriodsFailure: () => ({ isServiceError: true }),

    // The action itself serves as the question. Centres have no search or plan, so both become
    // undefined.
    enrollmentCentersRequest: ({ centers }, question) => ({ centers: asked(centers, question) }),
    enrollmentCentersSuccess: (state, { centers, centersTotal }) => ({
      centers: answered(state.centers, centers, centersTotal),
    }),
    enrollmentCentersFailure: ({ centers }) => ({ centers: failed(centers) }),
    enrollmentPlansRequest: ({ plans }, question) => ({ plans: asked(plans, question) }),
    enrollmentPlansSuccess: (state, { plans, plansTotal }) => ({ plans: answered(state.plans, plans, plansTotal) }),
    enrollmentPlansFailure: ({ plans }) => ({ plans: failed(plans) }),
    enrollmentSubjectsRequest: ({ subjects }, question) => ({ subjects: asked(subjects, question) }),
    enrollmentSubjectsSuccess: (state, { subjects, subjectsTotal }) => ({
      subjects: answered(state.subjects, subjects, subjectsTotal),
    }),
    enrollmentSubjectsFailure: ({ subjects }) => ({ subjects: failed(subjects) }),

    enrollmentSortRequest: () => ({ loadingSort: true }),
    // An empty array means that the list has no orders to offer, while null means that they have
    // not come.
    enrollmentSortSuccess: ({ centers, plans, subjects }, options) => ({
      centers: { ...centers, sortOptions: options.centersSortOptions },
      plans: { ...plans, sortOptions: options.plansSortOptions },
      subjects: { ...subjects, sortOptions: options.subjectsSortOptions },
      loadingSort: false,
    }),
    // Options that came earlier are kept and no error is recorded, so the lists themselves are not
    // affected.
    enrollmentSortFailure: () => ({ loadingSort: false }),
    // Changes the order alone. The rows and their question stay until the list is asked for again.
    setCentersSort: ({ centers }, { value }) => ({ centers: { ...centers, sort: value } }),
    setPlansSort: ({ plans }, { value }) => ({ plans: { ...plans, sort: value } }),
    setSubjectsSort: ({ subjects }, { value }) => ({ subjects: { ...subjects, sort: value } }),
    // Gives up the order of all three lists at once and keeps their options.
    clearSort: ({ centers, plans, subjects }) => ({
      centers: { ...centers, sort: null },
      plans: { ...plans, sort: null },
      subjects: { ...subjects, sort: null },
    }),
  },
);

export const { Types: EnrollmentEvolutionTypes, Actions: EnrollmentEvolutionActions } = enrollmentEvolutionSlice;
export default EnrollmentEvolutionActions;
