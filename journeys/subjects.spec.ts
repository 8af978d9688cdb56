/*
 * Covers the subjects of students and teachers: the paged list for each study plan and academic
 * year, the groups behind a subject, and the widget on the home screen. The helpers choose visible
 * elements by test id and text, because screens left behind remain in the page. Many checks come
 * in pairs, one for what has to appear and one for what must have gone, so that data of another
 * year or plan cannot slip through. The later tests delay or break calls and expect each list to
 * recover.
 */
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, test } from './support';

// Screens that one has come from stay in the page, hidden.
const visible = (page: Page, testId: string, text: string) =>
  page.getByTestId(testId).filter({ hasText: text, visible: true });
const subject = (page: Page, name: string) => visible(page, 'SubjectCard', name);
const group = (page: Page, name: string) => visible(page, 'GroupCard', name);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

const NONE = 'No subjects found';
const FAILED = /^This service is not available/;

/**
 * Goes by the Services tab first, so it works from whichever screen shows the tabs. The search
 * within menuSection keeps buttons of the same name elsewhere out of it.
 */
async function open(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByTestId('menuSection').getByRole('button', { name: entry, exact: true }).click();
}

/**
 * The plan now shown serves as the button that opens the choice, so the caller has to know which
 * one is selected.
 */
async function choosePlan(page: Page, from: string, to: string) {
  await page.getByText(from).click();
  await page.getByText(to).click();
}

/** A page that failed is asked for again when the end comes back into view. */
async function scrollTo(page: Page, name: string) {
  // The mouse has to rest on the list, because the wheel scrolls what lies under it.
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    // Up and then down again, since a list that already stands at its end would not move and so
    // would not ask for the failed page.
    await page.mouse.wheel(0, -1000);
    await page.mouse.wheel(0, 2000);
    await expect(subject(page, name)).toBeInViewport({ timeout: 300 });
  }).toPass();
}

test('a student reads the subjects to the last page, and finds them as they were left', async ({ openAs }) => {
  const page = await openAs('laia.serra');
  await open(page, 'Subjects');
  // Two neighbouring texts of the card, "6 Credits" and "Compulsory", run together because no
  // space separates them in the page.
  await expect(subject(page, 'Animal physiology [26023]')).toContainText('6 CreditsCompulsory');
  await scrollTo(page, 'Zoology');
  await subject(page, 'Work placement').click();
  await expect(page.getByText('No data found')).toBeVisible();
  await button(page, 'back').click();
  // Being in the viewport is more than being visible: the list must have kept its scroll position
  // while the other screen was open.
  await expect(subject(page, 'Zoology')).toBeInViewport();

  await page.mouse.wheel(0, -9000);
  await button(page, academicYear(-1)).click();
  await expect(subject(page, 'Botany')).toBeVisible();
  // The same subject has other groups in each period.
  await subject(page, 'Genetics').click();
  await expect(group(page, 'Group 8 - Afternoons')).toBeVisible();
  // Group 1 belongs to the current year. Seeing it here would mean that groups were kept by
  // subject alone, without regard to the period.
  await expect(group(page, 'Group 1 - Mornings')).toBeHidden();
  await button(page, 'back').click();
  await expect(subject(page, 'Botany')).toBeVisible();
  await button(page, academicYear()).click();
  await subject(page, 'Genetics').click();
  await expect(group(page, 'Group 1 - Mornings')).toBeVisible();
  // The wait begins before the click, or a quick download could be over before anyone listened for
  // it.
  const document = page.waitForEvent('download');
  await button(page, 'Teaching program').click();
  expect((await document).suggestedFilename()).toBe('Teachingprogram26012.pdf');
  await button(page, 'back').click();

  await choosePlan(page, "Bachelor's Degree in Biology", "Master's Degree in Marine Sciences");
  await expect(page.getByText(NONE)).toBeVisible();
  // Subjects of the former plan must not remain below the message of the empty one.
  await expect(subject(page, 'Genetics')).toBeHidden();
});

