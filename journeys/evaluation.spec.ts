/*
 * Opens teaching surveys from the home screen widget and from the full list, after both have shown
 * a failed request. Once the fault is lifted the widget loads, and the list is then read without a
 * connection. Which survey was opened is told from the last link recorded in qumoCalls.
 */
import type { Page } from '@playwright/test';
import { expect, openEntry, test } from './support';

const FAILED = /^This service is not available/;

const widget = (page: Page) => page.getByTestId('TeachingEvaluation');
const subjects = (page: Page, name: string) => page.getByTestId('TeachingEvaluationSubject').filter({ hasText: name });
/**
 * The name of the survey is percent-encoded in the link, so the text is decoded before it is
 * compared. If no link was opened this gives the word "undefined", and the comparison fails with a
 * readable message.
 */
const opened = async (page: Page) =>
  decodeURIComponent(
    await page.evaluate(() => String(qumoCalls.filter(({ name }) => name === 'openLink').at(-1)?.args)),
  );

test('a student opens a survey from the home screen and one from the list', async ({ openAs, university, context }) => {
  await university.faults([{ path: '/ac/evaluations', kind: 'error' }]);
  const page = await openAs('laia.serra');
  await page.getByRole('button', { name: 'Customize screen widgets' }).click();
  await page.getByRole('button', { name: 'Add: Teaching evaluation' }).click();
  await page.getByRole('button', { name: 'back', exact: true }).click();
  await widget(page).scrollIntoViewIfNeeded();
  await expect(widget(page)).toHaveText(FAILED);
  await openEntry(page, 'Academic', 'Teaching evaluation');
  await expect(page.getByTestId('flatList').getByText(FAILED)).toBeVisible();

  await university.faults([]);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await expect(widget(page).getByTestId('card')).toHaveCount(3);
  await widget(page).getByTestId('card').filter({ hasText: 'Genetics' }).click();
  expect(await opened(page)).toContain('Survey about Elena Ríos Marín');

  // Without a connection the list can only show what was received before.
  await context.setOffline(true);
  await openEntry(page, 'Academic', 'Teaching evaluation');
  await expect(subjects(page, 'Genetics')).toHaveCount(2);
  await expect(subjects(page, 'Ecology').getByText('Expired')).toBeVisible();
  // An expired survey is still listed, but offers nothing to press.
  await expect(subjects(page, 'Ecology').getByRole('button')).toHaveCount(0);
  await context.setOffline(false);
  await subjects(page, 'Conservation').getByRole('button', { name: 'Evaluate: Marina Soto' }).click();
  expect(await opened(page)).toContain('Survey about Marina Soto');
});
