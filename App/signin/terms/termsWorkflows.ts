/*
 * Decides whether the user has accepted the current terms, sends an acceptance and loads the full
 * text. The check compares the version in the store with the user's and with the one accepted
 * last; what it judged becomes pendingTerms, which the acceptance then sends. A caught error is
 * logged and ends in a failure action, which also ends the loading state.
 */
import { call, put, select } from 'typed-redux-saga';
import { errorMessage } from '../../core/api/failure';
import { infoLog, serviceErrorLog } from '../../core/logs';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import type { TermsApi } from './TermsApi';
import TermsAndConditionsActions, { type TermsRecord } from './termsAndConditionsSlice';

type Version = TermsRecord['version'];

/** The user's token names the version as a text, the content service often as a number. */
function isSameVersion(one: Version, other: Version): boolean {
  // Null and undefined both mean no version and match each other, so terms without a version need
  // no acceptance from a user who has none.
  if (one === null || one === undefined) return other === null || other === undefined;
  if (other === null || other === undefined) return false;
  // A text that isn't a number becomes NaN here and so matches no number.
  return typeof one === typeof other ? one === other : Number(one) === Number(other);
}

export function* checkTerms() {
  try {
    const { userLegal, isGuest, isPublicAccess } = yield* select((state: StoreState) => state.user);
    const { termsAndConditions, acceptedTerms } = yield* select((state: StoreState) => state.termsAndConditions);
    infoLog('Comprobados Terminos y Condiciones');
    // Called without an error, the failure action just marks the check as done and leaves
    // termsAccepted as it was.
    if (isGuest || isPublicAccess || !termsAndConditions) {
      yield* put(TermsAndConditionsActions.pendingTermsFailure());
      return;
    }
    const { version } = termsAndConditions;
    // The null check matters for terms without a version: an absent acceptance must not pass for
    // one of an undefined version.
    const isAccepted =
      isSameVersion(version, userLegal) || (acceptedTerms !== null && isSameVersion(version, acceptedTerms.version));
    yield* put(TermsAndConditionsActions.pendingTermsSuccess(isAccepted, termsAndConditions));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(TermsAndConditionsActions.pendingTermsFailure(errorMessage(error)));
  }
}

export function* acceptTerms(api: typeof TermsApi) {
  try {
    const login = yield* select((state: StoreState) => state.config.appConfig?.login);
    const pendingTerms = yield* select((state: StoreState) => state.termsAndConditions.pendingTerms);
    const userName = yield* call(DevicePreferences.getItem, 'full_username');
    const { data } = yield* call(api.accept, userName, pendingTerms?.version, Boolean(login?.loginSaaS));
    // An answer can arrive and still refuse; without this line the terms would count as accepted.
    if (!data.success) throw new Error('Accept terms and conditions request was rejected');
    yield* put(TermsAndConditionsActions.acceptTermsSuccess());
  } catch (error) {
    serviceErrorLog(error);
    yield* put(TermsAndConditionsActions.acceptTermsFailure(errorMessage(error)));
  }
}

export function* getTermsAndConditions(api: typeof TermsApi) {
  try {
    const { data } = yield* call(api.getTermsAndConditions);
    // No record and an empty body are both treated as a failure, so the screen isn't left with a
    // blank text.
    const terms = data[0]?.body;
    if (!terms) throw new Error('Wrong data received after terms and conditions api call');
    infoLog('Terminos y condiciones OK');
    yield* put(TermsAndConditionsActions.termsSuccess(terms));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(TermsAndConditionsActions.termsFailure(errorMessage(error)));
  }
}
