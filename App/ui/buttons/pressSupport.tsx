import { useCallback } from 'react';
import { type AccessibilityRole, type AccessibilityState, Keyboard, type LayoutChangeEvent } from 'react-native';
import { useTouchReach } from './useTouchReach';

export function useTouchTarget(reach?: number, onLayout?: (event: LayoutChangeEvent) => void) {
  const { reach: hitSlop, measure } = useTouchReach(reach);
  const layOut = useCallback(
    (event: LayoutChangeEvent) => {
      measure(event.currentTarget, event.nativeEvent.layout);
      onLayout?.(event);
    },
    [measure, onLayout],
  );
  return { hitSlop, onLayout: layOut, area: null };
}

export const stateProps = (_role: AccessibilityRole, state?: AccessibilityState) => ({ accessibilityState: state });

/** For what isn't a button: a phone presses a focused text by itself. */
export const enterKey = {};
export const enterKeyOnLinks = {};

let isSearchField = false;

/** Told when a search field gets the focus, and when it loses it. */
export const markSearchField = (hasFocus: boolean): void => {
  isSearchField = hasFocus;
};

/** A press on a phone leaves the focus where it is, and a text would stand over rows that weren't searched for it. */
export const leaveSearchField = (): void => {
  if (isSearchField) Keyboard.dismiss();
};
