/*
 * Checks how the app starts, keeps a session, renews it and loses it, with each kind of fault set
 * on the calls of the start. The tests steer three things from outside: the faults of the sandbox
 * university, the clock of the page, and what the page believes about its connection or its host
 * app. Reloading the page stands for a restart, so whatever the page has stored carries over from
 * one start to the next. The shared measure is that a start must end on a screen that the user can
 * act on.
 */
import type { Page, Route } from '@playwright/test';
import { settings } from '../sandbox/settings';
import { storeFirstSteps } from './firstSteps';
import { expect, type Fault, openEntry, test, type University } from './support';

const ACCESS = 'Choose your access method';
const CONFIGURATION_ERROR = 'A configuration error has occurred';
const USER_ERROR = 'Access is currently unavailable';
const OFFLINE = 'Limited or no connection';

const home = (page: Page) => page.getByTestId(/BottomTabs$/);
/**
 * The union of the screens on which a start may end. More than one of them can match at once, so
 * callers take first() to keep Playwright from refusing an ambiguous locator.
 */
const settled = (page: Page) =>
  home(page).or(page.getByText(ACCESS)).or(page.getByText(CONFIGURATION_ERROR)).or(page.getByText(USER_ERROR));

test('a session lasts over a restart until it expires', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await page.reload();
  await expect(home(page)).toBeVisible();

  // The reset reaches the server alone. The page keeps what it has stored, and so starts again
  // with a session that the server no longer accepts.
  await fetch(`${university.url}/_sandbox/reset`, { method: 'POST' });
  await page.reload();
  await expect(page.getByText('Your session has expired')).toBeVisible();
  await expect(page.getByText(ACCESS)).toBeVisible();
});

test('a session that ends while the app runs leads to the login screen, and to a new one', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  await openEntry(page, 'Staff', 'Training');
  await expect(page.getByText('First aid')).toBeVisible();
  await fetch(`${university.url}/_sandbox/reset`, { method: 'POST' });
  // 2 * 3,600,000 ms puts the page two hours ahead, which makes the session due for renewal at the
  // next request. The reset above has to come first, or that renewal would succeed.
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  await page.getByRole('tab', { name: 'Requested' }).click();
  await expect(page.getByText('Your session has expired')).toBeVisible();
  await expect(page.getByText(ACCESS)).toBeVisible();

  // Whoever signs in next is somebody else.
  await page.clock.setSystemTime(Date.now());
  await page.getByText('Guests').click();
  await expect(home(page)).toBeVisible();
});

test('who signs out while the session is being renewed is out at the next start', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  // Renewal requests are kept here unanswered, so that the test decides when their answer arrives.
  const held: Route[] = [];
  await page.route('**/userpool', async (route) => {
    const operation = route.request().headers()['x-amz-target'];
    // The revocation is aborted before it reaches the server, so the held renewal can still bring
    // tokens after the user has signed out.
    if (operation?.endsWith('RevokeToken')) await route.abort();
    else held.push(route);
  });
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  await openEntry(page, 'Academic', 'Grades');
  // Signing out before the renewal is under way would miss the overlap that this test is about.
  await expect.poll(() => held.length).toBe(1);
  await page.getByRole('tab', { name: 'Services' }).click();
  await page.getByRole('button', { name: 'settings', exact: true }).click();
  await page.getByText('Log out').click();
  await expect(page.getByText(ACCESS)).toBeVisible();

  // The wait is set up before the request is released, since an answer that came in between would
  // be missed.
  const answer = page.waitForResponse('**/userpool');
  await held[0]?.continue();
  await answer;
  // Time in which the tokens would be stored.
  await page.waitForTimeout(500);
  // A restart reads what is stored. Had the late answer put its tokens there, the home screen
  // would come up instead of the login.
  await page.reload();
  await expect(page.getByText(ACCESS)).toBeVisible();
});

