/*
 * Follows one traveller through the service trips: a ticket is attached, read back and deleted,
 * then the trip itself goes, and a second test meets trips that cannot be had or deleted. The
 * locators at the top count just what is in sight, so a match on a screen kept in the background
 * neither passes nor blocks a step. Failures are switched on through `university.faults` and taken
 * back with an empty list before the same request is expected to succeed.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, holdChanges, test } from './support';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
/**
 * hasText looks for a part of the card's text, whatever its case, so a name is enough to pick a
 * card.
 */
const trip = (page: Page, name: string) =>
  page.getByTestId('ServiceCommissionsCard').filter({ hasText: name, visible: true });
const file = (page: Page, name: string) => page.getByTestId('FileCard').filter({ hasText: name, visible: true });

async function openTrips(page: Page) {
  await tab(page, 'Services').click();
  await button(page, 'Service commissions').click();
}

async function pickFile(page: Page) {
  // The wait begins before the click and is awaited after it. Awaited first it would block the
  // click, and begun later it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('UploadModal').getByRole('button').first().click();
  await (await chooser).setFiles({ name: 'ticket.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
}

test('a ticket is attached at the second try, opened and deleted, and then the trip is deleted', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  await openTrips(page);
  // Text of neighbouring elements is joined without a space, hence "Gaviota1".
  await expect(trip(page, 'Course on restoring maps')).toContainText('Isla Gaviota1 intermediate destination');
  await trip(page, 'Science book fair').getByText('Upload file').click();
  // A locator is looked up anew at each use, so this one also serves the dialogs opened later for
  // other trips.
  const description = page.getByTestId('UploadModal').getByRole('textbox');
  await description.fill('Train ticket');
  // The delay leaves time to reach the Home tab before the refusal arrives.
  await university.faults([{ path: '/ec/commissions/documentcommissions', kind: 'error', ms: 1000 }]);
  await pickFile(page);
  // Whoever left the trips before it failed finds the description as it was, and only for this trip.
  await tab(page, 'Home').click();
  await expect(shown(page, 'Update data error')).toBeVisible();
  await university.faults([]);
  await openTrips(page);
  // One that is in sight without scrolling: the first trip would leave the list.
  await trip(page, 'Visit to the libraries').getByText('Upload file').click();
  await expect(description).toHaveValue('');
  await page.keyboard.press('Escape');
  await trip(page, 'Science book fair').getByText('Upload file').click();
  await expect(description).toHaveValue('Train ticket');
  await pickFile(page);
  await expect(shown(page, 'We have received the document')).toBeVisible();

  await shown(page, 'Science book fair').click();
  await tab(page, 'Documents').click();
  const download = page.waitForEvent('download');
  await file(page, 'Train ticket').getByRole('button', { name: 'Download' }).click();
  // The same bytes that pickFile sent must come back.
  expect(await readFile(await (await download).path(), 'utf8')).toBe('%PDF-1.4');
  await expect(file(page, 'Invitation').getByRole('button', { name: 'Delete' })).toBeHidden();
  await file(page, 'Train ticket').getByRole('button', { name: 'Delete' }).click();
  await button(page, 'yes').click();
  await expect(file(page, 'Train ticket')).toBeHidden();
  // toBeHidden also holds on an empty screen. That the invitation is still there shows that one
  // file went and not the list.
  await expect(file(page, 'Invitation')).toBeVisible();

  await tab(page, 'Travels').click();
  // Set up before the deletion is asked for, so that its request is held until `answer` is called.
  const answer = await holdChanges(page, '/ec/commissions/servicecommissions');
  await button(page, 'Delete commission').click();
  // After "no" the page has to offer the deletion again, or the next click finds no button.
  await button(page, 'no').click();
  await button(page, 'Delete commission').click();
  await button(page, 'yes').click();
  // The list tells that it is gone.
  await answer('lost');
  // Another trip is awaited first: without it, the next check would pass on a list that hasn't
  // loaded.
  await expect(trip(page, 'Course on restoring maps')).toBeVisible();
  await expect(trip(page, 'Science book fair')).toBeHidden();
  // The deleted trip isn't on the way back.
  await page.goBack();
  await expect(button(page, 'Service commissions')).toBeVisible();
});

test('a trip that cannot be had or deleted says so, and the list stays as it was searched', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('tomas.herrero');
  await openTrips(page);
  await page.getByPlaceholder('Search...').fill('archive');
  await page.keyboard.press('Enter');
  await expect(trip(page, 'Science book fair')).toBeHidden();
  // Proves that the search left a result, and didn't just empty the list.
  await expect(trip(page, 'Archive conference')).toBeVisible();
  await university.faults([{ path: '/ec/commissions', kind: 'garbage' }]);
  await shown(page, 'Archive conference').click();
  await expect(shown(page, /^This service is not available/)).toBeVisible();
  await page.goBack();
  await context.setOffline(true);
  await shown(page, 'Archive conference').click();
  await expect(shown(page, /^You are offline/)).toBeVisible();
  // Cleared while still offline, since the request made on reconnecting would otherwise get the
  // garbage answer.
  await university.faults([]);
  // The page asks by itself.
  await context.setOffline(false);

  await button(page, 'Delete commission').click();
  await button(page, 'yes').click();
  // The refused deletion leaves the trip open, so its Documents tab can still be visited.
  await expect(shown(page, /^The tickets have been paid for/)).toBeVisible();
  await tab(page, 'Documents').click();
  await expect(shown(page, 'No data found')).toBeVisible();
  await expect(button(page, 'Upload file')).toBeVisible();
  await page.goBack();
  // Both checks together show that the search for "archive" still applies after the way back.
  await expect(trip(page, 'Archive conference')).toBeVisible();
  await expect(trip(page, 'Science book fair')).toBeHidden();
});
