/*
 * Looks at the university events: finding them by week or among the past ones, saving one to the
 * calendar, sharing it and following its links. Each test starts from openEvents and finds its
 * events by title within the list. Calendar entries are read from the downloaded file, shares and
 * links from the calls recorded in qumoCalls. The last two tests deal with answers that come late,
 * fail or do not come at all.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, test } from './support';

const list = (page: Page) => page.getByTestId('flatList');
/**
 * Searches within the list only, which also serves to find the failure message shown in place of
 * the events.
 */
const card = (page: Page, title: string) => list(page).getByText(title);
const chip = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

const THIS_WEEK = 'Welcome to the exchange students';
const NEXT_WEEK = 'Second-hand book fair';
const PAST = 'Opening of the academic year';

async function openEvents(page: Page) {
  // The name is matched as a part, so several buttons may fit; the first is taken.
  await page.getByRole('button', { name: 'Events' }).first().click();
  await expect(list(page)).toBeVisible();
}

test('events are found by their week, past ones to the last page', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openEvents(page);
  await expect(card(page, THIS_WEEK)).toBeVisible();

  await chip(page, 'Next week').click();
  await expect(card(page, NEXT_WEEK)).toBeVisible();
  await expect(card(page, THIS_WEEK)).toBeHidden();

  await tab(page, 'Defeated').click();
  await expect(card(page, PAST)).toBeVisible();
  await expect(chip(page, 'Next week')).toBeHidden();
  await list(page).hover();
  // Past events arrive as the list is scrolled, so scrolling and looking are repeated until the
  // last one is there.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(card(page, 'Poetry awards')).toBeVisible({ timeout: 300 });
  }).toPass();
  // What is over of this week comes after it, and is more with each day.
  await card(page, 'Poetry awards').scrollIntoViewIfNeeded();

  // A step back finds it all as it was left; opened again, the screen begins anew.
  await tab(page, 'Home').click();
  await page.goBack();
  // Being in the viewport, and not merely in the page, proves that the scroll position was kept.
  await expect(card(page, 'Poetry awards')).toBeInViewport();
  await page.mouse.wheel(0, -9000);
  await tab(page, 'Next').click();
  await expect(card(page, NEXT_WEEK)).toBeVisible();
  // The chosen week outlasts the visit to the past events and to Home; only opening the screen
  // anew resets it.
  await expect(chip(page, 'Next week')).toHaveAttribute('aria-pressed', 'true');
  await tab(page, 'Home').click();
  await openEvents(page);
  await expect(card(page, THIS_WEEK)).toBeVisible();
  await expect(chip(page, 'Next week')).toHaveAttribute('aria-pressed', 'false');
});

test('an event is noted down in the calendar, and its links lead on', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openEvents(page);
  await card(page, THIS_WEEK).click();
  await expect(page.getByText('On site. 12:00-13:30')).toBeVisible();

  await chip(page, 'Share').click();
  const download = page.waitForEvent('download');
  await chip(page, 'Add to calendar').click();
  const entry = await readFile(await (await download).path(), 'utf8');
  // Noon in Madrid, in winter or in summer.
  expect(entry).toMatch(/DTSTART:\d{8}T1[01]0000Z[\s\S]*SUMMARY:Welcome to the exchange students/);
  await chip(page, 'Registration - 3,50 €').click();
  // Each call becomes one flat array, its name followed by its arguments, so that it can be
  // compared whole and in any order.
  const calls = await page.evaluate(() => qumoCalls.map(({ name, args }) => [name, ...args]));
  expect(calls).toContainEqual(['openLink', `${university.url}/media/page/Registration`]);
  expect(calls).toContainEqual(['shareLink', { url: 'https://montealba/events/4001', title: 'Share' }]);
});

test('an event that was moved since it was read is noted down at its new hour', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openEvents(page);
  await card(page, THIS_WEEK).click();
  const former = page.getByText('On site. 12:00-13:30');
  await expect(former).toBeVisible();
  await chip(page, 'back').click();

  let answer = () => {};
  const isDue = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Fetches the real event but holds the answer back until the test lets it go, with the start
  // moved from 12:00 to 11:15.
  await page.route('**/cms/event/4001?*', async (route) => {
    const response = await route.fetch();
    await isDue;
    await route.fulfill({ response, body: (await response.text()).replaceAll('12:00', '11:15') });
  });
  await card(page, THIS_WEEK).click();
  // While the answer is held, the screen shows the hour read the first time.
  await expect(former).toBeVisible();
  const download = page.waitForEvent('download');
  // Pressed while the old hour is still on the screen. The wait above takes the first file that
  // comes, so one made with the 12:00 start would fail the check.
  await chip(page, 'Add to calendar').click();
  answer();
  await expect(page.getByText('On site. 11:15-13:30')).toBeVisible();
  await chip(page, 'Add to calendar').click();
  // A quarter past eleven in Madrid is 10:15 UTC in winter and 09:15 in summer.
  expect(await readFile(await (await download).path(), 'utf8')).toMatch(/DTSTART:\d{8}T(09|10)1500Z/);
});

test('the events say so when their service fails or the connection is gone', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('laia.serra');
  await openEvents(page);
  // One fault reaches both the single event and the list of a week.
  await university.faults([{ path: '/cms/event', kind: 'error' }]);
  await card(page, THIS_WEEK).click();
  await expect(page.getByText('Ooops!')).toBeVisible();
  await chip(page, 'back').click();
  await chip(page, 'Next week').click();
  await expect(card(page, 'Ooops!')).toBeVisible();
  await university.faults([]);

  await context.setOffline(true);
  await chip(page, 'This week').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  await expect(card(page, THIS_WEEK)).toBeVisible();
});
