import type { ViewStyle } from 'react-native';

/** The phone takes hidden tabs out of the window by itself. */
export const hiddenTab: ViewStyle | undefined = undefined;
