/*
 * Covers the roll call from the pure helpers up to the whole feature. The first tests check marks
 * and days without a store; the later ones open the feature with prepared answers per path,
 * dispatch requests and look at the resulting state. Within such a test the steps build on each
 * other: answers are swapped between requests, and the marks left by one step are the starting
 * point of the next.
 */
import { sendChange } from '../../core/store/changes';
import { openFeatures } from '../../testing/openFeatures';
import { attendance } from '.';
import AssistControlActions, { isUnsaved, marksOf, rollCallOf } from './assistControlSlice';
import { areAllPresent, isPresent, type Marks, markStudents, toRollCall } from './marks';
import { isOffered, rollCallDays } from './rollCallDays';

const LIST = '/ac/teaching/attendancelist';
const SAVE = '/ac/teaching/attendancecontrol';

/**
 * One student for each case: present, absent, and without a mark. The keys are out of order on
 * purpose of the checks below, which tell list order from key order.
 */
const [ana, ben, eva] = [
  { persona: 3, asistencia_alumno: 'S' },
  { persona: 1, asistencia_alumno: 'N' },
  { persona: 2 },
];
const group = { periodId: '2026-27', subjectCode: 'S1', groupCode: 'G1', activityCode: 'T' };
const today = { ...group, day: '2026-12-23', search: undefined };
/**
 * The search is no part of this name, so requests with and without one share the same marks.
 */
const rollCall = rollCallOf(today);

test('marks lie over what was received, and all of them are saved, also of people who are out of sight', () => {
  let marks: Marks = markStudents(undefined, [eva], true);
  // Only eva has a mark; ana and ben fall back to what the list says of them.
  expect([ana, ben, eva].map((student) => isPresent(marks, student))).toEqual([true, false, true]);
  expect(areAllPresent(marks, [ana, eva])).toBe(true);
  // Later marks replace earlier ones: all three become present, then ana alone absent.
  marks = markStudents(markStudents(marks, [ana, ben, eva], true), [ana], false);
  // Only ben is in the list that is passed, yet eva and ana are in the result because they have
  // marks.
  expect(toRollCall(marks, [ben])).toEqual([
    { persona: 1, asistencia_alumno: 'S' },
    { persona: 2, asistencia_alumno: 'S' },
    { persona: 3, asistencia_alumno: 'N' },
  ]);
  // In the order of the list; a missing mark counts as absent, and who has no key can't be saved.
  expect(toRollCall({}, [ana, ben, eva, {}])).toEqual([ana, ben, { persona: 2, asistencia_alumno: 'N' }]);
});

// Madrid is one hour ahead of UTC in December, so 22:59:59Z is the last second of that same day
// there. An end on the 23rd is therefore over on the 24th, and the 23rd becomes the default.
test.each([
  ['today', '2026-12-31T22:59:59Z', '2026-12-24'],
  ['today when no end is known', undefined, '2026-12-24'],
  ['the last day when that is over', '2026-12-23T22:59:59Z', '2026-12-23'],
])("the roll is called for %s, on the university's clocks", (_case, fecha_hasta, day) => {
  expect(rollCallDays({ fecha_hasta }, 'Europe/Madrid', '2026-12-24').defaultDay).toBe(day);
});

// A start at 23:00Z is midnight in Madrid, so 2026-12-01T23:00:00Z makes the 2nd the first day. In
// the last case the 24th lies before the range and is offered all the same, being today.
test.each([
  ['in the range', '2026-12-01T23:00:00Z', '2026-12-30T22:59:59Z', ['2026-12-02', '2026-12-24', '2026-12-30']],
  [
    'in a range without a beginning',
    null,
    '2026-12-30T22:59:59Z',
    ['2026-12-01', '2026-12-02', '2026-12-24', '2026-12-30'],
  ],
  ['in a range without an end', '2026-12-29T23:00:00Z', null, ['2026-12-24', '2026-12-30', '2026-12-31']],
])('marks are taken for today and for the days %s', (_case, fecha_desde, fecha_hasta, expected) => {
  const days = rollCallDays({ fecha_desde, fecha_hasta }, 'Europe/Madrid', '2026-12-24');
  const all = ['2026-12-01', '2026-12-02', '2026-12-24', '2026-12-30', '2026-12-31'];
  expect(all.filter((day) => isOffered(day, days))).toEqual(expected);
});

