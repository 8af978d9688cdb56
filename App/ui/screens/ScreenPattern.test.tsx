/*
 * Checks that the drawing is absent from the first rendering, and that two screens share one
 * parsed result.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Svg } from 'react-native-svg';
import { ScreenPattern } from './ScreenPattern';

const drawing = '<svg><g><path d="M0 0"/></g></svg>';

test("a screen's drawing comes once the screen is painted, and is read for the first screen only", () => {
  // Holds back the timers that the drawing waits for.
  jest.useFakeTimers();
  render(
    <>
      <ScreenPattern draw={() => drawing} />
      <ScreenPattern draw={() => drawing} />
    </>,
  );
  expect(screen.UNSAFE_queryAllByType(Svg)).toEqual([]);
  act(() => jest.runAllTimers());
  const [first, second] = screen.UNSAFE_getAllByType(Svg).map(({ props }) => props.children);
  expect(first).toHaveLength(1);
  // `toBe` compares identity: a second parsing would give an equal but different array.
  expect(second).toBe(first);
});
