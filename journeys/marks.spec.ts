/*
 * Follows a student through the marks, on the home screen's widget and in the full list with its
 * degrees and periods. The same review can be requested from either place, so one helper takes the
 * card of whichever screen is meant, and the tests check that the other screen learns of it.
 * Failures are set for the marks or the reviews alone, and the list has to recover from them by
 * returning, scrolling or reconnecting.
 */
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, test } from './support';

const REVIEWS = '/ac1/exams/examreview';
const MARKS = '/ac/grades/qualifiedsubjects';

const list = (page: Page) => page.getByTestId('flatList');
const card = (page: Page, subject: string) => page.getByTestId('MarksCard').filter({ hasText: subject });
/**
 * The name of the period is worked out from today, so -1 is last year's whenever the test runs.
 */
const period = (page: Page, fromNow: number) => page.getByRole('button', { name: academicYear(fromNow), exact: true });

/** The widget on the home screen, and the subjects in it. */
const widget = (page: Page) => page.getByTestId('Marks');
const widgetCard = (page: Page, subject: string) => widget(page).getByTestId('card').filter({ hasText: subject });

async function openMarks(page: Page) {
  await page.getByRole('button', { name: 'Grades' }).first().click();
  await expect(card(page, 'Genetics')).toBeVisible();
}

async function scrollTo(page: Page, subject: string) {
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await list(page).hover();
  await expect(async () => {
    // One turn may not reach the subject, so it is repeated; the short timeout keeps the attempts
    // close together.
    await page.mouse.wheel(0, 2000);
    await expect(card(page, subject)).toBeVisible({ timeout: 300 });
  }).toPass();
}

/**
 * Takes a card from the widget or from the list. The question has to name the subject, which shows
 * that the right card was pressed.
 */
async function requestReview(page: Page, of: ReturnType<typeof card>, subject: string) {
  await of.getByRole('button', { name: 'Revision request' }).click();
  await expect(page.getByText(`Are you sure you want to request a review of ${subject}?`)).toBeVisible();
  await page.getByText('Yes, I wish').click();
}

test('a student reads the marks of all periods, and answers a survey to see one', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await openMarks(page);
  await expect(page.getByText('96 of 240')).toBeVisible();
  await card(page, 'Ecology').getByText('View all announcements').click();
  await expect(card(page, 'Ecology').getByText('4.1')).toBeVisible();

  await scrollTo(page, 'Palaeontology');
  await list(page).getByText('View grades').click();
  await page.getByRole('button', { name: 'Evaluate' }).last().click();
  // The survey is checked by the recorded call to openLink, without having to visit the address.
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  // The address is percent-encoded, so the name can be read in it only after decoding.
  expect(decodeURIComponent(String(opened))).toContain('Survey about Marina Soto');
  await page.getByText('Later').click();

  await list(page).hover();
  await page.mouse.wheel(0, -9000);
  await period(page, -1).click();
  await expect(card(page, 'Botany')).toBeVisible();
  await expect(card(page, 'Genetics')).toBeHidden();
  await period(page, -2).click();
  await expect(page.getByText('No grades found')).toBeVisible();
});

test('a review is requested on both screens, once in vain', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await requestReview(page, widgetCard(page, 'Genetics'), 'Genetics');
  await expect(page.getByText('Your request has reached the teachers')).toBeVisible();
  await expect(widgetCard(page, 'Genetics').getByText(/^Remember that you have the review/)).toBeVisible();
  await university.faults([{ path: REVIEWS, kind: 'error' }]);
  await requestReview(page, widgetCard(page, 'Microbiology'), 'Microbiology');
  await expect(page.getByText('There was an error')).toBeVisible();

  await widgetCard(page, 'Introduction to oceanography').click();
  await expect(card(page, 'Introduction to oceanography')).toBeVisible();
  // The widget's card opened the list at the master's degree, while Genetics belongs to the
  // bachelor's.
  await page.getByText("Master's Degree in Marine Sciences").click();
  await page.getByText("Bachelor's Degree in Biology").click();
  await expect(card(page, 'Genetics').getByText(/^You have requested review/)).toBeVisible();
  await requestReview(page, card(page, 'Microbiology'), 'Microbiology');
  await expect(page.getByText('There was an error')).toBeVisible();
  await university.faults([]);
  // The refused request must leave the button usable, so that the same review can be asked for
  // again.
  await requestReview(page, card(page, 'Microbiology'), 'Microbiology');
  await expect(card(page, 'Microbiology').getByText(/^You have requested review/)).toBeVisible();
});

test('marks that cannot be had are told as a failure, and come once they can', async ({
  openAs,
  university,
  context,
}) => {
  await university.faults([{ path: MARKS, kind: 'error' }]);
  const page = await openAs('laia.serra');
  await expect(widget(page).getByText(/^This service is not available/)).toBeVisible();
  await page.getByRole('button', { name: 'Grades' }).first().click();
  await expect(list(page).getByText('Ooops!')).toBeVisible();
  await university.faults([]);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await expect(widgetCard(page, 'Genetics')).toBeVisible();
  await page.goBack();
  await expect(card(page, 'Genetics')).toBeVisible();

  await university.faults([{ path: MARKS, kind: 'error' }]);
  const failures = async () => (await university.calls()).filter(({ status }) => status === 500).length;
  // The log already holds the failures from the start of the test, so only a higher number shows
  // that scrolling has asked again.
  const before = await failures();
  await list(page).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await failures()).toBeGreaterThan(before);
  }).toPass();
  // The marks already loaded stay when those after them fail.
  await expect(card(page, 'Conservation of biodiversity')).toBeVisible();
  await university.faults([]);
  // Scrolling up and down again makes the list ask anew for the marks that failed.
  await page.mouse.wheel(0, -2000);
  await scrollTo(page, 'Palaeontology');

  await page.mouse.wheel(0, -9000);
  await context.setOffline(true);
  await period(page, -1).click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // Nothing is pressed after reconnecting: the chosen period has to load by itself.
  await expect(card(page, 'Botany')).toBeVisible();
});
