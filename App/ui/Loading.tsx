/*
 * Lays a spinner over the whole area of its parent, centred vertically. A colour from the caller
 * wins; otherwise a dark theme uses the accent colour, and a light one a primary colour chosen to
 * be readable on the general background.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '../core/theme/ThemeProvider';
import { accentColor, readableColor } from './readableColor';

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, justifyContent: 'center' } });

/** Covers its parent, which it follows as the last child. */
export function Loading({ color }: { color?: string }) {
  const { theme, isDark } = useTheme();
  const { dimensions, colors } = theme;
  return (
    <View style={styles.overlay}>
      <ActivityIndicator
        size={dimensions.loading}
        color={color ?? (isDark ? accentColor(theme) : readableColor(colors.primary, colors.general_background))}
      />
    </View>
  );
}
