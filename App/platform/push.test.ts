/*
 * Checks that a pressed notification yields the same message wherever its data lies. The mocked
 * library keeps the listener it is given, and the test calls that listener as a press would.
 */
import { onNotificationPressed, type PushMessage } from './push';

let mockPress: ((response: object) => void) | undefined;
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => undefined,
  clearLastNotificationResponse: () => undefined,
  // With no launching notification, the press below is the sole source of messages.
  getLastNotificationResponse: () => null,
  addNotificationResponseReceivedListener: (listener: typeof mockPress) => {
    mockPress = listener;
    return { remove: () => undefined };
  },
}));

const data = { path: 'NEWS' };

// The data lies in the content, the remote message or the payload; the payload's `aps` part must
// not reach the message.
test.each([
  ['that Android has shown by itself', { trigger: { type: 'push', channelId: null }, content: { data } }],
  ['that came while the app was open', { trigger: { type: 'push', remoteMessage: { data } }, content: { data: null } }],
  ['of an iPhone', { trigger: { type: 'push', payload: { aps: { alert: {} }, ...data } }, content: { data: null } }],
  ["of the app's own", { trigger: null, content: { data } }],
])('a pressed notification %s hands over its data', (_name, request) => {
  const pressed: PushMessage[] = [];
  onNotificationPressed((message) => pressed.push(message));
  mockPress?.({ notification: { request } });
  expect(pressed).toEqual([{ data }]);
});
