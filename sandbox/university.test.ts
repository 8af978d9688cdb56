/*
 * Runs the real Amplify client against a university on a free port and checks what an app would
 * see. One university serves the whole run and is reset before each test, and the client signs out
 * after each. The tests cover password sign-in and renewal, the signing of calls, and the controls
 * under the _sandbox path that inject faults, list calls and change the configuration.
 */
import { get } from '@aws-amplify/api-rest';
import { Amplify } from 'aws-amplify';
import { fetchAuthSession, signIn, signOut } from 'aws-amplify/auth';
import { ConsoleLogger } from 'aws-amplify/utils';
import { PASSWORD } from './people';
import { startUniversity } from './server';
import { settings } from './settings';

let url: string;
let close: () => Promise<void>;
const keys = { access_key: 'montealba', secret_key: 'sandbox-secret-key' };

/**
 * The username carries the access key as its prefix, because the pool finds the account by it. The
 * same keys go along as metadata unless a test passes others.
 */
const enter = (password: string, clientMetadata: Record<string, string> = keys) =>
  signIn({ username: 'montealba-laia.serra', password, options: { clientMetadata } });

/**
 * Without retries a struck call shows up once in the call list. The short timeout ends the call
 * that is made to hang.
 */
async function call(path: string, queryParams: Record<string, string> = {}) {
  const { body } = await get({
    apiName: 'app',
    path,
    options: { queryParams, retryStrategy: { strategy: 'no-retry' }, timeout: 500 },
  }).response;
  return body.json();
}
/**
 * Matches only the status inside the error's response, so the wording of a refusal may change
 * freely.
 */
const refused = (statusCode: number) => expect.objectContaining({ response: expect.objectContaining({ statusCode }) });

const steer = (method: string, path: string, body?: object) =>
  fetch(`${url}/_sandbox/${path}`, { method, body: body && JSON.stringify(body) });

beforeAll(async () => {
  ConsoleLogger.LOG_LEVEL = 'ERROR';
  // The parentheses are needed to assign to the variables outside, since a line that begins with a
  // brace would be read as a block.
  ({ url, close } = await startUniversity());
  const build = settings(url);
  Amplify.configure({
    API: { REST: { app: { endpoint: build.API_ENDPOINT, region: build.COGNITO_REGION } } },
    Auth: {
      Cognito: {
        userPoolId: build.COGNITO_USER_POOL,
        userPoolClientId: build.COGNITO_WEB_CLIENT,
        identityPoolId: build.COGNITO_IDENTITY_POOL,
        userPoolEndpoint: build.USER_POOL_ENDPOINT,
        identityPoolEndpoint: build.IDENTITY_POOL_ENDPOINT,
      },
    },
  });
});
// Returning the promise makes the test wait until the reset is done.
beforeEach(() => steer('POST', 'reset'));
afterEach(() => signOut());
afterAll(() => close());

test('the sign-in client gets in with the right password only, and its session ends', async () => {
  await expect(enter('Montealba-11')).rejects.toMatchObject({ name: 'NotAuthorizedException' });
  // The password is right here, so the refusal comes from the app's secret key alone.
  await expect(enter(PASSWORD, { ...keys, secret_key: '' })).rejects.toMatchObject({ name: 'NotAuthorizedException' });
  await enter(PASSWORD);
  // Forcing a refresh makes the client use its refresh token instead of the tokens it has just
  // received.
  const renewed = await fetchAuthSession({ forceRefresh: true });
  expect(renewed.tokens?.idToken?.payload).toMatchObject({
    preferred_username: 'laia.serra',
    zonename: 'Europe/Madrid',
  });

  // The client still holds its refresh token after the reset, but the university no longer accepts
  // it, so the session comes back without tokens.
  await steer('POST', 'reset');
  expect((await fetchAuthSession({ forceRefresh: true })).tokens).toBeUndefined();
});

test('a call needs the signature of a signed-in person over exactly what arrives', async () => {
  await expect(call('/cms/legal/policy')).rejects.toEqual(refused(403));
  await enter(PASSWORD);
  // The space, plus, quote, brackets, accent and star are characters that client and server might
  // escape differently. The call succeeds only if both build the same text to sign.
  await expect(call('/cms/legal/policy', { langcode: 'en', search: "a b+c'(é)*" })).resolves.toEqual([
    { body: expect.stringContaining('Your data') },
  ]);

  const send = globalThis.fetch;
  const road = jest.spyOn(globalThis, 'fetch');
  // Changes the query after the client has signed it: the signature covers "en" while "ca"
  // arrives, so the call is refused although the person is signed in.
  road.mockImplementation((address, init) => send(String(address).replace('langcode=en', 'langcode=ca'), init));
  await expect(call('/cms/legal/policy', { langcode: 'en' })).rejects.toEqual(refused(403));
  road.mockRestore();
});

test('tests can strike calls, lay a configuration over and find calls to unknown paths', async () => {
  await enter(PASSWORD);
  // A fault strikes the paths that begin with its own: "/cms1" covers "/cms1/mainmenu" and
  // "/cms/notice" covers "/cms/noticeenteringapp".
  await steer('PUT', 'faults', [
    { path: '/cms/legal/terms', kind: 'error' },
    { path: '/cms/legal/policy', kind: 'shape' },
    { path: '/cms1', kind: 'refuse' },
    { path: '/notif', kind: 'hang' },
    { path: '/cms/notice', kind: 'garbage' },
  ]);
  await expect(call('/cms/legal/terms')).rejects.toEqual(refused(500));
  // The shape fault keeps the status and the content but wraps the answer in an object, where the
  // app expects a list.
  await expect(call('/cms/legal/policy')).resolves.toEqual({ answer: [{ body: expect.any(String) }] });
  await expect(call('/cms1/mainmenu')).rejects.toThrow();
  await expect(call('/notif/messages/getmessages')).rejects.toThrow();
  await expect(call('/cms/noticeenteringapp')).rejects.toThrow('not valid JSON');
  await expect(call('/cms/nowhere')).rejects.toEqual(refused(404));

  const calls: object[] = await (await steer('GET', 'calls')).json();
  // Struck calls are listed too. The hanging one has status 0 as it never got an answer, while the
  // garbled one has 200 because only its body is broken.
  expect(calls.slice(-3)).toEqual([
    { method: 'GET', path: '/notif/messages/getmessages', status: 0 },
    { method: 'GET', path: '/cms/noticeenteringapp', status: 200 },
    { method: 'GET', path: '/cms/nowhere', status: 404 },
  ]);

  // The sent part is merged into the configuration: null removes loginDk, and loginSaaS, which
  // isn't mentioned, is still there.
  const config = await steer('PUT', 'config', { login: { loginType: 'saml', loginDk: null } });
  const { login } = await config.json();
  expect(login).toMatchObject({ loginType: 'saml', loginSaaS: false });
  expect(login).not.toHaveProperty('loginDk');
});
