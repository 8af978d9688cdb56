/*
 * Checks which presses reach `onPress`, by sending the touch events by hand before the press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Pressable } from './gestureSupport';

// The third column holds the timestamps of the touches, the last one the expected calls. With `[1,
// 2]` the offered touch is 1 but the latest is 2, so the press is dropped.
test.each([
  ['counts', 'that nothing has refused', [1], 1],
  ['counts', 'of a screen reader, without a touch', [], 1],
  ["doesn't count", 'whose touch never got here, as a sheet that still moves has taken it', [1, 2], 0],
])('a press %s %s', (_counts, _what, touches, presses) => {
  const onPress = jest.fn();
  render(
    <Pressable onPress={onPress} testID="card">
      <Text>Card</Text>
    </Pressable>,
  );
  const card = screen.getByTestId('card');
  // The first touch is offered, and given up when there is another one.
  for (const [index, timestamp] of touches.entries()) {
    const event = { nativeEvent: { timestamp } };
    if (index === 0) fireEvent(card, 'startShouldSetResponderCapture', event);
    fireEvent(card, 'touchStart', event);
  }
  fireEvent.press(card);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
