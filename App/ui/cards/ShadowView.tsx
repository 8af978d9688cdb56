/*
 * Wraps its children in a view with the theme's shadow and border, either of which can be left out
 * as the props say.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';

export interface ShadowViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Neither shadow nor border. */
  notShadow?: boolean;
  removeBorder?: boolean;
}

/**
 * Android draws its shadow from `elevation`, while iOS uses the offset, opacity and radius.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    shadow: {
      shadowColor: '#000000',
      shadowOffset: { width: 0, height: dimensions.border_ml },
      shadowOpacity: dimensions.shadow_opacity,
      shadowRadius: dimensions.shadow_radius,
      elevation: dimensions.shadow_elevation,
    },
    border: { borderWidth: dimensions.border_ml, borderColor: colors.general_3 },
  });

export function ShadowView({ children, style, containerStyle, notShadow, removeBorder }: ShadowViewProps) {
  const styles = useStyles(getStyles);
  // Later styles win: `containerStyle` over `style`, and the shadow and border over both.
  // `removeBorder` makes a difference only while the shadow is on.
  return (
    <View style={[style, containerStyle, !notShadow && [styles.shadow, !removeBorder && styles.border]]}>
      {children}
    </View>
  );
}
