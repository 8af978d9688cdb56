/*
 * Tells sideways swipes in a browser from plain touch events: the start is kept in a ref and
 * compared with the point where the finger lifts.
 */
import { useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import type { SwipeAreaProps } from './SwipeArea';

const MIN_SWIPE = 50;

export function SwipeArea({ children, onSwipe }: SwipeAreaProps) {
  const start = useRef({ x: 0, y: 0 });
  const finger = ({ nativeEvent }: GestureResponderEvent) => {
    // When a finger lifts, it is listed in `changedTouches` and no longer in `touches`.
    const touch = nativeEvent.changedTouches[0] ?? nativeEvent;
    return { x: touch.pageX, y: touch.pageY };
  };
  return (
    <View
      onTouchStart={(event) => {
        start.current = finger(event);
      }}
      onTouchEnd={(event) => {
        const { x, y } = finger(event);
        const across = x - start.current.x;
        const down = Math.abs(y - start.current.y);
        // 60 across and 25 down counts, 60 and 30 doesn't, as 60 isn't more than twice 30.
        if (Math.abs(across) >= MIN_SWIPE && Math.abs(across) > 2 * down) onSwipe(across < 0 ? 1 : -1);
      }}
    >
      {children}
    </View>
  );
}
