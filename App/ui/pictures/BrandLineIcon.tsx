/*
 * Draws the theme's brand line in the secondary colour, with a small margin above and a larger one
 * below.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ line: { marginTop: dimensions.margin_s / 2, marginBottom: dimensions.margin_m } });

/**
 * The caller's `style` comes last in the list, so its margins win over the ones set here.
 */
export function BrandLineIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <images.brandLine
      stroke={colors.secondary}
      strokeWidth={dimensions.icons_stroke_width_xlarge}
      style={[styles.line, style]}
    />
  );
}