test('a roll call needs the whole group, and a search may find nobody', async () => {
  // The second record of the first page holds a student of someone else's record, persona 4, who
  // must not turn up in the joined group.
  const pages = [
    {
      items: [{ nombre_grupo: 'Mornings', acta_cerrada: 'N', alumnos: [ana, ben] }, { alumnos: [{ persona: 4 }] }],
      hasMore: true,
    },
    { items: [{ alumnos: [eva] }], hasMore: false },
  ];
  const { ask, answers, calls } = await openFeatures([attendance], {
    // The page number is the index into the array, so the first page asked for has to be 0.
    [LIST]: ({ queryParams }: { queryParams: { page: number } }) => pages[queryParams.page],
  });
  expect((await ask(AssistControlActions.assistControlGroupRequest(today))).assistControl).toMatchObject({
    groupData: { nombre_grupo: 'Mornings', alumnos: [ana, ben, eva] },
    loadingGroup: false,
  });
  // One call for each page: hasMore of the second one ends the loading.
  expect(calls).toHaveLength(2);

  // From here on the list has no record at all, which is fine for a search and an error otherwise.
  answers[LIST] = { items: [], hasMore: false };
  const search = AssistControlActions.assistControlGroupRequest({ ...today, search: 'zoe' });
  // The name and acta_cerrada are still those of the first request, as the group is the same and
  // the answer only replaces the students.
  expect((await ask(search)).assistControl).toMatchObject({
    groupData: { nombre_grupo: 'Mornings', acta_cerrada: 'N', alumnos: [] },
    isDetailServiceError: false,
  });
  // Asking for a single page takes the other branch of the workflow, where a missing record fails.
  expect((await ask(AssistControlActions.assistControlGroupRequest(group, 0))).assistControl).toMatchObject({
    isDetailServiceError: true,
  });
});

test('marks outlast searches and a refused save, and give way to the list once they are saved', async () => {
  const { ask, answers, calls, store } = await openFeatures([attendance], {
    [LIST]: { items: [{ alumnos: [ana, ben] }], hasMore: false },
  });
  const marked = () => store.getState().assistControl.rollCalls[rollCall];
  // No opening is given, so marks that are merely unsent don't count here; only those of a save
  // that isn't confirmed do.
  const isHeld = () => isUnsaved(store.getState().assistControl, { name: rollCall });
  // Resolves to true on success, to the back end's words if there are any, and otherwise to false.
  // It uses seenBy, which is declared further down, so it can't be called before that line.
  const save = (answer: unknown) => {
    answers[SAVE] = answer;
    const entries = toRollCall(seenBy(1), [ana, ben]);
    return new Promise((resolve) => {
      sendChange(
        store.dispatch,
        AssistControlActions.assistControlUpdateStudentsRequest(entries, today),
        (answered, hasSucceeded) => resolve(hasSucceeded || ('error' in answered && answered.error) || false),
      );
    });
  };
  const refusal = {
    response: { statusCode: 409, body: JSON.stringify({ errors: [{ title: 'The roll is locked' }] }) },
  };

  const seenBy = (opening: number) => marksOf(store.getState().assistControl, { name: rollCall, opening });
  store.dispatch(AssistControlActions.assistControlMark({ name: rollCall, opening: 1 }, [ben], true));
  // What was never sent is no part of the roll when it is opened anew.
  expect([seenBy(1), seenBy(2)]).toEqual([{ 1: { persona: 1, asistencia_alumno: 'S' } }, undefined]);
  // The words come out of the body of the 409 answer, and the slice keeps them as the failure.
  expect(await save(Object.assign(new Error('Conflict'), refusal))).toBe('The roll is locked');
  expect(marked()?.failure).toEqual({ words: 'The roll is locked' });
  // The call succeeds here, but its answer has content and so counts as a failure without words.
  expect(await save({ message: 'OK' })).toBe(false);
  // A sent mark shows in every opening, also in one that made none itself.
  expect(seenBy(2)).toEqual(seenBy(1));
  // A mark made since is for its own opening, and takes none of those that were sent from the others.
  const sent = seenBy(2);
  for (const isPresent of [false, true]) {
    store.dispatch(AssistControlActions.assistControlMark({ name: rollCall, opening: 1 }, [ben], isPresent));
    expect(seenBy(2)).toEqual(sent);
  }
  await ask(AssistControlActions.assistControlGroupRequest({ ...today, search: 'ana' }));
  // The list still has ben as absent, so the failed save can't have been recorded and its mark is
  // kept.
  expect(isHeld()).toBe(true);

  expect(await save('')).toBe(true);
  // The whole roll is posted, including ana, whom nobody marked.
  expect(calls.at(-1)?.body).toEqual({ alumnos: [ana, { persona: 1, asistencia_alumno: 'S' }] });
  expect(isHeld()).toBe(false);
  await ask(AssistControlActions.assistControlGroupRequest(today));
  // The new request drops what was saved, as the list now speaks for itself.
  expect(seenBy(1)).toBeUndefined();

  // Only the answer to the save was lost.
  store.dispatch(AssistControlActions.assistControlMark({ name: rollCall, opening: 1 }, [ben], true));
  expect(await save(new Error('No connection'))).toBe(false);
  answers[LIST] = { items: [{ alumnos: [ana, { ...ben, asistencia_alumno: 'S' }] }], hasMore: false };
  await ask(AssistControlActions.assistControlGroupRequest(today));
  // The list now shows ben as present, just as the failed save sent him, so the marks and the
  // failure are both dropped.
  expect(isHeld()).toBe(false);
  expect(marked()).not.toHaveProperty('failure');

  // The same group may wait below, marked and not sent.
  for (const opening of [1, 2])
    store.dispatch(AssistControlActions.assistControlMark({ name: rollCall, opening }, [ben], opening === 1));
  // Each opening sees its own mark for ben, as neither was sent.
  expect([seenBy(1), seenBy(2)]).toMatchObject([{ 1: { asistencia_alumno: 'S' } }, { 1: { asistencia_alumno: 'N' } }]);
});

