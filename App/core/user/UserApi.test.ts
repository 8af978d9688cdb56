import { signIn, signOut } from 'aws-amplify/auth';
import { UserApi } from './UserApi';

jest.mock('aws-amplify/auth', () => ({ signIn: jest.fn(), signOut: jest.fn() }));
jest.mock('../api/API', () => ({ API: {} }));

test('a sign-in replaces a session that is still open', async () => {
  const open = Object.assign(new Error('There is already a signed in user.'), {
    name: 'UserAlreadyAuthenticatedException',
  });
  const answer = { isSignedIn: true, nextStep: { signInStep: 'DONE' as const } };
  jest.mocked(signIn).mockRejectedValueOnce(open).mockResolvedValue(answer);

  const credentials = { access_key: 'Key', secret_key: 'secret' };
  expect(await UserApi.signIn('Key-Vera', 'Pass Word', 'dk', undefined, credentials)).toBe(answer);
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(signIn).toHaveBeenLastCalledWith({
    username: 'key-vera',
    password: 'Pass Word',
    options: { clientMetadata: { ...credentials, password: 'Pass Word', auth_type: 'dk' } },
  });
});
