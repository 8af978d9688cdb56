/*
 * Holds what the teachers screen shows: one page of subjects, the flags of its request and the
 * search text. A request raises loading, and either success or failure lowers it again. Each
 * handler returns just the fields it changes, and the others keep their values.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import type { TaughtSubject } from '../shared/academic/TeachersApi';

export interface TeachersState {
  /** The page received last: subjects with their teachers. */
  teachers: TaughtSubject[] | null;
  /**
   * True from the start, so that the first page can be asked for before any answer has told.
   */
  hasMorePages: boolean;
  loading: boolean;
  isServiceError: boolean;
  /** The name sought: it is still there when the screen is opened again. */
  search: string | null;
}

declare module '../../core/store/StoreState' {
  // Adds this slice to the shared state type, which lets useSlice('teachers', ...) know its
  // fields.
  interface StoreState {
    teachers: TeachersState;
  }
}

const INITIAL_STATE: TeachersState = {
  teachers: null,
  hasMorePages: true,
  loading: false,
  isServiceError: false,
  search: null,
};

export const teachersSlice = defineSlice(
  'teachers',
  INITIAL_STATE,
  {
    teachersRequest: (
      programCode: StudyPlan['codigo_programa'],
      academicPeriod: string | undefined,
      search?: string | null,
      page = 0,
    ) => ({ programCode, academicPeriod, search, page }),
    teachersSuccess: (teachers: TaughtSubject[], hasMorePages: boolean) => ({ teachers, hasMorePages }),
    teachersFailure: (error: string) => ({ error }),
    // Called without a text, it stores null, the same as at the start.
    setTeachersSearch: (search: string | null = null) => ({ search }),
  },
  {
    // The page received last stays in place while the next one loads; only the flags change.
    teachersRequest: () => ({ loading: true, isServiceError: false }),
    teachersSuccess: (_state, { teachers, hasMorePages }) => ({ teachers, hasMorePages, loading: false }),
    // The error text travels in the action but is not kept: the state records only that the
    // request failed. The page is dropped and hasMorePages stays as it was.
    teachersFailure: () => ({ teachers: null, loading: false, isServiceError: true }),
    setTeachersSearch: (_state, { search }) => ({ search }),
  },
);

export const { Types: TeachersTypes, Actions: TeachersActions } = teachersSlice;
export default TeachersActions;
