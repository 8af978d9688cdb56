/*
 * Connects the student's choice of plan and period to the paged subject request and hands both to
 * the list. The slice keeps only the page received last; the paging hook gets it as newPage.
 */
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { ENROLMENT_PERIODS, usePlanAndPeriod } from '../../shared/academic/usePlanAndPeriod';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { SubjectsList } from '../components/SubjectsList';
import SubjectsActions from '../subjectsSlice';

/** The subjects in which a student is enrolled, by study plan and period. */
export function SubjectsScreen() {
  const dispatch = useAppDispatch();
  const choice = usePlanAndPeriod(ENROLMENT_PERIODS);
  const { subjects, loading, hasMorePages, isServiceError } = useSlice(
    'subjects',
    'subjects',
    'loading',
    'hasMorePages',
    'isServiceError',
  );
  // Until there is a question, no subjects can be asked for, so an error can only concern the
  // choice itself and is taken from there; afterwards the list's own error counts.
  const pages = usePagedRequest(
    choice.question,
    ({ plan, period }, page) => dispatch(SubjectsActions.subjectsRequest(plan, period, page)),
    {
      newPage: subjects,
      loading,
      hasMorePages,
      isServiceError: choice.question ? isServiceError : choice.isServiceError,
    },
  );
  return <SubjectsList choice={choice} pages={pages} />;
}
