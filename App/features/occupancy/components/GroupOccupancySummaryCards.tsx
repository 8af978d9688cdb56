/*
 * Lays out a wrapping grid with a pressable card for each occupancy bucket, all drawn from the one
 * summary, and hands the pressed bucket to the caller, which decides what to filter and open.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import type { OccupancySummary } from '../GroupOccupancyApi';
import { type OccupancyBucket, OccupancySummaryBuckets } from '../OccupancySummaryBuckets';
import { CardContent } from './CardContent';

interface GroupOccupancySummaryCardsProps {
  summary: OccupancySummary;
  onPress: (bucket: OccupancyBucket) => void;
}

/**
 * Two cells of 40% leave a fifth of the row for the gap and for growing; a third would make 120%,
 * so it wraps.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: dimensions.margin_m, margin: dimensions.margin_m },
    // Two of them and what is between fill a row.
    cell: { flexGrow: 1, flexBasis: '40%', minHeight: dimensions.size_128 },
  });

export function GroupOccupancySummaryCards({ summary, onPress }: GroupOccupancySummaryCardsProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.grid} testID="groupOccupancySummaryCards">
      {OccupancySummaryBuckets.map((bucket, index) => (
        <Card
          key={index}
          containerStyle={styles.cell}
          adjustToContainer
          onPress={() => onPress(bucket)}
          testID="SummaryCard"
        >
          <CardContent bucket={bucket} summary={summary} />
        </Card>
      ))}
    </View>
  );
}
