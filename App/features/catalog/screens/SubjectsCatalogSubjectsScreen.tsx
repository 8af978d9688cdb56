/*
 * Shows the subjects found, page by page, and opens the detail of the one pressed. The parameters
 * say which question the list stands for, but the request carries only the key of the next page,
 * so the slice must already hold the same filters and search.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import SubjectsCatalogActions from '../catalogSlice';
import { CatalogHeader } from '../components/CatalogHeader';
import { SubjectGeneralCard } from '../components/SubjectGeneralCard';
import type { CatalogSubject } from '../SubjectsCatalogApi';
import { useNarrowing } from '../useNarrowing';

/** The subjects that the search and the filters leave. */
export function SubjectsCatalogSubjectsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Missing filters and search become null, so the question has the same form however the screen
  // was opened.
  const { filters = null, search = null, webview } = useParameters<'CATALOG_SUBJECTS'>() ?? {};
  const { subjects, loading, isSubjectsServiceError, lastEvaluatedKey } = useSlice(
    'catalog',
    'subjects',
    'loading',
    'isSubjectsServiceError',
    'lastEvaluatedKey',
  );
  // Its search asks for what the slice holds.
  useNarrowing();
  // There are no page numbers here: lastEvaluatedKey leads to the next page, and its absence means
  // that the list is complete. A null key is turned into undefined, so the action gets no key for
  // a first page.
  const pages = usePagedRequest(
    { filters, search },
    (_question, _page, key) => dispatch(SubjectsCatalogActions.subjectsSearchRequest(key ?? undefined)),
    {
      newPage: subjects,
      loading,
      isServiceError: isSubjectsServiceError,
      hasMorePages: !!lastEvaluatedKey,
      nextKey: lastEvaluatedKey,
    },
  );
  const plan = filters?.studyPlan?.name;
  // The name is given through a function because replace would read signs such as "$&" in a plain
  // string as patterns.
  const title = plan && t('subjects_catalog_title_subjects').replace('[STUDYPLAN]', () => plan);
  // A subject without an id can't be asked for, so pressing it does nothing.
  const open = ({ subjectId: id }: CatalogSubject) =>
    id && navigation.navigate(ScreenCodes.academic.catalog.subjectDetail, { id, webview });
  // When a plan was chosen the title names it, so the cards leave it out. Otherwise each card
  // tells its own.
  return (
    <PublishedList
      {...pages}
      header={<CatalogHeader isResults title={title} />}
      renderItem={(subject) => (
        <SubjectGeneralCard data={subject} showStudyPlan={!plan} onPress={() => open(subject)} />
      )}
      emptyMessage={<ErrorMessage title={t('subject_catalog_empty')} />}
    />
  );
}
