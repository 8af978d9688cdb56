/*
 * Fills in the hours register as a researcher and checks which day the hours belong to when the
 * date changes, the app is left or a save fails. The helpers scroll to a task before they read or
 * change its card, so a test can name tasks in whatever order it likes. A press of plus or minus
 * is worth half an hour. Where a test reaches "Hours saved", the save just before it was expected
 * to fail with "Update data error", so the hours must outlast that failure.
 */
import type { Page } from '@playwright/test';
import { day } from '../sandbox/content';
import { button, chooseDay, text } from './roomSteps';
import { expect, leaveApp, test } from './support';

const DAILY = '/inv/researchers/dailylog';
const FAILED = /^This service is not available/;

const card = (page: Page, task: string) => page.getByTestId('TaskCard').filter({ hasText: task, visible: true });
const registers = (page: Page) => page.getByTestId('RegisterCard').filter({ visible: true });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true }).click();
const save = (page: Page) => text(page, 'Save changes').click();

async function openTimeSheet(page: Page) {
  await openTab(page, 'Services');
  await button(page, 'Hours register').click();
}

/** The list renders only what is in view. */
async function scrollTo(page: Page, task: string) {
  // The wheel turns whatever lies under the pointer, so the list has to be hovered first.
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  // From the top, the search below has to go in one direction only.
  await page.mouse.wheel(0, -5000);
  // An attempt moves 400 pixels down if the card isn't rendered yet, then gives it 300 ms to come
  // into view. The short limit matters: a missing card fails the attempt quickly, and the next one
  // scrolls on.
  await expect(async () => {
    if (!(await card(page, task).count())) await page.mouse.wheel(0, 400);
    await card(page, task).scrollIntoViewIfNeeded({ timeout: 300 });
  }).toPass({ intervals: [50] });
}

async function expectHours(page: Page, task: string, hours: string) {
  await scrollTo(page, task);
  // A plain string has to match the whole text, so "2" doesn't pass for "2:30".
  await expect(card(page, task).getByTestId('CounterBox')).toHaveText(hours);
}

/**
 * The minus is the mathematical sign, not a hyphen, because it is part of the button's name.
 */
async function count(page: Page, task: string, step: '+' | '−', times = 1) {
  await scrollTo(page, task);
  for (let time = 0; time < times; time += 1) await button(page, `${task} ${step}`).click();
}

test('a researcher fills in a day, and the month goes to the principal investigator', async ({ openAs }) => {
  const page = await openAs('hugo.leal');
  await openTimeSheet(page);
  // Two half hours on top of the 1 that is there make the 2 expected below.
  await count(page, 'Species count', '+', 2);
  await count(page, 'Model of currents', '+');
  await openTab(page, 'Monthly report');
  await expect(card(page, 'Species count')).toContainText('Planned:40');
  // Once the month is sent, they couldn't be saved any more.
  await text(page, 'Send to IP').click();
  await expect(page.getByText(`The hours of ${day(0).format('DD/MM/YYYY')} haven't been saved yet`)).toBeVisible();
  await openTab(page, 'Daily record');
  await expect(card(page, 'Species count')).toContainText('2');

  await save(page);
  // This refusal is about the limits of the day. Half an hour less on another task gets the next
  // save past them.
  await expect(page.getByText("You've got the most: 6 research hours, 1.5 overtime")).toBeVisible();
  await count(page, 'Growing of yeasts', '−');
  // It shares its code with the one above, in another project.
  await expectHours(page, 'Sampling of meadows', '2');
  await save(page);
  await expect(page.getByText('Update data error')).toBeVisible();
  await save(page);
  await expect(page.getByText('Hours saved')).toBeVisible();
  await expectHours(page, 'Species count', '2');
  await expectHours(page, 'Model of currents', '0:30');

  await card(page, 'Model of currents').getByText('Model of currents').click();
  // Exactly one register is expected. The hours and the date are separate texts on the card, hence
  // no space between them.
  await expect(registers(page)).toHaveText([`0.5 hours${day(0).format('DD/MM/YYYY')}`]);
  await page.goBack();
  await openTab(page, 'Monthly report');
  // With nothing unsaved, the same button now leads to a question instead of the warning.
  await text(page, 'Send to IP').click();
  await text(page, 'Yes, send for review').click();
  await expect(page.getByText('Month sent')).toBeVisible();
  await openTab(page, 'Daily record');
  await count(page, 'Model of currents', '−');
  await save(page);
  await expect(page.getByText('This month has already been sent for review')).toBeVisible();
  // Minus and plus end at the saved 0:30, so there is nothing left to save and the button goes
  // dead.
  await count(page, 'Model of currents', '+');
  await expect(button(page, 'Save changes')).toBeDisabled();
});

test('whoever leaves the hours of another day unsaved comes back to them', async ({ openAs }) => {
  const page = await openAs('hugo.leal');
  await openTimeSheet(page);
  await chooseDay(page, 'Select date', day(-1));
  await count(page, 'Species count', '+', 3);
  await openTab(page, 'Home');
  await openTimeSheet(page);
  await expect(page.getByText(`The hours of ${day(-1).format('DD/MM/YYYY')} haven't been saved yet`)).toBeVisible();
  // The day had 1 hour, and three half hours were added before the screen was left.
  await expectHours(page, 'Species count', '2:30');
  await save(page);
  await expect(page.getByText('Update data error')).toBeVisible();
  await save(page);
  await expect(page.getByText('Hours saved')).toBeVisible();
  // The next hours are counted on the same day.
  await expectHours(page, 'Species count', '2:30');
  await expect(button(page, `Selector of Select date. Selected option ${day(-1).format('DD/MM/YYYY')}`)).toBeVisible();
});

