import { defineSlice } from '../../../core/store/defineSlice';
import type { TagItem } from '../../../ui/chips/tagItem';
import type { LanguageRecord, StudyPlan } from './AcademicApi';

export type AcademicPeriod = TagItem<string>;
export type Language = LanguageRecord & { name?: string };

export interface AcademicState {
  /** Plans, periods or courses are loading. */
  loading: boolean;
  loadingPlans: boolean;
  loadingLanguages: boolean;
  integratedCourses: object[] | null;
  /** Null until they have come, as the other two lists. */
  periodsStudent: AcademicPeriod[] | null;
  /** The plan whose periods these are: each screen asks for those of its own plan. */
  periodsPlan: StudyPlan['codigo_programa'] | null;
  periodsTeacher: AcademicPeriod[] | null;
  studyPlans: StudyPlan[] | null;
  /** The page received last. */
  languages: Language[] | null;
  languagesHasMorePages: boolean;
  isPlanServiceError: boolean;
  isStudentPeriodsServiceError: boolean;
  isTeacherPeriodsServiceError: boolean;
}

declare module '../../../core/store/StoreState' {
  interface StoreState {
    academic: AcademicState;
  }
}

const INITIAL_STATE: AcademicState = {
  loading: false,
  loadingPlans: false,
  loadingLanguages: false,
  integratedCourses: null,
  periodsStudent: null,
  periodsPlan: null,
  periodsTeacher: null,
  studyPlans: null,
  languages: null,
  languagesHasMorePages: false,
  isPlanServiceError: false,
  isStudentPeriodsServiceError: false,
  isTeacherPeriodsServiceError: false,
};

export const academicSlice = defineSlice(
  'academic',
  INITIAL_STATE,
  {
    configAcademicRequest: () => ({}),
    configAcademicSuccess: (studyPlans: StudyPlan[]) => ({ studyPlans }),
    configAcademicFailure: (error: string) => ({ error }),
    periodsStudentRequest: (studyPlan?: StudyPlan['codigo_programa']) => ({ studyPlan }),
    periodsStudentSuccess: (periodsStudent: AcademicPeriod[]) => ({ periodsStudent }),
    periodsStudentFailure: (error: string) => ({ error }),
    periodsTeacherRequest: () => ({}),
    periodsTeacherSuccess: (periodsTeacher: AcademicPeriod[]) => ({ periodsTeacher }),
    periodsTeacherFailure: (error: string) => ({ error }),
    languagesRequest: (search: string | undefined, page: number) => ({ search, page }),
    languagesSuccess: (languages: Language[], hasMorePages: boolean) => ({ languages, hasMorePages }),
    languagesFailure: (error: string) => ({ error }),
    integratedCoursesRequest: () => ({}),
    integratedCoursesSuccess: (integratedCourses: object[]) => ({ integratedCourses }),
    integratedCoursesFailure: (error: string) => ({ error }),
  },
  {
    configAcademicRequest: () => ({ loading: true, loadingPlans: true, isPlanServiceError: false }),
    configAcademicSuccess: (_state, { studyPlans }) => ({ studyPlans, loading: false, loadingPlans: false }),
    configAcademicFailure: () => ({ studyPlans: null, loading: false, loadingPlans: false, isPlanServiceError: true }),
    periodsStudentRequest: (state, { studyPlan = null }) => ({
      periodsStudent: state.periodsPlan === studyPlan ? state.periodsStudent : null,
      periodsPlan: studyPlan,
      loading: true,
      isStudentPeriodsServiceError: false,
    }),
    periodsStudentSuccess: (_state, { periodsStudent }) => ({ periodsStudent, loading: false }),
    periodsStudentFailure: () => ({ loading: false, isStudentPeriodsServiceError: true }),
    periodsTeacherRequest: () => ({ loading: true, isTeacherPeriodsServiceError: false }),
    periodsTeacherSuccess: (_state, { periodsTeacher }) => ({ periodsTeacher, loading: false }),
    periodsTeacherFailure: () => ({ periodsTeacher: null, loading: false, isTeacherPeriodsServiceError: true }),
    languagesRequest: () => ({ loadingLanguages: true }),
    languagesSuccess: (_state, { languages, hasMorePages }) => ({
      languages,
      loadingLanguages: false,
      languagesHasMorePages: hasMorePages,
    }),
    languagesFailure: () => ({ languages: null, loadingLanguages: false }),
    integratedCoursesRequest: () => ({ loading: true }),
    integratedCoursesSuccess: (_state, { integratedCourses }) => ({ integratedCourses, loading: false }),
    integratedCoursesFailure: () => ({ integratedCourses: null, loading: false }),
  },
);

export const { Types: ConfigAcademicTypes, Actions: ConfigAcademicActions } = academicSlice;
export default ConfigAcademicActions;
