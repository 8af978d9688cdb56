/*
 * Holds the teaching evaluations in the store, with whether a request is under way and whether the
 * last one failed. A request action raises the loading flag, and the success or failure action
 * that follows lowers it again.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { EvaluationSection } from './surveys';

export interface TeachingEvaluationState {
  /** Null until they have come. Those of the last answer stay when there is no other. */
  evaluations: EvaluationSection[] | null;
  loading: boolean;
  isServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    teachingEvaluation: TeachingEvaluationState;
  }
}

const INITIAL_STATE: TeachingEvaluationState = { evaluations: null, loading: false, isServiceError: false };

export const teachingEvaluationSlice = defineSlice(
  'teachingEvaluation',
  INITIAL_STATE,
  {
    teachingEvaluationRequest: () => ({}),
    teachingEvaluationSuccess: (teachingEvaluation: EvaluationSection[]) => ({ teachingEvaluation }),
    teachingEvaluationFailure: (error: string) => ({ error }),
  },
  {
    // Clearing the error here matters to the widget: while it has no evaluations, it shows itself
    // as loading only when no error is set.
    teachingEvaluationRequest: () => ({ loading: true, isServiceError: false }),
    teachingEvaluationSuccess: (_state, { teachingEvaluation }) => ({
      evaluations: teachingEvaluation,
      loading: false,
    }),
    teachingEvaluationFailure: () => ({ loading: false, isServiceError: true }),
  },
);

export const { Types: TeachingEvaluationTypes, Actions: TeachingEvaluationActions } = teachingEvaluationSlice;
export default TeachingEvaluationActions;
