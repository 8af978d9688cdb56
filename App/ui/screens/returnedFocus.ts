import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader finds its place by itself. */
export const useReturnedFocus = (_content: RefObject<View | null>): void => undefined;
export const returnFocus = (): void => undefined;
