/*
 * Lists the subjects of the chosen study plan and period with their teachers, page by page, and
 * lets the user search by name. The plan and period come from a shared hook, the search text and
 * the page received last from the teachers slice. Together they form the question that the paging
 * hook turns into requests, and its result feeds the list.
 */
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import { AcademicListHeader } from '../../shared/academic/AcademicListHeader';
import { ENROLMENT_PERIODS, usePlanAndPeriod } from '../../shared/academic/usePlanAndPeriod';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { TeachersCard } from '../components/TeachersCard';
import TeachersActions from '../teachersSlice';

/** Who teaches a student's subjects, by study plan and period. */
export function TeachersScreen() {
  const dispatch = useAppDispatch();
  const choice = usePlanAndPeriod(ENROLMENT_PERIODS);
  const { teachers, loading, hasMorePages, isServiceError, search } = useSlice(
    'teachers',
    'teachers',
    'loading',
    'hasMorePages',
    'isServiceError',
    'search',
  );
  // Without a plan and period there is no question, so nothing can be asked yet. The search is
  // part of the question, next to plan and period, and comes back to the callback as name. Until a
  // question exists, the error shown is that of loading the choices, not one left in the slice by
  // an earlier request.
  const pages = usePagedRequest(
    choice.question && { ...choice.question, search },
    ({ plan, period, search: name }, page) => dispatch(TeachersActions.teachersRequest(plan, period, name, page)),
    {
      newPage: teachers,
      loading,
      hasMorePages,
      isServiceError: choice.question ? isServiceError : choice.isServiceError,
    },
  );
  // The message about a fruitless search needs both a search text and a question; otherwise the
  // general one is shown.
  return (
    <PublishedList
      {...pages}
      header={
        <AcademicListHeader
          choice={choice}
          showSearchBar
          searchText={search}
          placeHolder={t('searchbar_students_placeholder')}
          onSearch={(text) => dispatch(TeachersActions.setTeachersSearch(text))}
        />
      }
      renderItem={(subject) => <TeachersCard data={subject} />}
      emptyMessage={
        search && choice.question ? (
          <SearchErrorMessage search={search} />
        ) : (
          <ErrorMessage title={t('teachers_empty')} />
        )
      }
    />
  );
}
