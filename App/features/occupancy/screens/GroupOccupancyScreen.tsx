/*
 * Shows the summary of the active period as a set of cards and leads from a card to its groups.
 * Periods are requested if there are none, and the active one then becomes the question for the
 * summary. A press puts search, filters and range into the store before the detail screen opens,
 * because that screen takes its question from there.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useFocus } from '../../../ui/hooks/useFocus';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useFreshStart } from '../../shared/lists/useFreshStart';
import { useWholeList } from '../../shared/lists/useWholeList';
import { useMenuEntry } from '../../shared/menuEntry';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { GroupOccupancyHeader } from '../components/GroupOccupancyHeader';
import { GroupOccupancySummaryCards } from '../components/GroupOccupancySummaryCards';
import GroupOccupancyActions from '../groupOccupancySlice';
import { useSubjectSearch } from '../useSubjectSearch';

/** How many groups of a period are full, nearly full and nearly empty. */
export function GroupOccupancyScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const {
    groupOccupancyPeriods: periods,
    groupOccupancyActivePeriod: period,
    groupOccupancySummary: summary,
    ...state
  } = useSlice(
    'groupOccupancy',
    'groupOccupancyPeriods',
    'groupOccupancyActivePeriod',
    'groupOccupancySummary',
    'summaryPeriod',
    'loading',
    'isSummaryServiceError',
    'isPeriodsServiceError',
  );

  useFocus((isOpening) => {
    // The range was that of one card; centre, plan and search stay.
    if (!isOpening) dispatch(GroupOccupancyActions.setOccupancyPercent(100, 0));
  });
  // Drops what an earlier visit or the widget has left: search, filters and a period other than
  // the latest. Without periods there is nothing to choose yet; their arrival sets the active one.
  const isFresh = useFreshStart(() => {
    dispatch(GroupOccupancyActions.setGroupOccupancySearch());
    dispatch(GroupOccupancyActions.setGroupOccupancyFilters());
    if (periods?.[0]) dispatch(GroupOccupancyActions.setGroupOccupancyActivePeriod(periods[0].tid));
  });
  // An empty list counts as missing and is asked for again, while loaded periods are kept.
  useOnlineFocus(() => {
    if (!periods?.length) dispatch(GroupOccupancyActions.groupOccupancyPeriodsRequest());
  });
  // The question stays undefined until the start is fresh and the periods are there, as the active
  // period may still be about to change. The one summary is wrapped as a list of one item, and
  // while the periods are null the error shown is theirs.
  const summaries = useWholeList(
    isFresh && periods ? period : undefined,
    (chosen) => dispatch(GroupOccupancyActions.groupOccupancySummaryRequest(chosen)),
    {
      newPage: summary && [summary],
      isOwn: state.summaryPeriod === period,
      loading: state.loading,
      isServiceError: periods ? state.isSummaryServiceError : state.isPeriodsServiceError,
    },
  );

  const openGroups = () => navigation.navigate(ScreenCodes.academic.groupOccupancy.detail, { webview });
  const search = useSubjectSearch(openGroups);
  return (
    <PublishedList
      {...summaries}
      header={<GroupOccupancyHeader search={search} />}
      renderItem={(found) => (
        <GroupOccupancySummaryCards
          summary={found}
          onPress={({ lower, upper, range }) => {
            if (range) {
              // Its number counts all groups that are as full.
              search.clear();
              // Has to come before the range is set below, since it would wipe the bounds.
              dispatch(GroupOccupancyActions.setGroupOccupancyFilters());
            } else {
              search.keepTyped();
            }
            // Dispatched before navigating, so that the detail screen finds the range of this card
            // in the store.
            dispatch(GroupOccupancyActions.setOccupancyPercent(upper, lower));
            openGroups();
          }}
        />
      )}
      emptyMessage={<ErrorMessage title={t('group_occupancy_summary_empty')} />}
    />
  );
}
