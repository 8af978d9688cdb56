/*
 * Loads the privacy policy and reports the outcome to the slice as a success or a failure.
 */
import { call, put } from 'typed-redux-saga';
import { errorMessage } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import type { PrivacyPolicyApi } from './PrivacyPolicyApi';
import PrivacyPolicyActions from './privacyPolicySlice';

export function* getPrivacyPolicy(api: typeof PrivacyPolicyApi) {
  try {
    const { data } = yield* call(api.getPrivacyPolicy);
    // An empty list and a record with an empty body both end in the error below, so loading is
    // ended by the failure action.
    const policy = data[0]?.body;
    if (!policy) throw new Error('Wrong data received after privacy policy api call');
    infoLog('Politica de privacidad OK');
    yield* put(PrivacyPolicyActions.privacyPolicySuccess(policy));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(PrivacyPolicyActions.privacyPolicyFailure(errorMessage(error)));
  }
}
