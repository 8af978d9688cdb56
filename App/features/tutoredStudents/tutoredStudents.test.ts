/*
 * Runs the feature against canned answers keyed by path and checks what reaches the store. Each
 * test opens the feature afresh and sends its requests through `ask`; `calls` shows which paths
 * were asked, and `answers` can be changed between two requests.
 */
import { openFeatures } from '../../testing/openFeatures';
import { tutoredStudents } from '.';
import TutoredStudentsActions from './tutoredStudentsSlice';

const OBSERVATIONS = '/ac1/mentoringtutor/studentobservations';
const STUDENTS = '/ac1/mentoringtutor/studenttutor';
const PHOTOS = '/ac/utilities/downloadphoto';

test('observations come by tutor, and only the other tutors have a photo', async () => {
  // The index becomes codnum, so A owns 0 and 2 and B owns 1, which is the grouping expected
  // below.
  const items = ['A', 'B', 'A'].map((idgriu_tutor, codnum) => ({ codnum, idgriu_tutor, nombre_tutor: idgriu_tutor }));
  const { ask, calls } = await openFeatures([tutoredStudents], { [OBSERVATIONS]: { items }, [PHOTOS]: '' });
  const groups = async (mode: 'S' | 'N') => {
    const { observations } = (await ask(TutoredStudentsActions.tutoredObservationsRequest('7', mode, 'M1')))
      .tutoredStudents;
    return observations?.map(({ name, observations: own }) => [name, ...own.map(({ codnum }) => codnum)]);
  };
  expect(await groups('S')).toEqual([
    ['A', 0, 2],
    ['B', 1],
  ]);
  // Mode S sets the photo of each group to null beforehand, so no download follows.
  expect(calls.map(({ path }) => path)).toEqual([OBSERVATIONS]);
  await groups('N');
  expect(calls.filter(({ path }) => path === PHOTOS)).toHaveLength(2);
});

test('students asked for again keep their photos meanwhile, and those asked for otherwise take their place', async () => {
  const items = [{ idg_riu_alumno: 5 }];
  const { store, ask } = await openFeatures([tutoredStudents], { [STUDENTS]: { items }, [PHOTOS]: '/9j/4AAQ' });
  const request = TutoredStudentsActions.tutoredStudentsRequest('M1', undefined, 'A');
  await ask(request);
  await ask({ type: 'NOTHING' });
  const shown: unknown[] = [];
  // Notes the photo after each store change, so even a brief gap during the second answer would
  // add undefined to the set.
  store.subscribe(() => shown.push(store.getState().tutoredStudents.students?.[0]?.photo));
  await ask(request);
  expect(new Set(shown)).toEqual(new Set(['data:image/jpeg;base64,/9j/4AAQ']));
  // Without the status A this is another question, so the reducer empties the list at once, before
  // an answer comes.
  store.dispatch(TutoredStudentsActions.tutoredStudentsRequest('M1'));
  expect(store.getState().tutoredStudents.students).toBeNull();
});

test('the observations are asked for anew after a failed save that may be stored all the same', async () => {
  const { ask, answers } = await openFeatures([tutoredStudents], { [OBSERVATIONS]: new Error('down') });
  const text = { asunto_observacion: 'Talk', observacion: 'Went well', observacion_publica: 'N' };
  const save = async () =>
    (await ask(TutoredStudentsActions.editTutoredObservationRequest('7', text, true))).tutoredStudents.changeCount;
  expect(await save()).toBe(1);
  // An answered 400 leaves the count at 1, whereas the error without a response had raised it.
  answers[OBSERVATIONS] = Object.assign(new Error(), { response: { statusCode: 400, body: 'Too long' } });
  expect(await save()).toBe(1);
});
