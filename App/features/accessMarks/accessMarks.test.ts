/*
 * Runs the access marks feature with canned answers for each path, and checks the state of the
 * store after each dispatched request.
 */
import { openFeatures } from '../../testing/openFeatures';
import { accessMarks } from '.';
import AccessMarksActions from './accessMarksSlice';

test('results belong to the exam asked for last, and an exam without results is a failure', async () => {
  const exam = { codigo_prueba: 'G25', periodo_academico: 2024, codigo_convocatoria: 'ORD' };
  const results = '/ac/access/resultexams';
  const { ask, answers, calls } = await openFeatures([accessMarks], {
    '/ac/access/entranceexams': { items: [exam] },
    [results]: { items: [{ prueba: { nota_final: 7 } }] },
  });
  // The name joins the exam code and the period, here "G25 2024"; the call code plays no part in
  // it.
  const { types } = (await ask(AccessMarksActions.accessMarkTypesRequest())).accessMarks;
  expect(types).toEqual([{ ...exam, name: 'G25 2024' }]);

  const request = AccessMarksActions.accessMarksDetailRequest(exam);
  expect((await ask(request)).accessMarks).toMatchObject({ marks: { nota_final: 7 }, loading: false });
  // Index 1, because the request for the exam list was the first call.
  expect(calls[1]?.queryParams).toMatchObject({ exam_code: 'G25', academic_period: 2024, call_code: 'ORD' });
  // No item, an item without `prueba` and a failed call must all end alike: the exams stay, and
  // the mark of 7 stored before is gone.
  for (const answer of [{ items: [] }, { items: [{}] }, new Error('down')]) {
    answers[results] = answer;
    expect((await ask(request)).accessMarks).toMatchObject({
      types,
      marks: null,
      isServiceError: true,
      loading: false,
    });
  }
});
