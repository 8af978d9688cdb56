/*
 * Plays the absences screens through in a browser against the test university. The first test
 * files leave by days and by hours and looks for it in the lists; the second makes single services
 * fail and checks what is told and kept; the third holds back the answer to a request while the
 * person goes on typing. The helpers at the top find cards and buttons by what is visible, and the
 * tests build on the data that each person starts with.
 */
import type { Page } from '@playwright/test';
import { expect, holdChanges, openEntry, test } from './support';

const LEAVE = '/rrhh/license';
const FAILED = /^This service is not available/;

/**
 * Only visible matches count, so that a copy on a screen that lies hidden in the page is not taken
 * for the one in front.
 */
const summary = (page: Page, leave: string) =>
  page.getByTestId('AbsencesPermissionsCard').filter({ hasText: leave, visible: true });
const requests = (page: Page) => page.getByTestId('PermissionRequestCard').filter({ visible: true });
const requested = (page: Page, duration: string) => requests(page).filter({ hasText: `${duration} requested` });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const save = (page: Page) => button(page, 'Save').click();

async function chooseType(page: Page, leave: string) {
  await page.getByText('Absence type', { exact: true }).filter({ visible: true }).click();
  // The name of the leave may stand on the screen already, so the last match is taken, the option
  // in the list just opened.
  await page.getByText(leave, { exact: true }).last().click();
}

/** Days of this month on which nobody has leave yet. */
async function chooseDay(page: Page, field: string, day: number) {
  // The button is found by its spoken label, which begins with "Selector of From." and goes on
  // with what is chosen.
  await button(page, new RegExp(`^Selector of ${field}\\.`)).click();
  // The space before the number and the capital after it keep day 2 from matching 12 or 20.
  await button(page, new RegExp(` ${day} [A-Z]`)).click();
  await button(page, 'Confirm').click();
  // The next step may open another sheet with a "Confirm" of its own, so this one has to be gone
  // first.
  await expect(button(page, 'Confirm')).toHaveCount(0);
}

test('an employee files two days of leave with a document, then some hours, and finds them in the lists', async ({
  openAs,
  context,
}) => {
  const page = await openAs('tomas.herrero');
  await openEntry(page, 'Staff', 'Absences');
  await expect(summary(page, 'Christmas closure')).toContainText('5 Approved');
  await page.getByText('Consultation of absences by period').click();
  await chooseType(page, 'Personal matters');
  // The starting point for the count of 2 further down, after one more request of this type.
  await expect(requests(page)).toHaveCount(1);

  await page.getByText('New absence request').filter({ visible: true }).click();
  await expect(page.getByText('You selected 5 days')).toBeVisible();
  await chooseType(page, 'Personal matters');
  await expect(page.getByText('6 Available, 5 Remaining')).toBeVisible();
  const reason = page.getByLabel('Reason for the request');
  await reason.fill('Moving house');
  // The wait starts before the click, or the event could pass unheard. Awaiting it here would
  // block, as only the click brings it about.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Add file').click();
  await (await chooser).setFiles({ name: 'lease.pdf', mimeType: 'application/pdf', buffer: Buffer.from('lease') });
  await expect(page.getByText('lease.pdf')).toBeVisible();
  // No day is chosen yet, so the form names what is missing and sends nothing.
  await save(page);
  await expect(page.getByText('Choose the day on which your leave begins')).toBeVisible();

  // A look at the list takes nothing away.
  await page.goBack();
  await page.getByText('New absence request').filter({ visible: true }).click();
  await expect(page.getByText('lease.pdf')).toBeVisible();
  await expect(reason).toHaveValue('Moving house');
  await expect(page.getByText('6 Available, 5 Remaining')).toBeVisible();
  await chooseDay(page, 'From', 20);
  await chooseDay(page, 'To', 21);
  // Both ends count: from the 20th to the 21st makes 2 days, in place of the 5 proposed at first.
  await expect(page.getByText('You selected 2 days')).toBeVisible();
  // A save without a connection has to leave the form filled, so that the same button works once
  // the connection is back.
  await context.setOffline(true);
  await save(page);
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await expect(reason).toHaveValue('Moving house');
  await context.setOffline(false);
  await save(page);
  await expect(page.getByText('We have received your request and the document')).toBeVisible();

  // This leave is counted in hours: one day and a time are enough, and 01:30 shows as "1h 30m" in
  // the list.
  await chooseType(page, 'Medical appointment');
  await chooseDay(page, 'From', 22);
  await button(page, /^Selector of Select hour/).click();
  await page.locator('input[type=time]').fill('01:30');
  await button(page, 'Confirm').click();
  await save(page);

  // Whoever goes back at once finds it all the same.
  await page.goBack();
  await expect(requests(page)).toHaveCount(2);
  await expect(requested(page, '2d')).toBeVisible();
  // The list shows one type at a time, so the request for hours appears only after the switch.
  await chooseType(page, 'Medical appointment');
  await expect(requested(page, '1h 30m')).toBeVisible();
  await page.getByText('New absence request').filter({ visible: true }).click();
  await expect(reason).toHaveValue('');
  await page.goBack();
  // The first step back leads from the form to the list, the second to the summaries.
  await page.goBack();
  await summary(page, 'Personal matters').scrollIntoViewIfNeeded();
  await expect(summary(page, 'Personal matters')).toContainText('2 Requested');
  await summary(page, 'Personal matters').click();
  await expect(requested(page, '2d')).toBeVisible();
});

