/*
 * Pins a card to the bottom edge of its parent, over the content, with only the upper corners
 * rounded. It reports its height to the parent, which can then keep its last rows from being
 * covered.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from './Card';

export interface BottomCardProps {
  children?: ReactNode;
  /** Told the height of the visible card at every layout, so that the screen leaves room for it. */
  getHeight?: (height: number) => void;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    place: { position: 'absolute', bottom: 0, left: 0, right: 0 },
    card: {
      marginTop: dimensions.margin_s,
      borderRadius: 0,
      borderTopLeftRadius: dimensions.border_radius_large,
      borderTopRightRadius: dimensions.border_radius_large,
    },
  });

export function BottomCard({ children, getHeight, style }: BottomCardProps) {
  // The measured outer view includes the top margin of the surface within it. That margin is taken
  // off: with a margin of 8, a layout of 208 is reported as 200.
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card
      containerStyle={[styles.place, style]}
      style={styles.card}
      onLayout={({ nativeEvent }) => getHeight?.(nativeEvent.layout.height - dimensions.margin_s)}
    >
      {children}
    </Card>
  );
}
