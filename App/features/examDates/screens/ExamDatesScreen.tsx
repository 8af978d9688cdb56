/*
 * Shows the exam list with a search bar and a way to the filters. On a fresh start it clears the
 * filters and the search of the last visit, and then a request goes out for the current pair of
 * filters and search. The workflow reads that pair from the store, so this screen saves changes
 * there and passes nothing along with the request.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { AgendaRow } from '../../shared/agenda/AgendaRow';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useFreshStart } from '../../shared/lists/useFreshStart';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import ExamDatesActions from '../examDatesSlice';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ search: { marginTop: dimensions.margin_m } });

/** The exams that the person sits or holds, those to come at first. */
export function ExamDatesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  // Periods and programmes are not drawn here; they are read only to know whether they still have
  // to be fetched.
  const { examList, loading, isServiceError, filterData, subjectSearch, periods, programs } = useSlice(
    'examDates',
    'examList',
    'loading',
    'isServiceError',
    'filterData',
    'subjectSearch',
    'periods',
    'programs',
  );

  // Both values outlive the screen in the store, so without this a new visit would open with the
  // old search.
  const isFresh = useFreshStart(() => {
    dispatch(ExamDatesActions.saveFilters(null));
    dispatch(ExamDatesActions.saveSearch(null));
  });
  // Gets the options ready before the filters screen is opened. A failed request leaves null, so
  // the next run of this callback tries again, while an empty list is not asked for twice.
  useOnlineFocus(() => {
    if (!programs) dispatch(ExamDatesActions.examProgramsRequest());
    if (!periods) dispatch(ExamDatesActions.examPeriodsRequest());
  });
  // No filters are handed over until the start is fresh, which keeps the old ones out of the first
  // request. hasMorePages is false because the workflow has already read every page and delivers
  // the whole list at once.
  const pages = usePagedRequest(
    isFresh ? { filterData, subjectSearch } : undefined,
    () => dispatch(ExamDatesActions.examListRequest()),
    { newPage: examList, loading, isServiceError, hasMorePages: false },
  );
  // An emptied search becomes null, the same value as no search, so the two do not look like
  // different searches.
  const find = (text?: string) => dispatch(ExamDatesActions.saveSearch(text || null));

  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          <ShadowSearchBar
            searchText={subjectSearch}
            placeHolder={t('exam_dates_search')}
            onEndEditing={find}
            advancedSearch
            onPressAdvancedSearch={(text) => {
              // The typed text is saved before leaving, because the filters screen takes its
              // search from the store.
              find(text);
              navigation.navigate(ScreenCodes.academic.examDates.filters, { webview });
            }}
            showFiltersIndicator={!!filterData}
            style={styles.search}
          />
        </>
      }
      renderItem={(exam) => (
        <AgendaRow day={exam.fecha_completa_examen} showWeekDay={false} showMonth data={exam} studyPlan={null} />
      )}
      emptyMessage={<ErrorMessage />}
    />
  );
}
