/*
 * Fills a card of the occupancy summary. A bucket with a range shows its label, a ring and the
 * number of groups, which it finds in the summary under the field that the range names. A bucket
 * without a range shows just the text that leads to all groups.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { PercentCircle } from '../../../ui/indicators/PercentCircle';
import type { OccupancySummary } from '../GroupOccupancyApi';
import type { OccupancyBucket } from '../OccupancySummaryBuckets';

export interface CardContentProps {
  bucket: OccupancyBucket;
  /**
   * May be null, and the card then shows its label and ring without a number.
   */
  summary: OccupancySummary | null;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flex: 1, justifyContent: 'space-between', gap: dimensions.margin_m },
    // The circle is as high as the texts: beside them it must not make them narrower, and so higher again.
    range: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_s,
    },
    texts: { flexShrink: 1 },
    title: { ...fonts.regular, color: colors.general_2 },
    label: { ...fonts.bold, color: colors.general_1 },
    groups: { ...fonts.regular, color: colors.general_2 },
    count: { ...fonts.roboto_bold_24, color: colors.general_1 },
    all: { flex: 1, justifyContent: 'center' },
    allText: { ...fonts.medium, color: colors.general_1, textAlign: 'center' },
  });

/** How many groups are as full as the card tells, or the way to all of them. */
export function CardContent({ bucket: { range }, summary }: CardContentProps) {
  const styles = useStyles(getStyles);
  // The height of the texts, known after their first layout. Until then the ring gets no radius;
  // texts 48 high then give a radius of 24, so that the ring is exactly as high as they are.
  const [height, setHeight] = useState<number>();
  // Comes after the hooks, because React needs them called in the same order on each render.
  if (!range) {
    return (
      <View style={styles.all}>
        <Text style={styles.allText} accessibilityRole="header">
          {t('group_occupancy_view_all_label')}
        </Text>
      </View>
    );
  }
  // The type is tested below instead of the truth of the value, so that a count of 0 is shown
  // while a missing one is not.
  const count = summary?.[range.count];
  return (
    <View style={styles.content}>
      <View style={styles.range}>
        <View
          style={styles.texts}
          accessible
          accessibilityRole="header"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          <Text style={styles.title}>{t('group_occupancy_summary_label')}</Text>
          <Text style={styles.label}>{range.label}</Text>
        </View>
        <PercentCircle percent={range.percent} radius={height && height / 2} />
      </View>
      {typeof count === 'number' && (
        <Text style={styles.groups}>
          <Text style={styles.count}>{count}</Text>
          {` ${t('group_occupancy_groups_label')}`}
        </Text>
      )}
    </View>
  );
}
