/*
 * Follows students and a teacher through the timetable: its daily and weekly views, one group's
 * classes, the roll call and the files of the plans. Classes are found by subject through card,
 * and days by the full date that spoken gives. Failures and delays are set with university.faults,
 * and a test clears them with an empty list when it needs good answers again. Where a test needs
 * data of its own, page.route changes the real answer on its way to the page.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { day } from '../sandbox/content';
import { expect, openEntry, test } from './support';

// Screens that one has come from stay in the page, hidden.
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const card = (page: Page, subject: string) =>
  page.getByTestId('agendaCard').filter({ hasText: subject, visible: true }).first();
const message = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

const AGENDA = '/ac/schedules/courseschedule';
const FAILED = /^This service is not available/;
const FREE = 'You have no events';
/**
 * Day buttons are named by the whole date, such as "Monday 5 May 2025", so a match can't fall on
 * the same day number of another month.
 */
const spoken = (date: ReturnType<typeof day>) => date.format('dddd D MMMM YYYY');

async function openTimetable(page: Page) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByTestId('menuSection').getByRole('button', { name: 'Timetable', exact: true }).click();
}

test("a student goes from today's classes to a week of next month", async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await expect(page.getByTestId('ScheduleWidget')).toContainText('09:00 - 10:30Classroom 2.3Genetics');
  await button(page, 'Timetable').click();
  await expect(card(page, 'Ecology')).toContainText('Jordi Prat Soler');
  // Its plan is found on a later page of the subjects.
  await expect(card(page, 'Zoology')).toContainText('Subject detail');
  // The wait starts before the click, as a download that begins at once would otherwise be missed.
  const download = page.waitForEvent('download');
  await button(page, /^Add:/).first().click();
  const entry = await readFile(await (await download).path(), 'utf8');
  // Nine o'clock in Madrid, in winter or in summer.
  expect(entry).toMatch(/DTSTART:\d{8}T0[78]0000Z[\s\S]*SUMMARY:Genetics[\s\S]*LOCATION:Classroom 2.3/);

  await button(page, spoken(day(7))).click();
  // Keeps the free day in the same Monday-to-Sunday week as day(7). When today is a Sunday, day(7)
  // is one too and day(8) would fall in the week after, so the Monday at day(1) is taken.
  const free = day(0).day() === 0 ? day(1) : day(8);
  await button(page, spoken(free)).click();
  await expect(message(page, FREE)).toBeVisible();

  // A day in the middle of the month exists in every month. From 31 January, adding a month gives
  // the end of February, and then the 15th is set.
  const chosen = free.add(1, 'month').date(15);
  // Weeks begin on Monday here, while day() counts from Sunday as 0. A Wednesday (3) gives 9 % 7,
  // so 2 days back; a Sunday (0) gives 6.
  const monday = chosen.subtract((chosen.day() + 6) % 7, 'day');
  await page.getByRole('tab', { name: 'Weekly' }).click();
  await button(page, chosen.format('MMMM YYYY')).click();
  await button(page, spoken(chosen)).click();
  await expect(page.getByRole('heading', { name: monday.format('dddd D') })).toBeVisible();
  await expect(page.getByText('Genetics').filter({ visible: true }).first()).toBeVisible();
  await page.getByTestId('agendaKnob').click();
  // The label has day numbers without a month, so a week from 28 April to 4 May reads "Week 28-4".
  await expect(page.getByText(`Week ${monday.date()}-${monday.add(6, 'day').date()}`)).toBeVisible();
});

test('a timetable that is left open overnight has the classes as they are by then', async ({
  openAs,
  university,
  page,
}) => {
  // Installed before the app opens, so that the timers it sets run on the clock that the test
  // moves.
  await page.clock.install();
  await openAs('laia.serra');
  await openTimetable(page);
  await expect(card(page, 'Zoology')).toBeVisible();
  let asked = 0;
  // Set up after the first timetable is on show, so asked counts just the requests that follow the
  // passing of the day.
  await page.route(`**${AGENDA}?*`, async (route) => {
    asked += 1;
    const response = await route.fetch();
    const json = await response.json();
    const inicio = day(1, '18:00').format('YYYY-MM-DDTHH:mm:ss');
    // A copy of a real item keeps the shape of the answer. The added class is tomorrow at 18:00
    // and has no end time.
    json.items.push({ ...json.items[0], inicio, fin: null, nombre_asignatura: 'Moved class' });
    await route.fulfill({ response, json });
  });
  await university.passDay(page);
  await expect(card(page, 'Moved class')).toBeVisible();
  // The new day must lead to one request, not to several.
  expect(asked).toBe(1);
});

