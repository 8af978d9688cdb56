/*
 * Checks that the end of one message's fade-out doesn't remove a message that arrived just before
 * it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Animated } from 'react-native';
import { Toast, type ToastHandle } from './Toast';

test('a message that comes as the former one has faded away is shown', () => {
  jest.useFakeTimers();
  const timing = jest.spyOn(Animated, 'timing');
  const start = jest.fn();
  // This animation never ends by itself: the test calls the callback given to `start` when it
  // wants the fade to be over.
  timing.mockReturnValue({ start, stop: jest.fn(), reset: jest.fn() } as never);
  const toast = createRef<ToastHandle>();
  render(<Toast ref={toast} visibilityTime={4000} />);
  act(() => toast.current?.show({ type: 'success', text1: 'Saved' }));
  act(() => jest.advanceTimersByTime(4000));
  // Both calls share one `act`, so the new card effect hasn't run yet and `lastCall` is still the
  // fade-out of "Saved".
  act(() => {
    toast.current?.show({ type: 'error', text1: 'Not saved' });
    start.mock.lastCall?.[0]({ finished: true });
  });
  expect(screen.getByText('Not saved')).toBeTruthy();
  jest.useRealTimers();
});
