import type { ViewStyle } from 'react-native';

/** What takes a drag in every direction; phones need nothing for that. */
export const dragArea: ViewStyle = {};

/** The keys that move a focused marker, where there is a keyboard. */
export const keySteps = (_step: (direction: 1 | -1) => void) => ({});
