/*
 * Walks the subject catalogue in a browser, from the home widget or the services entry down
 * through level, area and plan to a list, a subject and its details. The tests share small
 * locators that skip hidden elements, because screens left behind stay in the page and would
 * otherwise match twice. `university.faults` replaces the failures in force with the given array,
 * so an empty array ends them, and `university.calls` gives the requests made so far. Each test
 * opens its own page through `openAs` and then depends on the order of its steps, as later checks
 * rely on searches, filters and history built up earlier.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

// Screens that one has come from stay in the page, hidden.
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * With a string the whole text has to match, so 'Degree' does not find 'Degree in Biology'. With a
 * pattern `exact` has no effect, and the pattern decides by itself.
 */
const words = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
/**
 * The name may be a part of the card's text in either case, so a study plan or a faculty printed
 * on the card finds it as well.
 */
const subject = (page: Page, name: string) =>
  page.getByTestId('SubjectGeneralCard').filter({ hasText: name, visible: true });
const widget = (page: Page) => page.getByTestId('SubjectsCatalog').filter({ visible: true });

const FAILED = /^This service is not available/;

/**
 * Brings a card into view in a list that loads further pages as it moves. The pointer has to be
 * over the list for the wheel to reach it. Each round goes 300 up and 2000 down, 1700 on balance;
 * the step up makes the list move even when it already rests at its end. The short timeout keeps a
 * round without the card from using up the usual waiting time, and `first` is needed because
 * several cards may hold the name.
 */
async function scrollTo(page: Page, name: string) {
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, -300);
    await page.mouse.wheel(0, 2000);
    await expect(subject(page, name).first()).toBeInViewport({ timeout: 300 });
  }).toPass();
}

async function search(page: Page, text: string) {
  await page.getByPlaceholder('Search by name').filter({ visible: true }).fill(text);
  await page.keyboard.press('Enter');
}

/**
 * `selector` is the text that the selector shows at the moment: its label while nothing is chosen,
 * and afterwards the chosen option. Waiting for the modal to go keeps the next click from landing
 * on it.
 */
async function choose(page: Page, selector: string, option: string) {
  await words(page, selector).click();
  await page.getByTestId('ScreenModal').filter({ visible: true }).getByText(option, { exact: true }).click();
  await expect(page.getByTestId('ScreenModal').filter({ visible: true })).toBeHidden();
}

test('a visitor goes from the home screen to a subject, its rooms and its teaching plan', async ({
  openAs,
  university,
}) => {
  // Set before the page opens, so that the home screen already meets the failure on its first
  // load.
  await university.faults([{ path: '/catalog/reportcatalog', kind: 'error' }]);
  const page = await openAs('Guests');
  await expect(words(page, FAILED)).toBeVisible();
  await university.faults([]);
  // Leaving the tab and coming back is enough for the widget to load; the page is not reloaded.
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await widget(page).getByText('Degree').click();
  await words(page, 'Sciences').click();
  await words(page, 'Degree in Biology').click();

  await expect(words(page, "Degree in Biology's subjects")).toBeVisible();
  await expect(subject(page, 'Cell biology [26001]')).toContainText('Faculty of Sciences');
  // A later page that fails takes nothing away, and is asked for again.
  await university.faults([{ path: '/catalog/searchcatalog', kind: 'error' }]);
  await scrollTo(page, 'Ecology');
  await university.faults([]);
  await scrollTo(page, 'Academic English');
  // Counted just before the click, so that `slice` leaves the requests that opening the subject
  // causes.
  const before = (await university.calls()).length;
  await subject(page, 'Conservation of biodiversity').click();
  await expect(words(page, 'M 09:00 - 11:00')).toBeVisible();
  const paths = (await university.calls()).slice(before).map(({ path }) => path);
  // The arrays must agree in length and order: one request for the subject and then one for its
  // classroom. A repeated or additional request fails here.
  expect(paths).toEqual(['/catalog/subjectcatalog/26034', expect.stringMatching('^/cms/classroom/')]);

  await page.getByRole('link', { name: '(2.3)' }).click();
  await expect(words(page, 'M 09:00 - 11:00')).toBeHidden();
  await button(page, 'back').click();
  await university.faults([{ path: '/ac2/reports', kind: 'error' }]);
  await button(page, 'Teaching program').click();
  await expect(words(page, 'Download file error')).toBeVisible();
  await university.faults([]);
  // The wait begins before the press and is awaited after it; a download that starts at once would
  // otherwise be missed. The same order is kept wherever a file is expected.
  const document = page.waitForEvent('download');
  await button(page, 'Teaching program').click();
  expect((await document).suggestedFilename()).toBe('Teachingprogram26034.pdf');

  await button(page, 'back').click();
  // Being in the page is not enough: the list has to come back at the place where it was left.
  await expect(subject(page, 'Conservation of biodiversity')).toBeInViewport();
  await button(page, 'back').click();
  await expect(words(page, 'What plan does the subject belong to?')).toBeVisible();
});

