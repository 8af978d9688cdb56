/*
 * Plays a teacher who calls the roll of a group of 60 and checks which marks survive searching,
 * scrolling, going offline, leaving the app and the passing of days. Names come from the sandbox's
 * own student generator, so rows can be addressed by their place in the list. The small locator
 * helpers look at what is visible, and scrollTo brings far rows into the document before they are
 * touched. Tests about time install the page's clock before signing in and then move it with
 * passDay or leaveApp. Saved requests are read back to see exactly which marks were sent.
 */
import type { Page } from '@playwright/test';
import { studentsOf } from '../sandbox/areas/students';
import { day } from '../sandbox/content';
import { chooseDay, dayAhead } from './roomSteps';
import { expect, holdChanges, leaveApp, openEntry, test } from './support';

const LIST = '/ac/teaching/attendancelist';
const FAILED = /^This service is not available/;

const names = studentsOf({ codigo_asignatura: '26021' }, { codigo_grupo: 'G1', numero_alumnos: 60 }).map(
  ({ nombre_alumno }) => String(nombre_alumno),
);
/**
 * Places 0, 56 and 59 of 60 give the top row and two near the end, which are not rendered until
 * the list is scrolled. The empty defaults satisfy the type of an indexed access.
 */
const [first = '', late = '', last = ''] = [names[0], names[56], names[59]];
const other = dayAhead(1);

/**
 * The visible filter drops matches that are in the document but not on show, since an assertion or
 * click on several elements would fail.
 */
const told = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const card = (page: Page, name: string) => page.getByTestId('StudentCard').filter({ hasText: name, visible: true });
const mark = (page: Page, name: string) => card(page, name).getByRole('switch');
const all = (page: Page) => page.getByRole('switch', { name: /Total attendance/ }).filter({ visible: true });
const field = (page: Page) => page.getByPlaceholder('Search by first and last name').filter({ visible: true });
const save = (page: Page) => page.getByText('Save', { exact: true }).filter({ visible: true }).click();

/**
 * The offset counts from the day on which the journey runs, not from the page's clock. After
 * passDay has been called twice, the page's new current day is therefore 2.
 */
const expectDay = (page: Page, fromToday: number) =>
  expect(
    page
      .getByRole('button', { name: `Selected option ${day(fromToday).format('DD/MM/YYYY')}` })
      .filter({ visible: true }),
  ).toBeVisible();

/** The list renders only what is in view. */
async function scrollTo(page: Page, item: ReturnType<typeof card>, way = 1) {
  // Wheel events go to whatever lies under the pointer, so the pointer must be over the list
  // first.
  await page.getByTestId('flatList').filter({ visible: true }).hover();
  await expect(async () => {
    // A row that is not rendered cannot be scrolled to, so the wheel moves the list by 500 pixels,
    // downwards or, with way -1, upwards. The short timeout below makes a failed attempt end
    // quickly, and toPass starts the next one.
    if (!(await item.count())) await page.mouse.wheel(0, way * 500);
    await item.first().scrollIntoViewIfNeeded({ timeout: 300 });
  }).toPass({ intervals: [50] });
}

async function openGroup(page: Page, group: string, view: string) {
  const subject = page.getByTestId('AssistControlSubject').filter({ hasText: 'Ecology', visible: true });
  await scrollTo(page, subject);
  // The same row offers several views, and the view's text decides which page opens.
  await subject.getByTestId('GroupRow').filter({ hasText: group }).getByText(view).click();
}

/** Begins a roll call on a clock that the journey sets. */
async function markFirst(page: Page, openAs: (name: string) => Promise<Page>) {
  // The clock has to be installed before the app loads, so that the app's timers and dates run on
  // it from the start. The mark set at the end is left unsaved for the callers.
  await page.clock.install();
  await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Mornings', 'Roll call');
  await mark(page, first).click();
}

