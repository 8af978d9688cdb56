/*
 * Tests the leave feature on two levels. The date rules run as plain functions: a type gives the
 * first dates, presses change them, and the days are counted from the result. The rest goes
 * through a store with canned answers: an action is asked, its workflow calls the API, and the
 * state that follows is compared. A test may replace an answer between two asks, and the state
 * carries over from one ask to the next.
 */
import { removeEmptyKeys } from '../../core/api/API';
import { userSlice } from '../../core/user/userSlice';
import { openFeatures } from '../../testing/openFeatures';
import { absences } from '.';
import type { AbsenceType } from './AbsencesPermissionsApi';
import { type AbsenceDates, countDays, datesOf, NO_DATES, withEnd, withStart } from './absenceDates';
import AbsencesPermissionsActions from './absencesPermissionsSlice';

const MADRID = 'Europe/Madrid';
/**
 * Both instants are midnight in Madrid, an hour ahead of UTC in winter: the 24th and the 26th.
 * Cutting the day out of the text would give the 23rd and the 25th.
 */
const CHRISTMAS = {
  tiene_fecha_fijo: 'true',
  fecha_fijo_desde: '2025-12-23T23:00:00Z',
  fecha_fijo_hasta: '2025-12-25T23:00:00Z',
};
const HOURS = { horas: 'true' };
const WORKING_DAYS = { dias_habiles: 'true' };
const CALENDAR_DAYS = { dias_habiles: 'false', horas: 'false', tiene_fecha_fijo: 'false' };

/** Presses on the two date fields, one after the other; a press without a day clears the field. */
type Presses = [field: 'from' | 'to', day: string | null][];

test.each<
  [string, AbsenceType, Presses, [start: string | null, end: string | null, days: number | 'service' | undefined]]
>([
  ['nothing chosen', CALENDAR_DAYS, [], [null, null, undefined]],
  ['fixed days, on the clocks of the person', CHRISTMAS, [], ['2025-12-24', '2025-12-26', 3]],
  ['fixed working days', { ...CHRISTMAS, ...WORKING_DAYS }, [], ['2025-12-24', '2025-12-26', 'service']],
  ['one day', CALENDAR_DAYS, [['from', '2025-03-07']], ['2025-03-07', null, 1]],
  [
    'days across a change of the clocks',
    CALENDAR_DAYS,
    [
      ['from', '2025-03-28'],
      ['to', '2025-04-01'],
    ],
    ['2025-03-28', '2025-04-01', 5],
  ],
  [
    'the end first',
    CALENDAR_DAYS,
    [
      ['to', '2025-03-07'],
      ['from', '2025-03-06'],
    ],
    ['2025-03-06', '2025-03-07', 2],
  ],
  [
    'the start taken back',
    CALENDAR_DAYS,
    [
      ['from', '2025-03-07'],
      ['from', null],
    ],
    [null, null, undefined],
  ],
  ['one working day', WORKING_DAYS, [['from', '2025-03-07']], ['2025-03-07', null, 'service']],
  [
    'the end taken back',
    WORKING_DAYS,
    [
      ['from', '2025-03-06'],
      ['to', '2025-03-07'],
      ['to', null],
    ],
    ['2025-03-06', null, 1],
  ],
  [
    'hours, moved to a later day',
    HOURS,
    [
      ['from', '2025-03-06'],
      ['from', '2025-03-07'],
    ],
    ['2025-03-07', '2025-03-07', 1],
  ],
])('what follows from a type and its dates: %s', (_case, type, presses, expected) => {
  // The presses start from what the type itself fills in, so fixed days need none.
  const dates = presses.reduce<AbsenceDates>(
    (before, [field, day]) => (field === 'from' ? withStart(type, before, day) : withEnd(before, day)),
    datesOf(type, MADRID),
  );
  // lastDay shows only through the count. When the end is taken back it is null, and countDays
  // answers 1 before it looks at working days; a start pressed alone sets it, so the same type
  // gives "service".
  expect([dates.startDate, dates.endDate, countDays(type, dates)]).toEqual(expected);
});

test('another type takes the dates of the former one away', () => {
  // datesOf isn't given the former dates, so a type without fixed days can't carry them over.
  expect(datesOf(HOURS, MADRID)).toEqual(NO_DATES);
});

const COLLECTIVES = '/rrhh/license/absencecollective';
const SUMMARY = '/rrhh/license/absencesummary';
const DAYS = '/rrhh/license/daysrequested';
const REQUEST = '/rrhh/license/absencerequest';

