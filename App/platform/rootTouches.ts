import type { GestureResponderEvent, ViewProps } from 'react-native';
import { leaveSpot, tellTouch } from './touches';

// The types don't know that a view hears of the fields inside it.
const typing = { onChangeCapture: leaveSpot };

/** For the view around the whole app: its sheets lie beside the screens. */
export const rootTouches: ViewProps = {
  onTouchStart: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => tellTouch(pageX, pageY),
  ...typing,
};
