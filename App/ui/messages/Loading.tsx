import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { accentColor, readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { returnFocus } from '../../platform/accessibility';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    overlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      // One can go back and read on meanwhile.
      pointerEvents: 'none',
    },
    // Hides the text or picture that the spinner would turn over.
    disc: {
      padding: dimensions.margin_s,
      borderRadius: dimensions.loading,
      backgroundColor: colors.general_background,
    },
    colored: { backgroundColor: colors.primary },
  });

/**
 * Lies over its parent, as its last child, and lets presses through: who sends something refuses a second press.
 * A colour is given where it lies on the primary one.
 */
export function Loading({ color }: { color?: string }) {
  const { theme, isDark } = useTheme();
  const { dimensions, colors } = theme;
  const styles = useStyles(getStyles);
  // The button that was pressed may have been out of use meanwhile.
  useEffect(() => returnFocus, []);
  return (
    <View style={styles.overlay}>
      <View style={[styles.disc, !!color && styles.colored]}>
        <ActivityIndicator
          accessibilityLabel={t('loading')}
          size={dimensions.loading}
          color={color ?? (isDark ? accentColor(theme) : readableColor(colors.primary, colors.general_background))}
        />
      </View>
    </View>
  );
}
