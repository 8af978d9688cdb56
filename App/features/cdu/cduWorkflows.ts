/*
 * Turns each token request into a success or failure action. The stored user name is read first,
 * then the service is called with it, and an answer of the wrong shape is thrown so that it ends
 * as the failure action.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import { DevicePreferences } from '../../platform/preferences';
import { answerWith } from '../shared/answerWith';
import type { AssistanceApi, CduApi } from './CduApi';
import { AssistanceActions, CduActions } from './cduSlices';

const readUserName = () => DevicePreferences.getItem('full_username');

export const getCduTokens = (api: typeof CduApi) =>
  answerWith(CduActions.tokensFailure, function* () {
    const { data } = yield* call(api.getTokens, yield* call(readUserName));
    // An empty array passes as a success; the card screen tells it apart by its length.
    if (!Array.isArray(data.user_tokens)) throw new Error('Wrong data received after cdu tokens api call');
    infoLog('Cdu OK');
    return CduActions.tokensSuccess(data.user_tokens);
  });

export const getToken = (api: typeof AssistanceApi) =>
  answerWith(AssistanceActions.tokenFailure, function* () {
    const { data } = yield* call(api.getToken, yield* call(readUserName));
    // An empty string counts as no token.
    if (!data.token) throw new Error('Wrong data received after assistance token api call');
    return AssistanceActions.tokenSuccess(data.token);
  });
