import { useCallback, useState } from 'react';
import type { AccessibilityRole, AccessibilityState, Insets, LayoutChangeEvent } from 'react-native';
import { MIN_TARGET } from './touchTarget';

/** Widens what can be touched to 44 points, without moving anything that is drawn. */
export function useTouchTarget(onLayout?: (event: LayoutChangeEvent) => void) {
  const [hitSlop, setHitSlop] = useState<Insets>();
  const measure = useCallback(
    (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout;
      const horizontal = Math.max(0, (MIN_TARGET - width) / 2);
      const vertical = Math.max(0, (MIN_TARGET - height) / 2);
      if (horizontal || vertical) {
        setHitSlop((old) =>
          old?.left === horizontal && old.top === vertical
            ? old
            : { left: horizontal, right: horizontal, top: vertical, bottom: vertical },
        );
      }
      onLayout?.(event);
    },
    [onLayout],
  );
  return { hitSlop, onLayout: measure, area: null };
}

export const stateProps = (_role: AccessibilityRole, state?: AccessibilityState) => ({ accessibilityState: state });
