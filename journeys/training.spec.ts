/*
 * Asks for places on courses, searches the course lists and opens a certificate, with refusals,
 * broken answers and a lost connection on the way. The request sheet is opened by askForPlace and
 * sent by send, and the other sheet helpers look inside it. The first two tests pin down what the
 * sheet remembers: a refused request comes back with its entries, while one that went through
 * leaves the sheet empty. The last test is about the lists, which must tell a failed load from an
 * empty result.
 */
import type { Page } from '@playwright/test';
import { expect, holdChanges, openEntry, test } from './support';

const COURSES = '/rrhh/courses';

const card = (page: Page, course: string) => page.getByTestId('TrainingCard').filter({ hasText: course });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const sheet = (page: Page) => page.getByTestId('TrainingRequestModal');
const reason = (page: Page) => sheet(page).getByLabel('Request reason');
/**
 * Without the exact match, a button whose name merely contains the digit would be found too.
 */
const priority = (page: Page, value: number) => sheet(page).getByRole('button', { name: String(value), exact: true });
const send = (page: Page) => sheet(page).getByText('Request', { exact: true }).click();

/**
 * A course can offer several editions, and the first one shown is enough here.
 */
const askForPlace = (page: Page) =>
  page
    .getByTestId('TrainingAvailableEditions')
    .filter({ visible: true })
    .getByRole('button', { name: /^Request:/ })
    .first()
    .click();

test('an employee asks for a place until they get it, and opens a certificate', async ({ openAs, context }) => {
  const page = await openAs('tomas.herrero');
  await openEntry(page, 'Staff', 'Training');
  await card(page, 'First aid').getByTestId('TrainingContent').click();
  await askForPlace(page);
  await priority(page, 3).click();
  await send(page);
  await expect(page.getByText('Request data error')).toBeVisible();
  // A refusal closes the sheet, whereas the attempt without a connection further down leaves it
  // open with its text.
  await expect(sheet(page)).toBeHidden();

  // What was refused waits for the next try, also for whoever leaves the course meanwhile.
  await page.goBack();
  await card(page, 'First aid').getByTestId('TrainingContent').click();
  await askForPlace(page);
  await expect(priority(page, 3)).toHaveAttribute('aria-pressed', 'true');
  await reason(page).fill('I am the first-aider of our floor');
  await context.setOffline(true);
  await send(page);
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await expect(reason(page)).toHaveValue('I am the first-aider of our floor');
  await context.setOffline(false);
  // The app may need a moment to notice that the connection is back, so the sending is repeated
  // until the confirmation shows within two seconds.
  await expect(async () => {
    await send(page);
    await expect(page.getByText('Your request was sent to your manager')).toBeVisible({ timeout: 2000 });
  }).toPass();

  await askForPlace(page);
  await expect(reason(page)).toHaveValue('');
  await reason(page).fill('Never sent');
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();
  // A draft that was closed with Escape before any sending is dropped, unlike the refused request
  // above.
  await askForPlace(page);
  await expect(reason(page)).toHaveValue('');
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();

  await page.goBack();
  await expect(card(page, 'Spreadsheets')).toBeVisible();
  await tab(page, 'Requested').click();
  await expect(card(page, 'First aid').getByText('Priority: 3')).toBeVisible();
  await card(page, 'Plain language').getByTestId('TrainingContent').click();
  await page.getByRole('button', { name: 'Observations' }).click();
  await expect(page.getByText(/^A stand-in is planned/).first()).toBeVisible();
  await page.goBack();

  await tab(page, 'Completed').click();
  await expect(card(page, 'Data protection')).toBeVisible();
  await page.getByRole('button', { name: String(new Date().getFullYear() - 1), exact: true }).click();
  // The wait starts before the click, or a quick download could be missed.
  const certificate = page.waitForEvent('download');
  await card(page, 'First aid').getByRole('button', { name: 'PDF certificate' }).click();
  expect((await certificate).suggestedFilename()).toBe('Certificate First aid.pdf');
});

test('a request has the last letter of its reason, keeps what is corrected, and ends well without words', async ({
  openAs,
}) => {
  const page = await openAs('elena.rios');
  await openEntry(page, 'Staff', 'Training');
  await card(page, 'First aid').getByTestId('TrainingContent').click();
  await askForPlace(page);
  // Both this hold and the wait for the request have to be in place before Enter sends anything.
  const answer = await holdChanges(page, `${COURSES}/requesttraining`);
  const request = page.waitForRequest(`**${COURSES}/requesttraining?*`);
  await reason(page).focus();
  // Typing, Tab and Enter follow without a pause, so a field that passes on its text late would
  // send "To hel".
  await page.keyboard.type('To help');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  expect((await request).postDataJSON()).toMatchObject({ motivo: 'To help' });
  // The first request is still held back, so this correction is made while it is under way.
  await reason(page).fill('To help others');
  // The refusal comes in an answer that is otherwise fine. The corrected words must return
  // afterwards, not the ones that were sent.
  await answer({ json: { success: false } });
  await expect(sheet(page)).toBeHidden();
  await askForPlace(page);
  await expect(reason(page)).toHaveValue('To help others');
  await reason(page).fill('To help everybody');
  // Escape keeps the text this time, because it corrects a request that was refused.
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();
  await askForPlace(page);
  await expect(reason(page)).toHaveValue('To help everybody');
  await send(page);
  // The answer brings no message of its own, so the app has to show a general one.
  await answer({ json: { success: true } });
  await expect(page.getByText('Saved!')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
});

test('courses are searched, and what cannot be had is told as a failure', async ({ openAs, university, context }) => {
  // Set before the sign-in, so the first load already fails. The completed courses must still
  // show, although their periods can't be had.
  await university.faults(
    ['availabletraining', 'periodstraining'].map((path) => ({ path: `${COURSES}/${path}`, kind: 'error' })),
  );
  const page = await openAs('tomas.herrero');
  await openEntry(page, 'Staff', 'Training');
  await expect(page.getByText('Ooops!')).toBeVisible();
  await tab(page, 'Completed').click();
  await expect(card(page, 'Evacuating buildings')).toBeVisible();
  await university.faults([]);
  await tab(page, 'Available').click();
  await expect(card(page, 'First aid')).toBeVisible();

  await page.getByLabel('Search here').fill('english c');
  await page.keyboard.press('Enter');
  await expect(card(page, 'English C1')).toBeVisible();
  await expect(card(page, 'First aid')).toBeHidden();
  // The search stays on across the tabs: nothing requested matches "english c", and closing the
  // search brings the list back.
  await tab(page, 'Requested').click();
  await expect(page.getByText('No information found')).toBeVisible();
  await page.getByRole('button', { name: 'Close search' }).click();
  await expect(card(page, 'Archive photography')).toBeVisible();

  // The detail of a requested course depends on this answer too, and must report a failure when
  // its shape is wrong.
  await university.faults([{ path: `${COURSES}/requestedtraining`, kind: 'shape' }]);
  await card(page, 'Archive photography').getByTestId('TrainingContent').click();
  await expect(page.getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  await page.goBack();
  await context.setOffline(true);
  await tab(page, 'Available').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // The list comes back with the connection, without another tap.
  await expect(card(page, 'First aid')).toBeVisible();
});
