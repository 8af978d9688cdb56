/*
 * Runs the exam list from request to stored state against faked answers, with a user whose zone is
 * Honolulu. The helper list opens the features, signs the user in, saves the filters and only then
 * asks for the list, since the workflow reads roles, zone and filters from the store when it
 * starts. The cases cover status, profile, paging and answers that are no list.
 */
import dayjs from '../../core/dayjs';
import { userSlice } from '../../core/user/userSlice';
import { openFeatures } from '../../testing/openFeatures';
import { examDates } from '.';
import type { ExamFilters } from './ExamDatesApi';
import ExamDatesActions from './examDatesSlice';

const LIST = '/ac1/exams/examlist';
/** The clocks of Hawaii show 10 hours less than UTC, all the year. */
const hawaii = (minutes: number) =>
  dayjs.utc(Date.now()).subtract(10, 'hour').add(minutes, 'minute').format('YYYY-MM-DD HH:mm');

/**
 * At 12:00 UTC, hawaii(-2) is 01:58 and hawaii(30) is 02:30. Read as UTC, 'soon' would already be
 * past, so the cases fail if the zone is ignored. The entries are ordered so that past ones fill
 * the first page.
 */
const exams = [
  { descripcion_asignatura: 'long past', fecha_completa_examen: '2020-06-01 10:00' },
  { descripcion_asignatura: 'just past', fecha_completa_examen: hawaii(-2), visible_alumno: 'S' },
  { descripcion_asignatura: 'soon', fecha_completa_examen: hawaii(30), visible_alumno: 'S', visible_profesor: 'N' },
  { descripcion_asignatura: 'for teachers', fecha_completa_examen: hawaii(60), visible_profesor: 'S' },
  { descripcion_asignatura: 'undated', visible_alumno: 'S' },
];

async function list(roles: string[], filters: ExamFilters | null, answer: unknown = undefined) {
  // The fake list serves two exams a page: page 0 holds entries 0 and 1, page 1 holds 2 and 3, and
  // page 2 holds the last one with hasMore false. A given answer replaces this for every page.
  const { ask, calls, store } = await openFeatures([{ slices: [userSlice], bindings: [] }, examDates], {
    [LIST]: ({ queryParams }: { queryParams: { page: number } }) =>
      answer ?? { items: exams.slice(2 * queryParams.page, 2 * queryParams.page + 2), hasMore: queryParams.page < 2 },
    '/cms/classroom/': 'Not a list',
  });
  store.dispatch({ type: 'USER_SUCCESS', roles, timeZone: 'Pacific/Honolulu' });
  store.dispatch(ExamDatesActions.saveFilters(filters));
  const { examList, isServiceError } = (await ask(ExamDatesActions.examListRequest())).examDates;
  return { names: examList.map(({ descripcion_asignatura }) => descripcion_asignatura), isServiceError, calls };
}

// In the second case the saved profile is 'teacher', but a candidate counts as a student and the
// fixed profile wins. 'long past' has no visibility flag at all, so only the profile 'all' lets it
// through.
test.each<[string, string[], ExamFilters | null, string[]]>([
  ['a student sees what is to come', ['STUDENT'], null, ['soon', 'undated']],
  ['a student can not choose a profile', ['CANDIDATE'], { status: 'next', profile: 'teacher' }, ['soon', 'undated']],
  ['the exams for teachers', ['TEACHER'], null, ['for teachers']],
  ['who is both sees all', ['TEACHER', 'STUDENT'], null, ['soon', 'for teachers', 'undated']],
  ['past ones', ['TEACHER', 'STUDENT'], { status: 'defeated', profile: 'all' }, ['long past', 'just past']],
])('%s, on the clocks of the person and to the last page', async (_name, roles, filters, expected) => {
  expect((await list(roles, filters)).names).toEqual(expected);
});

test('a list that says there is more and brings nothing new is at its end, and what is no list is a failure', async () => {
  // hasMore stays true for ever here, so the single call proves that an empty page ends the
  // reading.
  const endless = await list(['STUDENT'], null, { items: [], hasMore: true });
  expect(endless).toMatchObject({ names: [], isServiceError: false });
  expect(endless.calls.filter(({ path }) => path === LIST)).toHaveLength(1);
  // Every page brings the same exam. It must appear once in the result, as a repeat counts as
  // nothing new.
  const repeated = await list(['STUDENT'], null, { items: [exams[2]], hasMore: true });
  expect(repeated.names).toEqual(['soon']);
  expect(await list(['STUDENT'], null, { items: 'none' })).toMatchObject({ names: [], isServiceError: true });
});
