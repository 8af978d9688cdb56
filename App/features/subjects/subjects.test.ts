/*
 * Runs the feature's requests through a store with real slices and workflows, with service answers
 * given by path. The three tests cover a page of the list, the detail with its later additions,
 * and the home widget. The answers object stays open to change, so one store can be taken through
 * success and then failure, and the order of the steps matters: later expectations rest on the
 * state left by earlier ones.
 */
import UserActions, { userSlice } from '../../core/user/userSlice';
import { notifications } from '../../navigation/notifications';
import { openFeatures } from '../../testing/openFeatures';
import { academic } from '../shared/academic';
import { additions } from '../shared/additions';
import { subjects } from '.';
import SubjectsActions from './subjectsSlice';

// Jest hoists this above the imports, so modules that import the push platform get this token
// function.
jest.mock('../../platform/push', () => ({ getToken: async () => 'token' }));

const { subjectsRequest, subjectsDetailRequest, widgetSubjectsRequest } = SubjectsActions;
const LIST = '/ac/enrolment/enrolledsubjects';
const PLANS = '/ac/utilities/studyplans';
const PERIODS = '/ac/utilities/academicperiodsenrollment';
const TEACHERS = '/ac1/teaching/teachersgroup';
const COURSE = '/ac/general/elearningservices';

test('a page that does not say whether more follow is the last one, and what is no list is a failure', async () => {
  const { ask, answers } = await openFeatures([subjects], { [LIST]: { items: [{ codigo_asignatura: '1' }] } });
  const request = subjectsRequest('501', '2024-25');
  // The slice starts with hasMorePages true, so false here has to come from the answer.
  expect((await ask(request)).subjects).toMatchObject({ subjects: [{ codigo_asignatura: '1' }], hasMorePages: false });
  answers[LIST] = { items: null };
  expect((await ask(request)).subjects).toMatchObject({ subjects: [], isServiceError: true, loading: false });
});

test('a subject is there before the courses and teachers of its groups, each of which may hang or fail', async () => {
  // G1 has both a course and a platform, giving the key 'aula 7'. G2 lacks the platform, so its
  // key is null and no course is asked for. The null entry must not reach the stored detail.
  const grupos = [
    { codigo_grupo: 'G1', codigo_actividad: 'T', identificador_curso: 7, plataforma: 'aula' },
    { codigo_grupo: 'G2', codigo_actividad: 'T', identificador_curso: 8 },
    null,
  ];
  // The slash in the code shows that it is encoded in the path, as A%2F1.
  const subject = { codigo_asignatura: 'A/1', grupos };
  // The slice alone is enough: the detail workflow only reads the available screens from it.
  const user = { slices: [userSlice], bindings: [] };
  const { ask, answers, calls, store } = await openFeatures([additions, subjects, user], {
    [`${LIST}/A%2F1`]: subject,
    [COURSE]: { url_course: 'aula.example/7' },
    // G1's teachers never arrive, while G2's do, with a null second surname that must leave no
    // trace in the full name.
    [TEACHERS]: ({ queryParams }: { queryParams: { group_code: string } }) =>
      queryParams.group_code === 'G1'
        ? new Promise(() => undefined)
        : { items: [{ nombre: 'Marina', primer_apellido: 'Soto', segundo_apellido: null }] },
  });
  const found = async (isTeacher?: boolean) => await ask(subjectsDetailRequest('A/1', '501', '2024-25', isTeacher));

  const first = await found();
  expect(first.subjects.detail).toEqual({ ...subject, grupos: grupos.slice(0, 2) });
  expect(first.additions).toEqual({ courses: { 'aula 7': 'aula.example/7' } });
  // One call for the subject and one for G1's course. No teachers are asked for, as their screen
  // is not yet available to the user.
  expect(calls.map(({ path }) => path)).toEqual([`${LIST}/A%2F1`, COURSE]);

  // From here on the teachers screen is available, so the same request looks for teachers too.
  store.dispatch(UserActions.extraRolesRefreshSuccess(['TEACHERS'], []));
  const { teachers } = (await found()).additions;
  // The pending group is undefined, and the other is filled although the first still hangs.
  expect(Object.values(teachers ?? {})).toEqual([
    undefined,
    [expect.objectContaining({ nombre_profesor: 'Marina Soto' })],
  ]);

  // A teacher's detail comes as a list, of which the first entry is taken; as it has no groups, an
  // empty list is stored.
  answers['/ac/teaching/subjectsgroups'] = { items: [{ codigo_asignatura: 'A/1' }] };
  expect((await found(true)).subjects.detail).toEqual({ codigo_asignatura: 'A/1', grupos: [] });
  // An empty list has no first entry, which makes the request fail.
  answers['/ac/teaching/subjectsgroups'] = { items: [] };
  // What is known of it stays in sight.
  expect((await found(true)).subjects).toMatchObject({
    detail: { codigo_asignatura: 'A/1' },
    isDetailServiceError: true,
    loadingDetail: false,
  });
});

test('the home screen has the last period of each plan; only when nothing is left is a failure one of the whole', async () => {
  const plans = ['501', '502', '503'].map((codigo_programa) => ({ codigo_programa }));
  const items = [{ codigo_asignatura: '1' }];
  const { ask, answers } = await openFeatures([academic, notifications, subjects], {
    [PLANS]: { items: plans },
    '/notif/topics/createtopic': {},
    // One plan of each kind: 501 has two periods, 502 has none and 503 fails.
    [PERIODS]: ({ queryParams }: { queryParams: { program_code: string } }) =>
      queryParams.program_code === '501'
        ? { items: [{ periodo_academico: 2024 }, { periodo_academico: 2023 }] }
        : { items: queryParams.program_code === '502' ? [] : null },
    [LIST]: { items },
  });
  const shown = async () => {
    const { widgetSubjects, isWidgetServiceError } = (await ask(widgetSubjectsRequest())).subjects;
    return { widgetSubjects, isWidgetServiceError };
  };
  // Only 501 is left, with '2023', the period listed last. The failure of 503 does not show,
  // because there is something to display.
  expect(await shown()).toEqual({
    widgetSubjects: [{ codigo_programa: '501', period: '2023', subjects: items }],
    isWidgetServiceError: false,
  });
  // Now 501 has no subjects either, so nothing is left and the failure of 503 counts for the
  // whole.
  answers[LIST] = { items: [] };
  expect(await shown()).toEqual({ widgetSubjects: null, isWidgetServiceError: true });
  // No plan has a period and none fails, so the result is an empty list, not an error.
  answers[PERIODS] = { items: [] };
  expect(await shown()).toEqual({ widgetSubjects: [], isWidgetServiceError: false });
});
