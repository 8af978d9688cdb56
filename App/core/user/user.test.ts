/*
 * Runs the two user features against the real reducers and sagas, with the platform, the menu
 * builder and the back end replaced by mocks. A test prepares stored texts and answers, dispatches
 * actions, waits for the sagas to settle, and then looks at the user state, the stored texts and
 * the calls made. Every test gets a new store and empty storage, while the mocks and BuildConfig
 * are shared and therefore set again before each one.
 */
import { applyMiddleware, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { deleteToken } from '../../platform/push';
import { clearWebData } from '../../platform/webData';
import ConfigActions, { configSlice } from '../config/configSlice';
import { t } from '../i18n/Translator';
import { checkWebview } from '../menu/menuBuilding';
import { type MenuArea, type MenuEntry, webviewSlice } from '../menu/webviewSlice';
import type { Action } from '../store/action';
import { root } from '../store/root';
import { createRootReducer } from '../store/rootReducer';
import type { StoreState } from '../store/StoreState';
import { user, userRoles } from './index';
import { UserApi } from './UserApi';
import UserActions, { type Notice } from './userSlice';

/**
 * Jest lifts the mock factories above the other statements and lets them refer to outer variables
 * only if the name begins with "mock". The map is touched only when a preference is read or
 * written, by which time it exists.
 */
const mockTexts = new Map<string, string>();

jest.mock('../../platform/preferences', () => {
  // Null and undefined both remove a key. The workflows count on that: a public session writes
  // null for the ids, and a sign-in without a type removes the former auth_type.
  const write = async (key: string, value?: string | null) => {
    if (value === null || value === undefined) mockTexts.delete(key);
    else mockTexts.set(key, value);
  };
  const getItem = async (key: string) => mockTexts.get(key) ?? null;
  const setItems = async (values: Record<string, string | null>) => {
    for (const [key, value] of Object.entries(values)) await write(key, value);
  };
  return { DevicePreferences: { getItem, setItem: write, setItems } };
});
jest.mock('../../platform/push', () => ({ deleteToken: jest.fn(), dismissNotifications: jest.fn() }));
jest.mock('../../platform/webData', () => ({ clearWebData: jest.fn(async () => undefined) }));
jest.mock('../menu/menuBuilding', () => ({ checkWebview: jest.fn() }));
jest.mock('../api/API', () => ({ API: {} }));
// Each operation answers undefined until a test or the setup gives it an answer.
jest.mock('./UserApi', () => {
  const operations = ['getCurrentUser', 'signIn', 'samlLogin', 'logout', 'checkRoles', 'getDkToken'];
  const account = ['refreshToken', 'changePassword', 'changeMail', 'getNotice'];
  return { UserApi: Object.fromEntries([...operations, ...account].map((name) => [name, jest.fn()])) };
});

/**
 * The loose type allows answers that hold only what the workflows read.
 */
const api = jest.mocked<Record<string, (...values: never[]) => Promise<unknown>>>(UserApi);
/**
 * The values carry the marks 'vera', 77 and 88, for which later tests search everything that is
 * left after a session. A new personal value needs such a mark too, or its remains would go
 * unnoticed.
 */
const person = {
  preferred_username: 'vera',
  'cognito:username': 'key-vera',
  name: 'VERA',
  family_name: 'TELLO RUIZ',
  zonename: 'Europe/Madrid',
  profile: '{"idgriu":"77","iddk":"88"}',
  'custom:user_roles': '["STUDENT"]',
  'custom:user_card': 'card-77',
  dk_token: 'token-77',
};
/**
 * Without a payload the session has no tokens, which the check takes for an expired one.
 */
const sessionOf = (payload?: object) => ({ tokens: payload && { idToken: { payload } } });
/**
 * The fourth value marks a restored session, as at the start of the app; the last is the host
 * app's token.
 */
const restore = UserActions.userRequest(undefined, undefined, undefined, true, undefined, 'host-token');

let store: Store<StoreState, Action>;

/**
 * Sends the actions without a pause between them, so their workflows overlap, and then gives the
 * sagas 20 ms. It doesn't wait for a workflow to end, so an answer that never comes can't block a
 * test. Without actions it only waits, for example after a late answer.
 */
async function dispatch(...actions: Action[]) {
  for (const action of actions) store.dispatch(action);
  await new Promise((resolve) => setTimeout(resolve, 20));
  return store.getState().user;
}

beforeEach(() => {
  mockTexts.clear();
  // This forgets the calls but keeps the implementations, so the common answers have to be given
  // again below.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  // Tests change this shared object in place; an SDK value left at true would alter the ones after
  // them.
  Object.assign(BuildConfig, { SDK: false, HUAWEI: false });
  // An empty menu still counts as an answer; undefined is what makes a build fail.
  jest.mocked(checkWebview).mockResolvedValue([[], []]);
  api.getCurrentUser?.mockResolvedValue(sessionOf(person));
  api.checkRoles?.mockResolvedValue({ data: { roles: ['TEACHER'] } });
  api.signIn?.mockResolvedValue({ isSignedIn: true });

  const sagas = createSagaMiddleware();
  store = legacy_createStore(createRootReducer([configSlice, webviewSlice, ...user.slices]), applyMiddleware(sagas));
  sagas.run(root, [user, userRoles]);
  // With the access key 'key', the person who signs in as 'vera' is 'key-vera' to the platform, as
  // in the token above. There is no login section, so roles come from 'custom:user_roles'.
  store.dispatch(
    ConfigActions.appConfigSuccess({
      credentials: { access_key: 'key', secret_key: 'secret', username: 'host' },
      enabled: ['STUDENT_SUBJECTS', 'TEACHER_SUBJECTS', 'NEWS'],
      alumni: { useAlumniRolFilters: true },
      rateAndShare: { shareAndRate: true },
    }),
  );
});

describe('the session check', () => {
  test('restores a session with the roles that the back end holds now', async () => {
    // The stored token differs from the claim 'token-77', to show which of them a restored session
    // keeps.
    mockTexts.set('dk_token', 'renewed').set('ACTIVE_EXTRA_ROLES', '["ALUMNI"]');

    // TEACHER comes from the role check, whereas the token says STUDENT.
    expect(await dispatch(restore)).toMatchObject({
      isLoggedIn: true,
      userChecked: true,
      webviewLoading: true,
      fullName: 'Vera Tello Ruiz',
      timeZone: 'Europe/Madrid',
      roles: ['TEACHER'],
      activeExtraRoles: ['ALUMNI'],
      availableScreens: expect.arrayContaining(['SUBJECTS_TEACH', 'NEWS']),
    });
    expect(mockTexts.get('idgriu')).toBe('77');
    expect(mockTexts.get('dk_token')).toBe('renewed');
    // The check already sends the stored name and token, so the identity must be written before
    // the roles are requested. Null stands for the missing auth_type, undefined for the missing
    // login section.
    expect(api.checkRoles).toHaveBeenCalledWith('key-vera', 'renewed', null, undefined);

    // Whoever closes the app during the sign-in has none yet.
    mockTexts.delete('dk_token');
    await dispatch(restore);
    expect(mockTexts.get('dk_token')).toBe('token-77');
  });

  // For a new session the forked role check isn't joined, so even a promise that never settles
  // can't hold up the user.
  test.each([
    ['fails', () => Promise.reject(new Error('down'))],
    ['has no answer yet', () => new Promise(() => undefined)],
  ])('opens a new session with the roles of its token when the role check %s', async (_case, check) => {
    api.checkRoles?.mockImplementation(check);
    expect(await dispatch(UserActions.userRequest())).toMatchObject({ isLoggedIn: true, roles: ['STUDENT'] });
  });

  test.each([
    { name: 'roles', answer: { roles: ['TEACHER'] }, screens: ['SUBJECTS_TEACH'] },
    { name: 'no roles', answer: {}, screens: [] },
  ])('asks again for the roles of a restored session until an answer has come: $name', async ({ answer, screens }) => {
    api.checkRoles?.mockRejectedValue(new Error('down'));
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: true, roles: null });
    // The restored session is still loading its menu, and repairMenu does nothing during that
    // time. This build ends the loading without asking for roles.
    await dispatch(UserActions.extraRolesRefreshRequest([]));
    await dispatch(UserActions.repairMenuRequest());
    expect(api.checkRoles).toHaveBeenCalledTimes(2);

    // Although the answer says that nothing was updated, it is taken, because the person has no
    // roles yet.
    api.checkRoles?.mockResolvedValue({ data: { ...answer, updated: false } });
    await dispatch(UserActions.repairMenuRequest());
    expect(await dispatch(UserActions.repairMenuRequest())).toMatchObject({
      roles: answer.roles ?? [],
      availableScreens: expect.arrayContaining(screens),
      loadingMenu: false,
    });
    // The first repair gets the answer and the second asks nothing. An empty list counts as known
    // roles too; only null calls for another request.
    expect(api.checkRoles).toHaveBeenCalledTimes(3);
  });

  test.each([
    ['NetworkError', true],
    ['TokenRevokedException', false],
  ])('tells why a session was not restored only when the next start may do it: %s', async (name, isTold) => {
    // The two cases differ in nothing but the error's name, so that alone decides whether the
    // reason is told.
    const error = Object.assign(new Error('made up'), { name });
    api.getCurrentUser?.mockRejectedValueOnce(error);
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, signInError: isTold ? error : null });
    // A failed restore keeps the platform's session, which is why the next attempt can succeed.
    expect(api.logout).not.toHaveBeenCalled();
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: true, signInError: null });
  });

  test('ends without a user when the session has expired', async () => {
    api.getCurrentUser?.mockResolvedValue(sessionOf());
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, userChecked: true, error: 'Session expired' });
  });

  test('opens without the Dokaro token when that cannot be had, and what needs it asks again', async () => {
    store.dispatch(ConfigActions.appConfigSuccess({ login: { loginType: 'campus_dk' } }));
    api.getCurrentUser?.mockResolvedValue(sessionOf({ ...person, dk_token: undefined }));
    // The first failure falls into the opening of the session, which only logs it. The second
    // request comes from the mail change, which then sends 'late'.
    api.getDkToken?.mockRejectedValueOnce(new Error('down')).mockResolvedValue({ data: { dk_token: 'late' } });
    expect(await dispatch(UserActions.userRequest())).toMatchObject({ isLoggedIn: true });
    expect(mockTexts.has('dk_token')).toBe(false);

    await dispatch(UserActions.changeMailRequest('vera@campus.example'));
    expect(api.changeMail).toHaveBeenCalledWith('vera@campus.example', 'late');
  });

  test('opens a public session that does not survive a restart', async () => {
    expect(await dispatch(UserActions.guestLoginRequest('GUESTS'))).toMatchObject({
      isLoggedIn: true,
      isGuest: true,
      isPublicAccess: false,
      publicRol: 'GUESTS',
      onboardingCompleted: true,
    });
    // The token does contain the id 77; a public session stores null in its place.
    expect(mockTexts.has('idgriu')).toBe(false);

    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, error: 'Logout previous guest session' });
    expect(api.logout).toHaveBeenCalledTimes(1);
    // Logout sets the mark to true before it calls the platform and to false at its very end, so
    // 'false' shows that it ran through.
    expect(mockTexts.get('current_session_public_access')).toBe('false');
  });

  test('ends a public session also when the app was closed before it had opened', async () => {
    // The public mark is stored before the session is read, so it is there even though this read
    // never ends.
    api.getCurrentUser?.mockReturnValueOnce(new Promise(() => undefined));
    expect(await dispatch(UserActions.guestLoginRequest('GUESTS'))).toMatchObject({ isLoggedIn: false });
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, error: 'Logout previous guest session' });
  });

  test('has nothing to check after a sign-in that asks for a new password first', async () => {
    api.signIn?.mockResolvedValue({ isSignedIn: false });
    expect(await dispatch(UserActions.signInRequest('vera', 'a'))).toMatchObject({
      loading: false,
      error: { name: 'PasswordResetRequiredException' },
    });
    expect(api.getCurrentUser).not.toHaveBeenCalled();
  });

  test('signs in once more with the host token when the embedded session is gone', async () => {
    Object.assign(BuildConfig, { SDK: true });
    // The restore fails and signs in with the host token, and the check after that fails in the
    // same way. The sdkLoginTries mark stops it there; without the mark, the sign-in and the check
    // would call each other endlessly.
    api.getCurrentUser?.mockRejectedValue(new Error('No current user'));

    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, initialError: expect.any(Error) });
    expect(api.signIn).toHaveBeenCalledTimes(1);
    expect(api.signIn?.mock.calls[0]).toContain('host-token');
  });

  // The tenth visit is due: 8 becomes 9 without a card, while 9 becomes 10, which shows the card
  // and resets the counter to 0. Once the card is answered, counting stops and 9 stays 9.
  test.each([
    { before: '8', after: '9', showRatingCard: false },
    { before: '9', after: '0', showRatingCard: true },
    { before: '9', after: '9', showRatingCard: false, isAnswered: true },
  ])('visit after $before counts as $after', async ({ before, after, showRatingCard, isAnswered }) => {
    mockTexts.set('visits_counter', before);
    if (isAnswered) await dispatch(UserActions.dismissRating());
    expect(await dispatch(restore)).toMatchObject({ showRatingCard });
    expect(mockTexts.get('visits_counter')).toBe(after);
  });
});