test('a teacher calls the roll of a large group, and nothing marked is lost on the way', async ({
  openAs,
  context,
}) => {
  const page = await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Mornings', 'Roll call');
  await expect(all(page)).toBeVisible();
  await chooseDay(page, 'Date', other);
  await all(page).click();
  await expect(mark(page, first)).toBeChecked();
  await scrollTo(page, card(page, last));
  await mark(page, last).click();
  // Needs no scrolling of its own: this row is three above the last one, which has just been
  // brought into view.
  await mark(page, late).click();

  await scrollTo(page, field(page), -1);
  // The switch for everybody is on only while nobody is left out, and two students have been
  // unmarked by now.
  await expect(all(page)).not.toBeChecked();
  await field(page).fill(late);
  await field(page).press('Enter');
  await expect(card(page, first)).toBeHidden();
  await expect(mark(page, late)).not.toBeChecked();
  // Emptying the search brings the other rows back with the marks they had, so filtering does not
  // discard any.
  await field(page).fill('');
  await expect(mark(page, first)).toBeChecked();

  const linked = page.getByTestId('StudentCard').filter({ has: page.getByLabel(/^Web/), visible: true });
  await linked.first().getByLabel(/^Web/).click();
  await expect(mark(page, first)).toBeHidden();
  await page.goBack();
  await context.setOffline(true);
  await save(page);
  await expect(told(page, 'Disconnected from internet')).toBeVisible();
  await page.goBack();
  await context.setOffline(false);
  // After the save that failed offline, the group is opened anew and the same day chosen, and the
  // marks are still there.
  await openGroup(page, 'Mornings', 'Roll call');
  await chooseDay(page, 'Date', other);
  await expect(mark(page, first)).toBeChecked();

  // The press that leaves the field is for the list on show, and the search follows.
  await field(page).fill(late);
  // The search text has not been confirmed with Enter, so this press both leaves the field and
  // saves. The first attempt is refused with a message, and the second one goes through.
  await save(page);
  await expect(told(page, 'Somebody else is saving the roll of this group')).toBeVisible();
  await expect(card(page, first)).toBeHidden();
  await save(page);
  await expect(told(page, 'Saved attendance')).toBeVisible();

  // Marks that are never sent are found by a step back, and not by whoever opens the group anew.
  await page.goBack();
  await openGroup(page, 'Mornings', 'Roll call');
  await expect(mark(page, first)).not.toBeChecked();
  // This mark belongs to the day the page opens with, not to the one saved above, and it is never
  // sent.
  await mark(page, first).click();
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Laboratory', 'Roll call');
  await expect(told(page, 'Proceedings closed')).toBeVisible();
  // The groups and the two pages of the menu lie between them.
  for (let step = 0; step < 4; step += 1) await page.goBack();
  await expect(mark(page, first)).toBeChecked();
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Mornings', 'Roll call');
  await expect(mark(page, first)).not.toBeChecked();

  await chooseDay(page, 'Date', other);
  // What was saved is the whole roll, although a search for one student was active at the time. Of
  // the 60 marked at once, places 56 and 59 were taken back, and place 57 between them is still
  // marked.
  await expect(mark(page, first)).toBeChecked();
  await scrollTo(page, card(page, last));
  await expect(mark(page, last)).not.toBeChecked();
  await expect(mark(page, late)).not.toBeChecked();
  await expect(mark(page, names[57] ?? '')).toBeChecked();
});

test('everybody is marked at once among those who are sought, and never the others', async ({ openAs, page }) => {
  // The wait starts before the request can happen and is awaited at the end, otherwise a quick
  // request could be missed.
  const saved = page.waitForRequest(
    (request) => request.method() === 'POST' && /attendancecontrol/.test(request.url()),
  );
  await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Mornings', 'Roll call');
  await field(page).fill(`${late} `);
  // The rows do not answer the new text yet when this is pressed. The press lets the search take
  // effect and marks nobody, neither the student sought nor the hidden ones.
  await all(page).click();
  await expect(card(page, first)).toBeHidden();
  await expect(all(page)).not.toBeChecked();
  await expect(mark(page, late)).not.toBeChecked();
  // A phone's keyboard adds the blank, and the rows answer this text already.
  await field(page).fill(`${late} `);
  await all(page).click();
  await expect(mark(page, late)).toBeChecked();
  await save(page);
  // The array must match in full, so a second student in the body would fail the test.
  expect((await saved).postDataJSON().alumnos).toEqual([expect.objectContaining({ asistencia_alumno: 'S' })]);
});

test('after a while away from the app a roll call shows what another phone has marked, and saves it with the own marks', async ({
  openAs,
  page,
}) => {
  await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Mornings', 'Roll call');
  const [, second = '', third = ''] = names;
  await mark(page, second).click();
  await expect(mark(page, second)).toBeChecked();
  // The real answer is fetched and one mark is added to it, as if another phone had saved it in
  // the meantime. The own mark on the second student is still unsaved and must outlive the reload.
  await page.route(`**${LIST}?*`, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    for (const student of json.items[0].alumnos) if (student.nombre_alumno === third) student.asistencia_alumno = 'S';
    await route.fulfill({ response, json });
  });
  // The list comes in pages, so counting the first page counts whole reloads. Nine minutes away
  // cause none and eleven cause one, which gives the 1 expected below.
  let answers = 0;
  page.on('response', (response) => {
    if (response.ok() && response.url().includes(LIST) && response.url().endsWith('page=0')) answers += 1;
  });
  await leaveApp(page, 9);
  await leaveApp(page, 11);
  await expect(mark(page, third)).toBeChecked();
  await expect(mark(page, second)).toBeChecked();
  expect(answers).toBe(1);
  const saved = page.waitForRequest(
    (request) => request.method() === 'POST' && /attendancecontrol/.test(request.url()),
  );
  await save(page);
  const { alumnos } = (await saved).postDataJSON();
  // One mark is the teacher's own and one came with the reloaded list.
  expect(
    alumnos.filter(({ asistencia_alumno }: { asistencia_alumno: string }) => asistencia_alumno === 'S'),
  ).toHaveLength(2);
});

