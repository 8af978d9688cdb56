import { useCallback, useState } from 'react';
import { Animated, Platform } from 'react-native';

const FAINT = 0.3;
const DURATION = 1500;

/** An opacity that waits, faint, until `start` is called, and then grows to full. */
export function useFadeIn() {
  const [opacity] = useState(() => new Animated.Value(FAINT));
  const start = useCallback(
    () => Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver: Platform.OS !== 'web' }).start(),
    [opacity],
  );
  return { opacity, start };
}
