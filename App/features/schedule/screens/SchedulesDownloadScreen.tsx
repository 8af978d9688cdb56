/*
 * Joins the choice of a study plan to the list of its files. The chosen plan drives the request,
 * and its program and centre codes are the two arguments.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { AcademicListHeader } from '../../shared/academic/AcademicListHeader';
import { useStudyPlan } from '../../shared/academic/usePlanAndPeriod';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { FileCardV2 } from '../components/FileCardV2';
import ScheduleActions from '../scheduleSlice';

/** The timetables that a centre publishes for a study plan. */
export function SchedulesDownloadScreen() {
  const dispatch = useAppDispatch();
  const choice = useStudyPlan();
  const { downloads, loadingDownload, isDownloadServiceError } = useSlice(
    'schedule',
    'downloads',
    'loadingDownload',
    'isDownloadServiceError',
  );
  const { studyPlans, plan } = choice;
  // Three cases are kept apart: a plan, null when the plans have come but none is chosen, and
  // undefined while they haven't come. Without a plan, the error shown is that of loading the
  // plans. The files come in one answer, so there are never more pages.
  const pages = usePagedRequest(
    plan ?? (studyPlans ? null : undefined),
    ({ codigo_programa, codigo_centro }) =>
      dispatch(ScheduleActions.schedulesDownloadRequest(codigo_programa, codigo_centro)),
    {
      newPage: downloads,
      loading: loadingDownload,
      hasMorePages: false,
      isServiceError: plan ? isDownloadServiceError : choice.isServiceError,
    },
  );
  return (
    <PublishedList
      {...pages}
      header={<AcademicListHeader choice={choice} />}
      renderItem={(file) => <FileCardV2 data={file} />}
      emptyMessage={<ErrorMessage title={t('schedule_downloads_empty')} />}
    />
  );
}
