/*
 * Lists the label and value pairs of a summary in one card, in the order and wording in which they
 * were received.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import type { MarkingsSummary } from '../markingsSlice';

/**
 * The vertical padding sits in the rows instead of the card, which leaves equal space on both
 * sides of each dividing line.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { paddingVertical: 0 },
    row: { flexDirection: 'row', gap: dimensions.margin_m, paddingVertical: dimensions.margin_m },
    laterRow: { borderTopWidth: dimensions.border_s, borderTopColor: colors.general_3 },
    label: { ...fonts.mediumRegular, flex: 1, color: colors.general_2 },
    value: { ...fonts.mediumBold, color: colors.general_1 },
  });

/** What the back end says about the markings of a period, line by line. */
export function MarkingSummaryCard({ data: { summary } }: { data: MarkingsSummary }) {
  const styles = useStyles(getStyles);
  // Rows carry no identifier and their texts may be missing, hence the index as key. Three rows
  // get two lines, as the first has none above it.
  return (
    <Card contentStyle={styles.content} testID="MarkingSummaryCard">
      {summary.map(({ texto_resumen, valor_resumen }, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.laterRow]}>
          <Text style={styles.label}>{texto_resumen}</Text>
          <Text style={styles.value}>{valor_resumen}</Text>
        </View>
      ))}
    </Card>
  );
}
