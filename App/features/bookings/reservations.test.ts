/*
 * Checks how reservations are dated and how the feature reacts to answers of the back end. The
 * first two tests call the date helpers directly. The last two open the feature with prepared
 * answers, keyed by path, and look at the resulting state or at the outcome of a change.
 */
import { sendChange } from '../../core/store/changes';
import { openFeatures } from '../../testing/openFeatures';
import { bookings } from '.';
import type { ReservedTimes } from './BookingApi';
import { BookingDates, BookingDays } from './BookingDates';
import BookingActions from './bookingSlice';

/**
 * Mixes numbers and strings on purpose of coverage: both forms of hours and minutes must give
 * 17:00 to 18:30.
 */
const EVENING = { horini: 17, minini: '00', horfin: '18', minfin: 30 };

// Each row holds a title, the times, the zone, the expected days and the two expected instants. In
// the first, 22:00 UTC on 30 June is midnight of 1 July in Madrid, and 17:00 there is 15:00 UTC.
// In the second, 17:00 in March is at UTC+2 and 18:30 in October at UTC+1, giving 15:00 and 17:30.
// Adding 17 hours to the March midnight would give 16:00 instead, since an hour is skipped that
// day.
test.each<[string, ReservedTimes, string, string, string]>([
  [
    'a day that begins before midnight in London',
    { fecha_inicio: '2025-06-30T22:00:00Z', fecha_fin: '2025-07-01T22:00:00Z', ...EVENING },
    'Europe/Madrid',
    '01/07/2025 - 02/07/2025',
    '2025-07-01T15:00:00.000Z 2025-07-02T16:30:00.000Z',
  ],
  [
    'the days on which the clocks change',
    { fecha_inicio: '2025-03-29T23:00:00Z', fecha_fin: '2025-10-25T22:00:00Z', ...EVENING },
    'Europe/Madrid',
    '30/03/2025 - 26/10/2025',
    '2025-03-30T15:00:00.000Z 2025-10-26T17:30:00.000Z',
  ],
  [
    'dates without a zone',
    { fecha_inicio: '2025-07-01', fecha_fin: '2025-07-01 00:00:00', ...EVENING },
    'America/Mexico_City',
    '01/07/2025 - 01/07/2025',
    '2025-07-01T23:00:00.000Z 2025-07-02T00:30:00.000Z',
  ],
  ['no end', { fecha_inicio: '2025-07-01' }, 'Europe/Madrid', '01/07/2025', '2025-06-30T22:00:00.000Z '],
  ['no dates', {}, 'Europe/Madrid', '', ' '],
])('when a room is reserved: %s', (_name, times, zone, days, instants) => {
  const { initialDate, finalDate, date } = BookingDates(times, zone);
  expect(date).toBe(days);
  // A missing instant joins as an empty text, so a row without an end expects a trailing space,
  // and one without dates a single space.
  expect([initialDate, finalDate].map((instant) => instant?.toISOString()).join(' ')).toBe(instants);
});

test('the days of the week have their initials in the language on show', () => {
  // Several days are put in brackets and separated by commas, a single day stands bare, and no
  // days give an empty text.
  expect(['LMX', 'L', '', undefined].map(BookingDays)).toEqual(['(M, T, W)', 'M', '', '']);
});

test('a code that the back end does not know has no record, which is no failure', async () => {
  const { ask, answers } = await openFeatures([bookings], {});
  const path = '/ac2/spacereservations/requestdetail';
  // Sets the answer before asking, and rejects with an error that carries the status in
  // `response.statusCode`.
  const detailAfter = async (statusCode: number) => {
    answers[path] = Object.assign(new Error(), { response: { statusCode } });
    return (await ask(BookingActions.bookingDetailRequest('R1'))).booking.bookingsDetail;
  };
  // An empty page means that the answer is known and there is nothing; null, as in the next case,
  // means that there is no answer. The 503 comes second, so it also shows that a failure replaces
  // the earlier empty page.
  expect(await detailAfter(404)).toMatchObject({ newPage: [], isServiceError: false, loading: false });
  expect(await detailAfter(503)).toMatchObject({ newPage: null, isServiceError: true, loading: false });
});

test('any answer cancels a reservation, but not the page of a server on the way', async () => {
  const { store, answers } = await openFeatures([bookings], {});
  const isCancelledBy = (answer: string) => {
    answers['/ac2/spacereservations/cancelrequest'] = answer;
    // Turns the callback of `sendChange` into a promise of its second argument, which tells
    // whether the change was done.
    return new Promise<boolean>((resolve) => {
      sendChange(store.dispatch, BookingActions.bookingDeleteRequest('R1'), (_answer, isDone) => resolve(isDone));
    });
  };
  expect(await isCancelledBy('')).toBe(true);
  expect(await isCancelledBy('<html>Sign in to the network</html>')).toBe(false);
});
