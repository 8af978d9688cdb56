/*
 * Lists a teacher's subjects and groups for the chosen period, page by page. The choice of period
 * supplies the question, the question leads to a request, and the slice returns the subjects.
 * Pressing a group opens its students; a search by name isn't answered here but opens the results
 * screen with the text and the period.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useResultsScreen } from '../../shared/lists/useResultsScreen';
import { useMenuEntry } from '../../shared/menuEntry';
import { ListCard } from '../components/ListCard';
import { StudentsHeader } from '../components/StudentsHeader';
import StudentsActions from '../studentsSlice';
import { useStudentsChoice } from '../useStudentsChoice';

/**
 * `search` is renamed because the component uses that name for the text.
 */
const { detail, search: results } = ScreenCodes.academic.students;

/** The groups that a teacher has, by period; their students are also found by name. */
export function StudentsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { choice, search, setSearch } = useStudentsChoice();
  const periodId = choice.period?.tid;
  const { subjects, isServiceError, ...list } = useSlice(
    'students',
    'subjects',
    'loading',
    'hasMorePages',
    'isServiceError',
  );
  // As long as there is no question, no groups have been asked for, so the error that counts is
  // the one of the choice itself.
  const pages = usePagedRequest(
    choice.question,
    ({ period }, page) => dispatch(StudentsActions.subjectsTeacherRequest(period, page)),
    { ...list, newPage: subjects, isServiceError: choice.question ? isServiceError : choice.isServiceError },
  );
  // The texts for the header's field, and what happens when a search is to be opened.
  const field = useResultsScreen({
    search,
    setSearch,
    open(text) {
      // Another one may be left from an earlier visit, and the results only tell when it changes.
      if (periodId) choice.choosePeriod(periodId);
      // The period goes along, so the results start with the one chosen here.
      navigation.navigate(results, { periodId, search: text, webview });
    },
  });
  return (
    <PublishedList
      {...pages}
      header={<StudentsHeader {...field} choice={choice} />}
      renderItem={(subject) => (
        <ListCard
          data={subject}
          onPress={({ codigo_grupo: groupCode }) =>
            navigation.navigate(detail, { periodId, subjectCode: subject.codigo_asignatura, groupCode, webview })
          }
        />
      )}
      emptyMessage={<ErrorMessage title={t('students_empty_tag')} />}
    />
  );
}
