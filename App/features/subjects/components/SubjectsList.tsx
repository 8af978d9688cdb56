/*
 * Shows a paged list of subjects under the plan and period chooser, for students and teachers
 * alike. The caller owns the choice and the pages; here they are only drawn, and pressing a card
 * opens the detail screen with the choice as it stands at that moment.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { AcademicListHeader } from '../../shared/academic/AcademicListHeader';
import type { AcademicSubject } from '../../shared/academic/subject';
import type { ListChoice } from '../../shared/academic/usePlanAndPeriod';
import { PublishedList } from '../../shared/lists/PublishedList';
import type { PagedList } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';
import { SubjectCard } from './SubjectCard';

interface SubjectsListProps {
  choice: ListChoice;
  pages: PagedList<AcademicSubject>;
  /** They are the subjects that the person teaches. */
  isTeacher?: boolean;
}

export function SubjectsList({ choice, pages, isTeacher }: SubjectsListProps) {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  // These parameters become the detail request, so they must identify the subject fully: the same
  // code can have other groups in another period. A choice without a plan sends studyPlan as
  // undefined, and isTeacher decides which service the detail is asked from.
  const open = (subject: AcademicSubject) =>
    navigation.navigate(ScreenCodes.academic.studentSubjects.detail, {
      id: subject.codigo_asignatura,
      studyPlan: choice.plan?.codigo_programa,
      academicPeriod: choice.period?.tid,
      isTeacher,
      webview,
    });
  return (
    <PublishedList
      {...pages}
      header={<AcademicListHeader choice={choice} />}
      renderItem={(subject) => <SubjectCard subject={subject} onPress={() => open(subject)} />}
      emptyMessage={<ErrorMessage title={t('subjects_empty')} />}
    />
  );
}
