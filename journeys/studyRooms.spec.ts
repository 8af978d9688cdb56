/*
 * Follows a student who looks for a place in a reading room: details, favourites, the filter by
 * town and name, and the numbers of free places. The list has to be fresh at each visit, so the
 * tests compare numbers before and after, and expect a message instead of old rooms when the call
 * cannot be answered. Favourites, by contrast, have to outlast a reload.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const room = (page: Page, name: string) => page.getByTestId('studyRoom').filter({ hasText: name, visible: true });
const first = (page: Page) => page.getByTestId('studyRoom').filter({ visible: true }).first();
/**
 * Takes the number at the start of the card's text: "14 free" would give 14. A text that starts
 * otherwise gives NaN, which fails the comparison below.
 */
const freePlaces = async (page: Page, name: string) => Number.parseInt(await room(page, name).innerText(), 10);

test('someone looks for a free reading room, and finds new numbers on their return', async ({
  openAs,
  context,
  university,
}) => {
  const page = await openAs('laia.serra');
  const open = () => openEntry(page, 'Campus life', 'Study rooms');
  await open();
  await expect(room(page, 'Sala de la Salud')).toContainText('CLOSED');
  await room(page, 'Sala del Faro')
    .getByRole('button', { name: /^Detail/ })
    .click();
  await expect(room(page, 'Sala del Faro')).toContainText('Seats');
  await expect(room(page, 'Sala del Faro')).toContainText('0%');
  await room(page, 'Sala de Letras').getByRole('checkbox', { name: 'Favourite' }).click();
  // Marking a favourite moves its room to the front of the list.
  await expect(first(page)).toContainText('Sala de Letras');

  await page.getByRole('button', { name: 'Montealba', exact: true }).click();
  await expect(room(page, 'Sala del Faro')).toBeHidden();
  // Written in capitals on purpose: the search has to find "Sala Central" whatever the case.
  await page.getByPlaceholder('Search by name').fill('CENTRAL');
  await page.keyboard.press('Enter');
  await expect(room(page, 'Sala de Letras')).toBeHidden();
  const before = await freePlaces(page, 'Sala Central');
  await room(page, 'Sala Central').getByText('Sala Central').click();
  await expect(page.getByRole('heading', { name: 'Main library' })).toBeVisible();
  await page.goBack();
  // The number must have fallen on the return, which a list kept from before could not show. It is
  // polled because the old number may stand until the answer arrives.
  await expect.poll(() => freePlaces(page, 'Sala Central')).toBeLessThan(before);

  // Numbers of a while ago would send people to a full room.
  await context.setOffline(true);
  await open();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  await expect(room(page, 'Sala Central')).toBeVisible();

  await university.faults([{ path: '/general/library', kind: 'hang' }]);
  await open();
  // While the answer is outstanding the filters are usable, but no room from the earlier visit may
  // appear.
  await expect(page.getByRole('button', { name: 'All', exact: true })).toBeVisible();
  await expect(first(page)).toBeHidden();
  await university.faults([{ path: '/general/library', kind: 'error' }]);
  await open();
  await expect(page.getByText(/^This service is not available at/).filter({ visible: true })).toBeVisible();
  await university.faults([]);
  await page.reload();
  await open();
  await expect(first(page)).toContainText('Sala de Letras');
  // Taking the mark away gives the first place back to another room, so the order follows the
  // favourites in both directions.
  await first(page).getByRole('checkbox', { name: 'Favourite' }).click();
  await expect(first(page)).toContainText('Sala Central');
});
