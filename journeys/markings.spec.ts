/*
 * Follows employees who clock in, correct and delete markings, and look back over them. The home
 * screen and the markings screen show the same editor and the same kind of card, so the helpers
 * take whichever is visible. Slow, lost and refused answers, a wrong clock, another time zone and
 * the change of day are brought about on purpose, to see that a press records one marking at the
 * right hour, or none. The counts rest on what each account starts with, so an added step that
 * records something shifts the numbers after it.
 */
import type { Page } from '@playwright/test';
import { day } from '../sandbox/content';
import { expect, test } from './support';

const MARKINGS = '/rrhh/presence/markingdetail';

const editor = (page: Page) => page.getByTestId('MarkingsEditDay').filter({ visible: true });
/**
 * The newest marking comes first, so first() is the latest one and last() the earliest.
 */
const cards = (page: Page) => page.getByTestId('MarkingCard').filter({ visible: true });
const today = (page: Page) => page.getByTestId('MarkingsSummary');
/**
 * Presses the button and waits for no result, so the caller has to check what came of it.
 */
const mark = (page: Page) => editor(page).getByRole('button', { name: 'Mark', exact: true }).click();
const openMarkings = (page: Page) => page.getByRole('button', { name: 'Markings', exact: true }).first().click();
/** The day's first marking; its time is another one while the day is young. */
const editFirst = (page: Page) => cards(page).last().getByRole('button', { name: /^Edit/ }).click();

/**
 * Needs a marking open in the editor, and confirms the question that follows.
 */
async function deleteMarking(page: Page) {
  await page.getByText('Delete marking').click();
  await page.getByRole('dialog').getByText('yes', { exact: true }).click();
}

/**
 * Waits until the dialog has gone, as it could otherwise catch the next press meant for the
 * editor.
 */
async function pick(page: Page, field: 'Select date' | 'Select hour', value: string) {
  await editor(page).getByRole('button', { name: field }).click();
  await page.getByRole('dialog').getByLabel(field).fill(value);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

/**
 * Gives hours and minutes as on a clock in Madrid, such as 09:05, whatever the time zone of the
 * machine that runs the tests.
 */
const inMadrid = (date: Date) =>
  date.toLocaleTimeString('en-GB', { timeZone: 'Europe/Madrid', hour: '2-digit', minute: '2-digit' });

/** Clocks in, and gives the minutes in which that may have been. */
async function clockIn(page: Page) {
  // Taken from the clock of the test process, not of the page, so it stays right when a test
  // changes the page's clock.
  const before = new Date();
  await mark(page);
  // Worked out anew at each attempt. A press at 09:59 that is shown at 10:00 is compared with
  // '09:59|10:00', so the turn of the minute doesn't fail the test.
  const minutes = () => [before, new Date()].map(inMadrid).join('|');
  await expect(async () => {
    // The short timeout ends an attempt early, so that the next one starts with a fresh pattern
    // instead of waiting on an old one.
    await expect(cards(page).first()).toHaveText(new RegExp(`^(${minutes()})Arrival`), { timeout: 300 });
  }).toPass();
}

test('an employee clocks in, corrects one marking and deletes another', async ({ openAs, context }) => {
  const page = await openAs('tomas.herrero');
  await expect(today(page).getByTestId('MarkingCard')).toHaveCount(4);
  await context.setOffline(true);
  await mark(page);
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  // Nothing was sent, so there is nothing to ask.
  await mark(page);
  await context.setOffline(false);
  await today(page).getByText('See all').click();
  // The home screen showed four of six markings. Six also means that the two presses without a
  // connection recorded nothing.
  await expect(today(page).getByTestId('MarkingCard')).toHaveCount(6);
  await clockIn(page);

  await openMarkings(page);
  await expect(cards(page)).toHaveCount(7);
  await editFirst(page);
  await pick(page, 'Select date', '2050-01-01');
  await mark(page);
  await expect(page.getByText('You cannot clock in in the future')).toBeVisible();
  // The refusal leaves the chosen date in the editor; 1 January 2050 is a Saturday.
  await expect(editor(page)).toContainText('Saturday 1 January');
  await page.goBack();
  await editFirst(page);
  // Midnight keeps this marking the earliest of the day, so it is still the last card afterwards.
  await pick(page, 'Select hour', '00:00');
  await editor(page).getByText('Arrival').click();
  await page.getByText('Medical appointment').click();
  await mark(page);
  await expect(cards(page).last()).toHaveText(/^00:00Medical appointment/);

  await editFirst(page);
  await page.getByText('Delete marking').click();
  // Refusing has to leave the marking in the editor, or there would be nothing for the next line
  // to delete.
  await page.getByRole('dialog').getByText('no', { exact: true }).click();
  await deleteMarking(page);
  await expect(cards(page)).toHaveCount(6);
});

test('nobody is led to clock in twice while the first time is not in the list', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('irene.campos');
  await expect(today(page)).toContainText('No markings found');
  // Whoever presses again within a second sends nothing.
  await university.faults([{ path: MARKINGS, kind: 'slow', ms: 1000 }]);
  await mark(page);
  // Two cards stand there for a while after a single press. The list with one pattern below then
  // waits until exactly one is left.
  await expect(today(page).getByTestId('MarkingCard')).toHaveCount(2);
  await expect(today(page)).not.toContainText('No markings found');
  await expect(today(page).getByTestId('MarkingCard')).toHaveText([/Arrival/]);

  // Recorded, but the answer is lost, and no list can be had.
  await university.faults([{ path: MARKINGS, kind: 'lost' }]);
  await mark(page);
  await expect(page.getByText('Update data error')).toBeVisible();
  await expect(today(page)).toContainText('This service is not available');
  // After a lost answer the press leads to a question first, and 'no' must send nothing.
  await mark(page);
  await expect(page.getByRole('dialog')).toContainText('Your last marking may already be recorded');
  await page.getByRole('dialog').getByText('no', { exact: true }).click();
  await university.faults([{ path: MARKINGS, kind: 'slow', ms: 1500 }]);
  // Losing and regaining the connection makes the list load again. It then holds the first arrival
  // and the one whose answer was lost, and none from the press that was called off.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(today(page).getByTestId('MarkingCard')).toHaveText([/Arrival/, /Arrival/]);

  // The screen that opens meanwhile waits for what the home screen has sent.
  await mark(page);
  await openMarkings(page);
  await expect(editor(page).getByRole('button', { name: 'Mark', exact: true })).toBeDisabled();
  await expect(cards(page)).toHaveCount(3);
});

