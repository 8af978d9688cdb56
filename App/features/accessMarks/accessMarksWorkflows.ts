/*
 * Fetches the list of exams and the results of one exam, and turns each answer into a success or
 * failure action of the slice. The list goes through `fetchPage`; the results go through
 * `answerWith`, where a thrown error leads to the failure action.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import { answerWith, fetchPage, readItems } from '../shared/answerWith';
import type { AccessExam, AccessExamResult, AccessMarksApi } from './AccessMarksApi';
import AccessMarksActions from './accessMarksSlice';

type Api = typeof AccessMarksApi;

const WRONG_MARKS = 'Wrong data received after access marks api call';

export const getAccessMarkTypes = (api: Api) =>
  fetchPage<AccessExam>(api.getAccessMarkTypes, {
    // Missing parts are dropped before joining: "G25" and 2024 give "G25 2024", and "G25" without
    // a period gives just "G25", with no stray space.
    success: (exams) =>
      AccessMarksActions.accessMarkTypesSuccess(
        exams.map((exam) => ({
          ...exam,
          name: [exam.codigo_prueba, exam.periodo_academico].filter(Boolean).join(' '),
        })),
      ),
    failure: AccessMarksActions.accessMarkTypesFailure,
    wrongData: 'Wrong data received after access marks types api call',
  });

export const getAccessMarks = (
  api: Api,
  {
    markType: { codigo_prueba, periodo_academico, codigo_convocatoria },
  }: ReturnType<typeof AccessMarksActions.accessMarksDetailRequest>,
) =>
  answerWith(AccessMarksActions.accessMarksDetailFailure, function* () {
    const { data } = yield* call(api.getAccessMarks, codigo_prueba, periodo_academico, codigo_convocatoria);
    const results = readItems<{ prueba?: AccessExamResult | null }>(data, WRONG_MARKS)[0]?.prueba;
    // Only the first item counts. An empty list and an item without `prueba` both arrive here
    // without results, and throwing keeps them from being stored as a success.
    if (!results) throw new Error(WRONG_MARKS);
    infoLog('Notas de acceso OK');
    return AccessMarksActions.accessMarksDetailSuccess(results);
  });
