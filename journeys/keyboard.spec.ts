/*
 * Browser tests of the keyboard: where the focus goes when a screen, a sheet or a control
 * disappears, and what repeated or held keys set off. Most steps use `press` on a control, which
 * focuses it first, and then ask which element has the focus. Effects outside the page are
 * counted, in `qumoCalls` for opened links and in the university's own record for requests.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const FIRST = 'The Cerro Alto library will open at night during the exams';

const pressed = (page: Page) =>
  page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]));

/**
 * The name is matched as a part and without regard to case, so "Back" also finds "back" and "News"
 * may find several buttons.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name }).filter({ visible: true });

test('who walks by keyboard opens the links of a text, and goes on where the list was left', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  const entry = button(page, 'News').first();
  await entry.press('Enter');
  const row = page.getByTestId('flatList').getByRole('button').filter({ hasText: FIRST });
  await row.press('Enter');
  await page.getByRole('link').first().press('Enter');
  await expect.poll(() => pressed(page)).toHaveLength(1);

  await button(page, 'Back').press('Enter');
  // Each step back returns the focus to the control that opened the screen: first the row of the
  // list, then the entry of the menu.
  await expect(row).toBeFocused();
  await page.goBack();
  await expect(entry).toBeFocused();
});

test('the focus comes back from a sheet that leads back, and shows no ring to a finger', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Surveys');
  const survey = button(page, 'Degree');
  await survey.press('Enter');
  // An answer is chosen so that Back asks about saving. The survey is then left through that
  // sheet, and the focus must pass over both to the button beneath.
  await page.getByRole('radio').first().press('Space');
  await button(page, 'Back').press('Enter');
  await button(page, 'No, exit without saving').press('Enter');
  await expect(survey).toBeFocused();

  await survey.tap();
  await expect(page.getByRole('radio').first()).toBeVisible();
  await button(page, 'Back').tap();
  await expect(survey).toBeFocused();
  // The focus is on the button, yet the browser must not count it as one to be marked. `evaluate`
  // looks just once, so the line above waits for the focus first.
  expect(await survey.evaluate((element) => element.matches(':focus-visible'))).toBe(false);
});

test('a pressed control that goes away leaves the focus beside it, and no screen keeps the Tab key', async ({
  openAs,
}) => {
  const page = await openAs('elena.rios');
  await openEntry(page, 'Staff', 'Absences');
  await button(page, 'Consultation of absences by period').press('Enter');
  await button(page, 'Clean').press('Enter');
  // Clean disappears once pressed, and the focus with it unless it is moved to the field beside
  // it.
  await expect(button(page, 'Selector of To')).toBeFocused();

  await button(page, 'New absence request').press('Enter');
  const save = button(page, 'Save');
  // A disabled button takes no focus, so the Tab below would start from elsewhere.
  await expect(save).toBeEnabled();
  await save.press('Tab');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Back')).toBeFocused();
});

test('a search that was sent has no other control in focus, and the Tab key goes on beside its field', async ({
  openAs,
}) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Campus life', 'Directory');
  await page.getByRole('searchbox').filter({ visible: true }).fill('secretar');
  const answered = page.waitForResponse(/directory/);
  await page.keyboard.press('Enter');
  await answered;
  await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
  // After the search no button may hold the focus, or another Enter would press it. The Tab that
  // follows shows that the place beside the field was kept.
  await expect(page.locator('button:focus')).toHaveCount(0);
  await page.keyboard.press('Tab');
  await expect(button(page, 'close search')).toBeFocused();
});

test('a key that is pressed once too often presses no other control', async ({ openAs }) => {
  const page = await openAs('hugo.leal');
  await page.getByRole('tab', { name: 'Services' }).click();
  await button(page, 'Hours register').click();
  const task = page.getByTestId('TaskCard').filter({ hasText: 'Sampling of meadows', visible: true });
  const counter = task.getByTestId('CounterBox');
  await expect(counter).toHaveText('2');
  const minus = button(page, 'Sampling of meadows −');
  await minus.focus();
  // Two presses bring the counter from 2 to 0. The other four must do nothing, neither below zero
  // nor on a neighbouring control such as the plus, which would raise the number again.
  for (let press = 0; press < 6; press += 1) await page.keyboard.press('Enter');
  await expect(counter).toHaveText('0');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Sampling of meadows +')).toBeFocused();
});

test('a space bar that is held down too long clocks in each time, and just once', async ({ openAs, university }) => {
  const page = await openAs('tomas.herrero');
  const mark = page.getByTestId('MarkingsEditDay').getByRole('button', { name: 'Mark', exact: true });
  // Counted on the side of the university, so a request sent twice shows even if the screen looks
  // the same.
  const sent = async () =>
    (await university.calls()).filter(({ method, path }) => method === 'POST' && path.includes('markingdetail')).length;
  const before = await sent();
  for (const press of [1, 2]) {
    await mark.focus();
    // Each one after the first repeats it.
    for (let time = 0; time < 3; time += 1) await page.keyboard.down('Space');
    await page.keyboard.up('Space');
    // Three key-downs make one press: after the first round one more request is expected than
    // before, after the second two, not six.
    await expect.poll(sent).toBe(before + press);
    // Less than a second after the first is saved, a second press would be the same one.
    await expect(mark).toBeEnabled();
    await page.waitForTimeout(1500);
  }
});
