/*
 * Holds the state of the subject lists, the subject detail and the home widget, with the actions
 * that change it. Each part goes from a request to a success or a failure, and each reducer
 * returns just the fields that it changes. The student and teacher lists have separate pages and
 * errors but one loading flag. The detail is stored with the request that asked for it, so readers
 * must compare that request before they use it.
 */
import isEqual from 'fast-deep-equal';
import type { Action } from '../../core/store/action';
import { defineSlice } from '../../core/store/defineSlice';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import type { AcademicSubject } from '../shared/academic/subject';

/** A study plan with the first of its subjects, as the home screen shows them. */
export interface WidgetStudyPlan extends StudyPlan {
  /**
   * Has at least one entry, as plans without subjects are left out by the workflow.
   */
  subjects: AcademicSubject[];
  /** The period in which these are its subjects. */
  period: string;
}

/** What one subject is asked for with. */
export interface SubjectQuestion {
  /**
   * The detail request action carries these same field names, so the workflow can pass the action
   * on as the question.
   */
  id_subject: string | number;
  studyPlan?: StudyPlan['codigo_programa'];
  academicPeriod?: string;
  isTeacher?: boolean;
}

export interface SubjectsState {
  /** The page received last; the screens gather the pages. */
  subjects: AcademicSubject[];
  hasMorePages: boolean;
  isServiceError: boolean;
  teacherSubjects: AcademicSubject[];
  teacherHasMorePages: boolean;
  isTeacherServiceError: boolean;
  /**
   * Null before the first answer and again as soon as a different subject, plan, period or role is
   * asked for.
   */
  detail: AcademicSubject | null;
  /** Tells whose it is: the same subject has other groups in another period. */
  detailRequest: Action | null;
  isDetailServiceError: boolean;
  /** Null until they have come. */
  widgetSubjects: WidgetStudyPlan[] | null;
  isWidgetServiceError: boolean;
  /** A page is loading. */
  loading: boolean;
  loadingDetail: boolean;
}

/**
 * Adds this slice to the type of the whole store, so that selectors know its fields.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    subjects: SubjectsState;
  }
}

/**
 * More pages are assumed until an answer says otherwise.
 */
const INITIAL_STATE: SubjectsState = {
  subjects: [],
  hasMorePages: true,
  isServiceError: false,
  teacherSubjects: [],
  teacherHasMorePages: true,
  isTeacherServiceError: false,
  detail: null,
  detailRequest: null,
  isDetailServiceError: false,
  widgetSubjects: null,
  isWidgetServiceError: false,
  loading: false,
  loadingDetail: false,
};

export const subjectsSlice = defineSlice(
  'subjects',
  INITIAL_STATE,
  {
    // Pages count from 0, so leaving out the page asks for the first.
    subjectsRequest: (programCode: StudyPlan['codigo_programa'], academicPeriod: string, page = 0) => ({
      programCode,
      academicPeriod,
      page,
    }),
    subjectsSuccess: (subjects: AcademicSubject[], hasMorePages: boolean) => ({ subjects, hasMorePages }),
    // The error travels with the action, but the reducers keep only a flag.
    subjectsFailure: (error: string) => ({ error }),
    teacherSubjectsRequest: (academicPeriod: string, page = 0) => ({ academicPeriod, page }),
    teacherSubjectsSuccess: (subjects: AcademicSubject[], hasMorePages: boolean) => ({ subjects, hasMorePages }),
    teacherSubjectsFailure: (error: string) => ({ error }),
    subjectsDetailRequest: (
      id_subject: SubjectQuestion['id_subject'],
      studyPlan: SubjectQuestion['studyPlan'],
      academicPeriod: SubjectQuestion['academicPeriod'],
      isTeacher: SubjectQuestion['isTeacher'],
    ) => ({ id_subject, studyPlan, academicPeriod, isTeacher }),
    subjectsDetailSuccess: (detail: AcademicSubject) => ({ detail }),
    subjectsDetailFailure: (error: string) => ({ error }),
    widgetSubjectsRequest: () => ({}),
    widgetSubjectsSuccess: (subjects: WidgetStudyPlan[]) => ({ subjects }),
    widgetSubjectsFailure: (error: string) => ({ error }),
  },
  {
    // The former page stays while the next one loads; only the error is cleared.
    subjectsRequest: () => ({ loading: true, isServiceError: false }),
    subjectsSuccess: (_state, { subjects, hasMorePages }) => ({ subjects, hasMorePages, loading: false }),
    // Empties the page, so that the former one is not taken for an answer to the failed request.
    subjectsFailure: () => ({ subjects: [], loading: false, isServiceError: true }),
    teacherSubjectsRequest: () => ({ loading: true, isTeacherServiceError: false }),
    teacherSubjectsSuccess: (_state, { subjects, hasMorePages }) => ({
      teacherSubjects: subjects,
      teacherHasMorePages: hasMorePages,
      loading: false,
    }),
    teacherSubjectsFailure: () => ({ teacherSubjects: [], loading: false, isTeacherServiceError: true }),
    // The whole action is stored and compared by content. A repeated request keeps the detail; the
    // same subject asked for in '2024-25' after '2023-24' sets it to null at once, before the
    // answer comes.
    subjectsDetailRequest: ({ detail, detailRequest: former }, detailRequest) => ({
      // What is known of it stays while it is renewed.
      detail: isEqual(former, detailRequest) ? detail : null,
      detailRequest,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    // Stores no request of its own: it relies on the one set when the request was made.
    subjectsDetailSuccess: (_state, { detail }) => ({ detail, loadingDetail: false }),
    // Leaves the detail alone, so after a failed renewal the screen has both the old subject and
    // the error flag.
    subjectsDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    // The subjects already shown stay while they are renewed; null still means that none have
    // come.
    widgetSubjectsRequest: () => ({ isWidgetServiceError: false }),
    widgetSubjectsSuccess: (_state, { subjects }) => ({ widgetSubjects: subjects }),
    // Unlike a failed detail, a failed widget drops what it had.
    widgetSubjectsFailure: () => ({ widgetSubjects: null, isWidgetServiceError: true }),
  },
);

export const { Types: SubjectsTypes, Actions: SubjectsActions } = subjectsSlice;
export default SubjectsActions;