test('a role update replaces the roles and keeps the extra profiles until they are switched off', async () => {
  await dispatch(restore);
  await dispatch(UserActions.extraRolesRefreshRequest(['ALUMNI']));
  expect(checkWebview).toHaveBeenLastCalledWith(['TEACHER', 'ALUMNI'], expect.any(Array));

  // Without `updated` the check would leave the known roles as they are and build no menu.
  api.checkRoles?.mockResolvedValue({ data: { roles: ['STUDENT'], updated: true } });
  expect(await dispatch(UserActions.checkRolesRequest())).toMatchObject({
    roles: ['STUDENT'],
    availableScreens: expect.arrayContaining(['SUBJECTS']),
  });
  // Only the basic roles were replaced; the extra profile is added again from the state at each
  // build.
  expect(checkWebview).toHaveBeenLastCalledWith(['STUDENT', 'ALUMNI'], expect.any(Array));
  await dispatch(UserActions.extraRolesRefreshRequest([]));
  expect(checkWebview).toHaveBeenLastCalledWith(['STUDENT'], expect.any(Array));
});

// An undefined menu passes the success branch by and a rejection lands in the catch, but both
// reach the same two failure actions. Otherwise the loading state would stay.
test.each([
  ['answers nothing', async () => undefined],
  ['fails', async () => Promise.reject(new Error('down'))],
])('a menu build that %s ends the loading', async (_case, build) => {
  await dispatch(restore);
  jest.mocked(checkWebview).mockImplementation(build);
  const state = await dispatch(UserActions.extraRolesRefreshRequest([]));
  expect(state).toMatchObject({ webviewLoading: false, isWebviewServiceError: true });
});

