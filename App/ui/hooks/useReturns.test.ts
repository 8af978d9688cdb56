/*
 * Checks which absences useReturns counts by driving a fake AppState listener and a fake clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useReturns } from './useReturns';

test('only a return after a long time counts, and what lies over the app for a while is no leaving', () => {
  jest.useFakeTimers();
  let change: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    change = listener;
    return { remove: jest.fn() };
  });
  const { result } = renderHook(useReturns);
  // One hook lives through all three rows, so the counts add up: an hour of 'inactive' leaves 0,
  // nine minutes in the background leave 0, and eleven pass the ten-minute limit and give 1.
  const counts = (
    [
      ['inactive', 60],
      ['background', 9],
      ['background', 11],
    ] as const
  ).map(([state, minutes]) => {
    act(() => {
      change('inactive');
      change(state);
      jest.advanceTimersByTime(minutes * 60_000);
      change('inactive');
      change('active');
    });
    return result.current;
  });
  expect(counts).toEqual([0, 0, 1]);
});
