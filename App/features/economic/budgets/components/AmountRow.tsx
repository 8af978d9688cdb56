/*
 * Puts a label and a formatted amount at the two ends of a row, which is read out as one header.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { readableColor } from '../../../../core/theme/readableColor';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { isKnown } from '../amounts';
import type { Amount } from '../BudgetsApi';

interface AmountRowProps {
  label: string;
  /**
   * An amount of 0 is known and gets its row; null, undefined and an empty text hide the row with
   * its label.
   */
  amount: Amount;
  /**
   * Adapted to the background before it is used, so the amount may show in another shade. Without
   * it the amount has the colour of the label.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      columnGap: dimensions.margin_m,
      marginHorizontal: dimensions.margin_m,
    },
    label: { ...fonts.medium, color: colors.general_1 },
    amount: fonts.medium,
  });

/** The figure that heads a budget; nothing when it isn't known. */
export function AmountRow({ label, amount, color, style }: AmountRowProps) {
  const { colors } = useTheme().theme;
  // The hooks run before the early return, as React needs the same hooks in each render, also when
  // the amount becomes known later.
  const styles = useStyles(getStyles);
  if (!isKnown(amount)) return null;
  return (
    <View style={[styles.row, style]} accessible accessibilityRole="header">
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.amount, { color: readableColor(color ?? colors.general_1, colors.general_background) }]}>
        {currencyFormat(amount)}
      </Text>
    </View>
  );
}
