import type { GestureResponderEvent, ViewProps } from 'react-native';
import { leaveSpot, tellTouch, tellTouchEnd } from './touches';

// The types don't know that a view hears of the fields inside it.
const typing = { onChangeCapture: leaveSpot };

/** For the view around the whole app: its sheets lie beside the screens. */
export const rootTouches: ViewProps = {
  onTouchStart: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => tellTouch(pageX, pageY),
  onTouchEnd: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => tellTouchEnd(pageX, pageY),
  // Android ends a touch so where a list begins to scroll.
  onTouchCancel: leaveSpot,
  ...typing,
};