test('a menu that comes late does not take the place of the one for a newer choice', async () => {
  const menuOf = (id: string): [MenuEntry[], MenuArea[]] => [[{ id, highPriority: false, featuredLink: false }], []];
  await dispatch(restore);
  // A failed build gives the repair below its reason; with known roles and a good menu it would
  // return at once.
  jest.mocked(checkWebview).mockResolvedValueOnce(undefined);
  await dispatch(UserActions.extraRolesRefreshRequest([]));
  // The mock replaces this function when the build starts, so the test can decide when the old
  // menu arrives.
  let answerLate = () => {};
  jest.mocked(checkWebview).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerLate = () => resolve(menuOf('old'));
      }),
  );
  await dispatch(UserActions.repairMenuRequest());
  jest.mocked(checkWebview).mockResolvedValueOnce(menuOf('new'));
  await dispatch(UserActions.extraRolesRefreshRequest(['ALUMNI']));
  // If the three builds are 1, 2 and 3, the repair is 2 and the new choice 3 has already answered.
  // As 2 is lower than 3, the old menu is dropped, and the repair's finally block still ends its
  // loading.
  answerLate();
  expect(await dispatch()).toMatchObject({ webviewLoading: false, loadingMenu: false });
  expect(store.getState().webview.webviewScreensFlat).toMatchObject([{ id: 'new' }]);
});

