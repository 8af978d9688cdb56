/*
 * Shows the groups that match the active period, the search and the filters as a paged list, with
 * search field and range slider in its header. Slider and search write to the store; the changed
 * values come back through `useSlice` and make up a new question for `usePagedRequest`. The
 * workflow reads the same store values, so question and query agree.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { GroupOccupancyDetailCard } from '../components/GroupOccupancyDetailCard';
import { GroupOccupancyHeader } from '../components/GroupOccupancyHeader';
import { OccupancySlider } from '../components/OccupancySlider';
import GroupOccupancyActions from '../groupOccupancySlice';
import { useSubjectSearch } from '../useSubjectSearch';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ slider: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s } });

/** The groups of a period that are as full as the range tells. */
export function GroupOccupancyDetailScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { groupOccupancyActivePeriod, search, filters, details, ...list } = useSlice(
    'groupOccupancy',
    'groupOccupancyActivePeriod',
    'search',
    'filters',
    'details',
    'loadingDetail',
    'hasMorePages',
    'isDetailServiceError',
  );
  // Each store value that goes into the query for groups belongs in this question, or its change
  // wouldn't be seen here. The callback needs only the page, since the workflow takes the rest
  // from the store.
  const pages = usePagedRequest(
    { groupOccupancyActivePeriod, search, filters },
    (_question, page) => dispatch(GroupOccupancyActions.groupOccupancyDetailRequest(page)),
    {
      newPage: details,
      loading: list.loadingDetail,
      isServiceError: list.isDetailServiceError,
      hasMorePages: list.hasMorePages,
    },
  );
  // The slider gives start and stop while the action takes max and min, hence the swap: 20 to 80
  // is dispatched as (80, 20).
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <GroupOccupancyHeader search={useSubjectSearch()} />
          <OccupancySlider
            start={filters?.minOccupancy}
            stop={filters?.maxOccupancy}
            onChange={(start, stop) => dispatch(GroupOccupancyActions.setOccupancyPercent(stop, start))}
            style={styles.slider}
          />
        </>
      }
      renderItem={(group) => <GroupOccupancyDetailCard data={group} />}
      emptyMessage={<ErrorMessage title={t('group_occupancy_groups_empty')} />}
    />
  );
}
