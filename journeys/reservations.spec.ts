/*
 * Takes room reservations from the search for a free room to the request, its changes and its
 * cancellation. The steps for rooms, days and hours come from `roomSteps`, while the helpers here
 * deal with the user's own reservations. The first test runs in two time zones, and the others
 * cover a teacher's additional fields and what happens to a form that is left before the answer.
 * Days are counted from today, and each test picks its own, so that the reservations it makes
 * don't depend on fixed dates.
 */
import type { Page } from '@playwright/test';
import { button, choose, chooseDays, chooseHours, dayAhead, openBookings, text } from './roomSteps';
import { expect, test } from './support';

const RESERVATIONS = '/ac2/spacereservations';

const reservations = (page: Page) => page.getByTestId('BookingCard').filter({ visible: true });
/**
 * Several reservations may be for the same room; the first in the list is opened.
 */
const openReservation = (page: Page, room: string) =>
  reservations(page).filter({ hasText: room }).first().getByRole('heading').click();
/**
 * Looks only at the visible field, so that a form which is out of sight doesn't count as a second
 * match.
 */
const reason = (page: Page) => page.getByLabel('Reason', { exact: true }).filter({ visible: true });

async function openOwn(page: Page) {
  await openBookings(page);
  await text(page, 'My reservations').click();
}

const write = (day: ReturnType<typeof dayAhead>) => day.format('DD/MM/YYYY');