test('a session that could not be renewed for want of an answer is renewed later, also by a wrong clock', async ({
  page,
  openAs,
  university,
}) => {
  // Installed before the app opens, so that the timers it sets are under the control of the test
  // from the beginning.
  await page.clock.install();
  await openAs('tomas.herrero');
  await university.faults([{ path: '/userpool', kind: 'hang' }]);
  await page.clock.fastForward('02:00:00');
  await openEntry(page, 'Staff', 'Absences');
  // The clock may move on only after the renewal has reached the server. Otherwise the 20 seconds
  // below would pass before there is a request to give up.
  await expect.poll(async () => (await university.calls()).at(-1)?.path).toMatch('/userpool');
  await university.faults([]);
  // Lets the time limit of the hanging request run out. The page's clock stays about two hours
  // ahead of the server's, and the renewal has to work all the same.
  await page.clock.fastForward('00:20');
  await openEntry(page, 'Staff', 'Absences');
  // The first screen may have its answer by now, too.
  await expect(page.getByText(/Christmas closure/).filter({ visible: true })).toBeVisible();
});

test('a start without a connection goes on once it is back', async ({ open, university }) => {
  await university.faults([{ path: '/', kind: 'refuse' }]);
  const page = await open('/_sandbox/users');
  // Added before the app is loaded, because an init script takes effect from the next navigation.
  // Nothing is stored under "online" at first, so the page counts as offline until the test writes
  // "yes".
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => sessionStorage.getItem('online') === 'yes' });
  });
  await page.goto(university.url);
  await expect(page.getByText(OFFLINE)).toBeVisible();

  await university.faults([]);
  // Both steps are needed: the stored value changes what navigator.onLine answers, and the event
  // tells those who listen instead of asking.
  await page.evaluate(() => {
    sessionStorage.setItem('online', 'yes');
    window.dispatchEvent(new Event('online'));
  });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText(ACCESS)).toBeVisible();
});

test('a configuration error can be tried again, and an old version asks for its update', async ({
  open,
  university,
}) => {
  await university.faults([{ path: '/panel/config', kind: 'error' }]);
  const page = await open();
  await expect(page.getByText(CONFIGURATION_ERROR)).toBeVisible();

  await university.faults([]);
  // Set together with the end of the fault, so the retry is the first start to read the required
  // version, which is far above the app's own.
  await university.config({ identifiers: { versionRequired: '99.0.0' } });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Update your app to the latest version')).toBeVisible();
  const hasNotices = async () =>
    (await university.calls()).some(({ path, status }) => path === '/cms/noticeenteringapp' && status === 200);
  // Without waiting for the notices to be delivered, the check that "Welcome week" is hidden could
  // pass simply because they had not come yet.
  await expect.poll(hasNotices).toBe(true);
  // Escape must not get the user past the update: its button is still expected afterwards.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Welcome week')).toBeHidden();
  await expect(page.getByRole('button', { name: 'UPDATE' })).toBeVisible();
});

