/*
 * Tests the academic feature through a real store, with the back end replaced by a table of
 * answers keyed by path. `ask` dispatches a request and gives the state to check, `answers` can be
 * changed between requests, and `calls` records what was sent. The last test also renders
 * `usePlanAndPeriod` on the same store, to check how a screen gets on with requests that it did
 * not make.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { notifications } from '../../../navigation/notifications';
import { openFeatures } from '../../../testing/openFeatures';
import { academic } from '.';
import ConfigAcademicActions from './academicSlice';
import { ENROLMENT_PERIODS, usePlanAndPeriod } from './usePlanAndPeriod';

// No navigator is mounted here, so focus is played by a plain effect: it runs on mount and again
// whenever the callback changes.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('../../../platform/push', () => ({ getToken: async () => 'token' }));

const PERIODS = '/ac/utilities/academicperiodsprofessor';
const PERIODS_OF_PLAN = '/ac/utilities/academicperiodsenrollment';
const PLANS = '/ac/utilities/studyplans';

test('periods come as texts, the latest first, without the one that teachers are not to see', async () => {
  // Gives 2020 to 2023 the orders 1, 3, 2 and 2. Highest first, that is 2021, then 2022 and 2023,
  // whose tie keeps the order of the answer, then 2020.
  const items = [1, 3, 2, 2].map((orden, position) => ({ periodo_academico: 2020 + position, orden }));
  const { ask, store } = await openFeatures([academic], { [PERIODS]: { items } });
  const names = async () =>
    (await ask(ConfigAcademicActions.periodsTeacherRequest())).academic.periodsTeacher?.map(({ tid }) => tid);
  expect(await names()).toEqual(['2021', '2022', '2023', '2020']);
  // The spaces around 2022 check that the setting is trimmed before it is compared with the text
  // of a period.
  store.dispatch({ type: 'APP_CONFIG_SUCCESS', appConfig: { dk: { teacherPeriods: ' 2022 ' } } });
  expect(await names()).toEqual(['2021', '2023', '2020']);
});

test('the topics of the plans are made anew, and a failed answer leaves the plans unknown', async () => {
  const plans = [
    { codigo_centro: 10, codigo_programa: 501 },
    { codigo_centro: 10, codigo_programa: 502 },
  ];
  const { ask, answers, calls } = await openFeatures([academic, notifications], {
    [PLANS]: { items: plans },
    '/notif/topics/createtopic': { message: 'Created' },
  });
  expect((await ask(ConfigAcademicActions.configAcademicRequest())).academic).toMatchObject({ studyPlans: plans });
  await new Promise((resolve) => setTimeout(resolve, 20));
  // Both plans belong to centre 10, which the workflow lists once for each plan, yet its topic is
  // to be created just once.
  const created = calls.filter(({ path }) => path.includes('createtopic')).map((call) => call.queryParams?.topic_name);
  expect(created).toEqual(['CNT10', 'PLN501', 'PLN502']);

  // An answer without a list counts as failed, and the plans that the first request stored must
  // not outlive it.
  answers[PLANS] = { items: null };
  expect((await ask(ConfigAcademicActions.configAcademicRequest())).academic).toMatchObject({
    ...{ studyPlans: null, loading: false, isPlanServiceError: true },
  });
});

test('periods of another plan are never shown as those of this one', async () => {
  const { ask, answers } = await openFeatures([academic], {
    [PERIODS_OF_PLAN]: { items: [{ periodo_academico: 2024, orden: 1 }] },
  });
  const periods = async (plan: string) => {
    const { periodsPlan, periodsStudent } = (await ask(ConfigAcademicActions.periodsStudentRequest(plan))).academic;
    return [periodsPlan, periodsStudent?.length];
  };
  expect(await periods('501')).toEqual(['501', 1]);
  // The request for 502 itself clears the periods of 501, since the failure that follows leaves
  // `periodsStudent` alone. Without that, one period of 501 would still be there under 502.
  answers[PERIODS_OF_PLAN] = new Error('refused');
  expect(await periods('502')).toEqual(['502', undefined]);
});

test('the plan of each subject is found on all pages of all plans, and what is missing is found later', async () => {
  // Keyed by plan and page, counted from 0. `hasMore` makes the workflow go on to the second page
  // of 501, and the null answer makes plan 502 fail.
  const pages: Record<string, unknown> = {
    '501 0': { items: [{ codigo_asignatura: 1 }], hasMore: true },
    '501 1': { items: [{ codigo_asignatura: 2 }] },
    '502 0': null,
  };
  const { ask } = await openFeatures([academic, notifications], {
    [PLANS]: { items: [{ codigo_programa: '501' }, { codigo_programa: '502' }] },
    '/notif/topics/createtopic': {},
    [PERIODS_OF_PLAN]: { items: [{ periodo_academico: 2024 }] },
    '/ac/enrolment/enrolledsubjects': ({ queryParams }: { queryParams: { program_code: string; page: number } }) =>
      pages[`${queryParams.program_code} ${queryParams.page}`],
  });
  const found = async () => {
    const { academic: state } = await ask(ConfigAcademicActions.subjectPlansRequest());
    return [state.subjectPlans, state.isSubjectPlansServiceError, state.loadingSubjectPlans];
  };
  // What was found for 501 is kept although 502 failed; the error flag says that the map is not
  // whole.
  expect(await found()).toEqual([{ 1: '501', 2: '501' }, true, false]);
  pages['502 0'] = { items: [{ codigo_asignatura: 2 }, { codigo_asignatura: 3 }] };
  // Subject 2 is now in both plans and stays with 501, the first. The workflow reverses the pairs
  // before it builds the map, so that the first plan is written last and wins.
  expect(await found()).toEqual([{ 1: '501', 2: '501', 3: '502' }, false, false]);
});

test('a screen keeps the periods of its plan when another one asks for those of its own', async () => {
  const { store, calls, ask } = await openFeatures([academic], {
    [PERIODS_OF_PLAN]: ({ queryParams }: { queryParams: { program_code: string } }) => ({
      items: [{ periodo_academico: queryParams.program_code === '501' ? 2024 : 1999 }],
    }),
  });
  // With the plans already in the store the hook has no need to ask for them, so `calls` counts
  // requests for periods only.
  store.dispatch(ConfigAcademicActions.configAcademicSuccess([{ codigo_programa: '501' }, { codigo_programa: '502' }]));
  const { result } = renderHook(() => usePlanAndPeriod(ENROLMENT_PERIODS), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => ask({ type: 'NOTHING' }));
  expect(result.current.question).toEqual({ plan: '501', period: '2024' });
  // Stands for another screen: the store now holds the periods of 502, while the hook must go on
  // showing those of 501 that it remembers.
  await act(() => ask(ConfigAcademicActions.periodsStudentRequest('502')));
  expect(result.current.question).toEqual({ plan: '501', period: '2024' });
  await act(async () => result.current.choosePlan({ codigo_programa: '502' }));
  await act(() => ask({ type: 'NOTHING' }));
  expect(result.current.question).toEqual({ plan: '502', period: '1999' });
  // One call by the hook for 501, one by the other screen for 502, and one more by the hook for
  // 502: it asks afresh for a newly chosen plan even when the store already has its periods.
  expect(calls).toHaveLength(3);
});
