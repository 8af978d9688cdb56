import { defineSlice } from '../../core/store/defineSlice';
import type { QuillonCourse } from './QuillonApi';

/** A subject with the courses of its groups; without a name it holds the courses that belong to no subject. */
export interface QuillonSubject {
  code: QuillonCourse['subject'];
  name: QuillonCourse['subjectname'];
  plancode: QuillonCourse['plancode'];
  groups: QuillonCourse[];
}

/** A study plan; without a name it holds the subjects that belong to none. */
export interface QuillonPlan {
  tid: QuillonCourse['plancode'];
  name: QuillonCourse['planname'];
  subjects: QuillonSubject[];
}

export interface QuillonState {
  /** Null until they have come. */
  plans: QuillonPlan[] | null;
  loading: boolean;
  isServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    quillon: QuillonState;
  }
}

const INITIAL_STATE: QuillonState = { plans: null, loading: false, isServiceError: false };

export const quillonSlice = defineSlice(
  'quillon',
  INITIAL_STATE,
  {
    quillonRequest: () => ({}),
    quillonSuccess: (plans: QuillonPlan[]) => ({ plans }),
    quillonFailure: (error: string) => ({ error }),
  },
  {
    quillonRequest: () => ({ loading: true, isServiceError: false, plans: null }),
    quillonSuccess: (_state, { plans }) => ({ plans, loading: false }),
    quillonFailure: () => ({ loading: false, isServiceError: true }),
  },
);

export const { Types: QuillonTypes, Actions: QuillonActions } = quillonSlice;
export default QuillonActions;
