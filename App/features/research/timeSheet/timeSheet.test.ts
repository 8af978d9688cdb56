/*
 * Checks the time sheet at three levels: the pure functions that join, change and send a day's
 * tasks, the reducer that keeps unsaved hours per day, and the whole feature against faked
 * answers. The first tests share one day, built from two pages by joinPages and takeAnswer. Later
 * ones replay lists of actions or let requests run through the store, and look at unsavedDays and
 * dayOnShow for the outcome.
 */
import { sendChange } from '../../../core/store/changes';
import { openFeatures } from '../../../testing/openFeatures';
import { researchTimeSheet } from '.';
import type { DailyRegister } from './RegisterScheduleApi';
import { changeHours, exceededLimits, joinPages, takeAnswer, takeSaved, taskKey, toDayTasks } from './registerDay';
import RegisterScheduleActions, { dayOnShow, registerScheduleSlice } from './registerScheduleSlice';
import { unsavedDays } from './unsavedDays';

const task = (codigo_tarea: string, horas_imputadas_dia: number) => ({
  codigo_tarea,
  computohorario: 'I',
  horas_imputadas_dia,
});
/**
 * A task code alone is not unique: T1 occurs in both P1 and P2, so the project is part of the key.
 * Tasks outside a project, such as G1, have an undefined project code.
 */
const key = (projectCode: string | undefined, codigo_tarea: string) => taskKey({ projectCode, codigo_tarea });

/**
 * P1 is split over both pages and the limits stand only on the first, so joining has to merge
 * projects and keep the limits. Research adds up to 2 + 1 + 2 = 5 hours, other work to 1.
 */
const pages: DailyRegister[] = [
  {
    horas_investigacion_diaria: 6,
    horas_jornada_diaria: 7.5,
    proyectos: [{ codigo_proyecto: 'P1', nombre_proyecto: 'Seas', tareas_investigacion: [task('T1', 2)] }],
    hasMore: true,
  },
  {
    proyectos: [
      { codigo_proyecto: 'P1', nombre_proyecto: 'Seas', tareas_investigacion: [task('T2', 1)] },
      { codigo_proyecto: 'P2', tareas_investigacion: [task('T1', 2)] },
    ],
    tareas_gestion: [task('G1', 1)],
  },
];
const whole = joinPages(pages);
const day = takeAnswer(undefined, whole);

test('a step changes one task of one project, and a save sends all tasks of the day, each project once', () => {
  const changed = changeHours(changeHours(day, key('P2', 'T1'), 2.5), key(undefined, 'G1'), 0.5);
  // P1 comes out once with the tasks of both pages, and only the T1 of P2 has 2.5 hours. Project
  // names are not among what is sent.
  expect(toDayTasks(changed)).toEqual({
    proyectos: [
      { codigo_proyecto: 'P1', tareas_investigacion: [task('T1', 2), task('T2', 1)] },
      { codigo_proyecto: 'P2', tareas_investigacion: [task('T1', 2.5)] },
    ],
    tareas_gestion: [task('G1', 0.5)],
  });
});

test.each([
  ['up to the limit of research', {}, { T1: 3 }, undefined],
  ['beyond the limit of research', {}, { T1: 3.5 }, { maxHoursInv: 6, maxHoursExt: 1.5 }],
  ['up to the limit of other work', {}, { G1: 1.5 }, undefined],
  ['beyond the limit of other work', {}, { G1: 2 }, { maxHoursInv: 6, maxHoursExt: 1.5 }],
  ['without a limit', { horas_investigacion_diaria: undefined }, { T1: 20 }, undefined],
  [
    'hours that do not add up exactly',
    { horas_investigacion_diaria: 6.3, horas_jornada_diaria: 7.6 },
    { G1: 1.3 },
    undefined,
  ],
])('%s', (_case, limits: DailyRegister, hours: { T1?: number; G1?: number }, exceeded?: object) => {
  // The defaults equal the hours of the shared day, so a row changes only the task it names.
  const { T1 = 2, G1 = 1 } = hours;
  const changed = changeHours(changeHours(day, key('P1', 'T1'), T1), key(undefined, 'G1'), G1);
  // The limits are read from the register, not from the tasks. An explicit undefined in a row
  // overwrites the limit in the spread, which is how the case without a limit arises.
  expect(exceededLimits({ ...changed, register: { ...whole, ...limits } })).toEqual(exceeded);
});