test('a start that failed begins anew when one comes back later', async ({ open, university }) => {
  await university.faults([{ path: '/panel/config', kind: 'error' }]);
  const page = await open();
  await expect(page.getByText(CONFIGURATION_ERROR)).toBeVisible();
  await university.faults([]);

  const show = (state: DocumentVisibilityState) =>
    page.evaluate((visibilityState) => {
      // The property set on the document covers the built-in one. It has to be configurable,
      // because show runs twice and the second definition would otherwise throw.
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  // A minute passes between leaving and returning, by the page's clock alone. No button is
  // pressed: coming back is enough to start anew.
  await page.clock.setSystemTime(Date.now() + 60_000);
  await show('visible');
  await expect(page.getByText(ACCESS)).toBeVisible();
});

/**
 * startWithEachFault breaks these one at a time. They are compared as beginnings of a path, so a
 * longer path under one of them counts too.
 */
const STARTUP_CALLS = [
  '/general/utilities/oauthtoken',
  '/panel/config',
  '/cms1/legalcampus/oauth',
  '/userpool',
  '/identitypool',
  '/auth/user/rolecheck',
  '/cms1/mainmenu',
];

/**
 * A call recorded with status 0 is one that got no answer.
 */
const unanswered = async (university: University, path: string) =>
  (await university.calls()).filter((call) => call.status === 0 && call.path.startsWith(path)).length;

async function startWithEachFault(page: Page, university: University, kind: Fault['kind']) {
  for (const path of STARTUP_CALLS) {
    // The same page goes through all rounds, so calls left hanging earlier are already on record.
    // A new one shows only as a rise above this number.
    const before = await unanswered(university, path);
    await university.faults([{ path, kind }]);
    await page.reload();
    if (kind === 'hang') {
      // A start may settle without making this call at all, so either outcome ends the wait.
      // Moving the clock sooner could use up the minute before the request was sent.
      const waits = async () => (await unanswered(university, path)) > before || settled(page).first().isVisible();
      await expect.poll(waits).toBe(true);
      await page.clock.fastForward('01:00');
    }
    // The message names the fault and the path, since a bare failure would not tell which round of
    // the loop it came from.
    await expect(settled(page).first(), `${kind} on ${path}`).toBeVisible();
    await expect(page.getByText('Loading services')).toBeHidden();
  }
}

for (const kind of ['error', 'refuse', 'garbage', 'shape', 'hang'] as const) {
  test(`no start ends on the loader when a call meets: ${kind}`, async ({ openAs, university }) => {
    const page = await openAs('laia.serra');
    // The other kinds of fault run in real time. Installing the clock after the sign-in is early
    // enough, because each round reloads the page.
    if (kind === 'hang') await page.clock.install();
    await startWithEachFault(page, university, kind);
  });
}

test('a host app opens its user straight on the menu area that it names, and a wrong start is refused', async ({
  open,
  university,
}) => {
  const host = (await university.users()).find(({ username }) => username === 'laia.serra');
  const { APP_CONFIG_KEY, APP_CONFIG_SECRET_KEY } = settings(university.url);
  const params = {
    SIGNIN_KEY: APP_CONFIG_KEY,
    SIGNIN_SECRET: APP_CONFIG_SECRET_KEY,
    MODULO: 'QUMO',
    LANG: 'en-GB',
    USER_JWE: host?.hostToken,
    AREA: 'CAMPUS',
  };
  const page = await open('/_sandbox/users', { SDK: true });
  await page.addInitScript((launchParams) => {
    // Runs at each load and lays the stored "params" over the launch parameters. Storing
    // {"MODULO":"qumo"} thus changes that one entry at the next reload and leaves the others as
    // they are.
    globalThis.qumoDevice = {
      launchParams: { ...launchParams, ...JSON.parse(sessionStorage.getItem('params') ?? '{}') },
    };
  }, params);
  await storeFirstSteps(page);
  await page.goto(university.url);
  await expect(page.getByRole('heading', { name: 'Campus life' })).toBeVisible();

  await university.faults([{ path: '/auth/user/rolecheck', kind: 'error' }]);
  await page.reload();
  await expect(page.getByText('Ooops!')).toBeVisible();

  await university.faults([{ path: '/cms1/legalcampus', kind: 'error' }]);
  await page.reload();
  await expect(page.getByText(USER_ERROR)).toBeVisible();
  // One second of delay keeps the sign-in under way long enough to see what the user is shown
  // meanwhile. The look at the login text below is a single one and does not wait.
  await university.faults([{ path: '/userpool', kind: 'slow', ms: 1000 }]);
  const signInCalls = async () => (await university.calls()).filter(({ path }) => path.startsWith('/userpool')).length;
  const before = await signInCalls();
  await page.getByRole('button', { name: 'Retry' }).click();
  // The retry has to make exactly two calls: with 4 on record before the press, the poll waits for
  // 6.
  await expect.poll(signInCalls).toBe(before + 2);
  // The host app signs the person in.
  expect(await page.getByText(ACCESS).isVisible()).toBe(false);
  await expect(page.getByRole('heading', { name: 'Campus life' })).toBeVisible();
  await university.faults([]);

  // Differs from the accepted value in its case alone, and that is enough for the start to be
  // refused.
  await page.evaluate(() => sessionStorage.setItem('params', '{"MODULO":"qumo"}'));
  await page.reload();
  await expect(page.getByText(CONFIGURATION_ERROR)).toBeVisible();
});
