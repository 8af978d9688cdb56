/*
 * Connects the teacher's choice of period to the paged request for taught subjects. It reads the
 * teacher's own fields of the slice, so a student list in the same store keeps its page and its
 * error.
 */
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useTeacherPeriod } from '../../shared/academic/usePlanAndPeriod';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { SubjectsList } from '../components/SubjectsList';
import SubjectsActions from '../subjectsSlice';

/** The subjects that a teacher teaches, by period. */
export function TeacherSubjectsScreen() {
  const dispatch = useAppDispatch();
  const choice = useTeacherPeriod();
  // The loading flag is the exception: both kinds of list share it.
  const { teacherSubjects, loading, teacherHasMorePages, isTeacherServiceError } = useSlice(
    'subjects',
    'teacherSubjects',
    'loading',
    'teacherHasMorePages',
    'isTeacherServiceError',
  );
  // Only the period is taken from the question, as taught subjects do not depend on a study plan.
  // Without a question the error shown is that of the choice.
  const pages = usePagedRequest(
    choice.question,
    ({ period }, page) => dispatch(SubjectsActions.teacherSubjectsRequest(period, page)),
    {
      newPage: teacherSubjects,
      loading,
      hasMorePages: teacherHasMorePages,
      isServiceError: choice.question ? isTeacherServiceError : choice.isServiceError,
    },
  );
  return <SubjectsList choice={choice} pages={pages} isTeacher />;
}