test('hours last until they are saved, whatever is asked for of the day in between', () => {
  const changed = changeHours(day, key('P1', 'T1'), 4);
  const [first] = whole.proyectos ?? [];
  // An answer for P2 alone replaces what is known of P2, here with no tasks, and must leave the
  // unsaved 4 hours of P1 and the other work untouched.
  const ofOne = takeAnswer(
    changed,
    { proyectos: [{ codigo_proyecto: 'P2', tareas_investigacion: [] }] },
    {
      project: 'P2',
    },
  );
  expect(toDayTasks(ofOne)).toEqual({
    proyectos: [{ codigo_proyecto: 'P1', tareas_investigacion: [task('T1', 4), task('T2', 1)] }],
    tareas_gestion: [task('G1', 1)],
  });
  // The full answer still says 2 hours for T1, but the unsaved 4 win, and the key stays marked as
  // unsaved.
  const again = takeAnswer(ofOne, whole);
  expect(again.tasks).toEqual(changed.tasks);
  expect(again.unsaved).toEqual([key('P1', 'T1')]);

  const later = changeHours(again, key('P1', 'T2'), 2);
  // The save carried T1 at 4 and T2 at 1. T2 became 2 after that, so only T1 counts as saved.
  expect(takeSaved(later, toDayTasks(again)).unsaved).toEqual([key('P1', 'T2')]);
  // Opened on one project, the screen knows nothing of the others.
  expect(
    toDayTasks(takeAnswer(undefined, { proyectos: [first ?? {}] }, { project: 'P1' })).tareas_gestion,
  ).toBeUndefined();
});

test('a day that is left keeps its hours until a save has succeeded, and is unsaved no longer than that', () => {
  const { registerDailyRequest, registerDailySuccess, changeRegister } = RegisterScheduleActions;
  const { registerEditRequest, registerEditSuccess, registerEditFailure } = RegisterScheduleActions;
  const [date, next] = ['2026-12-10', '2026-12-11'];
  const T1 = key('P1', 'T1');
  // The request puts a day on show and the success fills it; changeRegister then acts on that day,
  // so the order of these actions matters.
  const open = (date: string) => [registerDailyRequest({ date }), registerDailySuccess(whole)];
  const sent = (hours: number) => ({ date, tasks: toDayTasks(changeHours(day, T1, hours)) });
  const save = (hours: number) => registerEditRequest(date, sent(hours).tasks);
  // Replays the actions on the bare reducer from its initial state, so no request goes out and
  // every answer is an action in the list. The hours are those of the first task, T1 of P1, on the
  // day on show.
  const after = (...actions: Parameters<typeof registerScheduleSlice.reducer>[1][]) => {
    const state = actions.reduce(registerScheduleSlice.reducer, registerScheduleSlice.INITIAL_STATE);
    return { unsaved: unsavedDays(state), hours: dayOnShow(state)?.tasks[0]?.horas_imputadas_dia };
  };
  // The first day is left with 3 hours whose save has no answer yet, and the next day has 1 hour
  // that was never sent.
  const left = [...open(date), changeRegister(T1, 3), save(3), ...open(next), changeRegister(T1, 1)];

  expect(after(...left)).toEqual({ unsaved: [date, next], hours: 1 });
  // On return the answer says 2 hours again, but the 3 that failed to be saved are still there.
  expect(after(...left, registerEditFailure(), ...open(date))).toEqual({ unsaved: [date, next], hours: 3 });
  // The success names its own date, so it clears the day that was left and not the one on show.
  expect(after(...left, registerEditSuccess(sent(3)))).toEqual({ unsaved: [next], hours: 1 });

  // Back to the recorded hours, unless a save on its way, or one without an answer, may have changed them.
  const backAgain = [changeRegister(T1, 3), changeRegister(T1, 2)];
  expect(after(...open(date), ...backAgain).unsaved).toEqual([]);
  // The recorded 2 hours are back on show, but the save under way may turn them into 3 at the back
  // end, so the day must stay unsaved.
  expect(after(...open(date), changeRegister(T1, 3), save(3), changeRegister(T1, 2)).unsaved).toEqual([date]);
  expect(after(...open(date), save(3), registerEditFailure(), ...backAgain).unsaved).toEqual([date]);
  // A failure with a message is taken as a refusal, so the recorded 2 hours still hold. Without
  // one, as in the case before, the save may have got through.
  expect(after(...open(date), save(3), registerEditFailure('The month is closed'), ...backAgain).unsaved).toEqual([]);

  // The back end had recorded them all the same.
  const recorded = registerDailySuccess(sent(3).tasks);
  // The fresh answer has the same 3 hours as the ones kept, so nothing is left to save for the
  // first day.
  expect(after(...left, registerEditFailure(), registerDailyRequest({ date }), recorded).unsaved).toEqual([next]);

  // Back to what a first save has recorded, while a second one still waited.
  const changedBack = [...open(date), changeRegister(T1, 3), save(3), changeRegister(T1, 4), changeRegister(T1, 3)];
  const second = [...changedBack, registerEditSuccess(sent(3)), save(4), recorded, registerEditSuccess(sent(4))];
  // The second save has recorded 4 while 3 is on show. Comparing with the first save's 3 would
  // wrongly call the day saved.
  expect(after(...second)).toEqual({ unsaved: [date], hours: 3 });
});

