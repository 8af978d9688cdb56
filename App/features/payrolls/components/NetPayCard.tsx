/*
 * Draws the opening block of a payslip as a card: the amount received, and below it up to two
 * amounts for arrears and settlement. The rows are read by their place in the list, and the labels
 * are the app's own translations, so the label sent with a row is not shown. An amount that is
 * missing or empty takes no line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencySign } from '../../../core/i18n/currencyFormat';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import type { PayrollBlock, PayrollRow } from '../RenumerationsApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const color = readableColor(colors.status_green, colors.base);
  return StyleSheet.create({
    label: { ...fonts.medium, color: colors.general_1 },
    net: { ...fonts.titiliumweb_semi_bold_32, lineHeight: dimensions.margin_xxl, color },
    line: { marginBottom: 0 },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m, marginTop: dimensions.margin_m },
    rowLabel: { ...fonts.regular, flex: 1, color: colors.general_2 },
    amount: { ...fonts.mediumBold, textAlign: 'right', color },
  });
};

/**
 * Zero is tested apart because it is falsy yet a real amount: 0 is shown with its sign, while
 * null, undefined and an empty text give undefined.
 */
const withSign = ({ importe_desglose: amount }: PayrollRow) =>
  amount || amount === 0 ? `${amount} ${currencySign()}` : undefined;

/** What the employee receives; some of it for earlier months, or at the end of a contract. */
export function NetPayCard({ data }: { data: PayrollBlock }) {
  const styles = useStyles(getStyles);
  // Nulls must stay in the list: with [net, null, settlement] the settlement is still at index 1
  // of the others and meets the second label.
  const [net, ...others] = data.desglose ?? [];
  const labels = [t('renumerations_liquid_arrears'), t('renumerations_liquid_settlement')];
  return (
    <Card>
      <View accessible>
        <Text style={styles.label} accessibilityRole="header">
          {t('renumerations_liquid_received')}
        </Text>
        {net && <Text style={styles.net}>{withSign(net)}</Text>}
      </View>
      <BrandLineIcon style={styles.line} />
      {labels.map((label, index) => {
        // An empty object stands in for a null or absent row, since withSign takes its argument
        // apart and would throw on null.
        const amount = withSign(others[index] ?? {});
        return (
          amount && (
            <View key={label} style={styles.row} accessible>
              <Text style={styles.rowLabel}>{label}</Text>
              <Text style={styles.amount}>{amount}</Text>
            </View>
          )
        );
      })}
    </Card>
  );
}