// Follows three students through failed saves and reloads: ana is never marked here, ben is marked
// and taken back, and eva's mark is sent without a confirmation.
test('a list that is asked for again stays until the answer, which shows what others have marked, and under mine', async () => {
  const { ask, answers, store } = await openFeatures([attendance], {
    [LIST]: { items: [{ alumnos: [ana, ben, eva] }], hasMore: false },
    [SAVE]: new Error('No connection'),
  });
  const opened = { name: rollCall, opening: 1 };
  const state = () => store.getState().assistControl;
  // What a save would send now: the marks as this opening sees them, laid over the list.
  const entries = () => toRollCall(marksOf(state(), opened), state().groupData?.alumnos ?? []);
  const mark = (student: typeof eva, isThere: boolean) =>
    store.dispatch(AssistControlActions.assistControlMark(opened, [student], isThere));
  const request = AssistControlActions.assistControlGroupRequest(today);
  await ask(request);
  mark(eva, true);
  // Only that one was marked here, whatever the save has sent.
  await ask(AssistControlActions.assistControlUpdateStudentsRequest(entries(), today));
  // Back to absent, as the list has him. The next request drops such a mark, so it can't hide a
  // change made by others.
  mark(ben, true);
  mark(ben, false);

  answers[LIST] = new Error('No connection');
  await ask(request);
  // The question is the same and the group was whole, so the students outlast the failed reload.
  expect(state()).toMatchObject({ isDetailServiceError: true, groupData: { alumnos: [ana, ben, eva] } });
  // Until then nothing is sent, and who opens the group again finds the marks.
  answers[SAVE] = '';
  // The third argument marks the list as outdated: the save is refused although the back end would
  // now accept it.
  await ask(AssistControlActions.assistControlUpdateStudentsRequest(entries(), today, true));
  expect(isUnsaved(state(), { ...opened, opening: 2 })).toBe(true);
  const others = [{ ...ana, asistencia_alumno: 'N' }, { ...ben, asistencia_alumno: 'S' }, eva];
  answers[LIST] = { items: [{ alumnos: others }], hasMore: false };
  await ask(request);
  // ana and ben follow the new list, while eva stays present through the unconfirmed mark, which
  // that list doesn't have yet.
  expect(entries().map(({ asistencia_alumno }) => asistencia_alumno)).toEqual(['N', 'S', 'S']);

  // A save whose answer was lost has recorded what was taken back since, in another one that failed.
  answers[SAVE] = new Error('No connection');
  // Absent is also what the list says of eva, but the earlier save may have recorded her as
  // present. The mark therefore has to be kept as sent and not dropped as unchanged.
  mark(eva, false);
  await ask(AssistControlActions.assistControlUpdateStudentsRequest(entries(), today));
  answers[LIST] = { items: [{ alumnos: [ana, ben, { ...eva, asistencia_alumno: 'S' }] }], hasMore: false };
  await ask(request);
  // The list brings eva as present after all, and the kept mark turns her absent again.
  expect(entries().map(({ asistencia_alumno }) => asistencia_alumno)).toEqual(['S', 'N', 'N']);
});
