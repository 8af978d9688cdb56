import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

export interface SwipeAreaProps {
  children: ReactNode;
  /** Called after a sideways swipe, with 1 when it went to the left, towards what comes next, and else with -1. */
  onSwipe: (step: 1 | -1) => void;
}

const MIN_SWIPE = 50;
const START = 10;

/** Takes sideways swipes only, so that what scrolls or closes downwards around it still does. */
export function SwipeArea({ children, onSwipe }: SwipeAreaProps) {
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-START, START])
    .failOffsetY([-START, START])
    .onEnd(({ translationX }) => {
      if (Math.abs(translationX) >= MIN_SWIPE) onSwipe(translationX < 0 ? 1 : -1);
    });
  return (
    <GestureDetector gesture={swipe}>
      <View>{children}</View>
    </GestureDetector>
  );
}
