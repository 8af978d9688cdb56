/*
 * Holds the state of two separate token requests, one for the digital card and one for attendance.
 * Each goes from request to success or failure, and the workflows send the last two. The slices
 * differ in when an old token goes and in what is left of an error.
 */
import { defineSlice } from '../../core/store/defineSlice';

// The tokens are credentials: neither slice keeps a field on the phone.

interface CduState {
  tokens: readonly unknown[] | null;
  loading: boolean;
  isServiceError: boolean;
}

interface AssistanceState {
  token: string | null;
  loading: boolean;
  error: string | null;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    cdu: CduState;
    assistance: AssistanceState;
  }
}

export const cduSlice = defineSlice(
  'cdu',
  { tokens: null, loading: false, isServiceError: false },
  {
    tokensRequest: () => ({}),
    tokensSuccess: (tokens: readonly unknown[]) => ({ tokens }),
    tokensFailure: (error: string) => ({ error }),
  },
  {
    // Earlier tokens stay during a new request; a failure is what clears them.
    tokensRequest: () => ({ loading: true, isServiceError: false }),
    tokensSuccess: (_state, { tokens }) => ({ tokens, loading: false }),
    // The error text is dropped here: the state keeps just the flag.
    tokensFailure: () => ({ tokens: null, loading: false, isServiceError: true }),
  },
);

export const assistanceSlice = defineSlice(
  'assistance',
  { token: null, loading: false, error: null },
  {
    tokenRequest: () => ({}),
    tokenSuccess: (token: string) => ({ token }),
    tokenFailure: (error: string) => ({ error }),
  },
  {
    // The old token goes at once, so a failure has none to clear and the attendance screen can't
    // launch with it meanwhile.
    tokenRequest: () => ({ loading: true, error: null, token: null }),
    tokenSuccess: (_state, { token }) => ({ token, loading: false }),
    tokenFailure: (_state, { error }) => ({ error, loading: false }),
  },
);

export const { Types: CduTypes, Actions: CduActions } = cduSlice;
export const { Types: AssistanceTypes, Actions: AssistanceActions } = assistanceSlice;