test('subjects are found by name and by filters, whichever screen one searches from', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openEntry(page, 'Academic', 'Subjects catalogue');
  await search(page, 'academic english');
  await scrollTo(page, 'Doctorate in Sciences');
  await button(page, 'back').click();

  await words(page, 'Postgraduate').click();
  // A locator is looked up anew at each use, so `field` means the field of whichever screen is
  // visible, first the list's or step's and then that of the filters.
  const field = page.getByPlaceholder('Search by name').filter({ visible: true });
  await field.fill('bio');
  await button(page, 'filter search').click();
  // 'bio' was typed without pressing Enter and still has to reach the filter screen. It is emptied
  // next so that it doesn't narrow the results below.
  await expect(field).toHaveValue('bio');
  await field.fill('');
  await choose(page, 'Study subtype', 'Own degree');
  // What lies below a level goes with it.
  await choose(page, 'Postgraduate', 'Degree');
  await expect(words(page, 'Own degree')).toBeHidden();
  await choose(page, 'Branch of knowledge', 'Sciences');
  await choose(page, 'Study plan', 'Degree in Biology');
  await page.getByLabel('Credits').filter({ visible: true }).fill('9');
  await button(page, 'Apply filters').click();
  await expect(subject(page, 'Botany')).toBeVisible();
  await expect(subject(page, 'Zoology')).toBeVisible();
  // Checked after the two cards that must be there, since a list that has not loaded yet would
  // pass this as well.
  await expect(subject(page, 'Chemistry')).toBeHidden();
  await search(page, 'zoo');
  await expect(subject(page, 'Botany')).toBeHidden();
  await expect(subject(page, 'Zoology')).toBeVisible();

  // Nothing is lost by looking at the filters.
  await button(page, 'filter search').click();
  await button(page, 'Clean').click();
  await button(page, 'Apply filters').click();
  // Cell biology can be back only if the text 'zoo' has gone along with the 9 credits.
  await expect(subject(page, 'Cell biology')).toBeVisible();
  await button(page, 'filter search').click();
  await button(page, 'Clean').click();
  await button(page, 'back').click();
  await scrollTo(page, 'Doctorate in Sciences');

  await button(page, 'back').click();
  await expect(words(page, 'What kind of postgraduate is this?')).toBeVisible();
  await words(page, "University master's degree").click();
  await words(page, 'Master in Aquaculture').click();
  // The same subject is taught in several plans, as the search above showed; within one plan it
  // stands once.
  await expect(subject(page, 'Academic English')).toHaveCount(1);
});

test('applied filters hold on the way to the subjects, until the catalogue is opened anew', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  const credits = page.getByLabel('Credits').filter({ visible: true });
  await openEntry(page, 'Academic', 'Subjects catalogue');
  await button(page, 'filter search').click();
  await credits.fill('9');
  await button(page, 'Apply filters').click();
  await expect(subject(page, 'Botany')).toBeVisible();
  await button(page, 'back').click();
  await button(page, 'filter search').click();
  await button(page, 'Apply filters').click();
  await expect(subject(page, 'Botany')).toBeVisible();
  await button(page, 'back').click();
  // The filter was applied in a list that has been left since. Walking down the steps to another
  // list must still leave out Cell biology, which doesn't have 9 credits.
  for (const step of ['Degree', 'Sciences', 'Degree in Biology']) await words(page, step).click();
  await expect(subject(page, 'Zoology')).toBeVisible();
  await expect(subject(page, 'Cell biology')).toBeHidden();

  await openEntry(page, 'Academic', 'Subjects catalogue');
  await button(page, 'filter search').click();
  await expect(credits).toHaveValue('');
});

