/*
 * Browser tests of the exam list: its filters and subject search, the hour shown and exported by a
 * phone in another time zone, and what appears while requests fail, the connection is lost or
 * answers come late. The helpers look up visible controls by their text, and the tests share
 * nothing but them. Faults are set on the sandbox university in the middle of a test and end with
 * `faults([])`, so the place of those calls between the clicks decides which request is hit.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, openEntry, test } from './support';

/**
 * Several cards may name one subject, so the first is taken. Because hidden cards are filtered out
 * beforehand, `toBeHidden` on this locator means that no visible card has the subject.
 */
const card = (page: Page, subject: string) =>
  page.getByTestId('agendaCard').filter({ hasText: subject, visible: true }).first();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const openExams = (page: Page) => openEntry(page, 'Academic', 'Exams');

/**
 * The selector is found by the text it shows at the moment: its label at first, and the chosen
 * value afterwards. The option is the last match, as the same text can also stand earlier in the
 * page.
 */
async function choose(page: Page, selector: string, option: string) {
  await page.getByText(selector, { exact: true }).filter({ visible: true }).click();
  await page.getByText(option, { exact: true }).filter({ visible: true }).last().click();
}

test('the exams to come are found behind pages of past ones, and by their filters', async ({ openAs }) => {
  const page = await openAs('joana.mas');
  await openExams(page);
  await expect(card(page, 'Ecology')).toContainText('Exam call Ordinary');
  await expect(card(page, 'Ecology')).toContainText('Faculty of Sciences. Classroom 2.3');

  await button(page, 'filter search').click();
  // Nothing has been chosen yet, so there is nothing to apply.
  await expect(button(page, 'Apply filters')).toBeDisabled();
  await choose(page, 'Period', `Year ${academicYear(-1)}`);
  await choose(page, 'Exam call', 'Extraordinary');
  await page.getByText('Defeated').filter({ visible: true }).click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Chemistry')).toBeVisible();
  await expect(card(page, 'Ecology')).toBeHidden();

  await button(page, 'filter search').click();
  // The calls of another period are others.
  await choose(page, `Year ${academicYear(-1)}`, `Year ${academicYear()}`);
  await choose(page, 'Exam call', 'Midterm');
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Zoology')).toContainText('Exam call Midterm');

  await button(page, 'filter search').click();
  await button(page, 'Clean').click();
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Ecology')).toContainText('Exam call Ordinary');
  await page.getByPlaceholder('Search by subject').filter({ visible: true }).fill('physio');
  // Leaving the field is what sends the search here; the text alone has not been submitted.
  await page.keyboard.press('Tab');
  await expect(card(page, 'Ecology')).toBeHidden();
  await expect(card(page, 'Animal physiology')).toBeVisible();

  // The field says what its rows answer, also when that was changed beside the filters.
  const search = page.getByPlaceholder('Search by subject').filter({ visible: true });
  await search.fill('zoo');
  await button(page, 'filter search').click();
  await expect(search).toHaveValue('zoo');
  await search.fill('eco');
  await button(page, 'Apply filters').click();
  await expect(card(page, 'Ecology')).toBeVisible();
  await expect(search).toHaveValue('eco');

  // Opened anew, it begins anew.
  await openExams(page);
  await expect(card(page, 'Ecology')).toBeVisible();
});

test.describe('with a phone in another zone', () => {
  // Ten in the morning in Madrid is usually one at night in this zone, so an hour converted to the
  // phone's zone would fail the test.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('an exam keeps its hour', async ({ openAs }) => {
    const page = await openAs('laia.serra');
    await openExams(page);
    await expect(card(page, 'Ecology')).toContainText('10:00');
    // The wait starts before the click, or a quick download would be missed. Ten in Madrid is
    // 09:00 UTC in winter and 08:00 in summer; taken as Los Angeles time it would be 18:00 or
    // 17:00.
    const download = page.waitForEvent('download');
    await card(page, 'Ecology').getByText('Add').click();
    // Ten o'clock in Madrid, in winter or in summer.
    expect(await readFile(await (await download).path(), 'utf8')).toMatch(/DTSTART:\d{8}T0[89]0000Z/);
  });
});

test('failures and lost connections are told, and the list comes when they are over', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('laia.serra');
  await university.faults([{ path: '/ac1/exams', kind: 'error' }]);
  await openExams(page);
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await button(page, 'filter search').click();
  await page.getByText('Study plan', { exact: true }).click();
  // The list behind the sheet may still show the same message, hence the last one.
  await expect(page.getByText(/^This service is not available/).last()).toBeVisible();
  await university.faults([]);
  await context.setOffline(true);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('ScreenModal')).toBeHidden();
  await button(page, 'back').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // No click comes between the reconnection and this line: the list has to load by itself.
  await expect(card(page, 'Ecology')).toBeVisible();

  // A slow answer doesn't take the place of the next one.
  await university.faults([{ path: '/ac1/exams/examlist', kind: 'slow', ms: 1500 }]);
  const search = page.getByPlaceholder('Search by subject').filter({ visible: true });
  await search.fill('zoo');
  await page.keyboard.press('Tab');
  await search.fill('animal');
  await university.faults([]);
  await page.keyboard.press('Tab');
  await expect(card(page, 'Animal physiology')).toBeVisible();
  // Outlasts the 1500 ms of the held answer; checked earlier, the absence of Zoology would prove
  // nothing.
  await page.waitForTimeout(1700);
  await expect(card(page, 'Zoology')).toBeHidden();
});
