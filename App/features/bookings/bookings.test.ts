/*
 * Runs the booking feature in a real store against canned answers, which are keyed by request
 * path. The tests dispatch actions through ask and then look at the resulting state or at the
 * recorded calls. They cover the body of a search, answers that arrive too late, the choice of a
 * campus, the weekdays of a reservation and what happens when the answer to a save is lost.
 * Promises that are resolved by hand set the order in which answers arrive.
 */
import { sendChange } from '../../core/store/changes';
import { userSlice } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { additions } from '../shared/additions';
import { bookings } from '.';
import type { ReservedTimes } from './BookingApi';
import BookingActions from './bookingSlice';

const SEARCH = '/ac2/spacereservations/searchspace';
const RESULT = '/ac2/spacereservations/searchresult';
const SAVE = '/ac2/spacereservations/insertreserve';
const CAMPUSES = '/ac2/utilities/campuslist';
/**
 * The last part is the building code, 12, which the first room of the search below carries.
 */
const MAP = '/cms/classroom/12';

const { saveBookingFilters, countBookingItem, clearFilters, bookingSearchRequest, sendBookingRequest } = BookingActions;
/**
 * A time option with only a name, as the hours workflow builds it.
 */
const hour = (name: string) => ({ name });

/**
 * Sets the time zone and the identity before a test sends anything, because the workflows read
 * both. The answers object may be changed later, to let the same path answer differently.
 */
async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures([{ slices: [userSlice], bindings: [] }, additions, bookings], answers);
  opened.store.dispatch({ type: 'USER_SUCCESS', timeZone: 'Europe/Madrid' });
  await DevicePreferences.setItem('user_identity', '1001');
  return opened;
}

test('a search sends what is chosen, each page anew, and finds the rooms with their place on the map', async () => {
  const { ask, calls, store } = await open({
    [SEARCH]: { codigo_busqueda: 7 },
    [RESULT]: { items: [{ id_aula: 'A', id_edificio: 12 }, { id_aula: 'B' }], hasMore: true },
    [MAP]: [{ field_id: '12', entity_father: 'installation', entity_father_id: 601 }],
  });
  store.dispatch(
    saveBookingFilters({
      spaces: { campus: { code: 'C1' }, build: { code: '12' } },
      dates: {
        startDate: '2025-07-01',
        endDate: '2025-07-31',
        days: ['SÁBADO', 'MIÉRCOLES'],
        initialHour: hour('9:15'),
        endHour: hour('10:00'),
        minimunDays: '',
      },
      capacity: { minimunPersons: '10', maximunPersons: '' },
    }),
  );
  // Two controls save at once, each on what it has seen last.
  store.dispatch(countBookingItem('characteristics', { codigo: 'LUZ', name: 'Light', cantidad: 2 }));
  // A count of 0 takes the item off: MAR doesn't appear in the body below, while LUZ does with its
  // 2.
  store.dispatch(countBookingItem('characteristics', { codigo: 'MAR', name: 'Sea', cantidad: 0 }));
  // Saves the room alone. Campus and building must survive, as the body below holds the three of
  // them.
  store.dispatch(saveBookingFilters({ spaces: { space: { code: 4001 } } }));

  // Page 2 belongs to the results call; the call that stores the search carries no page.
  const found = await ask(bookingSearchRequest(2));
  expect(found.booking.searchSpaces).toMatchObject({
    newPage: [{ id_aula: 'A' }, { id_aula: 'B' }],
    hasMorePages: true,
  });
  // The second room has no building, so a single place is found.
  expect(found.additions.places).toEqual({ 12: { entity: 'installation', id: 601 } });
  const { body } = calls[0] ?? {};
  // The round trip through JSON drops undefined fields, as sending would. Midnight of 1 July in
  // Madrid is 22:00 UTC of the day before, hence the dates in June and on 30 July.
  expect(JSON.parse(JSON.stringify(body))).toEqual({
    ...{ persona: '1001', codigo_aula: 4001, codigo_campus: 'C1', codigo_edificio: '12' },
    ...{ lunes: 0, martes: 0, miercoles: 1, jueves: 0, viernes: 0, sabado: 1, domingo: 0 },
    ...{ fecha_desde: '2025-06-30T22:00:00Z', fecha_hasta: '2025-07-30T22:00:00Z' },
    ...{ hora_desde: '9', minuto_desde: '15', hora_hasta: '10', minuto_hasta: '00' },
    capacidad_aula_minimo: '10',
    caracteristicas: [{ codigo: 'LUZ', cantidad: 2 }],
    elementos: [],
    aulas_con_solape: 'N',
  });
  expect(calls[1]?.queryParams).toMatchObject({
    search_code: 7,
    page: 2,
    query: '{"$orderby":{"nombre_aula_completo":"asc"}}',
  });

  // With the capacity meant for exams, the minimum of 10 that was saved before moves to another
  // field of the body.
  store.dispatch(
    saveBookingFilters({
      capacity: { capacityTotal: 'exam' },
      orderName: null,
      orderCapacity: { tid: 'desc', key: 3 },
      ocupedSpaces: true,
    }),
  );
  await ask(bookingSearchRequest());
  // The first search made three calls (search, results, map), so the second one starts at index 3.
  expect(calls[3]).toMatchObject({ path: SEARCH, body: { capacidad_examen_minimo: '10', aulas_con_solape: 'S' } });
  expect(calls[4]?.queryParams).toMatchObject({ page: 0, query: '{"$orderby":{"capacidad_aula":"desc"}}' });
});

