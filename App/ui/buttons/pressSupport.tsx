import { useCallback } from 'react';
import type { AccessibilityRole, AccessibilityState, LayoutChangeEvent } from 'react-native';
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
