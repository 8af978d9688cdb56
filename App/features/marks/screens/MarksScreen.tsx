/*
 * Lets the student choose a plan and a period, then loads and lists the marks for that choice page
 * by page. The choice comes first: its question, a plan with a period, drives the paged requests,
 * whose answers return through the store as one page at a time. A review is requested from a card,
 * and its answer makes the list load again.
 */
import { checkShareModal } from '../../../core/appReview';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useFocus } from '../../../ui/hooks/useFocus';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { AcademicListHeader } from '../../shared/academic/AcademicListHeader';
import { type PeriodsSource, usePlanAndPeriod } from '../../shared/academic/usePlanAndPeriod';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { MarksCard } from '../components/MarksCard';
import MarksActions from '../marksSlice';
import { useRevisionRequest } from '../useRevisionRequest';

/**
 * Tells the shared choice of plan and period where this feature keeps its periods and which action
 * asks for them.
 */
const PERIODS_WITH_MARKS: PeriodsSource = {
  select: ({ marks: { marksPeriods, periodsPlan, isPeriodServiceError } }) => ({
    periods: marksPeriods,
    periodsPlan,
    isServiceError: isPeriodServiceError,
  }),
  request: MarksActions.marksPeriodsRequest,
};

/** A student's marks in one period of a study plan. */
export function MarksScreen() {
  const dispatch = useAppDispatch();
  const { studyPlanCode } = useParameters<'MARKS'>() ?? {};
  const choice = usePlanAndPeriod(PERIODS_WITH_MARKS, studyPlanCode);
  const { marks, credits, hasMorePages, loading, isServiceError, answeredRevisions } = useSlice(
    'marks',
    'marks',
    'credits',
    'hasMorePages',
    'loading',
    'isServiceError',
    'answeredRevisions',
  );
  // Until there is a question, no marks can be asked for, so the error to show is that of the
  // periods; afterwards it is that of the marks. The new page is undefined while the store has no
  // marks for the plan.
  const pages = usePagedRequest(
    choice.question,
    ({ plan, period }, page) => dispatch(MarksActions.marksRequest(plan, period, page)),
    {
      newPage: marks?.asignaturas,
      loading,
      hasMorePages,
      isServiceError: choice.question ? isServiceError : choice.isServiceError,
    },
  );
  // The counter goes up after a refused request as well as a granted one, so the cards are brought
  // in line with the back end either way.
  useOnChange(answeredRevisions, pages.reload);
  const revision = useRevisionRequest();
  useFocus(() => checkShareModal);

  // The credits are looked up with the plan's code as a string, the same form of key that the
  // store writes. The sheet is rendered once beside the rows and shared by all cards.
  return (
    <PublishedList
      {...pages}
      header={<AcademicListHeader choice={choice} credits={credits[String(choice.plan?.codigo_programa)]} />}
      renderItem={(subject) => <MarksCard subject={subject} onRequestRevision={() => revision.ask(subject)} />}
      emptyMessage={<ErrorMessage title={t('marks_empty')} />}
    >
      {revision.sheet}
      {revision.isRunning && <Loading />}
    </PublishedList>
  );
}