test('an overtaken search is never heard of again', async () => {
  // A placeholder for the type checker; the promise below replaces it as soon as it is created.
  let answerFirst = (_data: object) => {};
  // Taken in turn: the first results call gets the promise left open, the second an answer at
  // once.
  const answers: unknown[] = [
    new Promise<object>((resolve) => {
      answerFirst = resolve;
    }),
    { items: [{ id_aula: 'new' }] },
  ];
  const { ask } = await open({
    [SEARCH]: { codigo_busqueda: 7 },
    // A function, so that it is evaluated per call and each call takes the next answer.
    [RESULT]: () => answers.shift(),
    '/cms/classroom/': [],
  });
  await ask(bookingSearchRequest());
  await ask(bookingSearchRequest());
  // The older answer arrives last, when the newer rooms are already in the store.
  answerFirst({ items: [{ id_aula: 'old' }] });
  // An action without effect, awaited to give the late answer time to be handled before the state
  // is read.
  expect((await ask({ type: 'NOTHING' })).booking.searchSpaces.newPage).toMatchObject([{ id_aula: 'new' }]);
});

test('the rooms of a former campus never stand under the next one', async () => {
  const path = '/ac2/spacereservations/spacelist';
  let answer = (_data: object) => {};
  const late = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const { ask, answers, store } = await open({ [path]: () => late });
  await ask(BookingActions.bookingSpacesRequest());
  // The campus changes while the request for rooms is still open.
  store.dispatch(saveBookingFilters({ spaces: { campus: { code: 'C2' } } }));
  answer({ items: [{ codigo_espacio: 1 }] });
  // The late rooms are dropped, and the list doesn't stay in its loading state.
  expect((await ask({ type: 'NOTHING' })).booking).toMatchObject({ spaces: null, loadingSpaces: false });
  answers[path] = { items: [{ codigo_espacio: 2 }] };
  expect((await ask(BookingActions.bookingSpacesRequest())).booking.spaces).toEqual([{ code: 2 }]);
});

test('the first campus is chosen only while none is, and an empty list chooses none', async () => {
  const { ask, answers, store } = await open({ [CAMPUSES]: { items: [] } });
  // Asks for the campuses anew and tells which one is chosen afterwards.
  const chosen = async () => {
    const { bookingFilters } = (await ask(BookingActions.bookingCampusRequest())).booking;
    return bookingFilters.spaces.campus?.code;
  };
  expect(await chosen()).toBeUndefined();
  answers[CAMPUSES] = { items: [{ codalf: 'C1' }, { codalf: 'C2' }] };
  expect(await chosen()).toBe('C1');
  store.dispatch(saveBookingFilters({ spaces: { campus: { code: 'C2' } } }));
  // The new answer again begins with C1, yet the person's own choice stays.
  expect(await chosen()).toBe('C2');
  store.dispatch(clearFilters());
  // Clearing falls back to the first campus of the list already loaded; no request is made in
  // between.
  expect(store.getState().booking.bookingFilters.spaces.campus?.code).toBe('C1');
});

test('hours and minutes make the options, and each request has its own flags', async () => {
  const { ask, answers } = await open({
    '/ac2/spacereservations/hourlist': { items: [{ horas: 9 }, { horas: 10 }] },
    '/ac2/spacereservations/minutelist': { items: [{ minutos: '00' }, { minutos: '30' }] },
  });
  const { hours } = (await ask(BookingActions.bookingHoursRequest())).booking;
  expect(hours?.map(({ name }) => name)).toEqual(['9:00', '9:30', '10:00', '10:30']);
  // The hours still answer, but without minutes the whole list is lost and becomes null.
  answers['/ac2/spacereservations/minutelist'] = new Error('down');
  await ask(BookingActions.bookingHoursRequest());
  // No answer is set for the campuses, so this request fails as well, without marking the list of
  // bookings as failed.
  expect((await ask(BookingActions.bookingCampusRequest())).booking).toMatchObject({
    hours: null,
    loadingHours: false,
    campus: null,
    bookings: { isServiceError: false },
  });
});

