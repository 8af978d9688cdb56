/*
 * Shows the cost of a purchase with its label, or nothing at all. The list card uses it as a
 * footer and the detail screen as a plain block.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import type { PurchaseRequest } from '../PurchaseRequestsApi';

interface TotalAmountProps {
  amount: PurchaseRequest['importe_total'];
  /** Closes a card: centred under a thin line. */
  isFooter?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    footer: {
      alignItems: 'center',
      marginTop: dimensions.margin_s,
      paddingTop: dimensions.margin_s,
      borderTopWidth: dimensions.border_s,
      borderTopColor: colors.general_3,
    },
    label: { ...fonts.regular, color: colors.general_2 },
    amount: { ...fonts.roboto_medium_20, color: colors.general_1 },
  });

/** What a purchase costs; nothing until that is known. */
export function TotalAmount({ amount, isFooter }: TotalAmountProps) {
  const styles = useStyles(getStyles);
  // Both tests are needed: the first catches null, undefined and an empty text, the second a zero
  // written as text. "0.00" is truthy, but `Number("0.00")` is 0, so no cost is shown.
  if (!amount || Number(amount) === 0) return null;
  // Outside a footer the style is false or undefined, which React Native ignores.
  return (
    <View style={isFooter && styles.footer}>
      <Text style={styles.label}>{t('purchase_requests_total_cost')}</Text>
      <Text style={styles.amount}>{currencyFormat(amount)}</Text>
    </View>
  );
}
