/*
 * Derives from the theme the navigation library's colours, with only the background replaced, and
 * a container style that fills its parent and is painted only on request.
 */
import { DefaultTheme } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';
import type { Theme } from '../core/theme/Theme';

export const getNavigationTheme = (theme: Theme) => ({
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.colors.general_background },
});

export const getContainerStyle = (theme: Theme) => ({
  getContainer: (hasBackground: boolean): ViewStyle => ({
    flex: 1,
    ...(hasBackground && { backgroundColor: theme.colors.general_background }),
  }),
});
