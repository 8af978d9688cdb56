import { defineSlice } from '../../core/store/defineSlice';

export interface TermsRecord {
  version?: string | number | null;
  /** The terms as HTML. */
  body?: string;
}

export interface TermsAndConditionsState {
  loading: boolean;
  /** The check of the pending terms is running; start-up waits for it. */
  loadingTerms: boolean;
  error: string | null;
  /** The full terms as HTML, for those who have accepted them. */
  termsDescription: string | null;
  /** False only while a check has found a version that the user has not accepted. */
  termsAccepted: boolean;
  /** The university's current terms, as the campus and legal check found them. */
  termsAndConditions: TermsRecord | null;
  /** The terms that the last check judged. */
  pendingTerms: TermsRecord | null;
  /** The terms that the user accepted last: for a while the session's token still names the version before. */
  acceptedTerms: TermsRecord | null;
  isServiceError: boolean;
  termsChecked: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    termsAndConditions: TermsAndConditionsState;
  }
}

const INITIAL_STATE: TermsAndConditionsState = {
  loading: false,
  loadingTerms: false,
  error: null,
  termsDescription: null,
  termsAccepted: true,
  termsAndConditions: null,
  pendingTerms: null,
  acceptedTerms: null,
  isServiceError: false,
  termsChecked: false,
};

// Each start judges and shows the terms that are in force then.
export const termsAndConditionsSlice = defineSlice(
  'termsAndConditions',
  INITIAL_STATE,
  {
    termsRequest: () => ({}),
    termsSuccess: (termsDescription: string) => ({ termsDescription }),
    termsFailure: (error: string) => ({ error }),
    pendingTermsSuccess: (termsAccepted: boolean, pendingTerms: TermsRecord) => ({ termsAccepted, pendingTerms }),
    pendingTermsFailure: (error?: string) => ({ error }),
    acceptTermsRequest: () => ({}),
    acceptTermsSuccess: () => ({}),
    acceptTermsFailure: (error: string) => ({ error }),
    setPendingTerms: (termsAndConditions?: TermsRecord) => ({ termsAndConditions }),
    checkTerms: () => ({}),
  },
  {
    termsRequest: () => ({ loading: true, isServiceError: false }),
    termsSuccess: (_state, { termsDescription }) => ({ loading: false, termsDescription }),
    termsFailure: (_state, { error }) => ({ loading: false, error, isServiceError: true }),
    pendingTermsSuccess: (_state, { termsAccepted, pendingTerms }) => ({
      termsAccepted,
      pendingTerms,
      termsChecked: true,
      loadingTerms: false,
    }),
    pendingTermsFailure: (_state, { error = null }) => ({ error, termsChecked: true, loadingTerms: false }),
    acceptTermsRequest: () => ({ loading: true, error: null }),
    acceptTermsSuccess: ({ pendingTerms }) => ({ loading: false, termsAccepted: true, acceptedTerms: pendingTerms }),
    acceptTermsFailure: (_state, { error }) => ({ loading: false, error }),
    setPendingTerms: (_state, { termsAndConditions = null }) => ({ termsAndConditions }),
    checkTerms: () => ({ loadingTerms: true }),
  },
  ['acceptedTerms'],
);

export const { Types: TermsAndConditionsTypes, Actions: TermsAndConditionsActions } = termsAndConditionsSlice;
export default TermsAndConditionsActions;
