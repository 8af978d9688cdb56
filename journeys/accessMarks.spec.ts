/*
 * Walks one candidate through five exams in a single session and checks that marks of the exam
 * left behind do not stay on show. The constants are labels of the exam picker, and each switch
 * starts from the exam chosen last, so the steps depend on their order. Between switches the
 * sandbox answers slowly or fails, or the browser goes offline.
 */
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, test } from './support';

const RESULTS = '/ac/access/resultexams';
const GENERAL_ACCESS = `GRA ${academicYear(-1)}`;
const OVER_25 = `G25 ${academicYear(-1)}`;
const OVER_40 = `G40 ${academicYear(-1)}`;
const OVER_45 = `G45 ${academicYear(-2)}`;
const WITHHELD = `GRA ${academicYear(-2)}`;

const content = (page: Page) => page.getByTestId('Content');

/**
 * The exam on show is itself the control that opens the picker, so from must be the current
 * choice.
 */
async function choose(page: Page, from: string, to: string) {
  await page.getByText(from, { exact: true }).click();
  await page.getByText(to, { exact: true }).click();
}

test('a candidate looks at each kind of exam, and never at the marks of another one', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('nil.costa');
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByRole('button', { name: 'Entrance grades', exact: true }).click();
  // Label and value are separate texts that toContainText reads without a gap, hence
  // "grade11,842".
  await expect(content(page)).toContainText('Final grade11,842');
  await expect(content(page).getByText('8,900')).toBeHidden();
  await page.getByRole('button', { name: 'Detail' }).click();
  await expect(content(page)).toContainText('Bachelor grade 8,900Test grade 7,350');
  await expect(page.getByTestId('SubjectCard').first()).toContainText('Revised mark (2nd correction)7,75');

  // The delay of 1500 ms keeps the loading state up long enough to see that the old marks are
  // already gone.
  await university.faults([{ path: RESULTS, kind: 'slow', ms: 1500 }]);
  await choose(page, GENERAL_ACCESS, OVER_25);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(content(page)).toBeHidden();
  await expect(page.getByTestId('g25Content')).toContainText('Health sciences7,15');
  await expect(content(page).getByText('Final grade')).toBeHidden();

  await university.faults([{ path: RESULTS, kind: 'error' }]);
  await choose(page, OVER_25, OVER_40);
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await expect(content(page)).toBeHidden();
  await university.faults([]);
  // A step back asks for them again, and finds the exam that was chosen.
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await page.goBack();
  await expect(content(page)).toContainText("501 - Bachelor's Degree in BiologyFinal grade7,40");

  await context.setOffline(true);
  await choose(page, OVER_40, OVER_45);
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  // Nothing is pressed after the connection returns: the choice made offline has to load by
  // itself.
  await context.setOffline(false);
  await expect(content(page)).toContainText('Final grade6,25');

  await choose(page, OVER_45, WITHHELD);
  await expect(page.getByText('Marks are not showing because you have pending receipts')).toBeVisible();
  // Checked after the message is visible, because toBeHidden would also pass on a page that has
  // not loaded yet.
  await expect(page.getByText('9,999')).toBeHidden();
});
