/*
 * Follows an economic manager through balances, budget execution and modifications, and checks
 * both the figures shown and how often the sandbox was asked for them. The counters are closures
 * over the sandbox's call log, and each look at one starts its count anew, so the order of the
 * looks is part of the test. The second test checks which figures and choices remain when the
 * search for cost centres fails or the connection drops.
 */
import type { Page } from '@playwright/test';
import { expect, test, type University } from './support';

const FAILED = /^This service is not available/;
const BUDGETS = '/ec/budgets/';
const YEAR = new Date().getFullYear();

const cards = (page: Page, name: string) => page.getByTestId(`${name}Card`).filter({ visible: true });
const told = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

const centerField = (page: Page) => page.getByRole('button', { name: /cost centre/i });

async function openService(page: Page, title: string) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByTestId('menuSection').getByRole('button', { name: title, exact: true }).click();
}

async function chooseCenter(page: Page, search: string, name: RegExp) {
  await centerField(page).click();
  // Cost centres are recognised by the code at the end of their name, three pairs of digits in
  // square brackets.
  const centers = page.getByRole('button', { name: /\[\d\d\.\d\d\.\d\d\]$/ }).filter({ visible: true });
  await page.getByPlaceholder('Advanced search').filter({ visible: true }).fill(search);
  // Waiting for a single result makes sure the search has taken effect before the click, as the
  // unfiltered list may still be on show.
  await expect(centers).toHaveCount(1);
  await centers.filter({ hasText: name }).click();
}

/** How often figures were asked for since the last look. */
function countFigures(university: University, path: string) {
  // Keeps the total of the last look. With 2 calls seen before and 5 in the log now, the look
  // returns 3 and remembers 5.
  let seen = 0;
  return async () => {
    const all = (await university.calls()).filter((call) => call.path === BUDGETS + path).length;
    const count = all - seen;
    seen = all;
    return count;
  };
}

test('an economic manager follows the balances, the chapters of a cost centre and the modifications', async ({
  openAs,
  university,
}) => {
  const balanceCalls = countFigures(university, 'availablebalance');
  const budgetCalls = countFigures(university, 'budgetexecution');
  const modificationCalls = countFigures(university, 'budgetmodifications');
  // The figures depend on the list of exercises. While that fails, widgets and page report it and
  // no figures may be asked for, hence the two zeros below.
  await university.faults([{ path: `${BUDGETS}availableexercises`, kind: 'error' }]);
  const page = await openAs('oscar.prado');
  const widget = page.getByTestId('AvailableBalance');
  for (const name of ['AvailableBalance', 'BudgetExecution']) {
    await page.getByTestId(name).scrollIntoViewIfNeeded();
    await expect(page.getByTestId(name)).toHaveText(FAILED);
  }
  const openBalances = () => page.getByRole('button', { name: 'Available balance' }).filter({ visible: true }).click();
  await openBalances();
  await expect(told(page, FAILED)).toBeVisible();
  expect([await balanceCalls(), await budgetCalls()]).toEqual([0, 0]);

  await university.faults([]);
  await page.goBack();
  await expect(widget).toContainText('513.800,00 €');
  // The result is dropped on purpose: this look sets the counter back, so that the widget's own
  // calls do not count later.
  await balanceCalls();
  await openBalances();
  await expect(cards(page, 'AvailableBalance').first()).toContainText('You have spent 770.700,00 €');
  const search = page.getByPlaceholder('Search university');
  await search.fill('Sports');
  await search.press('Enter');
  await expect(cards(page, 'AvailableBalance')).toHaveCount(1);
  await page.getByRole('button', { name: String(YEAR - 1) }).click();
  await expect(cards(page, 'AvailableBalance')).toContainText('-2892,00 €');
  // One call each for opening the page, the search and the other exercise.
  expect(await balanceCalls()).toBe(3);

  await budgetCalls();
  await openService(page, 'Budget execution');
  await expect(told(page, '1.756.134,81 €')).toBeVisible();
  await page.getByRole('tab', { name: `Exercise ${YEAR - 1}` }).click();
  await expect(told(page, '878.067,41 €')).toBeVisible();
  // Each exercise is asked for once, first the one shown on opening and then the one chosen.
  expect(await budgetCalls()).toBe(2);
  await chooseCenter(page, 'library', /^University library/);
  await expect(told(page, '256.920,00 €')).toBeVisible();
  expect(await budgetCalls()).toBe(1);
  await expect(cards(page, 'BudgetExecution')).toHaveCount(5);
  await cards(page, 'BudgetExecution').last().scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 2000);
  await expect(cards(page, 'BudgetExecution').filter({ hasText: 'Financial liabilities' })).toBeVisible();
  // The look before has already taken the call for the cost centre, so this 1 is a new call, made
  // when scrolling asked for the remaining chapters.
  expect(await budgetCalls()).toBe(1);
  await page.getByRole('tab', { name: `Exercise ${YEAR - 3}` }).click();
  await expect(told(page, 'No budgetary execution data found')).toBeVisible();
  // Changing the exercise drops the chosen cost centre.
  await expect(centerField(page)).not.toContainText('University library');

  await openService(page, 'Budget modifications');
  await expect(told(page, '499.699,94 €')).toBeVisible();
  await chooseCenter(page, '18.02', /^University library/);
  await expect(told(page, '-25.692,00 €')).toBeVisible();
  // This counter has not been read before, so the 2 cover the whole test: opening the page and
  // choosing the centre.
  expect(await modificationCalls()).toBe(2);
});

test('a search for centres that fails changes no figures, and another exercise waits for the connection', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('oscar.prado');
  await openService(page, 'Budget modifications');
  await chooseCenter(page, 'medicine', /^Faculty of Medicine/);
  await expect(told(page, '538.120,50 €')).toBeVisible();
  await university.faults([{ path: `${BUDGETS}expensecenters`, kind: 'error' }]);
  await centerField(page).click();
  await expect(told(page, FAILED)).toBeVisible();
  // Closing the picker without a choice keeps the earlier centre along with its figures.
  await page.keyboard.press('Escape');
  await expect(centerField(page)).toContainText('Faculty of Medicine');
  await expect(told(page, '538.120,50 €')).toBeVisible();

  await context.setOffline(true);
  await page.getByRole('tab', { name: `Exercise ${YEAR - 1}` }).click();
  await expect(told(page, /^You are offline/)).toBeVisible();
  // The centre is dropped as soon as the exercise changes, even though the new figures cannot load
  // yet.
  await expect(centerField(page)).not.toContainText('Faculty of Medicine');
  await context.setOffline(false);
  // The pending request goes through once the connection is back, with no further press.
  await expect(told(page, '3.843.845,70 €')).toBeVisible();
});
