/*
 * Tests the evaluation feature in two ways. The first test loads it through openFeatures with a
 * canned answer for the path and compares the state after each of three requests, replacing the
 * answer in between; its steps build on each other. The second calls surveyDays directly with a
 * fixed time zone.
 */
import { openFeatures } from '../../testing/openFeatures';
import { evaluation } from '.';
import { surveyDays } from './surveys';
import TeachingEvaluationActions from './teachingEvaluationSlice';

const PATH = '/ac/evaluations/teacherevaluation';

/**
 * Each state becomes one survey; null as the code stands for a subject that cannot be matched with
 * others.
 */
const subject = (identificador_asignatura: string | null, ...states: string[]) => ({
  identificador_asignatura,
  grupos: states.map((estado_encuesta) => ({ estado_encuesta })),
});

test('subjects stand where their surveys belong, and stay when there is no other answer', async () => {
  const { ask, answers } = await openFeatures([evaluation], {
    [PATH]: {
      items: [
        {
          evaluaciones: [
            subject('GEN', 'PENDIENTE', 'CADUCADA'),
            { identificador_asignatura: 'ECO' },
            subject(null, 'COMPLETADA'),
            subject(null, 'COMPLETADA'),
            subject('GEN', 'PENDIENTE'),
          ],
        },
      ],
    },
  });
  const load = async () => (await ask(TeachingEvaluationActions.teachingEvaluationRequest())).teachingEvaluation;
  // GEN occurs twice and is merged within each section, ECO has no surveys and disappears, and the
  // two subjects without a code stay apart although they look the same.
  const evaluations = [
    { title: 'teaching_evaluation_pending', subjects: [subject('GEN', 'PENDIENTE', 'PENDIENTE')] },
    {
      title: 'teaching_evaluation_finished',
      subjects: [subject('GEN', 'CADUCADA'), subject(null, 'COMPLETADA'), subject(null, 'COMPLETADA')],
    },
  ];
  expect(await load()).toEqual({ evaluations, loading: false, isServiceError: false });
  // An answer without a first item counts as an error, yet the evaluations loaded before must
  // remain.
  answers[PATH] = { items: [] };
  expect(await load()).toEqual({ evaluations, loading: false, isServiceError: true });
  // An empty list of evaluations is a valid answer: it replaces the old ones and clears the error.
  answers[PATH] = { items: [{ evaluaciones: [] }] };
  expect(await load()).toEqual({ evaluations: [], loading: false, isServiceError: false });
});

// 22:30 UTC on 12 June is 00:30 on the 13th in Madrid, two hours ahead in summer, hence 13/06. The
// dates without a zone keep their day, and a missing end or a null gives empty strings.
test.each([
  ['2025-06-12T22:30:00Z - 2025-06-20 23:59', ['13/06/2025', '20/06/2025']],
  ['2025-06-12 08:00', ['12/06/2025', '']],
  [null, ['', '']],
])('a survey of %s is open %j', (fecha_evaluacion, days) => {
  expect(surveyDays({ fecha_evaluacion }, 'Europe/Madrid')).toEqual(days);
});
