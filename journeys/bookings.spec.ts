/*
 * Searches for rooms as a student, a teacher and another user, and checks the results, the filters
 * and the messages on failure. Steps follow the screens: days and hours first, then the search or
 * its advanced form, then the list with its order and filter. Coming back matters as much as going
 * forward, because several searches can be open one behind another and each has to keep its own
 * values. The last test replaces one sandbox fault with the next to reach each failure in turn.
 */
import type { Page } from '@playwright/test';
import dayjs from '../App/core/dayjs';
import { button, choose, chooseDays, chooseHours, openBookings, text } from './roomSteps';
import { expect, test } from './support';

const RESERVATIONS = '/ac2/spacereservations';
const FAILED = /^This service is not available/;

const rooms = (page: Page) => page.getByTestId('bookingCardSearch').filter({ visible: true });
/**
 * The accessible name goes on with a summary of the chosen values, so only its beginning is
 * matched. Requiring aria-expanded leaves out other buttons that begin with the same words.
 */
const section = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) }).and(page.locator('[aria-expanded]'));

/**
 * Days are taken from the current month, and the tests stay within 1 to 28, which every month has.
 */
const dayOfMonth = (day: number) => dayjs(new Date()).date(day);

test('a student finds no room at night, and all pages of them by their size in the morning', async ({
  openAs,
  university,
}) => {
  const page = await openAs('laia.serra');
  await openBookings(page);
  await expect(text(page, 'Campus Cerro Alto')).toBeVisible();
  // Opening the form may ask for these three lists and nothing else, each of them once. The calls
  // are sorted because their order of arrival does not matter.
  const asked = (await university.calls()).map(({ path }) => path).filter((path) => path.startsWith('/ac2'));
  expect(asked.sort()).toEqual([`${RESERVATIONS}/hourlist`, `${RESERVATIONS}/minutelist`, '/ac2/utilities/campuslist']);

  await chooseDays(page, dayOfMonth(10), dayOfMonth(12));
  await chooseHours(page, '20:30', '22:00');
  await text(page, 'Search').click();
  await expect(text(page, 'No data found')).toBeVisible();
  await expect(text(page, '0 Spaces')).toBeVisible();

  await button(page, 'back').click();
  // Only the hours are chosen again; the days from the first search are still in the form.
  await chooseHours(page, '9:00', '11:30');
  await text(page, 'Search').click();
  await expect(text(page, '13 Spaces')).toBeVisible();
  await expect(rooms(page).first()).toContainText('Ada computer room');
  await text(page, 'Order').click();
  await text(page, 'Capacity: maximum to minimum').click();
  await expect(rooms(page).first()).toContainText('120 People');
  const last = rooms(page).filter({ hasText: 'Aquarium seminar room' });
  // Further rooms are loaded as the end of the list comes into view, so scrolling to the current
  // last card is repeated until the room sought is there.
  await expect(async () => {
    await rooms(page).last().scrollIntoViewIfNeeded();
    await expect(last).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(last).toContainText('Laboratory building');

  // Another search that has begun since takes nothing from this one.
  await openBookings(page);
  await expect(text(page, '* From')).toBeVisible();
  // Steps back until the earlier results appear, however many pages lie between. Its hours must
  // still be those of the first search.
  await expect(async () => {
    await page.goBack();
    await expect(text(page, '9:00 - 11:30')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(rooms(page).first()).toBeVisible();
});

test('a teacher finds the filters of the search again behind its rooms, and cleans them', async ({ openAs }) => {
  const page = await openAs('elena.rios');
  await openBookings(page);
  await chooseDays(page, dayOfMonth(1), dayOfMonth(28));
  await chooseHours(page, '9:00', '11:00');
  await expect(page.getByTestId('filtersDot')).toHaveCount(0);
  await button(page, 'Advanced search').click();

  await section(page, 'Date and time').click();
  await button(page, 'Saturday').click();
  await section(page, 'Capacity').click();
  const [minimum, maximum] = ['Minimum', 'Maximum'].map((name) => page.getByLabel(name, { exact: true }));
  // Optional chaining is needed because elements taken from a mapped array may be undefined to the
  // type checker. A minimum of 50 against a maximum of 40 brings the message once the field is
  // left, and 20 then makes the range valid.
  await minimum?.fill('50');
  await maximum?.fill('40');
  await maximum?.blur();
  await expect(text(page, 'The minimum number of people exceeds the maximum')).toBeVisible();
  await minimum?.fill('20');
  await section(page, 'Place Characteristics').click();
  await choose(page, 'Characteristics', 'Step-free access');
  await choose(page, 'Characteristics', 'Sea view');
  // Pressing the minus of a chosen characteristic takes it out again, so the search runs with
  // step-free access alone.
  await button(page, 'Sea view −').click();
  await text(page, 'Search').click();
  await expect(text(page, '3 Spaces')).toBeVisible();
  await expect(page.getByText('01/', { exact: false }).filter({ visible: true })).toContainText('(S)');

  await button(page, 'Filter').click();
  await expect(section(page, 'Date and time')).toContainText('9:00 | 11:00');
  await expect(section(page, 'Capacity')).toContainText('Minimum: 20 | Maximum: 40');
  await section(page, 'Place Characteristics').click();
  // The button for removing is there even when the characteristic is not chosen, but disabled.
  // This shows that the removal was carried over to the filter page.
  await expect(button(page, 'Sea view −')).toBeDisabled();
  await section(page, 'Date and time').click();
  await expect(button(page, 'Saturday')).toHaveAttribute('aria-pressed', 'true');
  await page.getByTestId('CleanFiltersSection').getByText('Clean').click();
  await expect(section(page, 'Date and time')).not.toContainText('9:00');
  await expect(section(page, 'Capacity')).not.toContainText('20');
  await expect(section(page, 'Place Characteristics')).not.toContainText('Sea view');

  // Cleaning must also reach the search form behind the results, not just the filter page.
  await button(page, 'back').click();
  await expect(text(page, '* From')).toBeVisible();
  await expect(page.getByTestId('filtersDot')).toHaveCount(0);
});

test('an advanced search that one comes back to asks for what it shows', async ({ openAs }) => {
  const page = await openAs('elena.rios');
  await openBookings(page);
  await chooseDays(page, dayOfMonth(10), dayOfMonth(12));
  await chooseHours(page, '9:00', '11:30');
  await button(page, 'Advanced search').click();
  await section(page, 'Capacity').click();
  const minimum = page.getByLabel('Minimum', { exact: true });
  await minimum.fill('100');
  // Leaves the unfinished search and opens a second one on top, which must not overwrite the
  // minimum of 100.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await openBookings(page);
  await expect(text(page, '* From')).toBeVisible();
  await expect(async () => {
    await page.goBack();
    await expect(minimum).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(minimum).toHaveValue('100');
  await button(page, 'Search').click();
  // An array makes toHaveText compare the number of cards as well, so exactly one room may be
  // listed.
  await expect(rooms(page)).toHaveText([/Classroom 0\.1/]);
});

test('an overtaken search is never seen, and whatever fails is told where it is missed', async ({
  openAs,
  university,
}) => {
  const page = await openAs('irene.campos');
  // The campuses come at the second opening, and the hours at the third.
  for (const path of ['/ac2', `${RESERVATIONS}/minutelist`]) {
    await university.faults([{ path, kind: 'error' }]);
    await openBookings(page);
    await expect(page.getByText(FAILED)).toBeVisible();
    // Without its lists the form cannot be filled in, so no search is offered.
    await expect(text(page, 'Search')).toHaveCount(0);
  }
  await university.faults([{ path: `${RESERVATIONS}/spacelist`, kind: 'shape' }]);
  await openBookings(page);
  await chooseDays(page, dayOfMonth(10), dayOfMonth(10));
  await chooseHours(page, '9:00', '11:30');
  await text(page, 'Space').click();
  // The failure is looked for inside the modal, since that is where the list of spaces is missing.
  await expect(page.getByTestId('ScreenModal').getByText(FAILED)).toBeVisible();
  await page.getByTestId('ScreenModal').getByRole('button', { name: 'back' }).click();

  await university.faults([{ path: `${RESERVATIONS}/searchresult`, kind: 'garbage' }]);
  await text(page, 'Search').click();
  await expect(page.getByText(FAILED)).toBeVisible();

  await university.faults([{ path: `${RESERVATIONS}/searchresult`, kind: 'slow' }]);
  // Set up before the order is chosen, and awaited before the faults are lifted. The slow request
  // is then certainly under way when the next one is sent without delay.
  const slow = page.waitForRequest(/searchresult/);
  await text(page, 'Order').click();
  await text(page, 'Name: Z to A').click();
  const overtaken = await slow;
  await university.faults([]);
  await text(page, 'Order').click();
  await text(page, 'Capacity: maximum to minimum').click();
  await expect(rooms(page).first()).toContainText('Classroom 0.1');
  // Waits until the slow request has come to its end, then looks again. Without this the check
  // would pass before the older answer had a chance to replace the newer list.
  await overtaken.response();
  await expect(rooms(page).first()).toContainText('Classroom 0.1');
});
