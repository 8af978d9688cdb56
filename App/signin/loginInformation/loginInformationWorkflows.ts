/*
 * Runs the two requests of the slice. Both call the same endpoint and differ in the field they
 * take from its first entry; each ends in a success or a failure action, which is what resets
 * loading.
 */
import { call, put } from 'typed-redux-saga';
import { errorMessage } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import type { LoginInformationApi } from './LoginInformationApi';
import LoginInformationActions from './loginInformationSlice';

export function* getLoginInformation(api: typeof LoginInformationApi) {
  try {
    const { data } = yield* call(api.getInformationLogin);
    // An empty list gives undefined here instead of throwing.
    const information = data[0]?.body;
    if (information) infoLog('Login informacion OK');
    // An empty text becomes undefined and then null in the slice, so the screen asks again on its
    // next visit.
    yield* put(LoginInformationActions.loginInformationSuccess(information || undefined));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(LoginInformationActions.loginInformationFailure(errorMessage(error)));
  }
}

export function* getRecoveryPassword(api: typeof LoginInformationApi) {
  try {
    const { data } = yield* call(api.getInformationLogin);
    yield* put(LoginInformationActions.recoveryPasswordSuccess(data[0]?.password_recovery || undefined));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(LoginInformationActions.recoveryPasswordFailure(errorMessage(error)));
  }
}