// The two zones lie many hours apart, so for part of the day their dates differ. A day that was
// converted between zones on its way would show up as the wrong date in one of them.
for (const timezoneId of ['Europe/Madrid', 'America/Los_Angeles']) {
  test.describe(`in a browser in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a student reserves a room, explains it better and cancels it', async ({ openAs, university }) => {
      const page = await openAs('laia.serra');
      const [from, to] = [dayAhead(20), dayAhead(21)];
      await openBookings(page);
      await choose(page, 'Space', 'Classroom 1.3');
      await chooseDays(page, from, to);
      await chooseHours(page, '9:00', '11:30');
      await text(page, 'Search').click();
      await page.getByTestId('bookingCardSearch').getByRole('heading').click();
      // The equipment isn't listed until `See more` is pressed, which gives the check after it its
      // meaning.
      await expect(text(page, 'Movable tables')).toHaveCount(0);
      await text(page, 'See more').click();
      await expect(text(page, '1 Movable tables')).toBeVisible();
      await text(page, 'Reserve').click();
      const stay = page.getByTestId('MyBookingCard');
      await expect(stay).toContainText(`${write(from)} - ${write(to)}`);

      // Without a reason the request can't be sent.
      await expect(button(page, 'Send request')).toBeDisabled();
      await reason(page).fill('Choir');
      await text(page, 'Send request').click();
      // The first request is refused without any fault being set. The form stays open with its
      // reason, and sending it again unchanged succeeds.
      await expect(page.getByText(/^Somebody else is booking this room/)).toBeVisible();
      await expect(reason(page)).toHaveValue('Choir');
      await text(page, 'Send request').click();
      await expect(page.getByTestId('ResponseModal')).toContainText('Your space has been successfully booked');
      await text(page, 'Continue').click();
      // Back among the rooms that are free, where this one no longer is.
      await expect(text(page, 'No data found')).toBeVisible();

      await openOwn(page);
      const reservation = reservations(page).filter({ hasText: 'Classroom 1.3' });
      await expect(reservation).toContainText(`${write(from)} - ${write(to)}`);
      await expect(reservation).toContainText('9:00 - 11:30');
      await openReservation(page, 'Classroom 1.3');

      const sheet = page.getByTestId('BookingEditModal');
      const save = sheet.getByText('Save', { exact: true });
      // Only changes of the reason fail, so the reservation can still be opened and read.
      await university.faults([{ path: `${RESERVATIONS}/modifyreason`, kind: 'error' }]);
      await text(page, 'Edit reason').click();
      await sheet.getByRole('textbox').fill('Choir rehearsal');
      await save.click();
      await expect(page.getByText(/^Update data error/)).toBeVisible();
      await university.faults([]);
      // Leaves with the change unsaved. Opening the same reservation again must offer the text
      // that failed, `Choir rehearsal`, and not the stored `Choir`.
      await button(page, 'back').click();
      await openReservation(page, 'Classroom 1.3');
      await text(page, 'Edit reason').click();
      await expect(sheet.getByRole('textbox')).toHaveValue('Choir rehearsal');
      // Keeps the first change on its way while a second one is written. The sheet closes without
      // waiting, and the later text is the one that has to remain.
      await university.faults([{ path: `${RESERVATIONS}/modifyreason`, kind: 'slow' }]);
      await save.click();
      await expect(sheet).toHaveCount(0);
      await university.faults([]);
      // A better one comes to mind before the answer.
      await text(page, 'Edit reason').click();
      await sheet.getByRole('textbox').fill('Rehearsal of the choir');
      await save.click();
      await expect(sheet).toHaveCount(0);
      await expect(text(page, 'Rehearsal of the choir')).toBeVisible();

      await text(page, 'Cancel reservation').click();
      // Turning the question down must close it and leave the reservation as it is, since it is
      // cancelled for real right after.
      await text(page, "I don't want it").click();
      await expect(page.getByTestId('BookingDeleteModal')).toHaveCount(0);
      await text(page, 'Cancel reservation').click();
      await text(page, 'Yes, I do').click();
      await expect(text(page, 'Cancelled')).toBeVisible();
      // A cancelled reservation no longer offers its reason for editing.
      await expect(text(page, 'Edit reason')).toHaveCount(0);
      await button(page, 'back').click();
      await expect(reservation).toContainText('Cancelled');
    });
  });
}

test('a teacher reserves a room for a subject, and the room of a former reservation for other days', async ({
  openAs,
  university,
}) => {
  const page = await openAs('elena.rios');
  // Has to be called before the press that sends, since it waits for a request still to come. It
  // gives the body, so the test can check what went out and not just what the screen says.
  const sent = () => page.waitForRequest(`**${RESERVATIONS}/insertreserve?*`).then((request) => request.postDataJSON());
  await openBookings(page);
  // The same day as start and end makes a reservation for one day.
  await chooseDays(page, dayAhead(20), dayAhead(20));
  await chooseHours(page, '9:00', '11:30');
  await text(page, 'Search').click();
  const reserve = page.getByTestId('bookingCardSearch').first().getByText('Reserve');
  await reserve.click();
  await reason(page).fill('Seminar');
  // For a teacher a reason alone isn't enough: the request also needs its purpose, here a subject
  // and an activity.
  await expect(button(page, 'Send request')).toBeDisabled();
  await page.getByTestId('tagGroup').filter({ visible: true }).last().getByRole('button').last().click();
  await choose(page, 'Subject', 'Ecology');
  await choose(page, 'Activity', 'Lectures');
  // The error comes after 1000 ms, which leaves time to step back first. The refusal is then told
  // on the screen before the form.
  await university.faults([{ path: `${RESERVATIONS}/insertreserve`, kind: 'error', ms: 1000 }]);
  await text(page, 'Send request').click();
  await button(page, 'back').click();
  await expect(page.getByText(/^Update data error/)).toBeVisible();
  await university.faults([]);
  // Whoever left the form before it was refused finds it as it was.
  await reserve.click();
  await expect(reason(page)).toHaveValue('Seminar');
  const seminar = sent();
  await text(page, 'Send request').click();
  expect(await seminar).toMatchObject({ motivo: 'Seminar', codigo_actividad: expect.anything() });
  await text(page, 'Continue').click();
  // Back among the search results, where the rooms can be put in order.
  await expect(text(page, 'Order')).toBeVisible();

  await openOwn(page);
  await openReservation(page, 'Classroom 0.1');
  // Starts a new request for the same room, so only days and hours are chosen and no search is
  // made.
  await text(page, 'Rebook on another date').click();
  await chooseDays(page, dayAhead(24), dayAhead(25));
  await chooseHours(page, '9:00', '10:30');
  await text(page, 'Add a minimum of days/hours').click();
  // From 9:00 to 10:30 is an hour and a half, so a minimum of 2 hours is too much and 1 fits.
  await page.getByLabel('Minimum hours').fill('2');
  await reason(page).fill('Another');
  await expect(text(page, 'The minimum number of hours exceeds the selected hours')).toBeVisible();
  await page.getByLabel('Minimum hours').fill('1');
  await page.getByTestId('tagGroup').filter({ visible: true }).last().getByRole('button').last().click();
  // Chosen only to be put out of sight by the other purpose below; the body must not carry it.
  await choose(page, 'Subject', 'Ecology');
  // What is out of sight isn't sent, and a reason goes out as it stands.
  await text(page, 'For other purposes').click();
  await reason(page).fill('Another seminar');
  // The wait is set up after the last edit and before the press, so it catches this request.
  const other = sent();
  await text(page, 'Send request').click();
  const body = await other;
  expect(body).toMatchObject({ motivo: 'Another seminar', fecha_inicio: dayAhead(24).format('YYYY-MM-DD') });
  // One of both days is the former one's day of the week.
  expect(Object.values(body).filter((value) => value === 1)).toHaveLength(2);
  expect(body).not.toHaveProperty('codigo_asignatura');
  await text(page, 'Continue').click();
  // The new reservation is expected at the top of the list.
  await expect(reservations(page).first()).toContainText(`${write(dayAhead(24))} - ${write(dayAhead(25))}`);
});

test('whoever has left the form is not taken back, and failures are told as such', async ({
  openAs,
  university,
  context,
}) => {
  const page = await openAs('joana.mas');
  // A list that couldn't be read must not pass for an empty one, so the offer to find a space has
  // to stay away too.
  await university.faults([{ path: `${RESERVATIONS}/requestlist`, kind: 'shape' }]);
  await openOwn(page);
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  await expect(text(page, 'Find new space')).toHaveCount(0);
  // Each call replaces the faults set before: the list works again and now the detail fails.
  await university.faults([{ path: `${RESERVATIONS}/requestdetail`, kind: 'error' }]);
  await openOwn(page);
  await openReservation(page, 'Classroom 0.1');
  await expect(page.getByText(/^This service is not available/)).toBeVisible();
  // Lifts the detail's fault and slows the sending, which gives the test time to leave the form
  // further down.
  await university.faults([{ path: `${RESERVATIONS}/insertreserve`, kind: 'slow' }]);
  await button(page, 'back').click();
  await openReservation(page, 'Classroom 0.1');
  await text(page, 'Rebook on another date').click();

  await chooseDays(page, dayAhead(27), dayAhead(27));
  await chooseHours(page, '9:00', '10:30');
  await text(page, 'For other purposes').click();
  await reason(page).fill('Chess');
  // Sending while offline is told at once, and the form keeps its reason for the next try.
  await context.setOffline(true);
  await text(page, 'Send request').click();
  await expect(page.getByText('Disconnected from internet')).toBeVisible();
  await expect(reason(page)).toHaveValue('Chess');
  await context.setOffline(false);
  await text(page, 'Send request').click();
  // Leaves while the request is under way. The detail has to stay on the screen, and the success
  // is told there.
  await button(page, 'back').click();
  // Which of the two texts shows depends on the state of the reservation; either proves that the
  // detail is open.
  await expect(text(page, 'Cancel reservation').or(text(page, 'Denied'))).toBeVisible();
  await expect(text(page, 'Your space has been successfully booked')).toBeVisible();
  // Nor does the former form's success take away a new one.
  await text(page, 'Rebook on another date').click();
  // Checked twice: the value must still be there after the former request's success has been told.
  await reason(page).fill('Go');
  await expect(reason(page)).toHaveValue('Go');
  // Two steps are needed, one from the form to the detail and one from there to the list.
  await button(page, 'back').click();
  await button(page, 'back').click();
  await expect(reservations(page).first()).toContainText(write(dayAhead(27)));
});

test('an academic manager has no reservations yet', async ({ openAs }) => {
  const page = await openAs('irene.campos');
  await openOwn(page);
  await expect(text(page, 'No data found')).toBeVisible();
  // The list loaded and is empty, yet this person isn't offered a search for a room.
  await expect(text(page, 'Find new space')).toHaveCount(0);
});
