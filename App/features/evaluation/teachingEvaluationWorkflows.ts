/*
 * Asks for the teaching evaluations and turns the answer into the slice's success action;
 * answerWith is given the failure action for when that goes wrong.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import { answerWith, readItems, readList } from '../shared/answerWith';
import { parseEvaluations } from './surveys';
import type { TeachingEvaluationApi } from './TeachingEvaluationApi';
import TeachingEvaluationActions from './teachingEvaluationSlice';

const WRONG_DATA = 'Wrong data received after teaching evaluations api call';

export const getTeachingEvaluation = (api: typeof TeachingEvaluationApi) =>
  answerWith(TeachingEvaluationActions.teachingEvaluationFailure, function* () {
    const { data } = yield* call(api.getTeachingEvaluation);
    // Only the first item counts. With no items, undefined reaches readList together with the
    // message for wrong data.
    const subjects = readList(readItems(data, WRONG_DATA)[0]?.evaluaciones, WRONG_DATA);
    infoLog('Evaluacion de profesores OK');
    return TeachingEvaluationActions.teachingEvaluationSuccess(parseEvaluations(subjects));
  });
