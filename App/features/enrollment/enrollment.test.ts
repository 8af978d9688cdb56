/*
 * Checks the wording of appointments and that the two lists of the enrollment slice stay apart.
 * The first part calls describeAppointment directly; the second runs the feature's requests
 * through the store against canned answers.
 */
import { openFeatures } from '../../testing/openFeatures';
import { enrollment } from '.';
import { describeAppointment } from './describeAppointment';
import EnrollmentActions from './enrollmentSlice';

const MADRID = 'Europe/Madrid';

// Madrid is one hour ahead of UTC in early March and Tokyo nine, so 08:00Z reads as 9:00 or 17:00.
test.each([
  ['one day', '2025-03-05T08:00:00Z', '2025-03-05T10:30:00Z', 'N', MADRID, '5 march. From 9:00 to 11:30'],
  [
    'hours of several days',
    '2025-03-05T08:00Z',
    '2025-03-09T13:00Z',
    'N',
    MADRID,
    '5 march - 9 march. From 9:00 to 14:00',
  ],
  ['whole days', '2025-03-05T08:00:00Z', '2025-03-09T13:00:00Z', 'S', MADRID, '5 march 9:00 - 9 march 14:00'],
  [
    'a night where the person is',
    '2025-03-05T08:00Z',
    '2025-03-05T10:30Z',
    'S',
    'Asia/Tokyo',
    '5 march. From 17:00 to 19:30',
  ],
  ['midnight there', '2025-03-05T14:00Z', '2025-03-05T16:00Z', 'S', 'Asia/Tokyo', '5 march 23:00 - 6 march 1:00'],
  ['no end', '2025-03-05T08:00:00Z', null, 'N', MADRID, '5 march 9:00'],
])('an appointment reads as people say it: %s', (_case, fecha_desde, fecha_hasta, dias_completos, zone, text) => {
  expect(describeAppointment({ fecha_desde, fecha_hasta, dias_completos }, zone)).toBe(text);
});

test('the home screen has a list of its own, which a later page of the screen leaves alone', async () => {
  const path = '/ac/enrolment/enrolleddate';
  const { ask, answers } = await openFeatures([enrollment], {
    // The answer names the page it was asked for, so the state shows which request filled which
    // list.
    [path]: ({ queryParams: { page } }: { queryParams: { page: number } }) => ({
      items: [{ nombre_programa: `page ${page}` }],
      hasMore: true,
    }),
  });
  await ask(EnrollmentActions.widgetEnrollmentRequest());
  const { enrollment: state } = await ask(EnrollmentActions.enrollmentRequest(1));
  expect([state.widgetEnrollment, state.enrollment]).toEqual([
    [{ nombre_programa: 'page 0' }],
    [{ nombre_programa: 'page 1' }],
  ]);
  // Null items count as a failure: the widget's list is emptied and its own flag set, while the
  // flag of the screen's list stays false.
  answers[path] = { items: null };
  expect((await ask(EnrollmentActions.widgetEnrollmentRequest())).enrollment).toMatchObject({
    widgetEnrollment: null,
    isWidgetServiceError: true,
    isServiceError: false,
  });
});