test('what cannot be had is told as a failure, and nothing typed is lost meanwhile', async ({ openAs, university }) => {
  // Set before the sign-in, because the widget on the first screen asks for the summary as well.
  await university.faults([{ path: `${LEAVE}/absencesummary`, kind: 'error' }]);
  const page = await openAs('elena.rios');
  const widget = page.getByTestId('AbsencesPermissions');
  await widget.scrollIntoViewIfNeeded();
  await expect(widget).toHaveText(FAILED);
  await openEntry(page, 'Staff', 'Absences');
  await expect(page.getByTestId('flatList').getByText(FAILED)).toBeVisible();
  await expect(page.getByText('New absence request')).toBeHidden();

  // The new list of faults replaces the old one, so the summary works again. Here an answer comes
  // but makes no sense, and the form still has to offer its button.
  await university.faults([{ path: `${LEAVE}/availableexcercises`, kind: 'garbage' }]);
  await openEntry(page, 'Staff', 'Absences');
  await page.getByText('New absence request').filter({ visible: true }).click();
  await expect(page.getByText(FAILED).filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Save')).toBeVisible();
  await page.goBack();

  // Nobody counts the days, so the person does.
  await university.faults([{ path: `${LEAVE}/daysrequested`, kind: 'error' }]);
  await page.getByRole('tab', { name: 'Home', exact: true }).click();
  await widget.getByTestId('card').first().click();
  await expect(requests(page).first()).toBeVisible();
  await openEntry(page, 'Staff', 'Absences');
  await page.getByText('New absence request').filter({ visible: true }).click();
  await page.getByLabel('Number of days').fill('5');
  // A number typed by hand belongs to the type it was typed for: switching types empties the
  // field, and the 5 is gone.
  await chooseType(page, 'Medical appointment');
  await chooseType(page, 'Holidays');
  await expect(page.getByLabel('Number of days')).toHaveValue('');
  await page.getByLabel('Number of days').fill('3');
  // Once it holds a number, the field takes its label from it, so it is found under "You selected
  // 3 days" from here on.
  await expect(page.getByLabel('You selected 3 days')).toHaveValue('3');
  await chooseDay(page, 'From', 20);
  await university.faults([{ path: `${LEAVE}/absencerequest`, kind: 'error' }]);
  await save(page);
  await expect(page.getByText(/error/i).last()).toBeVisible();
  await expect(page.getByLabel('You selected 3 days')).toHaveValue('3');
  // An empty list lifts the faults, and the second save sends what the failed one left in the
  // form.
  await university.faults([]);
  await save(page);
  await expect(page.getByText('We have received your request')).toBeVisible();
  await chooseDay(page, 'To', 22);
  // The service counts the days again, so the number stands as a text and no longer as a field to
  // fill.
  await expect(page.getByText(/^You selected \d days?$/)).toBeVisible();
});

test('leave that is refused late is there again, after what was begun and under what was corrected meanwhile', async ({
  openAs,
}) => {
  const page = await openAs('tomas.herrero');
  await openEntry(page, 'Staff', 'Absences');
  // Requests for leave now wait until `answer` is called, which leaves time to go back and type in
  // between.
  const answer = await holdChanges(page, `${LEAVE}/absencerequest`);
  const reason = page.getByLabel('Reason for the request');
  const open = () => page.getByText('New absence request').filter({ visible: true }).click();
  // Waiting for the message makes sure that the app has dealt with the answer before the next
  // step.
  const end = async (success: boolean, message: string) => {
    await answer({ json: { success, message } });
    await expect(page.getByText(message, { exact: true })).toBeVisible();
  };
  const reopen = async (text: string) => {
    await page.goBack();
    await open();
    await expect(reason).toHaveValue(text);
  };
  await open();
  await reason.fill('Moving house');
  await save(page);
  // The first request is still on its way, so the form opens empty for another.
  await reopen('');
  await reason.fill('Dentist');
  await end(false, 'Too late');
  // "Moving house" was refused, but "Dentist" was begun meanwhile and keeps its place in the form.
  await reopen('Dentist');
  await save(page);
  await end(true, 'Filed');
  // With "Dentist" filed the form is free, and the refused request comes back into it.
  await reopen('Moving house');
  await save(page);
  await reason.fill('Moving to another town');
  await end(false, 'Still too late');
  // The text was corrected while its request was on the way. The refusal brings back the rest but
  // must not put "Moving house" over the correction.
  await reopen('Moving to another town');
});
