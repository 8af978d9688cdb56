/*
 * Writes the passed credits as a figure, followed by the required ones when they are given, and
 * draws a bar for the share between them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { PercentBar } from '../../../ui/indicators/PercentBar';

interface CreditsProps {
  /**
   * Null or absent is shown as 0, not as a gap.
   */
  validCredits?: number | null;
  /** Absent when the plan doesn't show how many it asks for. */
  totalCredits?: number | null;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: {
      marginHorizontal: dimensions.margin_m,
      marginTop: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
    },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: dimensions.margin_s,
    },
    label: { ...fonts.regular, color: colors.general_2 },
    figure: { ...fonts.mediumRegular, color: colors.general_1 },
  });

/** How many of a plan's credits are passed. */
export function Credits({ validCredits, totalCredits }: CreditsProps) {
  const styles = useStyles(getStyles);
  const passed = validCredits ?? 0;
  // With 120 of 240 the line names both numbers and the bar gets 0.5, a fraction and not 50. A
  // total of 0 is treated like an absent one: only the passed figure is written, and the division
  // is never reached. With 0 passed the bar is left out, though the total is still named. Nothing
  // here limits the fraction to 1.
  return (
    <View style={styles.container} testID="credits">
      <View style={styles.line}>
        <Text style={styles.label}>{t('marks_credits')}</Text>
        <Text style={styles.figure}>
          {totalCredits ? `${writeNumber(passed)} ${t('of')} ${writeNumber(totalCredits)}` : writeNumber(passed)}
        </Text>
      </View>
      {!!passed && !!totalCredits && <PercentBar percent={passed / totalCredits} />}
    </View>
  );
}
