/*
 * Writes the reported hours of a month next to the planned ones, with a bar for their ratio.
 * Without a plan, the reported hours stand alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../../core/i18n/numbers';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { PercentBar } from '../../../../ui/indicators/PercentBar';

interface HoursMonthlyProps {
  /**
   * The default text is looked up at each render that lacks a label, not once when the module
   * loads.
   */
  label?: string;
  hoursReported: number;
  hoursPlanned?: number | null;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    hours: { gap: dimensions.margin_s },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    label: { ...fonts.regular, flex: 1, color: colors.general_2 },
    value: { ...fonts.mediumRegular, color: colors.general_1 },
  });

/** How much of a month's planned hours is reported. */
export function HoursMonthly({
  label = t('register_schedule_hours_monthly'),
  hoursReported,
  hoursPlanned,
}: HoursMonthlyProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Zero is a plan too: 5 reported hours are written as "5 of 0" in English. The bar below tests
  // for a truthy value instead, which avoids a division by zero. Its percent is a fraction, so 40
  // of 160 hours give 0.25.
  const isPlanned = hoursPlanned !== undefined && hoursPlanned !== null;
  return (
    <View style={styles.hours} testID="HoursMonthly">
      <View style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>
          {isPlanned
            ? `${writeNumber(hoursReported)} ${t('of')} ${writeNumber(hoursPlanned)}`
            : writeNumber(hoursReported)}
        </Text>
      </View>
      {!!hoursPlanned && <PercentBar percent={hoursReported / hoursPlanned} height={dimensions.margin_s} />}
    </View>
  );
}
