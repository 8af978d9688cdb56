/*
 * Lays content over an optional picture. The picture sits in a layer that fills the container and
 * is drawn first, so the children paint above it. That layer is hidden from screen readers and
 * clips whatever `logoStyle` pushes past its edges.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../../core/theme/icon';
import { useTheme } from '../../../core/theme/ThemeProvider';

const styles = StyleSheet.create({
  container: { flexGrow: 1 },
  back: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', overflow: 'hidden' },
  content: { flexGrow: 1 },
});

interface BackgroundLogoViewProps {
  children: ReactNode;
  logo?: IconComponent;
  style?: StyleProp<ViewStyle>;
  logoStyle?: StyleProp<ViewStyle>;
  logoSize?: number;
}

/** A container with a large pale picture behind its content. */
export function BackgroundLogoView({ children, logo: Logo, style, logoStyle, logoSize }: BackgroundLogoViewProps) {
  const { colors, dimensions } = useTheme().theme;
  // A caller's size wins, even a 0, since `??` falls back to the theme's only when none is given.
  const size = logoSize ?? dimensions.size_156;
  return (
    <View style={styles.container}>
      {Logo && (
        <View style={styles.back} aria-hidden>
          <View style={logoStyle}>
            <Logo width={size} height={size} stroke={colors.general_3} fill={colors.general_3} />
          </View>
        </View>
      )}
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}
