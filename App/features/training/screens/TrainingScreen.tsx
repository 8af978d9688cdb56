/*
 * Lists the courses of one tab at a time, with a search bar and, for completed courses, a choice
 * of years. Tab, year and search text are local state and together form the question that
 * usePagedRequest turns into page requests; the answers come back through the training slice. The
 * years are fetched separately and have to come, or fail, before completed courses are asked for.
 * Pressing a course opens its detail under the code that fits the tab.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { parseDataAppConfig } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { TabBar } from '../../../ui/chips/TabBar';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { useChoice } from '../../shared/useChoice';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { TrainingCard } from '../components/TrainingCard';
import type { TrainingItem } from '../TrainingApi';
import TrainingActions, { type TrainingStatus } from '../trainingSlice';

interface StatusTab {
  tid: TrainingStatus;
  name: string;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ search: { marginVertical: dimensions.margin_m } });

/** The tabs that the university has switched on. */
function TrainingStatusTabs(configured?: Record<string, unknown>): StatusTab[] {
  // The configured keys are put in lower case, as the tab ids are below, so a difference in case
  // does not hide a tab.
  const keys = parseDataAppConfig(configured, (key) => key.toLowerCase());
  const tabs: StatusTab[] = [
    { tid: 'Available', name: t('tabs_available') },
    { tid: 'Requested', name: t('tabs_requested') },
    { tid: 'Completed', name: t('training_tags_completed') },
  ];
  // The order of the tabs is that of the array above, whatever the order in the configuration.
  // Without a match the result is empty and the list starts with no status.
  return tabs.filter(({ tid }) => keys.includes(tid.toLowerCase()));
}

/**
 * TrainingScreen uses changeCount as the key of this component, so a new count mounts it afresh:
 * tab, search text and chosen year all start over.
 */
function TrainingList() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const tabs = TrainingStatusTabs(useAppSelector(({ config }) => config.appConfig?.training?.trainingTabs));
  const { trainings, periods, isPeriodsServiceError, isServiceError, ...list } = useSlice(
    'training',
    'trainings',
    'periods',
    'isPeriodsServiceError',
    'isServiceError',
    'loading',
    'hasMorePages',
  );
  const isOpeningDocument = useAppSelector((state) => state.downloads.loading);
  // The first tab is read on the first render alone. Tabs that appear later do not change the
  // status by themselves.
  const [status, setStatus] = useState(tabs[0]?.tid);
  const [search, setSearch] = useState<string>();
  const [year, chooseYear] = useChoice(periods, (period) => period);

  // Both null and an empty list count as having no years, so they are asked for again on a later
  // focus. Years that are already there are kept.
  useOnlineFocus(() => {
    if (!periods?.length) dispatch(TrainingActions.trainingPeriodsRequest());
  });
  const isCompleted = status === 'Completed';
  // Completed courses wait for their years, since a list asked for earlier could lack the year and
  // have to be asked for again. A failure ends the wait too, so that the list is not held back for
  // good.
  const isYearKnown = !isCompleted || !!periods || isPeriodsServiceError;
  // On the Available tab with "bot" typed this gives status 'Available', no periodId and search
  // 'bot'. A year counts for completed courses alone.
  const question = isYearKnown ? { status, periodId: isCompleted ? year : undefined, search } : undefined;
  // While there is no question, an error in the slice belongs to an earlier list, so it is masked.
  const pages = usePagedRequest(question, (asked, page) => dispatch(TrainingActions.trainingRequest(asked, page)), {
    ...list,
    newPage: trainings,
    isServiceError: !!question && isServiceError,
  });

  // Gives the handler for a press, or undefined for a course that has no detail to open, as with
  // the completed ones.
  const openDetail = ({ clave_formacion, clave_solicitud }: TrainingItem) => {
    if (status !== 'Available' && status !== 'Requested') return undefined;
    // The detail of a request is fetched by its request code, that of an available course by its
    // course code. Swapping them would ask for something else.
    const id = status === 'Requested' ? clave_solicitud : clave_formacion;
    return id ? () => navigation.navigate(ScreenCodes.rrhh.training.detail, { id, status, webview }) : undefined;
  };
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          <TabBar
            tabs={tabs}
            onSelectTab={({ tid }) => {
              // The chosen year is given up along with the tab, while the search text stays and
              // narrows the next list too.
              setStatus(tid);
              chooseYear(undefined);
            }}
          />
          <ShadowSearchBar
            placeHolder={t('training_search_placeholder')}
            searchText={search}
            onEndEditing={setSearch}
            style={styles.search}
          />
          {isCompleted && !!periods?.length && (
            <BasicTags
              tags={periods.map((period) => ({ tid: period, name: period }))}
              activeTags={year ? [year] : []}
              allowMultipleSelection={false}
              allowDeselectAll={false}
              onPressTag={([period]) => chooseYear(period)}
              accesibilityLabel={t('period')}
            />
          )}
        </>
      }
      renderItem={(training) => (
        <TrainingCard data={training} status={status ?? 'Completed'} onPress={openDetail(training)} />
      )}
      emptyMessage={<ErrorMessage title={t('training_empty')} />}
    >
      {isOpeningDocument && <Loading />}
    </PublishedList>
  );
}

/** The courses for the staff: those that one can ask for, has asked for and has completed. */
export function TrainingScreen() {
  // A place that was asked for changes every list.
  return <TrainingList key={useAppSelector((state) => state.training.changeCount)} />;
}
