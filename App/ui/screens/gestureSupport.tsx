import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Pressable as GesturePressable, type PressableProps } from 'react-native-gesture-handler';

// Inside a dragged list or sheet only the gesture system's own elements get the touches that are meant for them.
export { GestureHandlerRootView, TextInput } from 'react-native-gesture-handler';

/**
 * The gesture system tells of a press also where the screen or a sheet has refused the touch, like the second half of a
 * double press. What refuses a touch takes it before it is offered here.
 */
export function Pressable({ onPress, ...props }: PressableProps) {
  const last = useRef<{ touch?: number; offered?: number }>({});
  return (
    <GesturePressable
      {...props}
      onTouchStart={({ nativeEvent }: GestureResponderEvent) => {
        last.current.touch = nativeEvent.timestamp;
      }}
      onStartShouldSetResponderCapture={({ nativeEvent }: GestureResponderEvent) => {
        last.current.offered = nativeEvent.timestamp;
        return false;
      }}
      onPress={(event) => {
        const { touch, offered } = last.current;
        // A screen reader presses without a touch.
        last.current = {};
        if (touch === offered) onPress?.(event);
      }}
    />
  );
}
