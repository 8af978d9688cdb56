/*
 * Draws one block of a payslip as a heading with its total and, if it has rows, a card that lists
 * them. A long list begins folded, and a button unfolds it for as long as the component stays
 * mounted. Labels and amounts are put on screen as they came, with no sum or currency sign added.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import type { PayrollBlock } from '../RenumerationsApi';

/**
 * The total's colour passes through readableColor together with the general background, so the
 * shade drawn may differ from the one given.
 */
interface RenumerationCardProps {
  data: PayrollBlock;
  /** Of the total. */
  color: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Up to this many rows are shown with no button: 5 rows appear whole, while 6 appear as five and
 * the button.
 */
const ROWS_AT_FIRST = 5;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', gap: dimensions.margin_m, marginBottom: dimensions.margin_s },
    title: { ...fonts.medium, flex: 1, color: colors.general_1 },
    total: { ...fonts.mediumBold, textAlign: 'right' },
    card: { paddingVertical: dimensions.margin_s },
    row: { flexDirection: 'row', gap: dimensions.margin_m, paddingVertical: dimensions.margin_s },
    border: { borderTopWidth: dimensions.border_m, borderColor: colors.general_3 },
    label: { ...fonts.regular, flex: 1, color: colors.general_2 },
    amount: { ...fonts.mediumSmall, color: colors.general_1, textAlign: 'right' },
    more: { alignSelf: 'center', marginVertical: dimensions.margin_s },
  });

/** One block of a payslip: its total, and the rows that make it up. */
export function RenumerationCard({ data, color, style }: RenumerationCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Nothing folds the list again, and new data alone doesn't reset this. To begin folded for
  // another payslip the parent has to change a key, as RenumerationsScreen does.
  const [isWhole, setIsWhole] = useState(false);
  // Nulls can go here, unlike in NetPayCard, because each row brings its own label and its place
  // means nothing. They go before the count, so that they neither fill one of the first rows nor
  // call up the button.
  const rows = (data.desglose ?? []).filter((row) => row !== null);
  // Unfolding only adds rows after the first ones, so the index serves as a key for those already
  // drawn.
  const isCut = !isWhole && rows.length > ROWS_AT_FIRST;
  return (
    <View style={style} testID="RenumerationCard">
      <View style={styles.head}>
        <Text style={styles.title} accessibilityRole="header">
          {data.etiqueta_bloque}
        </Text>
        <Text style={[styles.total, { color: readableColor(color, colors.general_background) }]}>
          {data.importe_total}
        </Text>
      </View>
      {rows.length > 0 && (
        <Card contentStyle={styles.card}>
          {(isCut ? rows.slice(0, ROWS_AT_FIRST) : rows).map(({ etiqueta_desglose, importe_desglose }, index) => (
            <View key={index} style={[styles.row, index > 0 && styles.border]} accessible>
              <Text style={styles.label}>{etiqueta_desglose}</Text>
              <Text style={styles.amount}>{importe_desglose}</Text>
            </View>
          ))}
          {isCut && (
            <Button
              label={t('show_more_text')}
              iconLeft={images.chevronDown}
              onPress={() => setIsWhole(true)}
              style={styles.more}
            />
          )}
        </Card>
      )}
    </View>
  );
}
