/*
 * Tests what follows a press on the retry button, with fake timers in place of the real wait.
 * `open` brings a real navigator to the `offline` screen and presses the button, so its callers
 * start in the middle of the wait. The last test renders the message alone, without a navigator,
 * so no focus is looked at there.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { ConnectionErrorMessage } from './ConnectionErrorMessage';

const Stack = createNativeStackNavigator<ParamListBase>();
/**
 * As long as the message's own delay. The async form also lets promises settle while the clock
 * moves.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(2000));

beforeEach(() => {
  jest.useFakeTimers();
  check.mockClear();
});
afterEach(() => jest.useRealTimers());

const check = jest.fn();

/** A screen that shows its spinner in place of the message. */
function Offline() {
  const [isLoading, setIsLoading] = useState(false);
  // This unmounts the message while its timer still runs.
  if (isLoading) return <Text>Loading</Text>;
  return <ConnectionErrorMessage buttonLabel="Retry" setLoading={setIsLoading} onConnectionCheck={check} />;
}

function open() {
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="offline" component={Offline} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('offline'));
  fireEvent.press(screen.getByText('Retry'));
  // `getByText` throws if the text is absent, so this line is a check too.
  screen.getByText('Loading');
  return navigation;
}

test('after the wait the screen checks the connection, also when its spinner took the message’s place', async () => {
  open();
  expect(check).not.toHaveBeenCalled();
  await wait();
  expect(check).toHaveBeenCalledTimes(1);
  screen.getByText('Retry');
});

test('a screen that the person has left checks nothing', async () => {
  const navigation = open();
  act(() => navigation.goBack());
  await wait();
  expect(check).not.toHaveBeenCalled();
});

test('the check is the one of the latest render, and a second press doesn’t wait anew', async () => {
  const calls: string[] = [];
  const message = (check: string) => (
    <ConnectionErrorMessage
      buttonLabel="Retry"
      setLoading={(isLoading) => calls.push(`loading ${isLoading}`)}
      onConnectionCheck={() => calls.push(check)}
    />
  );
  render(message('check'));
  fireEvent.press(screen.getByText('Retry'));
  // This press falls into the wait of the first, so it adds no second 'loading true'.
  fireEvent.press(screen.getByText('Retry'));
  // Comes before the timer ends, which is why 'later check' is called and 'check' isn't.
  screen.rerender(message('later check'));
  await wait();
  expect(calls).toEqual(['loading true', 'loading false', 'later check']);
});
