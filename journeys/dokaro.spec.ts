/*
 * Follows a Dokaro account through its life: registration by invitation, recovery of a forgotten
 * password, change of password and address, and the start from a host app. Each test prepares the
 * sandbox university first, by configuration, faults or launch parameters, and then works the
 * screens by their labels. Refusals and lost connections mostly come before the success, so that
 * the same form has to survive them. Slow answers are used to leave a screen while its request is
 * still under way.
 */
import { settings } from '../sandbox/settings';
import { expect, test } from './support';

test('an invited person registers and signs in with the new account', async ({ open, university }) => {
  // The configuration is set before the app is opened, so that the app starts with it.
  await university.config({ login: { loginDk: true }, dk: { editParams: 'on' } });
  const page = await open();
  const press = (name: string) => page.getByText(name, { exact: true }).click();
  const field = (label: string) => page.getByLabel(label, { exact: true });
  await press('Skip');
  await press('Dokaro');

  await field('Registration code').fill('MONTEALBA-0');
  await press('Validate and register');
  await expect(page.getByText('El código de invitación no es válido.')).toBeVisible();
  // A refused code stays in the field, where it can be corrected.
  await expect(field('Registration code')).toHaveValue('MONTEALBA-0');

  await field('Registration code').fill('MONTEALBA-1');
  await page.context().setOffline(true);
  await press('Validate and register');
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await page.context().setOffline(false);
  // The code was kept through the lost connection, so the same press works without filling the
  // field again.
  await press('Validate and register');

  await expect(page.getByText('berta.quiroga@correo.example')).toBeVisible();
  // Nobody typed the surname: it comes with the invitation.
  await expect(field('First surname')).toHaveValue('Quiroga');
  await field('Password').fill('short');
  // Enter moves on to the confirmation instead of sending the form. The text typed next goes to
  // whichever field has the focus, so this check has to come first.
  await field('Password').press('Enter');
  await expect(field('Confirm Password')).toBeFocused();
  await page.keyboard.type('short');
  // In the last field Enter sends the form. Both fields hold "short", so the refusal concerns the
  // password itself and not a mismatch.
  await page.keyboard.press('Enter');
  await expect(page.getByText('La contraseña no cumple los requisitos.')).toBeVisible();
  // Only the first field changes: "Invitada-10" now stands against "short", which gives the
  // mismatch.
  await field('Password').fill('Invitada-10');
  await press('Register');
  await expect(page.getByText('Passwords do not match')).toBeVisible();
  await field('Confirm Password').fill('Invitada-10');
  await press('Register');

  await expect(page.getByText('You are almost registered!')).toBeVisible();
  await press('Ok');
  await field('Username').fill('berta.quiroga@correo.example');
  // One digit away from the registered password. After the refusal only this field is filled anew,
  // as the username stays.
  await field('Password').fill('Invitada-11');
  await press('Login');
  await expect(page.getByText(/password is not correct/)).toBeVisible();
  await press('Ok');
  await field('Password').fill('Invitada-10');
  await page.context().setOffline(true);
  await press('Login');
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await press('Ok');
  await page.context().setOffline(false);
  await press('Login');
  await expect(page.getByText('Welcome Berta')).toBeVisible();
});

test('a forgotten password is asked for by e-mail, and whoever steps back learns how it ended', async ({
  open,
  university,
}) => {
  await university.config({ login: { loginType: 'dk' } });
  const page = await open();
  const press = (name: string) => page.getByText(name, { exact: true }).click();
  await press('Skip');
  await press('Dokaro');
  await press('Enter username and password');
  await press('Forgot your password?');

  const email = page.getByLabel('Email', { exact: true });
  await email.fill('nobody@correo.example');
  await press('Recover');
  await expect(page.getByText('Esa dirección no sirve.')).toBeVisible();
  await page.context().setOffline(true);
  // The field still holds the refused address, but without a connection the message has to speak
  // of the connection.
  await press('Recover');
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await page.context().setOffline(false);
  await email.fill('clara.soler@correo.example');
  await press('Recover');
  await expect(page.getByText('Check the email and confirm the email')).toBeVisible();

  // The slow answer leaves time to step back before it arrives. The address is still in the field,
  // so the press asks for the same recovery again.
  await university.faults([{ path: '/dk/auth/recoverpassword', kind: 'slow' }]);
  await press('Recover');
  await page.goBack();
  // A locator is looked up at each use, so this one serves for the recovery and later for the
  // sign-in.
  const outcome = page.getByTestId('ResponseModal');
  await expect(outcome).toContainText('Check the email and confirm the email');
  // The message is closed before the form is used again.
  await outcome.getByRole('button').click();
  await page.getByLabel('Password', { exact: true }).fill('Invitada-11');
  // This list of faults replaces the former one, so from here on the sign-in is slow and the
  // recovery no longer is.
  await university.faults([{ path: '/userpool', kind: 'slow' }]);
  await press('Login');
  await page.goBack();
  await expect(outcome).toContainText('the username or password is not correct');
});

