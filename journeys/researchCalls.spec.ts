/*
 * Has a visitor search and filter research calls, read one and return to the same list, and then
 * checks that a call which can't be loaded is told as a failure. Both tests open the list the same
 * way and use the visible texts to tell which cards are left. The first also counts requests, to
 * prove that stepping back doesn't load the list again.
 */
import type { Page } from '@playwright/test';
import { button, chooseDay, dayAhead, text } from './roomSteps';
import { expect, test } from './support';

const card = (page: Page, name: string) =>
  page.getByTestId('ResearchAnnouncementCard').filter({ hasText: name, visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function openCalls(page: Page) {
  await tab(page, 'Services').click();
  await button(page, 'Calls').click();
}

test('a visitor narrows the calls, reads the requirements of one and steps back to the same list', async ({
  openAs,
  university,
}) => {
  const page = await openAs('Guests');
  await openCalls(page);
  await expect(card(page, 'Stays at laboratories')).toBeVisible();
  await page.getByPlaceholder('Search announcements').fill('grants');
  // The typed word is applied on Enter, and the check below waits for its effect.
  await page.keyboard.press('Enter');
  await expect(card(page, 'Stays at laboratories')).toBeHidden();

  await button(page, 'filter search').click();
  await shown(page, 'Announcement type').click();
  await button(page, 'Project grants').click();
  // With project grants starting from today nothing is left, which gives the empty list its own
  // message.
  await chooseDay(page, 'From', dayAhead(0));
  await button(page, 'Apply filters').click();
  await expect(shown(page, 'No announcement found')).toBeVisible();

  await button(page, 'filter search').click();
  await text(page, 'Clean').click();
  await page.getByTestId('CheckBox').click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Stays at laboratories')).toBeHidden();
  await card(page, 'Grants for projects on the sea').click();
  await tab(page, 'Requirements').click();
  await expect(shown(page, /^The person in charge has held a doctorate/)).toBeVisible();

  // Counts requests for the list alone: the path must end here, whereas that of a single call goes
  // on after a slash.
  const listCalls = async () =>
    (await university.calls()).filter(({ path }) => path.endsWith('/inv/utilities/researchcalls')).length;
  // Taken while the detail is open. If the count is the same after the step back, the list was
  // shown without asking for it again.
  const before = await listCalls();
  await button(page, 'back').click();
  await expect(card(page, 'Grants for projects on the sea')).toBeVisible();
  await expect(card(page, 'Stays at laboratories')).toBeHidden();
  expect(await listCalls()).toBe(before);
});

test('a call that cannot be had is told as a failure, and never shows the one before', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('Guests');
  await openCalls(page);
  await card(page, 'Grants for projects on the sea').click();
  await expect(tab(page, 'Requirements')).toBeVisible();
  await button(page, 'back').click();

  // Three kinds of bad answer must all end in the same message. The call opened before is the one
  // that could wrongly show up, so its card is checked for each time.
  for (const kind of ['error', 'garbage', 'shape'] as const) {
    // The slash at the end aims at single calls, so the list behind them goes on working.
    await university.faults([{ path: '/inv/utilities/researchcalls/', kind }]);
    await card(page, 'Stays at laboratories').click();
    await expect(shown(page, /^This service is not available/)).toBeVisible();
    await expect(card(page, 'Grants for projects')).toBeHidden();
    await button(page, 'back').click();
  }
  await university.faults([]);
  await context.setOffline(true);
  await card(page, 'Stays at laboratories').click();
  await expect(shown(page, /^You are offline/)).toBeVisible();
  // The open detail loads by itself once the connection is back; the card isn't pressed again.
  await context.setOffline(false);
  await expect(tab(page, 'Requirements')).toBeVisible();
});