test('overnight, hours that are not saved keep their day, and without any the next day is there', async ({
  openAs,
  university,
  page: { clock },
}) => {
  // The page's clock has to be under control before the app loads, as passDay moves it forward
  // later.
  await clock.install();
  const page = await openAs('hugo.leal');
  await openTimeSheet(page);
  await count(page, 'Species count', '+');
  // The expected dates count from the day the test began: after two of these calls, today is
  // day(2).
  await university.passDay(page);
  await expect(page.getByText(`The hours of ${day(0).format('DD/MM/YYYY')} haven't been saved yet`)).toBeVisible();
  await expectHours(page, 'Species count', '1:30');
  // This takes back the one unsaved step, so nothing holds the screen on the old day when the next
  // night passes.
  await count(page, 'Species count', '−');
  await expect(button(page, 'Save changes')).toBeDisabled();
  await university.passDay(page);
  await expect(button(page, `Selector of Select date. Selected option ${day(2).format('DD/MM/YYYY')}`)).toBeVisible();
  // Nor does a day that was chosen, once it is left.
  await chooseDay(page, 'Select date', day(1));
  await university.passDay(page);
  // The absence makes the chosen day(1) give way to today, which is day(3) after three nights.
  await leaveApp(page, 11);
  await expect(button(page, `Selector of Select date. Selected option ${day(3).format('DD/MM/YYYY')}`)).toBeVisible();
  await chooseDay(page, 'Select date', day(2));
  await count(page, 'Species count', '+');
  await university.passDay(page);
  await leaveApp(page, 11);
  const unsaved = page.getByText(`The hours of ${day(2).format('DD/MM/YYYY')} haven't been saved yet`);
  await expect(unsaved).toBeVisible();
  // Ten seconds of the page's clock run off with their timers, which ends the message but not the
  // unsaved hours: the next return shows it again.
  await page.clock.runFor(10_000);
  await expect(unsaved).toBeHidden();
  await leaveApp(page, 11);
  await expect(unsaved).toBeVisible();
  // Once they are saved, only a long absence ends that day.
  await save(page);
  await expect(page.getByText('Update data error')).toBeVisible();
  await save(page);
  await expect(page.getByText('Hours saved')).toBeVisible();
  // Four nights have passed by now, yet the screen stays on the saved day until the absence below.
  await expect(button(page, `Selector of Select date. Selected option ${day(2).format('DD/MM/YYYY')}`)).toBeVisible();
  await leaveApp(page, 11);
  await expect(button(page, `Selector of Select date. Selected option ${day(4).format('DD/MM/YYYY')}`)).toBeVisible();
});

test('a day whose save fails after the next one was chosen has its hours again', async ({ openAs, university }) => {
  const page = await openAs('hugo.leal');
  await openTimeSheet(page);
  await chooseDay(page, 'Select date', day(-2));
  await count(page, 'Species count', '+', 2);
  // Four seconds leave time to choose another day before the save is answered.
  await university.faults([{ path: DAILY, kind: 'slow', ms: 4000 }]);
  await save(page);
  // Days are loaded from the same path, so the fault must be gone before the next one is chosen.
  await university.faults([]);
  await chooseDay(page, 'Select date', day(-1));
  await expect(page.getByTestId('toastConfig')).toHaveText(`${day(-2).format('DD/MM/YYYY')}Update data error`);
  // The other day shows its own 1 hour, not the 2 that failed to be saved.
  await expectHours(page, 'Species count', '1');
  await chooseDay(page, 'Select date', day(-2));
  await expectHours(page, 'Species count', '2');
  await expect(button(page, 'Save changes')).toBeEnabled();
});

test.describe('behind the clocks of the university', () => {
  // A date that is converted by way of the browser's zone could come out a day early here.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('the day that is picked is the day that is saved, and its task shows it', async ({ openAs, university }) => {
    const page = await openAs('hugo.leal');
    await openTimeSheet(page);
    await count(page, 'Species count', '+');
    await university.faults([{ path: DAILY, kind: 'garbage' }]);
    await chooseDay(page, 'Select date', day(-2));
    await expect(page.getByText(FAILED)).toBeVisible();
    // A day that couldn't be read must not be saved over.
    await expect(button(page, 'Save changes')).toBeDisabled();
    await university.faults([]);
    await chooseDay(page, 'Select date', day(-1));
    await expect(card(page, 'Species count')).toBeVisible();
    await card(page, 'Species count').getByText('Species count').click();
    // The locator is looked up anew at each check, so it can show 1 hour here and the new total at
    // the end.
    const before = registers(page).filter({ hasText: day(-1).format('DD/MM/YYYY') });
    await expect(before).toContainText('1 hour');

    await text(page, 'Add new register').click();
    await chooseDay(page, 'Select date', day(-1));
    await text(page, 'Accept').click();
    // A holiday has no limits.
    await count(page, 'Species count', '+', 14);
    await save(page);
    await expect(page.getByText('Update data error')).toBeVisible();
    await save(page);
    await expect(page.getByText('Hours saved')).toBeVisible();
    await page.goBack();
    // 1 hour and 14 half hours make 8.
    await expect(before).toContainText('8 hours');
  });
});