test('closed minutes stay as they are, and half a group is no roll to call', async ({ openAs, university }) => {
  const page = await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Laboratory', 'Roll call');
  await expect(told(page, 'Proceedings closed')).toBeVisible();
  await expect(page.getByRole('switch').filter({ visible: true }).first()).toBeDisabled();
  await expect(told(page, 'Save')).toBeHidden();
  await page.goBack();

  await openGroup(page, 'Mornings', 'View assistance');
  await expect(told(page, '60 Students')).toBeVisible();
  await scrollTo(page, card(page, last));
  await expect(card(page, names[58] ?? '')).toContainText('assist');
  await page.goBack();

  await university.faults([{ path: LIST, kind: 'error' }]);
  await openGroup(page, 'Mornings', 'Roll call');
  await expect(told(page, FAILED)).toBeVisible();
  // Without the list there must be no way to save, since a roll sent from a part of the group
  // would be incomplete.
  await expect(told(page, 'Save')).toBeHidden();
});

test('overnight a roll call goes on to the next day, unless marks would be lost', async ({
  openAs,
  university,
  page: { clock },
}) => {
  // This clock belongs to the same page that openAs signs in on, and it must be installed before
  // that.
  await clock.install();
  const page = await openAs('elena.rios');
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Mornings', 'Roll call');
  await expectDay(page, 0);
  await mark(page, first).click();
  // With an unsaved mark the page stays on its day and says so, because moving on would lose the
  // mark.
  await university.passDay(page);
  await expect(told(page, "This attendance hasn't been saved yet")).toBeVisible();
  await expectDay(page, 0);
  // Taken back, it is as the back end has it.
  await mark(page, first).click();
  await expect(mark(page, first)).not.toBeChecked();
  await university.passDay(page);
  // Two days have passed, and the page goes straight to the current one without stopping at day 1.
  await expectDay(page, 2);
});

test('whoever saves the marks of yesterday in the morning goes on with that day, but not after a long absence', async ({
  openAs,
  university,
  page,
}) => {
  await markFirst(page, openAs);
  await university.passDay(page);
  await expect(told(page, "This attendance hasn't been saved yet")).toBeVisible();
  // No call may be under way when a day passes, or the phone's clock would seem wrong.
  const comeBack = async (minutes: number) => {
    // Listening starts before the app is left, as the answer may arrive as soon as it is back.
    const answered = page.waitForResponse((response) => response.url().includes(LIST));
    await leaveApp(page, minutes);
    await answered;
    // Only the whole list can be saved.
    await expect(told(page, /^Save$/)).toBeVisible();
  };
  await comeBack(10);
  await save(page);
  await expect(told(page, 'Somebody else is saving the roll of this group')).toBeVisible();
  await save(page);
  await expect(told(page, 'Saved attendance')).toBeVisible();
  await expect(mark(page, first)).toBeChecked();
  // Saving does not itself move the page on: the teacher stays on the day just saved. Eleven
  // minutes away, further below, then lead to day 1.
  await expectDay(page, 0);
  // Also after a look at another group.
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Laboratory', 'Roll call');
  await expect(told(page, 'Proceedings closed')).toBeVisible();
  for (let step = 0; step < 4; step += 1) await page.goBack();
  await expect(told(page, /^Save$/)).toBeVisible();
  await expect(mark(page, first)).toBeChecked();
  await expectDay(page, 0);
  await comeBack(11);
  await expectDay(page, 1);
  // Marks keep also a day that was chosen, and then it is told.
  await chooseDay(page, 'Date', day(0));
  await mark(page, first).click();
  await university.passDay(page);
  await comeBack(11);
  await expect(told(page, "This attendance hasn't been saved yet")).toBeVisible();
  await expectDay(page, 0);
  // It stays for whoever chooses it anew.
  await chooseDay(page, 'Date', day(0));
  await save(page);
  await expect(told(page, 'Saved attendance')).toBeVisible();
  await comeBack(11);
  await expectDay(page, 0);
  // But the class of another day isn't called there.
  await university.passDay(page);
  await comeBack(11);
  // A day chosen by hand survives an absence on the same day, but not a change of day. passDay has
  // been called three times in this test, so the current day is 3.
  await expectDay(page, 3);
});

test('a roll call that was saved while another group was open goes on to the next day', async ({
  openAs,
  university,
  page,
}) => {
  await markFirst(page, openAs);
  // Holds back the answer to the save until answer is called, so that it arrives while the other
  // group is open.
  const answer = await holdChanges(page, '/ac/teaching/attendancecontrol');
  await save(page);
  await openEntry(page, 'Academic', 'Roll call');
  await openGroup(page, 'Aquarium', 'Roll call');
  await expect(told(page, 'Aquarium')).toBeVisible();
  await answer({ body: '' });
  await expect(told(page, 'Saved attendance')).toBeVisible();
  // Each attempt takes one more step back and gives the roll call a second to appear, so the
  // number of pages in between need not be known.
  await expect(async () => {
    await page.goBack();
    await expect(mark(page, first)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expectDay(page, 0);
  await university.passDay(page);
  // The late answer has to clear the unsaved state of a page that was not on show. Otherwise the
  // roll call would stay on day 0.
  await expectDay(page, 1);
});
