import { openFeatures } from '../../testing/openFeatures';
import { tutoredStudents } from '.';
import TutoredStudentsActions from './tutoredStudentsSlice';

const OBSERVATIONS = '/ac1/mentoringtutor/studentobservations';
const STUDENTS = '/ac1/mentoringtutor/studenttutor';
const PHOTOS = '/ac/utilities/downloadphoto';

test('observations come by tutor, and only the other tutors have a photo', async () => {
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
  store.subscribe(() => shown.push(store.getState().tutoredStudents.students?.[0]?.photo));
  await ask(request);
  expect(new Set(shown)).toEqual(new Set(['data:image/jpeg;base64,/9j/4AAQ']));
  store.dispatch(TutoredStudentsActions.tutoredStudentsRequest('M1'));
  expect(store.getState().tutoredStudents.students).toBeNull();
});

const text = { asunto_observacion: 'Talk', observacion: 'Went well', observacion_publica: 'N' };
const written = (form: string, observacion: string) => ({
  form,
  filled: { about: form, text: { ...text, observacion } },
});

test('a changed observation is a draft until it is saved, and stays one when it is changed again meanwhile', async () => {
  const { store, ask, answers } = await openFeatures([tutoredStudents], { [OBSERVATIONS]: new Error('down') });
  const [first, second] = [written('7/1', 'Went well'), written('7/1', 'Went very well')];
  const type = ({ form, filled }: typeof first) =>
    store.dispatch(TutoredStudentsActions.draftTutoredObservation(form, filled));
  const save = async () => {
    const state = await ask(TutoredStudentsActions.editTutoredObservationRequest('7', text, false, 1, first));
    return state.tutoredStudents.drafts;
  };
  type(first);
  expect(await save()).toEqual([first]);
  answers[OBSERVATIONS] = () => type(second);
  expect(await save()).toEqual([second]);
  type(first);
  answers[OBSERVATIONS] = '';
  expect(await save()).toEqual([]);
});

test('a new observation that is refused comes back beside the next one, and the list asks anew if it may be there', async () => {
  const { store, ask, answers } = await openFeatures([tutoredStudents], { [OBSERVATIONS]: new Error('down') });
  const [first, second] = [written('7/a', 'Went well'), written('7/b', 'Another talk')];
  store.dispatch(TutoredStudentsActions.draftTutoredObservation(second.form, second.filled));
  const save = async () =>
    (await ask(TutoredStudentsActions.editTutoredObservationRequest('7', text, true, null, first))).tutoredStudents;
  expect(await save()).toMatchObject({ drafts: [first, second], changeCount: 1 });
  answers[OBSERVATIONS] = Object.assign(new Error(), { response: { statusCode: 400, body: 'Too long' } });
  expect(await save()).toMatchObject({ drafts: [first, second], changeCount: 1 });
});