// Walking away from the page leaves no error, as the login screen would otherwise speak of a wrong
// password.
test.each([
  ['canceled', null],
  ['no page', expect.any(Error)],
])('a hosted sign-in that ends with "%s"', async (reason, error) => {
  api.samlLogin?.mockRejectedValue(new Error(reason));
  expect(await dispatch(UserActions.samlLoginRequest())).toMatchObject({ isLoggedIn: false, error });
});

describe('the next person', () => {
  // Joins the user state and all stored texts into one text, so that a single pattern searches
  // both.
  const traces = () => JSON.stringify([store.getState().user, ...mockTexts]);

  test('finds nothing of the last one after a sign-out', async () => {
    await dispatch(UserActions.userRequest(), UserActions.completeOnboarding());
    await dispatch(UserActions.extraRolesRefreshRequest(['ALUMNI']));
    // Makes sure that the pattern finds the person before the sign-out; otherwise the negative
    // check below would prove nothing.
    expect(traces()).toMatch(/vera.*token-77/i);

    // The finished first steps belong to the phone and outlast the sign-out, unlike the personal
    // values.
    expect(await dispatch(UserActions.logoutRequest())).toMatchObject({ isLoggedIn: false, onboardingCompleted: true });
    expect(traces()).not.toMatch(/vera|77|88|secret|ALUMNI|TEACHER/i);
    expect(deleteToken).toHaveBeenCalled();
  });

  // An embedded build shares its web pages' sign-ins with the host app, so clearing them would
  // sign the person out there too.
  test.each([
    ['finds no web page signed in', false, 1],
    ["finds the host app's web pages as they were", true, 0],
  ])('%s', async (_case, SDK, times) => {
    Object.assign(BuildConfig, { SDK });
    await dispatch(UserActions.logoutRequest());
    expect(clearWebData).toHaveBeenCalledTimes(times);
  });

  test('finds nothing of the last one after a sign-out that the next start had to finish', async () => {
    await dispatch(UserActions.userRequest());
    // The stored data is cleared only after the platform has answered, so with this promise
    // everything stays. The public mark was set before the call and makes the next start run the
    // logout again.
    api.logout?.mockReturnValueOnce(new Promise(() => undefined));
    await dispatch(UserActions.logoutRequest());
    expect(traces()).toMatch(/vera/i);
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, userChecked: true });
    expect(traces()).not.toMatch(/vera|77|88/i);
  });

  // A guest skips the first steps in the state only. Nothing is stored for it, so the next person
  // who signs in still gets them.
  test('still has the first steps to do after someone has looked round as a guest', async () => {
    expect(await dispatch(UserActions.guestLoginRequest('GUESTS'))).toMatchObject({ onboardingCompleted: true });
    await dispatch(UserActions.logoutRequest());
    const signIn = UserActions.signInRequest('vera', 'a');
    expect(await dispatch(signIn)).toMatchObject({ isLoggedIn: true, onboardingCompleted: false });
  });

  test('does not get the roles of the last one when their answer comes late', async () => {
    await dispatch(UserActions.userRequest());
    let answer: (reply: object) => void = () => undefined;
    // Set only after the session has opened, because opening it makes a role check of its own that
    // would use up this answer.
    api.checkRoles?.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await dispatch(UserActions.checkRolesRequest());
    await dispatch(UserActions.logoutRequest());
    await dispatch(UserActions.guestLoginRequest('GUESTS'));
    // By now the guest is signed in. The roles feature ends with its session, so the waiting check
    // must not write GOV into the new one.
    answer({ data: { roles: ['GOV'], updated: true } });
    expect((await dispatch()).roles).not.toContain('GOV');
  });

  test('finds nothing of the last one once a start has found the session ended', async () => {
    await dispatch(UserActions.userRequest());
    const offline = new Error('offline');
    // The first start fails without saying that the session is over, the second finds no payload.
    // Only the second may clear the data, since after the first the session could still be
    // restored.
    api.getCurrentUser?.mockRejectedValueOnce(offline).mockResolvedValue(sessionOf());
    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, error: offline });
    expect(traces()).toMatch(/vera/i);
    expect(deleteToken).not.toHaveBeenCalled();

    expect(await dispatch(restore)).toMatchObject({ isLoggedIn: false, error: 'Session expired' });
    expect(traces()).not.toMatch(/vera|77|88/i);
    expect(deleteToken).toHaveBeenCalledTimes(1);
  });

  test('finds nothing of the last one after an expired session', async () => {
    await dispatch(UserActions.userRequest());
    await dispatch(UserActions.extraRolesRefreshRequest(['ALUMNI']));

    // The stored name 'key-vera' differs from 'key-otto', which makes the check clear the
    // leftovers before it writes the new identity. Clearing later would remove the new person's
    // data as well.
    api.getCurrentUser?.mockResolvedValue(sessionOf({ 'cognito:username': 'key-otto', preferred_username: 'otto' }));
    expect(await dispatch(UserActions.signInRequest('otto', 'a'))).toMatchObject({
      isLoggedIn: true,
      username: 'otto',
    });
    expect(traces()).not.toMatch(/vera|77|88|ALUMNI/i);
  });
});

