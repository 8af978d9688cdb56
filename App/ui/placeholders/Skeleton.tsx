/*
 * Fades its children out and in again in an endless loop that lasts as long as it is mounted, and
 * hides them from screen readers.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';

const FAINT = 0.4;
const HALF_PULSE = 700;

/** Lets the shapes that it holds pulse until the content is there. */
export function Skeleton({
  children,
  style,
  testID,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_PULSE, useNativeDriver: Platform.OS !== 'web' });
    // Ends at the opacity it began with, so the loop restarts without a jump; one round takes 1400
    // ms.
    const pulse = Animated.loop(Animated.sequence([fade(FAINT), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[style, { opacity }]} testID={testID}>
      {children}
    </Animated.View>
  );
}
