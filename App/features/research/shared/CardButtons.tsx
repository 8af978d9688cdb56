/*
 * Lays out buttons in one row of equal widths under a line, with a divider between neighbours.
 * Without buttons nothing is drawn, not even the line.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      paddingVertical: dimensions.margin_s,
      borderTopWidth: dimensions.border_ml,
      borderTopColor: colors.general_3,
    },
    place: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: dimensions.margin_s },
    next: { borderLeftWidth: dimensions.border_ml, borderLeftColor: colors.general_3 },
  });

/** The buttons at the foot of a card, side by side. */
export function CardButtons({ children }: { children: ReactNode }) {
  const styles = useStyles(getStyles);
  // toArray leaves out null, undefined and booleans, so a button switched off by a condition takes
  // no place and gets no divider. A fragment counts as one child, whatever it holds.
  const buttons = Children.toArray(children);
  if (buttons.length === 0) return null;
  return (
    <View style={styles.row}>
      {buttons.map((button, index) => (
        <View key={index} style={[styles.place, index > 0 && styles.next]}>
          {button}
        </View>
      ))}
    </View>
  );
}