test("one group's timetable leaves the whole one as it is, also when it comes late", async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await openTimetable(page);
  await expect(card(page, 'Zoology')).toBeVisible();
  await card(page, 'Ecology').getByText('Subject detail').click();
  const lectures = page.getByTestId('GroupCard').filter({ hasText: 'Group 1' });
  await lectures.getByText('Timetable').click();
  await expect(card(page, 'Ecology')).toBeVisible();
  await expect(card(page, 'Zoology')).toBeHidden();

  await page.goBack();
  // Holds the group's answer back for 1.5 seconds, so that the whole timetable is opened before it
  // comes.
  await university.faults([{ path: AGENDA, kind: 'slow', ms: 1500 }]);
  await lectures.getByText('Timetable').click();
  await openTimetable(page);
  await expect(card(page, 'Zoology')).toBeVisible();
  // Waits past the 1500 ms delay with some time to spare. The late answer has then had its chance
  // to replace the whole timetable, and Zoology must still be there.
  await page.waitForTimeout(1700);
  await expect(card(page, 'Zoology')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(card(page, 'Ecology')).toBeVisible();
  await expect(card(page, 'Zoology')).toBeHidden();
});

test('a teacher calls the roll of a class, and sees the buttons of those attended', async ({ openAs }) => {
  const page = await openAs('joana.mas');
  await openTimetable(page);
  await expect(card(page, 'Ecology')).toContainText('Subject detail');
  await expect(card(page, 'Genetics')).not.toContainText('Subject detail');
  await expect(card(page, 'Genetics')).not.toContainText('Elena');
  await card(page, 'Genetics').getByText('Roll call').click();
  await expect(page.getByText('Total attendance')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save' })).toBeVisible();

  // The group's days begin today.
  await page.goBack();
  await page.route('**/ac/teaching/attendancedate?*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.items[0].fecha_desde = day(0).toISOString();
    await route.fulfill({ response, json });
  });
  // Gives a weekday before today: a Wednesday leads to the Wednesday before, a Saturday to the
  // Monday and a Sunday to the Tuesday of the same week.
  const past = [0, 6].includes(day(0).day()) ? day(-5) : day(-7);
  await button(page, spoken(past)).click();
  await card(page, 'Genetics').getByText('Roll call').click();
  await expect(message(page, "This day's attendance can't be recorded")).toBeVisible();
  // Checked once the message is on show, since a screen that is still loading would have no Save
  // button either.
  await expect(button(page, 'Save')).toBeHidden();
  await expect(message(page, 'Proceedings closed')).toBeHidden();
});

test('a failure or a lost connection is not told as a free day', async ({ openAs, university, context }) => {
  // Set before the sign-in, so that the widget on the home screen meets the failure at its first
  // load.
  await university.faults([{ path: AGENDA, kind: 'error' }]);
  const page = await openAs('laia.serra');
  await expect(page.getByTestId('ScheduleWidget').getByText(FAILED)).toBeVisible();
  await openTimetable(page);
  await expect(message(page, FAILED)).toBeVisible();
  await page.getByRole('tab', { name: 'Weekly' }).click();
  await expect(message(page, FAILED)).toBeVisible();

  await context.setOffline(true);
  await expect(message(page, /^You are offline/)).toBeVisible();
  await page.getByRole('tab', { name: 'Daily' }).click();
  await expect(message(page, /^You are offline/)).toBeVisible();
  // The fault is lifted while the page is still offline, so what is asked for on reconnecting
  // succeeds, and the classes must come without a click.
  await university.faults([]);
  await context.setOffline(false);
  await expect(card(page, 'Genetics')).toBeVisible();

  await university.faults([{ path: AGENDA, kind: 'error' }]);
  // No earlier step has opened this day, so its classes have to be asked for and the fault is met.
  const later = day(0).add(3, 'month').date(15);
  await page.getByTestId('agendaKnob').click();
  for (const months of [1, 2, 3]) await button(page, day(0).add(months, 'month').format('MMMM YYYY')).click();
  await button(page, spoken(later)).click();
  await expect(message(page, FAILED)).toBeVisible();
  await university.faults([]);
  // Choosing the same day again is how a person retries after a failure.
  await button(page, spoken(later)).click();
  await expect(message(page, FAILED)).toBeHidden();
});

test('the timetable files of a plan are opened and shared', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await university.faults([{ path: '/ac1/utilities/mirtschedules', kind: 'error' }]);
  await openEntry(page, 'Academic', 'Timetables of the plans');
  await expect(message(page, FAILED)).toBeVisible();
  await university.faults([]);
  // The name of the plan now chosen opens the list, so from has to be the one on show.
  const choosePlan = async (from: string, to: string) => {
    await page.getByText(from).filter({ visible: true }).click();
    await page.getByText(to).filter({ visible: true }).click();
  };
  await choosePlan("Bachelor's Degree in Biology", "Master's Degree in Marine Sciences");
  await expect(page.getByText('No schedules available')).toBeVisible();
  await choosePlan("Master's Degree in Marine Sciences", "Bachelor's Degree in Biology");
  await expect(page.getByText('96 KB - PDF')).toBeVisible();
  await button(page, /^Download:/)
    .first()
    .click();
  // The page keeps a record of its calls in qumoCalls. The nested array below means exactly one
  // openLink call with exactly one argument.
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  expect(opened).toEqual([[expect.stringContaining(`${university.url}/media/file/`)]]);
});
