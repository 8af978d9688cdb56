import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConnectionErrorMessage } from './ConnectionErrorMessage';

const calls: string[] = [];
const message = (checks: string) => (
  <ConnectionErrorMessage
    buttonLabel="Retry"
    setLoading={(isLoading) => calls.push(`loading ${isLoading}`)}
    onConnectionCheck={() => calls.push(checks)}
  />
);

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
  render(message('check'));
  fireEvent.press(screen.getByText('Retry'));
});
afterEach(() => jest.useRealTimers());

test('after the wait the screen checks with what it knows by then', async () => {
  screen.rerender(message('later check'));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(calls).toEqual(['loading true', 'loading false', 'later check']);
});

test('a message that goes ends its wait, and no spinner stays', async () => {
  screen.unmount();
  await jest.advanceTimersByTimeAsync(2000);
  expect(calls).toEqual(['loading true', 'loading false']);
});