test('a second press after a slow correction does not clock in by the button that has come there', async ({
  openAs,
  university,
}) => {
  const page = await openAs('tomas.herrero');
  await openMarkings(page);
  await editFirst(page);
  const button = editor(page).getByRole('button', { name: 'Mark', exact: true });
  await expect(button).toHaveCount(1);
  // Keeps the methods of the requests that change something, in order; reading the list doesn't
  // count.
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes(MARKINGS) && request.method() !== 'GET') sent.push(request.method());
  });
  await university.faults([{ path: MARKINGS, kind: 'slow', ms: 700 }]);
  // Measured before the press, because the button is gone after the correction and another one
  // takes its place.
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await button.click();
  await expect(page.getByText('Registered markings')).toBeVisible();
  // A tap at bare coordinates hits whatever lies there, whereas a click on the locator would first
  // wait for the button to be ready.
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  // Whoever has pressed something else means it.
  await page.getByText('Registered markings').click();
  await button.click();
  await expect(cards(page)).toHaveCount(7);
  await expect(button).toBeEnabled();
  // PUT is the correction and POST the press made on purpose. The tap in between has left no
  // request.
  expect(sent).toEqual(['PUT', 'POST']);
});

test.describe('far from the university', () => {
  // Tokyo is seven or eight hours ahead of Madrid, so a time taken from the device's zone would
  // not match the minutes that clockIn expects.
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('the clocks of the university count', async ({ openAs }) => {
    const page = await openAs('elena.rios');
    await expect(today(page).getByTestId('MarkingCard')).toHaveCount(4);
    await clockIn(page);
    await openMarkings(page);
    await expect(cards(page)).toHaveCount(5);
  });
});

