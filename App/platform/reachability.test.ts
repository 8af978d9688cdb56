// Checks what the app is told about its connection when Android's own report can't be relied on.
// The real network library runs on a made-up native module, and `fetch` plays the back end. Each
// test starts with one network state, then moves the fake clock or emits a new state and compares
// the list of what was told.
jest.unmock('@react-native-community/netinfo');
jest.useFakeTimers();

const NOWHERE = { type: 'wifi', isConnected: true, isInternetReachable: false, details: {} };
const UNTOLD = { type: 'unknown', isConnected: false, isInternetReachable: false, details: {} };
const NONE = { type: 'none', isConnected: false, isInternetReachable: false, details: {} };

/**
 * Advancing by nothing still lets pending promises and due timers run.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const report = (state: object) => {
  // Required at each call, because `start` resets the modules and the emitter must be the one that
  // the current library listens to.
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', state);
  return settle();
};

/** Starts the app on an Android phone whose connection is in this state, and lists what the app is told. */
async function start(state: object, answer: () => Promise<Response>) {
  jest.resetModules();
  const { NativeModules, Platform }: typeof import('react-native') = require('react-native');
  Platform.OS = 'android';
  const value = { getCurrentState: async () => state, addListener() {}, removeListeners() {}, configure() {} };
  // The native module has to be in place before the code that uses it is required.
  Object.defineProperty(NativeModules, 'RNCNetInfo', { value });
  const { onReachabilityChange }: typeof import('./reachability') = require('./reachability');
  const asking = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  const told: (boolean | null)[] = [];
  onReachabilityChange((isReachable) => told.push(isReachable));
  await settle();
  return { told, asking };
}

/**
 * Even a refusal with status 403 proves that the back end can be reached.
 */
const refusal = async () => new Response('{}', { status: 403 });

it.each([
  ['takes a good network for a dead one', NOWHERE],
  ['refuses to tell about its network', UNTOLD],
])('asks the back end once where Android %s', async (_what, state) => {
  const { told, asking } = await start(state, refusal);
  expect(told).toEqual([true]);
  expect(asking).toHaveBeenCalledTimes(1);
  // Ten minutes pass without a second request once the answer has come.
  await jest.advanceTimersByTimeAsync(600_000);
  expect(asking).toHaveBeenCalledTimes(1);
});

it('tells at once that there is no network, and takes no late answer for a connection', async () => {
  // The answer comes after five seconds, when the network has already been reported gone.
  const { told } = await start(NOWHERE, () => new Promise((resolve) => setTimeout(resolve, 5_000, refusal())));
  await report(NONE);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([false]);
});

it('finds out by itself that a network leads somewhere again', async () => {
  // A request that never settles must still lead to an answer, here within 15 seconds.
  const { told, asking } = await start(NOWHERE, () => new Promise(() => undefined));
  await jest.advanceTimersByTimeAsync(15_000);
  expect(told).toEqual([false]);
  asking.mockImplementation(refusal);
  // No new network state is emitted, so the change to true must come from asking again.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(told).toEqual([false, true]);
});
