import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { accentColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';

export interface ThemeIconProps {
  icon: IconComponent;
  /** The size beside small texts, drawn with a stronger line. */
  small?: boolean;
  size?: number;
  strokeWidth?: number;
  /** The university's accent colour when absent. */
  color?: string;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ icon: { flexShrink: 0 } });

/** An icon of the theme's set, in the size and line that its place asks for. */
export function ThemeIcon({ icon: Icon, small, size, strokeWidth, color, fill, style }: ThemeIconProps) {
  const { dimensions } = useTheme().theme;
  const accent = useStyles(accentColor);
  const side = size ?? (small ? dimensions.icon_size_small : dimensions.icon_size);
  return (
    <Icon
      width={side}
      height={side}
      stroke={color ?? accent}
      strokeWidth={strokeWidth ?? (small ? dimensions.icons_stroke_width_medium : dimensions.icons_stroke_width)}
      style={[styles.icon, style]}
      {...(fill && { fill })}
    />
  );
}
