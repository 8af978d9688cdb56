/*
 * Keeps the list of entrance exams and the results of one of them in the store. Each of the two
 * requests has a request, a success and a failure action: the first table builds their payloads,
 * the second says which fields of the state they change. A failure has its own flag for each
 * request, so a missing list can be told from missing results.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { AccessExam, AccessExamResult } from './AccessMarksApi';

export interface AccessMarksState {
  /** The exams; null until they have come. */
  types: AccessExam[] | null;
  /** The results of the exam asked for last. */
  marks: AccessExamResult | null;
  /**
   * Shared by both requests: either one sets it, and any success or failure clears it.
   */
  loading: boolean;
  isServiceError: boolean;
  isTypeServiceError: boolean;
}

/**
 * Merges this slice into the type of the whole store, so that reading `accessMarks` elsewhere is
 * typed.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    accessMarks: AccessMarksState;
  }
}

const INITIAL_STATE: AccessMarksState = {
  types: null,
  marks: null,
  loading: false,
  isServiceError: false,
  isTypeServiceError: false,
};

export const accessMarksSlice = defineSlice(
  'accessMarks',
  INITIAL_STATE,
  {
    accessMarkTypesRequest: () => ({}),
    accessMarkTypesSuccess: (markTypes: AccessExam[]) => ({ markTypes }),
    accessMarkTypesFailure: (error: string) => ({ error }),
    accessMarksDetailRequest: (markType: AccessExam) => ({ markType }),
    accessMarksDetailSuccess: (detail: AccessExamResult) => ({ detail }),
    accessMarksDetailFailure: (error: string) => ({ error }),
  },
  {
    // Leaves `types` alone, so exams that have already come stay while the list is asked for
    // again, and also if that fails.
    accessMarkTypesRequest: () => ({ loading: true, isTypeServiceError: false }),
    accessMarkTypesSuccess: (_state, { markTypes }) => ({ types: markTypes, loading: false }),
    accessMarkTypesFailure: () => ({ loading: false, isTypeServiceError: true }),
    // Those of another exam may lack what this one's kind shows.
    accessMarksDetailRequest: () => ({ marks: null, loading: true, isServiceError: false }),
    accessMarksDetailSuccess: (_state, { detail }) => ({ marks: detail, loading: false }),
    // The marks need no reset here, because the request has already set them to null. The error
    // text of the payload is not kept.
    accessMarksDetailFailure: () => ({ loading: false, isServiceError: true }),
  },
);

export const { Types: AccessMarksTypes, Actions: AccessMarksActions } = accessMarksSlice;
export default AccessMarksActions;