test('a phone whose clock is wrong records the hour of the university', async ({ openAs, page }) => {
  // Installed before the app opens, so that it sees the wrong time from the start. The page's
  // clock is three hours slow, while clockIn compares with the right time.
  await page.clock.install({ time: Date.now() - 3 * 3_600_000 });
  await openAs('irene.campos');
  await clockIn(page);
  await page.getByRole('tab', { name: 'Notifications' }).click();
  // The age of a notification must come out right too: three hours of error would not leave it
  // between 40 and 49 minutes.
  await expect(page.getByText(/^4\d minutes$/)).toBeVisible();
});

test('a new day begins with an arrival on that day, whatever was chosen before', async ({
  openAs,
  university,
  page,
}) => {
  await page.clock.install();
  await openAs('tomas.herrero');
  await expect(editor(page)).toContainText('Arrival');
  await university.passDay(page);
  await expect(editor(page)).toContainText(day(1).format('dddd D MMMM'));
  // Who takes more than a minute to choose isn't interrupted.
  await editor(page).getByRole('button', { name: 'Select hour' }).click();
  await page.clock.fastForward(60_000);
  await page.getByRole('dialog').getByLabel('Select hour').fill('00:01');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(editor(page)).toContainText('00:01');
  // Expects 'Arrival' to be chosen, since it presses that word to change it. The s flag lets the
  // pattern run over line breaks between date and kind.
  const choose = async () => {
    await pick(page, 'Select date', '2001-01-01');
    await editor(page).getByText('Arrival').click();
    await page.getByRole('button', { name: 'Departure' }).click();
    await expect(editor(page)).toContainText(/Monday 1 January.*Departure/s);
  };
  await choose();
  await university.passDay(page);
  // The new day discards both choices, the date in 2001 and the departure.
  await expect(editor(page)).toContainText('Arrival');
  await expect(editor(page)).toContainText(day(2).format('dddd D MMMM'));

  await openMarkings(page);
  await choose();
  await expect(cards(page)).toHaveCount(0);
  // The dialog stays open over the change of day. Unlike the single minute above, this has to
  // close it, as the hour would belong to a day that is over.
  await editor(page).getByRole('button', { name: 'Select hour' }).click();
  await university.passDay(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(editor(page)).toContainText('Arrival');
  await mark(page);
  await expect(cards(page)).toHaveText([/Arrival/]);
});

test('a person looks back by day, week and month', async ({ openAs, university, context }) => {
  const page = await openAs('tomas.herrero');
  await openMarkings(page);
  await expect(cards(page)).toHaveCount(6);
  await page.getByText('View marking summary').click();
  await expect(cards(page)).toHaveCount(6);
  await editFirst(page);
  await deleteMarking(page);
  await expect(cards(page)).toHaveCount(5);
  await page.getByText('Month', { exact: true }).click();
  await expect(page.getByText(/^Markings \w+ \d+ \w+$/).first()).toBeVisible();

  const chooseMonth = async (position: number) => {
    await page.getByRole('button', { name: /^Selector of Date/ }).click();
    // Positions count from zero, so 2 is the third button in the dialog.
    await page.getByRole('dialog').getByRole('button').nth(position).click();
  };
  await chooseMonth(2);
  await page.getByText('Markings summary', { exact: true }).click();
  await expect(page.getByTestId('MarkingSummaryCard')).toContainText('Days worked');

  await university.faults([{ path: '/rrhh/presence/markingsummary', kind: 'garbage' }]);
  await page.getByText('Week', { exact: true }).click();
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await context.setOffline(true);
  await page.getByText('Day', { exact: true }).click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  // The fault goes before the connection returns, as the summary is loaded again at that moment
  // and would fail once more.
  await university.faults([]);
  await context.setOffline(false);
  // Label and number are separate elements whose texts are joined without a space.
  await expect(page.getByTestId('MarkingSummaryCard')).toContainText('Days worked1');
});

test('markings that cannot be had are not told as none', async ({ openAs, university }) => {
  await university.faults([{ path: MARKINGS, kind: 'error' }]);
  const page = await openAs('tomas.herrero');
  await expect(today(page)).toContainText('This service is not available');
  await openMarkings(page);
  await expect(page.getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  // A day without markings has its own message, different from the one for a failure.
  await pick(page, 'Select date', '2001-01-01');
  await expect(page.getByText('No data found')).toBeVisible();
  await page.goBack();
  await expect(today(page).getByTestId('MarkingCard')).toHaveCount(4);
});
