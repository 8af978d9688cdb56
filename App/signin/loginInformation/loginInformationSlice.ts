/*
 * Holds the login information and the password recovery address, with the actions that ask for
 * them. Each of the two has a request, a success and a failure; the request sets loading and the
 * other two end it. Both trios share loading, error and isServiceError, so these flags tell of
 * whichever action came last.
 */
import { defineSlice } from '../../core/store/defineSlice';

export interface LoginInformationState {
  loading: boolean;
  error: string | null;
  /** How to get access, as HTML. */
  information: string | null;
  isServiceError: boolean;
  /** The address of the university's page for a forgotten password. */
  urlPassword: string | null;
}

/**
 * Adds this slice to the store's type by declaration merging, so that selectors know its fields.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    loginInformation: LoginInformationState;
  }
}

const INITIAL_STATE: LoginInformationState = {
  loading: false,
  error: null,
  information: null,
  isServiceError: false,
  urlPassword: null,
};

export const loginInformationSlice = defineSlice(
  'loginInformation',
  INITIAL_STATE,
  {
    loginInformationRequest: () => ({}),
    loginInformationSuccess: (information?: string) => ({ information }),
    loginInformationFailure: (error: string) => ({ error }),
    recoveryPasswordRequest: () => ({}),
    recoveryPasswordSuccess: (urlPassword?: string) => ({ urlPassword }),
    recoveryPasswordFailure: (error: string) => ({ error }),
  },
  {
    // Clears an earlier failure, so that a new attempt doesn't start out as failed.
    loginInformationRequest: () => ({ loading: true, isServiceError: false }),
    // The default turns a missing text into null, the state's own sign for nothing there.
    loginInformationSuccess: (_state, { information = null }) => ({ loading: false, information }),
    loginInformationFailure: (_state, { error }) => ({ loading: false, error, isServiceError: true }),
    recoveryPasswordRequest: () => ({ loading: true, isServiceError: false }),
    recoveryPasswordSuccess: (_state, { urlPassword = null }) => ({ loading: false, urlPassword }),
    // Leaves urlPassword alone, so an address that was already known stays usable.
    recoveryPasswordFailure: (_state, { error }) => ({ loading: false, error, isServiceError: true }),
  },
  ['information', 'urlPassword'],
);

export const { Types: LoginInformationTypes, Actions: LoginInformationActions } = loginInformationSlice;
export default LoginInformationActions;
