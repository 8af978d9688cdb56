/*
 * Plays through the Android sign-in with a browser that has no private tabs, so that a visit to
 * the sign-out page has to come first. Nothing native runs: the tests take the listeners that the
 * latest visit registered and call them by hand, in the order in which a phone would report
 * leaving, a link and the return.
 */
import { AppState, Linking } from 'react-native';
import { BuildConfig } from './BuildConfig';
import { openSignInPage } from './signInPage';

/**
 * Jest lifts the mocks above the imports, and lets their factories use outer variables only when
 * the names begin with "mock".
 */
const mockOpened: string[] = [];
// The module picks its opener once, while it is loaded, so the system has to be Android before
// that.
jest.mock('react-native/Libraries/Utilities/Platform', () => ({ default: { OS: 'android', select: () => undefined } }));
jest.mock('expo', () => ({
  requireNativeModule: () => ({
    hasPrivateTabs: async () => false,
    openPrivateTab: async (address: string) => {
      mockOpened.push(address);
    },
  }),
}));

/**
 * A timer runs after all promise steps that are ready, so by then the next visit has registered
 * its listeners.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
const changeState = (state: 'active' | 'background') =>
  jest.mocked(AppState.addEventListener).mock.lastCall?.[1](state);

/**
 * The link ends the visit, and while things settle the next one may begin. The late "active" then
 * reaches the new visit's listener, which has seen no leaving yet and must not take it for a
 * closed page.
 */
async function comeBack(url: string) {
  changeState('background');
  jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url });
  await settle();
  changeState('active');
}

const signInAddress = 'https://signin.example/oauth2/authorize?client_id=app';
const signOutAddress = 'https://signin.example/logout?client_id=app&logout_uri=campusapp%3A%2F%2Flogout';

/**
 * The promise comes back inside an object: returned bare, it would be awaited here, before anyone
 * has come back.
 */
async function startSignIn() {
  mockOpened.length = 0;
  Object.assign(BuildConfig, { APP_DOMAIN: 'campusapp', SAML_LOGOUT: 'logout' });
  const signingIn = openSignInPage?.(signInAddress, ['campusapp://redirect']);
  await settle();
  return { signingIn };
}

test('a browser without private tabs forgets the last person before the next one signs in', async () => {
  const { signingIn } = await startSignIn();
  await comeBack('campusapp://logout');
  await comeBack('campusapp://redirect?code=1');
  expect(await signingIn).toEqual({ type: 'success', url: 'campusapp://redirect?code=1' });
  expect(mockOpened).toEqual([signOutAddress, signInAddress]);
});

// The return without a link ends the first visit with no address, so the sign-in page is never
// opened.
test('whoever closes the page before it has forgotten the last person gets no further', async () => {
  const { signingIn } = await startSignIn();
  changeState('background');
  changeState('active');
  expect(await signingIn).toEqual({ type: 'canceled' });
  expect(mockOpened).toEqual([signOutAddress]);
});
