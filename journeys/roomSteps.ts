/*
 * Steps for filling in a booking: opening its screen, choosing days in a calendar and choosing
 * options from a searchable list. The button and text finders match whole names and pass over
 * hidden elements. chooseDays and chooseHours run the step for one field twice, and that step ends
 * only when its dialog is gone, so the second field is not clicked while the first dialog still
 * covers it.
 */
import type { Page } from '@playwright/test';
import dayjs, { type Dayjs } from '../App/core/dayjs';
import { expect, openEntry } from './support';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
export const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter({ visible: true });

export const openBookings = (page: Page) => openEntry(page, 'Campus life', 'Bookings');

/** A day that has not passed in any time zone. */
export const dayAhead = (days: number) => dayjs(new Date()).add(days + 1, 'day');

/** Takes the months one after another, as people do. */
export async function chooseDay(page: Page, field: string, day: Dayjs) {
  // One more word with a comma may stand before the weekday: "Monday 5 May 2025" and "Today,
  // Monday 5 May 2025" both match.
  const chosen = button(page, new RegExp(`^(\\S+, )?\\S+ ${day.format('D MMMM YYYY')}$`));
  const month = button(page, day.format('MMMM YYYY'));
  await button(page, new RegExp(`^Selector of ${field}\\.`)).click();
  // isVisible answers at once, so without this wait the month button could be missed while the
  // calendar is still opening.
  await expect(chosen.or(month).first()).toBeVisible();
  if (await month.isVisible()) await month.click();
  await chosen.click();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Confirm')).toHaveCount(0);
}

export async function chooseDays(page: Page, from: Dayjs, to: Dayjs) {
  await chooseDay(page, 'From', from);
  await chooseDay(page, 'To', to);
}

export async function choose(page: Page, field: string, option: string) {
  const options = page.getByTestId('ScreenModal');
  await page
    .getByTestId('card')
    .filter({ visible: true, hasText: new RegExp(`^(\\* )?${field}`) })
    .click();
  // A long list renders only what is on show.
  await options.getByRole('searchbox').fill(option);
  await options.getByRole('button', { name: option, exact: true }).click();
  await expect(options).toHaveCount(0);
}

export async function chooseHours(page: Page, start: string, end: string) {
  await choose(page, 'Start time', start);
  await choose(page, 'End hour', end);
}