test('password and address are changed in the settings and hold for the next sign-in', async ({
  openAs,
  university,
}) => {
  await university.config({ login: { loginDk: true } });
  const page = await openAs('clara.soler@correo.example');
  // A text may occur more than once in the page; the last match in document order is taken, where
  // a strict locator would throw.
  const press = (name: string) => page.getByText(name, { exact: true }).last().click();
  // Fills only the fields it is given. After the wrong current password, the two new ones are left
  // as they were typed.
  const fill = async (texts: Record<string, string>) => {
    for (const [label, text] of Object.entries(texts)) await page.getByLabel(label, { exact: true }).last().fill(text);
  };
  const openSettings = async () => {
    await press('Services');
    await page.getByRole('button', { name: 'settings', exact: true }).click();
  };

  await openSettings();
  await press('Change password of Dokaro');
  await fill({ 'Current password': 'Olvidada-1', 'New password': 'Nueva-12345', 'Repeat new password': 'Nueva-12345' });
  await press('Save');
  await expect(page.getByText('La contraseña actual no es correcta.')).toBeVisible();
  await fill({ 'Current password': 'Montealba-10' });
  await press('Save');
  await expect(page.getByText('Saved!')).toBeVisible();
  await press('Ok');

  await openSettings();
  await press('Change email address of Dokaro');
  const address = 'clara.nueva@correo.example';
  await fill({ 'New email address': address, 'Repeat new email address': address });
  // The person leaves before the slow answer comes, and has to find the result on opening the same
  // entry again.
  await university.faults([{ path: '/dk/auth/userchange', kind: 'slow' }]);
  await press('Save');
  await page.goBack();
  await page.getByText('Change email address of Dokaro').filter({ visible: true }).click();
  await expect(page.getByText('Saved!')).toBeVisible();
  await press('Continue');

  await openSettings();
  await press('Log out');
  await press('Dokaro');
  await press('Enter username and password');
  // The address and the password were saved in two separate steps, so this sign-in succeeds only
  // if both have held.
  await fill({ Username: address, Password: 'Nueva-12345' });
  await press('Login');
  await expect(page.getByTestId(/BottomTabs$/).or(page.getByText('Welcome Clara'))).toBeVisible();
});

test('a host app opens the account by itself and gets the person back who declines the terms', async ({
  page,
  open,
  university,
}) => {
  // The launch parameters carry other names than the settings, so the values are renamed here and
  // passed on in short form.
  const { APP_CONFIG_KEY: SIGNIN_KEY, APP_CONFIG_SECRET_KEY: SIGNIN_SECRET } = settings(university.url);
  // The script runs before those of the page, and so has to be added before open. Its values are
  // passed as an argument, because the function is serialised and cannot reach the variables of
  // the test.
  await page.addInitScript(
    (launchParams) => {
      globalThis.qumoDevice = { launchParams };
    },
    { SIGNIN_KEY, SIGNIN_SECRET, MODULO: 'DK', LANG: 'en-GB' },
  );
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await university.faults([{ path: '/cms1/legalcampus', kind: 'error' }]);
  await open('/', { SDK: true });
  await expect(page.getByText('Access is currently unavailable')).toBeVisible();
  // The form is there before the configuration.
  await university.faults([{ path: '/panel/config', kind: 'slow' }]);
  // The new fault has replaced the failing one, so this attempt gets through, though its
  // configuration comes late.
  await press('Retry');
  const field = (label: string) => page.getByLabel(label, { exact: true });

  await field('Registration code').fill('MONTEALBA-1');
  await press('Validate and register');
  await expect(field('First surname')).toHaveValue('Quiroga');
  await field('Password').fill('Invitada-10');
  await field('Confirm Password').fill('Invitada-10');
  await press('Register');
  await press('Ok');
  await field('Username').fill('berta.quiroga@correo.example');
  await field('Password').fill('Invitada-10');
  await press('Login');
  await press('Select');
  await press('Next');
  await press('Go to the app');
  await press('I do not accept');
  // The calls are read once, without polling, so the return to the host app must be recorded by
  // the time the press is done.
  expect(await page.evaluate(() => qumoCalls.some(({ name }) => name === 'GoBackSdk.goBack'))).toBe(true);
});
