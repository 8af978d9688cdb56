/*
 * Draws its children centred in a circle of a given diameter, which can be pressed if there is a
 * handler. The other circles here wrap it with a size from the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Touchable } from '../buttons/Touchable';
import { ShadowView } from '../cards/ShadowView';

export interface CircleCardProps {
  size: number;
  onPress?: () => void;
  backgroundColor?: string;
  /** A border of its own, in place of the shadow and its outline. */
  borderStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });

export function CircleCard({ size, onPress, backgroundColor, borderStyle, style, children }: CircleCardProps) {
  const { colors } = useTheme().theme;
  // Half the size as radius makes the square round: 40 gives 20. The background comes after
  // `style`, so a background colour in `style` has no effect.
  const circle = (
    <ShadowView
      notShadow={!!borderStyle}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
      containerStyle={[style, { backgroundColor: backgroundColor ?? colors.base }]}
    >
      {children}
    </ShadowView>
  );
  // Without a handler a plain view takes the border, so nothing reacts to a press.
  if (!onPress) return <View style={borderStyle}>{circle}</View>;
  return (
    <Touchable notAccessible activeOpacity={0.5} onPress={onPress} style={borderStyle}>
      {circle}
    </Touchable>
  );
}

/**
 * Leaves out `size`, which each wrapper sets itself.
 */
export type FixedCircleProps = Omit<CircleCardProps, 'size' | 'borderStyle'>;
