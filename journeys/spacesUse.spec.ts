/*
 * Drives the screens for occupying a workplace: search by code, the lists of occupied and
 * available spaces, the scanner, and the messages shown when a call fails. The helpers look at
 * visible elements alone, and the journeys depend on going back between steps, since each search
 * starts from a screen with the "Select space" button.
 */
import type { Page } from '@playwright/test';
import { expect, type Fault, test } from './support';

const FAILED = /This service is not available at this time/;

const cards = (page: Page) => page.getByTestId('SpaceCard').filter({ visible: true });
/**
 * Several cards may carry a button of the same name, so the first visible one is pressed.
 * Playwright ignores exact when the name is a regular expression, which lets /^Occupied/ match a
 * label that goes on after that word.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function find(page: Page, text: string) {
  await press(page, 'Select space');
  const field = page.getByPlaceholder('Enter code or name').filter({ visible: true });
  await field.fill(text);
  await field.press('Enter');
}

test('a workplace is found by its code or name', async ({ openAs, university, context }) => {
  const page = await openAs('irene.campos');
  await press(page, 'Use of spaces');
  await expect(shown(page, 'You currently do not occupy any space')).toBeVisible();
  // PT-1 is the beginning of PT-111 and PT-112, yet it must find nothing: a part of a code is not
  // enough.
  await find(page, 'PT-1');
  await expect(shown(page, 'No data found')).toBeVisible();
  await page.goBack();

  await find(page, 'PT-112');
  await press(page, 'Cancel');
  await expect(shown(page, 'You have cancelled the reservation')).toBeVisible();
  // The workplace is left, and its screen has stepped back.
  await expect(shown(page, 'My most used spaces')).toBeVisible();

  await find(page, 'PT-111');
  await press(page, 'Use');
  await expect(shown(page, 'The workstation is out of order')).toBeVisible();
  await expect(cards(page)).toContainText('Available for use');
  await page.goBack();
  await context.setOffline(true);
  await find(page, 'PT-105');
  await expect(shown(page, /^You are offline/)).toBeVisible();
  // A search without a connection must not leave a card of an earlier search standing under the
  // message.
  await expect(cards(page)).toHaveCount(0);
  await context.setOffline(false);
  await page.goBack();

  await press(page, /^Occupied/);
  await expect(shown(page, '3 of 18')).toBeVisible();
  // The three cards have to agree with the "3 of 18" above them. The search then narrows them to
  // one, and to none for an unknown name.
  await expect(cards(page)).toHaveCount(3);
  const search = page.getByPlaceholder('Search by name').filter({ visible: true });
  await search.fill('Avenue');
  await search.press('Enter');
  await expect(cards(page)).toHaveCount(1);
  await search.fill('nothing of the kind');
  await search.press('Enter');
  await expect(shown(page, 'No spaces')).toBeVisible();
  // Looks back over the recorded calls of the whole journey, so it has to stay at the end: none of
  // the steps above may have requested this path.
  expect((await university.calls()).filter(({ path }) => path.endsWith('/typesspace'))).toEqual([]);
});

test('without a camera the scanner leads to the settings', async ({ openAs }) => {
  const page = await openAs('tomas.herrero');
  await press(page, 'Scan QR of a space');
  await press(page, 'Settings');
  await expect
    .poll(() => page.evaluate(() => globalThis.qumoCalls.map(({ name }) => name)))
    .toContain('openAppSettings');
});

test('whatever fails is told as a failure', async ({ openAs, university }) => {
  // Each call hands over a list with a single fault, which takes the place of the one before. That
  // is why "Use of spaces" opens normally once the fault has moved on to spaceaction.
  const fail = (path: string, kind: Fault['kind']) => university.faults([{ path: `/general/spaces/${path}`, kind }]);
  await fail('moreused', 'shape');
  const page = await openAs('tomas.herrero');
  await expect(page.getByTestId('SpacesUse')).toContainText(FAILED);
  await fail('occupiedspaces', 'garbage');
  await press(page, 'Use of spaces');
  await expect(shown(page, FAILED)).toBeVisible();
  await fail('spaceaction', 'refuse');
  await page.goBack();
  await press(page, 'Use of spaces');
  await press(page, /^Use and clock in/);
  await expect(shown(page, 'Update data error')).toBeVisible();
  await expect(shown(page, 'My most used spaces')).toBeVisible();

  await fail('typesspace', 'error');
  await press(page, /^Available/);
  // This failure must not cost the user the list: the spaces still come, just without
  // "Workstations".
  await expect(cards(page).first()).toContainText('PT-101');
  await expect(shown(page, 'Workstations')).toBeHidden();
  await page.goBack();
  await fail('obtainspace', 'error');
  await press(page, /^Available/);
  await expect(shown(page, FAILED)).toBeVisible();
  await page.goBack();
  // The same fault is still set, so the search by code meets it as the list of available spaces
  // did.
  await find(page, 'PT-101');
  await expect(shown(page, FAILED)).toBeVisible();
});
