/*
 * Browser tests of what remains after a person leaves, by signing out with or without a connection
 * or by an expired session. They look at the hosted sign-in page, the push token, the stored
 * texts, the web data and the browser's cache. Listeners and start scripts are set up before the
 * app opens, because its first requests already count.
 */
import type { Page } from '@playwright/test';
import { storeFirstSteps } from './firstSteps';
import { expect, storedTexts, test } from './support';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const tabs = (page: Page) => page.getByTestId(/BottomTabs$/);

/**
 * The connection is cut only when the settings are on the screen, so the sign-out itself is what
 * happens offline.
 */
async function signOut(page: Page, { isOffline = false } = {}) {
  await page.getByRole('tab', { name: 'Services' }).click();
  await press(page, 'settings');
  await expect(page.getByText('Log out')).toBeVisible();
  await page.context().setOffline(isOffline);
  await press(page, 'Log out');
}

test('after a sign-out without a connection the hosted page asks the next person for a password', async ({
  open,
  university,
}) => {
  await university.config({ login: { loginType: 'saml' } });
  // A page of the sandbox is opened first, so that the first steps can be stored before the app
  // itself starts.
  const page = await open('/_sandbox/users');
  await storeFirstSteps(page);
  const openHostedPage = async () => {
    await page.goto(university.url);
    await press(page, 'Username and password Montealba');
  };
  await openHostedPage();
  await page.getByLabel('Username').fill('elena.rios');
  await page.getByLabel('Password').fill('Montealba-10');
  await press(page, 'Log in');
  await expect(tabs(page)).toBeVisible();

  await signOut(page, { isOffline: true });
  await expect(page.getByText('Choose your access method')).toBeVisible();
  await page.context().setOffline(false);
  await press(page, 'Username and password Montealba');
  // The sign-out could not reach the hosted page, which may still know the last person. It has to
  // ask again instead of letting the next one in under that name.
  await expect(page.getByLabel('Password')).toBeEmpty();
});

for (const end of ['a sign-out', 'a sign-out without a connection', 'an expired session']) {
  test(`after ${end} the phone's services know nothing of the last person`, async ({ page, openAs, university }) => {
    // Runs before the page's own scripts at every load, so the app finds this token from its
    // start.
    await page.addInitScript(() => {
      globalThis.qumoDevice = { pushToken: 'first' };
    });
    const tokens: (string | null)[] = [];
    page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      if (pathname.endsWith('/subscribetopic')) tokens.push(searchParams.get('fcm_token'));
    });
    const calls = (name: string) =>
      page.evaluate((wanted) => qumoCalls.filter((call) => call.name === wanted).map(({ args }) => args[0]), name);

    await openAs('elena.rios');
    await expect.poll(() => tokens).toEqual(['first']);
    if (end === 'an expired session') {
      // The reset makes the university forget its sessions; the reload lets the app find out.
      await fetch(`${university.url}/_sandbox/reset`, { method: 'POST' });
      await page.reload();
    } else {
      await signOut(page, { isOffline: end !== 'a sign-out' });
      // The app must have dealt with the sign-out while still offline. Reconnecting sooner would
      // turn this case into an ordinary sign-out.
      await expect.poll(() => calls('push.dismissNotifications')).not.toHaveLength(0);
      await page.context().setOffline(false);
    }
    await expect.poll(() => calls('push.deleteToken')).toHaveLength(1);
    await expect.poll(() => storedTexts(page)).not.toMatch(/ACTIVE_EXTRA_ROLES|push_token_outdated/);
    await press(page, 'Guests');
    await expect(tabs(page)).toBeVisible();
    // Exactly two subscriptions: the guest's must carry a token other than the one known for the
    // last person.
    await expect.poll(() => tokens).toEqual(['first', expect.not.stringMatching(/^first$/)]);
    expect(await calls('clearWebData')).toHaveLength(1);
    expect((await calls('crashReports.setUserId')).at(-1)).toBe('');
  });
}

test('the browser keeps no answer of the back end', async ({ page, openAs }) => {
  const addresses: string[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'fetch' && request.method() === 'GET') addresses.push(request.url());
  });
  await openAs('laia.serra');
  // Makes sure there are addresses to check, as an empty list would pass below without proof.
  await expect.poll(() => addresses.length).toBeGreaterThan(5);
  const kept = await page.evaluate((asked) => {
    // `only-if-cached` answers from the HTTP cache or fails without using the network, and is
    // allowed only with `same-origin`. An address that resolves was therefore kept; a failure
    // becomes undefined and is filtered out. The new frame brings a `fetch` of its own,
    // independent of the one in the page.
    const cached = (address: string) =>
      new Promise<string | undefined>((resolve) => {
        const frame = document.createElement('iframe');
        document.body.append(frame);
        frame.contentWindow?.fetch(address, { cache: 'only-if-cached', mode: 'same-origin' }).then(
          () => resolve(address),
          () => resolve(undefined),
        );
      });
    return Promise.all(asked.map(cached));
  }, addresses);
  expect(kept.filter(Boolean)).toEqual([]);
});
