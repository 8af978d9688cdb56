/*
 * Shows the buckets of the latest period as a row of cards that open the matching groups. It asks
 * in two steps: without a known period it requests the periods, and with one it requests that
 * period's summary. The store is shared with the occupancy screens, so the widget checks which
 * period the summary is about and sets period, search and filters itself instead of relying on
 * what was left there.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { Card } from '../../../ui/cards/Card';
import { useFocus } from '../../../ui/hooks/useFocus';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { CardContent } from '../components/CardContent';
import GroupOccupancyActions from '../groupOccupancySlice';
import { type OccupancyBucket, OccupancySummaryBuckets } from '../OccupancySummaryBuckets';

const { main, detail } = ScreenCodes.academic.groupOccupancy;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_176, minHeight: dimensions.size_112, margin: dimensions.margin_s / 2 },
    problem: {
      ...fonts.regular,
      color: colors.general_1,
      marginHorizontal: dimensions.margin_m,
      marginTop: dimensions.margin_s,
    },
  });

/** How many groups of the latest period are full, nearly full and nearly empty. */
export function GroupOccupancy({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { groupOccupancyPeriods, isPeriodsServiceError, isSummaryServiceError, ...state } = useSlice(
    'groupOccupancy',
    'groupOccupancyPeriods',
    'groupOccupancySummary',
    'summaryPeriod',
    'isPeriodsServiceError',
    'isSummaryServiceError',
  );
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};

  // Undefined both before the periods have come and when their list is empty; `isEmpty` below
  // tells the two apart.
  const latest = groupOccupancyPeriods?.[0]?.tid;
  // The summary of another period may have been looked at.
  const summary = state.summaryPeriod === latest ? state.groupOccupancySummary : null;
  // The request for groups reads the active period from the store, so the latest one is put back
  // in case a screen has chosen another.
  useFocus(() => {
    if (latest !== undefined) dispatch(GroupOccupancyActions.setGroupOccupancyActivePeriod(latest));
  });
  // Each run makes one of the two requests. `latest` is passed along because its change from
  // undefined to a period calls for the second.
  useWidgetRequest(() => {
    dispatch(
      latest === undefined
        ? GroupOccupancyActions.groupOccupancyPeriodsRequest()
        : GroupOccupancyActions.groupOccupancySummaryRequest(latest),
    );
  }, latest);

  const openGroups = ({ lower, upper }: OccupancyBucket) => {
    // The cards are about all groups, whatever was looked for last.
    dispatch(GroupOccupancyActions.setGroupOccupancySearch());
    // Has to come before the range, which it would wipe. For a bucket from 90 to 99, say, the
    // filters end up as just those two bounds.
    dispatch(GroupOccupancyActions.setGroupOccupancyFilters());
    dispatch(GroupOccupancyActions.setOccupancyPercent(upper, lower));
    navigation.navigate(detail, { webview: { id, title } });
  };
  // An empty list ends the loading look, since there is no period whose summary could follow.
  const isEmpty = groupOccupancyPeriods?.length === 0;
  // A failed summary still gives cards that can be pressed, with the error text below them. If the
  // periods fail and there are no cards, the empty text of the row tells of the error.
  return (
    <>
      <WidgetRow
        // The groups can be looked at without their number too.
        items={summary || isSummaryServiceError ? OccupancySummaryBuckets : []}
        isLoading={!isPeriodsServiceError && !isEmpty}
        emptyText={t(isPeriodsServiceError ? 'service_error_description' : 'group_occupancy_summary_empty')}
        drawsAll
        dependencies={[summary]}
        testID="GroupOccupancy"
        renderCard={(bucket) => (
          <Card containerStyle={styles.card} adjustToContainer onPress={bucket && (() => openGroups(bucket))}>
            {bucket ? <CardContent bucket={bucket} summary={summary} /> : <BasicPlaceholder regular />}
          </Card>
        )}
      />
      {isSummaryServiceError && <Text style={styles.problem}>{t('service_error_description')}</Text>}
    </>
  );
}
