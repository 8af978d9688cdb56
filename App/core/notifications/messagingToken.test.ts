/*
 * Checks that a push token outlives neither its person nor a failed deletion, with the push
 * functions mocked and the real module under test. The module keeps its chain of deletions and the
 * stored count of tries between the tests, so each test starts with a sign-out that sets the count
 * back.
 */
import { BuildConfig } from '../../platform/BuildConfig';
import { deleteToken, dismissNotifications, getToken } from '../../platform/push';
import { dropMessagingToken, messagingToken, repeatDeletion } from './messagingToken';

jest.mock('../../platform/push', () => ({
  deleteToken: jest.fn(),
  dismissNotifications: jest.fn(),
  getToken: jest.fn(async () => 'next'),
}));

// Clears the recorded calls but keeps the implementations, so `getToken` still gives 'next' in
// each test.
beforeEach(() => jest.clearAllMocks());

test('no token is used before the last person has lost theirs', async () => {
  jest.mocked(deleteToken).mockRejectedValue(new Error('offline'));
  await expect(dropMessagingToken()).rejects.toThrow('offline');
  await expect(messagingToken()).rejects.toThrow('offline');
  expect(getToken).not.toHaveBeenCalled();

  jest.mocked(deleteToken).mockResolvedValue(undefined);
  expect(await messagingToken()).toBe('next');
  expect(await messagingToken()).toBe('next');
  // Three: the failed sign-out, the failed first use and the use that succeeded. The second 'next'
  // finds no mark in the storage and deletes nothing.
  expect(deleteToken).toHaveBeenCalledTimes(3);
});

test('a deletion that failed is repeated until it succeeds, and never takes the token of the next person', async () => {
  jest.mocked(deleteToken).mockRejectedValueOnce(new Error('offline'));
  await expect(dropMessagingToken()).rejects.toThrow('offline');
  expect(dismissNotifications).toHaveBeenCalledTimes(1);

  // All three queue up behind each other. The first deletes the token and removes the mark, so the
  // other two find nothing due.
  await Promise.all([repeatDeletion(), messagingToken(), repeatDeletion()]);
  await repeatDeletion();
  expect(deleteToken).toHaveBeenCalledTimes(2);
  // What has come in the meantime goes, too.
  expect(dismissNotifications).toHaveBeenCalledTimes(2);
});

test('a phone that can never delete its token is left alone in the end, but lends the token to nobody', async () => {
  jest.mocked(deleteToken).mockRejectedValue(new Error('no service'));
  await dropMessagingToken().catch(() => undefined);
  for (let start = 0; start < 100; start += 1) await repeatDeletion().catch(() => undefined);
  // The sign-out is try 1 and the repetitions stop at 30, so the remaining rounds of the loop
  // return without a call.
  expect(jest.mocked(deleteToken).mock.calls.length).toBeLessThan(50);
  await expect(messagingToken()).rejects.toThrow('no service');
});

test.each([
  ['HUAWEI', 1],
  ['SDK', 0],
] as const)('a sign-out in the %s build deletes %i tokens', async (build, deletions) => {
  jest.mocked(deleteToken).mockResolvedValue(undefined);
  const flag = jest.replaceProperty(BuildConfig, build, true);
  await dropMessagingToken();
  flag.restore();
  expect(deleteToken).toHaveBeenCalledTimes(deletions);
});