const MONDAY = '2025-03-03';
// The first seconds of a Tuesday and of a Thursday in Madrid.
const TUESDAY = { fecha_inicio: '2025-02-24T23:00:00Z', fecha_fin: '2025-02-24T23:00:00Z' };
/**
 * From 25 February to 13 March, more than two weeks, so each weekday occurs and the letters tell a
 * real choice.
 */
const TO_THURSDAY = { ...TUESDAY, fecha_fin: '2025-03-12T23:00:00Z' };
// The columns are the case, the room's own times, the first and last day asked for, and the
// weekdays expected in the body. L, M and X stand for Monday, Tuesday and Wednesday. In the second
// case 5 and 6 March are a Wednesday and a Thursday; as neither is the room's Monday, both days
// are sent.
test.each<[string, ReservedTimes, string, string, string[]]>([
  ['its own days of the week', { dias_seleccionados: 'LX' }, MONDAY, '2025-03-09', ['lunes', 'miercoles']],
  [
    'other dates, which hold none of them',
    { dias_seleccionados: 'L' },
    '2025-03-05',
    '2025-03-06',
    ['miercoles', 'jueves'],
  ],
  ['no days of the week', {}, MONDAY, '2025-03-09', []],
  [
    'all days after a single one',
    { ...TUESDAY, dias_seleccionados: 'M' },
    MONDAY,
    '2025-03-05',
    ['lunes', 'martes', 'miercoles'],
  ],
  [
    'the days that were chosen among those of several weeks',
    { ...TO_THURSDAY, dias_seleccionados: 'LX' },
    '2025-03-28',
    '2025-04-11',
    ['lunes', 'miercoles'],
  ],
])('a room is reserved on %s', async (_name, room, startDate, endDate, days) => {
  const { ask, calls } = await open({ [SAVE]: { codigo_reserva: 'R1' } });
  await ask(
    sendBookingRequest(
      { codigo_aula: 4001, ...room },
      { startDate, endDate, startHour: hour('9:30'), endHour: hour('11:00'), reason: 'Choir' },
    ),
  );
  const body = Object.entries(calls[0]?.body ?? {});
  // Chosen weekdays are sent as 1, so filtering on that value leaves just their names, in the
  // order of the body.
  expect(body.filter(([, value]) => value === 1).map(([field]) => field)).toEqual(days);
  expect(Object.fromEntries(body)).toMatchObject({
    ...{ codigo_aula: 4001, persona: '1001', motivo: 'Choir', fecha_inicio: startDate, fecha_fin: endDate },
    ...{ hora_inicio: '9', minuto_inicio: '30', hora_fin: '11', minuto_fin: '00' },
  });
});

test('rooms are out of date after a reservation, and after one that may have been stored', async () => {
  const { ask, answers } = await open({});
  // The three calls share one store, so the count adds up: 1 after a success, still 1 after a
  // refusal, which stored nothing, and 2 after a lost answer, which may have.
  const changesAfter = async (answer: unknown) => {
    answers[SAVE] = answer;
    return (await ask(sendBookingRequest({}, {}))).booking.changeCount;
  };
  expect(await changesAfter({ codigo_reserva: 'R1' })).toBe(1);
  expect(await changesAfter({ errors: [{ title: 'Taken' }] })).toBe(1);
  expect(await changesAfter(new Error('no answer'))).toBe(2);
});

test.each([
  ['has it', { cod_estado: 'RG' }, 'SEND_BOOKING_SUCCESS'],
  ['has a cancelled one', { cod_estado: 'C' }, 'SEND_BOOKING_FAILURE'],
  ['has one for another hour', { cod_estado: 'RG', horini: 8 }, 'SEND_BOOKING_FAILURE'],
  ['has one of another room', { cod_estado: 'RG', codigo_aula: 4002 }, 'SEND_BOOKING_FAILURE'],
])('after a lost answer the back end tells whether there is a reservation: it %s', async (_name, kept, outcome) => {
  // Matches the request below, and each case overrides what it needs through kept. The hour is a
  // number and the room code a text, unlike in the request, so the comparison must not depend on
  // types.
  const times = { horini: 9, minini: '30', horfin: 11, minfin: '00' };
  const days = { fecha_inicio: '2025-03-03T23:00:00Z', fecha_fin: '2025-03-04T23:00:00Z' };
  const { store } = await open({
    [SAVE]: new Error('no answer'),
    '/ac2/spacereservations/requestlist': { items: [{ codigo_aula: '4001', ...days, ...times, ...kept }] },
  });
  const request = sendBookingRequest(
    { cod_aula: 4001 },
    { startDate: '2025-03-04', endDate: '2025-03-05', startHour: hour('9:30'), endHour: hour('11:00') },
  );
  // The outcome is taken from the callback of sendChange, since that is what the sender of a
  // change gets to hear.
  const told = await new Promise((resolve) => void sendChange(store.dispatch, request, resolve));
  expect(told).toEqual({ type: outcome });
});
