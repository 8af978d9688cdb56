/*
 * Walks a manager through the occupancy of groups, from the cards on the home screen or the
 * summary to the list of groups and its filters. The helpers look at visible elements alone, since
 * earlier screens remain in the page. The tests follow which filters, search text and period
 * travel along from screen to screen and which are dropped, and then how each screen behaves with
 * faults or without a connection.
 */
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, test } from './support';

// Screens that one has come from stay in the page, hidden.
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * Playwright applies exact to plain strings; a regular expression such as FAILED decides for
 * itself how much it matches.
 */
const words = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
const group = (page: Page, name: string | RegExp) =>
  page.getByTestId('groupOccupancyDetailCard').filter({ hasText: name, visible: true });
const field = (page: Page) => page.getByPlaceholder('Search for subjects').filter({ visible: true });

const FAILED = /^This service is not available/;

async function openFromMenu(page: Page) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button(page, 'Group occupancy').first().click();
}

async function choose(page: Page, selector: string, option: string) {
  await words(page, selector).click();
  const modal = page.getByTestId('ScreenModal').filter({ visible: true });
  await modal.getByText(option, { exact: true }).click();
  // Waiting for the modal to close keeps the next call from finding the old one still open.
  await expect(modal).toBeHidden();
}

async function scrollTo(page: Page, name: string) {
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    // The short move up matters when the list already stands at its end: a turn down alone would
    // then move nothing, and a page that had failed would not be asked for again.
    await page.mouse.wheel(0, -300);
    await page.mouse.wheel(0, 2000);
    await expect(group(page, name).first()).toBeInViewport({ timeout: 300 });
  }).toPass();
}

test('a manager goes from the home screen to the fullest groups, narrows them and cleans the filters', async ({
  openAs,
  university,
}) => {
  const page = await openAs('irene.campos');
  await words(page, '> 90%').click();
  await expect(group(page, 'Chemistry').first()).toContainText('99 enrolled');
  await expect(group(page, 'Cell biology')).toHaveCount(1);

  await button(page, 'filter search').click();
  await choose(page, 'Study plan', "Bachelor's Degree in Biology");
  // A chosen plan goes with the centre, also when the plans of the other one can't be had.
  await university.faults([{ path: '/ac/programs/accessibleprogram', kind: 'error' }]);
  await choose(page, 'Center', 'School of Engineering');
  // The plans of the new centre can't be read, yet the plan of the old one must go, since it would
  // not belong to the chosen centre.
  await expect(words(page, FAILED)).toBeVisible();
  await expect(words(page, "Bachelor's Degree in Biology")).toBeHidden();
  await university.faults([]);
  await choose(page, 'Study level', 'Degree');
  await choose(page, 'Study plan', "Bachelor's Degree in Civil Engineering");
  await button(page, 'Apply filters').click();
  // The range came from the card on the home screen and must survive a visit to the filters that
  // didn't touch it.
  await expect(words(page, '90% - 100%')).toBeVisible();
  await expect(group(page, /Surveying|Bridges|Calculus/).first()).toBeVisible();
  await expect(group(page, 'Chemistry')).toHaveCount(0);

  // The cards of the home screen count all groups, and lead to them.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await words(page, '> 90%').click();
  await expect(group(page, 'Chemistry').first()).toBeVisible();
  await button(page, 'filter search').click();
  await button(page, 'Clean').click();
  await button(page, 'Apply filters').click();
  // Cleaning also widens the range, from 90% - 100% to 0% - 100%.
  await expect(words(page, '0% - 100%')).toBeVisible();
  await scrollTo(page, 'Statistics');
  // The results have taken the place of those before.
  await page.mouse.wheel(0, -20000);
  await button(page, 'back').click();
  await expect(page.getByTestId('GroupOccupancy').filter({ visible: true })).toBeVisible();
});

