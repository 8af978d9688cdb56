/*
 * Holds the state of the exam dates: the options of the filters, the list of exams, and the chosen
 * filters and search text. The first map builds the payloads of the actions and the second tells
 * which fields of the state each action changes. A request only raises its loading flag; the
 * workflow does the fetching and answers with the success or failure action, which lowers it
 * again.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { ExamEntry } from '../shared/agenda/AgendaEntry';
import type { ExamCall, ExamFilters, ExamPeriod, ExamProgram } from './ExamDatesApi';

/**
 * Each set of options has its own loading flag, because the filters screen can load them
 * independently of each other and of the list.
 */
export interface ExamDatesState {
  /** What the filters offer; null until it has come. */
  periods: ExamPeriod[] | null;
  programs: ExamProgram[] | null;
  /** Those of the period last asked for. */
  calls: ExamCall[] | null;
  loadingPeriods: boolean;
  loadingPrograms: boolean;
  loadingCalls: boolean;
  examList: ExamEntry[];
  loading: boolean;
  isServiceError: boolean;
  /** Null while none is set. */
  filterData: ExamFilters | null;
  subjectSearch: string | null;
}

/**
 * Adds the slice to the type of the whole store, so that selectors elsewhere can read examDates
 * with its types.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    examDates: ExamDatesState;
  }
}

const INITIAL_STATE: ExamDatesState = {
  periods: null,
  programs: null,
  calls: null,
  loadingPeriods: false,
  loadingPrograms: false,
  loadingCalls: false,
  examList: [],
  loading: false,
  isServiceError: false,
  filterData: null,
  subjectSearch: null,
};

export const examDatesSlice = defineSlice(
  'examDates',
  INITIAL_STATE,
  {
    examPeriodsRequest: () => ({}),
    examPeriodsSuccess: (periods: ExamPeriod[]) => ({ periods }),
    // The error travels with the action, but the reducers below keep none of its text; for the
    // list they keep just the flag isServiceError.
    examPeriodsFailure: (error: string) => ({ error }),
    examProgramsRequest: () => ({}),
    examProgramsSuccess: (programs: ExamProgram[]) => ({ programs }),
    examProgramsFailure: (error: string) => ({ error }),
    // The period is not stored. It reaches getExamCalls in the action itself.
    examCallsRequest: (academicPeriod?: ExamPeriod) => ({ academicPeriod }),
    examCallsSuccess: (calls: ExamCall[]) => ({ calls }),
    examCallsFailure: (error: string) => ({ error }),
    examListRequest: () => ({}),
    examListSuccess: (examList: ExamEntry[]) => ({ examList }),
    examListFailure: (error: string) => ({ error }),
    saveFilters: (filterData: ExamFilters | null) => ({ filterData }),
    saveSearch: (subjectSearch: string | null) => ({ subjectSearch }),
  },
  {
    examPeriodsRequest: () => ({ loadingPeriods: true }),
    examPeriodsSuccess: (_state, { periods }) => ({ periods, loadingPeriods: false }),
    // Null, not an empty list, marks the options as not loaded. The screens test for null to
    // decide whether to ask again, while an empty list that did arrive counts as an answer.
    examPeriodsFailure: () => ({ periods: null, loadingPeriods: false }),
    examProgramsRequest: () => ({ loadingPrograms: true }),
    examProgramsSuccess: (_state, { programs }) => ({ programs, loadingPrograms: false }),
    examProgramsFailure: () => ({ programs: null, loadingPrograms: false }),
    // The calls of another period are not offered meanwhile.
    examCallsRequest: () => ({ calls: [], loadingCalls: true }),
    examCallsSuccess: (_state, { calls }) => ({ calls, loadingCalls: false }),
    examCallsFailure: () => ({ calls: null, loadingCalls: false }),
    // The list shown before stays in place while the new one loads. The error flag is cleared
    // here, which is why the success below need not touch it.
    examListRequest: () => ({ loading: true, isServiceError: false }),
    examListSuccess: (_state, { examList }) => ({ examList, loading: false }),
    // The list is emptied, so exams found with earlier filters do not remain beside an error.
    examListFailure: () => ({ examList: [], loading: false, isServiceError: true }),
    // Saving starts no request. The workflow picks up the filters and the search when the list is
    // next asked for.
    saveFilters: (_state, { filterData }) => ({ filterData }),
    saveSearch: (_state, { subjectSearch }) => ({ subjectSearch }),
  },
);

export const { Types: ExamDatesTypes, Actions: ExamDatesActions } = examDatesSlice;
export default ExamDatesActions;
