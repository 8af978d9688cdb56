/*
 * Follows a teacher from the groups of an academic year to the students in them, by opening a
 * group or by searching for a name across groups. The chosen year and the search text have to
 * behave sensibly on the way back, which is why the steps go back and forth so often. A second
 * test breaks the calls for groups and students and expects the lists to recover.
 */
import type { Page } from '@playwright/test';
import { academicYear } from '../sandbox/areas/academic';
import { expect, openEntry, test } from './support';

const GROUPS = '/ac/teaching/groupslist';
const STUDENTS = '/ac/teaching/studentsgroups';
const PHOTO = '/ac/utilities/downloadphoto';
const FAILED = /^This service is not available/;
const OFFLINE = /^You are offline/;

/**
 * An empty text matches any element with the test id, as in the checks for a first StudentCard.
 */
const shown = (page: Page, testId: string, text: string) =>
  page.getByTestId(testId).filter({ hasText: text, visible: true });
const told = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const field = (page: Page) => page.getByPlaceholder('Search by first and last name').filter({ visible: true });
/**
 * 0 stands for the current academic year and -1 for the one before. Botany is looked for under -1,
 * Animal physiology under 0.
 */
const period = (page: Page, fromNow = 0) =>
  page.getByRole('button', { name: academicYear(fromNow), exact: true }).filter({ visible: true });
const groupOf = (page: Page, subject: string, group: string) =>
  shown(page, 'ListCard', subject).getByTestId('GroupRow').filter({ hasText: group });

test('a teacher finds a student across all groups, and comes back to the same period', async ({
  openAs,
  university,
}) => {
  const page = await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Students');
  await expect(shown(page, 'ListCard', 'Animal physiology')).toBeVisible();
  await period(page, -1).click();
  await expect(shown(page, 'ListCard', 'Botany')).toBeVisible();
  await field(page).fill('greta');
  await field(page).press('Enter');
  // A locator is looked up anew at each use, so this one also serves for the later searches below.
  const found = shown(page, 'SearchStudentsCard', 'Botany').first();
  await expect(found).toContainText('Greta');

  // The same text again: Enter opens what leaving the field doesn't.
  await page.goBack();
  await field(page).click();
  // Pressing the period takes the focus from the field while "greta" is still in it. The groups
  // must stay, not the results.
  await period(page, -1).click();
  await expect(shown(page, 'ListCard', 'Botany')).toBeVisible();
  await field(page).press('Enter');
  await expect(found).toContainText('Greta');
  await found.getByText('Group 1 - Mornings').click();
  await expect(told(page, '60 students')).toBeVisible();
  await expect(shown(page, 'StudentCard', '').first()).toBeVisible();
  await page.goBack();
  await expect(shown(page, 'ListCard', 'Botany')).toBeVisible();
  // The group was opened from a result, yet the way back ends at the list of groups with the
  // search emptied.
  await expect(field(page)).toHaveValue('');

  // A press on a group ends the editing, and only the group opens.
  await field(page).fill('greta');
  await groupOf(page, 'Botany', 'Mornings').getByRole('button').click();
  await expect(told(page, '60 students')).toBeVisible();
  // The field now belongs to the open group, whose students give way to the message when no name
  // matches.
  await field(page).fill('nobody');
  await field(page).press('Enter');
  await expect(told(page, 'No result found for your search "nobody"')).toBeVisible();
  await expect(told(page, '60 students')).toBeHidden();
  const photos = async () => (await university.calls()).filter(({ path }) => path === PHOTO).length;
  const before = await photos();
  await page.goBack();
  await groupOf(page, 'Botany', 'Mornings').getByRole('button').click();
  await expect(shown(page, 'StudentCard', '').first()).toBeVisible();
  // Opening the same group a second time must not request its photos again. The count is read
  // after a first card has appeared, so the list has been drawn by then.
  expect(await photos()).toBe(before);

  // The period chosen over the results holds for the groups too, also when it is the one of an earlier visit.
  await page.goBack();
  // The first step back leaves the group, the second leaves the groups altogether, so the entry
  // opens afresh on the current year.
  await page.goBack();
  await openEntry(page, 'Academic', 'Students');
  await expect(shown(page, 'ListCard', 'Animal physiology')).toBeVisible();
  await field(page).fill('greta');
  await field(page).press('Enter');
  await expect(shown(page, 'SearchStudentsCard', 'Animal physiology').first()).toBeVisible();
  await period(page, -1).click();
  // This is the Botany result of the year before: changing the period repeats the search without
  // another Enter.
  await expect(found).toBeVisible();
  await page.goBack();
  await expect(shown(page, 'ListCard', 'Botany')).toBeVisible();
});

test('groups and students survive failures and a lost connection', async ({ openAs, university, context }) => {
  const page = await openAs('elena.rios');
  await university.faults([{ path: GROUPS, kind: 'error' }]);
  await openEntry(page, 'Academic', 'Students');
  await expect(told(page, FAILED)).toBeVisible();
  await university.faults([]);
  await context.setOffline(true);
  await period(page, -1).click();
  await expect(told(page, OFFLINE)).toBeVisible();
  await context.setOffline(false);
  // Nothing is pressed after the connection returns. The list has to ask again by itself.
  await expect(shown(page, 'ListCard', 'Botany')).toBeVisible();

  await university.faults([{ path: STUDENTS, kind: 'error' }]);
  await groupOf(page, 'Botany', 'Mornings').getByRole('button').click();
  await expect(told(page, FAILED)).toBeVisible();
  await university.faults([]);
  await page.goBack();
  // Back to the current year, whose list is long enough to have a further page.
  await period(page).click();

  // A further page fails once, and comes when one scrolls on.
  await expect(shown(page, 'ListCard', 'Animal physiology')).toBeVisible();
  await university.faults([{ path: GROUPS, kind: 'error' }]);
  const list = page.getByTestId('flatList').filter({ visible: true });
  const failures = async () =>
    (await university.calls()).filter(({ path, status }) => path === GROUPS && status >= 500);
  const before = (await failures()).length;
  // The wheel acts on whatever lies under the mouse, so the mouse must rest on the list first.
  await list.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    // Scrolling goes on until one more failed call is recorded. Without this proof the fault could
    // be lifted before it had met the further page.
    expect((await failures()).length).toBeGreaterThan(before);
  }).toPass();
  await university.faults([]);
  await expect(async () => {
    // At the end of the list another turn downwards would move nothing. Going up a little first
    // brings the end into view anew, which makes the list ask again.
    await page.mouse.wheel(0, -300);
    await page.mouse.wheel(0, 2000);
    await expect(shown(page, 'ListCard', 'Zoology')).toBeVisible({ timeout: 300 });
  }).toPass();
});
