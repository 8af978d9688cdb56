/*
 * Holds the study plans, periods, languages and integrated courses that academic screens share,
 * and the actions that change them. Each request action sets a loading flag and starts a workflow,
 * which ends in the matching success or failure. Handlers return just the fields they change.
 * `loading` is shared by plans, periods and courses, so the first of them to finish clears it for
 * the others too.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import type { TagItem } from '../../../ui/chips/tagItem';
import { lookupLists } from '../lookups/lookups';
import type { LanguageRecord, StudyPlan } from './AcademicApi';

export type AcademicPeriod = TagItem<string>;

export const lookups = lookupLists<{ languages: LanguageRecord }>()({
  languages: ['languages', 'loadingLanguages', 'languagesHasMorePages'],
});

type Lookups = typeof lookups.INITIAL_STATE;

/** By the code of a subject the plan in which the student has it. */
export type SubjectPlans = Readonly<Record<string, StudyPlan['codigo_programa']>>;

export interface AcademicState extends Lookups {
  /** Plans, periods or courses are loading. */
  loading: boolean;
  /**
   * Set for the plans alone, unlike `loading`. Home widgets read it to tell whether a request for
   * plans is already on its way and they need only wait for its end.
   */
  loadingPlans: boolean;
  integratedCourses: object[] | null;
  /** Null until they have come, as the other two lists. */
  periodsStudent: AcademicPeriod[] | null;
  /** The plan whose periods these are: each screen asks for those of its own plan. */
  periodsPlan: StudyPlan['codigo_programa'] | null;
  periodsTeacher: AcademicPeriod[] | null;
  studyPlans: StudyPlan[] | null;
  /** As far as they could be had; null until then. */
  subjectPlans: SubjectPlans | null;
  loadingSubjectPlans: boolean;
  /** Some are missing. */
  isSubjectPlansServiceError: boolean;
  isPlanServiceError: boolean;
  isStudentPeriodsServiceError: boolean;
  isTeacherPeriodsServiceError: boolean;
}

/**
 * Merges `academic` into the store's type, so that selectors elsewhere can read `state.academic`
 * with its fields typed.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    academic: AcademicState;
  }
}

const INITIAL_STATE: AcademicState = {
  ...lookups.INITIAL_STATE,
  loading: false,
  loadingPlans: false,
  integratedCourses: null,
  periodsStudent: null,
  periodsPlan: null,
  periodsTeacher: null,
  studyPlans: null,
  subjectPlans: null,
  loadingSubjectPlans: false,
  isSubjectPlansServiceError: false,
  isPlanServiceError: false,
  isStudentPeriodsServiceError: false,
  isTeacherPeriodsServiceError: false,
};

export const academicSlice = defineSlice(
  'academic',
  INITIAL_STATE,
  {
    ...lookups.creators,
    configAcademicRequest: () => ({}),
    configAcademicSuccess: (studyPlans: StudyPlan[]) => ({ studyPlans }),
    configAcademicFailure: (error: string) => ({ error }),
    subjectPlansRequest: () => ({}),
    // `isWhole` is false when the calls of at least one plan failed; the map then holds what the
    // other plans gave.
    subjectPlansSuccess: (subjectPlans: SubjectPlans, isWhole: boolean) => ({ subjectPlans, isWhole }),
    subjectPlansFailure: (error: string) => ({ error }),
    periodsStudentRequest: (studyPlan?: StudyPlan['codigo_programa']) => ({ studyPlan }),
    periodsStudentSuccess: (periodsStudent: AcademicPeriod[]) => ({ periodsStudent }),
    periodsStudentFailure: (error: string) => ({ error }),
    periodsTeacherRequest: () => ({}),
    periodsTeacherSuccess: (periodsTeacher: AcademicPeriod[]) => ({ periodsTeacher }),
    periodsTeacherFailure: (error: string) => ({ error }),
    integratedCoursesRequest: () => ({}),
    integratedCoursesSuccess: (integratedCourses: object[]) => ({ integratedCourses }),
    integratedCoursesFailure: (error: string) => ({ error }),
  },
  {
    ...lookups.handlers,
    configAcademicRequest: () => ({ loading: true, loadingPlans: true, isPlanServiceError: false }),
    configAcademicSuccess: (_state, { studyPlans }) => ({ studyPlans, loading: false, loadingPlans: false }),
    // Clears the plans rather than keeping old ones: a widget that waited for this action takes
    // null as the sign of failure, and an empty list as a person without plans.
    configAcademicFailure: () => ({ studyPlans: null, loading: false, loadingPlans: false, isPlanServiceError: true }),
    subjectPlansRequest: () => ({ loadingSubjectPlans: true, isSubjectPlansServiceError: false }),
    // Adds to what earlier requests found. With { 1: '501' } known, an answer of { 3: '502' }
    // leaves both, so a plan that fails this time loses nothing; a subject found again takes its
    // new plan. Spreading the initial null adds nothing.
    subjectPlansSuccess: (state, { subjectPlans, isWhole }) => ({
      subjectPlans: { ...state.subjectPlans, ...subjectPlans },
      loadingSubjectPlans: false,
      isSubjectPlansServiceError: !isWhole,
    }),
    subjectPlansFailure: () => ({ loadingSubjectPlans: false, isSubjectPlansServiceError: true }),
    // Periods stay on show while those of the same plan are asked for again, and go at once when
    // the plan is another, so that `periodsStudent` and `periodsPlan` always belong together. A
    // request without a plan is stored as null, not undefined, to compare equal to the initial
    // `periodsPlan`.
    periodsStudentRequest: (state, { studyPlan = null }) => ({
      periodsStudent: state.periodsPlan === studyPlan ? state.periodsStudent : null,
      periodsPlan: studyPlan,
      loading: true,
      isStudentPeriodsServiceError: false,
    }),
    periodsStudentSuccess: (_state, { periodsStudent }) => ({ periodsStudent, loading: false }),
    // Keeps `periodsStudent`, which the request has already cleared if it was of another plan. A
    // failed refresh thus leaves the known periods of this plan in place, whereas a teacher's
    // periods are dropped.
    periodsStudentFailure: () => ({ loading: false, isStudentPeriodsServiceError: true }),
    periodsTeacherRequest: () => ({ loading: true, isTeacherPeriodsServiceError: false }),
    periodsTeacherSuccess: (_state, { periodsTeacher }) => ({ periodsTeacher, loading: false }),
    periodsTeacherFailure: () => ({ periodsTeacher: null, loading: false, isTeacherPeriodsServiceError: true }),
    integratedCoursesRequest: () => ({ loading: true }),
    integratedCoursesSuccess: (_state, { integratedCourses }) => ({ integratedCourses, loading: false }),
    // There is no error flag for the courses: after a failure the state looks as it did before the
    // first request, null and not loading.
    integratedCoursesFailure: () => ({ integratedCourses: null, loading: false }),
  },
);

export const { Types: ConfigAcademicTypes, Actions: ConfigAcademicActions } = academicSlice;
export default ConfigAcademicActions;