test('subjects are searched from the summary, whatever ends the editing', async ({ openAs, context }) => {
  const page = await openAs('irene.campos');
  await openFromMenu(page);
  await field(page).fill('calculus');
  await page.keyboard.press('Enter');
  await expect(group(page, 'Calculus').first()).toBeVisible();
  await expect(group(page, 'Cell biology')).toHaveCount(0);
  await button(page, 'back').click();

  // Left as it was, the search opens nothing; submitted, it does.
  await field(page).click();
  // The press takes the focus from the field, but the text is still "calculus", so the summary
  // stays open and shows its cards for the year before.
  await words(page, academicYear(-1)).click();
  await expect(words(page, '< 10%')).toBeVisible();
  await field(page).press('Enter');
  await expect(group(page, 'Calculus').first()).toBeVisible();
  await button(page, 'back').click();

  // The press that ends the editing counts, and takes the text along. On a phone it leaves the field its focus.
  await field(page).fill('bot');
  // dispatchEvent sends a bare click, without the mouse press that would take the focus away. The
  // text "bot" must therefore be picked up by the click itself, not when the field loses its
  // focus.
  await words(page, 'View all groups').dispatchEvent('click');
  await expect(words(page, '0% - 100%')).toBeVisible();
  await expect(group(page, 'Botany').first()).toBeVisible();
  await expect(group(page, 'Calculus')).toHaveCount(0);
  await button(page, 'back').click();
  await expect(field(page)).toHaveValue('bot');
  await words(page, '= 100%').click();
  // "Cell biology" doesn't contain "bot", so this card leads to the full groups without the text
  // that stands in the field.
  await expect(group(page, 'Cell biology').first()).toBeVisible();
  await button(page, 'back').click();
  await field(page).fill('surveying');
  await button(page, 'filter search').click();
  // The text was never submitted, yet the filter screen must take it over into its own field.
  await expect(page.getByPlaceholder('Subject', { exact: true }).filter({ visible: true })).toHaveValue('surveying');
  await button(page, 'back').click();
  await expect(words(page, '< 10%')).toBeVisible();

  // Opened anew it begins with all groups of the latest period.
  await openFromMenu(page);
  await expect(field(page)).toHaveValue('');
  await words(page, academicYear(-2)).click();
  await words(page, 'View all groups').click();
  await expect(words(page, 'No groups found')).toBeVisible();

  // The numbers of that period don't stand on the home screen, which is about the latest.
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  // The whole text is compared, so no figure left from the other period may stand beside the
  // message.
  await expect(page.getByTestId('GroupOccupancy')).toHaveText('Limited or no connection');
});

test('failures and lost connections are told, and over when one comes back', async ({
  openAs,
  university,
  context,
}) => {
  const path = '/ac/planning';
  await university.faults([{ path, kind: 'error' }]);
  const page = await openAs('irene.campos');
  await expect(words(page, FAILED).first()).toBeVisible();
  await openFromMenu(page);
  await expect(words(page, FAILED)).toBeVisible();
  // The fault now covers the summary alone, where the first one covered every path under
  // /ac/planning.
  await university.faults([{ path: '/ac/planning/groupoccupationssummary', kind: 'error' }]);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  // Without their numbers the cards still lead to the groups.
  await expect(words(page, FAILED)).toBeVisible();
  await university.faults([{ path: '/ac/planning/groupoccupations', kind: 'shape' }]);
  await words(page, '= 100%').click();
  await expect(words(page, FAILED)).toBeVisible();

  await university.faults([]);
  await words(page, academicYear(-1)).click();
  await expect(group(page, 'Cell biology').first()).toBeVisible();
  await context.setOffline(true);
  await words(page, academicYear()).click();
  await expect(words(page, /^You are offline/)).toBeVisible();
  // The cards of the former period must not remain under the message, as they would seem to belong
  // to the chosen one.
  await expect(group(page, '')).toHaveCount(0);
  await context.setOffline(false);
  await expect(group(page, 'Cell biology').first()).toBeVisible();

  await university.faults([{ path, kind: 'error' }]);
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await page.mouse.wheel(0, 3000);
  // Makes sure that the further page was really asked for and refused. Until a call is recorded,
  // at(-1) gives undefined, and the poll simply tries again.
  await expect.poll(async () => (await university.calls()).at(-1)?.status).toBe(500);
  // Unlike a failed first page, a failed later one leaves the loaded cards in place. They need to
  // be attached, not in view.
  await expect(group(page, '').first()).toBeAttached();
  await university.faults([]);
  await scrollTo(page, 'Statistics');
});
