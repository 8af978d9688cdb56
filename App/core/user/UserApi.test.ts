/*
 * Checks how UserApi opens, renews and closes a session when the sign-in platform refuses, answers
 * late or stays silent. The platform's functions are mocked, and the stored session is read back
 * through DevicePreferences to see whether a sign-out removed it.
 */
import { fetchAuthSession, signIn, signOut } from 'aws-amplify/auth';
import { DevicePreferences } from '../../platform/preferences';
import { UserApi } from './UserApi';

jest.mock('aws-amplify', () => ({ Amplify: { clearCredentials: jest.fn() } }));
jest.mock('aws-amplify/auth', () => ({ fetchAuthSession: jest.fn(), signIn: jest.fn(), signOut: jest.fn() }));
jest.mock('aws-amplify/utils', () => ({ defaultStorage: {} }));
jest.mock('../api/API', () => ({ API: {} }));

test('a sign-in replaces a session that is still open', async () => {
  const open = Object.assign(new Error('There is already a signed in user.'), {
    name: 'UserAlreadyAuthenticatedException',
  });
  jest.mocked(signOut).mockResolvedValue(undefined);
  const answer = { isSignedIn: true, nextStep: { signInStep: 'DONE' as const } };
  // The first attempt meets the open session; the attempt after the sign-out gets the answer.
  jest.mocked(signIn).mockRejectedValueOnce(open).mockResolvedValue(answer);

  const credentials = { access_key: 'Key', secret_key: 'secret' };
  expect(await UserApi.signIn('Key-Vera', 'Pass Word', 'dk', undefined, credentials)).toBe(answer);
  expect(signOut).toHaveBeenCalledTimes(1);
  // The user name goes out in lower case, while the password keeps its capitals and its space.
  expect(signIn).toHaveBeenLastCalledWith({
    username: 'key-vera',
    password: 'Pass Word',
    options: { clientMetadata: { ...credentials, password: 'Pass Word', auth_type: 'dk' } },
  });
});

test('a sign-in is not told as failed while an answer may still open the account', async () => {
  jest.useFakeTimers();
  const answer = { isSignedIn: true, nextStep: { signInStep: 'DONE' as const } };
  // An answer after 60 s lies beyond the 45 s limit of the other platform calls, so wrapping
  // signIn in that limit would fail here.
  jest.mocked(signIn).mockReturnValue(new Promise((resolve) => setTimeout(() => resolve(answer), 60_000)));
  const opening = UserApi.signIn('key-vera', 'a');
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await opening).toBe(answer);
});

test.each([
  ['nobody answers', () => new Promise<void>(() => undefined)],
  ["the university's page is closed", () => Promise.reject(new Error('cancelled'))],
])('a sign-out ends the session on the phone also when %s', async (_case, answer) => {
  jest.spyOn(console, 'log').mockReturnValue(undefined);
  await DevicePreferences.setItem('session', '{"accessToken":"token"}');
  jest.mocked(signOut).mockImplementation(answer);
  jest.useFakeTimers();
  const leaving = UserApi.logout();
  // These 5 s pass the 3 s limit for signOut, so the silent case goes on to clear the phone.
  await jest.advanceTimersByTimeAsync(5_000);
  jest.useRealTimers();
  await leaving;
  expect(await DevicePreferences.getItem('session')).toBeNull();
});

test.each([
  ['turned down are renewed, which tells whether the session has ended', 'NotAuthorizedException', {}],
  ['that nobody could check stay as they are', 'NetworkError', undefined],
])('tokens %s', async (_case, name, renewed) => {
  const failure = Object.assign(new Error('failed'), { name });
  // The empty session answers a forced renewal; after a network error no second call is made and
  // the first error comes through.
  jest.mocked(fetchAuthSession).mockRejectedValueOnce(failure).mockResolvedValueOnce({});
  expect(await UserApi.getCurrentUser().catch(() => undefined)).toEqual(renewed);
});
