/*
 * Searches a teacher's students by name across the groups of a period, and shows them page by page
 * under their subjects. The route's period and text start the choice; from then on both come from
 * `useStudentsChoice`, so a change in the header makes a new question. Closing the search or
 * pressing a group clears the text and leaves this screen.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import type { AcademicSubject } from '../../shared/academic/subject';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { SearchStudentsCard } from '../components/SearchStudentsCard';
import { StudentsHeader } from '../components/StudentsHeader';
import StudentsActions from '../studentsSlice';
import { useStudentsChoice } from '../useStudentsChoice';

/**
 * The cards skip groups without students, so a subject with none in any group would be an empty
 * row in the list.
 */
const hasStudents = ({ grupos }: AcademicSubject) => !!grupos?.some(({ alumnos }) => alumnos?.length);

/** The students of all groups that a teacher has, found by name. */
export function StudentsSearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // `webview` is taken out, so only the remaining parameters start the choice; it is merely passed
  // on to the detail screen.
  const { webview, ...openedWith } = useParameters<'STUDENTS_SRC'>() ?? {};
  const { choice, search, setSearch } = useStudentsChoice(openedWith);
  const periodId = choice.period?.tid;
  // No question as long as the choice has none. The period is that of the choice and not of the
  // route, which may be outdated.
  const question = choice.question && { periodId, search };
  const { students, studentsQuestion, ...list } = useSlice(
    'students',
    'students',
    'studentsQuestion',
    'studentsHasMorePages',
    'loadingSearch',
    'isDetailServiceError',
  );
  // The detail screen fills the same fields, so students count as this search's only if their
  // stored question has the same content.
  const pages = usePagedRequest(question, (asked, page) => dispatch(StudentsActions.studentsRequest(asked, page)), {
    newPage: students,
    isOwn: isEqual(studentsQuestion, question),
    loading: list.loadingSearch,
    hasMorePages: list.studentsHasMorePages,
    isServiceError: choice.question ? list.isDetailServiceError : choice.isServiceError,
  });
  // Clears the text before leaving, so that it isn't left behind in the choice.
  const close = () => {
    setSearch();
    navigation.goBack();
  };
  return (
    <PublishedList
      {...pages}
      header={<StudentsHeader choice={choice} searchText={search} onSearch={setSearch} onPressCloseButton={close} />}
      filter={hasStudents}
      renderItem={(subject) => (
        <SearchStudentsCard
          data={subject}
          onPress={({ codigo_grupo: groupCode }) => {
            // Goes back first, so the group's screen takes the place of the results, and going
            // back from it doesn't lead to a search that has been cleared.
            close();
            navigation.navigate(ScreenCodes.academic.students.detail, {
              periodId,
              subjectCode: subject.codigo_asignatura,
              groupCode,
              webview,
            });
          }}
        />
      )}
      emptyMessage={<SearchErrorMessage search={search} />}
    />
  );
}
