/*
 * Lays the app's background pattern behind its children and fills the space that its parent gives
 * it. `ScreenPattern` is positioned absolutely, so it takes no room from the content, and it comes
 * first in order to lie beneath it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BackgroundPattern } from '../../Assets/BackgroundPattern';
import { useTheme } from '../../core/theme/ThemeProvider';
import { ScreenPattern } from './ScreenPattern';

export interface BackgroundContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The pattern lies on the general background instead of the university's colour. */
  inverted?: boolean;
}

const styles = StyleSheet.create({ container: { flex: 1 } });

/**
 * `inverted` changes the ground only; the pattern's lines are `primary_50` either way.
 */
export function BackgroundContainer({ children, style, inverted }: BackgroundContainerProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.container, style]} testID="backgroundContainer">
      <ScreenPattern
        draw={BackgroundPattern}
        color={colors.primary_50}
        backgroundColor={inverted ? colors.general_background : colors.primary}
      />
      {children}
    </View>
  );
}
