/*
 * Lists a teacher's subjects for a chosen period, page by page, and opens the attendance or the
 * roll call of a group. The choice of the period gives the question, the question leads to the
 * request, and the slice hands back pages of subjects. A press in a subject comes back through
 * `open`, where the codes of period, subject and group are put together as parameters for the next
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { AcademicListHeader } from '../../shared/academic/AcademicListHeader';
import { useTeacherPeriod } from '../../shared/academic/usePlanAndPeriod';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';
import AssistControlActions from '../assistControlSlice';
import { AssistControlSubject } from '../components/AssistControlSubject';

/**
 * The same codes name the routes in the feature's index, so both sides have to use them.
 */
const { assistanceDetail, rollCallDetail } = ScreenCodes.academic.assistControl;

/** The groups that a teacher has, by period, with their attendance and their roll call. */
export function AssistControlScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const choice = useTeacherPeriod();
  // `isServiceError` is taken out of the rest because it doesn't always apply below.
  const { subjects, isServiceError, ...list } = useSlice(
    'assistControl',
    'subjects',
    'loading',
    'hasMorePages',
    'isServiceError',
  );
  // As long as there is no question, no subjects can be asked for, and a failure can only come
  // from finding the period; its error is passed on instead.
  const pages = usePagedRequest(
    choice.question,
    ({ period }, page) => dispatch(AssistControlActions.assistControlSubjectsRequest(period, page)),
    { ...list, newPage: subjects, isServiceError: choice.question ? isServiceError : choice.isServiceError },
  );
  // `useAttendedGroup` builds the group from these parameters, and without `groupCode` the next
  // screen has none. `||` lets an empty subject name fall back to `ass_nomid` too. `webview` goes
  // along because the next screen takes its title from it.
  return (
    <PublishedList
      {...pages}
      header={<AcademicListHeader choice={choice} />}
      renderItem={(subject) => (
        <AssistControlSubject
          data={subject}
          open={(view, { codigo_grupo, codigo_actividad }) =>
            navigation.navigate(view === 'rollCall' ? rollCallDetail : assistanceDetail, {
              periodId: choice.period?.tid,
              subjectCode: subject.codigo_asignatura,
              groupCode: codigo_grupo,
              activityCode: codigo_actividad,
              subjectName: subject.nombre_asignatura || subject.ass_nomid,
              webview,
            })
          }
        />
      )}
      emptyMessage={<ErrorMessage title={t('assist_control_empty')} />}
    />
  );
}
