/*
 * Draws one tile of a widget: optional codes and a name at the top, the amount left at the bottom.
 * `available` and `credit` come in as raw amounts, and `shareOf` turns them into the share that
 * `Balance` receives. The tile keeps no state, so it follows its props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { getPercentColor, shareOf } from '../amounts';
import type { Amount } from '../BudgetsApi';
import { Balance } from './Balance';

interface WidgetFigureProps {
  codes?: ReactNode;
  name?: string | number | null;
  available: Amount;
  credit: Amount;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    figure: { flex: 1, justifyContent: 'space-between' },
    name: { ...fonts.medium, color: colors.general_1 },
  });

/** What is left of one credit, in a colour that warns when it runs out. */
export function WidgetFigure({ codes, name, available, credit }: WidgetFigureProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Worked out once and used twice, as the share given to `Balance` and as the key to its colour,
  // so the two can't disagree.
  const share = shareOf(available, credit);
  return (
    <View style={styles.figure}>
      <View>
        {codes}
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
      </View>
      <Balance name={name} amount={available} share={share} color={getPercentColor(share, colors)} small />
    </View>
  );
}
