/*
 * Follows a manager through the enrolment figures, by centre and by study plan, down to the
 * subjects of one plan. The first test changes year, measure, order and search text, and checks
 * after each step which rows are shown and what is kept on stepping back or changing tabs. The
 * second lets one request after another fail and then cuts the connection. All the locators take
 * visible elements only, so rows on a hidden screen are not counted.
 */
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, test } from './support';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
const rows = (page: Page) => page.getByTestId('EnrollmentEvolutionItem').filter({ visible: true });
const row = (page: Page, name: string) => rows(page).filter({ hasText: name });
const said = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function openEvolution(page: Page) {
  await tab(page, 'Services').click();
  await button(page, 'Enrolment evolution').click();
}

/**
 * The button that opens the choice bears the name of the present order, so the caller has to know
 * it: "Order" at first, later the option chosen.
 */
async function sortBy(page: Page, current: string, option: string) {
  await button(page, current).click();
  await button(page, option).click();
}

test('a manager compares centres, sorts the plans and opens the subjects of one', async ({ openAs }) => {
  const page = await openAs('irene.campos');
  await openEvolution(page);
  await expect(row(page, 'Faculty of Science')).toContainText('1,509');
  await said(page, /^Academic year/).click();
  // The label is worked out from the sandbox's own academic year, so the test does not depend on
  // the year it runs in.
  await button(page, `Academic year ${academicYear(-1)}`).click();
  await expect(row(page, 'Faculty of Science')).toContainText('1,398');
  await button(page, 'Total amount').click();
  await expect(row(page, 'Faculty of Science')).toContainText('€');

  await tab(page, 'Study plan').click();
  await button(page, 'Enrollments numbers').click();
  await sortBy(page, 'Order', 'Enrolments descending');
  await expect(rows(page).first()).toContainText('12K');
  await rows(page).nth(1).click();
  await expect(said(page, "Bachelor's Degree in Business Administration")).toBeVisible();
  // The subjects have an order of their own, which starts at "Order" again whatever the plans are
  // sorted by.
  await sortBy(page, 'Order', 'Name descending');
  await expect(rows(page).first()).toContainText('Seminar');
  const search = page.getByPlaceholder('Search...').filter({ visible: true });
  await search.fill('laboratory');
  // Leaving the field is what starts the search.
  await page.keyboard.press('Tab');
  await expect(rows(page)).toHaveCount(2);

  await page.goBack();
  await expect(rows(page).first()).toContainText('12K');
  // Choosing the present option once more changes the order: the first row is no longer the one
  // with 12K but Biology.
  await sortBy(page, 'Enrolments descending', 'Enrolments descending');
  await expect(rows(page).first()).toContainText('Biology');
  await search.fill('double');
  await page.keyboard.press('Tab');
  await row(page, 'Double Degree').click();
  // A plan without subjects gives an empty result, not a failure.
  await expect(said(page, 'No results found')).toBeVisible();

  await page.goBack();
  // Stepping back keeps the search text, while a change of tab, as below, clears it.
  await expect(search).toHaveValue('double');
  await tab(page, 'Centre').click();
  await expect(row(page, 'Faculty of Science')).toBeVisible();
  await tab(page, 'Study plan').click();
  await expect(search).toHaveValue('');
  await expect(row(page, 'Biology')).toBeVisible();
  // A text whose field goes away with the press is searched for nowhere.
  await search.fill('double');
  await tab(page, 'Centre').click();
  await expect(row(page, 'Faculty of Science')).toBeVisible();
});

test('a list that cannot be had is told as a failure, and comes once it can', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('irene.campos');
  await university.faults([{ path: '/ac1/enrollment/activeperiod', kind: 'error' }]);
  await openEvolution(page);
  await expect(said(page, /^This service is not available/)).toBeVisible();
  // Replaces the first fault, so the centres load and only the study plans fail.
  await university.faults([{ path: '/ac1/enrollment/plantotal', kind: 'error' }]);
  await page.goBack();
  await openEvolution(page);
  await expect(row(page, 'Faculty of Science')).toBeVisible();
  await tab(page, 'Study plan').click();
  await expect(said(page, /^This service is not available/)).toBeVisible();

  // The fault is lifted before the connection is cut, so that its return can bring the plans
  // without a press.
  await university.faults([]);
  await context.setOffline(true);
  await expect(said(page, /^You are offline/)).toBeVisible();
  await context.setOffline(false);
  await expect(row(page, 'Biology')).toBeVisible();
});
