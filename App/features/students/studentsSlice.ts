/*
 * Keeps in one slice the paged groups of a teacher, the answer to a search for students, and the
 * period and text that the screens share. The groups part comes from publishedList, whose state,
 * creators and handlers are spread in, while the students part is written out with its own loading
 * and error fields. A students request stores its question and empties the old answer; success or
 * failure then ends the loading.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { AcademicSubject } from '../shared/academic/subject';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { StudentsQuestion } from './StudentsApi';

const groups = publishedList<AcademicSubject>()('subjects', 'subjectsTeacher', (periodId: string, page = 0) => ({
  periodId,
  page,
}));

type StudentsState = PublishedListState<'subjects', AcademicSubject> & {
  /** The subjects with the students that were found: the page received last. */
  students: AcademicSubject[] | null;
  /** Tells whose they are: two screens ask for students. */
  studentsQuestion: StudentsQuestion | null;
  studentsHasMorePages: boolean;
  loadingSearch: boolean;
  isDetailServiceError: boolean;
  /** What is chosen and sought on one of the screens holds on the others. */
  studentsActivePeriod: string | null;
  search: string | null;
};

declare module '../../core/store/StoreState' {
  interface StoreState {
    students: StudentsState;
  }
}

export const studentsSlice = defineSlice(
  'students',
  {
    ...groups.INITIAL_STATE,
    students: null,
    studentsQuestion: null,
    studentsHasMorePages: false,
    loadingSearch: false,
    isDetailServiceError: false,
    studentsActivePeriod: null,
    search: null,
  },
  {
    ...groups.creators,
    studentsRequest: (question: StudentsQuestion, page = 0) => ({ question, page }),
    studentsSuccess: (students: AcademicSubject[], hasMorePages: boolean) => ({ students, hasMorePages }),
    studentsFailure: (error: string) => ({ error }),
    setStudentsActivePeriod: (periodId: string | null = null) => ({ periodId }),
    // A call without a text gives null, which is how the state says that nothing is sought.
    setStudentsSearch: (search: string | null = null) => ({ search }),
  },
  {
    ...groups.handlers,
    // Question and students change together, so no question stands beside the answer to another. A
    // further page also starts from null: pages replace each other here and are not joined.
    // studentsHasMorePages keeps its former value until a success.
    studentsRequest: (_state, { question }) => ({
      students: null,
      studentsQuestion: question,
      loadingSearch: true,
      isDetailServiceError: false,
    }),
    studentsSuccess: (_state, { students, hasMorePages }) => ({
      students,
      studentsHasMorePages: hasMorePages,
      loadingSearch: false,
    }),
    // The error text is not stored; the students are already null since the request.
    studentsFailure: () => ({ loadingSearch: false, isDetailServiceError: true }),
    setStudentsActivePeriod: (_state, { periodId }) => ({ studentsActivePeriod: periodId }),
    setStudentsSearch: (_state, { search }) => ({ search }),
  },
);

export const { Types: StudentsTypes, Actions: StudentsActions } = studentsSlice;
export default StudentsActions;
