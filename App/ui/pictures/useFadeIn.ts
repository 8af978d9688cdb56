import { useCallback, useState } from 'react';
import { Animated, Platform } from 'react-native';

const FAINT = 0.3;
const DURATION = 1500;

/**
 * An opacity that waits, faint, until `start` is called, and then grows to full. What `wasHere` before, such as a photo
 * that is scrolled back into view, is full at once.
 */
export function useFadeIn(wasHere = false) {
  const [isFading] = useState(!wasHere);
  const [opacity] = useState(() => new Animated.Value(isFading ? FAINT : 1));
  const start = useCallback(() => {
    if (!isFading) return;
    Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [opacity]);
  return { opacity, start };
}
