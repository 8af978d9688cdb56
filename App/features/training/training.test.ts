/*
 * Runs the training feature against prepared answers, keyed by path, and checks the resulting
 * state as well as the calls that were made. Changing an entry of answers between two requests
 * shows what a failure leaves of the earlier data. The last test needs no store: it calls the text
 * functions directly.
 */
import { Translator } from '../../core/i18n/Translator';
import { sendChange } from '../../core/store/changes';
import { openFeatures } from '../../testing/openFeatures';
import { training } from '.';
import TrainingActions from './trainingSlice';
import { describeEdition, describeRequestedEdition } from './trainingTexts';

const COURSES = '/rrhh/courses';
const { trainingRequest, trainingPeriodsRequest, trainingDetailRequest, trainingRequestRequest } = TrainingActions;

const botany = { titulo_formacion: 'Botany' };

// Each row has the question, the last part of the path and the query expected. The empty question
// shows that a missing status means the completed courses.
test.each([
  [{ status: 'Available', search: 'bot' }, 'availabletraining', { search: 'bot', page: 2 }],
  [{ status: 'Requested' }, 'requestedtraining', { page: 2 }],
  [{ status: 'Completed', periodId: '2025' }, 'completedtraining', { year_name: '2025', page: 2 }],
  [{}, 'completedtraining', { page: 2 }],
] as const)('the list of %j comes from %s', async (question, path, query) => {
  const { ask, answers, calls } = await openFeatures([training], {
    [`${COURSES}/${path}`]: { items: [botany], hasMore: true },
  });
  expect((await ask(trainingRequest(question, 2))).training).toMatchObject({ trainings: [botany], hasMorePages: true });
  // The JSON round trip drops parameters that are undefined, which leaves those with a value to
  // compare.
  expect(JSON.parse(JSON.stringify(calls[0]?.queryParams))).toEqual({ language: expect.any(String), ...query });
  // Items that are no list have to count as a service error and not as an empty answer.
  answers[`${COURSES}/${path}`] = { items: 'none' };
  expect((await ask(trainingRequest(question))).training).toMatchObject({ trainings: [], isServiceError: true });
});

test('years come newest first, and stay when they cannot be had again', async () => {
  const periods = `${COURSES}/periodstraining`;
  const { ask, answers } = await openFeatures([training], {
    [periods]: { items: [{ anios: 2024 }, { anios: '2026' }, {}, { anios: 2025 }, { anios: 2024 }] },
  });
  // 2024 comes twice and is kept once, the record without a year is dropped, and numbers and text
  // both end up as text.
  expect((await ask(trainingPeriodsRequest())).training.periods).toEqual(['2026', '2025', '2024']);
  answers[periods] = new Error('down');
  // The failure handler sets the flag alone, so the years from the first answer remain.
  expect((await ask(trainingPeriodsRequest())).training).toMatchObject({
    periods: ['2026', '2025', '2024'],
    isPeriodsServiceError: true,
  });
});

test('a course stays on show while it is asked for anew, and never stands for another', async () => {
  const { ask, answers, calls } = await openFeatures([training], {
    [`${COURSES}/availabledetail`]: { items: [botany] },
    [`${COURSES}/requestedtraining`]: { items: [] },
  });
  expect((await ask(trainingDetailRequest('Available', '7'))).training.trainingDetail).toEqual(botany);
  answers[`${COURSES}/availabledetail`] = new Error('down');
  expect((await ask(trainingDetailRequest('Available', '7'))).training.trainingDetail).toEqual(botany);
  // The code is again 7 but the status is new, so the key changes and the old course is cleared.
  // The empty list then counts as a failure, because a detail needs one record.
  expect((await ask(trainingDetailRequest('Requested', '7'))).training).toMatchObject({
    trainingDetail: null,
    isDetailServiceError: true,
    loadingDetail: false,
  });
  expect(calls.map(({ queryParams }) => queryParams)).toMatchObject([
    { training_code: '7' },
    { training_code: '7' },
    { request_code: '7' },
  ]);
});

test('only what the back end confirms counts as requested', async () => {
  const path = `${COURSES}/requesttraining`;
  const { answers, calls, store } = await openFeatures([training], { [path]: { success: false, message: 'Full' } });
  const body = { clave_formacion: '7', clave_edicion: 'E1', motivo: undefined, prioridad: 3 };
  // Wraps the callback of sendChange in a promise, so that the test can wait for the action that
  // ends the change.
  const request = () =>
    new Promise((resolve) => {
      sendChange(store.dispatch, trainingRequestRequest(body), (answer) => resolve(answer));
    });
  expect(await request()).toEqual({ type: 'TRAINING_REQUEST_FAILURE', error: 'Full' });
  // A refusal that gives its reason settles that nothing was changed, so the count stays.
  expect(store.getState().training.changeCount).toBe(0);
  answers[path] = { success: true, message: 'Sent' };
  expect(await request()).toEqual({ type: 'TRAINING_REQUEST_SUCCESS', message: 'Sent' });
  // It may be sent all the same.
  answers[path] = { success: false };
  expect(await request()).toEqual({ type: 'TRAINING_REQUEST_FAILURE' });
  // One for the confirmed request and one for the failure without a message; the refusal with
  // 'Full' added nothing.
  expect(store.getState().training.changeCount).toBe(2);
  expect(calls[0]).toMatchObject({ method: 'post', body });
});

test('an edition has the days of the person’s own zone', () => {
  Translator.locale = 'en';
  // The start is 22:30 in UTC, which is 00:30 of the next day in Madrid in summer: hence 13 June
  // and not 12.
  const days = { fecha_inicio: '2025-06-12T22:30:00Z', fecha_fin: '2025-06-20 10:00' };
  const zone = 'Europe/Madrid';
  expect(describeEdition({ nombre: 'Spring', ...days }, zone)).toBe('Spring - 13-06-2025 - 20/06/2025');
  expect(describeEdition(days, zone)).toBe('13-06-2025 - 20/06/2025');
  expect(describeRequestedEdition({ nombre_edicion: 'Spring', ...days }, zone)).toBe(
    'Spring - 13/06/2025 - 20/06/2025',
  );
  // Without dates no dash may trail after the name.
  expect(describeRequestedEdition({ nombre_edicion: 'Spring' }, zone)).toBe('Spring');
});
