/*
 * Shows an available amount next to a ring, with room for further lines below it. The caller works
 * out the share, as the ring may rest on other figures than the amount. Ring and amount appear
 * together or not at all, while the lines below can stand alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { readableColor } from '../../../../core/theme/readableColor';
import { scaleSize } from '../../../../core/theme/scaleSize';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { PercentCircle } from '../../../../ui/indicators/PercentCircle';
import { actionLabel } from '../../../../ui/texts/accessibilityTexts';
import { isKnown } from '../amounts';
import type { Amount } from '../BudgetsApi';

interface BalanceProps {
  /** What it is the balance of. */
  name?: string | number | null;
  /**
   * When it isn't known, the ring goes too, whatever the share says.
   */
  amount: Amount;
  /** The part that it is of the whole credit. */
  share: number;
  /**
   * The ring takes it as it is, but the amount gets a version that can be read on the base colour.
   * Green when left out.
   */
  color?: string;
  /**
   * Gives the ring a radius of 20 instead of 35, before scaling to the screen.
   */
  small?: boolean;
  /** Below the amount. */
  children?: ReactNode;
}

/**
 * `flex: 1` gives the texts the width that the ring leaves, so long lines wrap beside it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m, marginTop: dimensions.margin_s },
    texts: { flex: 1 },
    label: { ...fonts.regular, color: colors.general_2 },
    amount: fonts.medium,
  });

/** What may still be spent, beside a ring that it fills as far as it is left. */
export function Balance({ name, amount, share, color, small, children }: BalanceProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  const drawn = color ?? colors.status_green;
  // A caller that writes `{spent && <Text/>}` passes false when there is nothing to tell, which
  // counts as no children here. So the row vanishes when neither part is known, and its margin
  // with it. The hooks above have to stay before this return.
  if (!isKnown(amount) && !children) return null;
  return (
    <View style={styles.row} accessible>
      {isKnown(amount) && (
        <PercentCircle
          percent={share}
          radius={scaleSize(small ? 20 : 35)}
          color={drawn}
          label={actionLabel(t('available_balance_available_short'), name ? String(name) : undefined)}
        />
      )}
      <View style={styles.texts}>
        {isKnown(amount) && (
          <>
            <Text style={styles.label}>{t('available_balance_available_short')}</Text>
            <Text style={[styles.amount, { color: readableColor(drawn, colors.base) }]}>{currencyFormat(amount)}</Text>
          </>
        )}
        {children}
      </View>
    </View>
  );
}
