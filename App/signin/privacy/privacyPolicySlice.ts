/*
 * Holds the privacy policy's text and the state of its request. A request leads to either success
 * or failure, and each reducer returns only the fields that it changes.
 */
import { defineSlice } from '../../core/store/defineSlice';

export interface PrivacyPolicyState {
  loading: boolean;
  error: string | null;
  /** The policy as HTML. */
  policyDescription: string | null;
  isServiceError: boolean;
}

/**
 * Adds this slice to the type of the whole store, so that selectors elsewhere know its fields.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    privacyPolicy: PrivacyPolicyState;
  }
}

const INITIAL_STATE: PrivacyPolicyState = {
  loading: false,
  error: null,
  policyDescription: null,
  isServiceError: false,
};

export const privacyPolicySlice = defineSlice(
  'privacyPolicy',
  INITIAL_STATE,
  {
    privacyPolicyRequest: () => ({}),
    privacyPolicySuccess: (policyDescription: string) => ({ policyDescription }),
    privacyPolicyFailure: (error: string) => ({ error }),
  },
  {
    privacyPolicyRequest: () => ({ loading: true, isServiceError: false }),
    privacyPolicySuccess: (_state, { policyDescription }) => ({ loading: false, policyDescription }),
    // The text isn't touched, so a policy loaded earlier outlasts a failed refresh; isServiceError
    // is what the screen goes by.
    privacyPolicyFailure: (_state, { error }) => ({ loading: false, error, isServiceError: true }),
  },
  ['policyDescription'],
);

export const { Types: PrivacyPolicyTypes, Actions: PrivacyPolicyActions } = privacyPolicySlice;
export default PrivacyPolicyActions;
