/*
 * Shows the modified credits of a budget from top to bottom: the total, a band with the initial
 * credits beside the sum of the changes, and a bar for each kind of change. The band and the bars
 * draw on the same record, in which any figure may be missing; what isn't known takes no room. The
 * kinds come from `getBudgetModificationsMapping`, which picks them out of the record and keeps
 * their order.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { graphColors } from '../../../../core/theme/graphColors';
import { readableColor } from '../../../../core/theme/readableColor';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { PercentBar } from '../../../../ui/indicators/PercentBar';
import { isKnown, shareOf } from '../amounts';
import type { ModifiedBudget } from '../BudgetsApi';
import { getBudgetModificationsMapping } from '../budgetModificationsMapping';
import { AmountRow } from './AmountRow';

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // Worked out from the theme because the box of the changes is filled with the primary colour, on
  // which the usual text colours might not be readable.
  const onPrimary = readableColor(colors.white, colors.primary);
  // In a style list the later entry wins, so `onPrimary` replaces the colour of `amount` and
  // `label` only when it comes after them.
  return StyleSheet.create({
    band: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginVertical: dimensions.margin_m,
      borderTopWidth: dimensions.border_m,
      borderBottomWidth: dimensions.border_m,
      borderColor: colors.general_3,
    },
    // Half of the band, and all of it when an amount needs more.
    box: {
      flexGrow: 1,
      minWidth: '50%',
      alignItems: 'center',
      justifyContent: 'center',
      padding: dimensions.margin_m,
    },
    changed: { backgroundColor: colors.primary },
    amount: { ...fonts.medium, color: colors.general_1, textAlign: 'center' },
    label: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
    onPrimary: { color: onPrimary },
    title: { ...fonts.medium, color: colors.general_1, margin: dimensions.margin_m },
    kind: { marginHorizontal: dimensions.margin_m, marginBottom: dimensions.margin_m, gap: dimensions.margin_s },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_m },
    kindName: { ...fonts.regular, color: colors.general_2, flexShrink: 1 },
    kindAmount: { ...fonts.regular, color: colors.general_1 },
  });
};

/** The credits before and after, and what has changed them. */
export function Modifications({ data }: { data: ModifiedBudget }) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // Each figure is checked by itself. If just one of the two in the band is known, its box grows
  // over the whole width; if neither is, the band goes with its borders. A known 0 is shown.
  const { creditos_totales, creditos_iniciales, modificaciones_credito } = data;
  // Colours go by the place in the list and not by the kind, so a kind can change colour when one
  // before it is missing. The remainder starts the colours over: with five of them, the sixth bar,
  // at index 5, would get the first colour again. Each bar shows the part of
  // `modificaciones_credito` that its kind makes up, so 30 of 120 gives 0.25, and a sum that is 0
  // or unknown gives 0.
  const barColors = graphColors(theme);
  return (
    <>
      <AmountRow label={t('budget_modifications_total_credits')} amount={creditos_totales} />
      {(isKnown(creditos_iniciales) || isKnown(modificaciones_credito)) && (
        <View style={styles.band}>
          {isKnown(creditos_iniciales) && (
            <View style={styles.box} accessible>
              <Text style={styles.amount}>{currencyFormat(creditos_iniciales)}</Text>
              <Text style={styles.label}>{t('budget_modifications_initial_credits')}</Text>
            </View>
          )}
          {isKnown(modificaciones_credito) && (
            <View style={[styles.box, styles.changed]} accessible>
              <Text style={[styles.amount, styles.onPrimary]}>{currencyFormat(modificaciones_credito)}</Text>
              <Text style={[styles.label, styles.onPrimary]}>{t('budget_modifications')}</Text>
            </View>
          )}
        </View>
      )}
      <Text style={styles.title} accessibilityRole="header">
        {t('budget_modifications_graph_title')}
      </Text>
      {getBudgetModificationsMapping(data).map(({ name, amount }, index) => (
        <View key={name} style={styles.kind} accessible>
          <View style={styles.row}>
            <Text style={styles.kindName}>{t(name)}</Text>
            <Text style={styles.kindAmount}>{currencyFormat(amount)}</Text>
          </View>
          <PercentBar percent={shareOf(amount, modificaciones_credito)} color={barColors[index % barColors.length]} />
        </View>
      ))}
    </>
  );
}
