/*
 * Follows people over the campus map: by category and search, from an event, and from the lists of
 * restaurants and contacts. A press on a pin opens a sheet with the details of the place, and much
 * of what is checked is how map, sheet and search field behave together when screens are left and
 * opened again. Faults on single paths show which part of the details may be missing. The camera
 * can't be read from the page's elements, so it is taken from the calls recorded in qumoCalls.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

/**
 * The names must match exactly, because 'Map' is also the beginning of 'Map location' and 'Map
 * Details'.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** A place on the map is a button with its name. */
const pin = (page: Page, name: string) => page.getByTestId('campusMap').getByRole('button', { name, exact: true });
const sheet = (page: Page) => page.getByTestId('MapModal');
const toast = (page: Page) => page.getByText(/^This service is not available/);

/**
 * Opens the map anew from the services, with an empty search. Going back to a map left open keeps
 * the search instead.
 */
async function openMap(page: Page) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await button(page, 'Map').first().click();
}

/** Where the camera came to rest, to about a hundred metres. */
const camera = (page: Page) =>
  page.evaluate(() => {
    const move = JSON.stringify(qumoCalls.filter(({ name }) => name === 'moveCamera').at(-1)?.args[0]);
    // Cuts the decimals off after the third and doesn't round: 41.6419 becomes 41.641, and 2.7399
    // becomes 2.739.
    return move.replace(/(\.\d{3})\d+/g, '$1');
  });

/** The sheet leaves the place in sight. */
async function expectAboveSheet(page: Page, name: string) {
  // Map and sheet may still be moving, so both are measured again until the comparison holds.
  await expect(async () => {
    const place = await pin(page, name).boundingBox();
    // Without a dialog the top counts as 0, and no place can be both below and above 0. A missing
    // sheet therefore fails the attempt instead of passing it.
    const top = (await page.getByRole('dialog').boundingBox())?.y ?? 0;
    expect(place?.y).toBeGreaterThan(0);
    expect(place?.y).toBeLessThan(top);
  }).toPass();
}

test('places are found by category and search, and one leads to its notices and back', async ({
  openAs,
  university,
}) => {
  const page = await openAs('laia.serra');
  await openMap(page);
  await expect(pin(page, 'Faculty of Sciences')).toBeVisible();
  // The browser refuses the position.
  await expect(button(page, 'Map location')).toBeHidden();

  await button(page, 'Libraries').click();
  await expect(pin(page, 'Faculty of Sciences')).toBeHidden();
  await university.faults([{ path: '/cms/map', kind: 'error' }]);
  await button(page, 'Installations').click();
  await expect(toast(page)).toBeVisible();
  await university.faults([]);
  // The accent is there on purpose: the search has to find 'Main library' in spite of it.
  await page.getByPlaceholder('Advanced search').fill('Líbrary');
  await expect(pin(page, 'Main library')).toBeVisible();
  await expect(pin(page, 'Great hall')).toBeHidden();

  await university.faults([{ path: '/cms/library', kind: 'error' }]);
  await pin(page, 'Main library').click();
  await expect(toast(page)).toBeVisible();
  // Only the accessibility data fails now, so the sheet has to open with the rest and leave out
  // the ramp.
  await university.faults([{ path: '/cms/accessibility', kind: 'error' }]);
  await pin(page, 'Main library').focus();
  await page.keyboard.press('Enter');
  await expect(sheet(page).getByText(/^Five floors/)).toBeVisible();
  await expect(sheet(page).getByText(/has a ramp/)).toBeHidden();
  await university.faults([]);
  // The map goes on working beside the sheet.
  await expectAboveSheet(page, 'Main library');
  await pin(page, 'Humanities library').click();
  await expect(sheet(page).getByText('Humanities library')).toBeVisible();
  // The ramp was missing when this sheet was first opened. It has to appear now, so the earlier
  // failure must not have been kept.
  await pin(page, 'Main library').click();
  await sheet(page)
    .getByText(/has a ramp/)
    .click();
  await sheet(page).getByText('View building').click();
  await expect(sheet(page).getByText(/^Five floors/)).toBeVisible();

  // A press on a free spot of the map closes the sheet but leaves the search as it was.
  await page.getByTestId('campusMap').click({ position: { x: 300, y: 40 } });
  await expect(sheet(page)).toBeHidden();
  await expect(page.getByPlaceholder('Advanced search')).toHaveValue('Líbrary');
  // After turning to landscape, both places found must still lie within the smaller height.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(pin(page, 'Main library')).toBeInViewport();
  await expect(pin(page, 'Humanities library')).toBeInViewport();

  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.goBack();
  await expect(page.getByPlaceholder('Advanced search')).toHaveValue('Líbrary');
  await openMap(page);
  await expect(pin(page, 'Faculty of Sciences')).toBeVisible();
  await expect(page.getByPlaceholder('Advanced search')).toHaveValue('');
});

test.describe('with the position', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 41.6419, longitude: 2.7399 } });

  test('the Wi-Fi zones lie over the map, with what there is to know about them', async ({ openAs }) => {
    const page = await openAs('laia.serra');
    await openMap(page);
    await expect(pin(page, 'Main library')).toBeVisible();
    await button(page, 'Map Details').click();
    await button(page, 'Wi-Fi zones').click();
    await expect(button(page, 'Wi-Fi zones')).toHaveAttribute('aria-pressed', 'true');
    await page.keyboard.press('Escape');
    await page.getByText('View connectivity information').click();
    await expect(sheet(page).getByText('montealba-visits')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(sheet(page)).toBeHidden();

    await button(page, 'Map location').click();
    // The camera moves some time after the press, hence the polling. The comparison is one of
    // text, so the order of the properties counts too.
    await expect.poll(() => camera(page)).toBe('{"latitude":41.641,"longitude":2.739,"zoom":15}');
  });
});

test('an event leads to its place on the map, and the map back to the event', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  const fair = 'Second-hand book fair';
  await button(page, 'Events').first().click();
  await button(page, 'Next week').click();
  await page.getByTestId('flatList').getByText(fair).click();
  await button(page, 'View on map').click();
  await expect(sheet(page).getByText(fair)).toBeVisible();
  // Coming from an event, the map doesn't show the usual places.
  await expect(pin(page, 'Main library')).toBeHidden();
  await expectAboveSheet(page, fair);

  await sheet(page).getByText('See event details').click();
  await expect(sheet(page)).toBeHidden();
  await expect(button(page, 'Share')).toBeVisible();
  await page.goBack();
  await expect(sheet(page).getByText(fair)).toBeVisible();
  await page.keyboard.press('Escape');
  // Opened in the ordinary way, the map must have kept nothing of the event: the usual places are
  // back and no sheet is open.
  await openMap(page);
  await expect(pin(page, 'Main library')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
});

test('contacts and restaurants are found on the map, and their lists again after it', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  for (const list of ['Restaurants', 'Directory']) {
    await openEntry(page, 'Campus life', list);
    const cards = page.getByTestId('contact').filter({ visible: true });
    // The pattern accepts both wordings of the button, so the same steps serve both lists.
    const onMap = cards.getByRole('button', { name: /^(Map|View on map)/ });
    await onMap.first().click();
    await expect(sheet(page).getByRole('heading').first()).not.toBeEmpty();
    await page.getByTestId('mapHeader').getByRole('button', { name: 'back' }).click();
    await expect(sheet(page)).toBeHidden();
    await expect(cards.first()).toBeVisible();
  }
});
