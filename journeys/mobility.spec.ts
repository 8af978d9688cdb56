/*
 * Follows a student through the mobility grants: asking for them, finding them by scrolling,
 * filters and name, and meeting failures of the service. The tests open the list with openGrants,
 * bring far cards into view with scrollTo and fill in the sheet with request, which stops short of
 * accepting. Faults are set and cleared between steps, so their place in the order decides which
 * request they hit.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

/**
 * Only visible cards count, since a copy on a hidden screen would otherwise match too. A check
 * with toBeHidden then passes when no visible card is left.
 */
const card = (page: Page, name: string) =>
  page.getByTestId('mobilityGrantsCard').filter({ hasText: name, visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
const openGrants = (page: Page) => openEntry(page, 'Academic', 'Mobility');

async function scrollTo(page: Page, name: string) {
  // Wheel events go to what lies under the pointer, so it has to be over the list first.
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  // Further cards may have to load on the way, so one scroll may not do. Each round moves 2000
  // pixels and gives the card 300 ms, and toPass repeats it until the card shows.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(card(page, name)).toBeVisible({ timeout: 300 });
  }).toPass();
}

/**
 * Leaves the checkbox and "Accept" to the caller. It expects a sheet with nothing chosen yet,
 * where "Accept" is disabled, so it doesn't suit a second try on the same grant.
 */
async function request(page: Page, name: string) {
  await card(page, name).getByText('Request', { exact: true }).click();
  await expect(button(page, 'Accept')).toBeDisabled();
  await page.getByText('Study plan', { exact: true }).click();
  await page.getByRole('button', { name: "Bachelor's Degree in Biology" }).click();
}

test('a student asks for grants, one of them in vain', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openGrants(page);
  // Without the study plans nothing can be asked for.
  await university.faults([{ path: '/ac/mobility/studentplans', kind: 'error' }]);
  await card(page, 'Marine biology').getByText('Request', { exact: true }).click();
  await expect(page.getByText('Update data error')).toBeVisible();
  await university.faults([]);

  await request(page, 'Marine biology');
  await page.getByRole('checkbox').click();
  await button(page, 'Accept').click();
  await expect(page.getByText('You have successfully made the registration')).toBeVisible();
  // Waiting for another card first shows that the list is there; the next check would also pass on
  // an empty one.
  await expect(card(page, 'Alpine botany')).toBeVisible();
  await expect(card(page, 'Marine biology')).toBeHidden();

  await scrollTo(page, 'Molecular genetics');
  await request(page, 'Molecular genetics');
  await page.getByRole('checkbox').click();
  await button(page, 'Accept').click();
  await expect(page.getByText('There are no places left at this destination')).toBeVisible();
  // Another try begins with what was chosen for the first, also when the list was left.
  await page.goBack();
  await openGrants(page);
  await scrollTo(page, 'Molecular genetics');
  // The helper request can't be used here: what was remembered makes "Accept" enabled from the
  // start, and the helper expects it disabled.
  await card(page, 'Molecular genetics').getByText('Request', { exact: true }).click();
  await expect(page.getByText("Bachelor's Degree in Biology")).toBeVisible();
  await expect(page.getByRole('checkbox')).toBeChecked();
  await expect(button(page, 'Accept')).toBeEnabled();
  // Closes the sheet, so that the tabs beneath can be pressed.
  await page.keyboard.press('Escape');

  await tab(page, 'Requested').click();
  await expect(card(page, 'Marine biology')).toBeVisible();
  await expect(card(page, 'Molecular genetics')).toBeHidden();
  await expect(card(page, 'Marine biology').getByText('Request', { exact: true })).toBeHidden();
});

test('grants are found on the last page, by filters and by name', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openGrants(page);
  await scrollTo(page, 'Insects and crops');
  await page.mouse.wheel(0, -9000);

  await button(page, 'filter search').click();
  await page.getByText('Country', { exact: true }).click();
  // Typing "ital" narrows the countries to those that contain it, whatever the case: Italy stays
  // and Germany goes.
  await page.getByPlaceholder('Advanced search').fill('ital');
  await expect(button(page, 'Germany')).toBeHidden();
  await button(page, 'Italy').click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Plant physiology')).toBeVisible();
  await expect(card(page, 'Marine biology')).toBeHidden();

  const search = page.getByPlaceholder('Student mobility name').filter({ visible: true });
  await search.fill('alpine');
  // Leaving the field ends the editing, and that has to be enough to start the search. The country
  // still applies, so "alpine" narrows the Italian grants further.
  await page.keyboard.press('Tab');
  await expect(card(page, 'Plant physiology')).toBeHidden();
  await button(page, 'filter search').click();
  await expect(search).toHaveValue('alpine');
  // Cleaning must also empty the name typed outside the filter screen, which is why the search
  // field is checked at the end.
  await button(page, 'Clean').click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Marine biology')).toBeVisible();
  await expect(search).toHaveValue('');
});

test('a list that cannot be had is told as a failure, and comes once it can', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('laia.serra');
  await university.faults([{ path: '/ac/mobility', kind: 'error' }]);
  await openGrants(page);
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await context.setOffline(true);
  await tab(page, 'Requested').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  // The fault goes before the connection returns; otherwise the request made on reconnecting would
  // fail again.
  await university.faults([]);
  await context.setOffline(false);
  await expect(card(page, 'Field zoology')).toBeVisible();
  await tab(page, 'Available').click();

  // Who has left the list is shown no sheet of it.
  await university.faults([{ path: '/ac/mobility/studentplans', kind: 'slow', ms: 1500 }]);
  // The wait is started before the click, so that the answer can't slip by, and awaited after the
  // screen has been left.
  const answer = page.waitForResponse(/studentplans/);
  await card(page, 'Alpine botany').getByText('Request', { exact: true }).click();
  await tab(page, 'Home').click();
  await (await answer).finished();
  // Gives the app time to open a sheet by mistake after the late answer. A check that something is
  // absent passes at once, so without this pause it could come too early.
  await page.waitForTimeout(300);
  await page.goBack();
  await expect(card(page, 'Alpine botany')).toBeVisible();
  await expect(page.getByText('Accept', { exact: true })).toBeHidden();
});
