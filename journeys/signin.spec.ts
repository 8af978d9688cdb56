/*
 * Takes people through signing in, the first guide, the terms and visits without an account, and
 * checks what is left in the browser afterwards. Tests of the sign-in itself begin with open at
 * the first screen, while openAs starts from a named person or public profile. Faults are set
 * between two presses, so that one chosen step fails, and are cleared before the next try. The
 * bottom tabs serve throughout as the sign that somebody is in.
 */
import type { Page } from '@playwright/test';
import { expect, storedTexts, test } from './support';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
/**
 * Matches on the end of the test id, so the same check serves students and visitors even if their
 * tabs have different ids.
 */
const tabs = (page: Page) => page.getByTestId(/BottomTabs$/);

test('a new student signs in and is shown around', async ({ open, university }) => {
  const page = await open();
  await press(page, 'Skip');
  await press(page, 'Username and password Montealba');
  await field(page, 'Username').fill('Laia.Serra '); // as a phone's keyboard completes it
  await field(page, 'Username').press('Enter');
  await expect(field(page, 'Password')).toBeFocused();
  // Typing goes to whatever has the focus, so this works only because Enter in the first field
  // moved on to the password.
  await page.keyboard.type('Montealba-1');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/password is not correct/)).toBeVisible();
  await press(page, 'Ok');
  await field(page, 'Password').fill('Montealba-10');

  await page.context().setOffline(true);
  await press(page, 'LOGIN');
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await press(page, 'Ok');
  await page.context().setOffline(false);
  // The connection is back but the server refuses it, and the person must be told the same as when
  // offline.
  await university.faults([{ path: '/userpool', kind: 'refuse' }]);
  await press(page, 'LOGIN');
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await press(page, 'Ok');
  await university.faults([]);
  // The fields are not filled in again, so the name and password must have outlasted the failed
  // tries.
  await press(page, 'LOGIN');

  await expect(page.getByText('Welcome Laia')).toBeVisible();
  await press(page, "Let's go!");
  await press(page, 'Select');
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  // Two quick presses must move on by one step. If both counted, the Widgets step would be passed
  // over.
  await page.getByRole('button', { name: 'Continue' }).first().dblclick();
  await expect(page.getByRole('heading', { name: 'Widgets' })).toBeVisible();
  await press(page, 'Skip');
  await expect(page.getByRole('heading', { name: 'Favourites' })).toBeVisible();
  await press(page, 'Continue');
  await press(page, 'Go to the app');
  await expect(tabs(page)).toBeVisible();
  await page.reload();
  await expect(tabs(page)).toBeVisible();
});

test('a sign-in that breaks off says so and leaves no account open', async ({ open, university }) => {
  const page = await open();
  await press(page, 'Skip');
  await press(page, 'Username and password Montealba');
  await field(page, 'Username').fill('laia.serra');
  await field(page, 'Password').fill('Montealba-10');
  // The user pool still answers and just the identity pool fails, so the sign-in breaks off
  // partway.
  await university.faults([{ path: '/identitypool', kind: 'error' }]);
  await press(page, 'LOGIN');
  await expect(page.getByText('This service is not available at this time')).toBeVisible();
  await university.faults([]);
  // A half-finished session would show itself here, by opening the app instead of the first
  // screens.
  await page.reload();
  await press(page, 'Skip');
  await expect(page.getByText('Choose your access method')).toBeVisible();
});

for (const loginType of ['saml', 'hosted_ui']) {
  test(`the university's own page signs a person in (${loginType})`, async ({ open, university }) => {
    // Set before the app is opened, so that it starts with this way of signing in.
    await university.config({ login: { loginType, loginSaaS: loginType === 'hosted_ui' } });
    const page = await open();
    await press(page, 'Skip');
    await press(page, 'Username and password Montealba');
    await field(page, 'Username').fill('elena.rios');
    await field(page, 'Password').fill('Montealba-10');
    // Names are matched with their case, so this is the button of the university's page and not
    // the app's own "LOGIN".
    await press(page, 'Log in');
    await expect(page.getByText('Welcome Elena')).toBeVisible();
  });
}

test('a visitor looks around with each public profile', async ({ openAs, university }) => {
  const page = await openAs('University community');
  // With the profile that openAs chose above, these four make up the five that are tried.
  for (const profile of ['Alumni', 'Applicants and familiars', 'Over 50', 'Guests']) {
    // The next start ends a visit.
    await page.reload();
    await press(page, profile);
    await expect(tabs(page)).toBeVisible();
  }
  await page.reload();
  await press(page, 'Username and password Montealba');
  await press(page, 'Access without username and password');
  await expect(tabs(page)).toBeVisible();

  // Without a guest user, both the Guests profile and the access without a password must go.
  await university.config({ publicAccessAuth: { guestUserName: null } });
  await page.reload();
  // Waits for the list of profiles first, as Guests would also be hidden on a screen that is still
  // empty.
  await expect(page.getByText('Alumni')).toBeVisible();
  await expect(page.getByText('Guests')).toBeHidden();
  await press(page, 'Username and password Montealba');
  await expect(page.getByText('Forgot your password?')).toBeVisible();
  await expect(page.getByText('Access without username and password')).toBeHidden();
});

test('who declines the terms is out, leaves nothing behind and is asked again', async ({ openAs }) => {
  const page = await openAs('pau.nuevo');
  const signIn = async (username: string) => {
    await press(page, 'Username and password Montealba');
    // The form must not keep the name of the person who was here before.
    await expect(field(page, 'Username')).toBeEmpty();
    await field(page, 'Username').fill(username);
    await field(page, 'Password').fill('Montealba-10');
    await press(page, 'LOGIN');
  };
  await press(page, 'I do not accept');
  await expect(page.getByText('Choose your access method')).toBeVisible();
  expect(await storedTexts(page)).not.toMatch(/pau|nuevo/i);

  await signIn('pau.nuevo');
  await press(page, 'I do not accept');
  // The refusal belongs to one person: the next one to sign in comes straight to the tabs.
  await signIn('laia.serra');
  await expect(tabs(page)).toBeVisible();
});

test('what the browser keeps of a session tells neither the person nor a token', async ({ openAs }) => {
  const page = await openAs('marc.vidal');
  const texts = await storedTexts(page);
  // Shows that something was really read, since an empty text would pass the next check as well.
  expect(texts).toContain('preference/visits_counter');
  // Besides the name, this looks for the form of a JSON Web Token: "ey", at least eight more
  // characters, a dot and a further part.
  expect(texts).not.toMatch(/marc|vidal|\bey[\w-]{8,}\.[\w-]+/i);
});

test('accepted terms are not asked for again', async ({ openAs }) => {
  const page = await openAs('pau.nuevo');
  await press(page, 'I read and accept these terms and conditions');
  await expect(tabs(page)).toBeVisible();
  // The tabs can appear before the acceptance is stored, and a reload in between would lose it.
  // The backslash is there because the record is JSON kept inside a JSON string.
  await expect.poll(() => storedTexts(page)).toContain('acceptedTerms\\":{');
  await page.reload();
  await expect(tabs(page)).toBeVisible();
});