test('a failed campus check stays until the next one starts', async () => {
  const error = new Error('down');
  // The second argument marks the failure as one of the campus check. The next failure replaces
  // the error but leaves that mark alone.
  await dispatch(UserActions.userFailure(error, true));
  const failed = await dispatch(UserActions.userFailure('Session expired'));
  expect(failed).toMatchObject({ campusError: true, initialError: 'Session expired' });
  expect(await dispatch(UserActions.campusCheckStarted())).toMatchObject({ campusError: false, initialError: null });
});

test('account changes that find the token expired wait for one new token, and are repeated once', async () => {
  // The status code 401 is what makes the account workflows take the token for expired.
  const expired = Object.assign(new Error('expired'), { response: { statusCode: 401, headers: {}, body: '' } });
  await DevicePreferences.setItem('dk_token', 'old');
  api.refreshToken?.mockResolvedValue({ data: { access_token: 'new', refresh_token: 'newer' } });
  api.changePassword?.mockRejectedValue(expired);
  api.changeMail?.mockRejectedValueOnce(expired).mockResolvedValue({ data: { status: 'ok' } });

  // Both requests go out in one dispatch, so both are refused with 'old' while no new token is
  // there yet.
  const state = await dispatch(
    UserActions.changePasswordRequest('old one', 'new one'),
    UserActions.changeMailRequest('vera@campus.example'),
  );
  expect(state).toMatchObject({ isSuccessCPass: false, error: t('service_error_description'), isSuccessCMail: true });
  expect(api.refreshToken).toHaveBeenCalledTimes(1);
  // The password change is refused again with the new token and isn't tried a third time. Note the
  // argument order: the token comes first here but last in changeMail.
  expect(api.changePassword?.mock.calls).toEqual(['old', 'new'].map((token) => [token, 'old one', 'new one']));
  expect(api.changeMail?.mock.calls).toEqual(['old', 'new'].map((token) => ['vera@campus.example', token]));
});

