/*
 * Runs the whole feature, from a dispatched request to the resulting state, against canned answers
 * listed by path. The cases cover how slots are grouped by day, how a later answer is merged with
 * earlier ones, and how the replies about timetable files are read.
 */
import { userSlice } from '../../core/user/userSlice';
import { openFeatures } from '../../testing/openFeatures';
import { additions } from '../shared/additions';
import { schedule } from '.';
import ScheduleActions, { agendaOf } from './scheduleSlice';

const AGENDA = '/ac/schedules/courseschedule';
const slot = (inicio: string | null, nombre_asignatura: string, identificador_edificio?: string | null) => ({
  ...{ inicio, nombre_asignatura, identificador_edificio },
});

/**
 * The user's slice is opened too, because the workflow reads the time zone from it; the zone is
 * set before anything is asked. The answers can be changed between two requests, which the tests
 * below rely on.
 */
async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures([{ slices: [userSlice], bindings: [] }, additions, schedule], answers);
  opened.store.dispatch({ type: 'USER_SUCCESS', timeZone: 'Europe/Madrid' });
  return {
    ...opened,
    // Asks for a month, waits for the answer and returns the agenda of that group, not just the
    // month.
    agenda: async (month: string, groupCode?: string) => {
      const question = { month, groupCode };
      return agendaOf((await opened.ask(ScheduleActions.agendaDataRequest(question))).schedule, question);
    },
  };
}

test('slots lie under their day in the zone of the person, with the place of their building', async () => {
  const { agenda, answers, calls, store } = await open({
    [AGENDA]: {
      items: [
        slot('2024-01-31T10:00:00+01:00', 'second', '7'),
        slot('2024-01-31T10:00:00+01:00', 'third', '12'),
        slot(null, 'without a start', '7'),
        slot('2024-01-30T23:30:00Z', 'first', '7'),
        slot('2024-02-01T08:00:00Z', 'nowhere', null),
      ],
    },
    '/cms/classroom/7+12': [{ field_id: 7, entity_father: 'installation', entity_father_id: '601' }],
  });
  // Flattens each day to one array, with the day first and then the subjects in their order.
  const names = (days: Awaited<ReturnType<typeof agenda>>['days']) =>
    Object.entries(days).map(([day, slots]) => [day, ...slots.map((found) => found.nombre_asignatura)]);
  const found = await agenda('2024-01');
  // A request for January covers December to February. Madrid is an hour ahead of UTC in winter,
  // so 1 December at 00:00 there is 23:00 on 30 November in UTC.
  expect(calls[0]?.queryParams).toMatchObject({
    start_date: '2023-11-30T23:00:00Z',
    end_date: '2024-02-29T22:59:59Z',
  });
  // 23:30 UTC on 30 January is 00:30 on the 31st in Madrid, so 'first' belongs to that day.
  // 'second' and 'third' start together and keep the order of the answer.
  expect(names(found.days)).toEqual([
    ['2024-01-31', 'first', 'second', 'third'],
    ['2024-02-01', 'nowhere'],
  ]);
  // Building 12 was asked for but isn't in the answer, and is stored as null.
  expect(store.getState().additions.places).toEqual({ 7: { entity: 'installation', id: '601' }, 12: null });

  // An odd answer about the buildings costs only the map buttons.
  answers['/cms/classroom/7+12'] = '<html>';
  expect(names((await agenda('2024-01')).days)).toHaveLength(2);
});

test('a later answer replaces the days of its months, and none of another timetable', async () => {
  const { agenda, answers } = await open({ '/cms/classroom/': [] });
  const days = async (month: string, groupCode?: string) => Object.keys((await agenda(month, groupCode)).days);
  const answer = (...starts: string[]) => {
    answers[AGENDA] = { items: starts.map((start) => slot(`${start}T10:00:00+01:00`, start)) };
  };
  answer('2024-01-10', '2024-02-10', '2024-03-10');
  await agenda('2024-02');
  answer('2024-04-10');
  // The answer for April replaces March to May: the day in March goes, while January and February
  // lie outside and stay.
  expect(await days('2024-04')).toEqual(['2024-01-10', '2024-02-10', '2024-04-10']);
  answer('2024-02-20');
  expect(await days('2024-02', 'G1')).toEqual(['2024-02-20']);

  answers[AGENDA] = { items: 'none' };
  const failed = await agenda('2024-06');
  // June was never known, since the request for April reached only to May, so no isKnown is left
  // here.
  expect(failed.months['2024-06']).toEqual({ isLoading: false, isFailed: true });
  expect(Object.keys(failed.days)).toEqual(['2024-01-10', '2024-02-10', '2024-04-10']);
});

// The code comes both as a string and as a number, and 400 stands for an empty list, not for a
// failure.
test.each([
  [
    { rc: '400', msg: 'No files' },
    { downloads: [], isDownloadServiceError: false },
  ],
  [
    { rc: 200, msg: [{ url: 'a.pdf' }] },
    { downloads: [{ url: 'a.pdf' }], isDownloadServiceError: false },
  ],
  [
    { rc: 500, msg: 'Broken' },
    { downloads: null, isDownloadServiceError: true },
  ],
])('the timetable files of a plan that answers %j', async (reply, expected) => {
  const { ask } = await open({ '/ac1/utilities/mirtschedules': reply });
  expect((await ask(ScheduleActions.schedulesDownloadRequest('501', '10'))).schedule).toMatchObject(expected);
});
