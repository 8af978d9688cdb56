/*
 * Keeps the months, collectives and payslip that the back end sent, along with the range or
 * question each was asked for. A request clears its error flag, a success stores the answer, and a
 * failure sets the flag without touching the data. The usePayroll hook compares the stored range
 * and question with the current choice before it shows anything.
 */
import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../core/store/defineSlice';
import type { Collective } from '../shared/rrhh/collectives';
import type { PayrollDetail, PayrollRange } from './RenumerationsApi';

/** What a payslip is asked for. */
export interface PayrollQuestion {
  /**
   * The tid of a collective, sent to the back end as its code.
   */
  collective: string;
  range: PayrollRange;
}

/** Payslips are private: nothing of them stays on the phone. */
export interface RenumerationsState {
  /** The last twelve with a payslip, the latest first; null until they have come. */
  months: PayrollRange[] | null;
  isMonthsServiceError: boolean;
  /** The range of the collectives. */
  filters: PayrollRange | null;
  /**
   * Null while unanswered; an empty list is an answer too, and means that there is no pay in the
   * range.
   */
  collectives: Collective[] | null;
  isServiceError: boolean;
  /**
   * Tells which pay the detail belongs to, and is set by the request, before any answer.
   */
  detailQuestion: PayrollQuestion | null;
  detail: PayrollDetail | null;
  isDetailServiceError: boolean;
}

/**
 * Adds this slice to the type of the whole store, so that selectors know its fields.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    renumerations: RenumerationsState;
  }
}

const INITIAL_STATE: RenumerationsState = {
  months: null,
  isMonthsServiceError: false,
  filters: null,
  collectives: null,
  isServiceError: false,
  detailQuestion: null,
  detail: null,
  isDetailServiceError: false,
};

// What is there stays while the same is asked for again, and makes way for another question.
export const renumerationsSlice = defineSlice(
  'renumerations',
  INITIAL_STATE,
  {
    renumerationsMonthsRequest: () => ({}),
    renumerationsMonthsSuccess: (months: PayrollRange[]) => ({ months }),
    // The failures carry a text, but the reducers below keep only the fact that it failed.
    renumerationsMonthsFailure: (error: string) => ({ error }),
    renumerationsPayrollsRequest: (filters: PayrollRange) => ({ filters }),
    renumerationsPayrollsSuccess: (collectives: Collective[]) => ({ collectives }),
    renumerationsPayrollsFailure: (error: string) => ({ error }),
    renumerationsPayrollDetailRequest: (question: PayrollQuestion) => ({ question }),
    renumerationsPayrollDetailSuccess: (detail: PayrollDetail) => ({ detail }),
    renumerationsPayrollDetailFailure: (error: string) => ({ error }),
  },
  {
    renumerationsMonthsRequest: () => ({ isMonthsServiceError: false }),
    renumerationsMonthsSuccess: (_state, { months }) => ({ months }),
    renumerationsMonthsFailure: () => ({ isMonthsServiceError: true }),
    // Ranges are built anew on every render of the hook, so they are compared by content; by
    // reference the collectives would vanish each time the same range is asked for.
    renumerationsPayrollsRequest: (state, { filters }) => ({
      filters,
      collectives: isEqual(state.filters, filters) ? state.collectives : null,
      isServiceError: false,
    }),
    renumerationsPayrollsSuccess: (_state, { collectives }) => ({ collectives }),
    renumerationsPayrollsFailure: () => ({ isServiceError: true }),
    // The state still holds the earlier question here. Asking again for PDI in January keeps its
    // detail, while PTGAS in January starts from null.
    renumerationsPayrollDetailRequest: (state, { question }) => ({
      detailQuestion: question,
      detail: isEqual(state.detailQuestion, question) ? state.detail : null,
      isDetailServiceError: false,
    }),
    renumerationsPayrollDetailSuccess: (_state, { detail }) => ({ detail }),
    renumerationsPayrollDetailFailure: () => ({ isDetailServiceError: true }),
  },
);

/**
 * The types follow the names of the creators: renumerationsMonthsRequest has
 * RENUMERATIONS_MONTHS_REQUEST.
 */
export const { Types: RenumerationsTypes, Actions: RenumerationsActions } = renumerationsSlice;
export default RenumerationsActions;
