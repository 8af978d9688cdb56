/*
 * Renders a lazily loaded card inside the boundary and checks the two ways to a second try: the
 * connection coming back, and a press on Retry. `open` sets the connection, renders while the
 * loader still rejects, and makes the loader succeed once the failure has been handled. It hands
 * back `connect`, with which a test changes the connection afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { lazyComponent } from '../lazyComponent';
import { ErrorBoundary } from './ErrorBoundary';

const OFFLINE = /^You are offline/;
const FAILED = /^This service is not available/;

const LoadedCard = () => <Text>card</Text>;

/** A piece of a screen whose code can't be fetched at first. */
async function open(isConnected: boolean, fallback?: () => null) {
  // React reports an error caught by a boundary through `console.error`, which would clutter the
  // output of the tests.
  jest.spyOn(console, 'error').mockImplementation();
  const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
  const connect = (isHere: boolean) =>
    act(async () => void store.dispatch(ConfigActions.setInternetConnection(isHere)));
  const load = jest.fn<Promise<{ Card: typeof LoadedCard }>, []>().mockRejectedValue(new Error('No network'));
  const Card = lazyComponent(load, 'Card');
  await connect(isConnected);
  render(
    <Provider store={store}>
      <Text>beside it</Text>
      <ErrorBoundary fallback={fallback}>
        <Card />
      </ErrorBoundary>
    </Provider>,
  );
  // Lets the rejection reach the boundary before the loader changes its answer below.
  await act(async () => undefined);
  load.mockResolvedValue({ Card: LoadedCard });
  return connect;
}

test.each([undefined, () => null])('what was not loaded comes when the connection is back (%s)', async (fallback) => {
  const connect = await open(false, fallback);
  // A fallback that returns null hides the message, but the retry still comes on reconnection,
  // because its listener stands outside the fallback.
  expect(screen.queryAllByText(OFFLINE)).toHaveLength(fallback ? 0 : 1);
  await connect(true);
  screen.getByText('card');
  screen.getByText('beside it');
});

test('what could not be loaded in spite of a connection is asked for again', async () => {
  await open(true);
  screen.getByText(FAILED);
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  screen.getByText('card');
});
