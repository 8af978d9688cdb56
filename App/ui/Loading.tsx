import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '../core/theme/ThemeProvider';

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, justifyContent: 'center' } });

/** Covers its parent, which it follows as the last child. */
export function Loading({ color }: { color?: string }) {
  const { theme, isDark } = useTheme();
  return (
    <View style={styles.overlay}>
      <ActivityIndicator
        size={theme.dimensions.loading}
        color={color ?? (isDark ? theme.colors.terciary : theme.colors.primary)}
      />
    </View>
  );
}
