/*
 * Checks the enrolment appointments, on their own screen and in the widget of the home screen. The
 * first test saves calendar entries as files and reads their hours, then follows the enrolment
 * link and scrolls the list to a later plan. The second makes the request fail and cuts the
 * connection, and expects each to be told as such until the cards appear. Links are not really
 * followed: they are read from the calls recorded in qumoCalls.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const card = (page: Page, plan: string) => page.getByTestId('EnrollmentCard').filter({ hasText: plan, visible: true });
const widget = (page: Page) => page.getByTestId('EnrollmentAppointments');

const BIOLOGY = "Bachelor's Degree in Biology";
const SEA_SCIENCES = "Master's Degree in Marine Sciences";
const FAILED = /^This service is not available/;

test('a student puts appointments into the calendar, and goes on to enrol', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Enrolment');
  // Filled in the order of the calls below, since the expected hours are matched to the entries by
  // index.
  const entries: string[] = [];
  const addToCalendar = async (plan: string, position: number) => {
    const download = page.waitForEvent('download');
    // The position counts the calendar buttons within one card, from zero.
    await card(page, plan).getByRole('button', { name: 'Add to calendar' }).nth(position).click();
    entries.push(await readFile(await (await download).path(), 'utf8'));
  };
  await addToCalendar(BIOLOGY, 0);
  await addToCalendar(BIOLOGY, 1);
  await addToCalendar(SEA_SCIENCES, 0);
  // Nine, four and nine o'clock in Madrid, in winter or in summer.
  const hours = [/T0[78]0000Z[\s\S]*DTEND:\d{8}T(09|10)3000Z/, /T1[45]0000Z/, /T0[78]0000Z/];
  // Nine in Madrid is 08:00 UTC in winter and 07:00 in summer, and four in the afternoon is 15:00
  // or 14:00. The first entry must also end at 11:30, which is 10:30 or 09:30 UTC.
  for (const [index, hour] of hours.entries()) expect(entries[index]).toMatch(hour);
  expect(entries[2]).toContain(`SUMMARY:${SEA_SCIENCES}`);
  await expect(card(page, 'reefs')).toContainText('Expired');
  await expect(card(page, 'reefs').getByRole('button')).toHaveCount(0);

  await card(page, BIOLOGY).getByText('Go to university enrolment').click();
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  // One call with one argument, hence the double brackets.
  expect(opened).toEqual([[`${university.url}/media/page/Self-enrolment`]]);

  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list.
  await page.getByTestId('flatList').hover();
  // Scrolls again until the plan appears; the short timeout keeps a single try from using up the
  // time.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(card(page, 'Scientific diving')).toBeVisible({ timeout: 300 });
  }).toPass();
});

test('a failed request is no lack of appointments, on the home screen neither', async ({
  openAs,
  university,
  context,
}) => {
  await university.faults([{ path: '/ac/enrolment', kind: 'error' }]);
  const page = await openAs('laia.serra');
  await page.getByRole('button', { name: 'Customize screen widgets' }).click();
  await page.getByRole('button', { name: 'Add: Enrolment' }).click();
  await page.getByRole('button', { name: 'back', exact: true }).click();
  await widget(page).scrollIntoViewIfNeeded();
  await expect(widget(page)).toHaveText(FAILED);
  await openEntry(page, 'Academic', 'Enrolment');
  // The widget bears the same message, so the search is confined to the list.
  await expect(page.getByTestId('flatList').getByText(FAILED)).toBeVisible();

  await university.faults([]);
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await openEntry(page, 'Academic', 'Enrolment');
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // The cards come back with the connection, without a press.
  await expect(card(page, BIOLOGY)).toBeVisible();

  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await widget(page).getByTestId('EnrollmentCard').filter({ hasText: SEA_SCIENCES }).click();
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').length);
  expect(opened).toBe(1);
});