test('a group leads to its timetable, course and teachers', async ({ openAs, university }) => {
  const page = await openAs('laia.serra');
  await page.getByTestId('Subjects').getByText('Ecology').click();
  const lectures = group(page, 'Group 1 - Mornings');
  await lectures.getByText('Virtual campus').click();
  const opened = await page.evaluate(() => qumoCalls.filter(({ name }) => name === 'openLink').map(({ args }) => args));
  // Compares whole argument lists: exactly one link was opened, with the address as its one
  // argument.
  expect(opened).toEqual([[`${university.url}/media/page/teoria`]]);
  await lectures.getByText('My teachers').click();
  await expect(page.getByText('Elena Ríos Marín')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Elena Ríos Marín')).toBeHidden();
  await lectures.getByText('Timetable').click();
  // The last matching heading is taken because screens that were left stay in the page, and a
  // second match would make the locator ambiguous.
  await expect(page.getByRole('heading', { name: 'Timetable' }).last()).toBeVisible();
  await page.goBack();
  await expect(lectures).toBeVisible();
});

test('a subject does not wait for what its groups have besides, and asks for it again when it is opened anew', async ({
  openAs,
  university,
}) => {
  const courses = '/ac/general/elearningservices';
  const page = await openAs('laia.serra');
  await open(page, 'Subjects');
  await university.faults([{ path: courses, kind: 'hang' }]);
  await subject(page, 'Ecology').click();
  const lectures = group(page, 'Group 1 - Mornings');
  // Has to come before the negative check. A card that had not yet been filled would also lack
  // "Virtual campus".
  await expect(lectures).toContainText('Timetable');
  await expect(lectures).not.toContainText('Virtual campus');
  await button(page, 'back').click();
  await university.faults([]);
  await subject(page, 'Ecology').click();
  // The first request never got its answer, so the text can appear only if opening the subject
  // again makes a new one.
  await expect(lectures).toContainText('Virtual campus');
});

test('a teacher finds the students of a group, and groups without any', async ({ openAs }) => {
  const page = await openAs('joana.mas');
  await open(page, 'My subjects');
  await expect(subject(page, 'Evolution')).toContainText('0 students');
  await button(page, academicYear(-1)).click();
  // Evolution is listed for the current year alone, so its absence shows that the list has changed
  // over.
  await expect(subject(page, 'Evolution')).toBeHidden();
  await subject(page, 'Botany').click();
  await expect(group(page, 'Group 1 - Mornings')).toContainText('Roll call');
  await button(page, 'back').click();
  await button(page, academicYear()).click();
  await subject(page, 'Ecology').click();
  await expect(group(page, 'Group 1 - Mornings')).toContainText('Students');
  await expect(group(page, 'Group 4 - Autumn trips')).toContainText('No students');
  // A group without students says so and offers no roll call, while Group 1 beside it has both its
  // students and the call.
  await expect(group(page, 'Group 4 - Autumn trips')).not.toContainText('Roll call');

  await group(page, 'Group 1 - Mornings').getByText('Students').click();
  await expect(page.getByText('60 students')).toBeVisible();
  await page.goBack();
  await group(page, 'Group 1 - Mornings').getByText('Roll call').click();
  await expect(page.getByRole('switch').first()).toBeVisible();
});

test('the subjects survive failures, slow answers and lost connections', async ({ openAs, university, context }) => {
  const page = await openAs('laia.serra');
  const list = '/ac/enrolment/enrolledsubjects';
  await university.faults([{ path: list, kind: 'error' }]);
  await open(page, 'Subjects');
  await expect(page.getByText(FAILED).filter({ visible: true })).toBeVisible();

  // Each list now takes 1.5 seconds, so the second choice of a year is made while the answer to
  // the first is still on its way.
  await university.faults([{ path: list, kind: 'slow', ms: 1500 }]);
  await button(page, academicYear(-1)).click();
  await button(page, academicYear(-2)).click();
  await university.faults([]);
  await expect(subject(page, 'Cell biology')).toBeVisible();
  // As long as the delay, so the answer for the year before, with Botany, has had time to arrive.
  // It must not replace the list of the year chosen last.
  await page.waitForTimeout(1500);
  await expect(subject(page, 'Botany')).toBeHidden();

  await context.setOffline(true);
  await button(page, academicYear()).click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // The list comes by itself once the connection is back; no button is pressed between.
  await expect(subject(page, 'Animal physiology')).toBeVisible();

  await context.setOffline(true);
  await subject(page, 'Ecology').click();
  await expect(page.getByText(/^You are offline/).filter({ visible: true })).toBeVisible();
  await context.setOffline(false);
  // The groups of a subject recover in the same way as the list of subjects does.
  await expect(group(page, 'Group 1 - Mornings')).toBeVisible();
  await button(page, 'back').click();

  await university.faults([{ path: list, kind: 'error' }]);
  // Statuses from 500 up are the failed answers. Counting them shows that a further page was
  // really asked for and refused.
  const failures = async () => (await university.calls()).filter(({ path, status }) => path === list && status >= 500);
  const before = (await failures()).length;
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await page.mouse.wheel(0, 2000);
  await expect.poll(async () => (await failures()).length).toBeGreaterThan(before);
  // The failure of a further page must leave the subjects already loaded in place.
  await expect(subject(page, 'Evolution')).toBeVisible();
  await university.faults([]);
  // Zoology is on the last page, so reaching it proves that the failed page was requested again.
  await scrollTo(page, 'Zoology');
});

test('the home screen shows the subjects of all study plans, or that they could not be had', async ({
  openAs,
  university,
}) => {
  // Set before the app opens, because the widget loads its data with the home screen.
  await university.faults([{ path: '/ac/utilities/academicperiodsenrollment', kind: 'error' }]);
  const page = await openAs('marc.vidal');
  const widget = page.getByTestId('Subjects');
  await expect(widget.getByText(FAILED)).toBeVisible();
  await university.faults([]);
  // Leaving the home screen and returning to it is what makes the widget ask again; the fault has
  // been lifted just before.
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await expect(widget.getByText('Ecology')).toBeVisible();
  // Chemistry belongs to a further study plan, which stays folded away until "See more plans" is
  // pressed.
  await expect(widget.getByText('Chemistry')).toBeHidden();
  await widget.getByText('See more plans').click();
  await expect(widget.getByText('Chemistry', { exact: true })).toBeVisible();
  await widget.getByText('See less plans').click();
  await expect(widget.getByText('Chemistry')).toBeHidden();
});
