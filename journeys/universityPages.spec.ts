/*
 * Opens the university's own pages from the menu, with their content refused, out of reach and
 * available. `open` starts from the Services tab each time, so the tests call it from whatever
 * page they are on.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support';

const visible = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/** The university's own area is folded into the menu's head. */
async function open(page: Page, title: string) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  const area = page.getByTestId('MenuDropdownSection').filter({ visible: true });
  const head = area.getByRole('button', { name: /^The university\./ });
  // The head is a toggle: a click on an open area would fold it away.
  if ((await head.getAttribute('aria-expanded')) !== 'true') await head.click();
  const entry = page.getByRole('button', { name: title, exact: true }).filter({ visible: true });
  const all = area.getByText('See all');
  // isVisible answers at once without waiting, so the area has to be unfolded before the entry is
  // looked for. "See all" is needed just for entries that aren't shown yet.
  await expect(all).toBeVisible();
  if (!(await entry.isVisible())) await all.click();
  await entry.click();
}

const FAILED = /^This service is not available/;
const OFFLINE = /^You are offline/;

test('the calendar brings its files, and stays while a newer one cannot be had', async ({
  openAs,
  context,
  university,
}) => {
  // Set before signing in, so that a request made at the start fails as well.
  await university.faults([{ path: '/cms/calendar/file', kind: 'error' }]);
  const page = await openAs('laia.serra');
  await open(page, 'Academic calendar');
  await expect(visible(page, FAILED)).toBeVisible();
  await university.faults([]);
  await open(page, 'Academic calendar');
  const document = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Exam calendar' }).click();
  expect((await document).suggestedFilename()).toContain('.pdf');

  await university.faults([{ path: '/cms/calendar', kind: 'shape' }]);
  await open(page, 'Academic calendar');
  await expect(visible(page, 'Exam calendar')).toBeVisible();
  // With an earlier calendar to show, the failed renewal goes unmentioned.
  await expect(visible(page, FAILED)).toBeHidden();

  await context.setOffline(true);
  await open(page, 'Academic calendar');
  await expect(visible(page, OFFLINE)).toBeVisible();
  await university.faults([]);
  await context.setOffline(false);
  await expect(visible(page, 'Exam calendar')).toBeVisible();
});

test('every page of the university opens, and says so when it does not come', async ({ openAs, university }) => {
  const page = await openAs('Guests');
  // Each pair is the menu entry and a text that its page must show.
  const pages = [
    ['About Montealba', 'A university by the river'],
    ['Academic offer', 'Show academic offer'],
    ['University card', 'Your university card'],
    ['Legal notice', 'Intellectual property'],
  ] as const;
  await university.faults([{ path: '/cms/', kind: 'error' }]);
  for (const [title, text] of pages) {
    await open(page, title);
    // The text is passed as the message, so a failed run tells which page it was.
    await expect(visible(page, FAILED), text).toBeVisible();
  }
  await university.faults([]);
  for (const [title, text] of pages) {
    await open(page, title);
    await expect(visible(page, text)).toBeVisible();
  }
});