test('an account change that finds the token expired is not sent again for the next person', async () => {
  const expired = Object.assign(new Error('expired'), { response: { statusCode: 401, headers: {}, body: '' } });
  await dispatch(UserActions.userRequest());
  let refuse = () => {};
  // Keeps the request open, so that the refusal can arrive after another person has signed in.
  api.changeMail?.mockReturnValueOnce(
    new Promise((_resolve, reject) => {
      refuse = () => reject(expired);
    }),
  );
  await dispatch(UserActions.changeMailRequest('vera@campus.example'));
  await dispatch(UserActions.logoutRequest());
  // The new person has a token of their own, with which a repeated request would change the wrong
  // account.
  api.getCurrentUser?.mockResolvedValue(sessionOf({ 'cognito:username': 'key-otto', dk_token: 'token of otto' }));
  expect(await dispatch(UserActions.signInRequest('otto', 'a'))).toMatchObject({ loadingCMail: false });
  refuse();
  expect(await dispatch()).toMatchObject({ isLoggedIn: true, loadingCMail: false });
  // One call means that the late refusal led to no repetition, and the new person's loading state
  // stayed untouched.
  expect(api.changeMail).toHaveBeenCalledTimes(1);
});

test('notices are sorted by their moment, without those that are over or acknowledged', async () => {
  await DevicePreferences.setItem('checked_notices', '["12"]');
  // Ids 1 and 123 overlap with the acknowledged 12, so a comparison by part of the text would show
  // up. Notice 2 is over and 4 hasn't begun, so neither appears. The text 'false' in before_login
  // sends a notice to the later list; without the field it belongs to the earlier one.
  const notices: Notice[] = [
    { nid: '1' },
    { nid: '12' },
    { nid: '123', before_login: 'false' },
    { nid: '2', before_login: 'false', end_date: '2020-01-01 10:00' },
    { nid: '3', start_date: '2020-01-01 10:00', end_date: '2999-01-01 10:00' },
    { nid: '4', start_date: '2999-01-01 10:00' },
  ];
  api.getNotice?.mockResolvedValue({ data: notices });
  expect(await dispatch(UserActions.checkNoticeRequest())).toMatchObject({
    beforeNotice: [{ nid: '1' }, { nid: '3' }],
    afterNotice: [{ nid: '123' }],
  });

  // An answer that isn't a list empties both lists instead of leaving the former notices in place.
  api.getNotice?.mockResolvedValue({ data: 'a page' });
  expect(await dispatch(UserActions.checkNoticeRequest())).toMatchObject({ beforeNotice: null, afterNotice: null });
});
