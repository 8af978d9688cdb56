/*
 * Runs the feature's requests through a store with prepared back-end answers, and checks the
 * state, the calls sent and the outcome of a review request. The answers are kept in an object by
 * path: changing an entry between two requests changes what the next one receives. The last test
 * needs no store, as it checks how a review's date and place are put into words.
 */
import { Translator } from '../../core/i18n/Translator';
import { sendChange } from '../../core/store/changes';
import { notifications } from '../../navigation/notifications';
import { openFeatures } from '../../testing/openFeatures';
import { academic } from '../shared/academic';
import { marks } from '.';
import { describeReview } from './examCalls';
import MarksActions from './marksSlice';

// Jest lifts this above the imports, so the features are loaded with this replacement for the push
// module.
jest.mock('../../platform/push', () => ({ getToken: async () => 'token' }));

const PERIODS = '/ac/grades/academicperiodsproceedings';
const MARKS = '/ac/grades/qualifiedsubjects';
const REVIEW = '/ac1/exams/examreview';

const subject = (nombre_asignatura: string) => ({ nombre_asignatura });

test('a page has the subjects of the first record, and the credits outlast a page that fails', async () => {
  const credits = { creditos_conseguidos: 60 };
  // The null among the subjects has to be dropped and the second record ignored. The answer has no
  // hasMore, which has to count as false.
  const { ask, answers, calls } = await openFeatures([marks], {
    [MARKS]: { items: [{ asignaturas: [null, subject('Botany')], resumen_creditos: credits }, { asignaturas: [] }] },
  });
  const { marksRequest } = MarksActions;
  expect((await ask(marksRequest('501', '2024'))).marks).toMatchObject({
    marks: { asignaturas: [subject('Botany')], resumen_creditos: credits },
    hasMorePages: false,
    loading: false,
  });
  expect(calls[0]?.queryParams).toMatchObject({ program_code: '501', academic_period: '2024', page: 0 });

  // No record at all is a failure: the subjects are emptied, but the credits of the same plan
  // stay.
  answers[MARKS] = { items: [] };
  expect((await ask(marksRequest('501', '2024', 1))).marks).toMatchObject({
    marks: { asignaturas: [], resumen_creditos: credits },
    isServiceError: true,
  });
  // The first plan may be chosen again before the second one is there.
  expect((await ask(marksRequest('502', '2024'))).marks).toMatchObject({ marks: null, credits: { 501: credits } });
  // A record without subjects is a valid answer, unlike the empty list before it, and clears the
  // error.
  answers[MARKS] = { items: [{}] };
  expect((await ask(marksRequest('502', '2024'))).marks).toMatchObject({
    marks: { asignaturas: [] },
    isServiceError: false,
  });
});

test('the home screen has the marks of each plan in its last period, as far as they can be had', async () => {
  const { ask, answers } = await openFeatures([academic, notifications, marks], {
    '/ac/utilities/studyplans': { items: [{ codigo_programa: '501' }, { codigo_programa: '502' }] },
    '/notif/topics/createtopic': {},
    [PERIODS]: { items: [{ periodo_academico: 2024 }, { periodo_academico: 2023 }] },
    // Plan 501 puts the requested period into the subject's name, which lets the result show which
    // period was asked for; plan 502 fails.
    [MARKS]: ({ queryParams }: { queryParams: Record<string, string> }) =>
      queryParams.program_code === '501'
        ? { items: [{ asignaturas: [subject(`Botany ${queryParams.academic_period}`)] }] }
        : new Error('down'),
  });
  // One failing plan neither spoils the marks of the other nor sets the error. Of 2024 and 2023,
  // listed in this order, the period asked for is 2023.
  expect((await ask(MarksActions.widgetMarksRequest())).marks).toMatchObject({
    widgetMarks: [{ ...subject('Botany 2023'), studyPlanCode: '501' }],
    isWidgetServiceError: false,
  });
  // Now both plans fail, which is an error, and the marks of the earlier request are gone.
  answers[MARKS] = new Error('down');
  expect((await ask(MarksActions.widgetMarksRequest())).marks).toMatchObject({
    widgetMarks: null,
    isWidgetServiceError: true,
    loadingWidget: false,
  });
});

test('a review counts as requested only when the back end confirms it', async () => {
  const { answers, calls, store } = await openFeatures([marks], { [REVIEW]: { mensaje: 'Sent' } });
  // The outcome isn't kept in the state, so it is taken from the callback and wrapped in a promise
  // to wait for.
  const request = () =>
    new Promise((resolve) => {
      sendChange(store.dispatch, MarksActions.requestRevisionRequest('9001'), (answer) => resolve(answer));
    });
  expect(await request()).toEqual({ type: 'REQUEST_REVISION_SUCCESS', message: 'Sent' });
  expect(calls[0]).toMatchObject({ method: 'put', queryParams: { record_line_code: '9001', send_review: 'S' } });
  // An answer that arrives but has no message counts as a failure. The comparison with toEqual
  // would also accept an error field that is undefined.
  answers[REVIEW] = {};
  expect(await request()).toEqual({ type: 'REQUEST_REVISION_FAILURE' });
});

// A time without a zone stays as it is, so 10:00 remains 10:00. The one in UTC moves to Madrid's
// summer time, two hours ahead: 22:30 on the 12th becomes 0:30 on the 13th.
test.each([
  // The university's own clocks, whatever the phone's show.
  ['2025-06-12 10:00', 'on 12/06/2025 at 10:00 in Hall 2'],
  ['2025-06-12T22:30:00Z', 'on 13/06/2025 at 0:30 in Hall 2'],
])('a review of %s is %s', (fecha_hora_revision, expected) => {
  Translator.locale = 'en';
  const review = { fecha_hora_revision, lugar_revision: 'Hall 2' };
  expect(describeReview(review, 'Europe/Madrid')).toContain(expected);
  // The date is known here, but without a place there is still nothing to say.
  expect(describeReview({ ...review, lugar_revision: '' }, 'Europe/Madrid')).toBeUndefined();
});