async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures([{ slices: [userSlice], bindings: [] }, absences], answers);
  // The days sent below are Madrid's; without a zone dayStart and dayEnd give nothing.
  opened.store.dispatch({ type: 'USER_SUCCESS', timeZone: MADRID });
  return opened;
}

test('a request sends what is filled in, and the lists ask anew unless it was turned down', async () => {
  const { ask, answers, calls } = await open({ [REQUEST]: { success: false, message: 'Too late' } });
  // The clocks in Madrid go forward on the first of these days, so the two midnights lie 23 hours
  // apart.
  const form = { collective: 'PAS', typeId: 'MED', startDate: '2025-03-30', endDate: '2025-03-31', reason: '' };
  const refused = await ask(AbsencesPermissionsActions.absencesPermissionsSaveRequest({ ...form, time: '00:30' }));
  answers[REQUEST] = { success: true };
  const filed = await ask(AbsencesPermissionsActions.absencesPermissionsSaveRequest({ ...form, durationDays: '0' }));
  // It may be filed all the same.
  answers[REQUEST] = new Error('Network error');
  const unanswered = await ask(AbsencesPermissionsActions.absencesPermissionsSaveRequest(form));
  const states = [refused, filed, unanswered];
  // The count carries over: the refusal leaves it at 0, the success makes it 1, and the lost
  // answer 2.
  expect(states.map(({ absencesPermissions }) => absencesPermissions.changeCount)).toEqual([0, 1, 2]);

  // The end is sent as the first second of the last day, not its last one, since save uses
  // dayStart for both.
  const days = { fecha_desde: '2025-03-29T23:00:00Z', fecha_hasta: '2025-03-30T22:00:00Z' };
  const sent = { codigo_colectivo: 'PAS', id_ausencia: 'MED', ...days };
  // "00:30" sends no hours, because a zero hour becomes undefined, and the empty reason goes the
  // same way. The "0" days do get through: a text that isn't empty is truthy.
  expect(calls.map(({ body }) => removeEmptyKeys(Object(body)))).toEqual([
    { ...sent, numero_minutos: 30 },
    { ...sent, numero_dias: '0' },
    sent,
  ]);
});

test('free days count as none, and without a number the count has failed', async () => {
  // The number comes as text here. The workflow accepts nothing but a number, so this case needs
  // numero to be listed under numbers in getDurationDays.
  const { ask, answers } = await open({ [DAYS]: { numero: '3' } });
  const request = AbsencesPermissionsActions.absenceDurationDaysRequest({
    startDate: '2025-03-07',
    endDate: '2025-03-09',
  });
  expect((await ask(request)).absencesPermissions.durationDays.newPage).toEqual(['3']);
  answers[DAYS] = { numero: 0 };
  expect((await ask(request)).absencesPermissions.durationDays.newPage).toEqual(['0']);
  answers[DAYS] = { numero: '' };
  // The "0" from the ask before must not stay behind as if it were the new count.
  expect((await ask(request)).absencesPermissions.durationDays).toMatchObject({ newPage: null, isServiceError: true });
});

test('the home screen has a group for each collective with leave, and tells a failure from no leave', async () => {
  const holidays = (collective: string) => ({
    id_ausencia: 'VAC',
    colectivos: [{ codigo_colectivo: collective, ejercicios: [{ ejercicio: 2025, resumen: [{ disponibles: 22 }] }] }],
  });
  const { ask, answers, calls } = await open({
    [COLLECTIVES]: { items: ['PAS', 'PDI'].map((codigo_colectivo) => ({ codigo_colectivo })) },
    // The answer depends on the collective asked for: PAS has one usable type and one without
    // collectives, which gives no row, and PDI has nothing, so its group is left out.
    [SUMMARY]: ({ queryParams: { collective_code } }: { queryParams: { collective_code: string } }) => ({
      items: collective_code === 'PAS' ? [holidays('PAS'), { id_ausencia: 'MED', colectivos: null }] : [],
    }),
  });
  const request = AbsencesPermissionsActions.widgetDataRequest();
  const { widgetData } = (await ask(request)).absencesPermissions;
  expect(widgetData.newPage).toMatchObject([
    { name: 'PAS', absences: [{ id_ausencia: 'VAC', ejercicio: 2025, disponibles: 22 }] },
  ]);
  // A missing list is a failure, whereas the empty one for PDI above was a valid answer.
  answers[SUMMARY] = { items: null };
  expect((await ask(request)).absencesPermissions.widgetData).toMatchObject({ newPage: null, isServiceError: true });
  // The first ask put the collectives in the store, and the second takes them from there.
  expect(calls.filter(({ path }) => path === COLLECTIVES)).toHaveLength(1);
});
