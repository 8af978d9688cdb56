/*
 * Draws one row with a name, a code in brackets and a figure, in one of two looks. A count gets a
 * bar for its share of the total; an amount of money gets a line above the row instead. The share
 * is worked out from the raw figures, and the row can be pressed only when it is given something
 * to do.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../core/i18n/currencyFormat';
import { writeNumber } from '../../../core/i18n/numbers';
import { graphColors } from '../../../core/theme/graphColors';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { PercentBar } from '../../../ui/indicators/PercentBar';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { Figure } from '../EnrollmentEvolutionApi';
import { partOf } from '../figures';

interface EnrollmentEvolutionItemProps {
  name?: Figure;
  code?: Figure;
  amount?: Figure;
  /** What the bar is a part of. */
  total?: Figure;
  /**
   * Place in the list, from 0. It picks the bar's colour and spares the first row its line.
   */
  index: number;
  /** The amount is a count with a bar; else it is money. */
  showPercentBar?: boolean;
  /** Absent: there is nothing behind the row. */
  onPress?: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { marginHorizontal: dimensions.margin_m, paddingVertical: dimensions.margin_m },
    barRow: { paddingVertical: dimensions.margin_s },
    separated: { borderTopWidth: dimensions.border_ml, borderTopColor: colors.general_3 },
    line: { flexDirection: 'row', alignItems: 'center' },
    name: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
    code: { ...fonts.small, color: colors.general_2 },
    amount: { ...fonts.medium, color: colors.general_1, marginLeft: dimensions.margin_m },
    chevron: { marginLeft: dimensions.margin_s / 2 },
    bar: { marginTop: dimensions.margin_s },
  });

/** A centre, a study plan or a subject with one of its figures. */
export function EnrollmentEvolutionItem({
  name,
  code,
  amount,
  total,
  index,
  showPercentBar = true,
  onPress,
}: EnrollmentEvolutionItemProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const percentColors = graphColors(theme);
  // Undefined means no bar, either because the figure is money or because there is no amount. A
  // share of 0 is a real result and keeps its bar, hence the check against undefined further down.
  // An amount of 300 in a total of 1200 gives 0.25.
  const percent = showPercentBar ? partOf(total, amount) : undefined;
  // Only money rows are set apart by a line. At index 0 the expression gives false, which React
  // Native skips in a list of styles.
  const style = [styles.row, showPercentBar ? styles.barRow : index > 0 && styles.separated];
  const content = (
    <>
      <View style={styles.line}>
        <Text style={styles.name} accessibilityRole="header">
          {name}
          {!!code && <Text style={styles.code}>{`  [${code}]`}</Text>}
        </Text>
        <Text style={styles.amount}>{showPercentBar ? writeNumber(amount) : currencyFormat(amount)}</Text>
        {onPress && <ThemeIcon icon={theme.images.chevronRight} style={styles.chevron} />}
      </View>
      {percent !== undefined && (
        <PercentBar percent={percent} color={percentColors[index % percentColors.length]} style={styles.bar} />
      )}
    </>
  );
  // Without an action the row is a plain View that does not react to touch. Both forms carry the
  // same testID, so a test finds either.
  if (!onPress) {
    return (
      <View style={style} testID="EnrollmentEvolutionItem">
        {content}
      </View>
    );
  }
  return (
    <Touchable style={style} onPress={onPress} testID="EnrollmentEvolutionItem">
      {content}
    </Touchable>
  );
}