const DAILY = '/inv/researchers/dailylog';
const MONTHLY = '/inv/researchers/monthlylog';

test('a day is read page by page and saved under the same instant; a refusal without a word is a failure', async () => {
  const { ask, answers, calls, store } = await openFeatures([researchTimeSheet], {
    [DAILY]: ({ queryParams }: { queryParams: { page: number } }) => pages[queryParams.page],
  });
  const state = () => store.getState().registerSchedule;
  const question = { date: '2026-03-29' };
  await ask(RegisterScheduleActions.registerDailyRequest(question));
  // Both pages end up as one list of four rows: two tasks of P1, one of P2 and one outside a
  // project.
  expect(state().registerDaily.newPage).toHaveLength(4);
  store.dispatch(RegisterScheduleActions.changeRegister(key('P1', 'T1'), 2.5));

  // Sets the next answer, then resolves with whether the change succeeded, so a refusal gives
  // false and doesn't reject the promise.
  const save = (answer: unknown) => {
    answers[DAILY] = answer;
    return new Promise((resolve) => {
      const register = dayOnShow(state());
      const request = RegisterScheduleActions.registerEditRequest(question.date, register ? toDayTasks(register) : {});
      sendChange(store.dispatch, request, (_answer, hasSucceeded) => resolve(hasSucceeded));
    });
  };
  // Success must be stated: false, a misspelt key and a page of HTML all count as failures, and
  // the hours stay unsaved after each.
  for (const refusal of [{ success: false }, { sucess: true }, '<html>']) expect(await save(refusal)).toBe(false);
  expect(unsavedDays(state())).toEqual([question.date]);
  expect(await save({ success: true })).toBe(true);
  expect(unsavedDays(state())).toEqual([]);
  // Covers the page reads and all the saves. EU clocks go forward on 2026-03-29, so in such a zone
  // the day starts and ends at different offsets.
  const dates = new Set(calls.map(({ queryParams }) => queryParams?.registration_date));
  expect(dates.size).toBe(1);

  answers[DAILY] = 'Bad gateway';
  await ask(RegisterScheduleActions.registerDailyRequest({ date: '2026-03-30' }));
  expect(state().registerDaily).toMatchObject({ newPage: null, isServiceError: true });
  // The day that could not be read has no register, and the hours of the previous day must not
  // appear in its place.
  expect(dayOnShow(state())).toBeUndefined();
});

test('a month has its tasks and its hours, and a failure of one list leaves the others alone', async () => {
  const hours = { horas_mensuales_reportadas: 12, horas_mensuales_planificadas: 40 };
  const { ask, answers, calls } = await openFeatures([researchTimeSheet], {
    [MONTHLY]: { items: hours, registro_mensual: [task('T1', 2)], hasMore: false },
  });
  const month = await ask(RegisterScheduleActions.registerMonthlyRequest('2026-03-01'));
  expect(month.registerSchedule).toMatchObject({ registerMonthly: { newPage: [task('T1', 2)] }, monthHours: hours });
  // The start date is split for the request: "2026-03-01" gives month "03", with its zero, and
  // year "2026".
  expect(calls[0]?.queryParams).toMatchObject({ month: '03', year: '2026' });
  answers[MONTHLY] = { registro_mensual: [] };
  const days = await ask(RegisterScheduleActions.registerDetailRequest({ date: '2026-03-01', taskId: 'T1' }));
  // The failed detail list has no page and its own error flag; the monthly list read before keeps
  // its row and stays free of the error.
  expect(days.registerSchedule).toMatchObject({
    registerDetail: { newPage: null, isServiceError: true },
    registerMonthly: { newPage: [task('T1', 2)], isServiceError: false },
  });
});