test('a list that is stepped back to has its own search and filters', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  const field = page.getByPlaceholder('Search by name').filter({ visible: true });
  await openEntry(page, 'Academic', 'Subjects catalogue');
  await search(page, 'zoo');
  await expect(subject(page, 'Zoology')).toBeVisible();
  await button(page, 'filter search').click();
  await page.getByLabel('Credits').filter({ visible: true }).fill('9');
  await button(page, 'Apply filters').click();
  await subject(page, 'Zoology').click();
  await expect(words(page, 'Prerequisites')).toBeVisible();

  await openEntry(page, 'Academic', 'Subjects catalogue');
  await search(page, 'gen');
  await expect(subject(page, 'Genetics')).toBeVisible();
  // How many history entries lie between the second catalogue and the subject is left open, so
  // each round goes one back and gives the screen a second to appear.
  await expect(async () => {
    await page.goBack();
    await expect(words(page, 'Prerequisites')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, 'back').click();
  // The first list answers with 'zoo' and 9, although 'gen' was searched in the catalogue opened
  // after it.
  await expect(field).toHaveValue('zoo');
  await expect(subject(page, 'Zoology')).toBeVisible();
  await button(page, 'filter search').click();
  await expect(page.getByLabel('Credits').filter({ visible: true })).toHaveValue('9');
  await field.fill('bot');
  // Text typed on the filter screen counts even when one leaves it with back: the list changes
  // from 'zoo' to 'bot'.
  await button(page, 'back').click();
  await expect(subject(page, 'Botany')).toBeVisible();
  await expect(subject(page, 'Zoology')).toBeHidden();
});

test('failures and lost connections are told on each step, and are over when one comes back', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('laia.serra');
  // The requests go to longer paths, such as /catalog/searchcatalog, and the fault is expected to
  // reach those below this one.
  const path = '/catalog';
  await university.faults([{ path, kind: 'error' }]);
  await openEntry(page, 'Academic', 'Subjects catalogue');
  await expect(words(page, FAILED)).toBeVisible();
  await button(page, 'filter search').click();
  await words(page, 'Study type').click();
  await expect(words(page, FAILED)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('ScreenModal').filter({ visible: true })).toBeHidden();
  await university.faults([]);
  await button(page, 'back').click();
  await expect(words(page, 'Degree')).toBeVisible();

  await university.faults([{ path, kind: 'shape' }]);
  await words(page, 'Degree').click();
  await expect(words(page, FAILED)).toBeVisible();
  await search(page, 'ecology');
  // Waits until the step has made way for the list. The step shows the same failure text, so the
  // next check could otherwise pass on the old message.
  await expect(words(page, 'What area of study is this?')).toBeHidden();
  await expect(words(page, FAILED)).toBeVisible();
  await context.setOffline(true);
  await search(page, 'work placement');
  await expect(words(page, /^You are offline/)).toBeVisible();
  // Lifted while still offline, so that the waiting search succeeds as soon as the connection
  // returns, with no further press.
  await university.faults([]);
  await context.setOffline(false);
  await expect(subject(page, 'Work placement')).toBeVisible();
  await university.faults([{ path: '/catalog/subjectcatalog', kind: 'garbage' }]);
  await subject(page, 'Work placement').click();
  await expect(words(page, FAILED)).toBeVisible();
  await university.faults([]);
  await button(page, 'back').click();
  await subject(page, 'Work placement').click();
  // An answer without content is told apart from a failure.
  await expect(words(page, 'No data found')).toBeVisible();
  // Back from the subject to the list, and from there to the step whose request had failed before
  // the search.
  await button(page, 'back').click();
  await button(page, 'back').click();
  // It asks again for what had failed.
  await words(page, 'Engineering and Architecture').click();
  await expect(words(page, 'No data found')).toBeVisible();
});
