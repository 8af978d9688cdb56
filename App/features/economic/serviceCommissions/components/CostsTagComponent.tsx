/*
 * Draws one card of a trip's costs: a heading with the total, then a row for each part whose
 * amount can be shown. The same component serves planned and actual costs, told apart by the title
 * it is given. Amounts go through currencyFormat, which also decides which rows appear.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import type { TranslationKey } from '../../../../translations/en';
import { Card } from '../../../../ui/cards/Card';
import { BrandLineIcon } from '../../../../ui/pictures/BrandLineIcon';
import type { CommissionCost } from '../ServiceCommissionsApi';

interface CostsTagComponentProps {
  title: TranslationKey;
  data: CommissionCost;
}

/**
 * Sets the order of the rows. The total is absent because the heading shows it. The satisfies
 * clause checks field names and translation keys while keeping their literal types, which lets
 * data[field] be typed as an amount.
 */
const LABELS = [
  ['dietas', 'service_commissions_labels_allowances'],
  ['anticipo', 'service_commissions_labels_advance'],
  ['apuntes', 'service_commissions_labels_agency'],
] as const satisfies readonly (readonly [keyof CommissionCost, TranslationKey])[];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_m },
    element: { paddingVertical: dimensions.margin_s },
    line: { borderTopWidth: dimensions.border_s, borderTopColor: colors.general_3 },
    title: { ...fonts.medium, flexShrink: 1, color: colors.general_1 },
    total: { ...fonts.medium, color: colors.general_1 },
    label: { ...fonts.regular, flexShrink: 1, color: colors.general_2 },
    amount: { ...fonts.regular, color: colors.general_1 },
  });

/** What a trip is expected to cost, or has cost. */
export function CostsTagComponent({ title, data }: CostsTagComponentProps) {
  const styles = useStyles(getStyles);
  // Tests the formatted text instead of the number, so a row is left out exactly when its amount
  // would be blank. Filtering before drawing also keeps the dividing line right: without dietas,
  // anticipo becomes index 0 and gets no line above it, and apuntes at index 1 does.
  const known = LABELS.filter(([field]) => currencyFormat(data[field]));
  return (
    <Card testID="CostsTagComponent">
      <View style={styles.row}>
        <Text style={styles.title} accessibilityRole="header">
          {t(title)}
        </Text>
        <Text style={styles.total}>{currencyFormat(data.total)}</Text>
      </View>
      <BrandLineIcon />
      {known.map(([field, label], index) => (
        <View key={field} style={[styles.row, styles.element, index > 0 && styles.line]}>
          <Text style={styles.label}>{t(label)}</Text>
          <Text style={styles.amount}>{currencyFormat(data[field])}</Text>
        </View>
      ))}
    </Card>
  );
}
