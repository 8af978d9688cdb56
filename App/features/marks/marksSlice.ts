import { defineSlice } from '../../core/store/defineSlice';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import type { AcademicPeriod } from '../shared/academic/academicSlice';
import type { ExamCall, PeriodMarks, SubjectMarks } from './MarksApi';

type PlanCode = StudyPlan['codigo_programa'];

/** A subject on the home screen, which shows those of all study plans. */
export interface WidgetMarks extends SubjectMarks {
  studyPlanCode: PlanCode;
}

export interface MarksState {
  /** Null until they have come. */
  marksPeriods: AcademicPeriod[] | null;
  /** The plan whose periods these are. */
  periodsPlan: PlanCode | null;
  isPeriodServiceError: boolean;
  /** The page received last; the screen gathers the pages. */
  marks: PeriodMarks | null;
  /** The plan whose marks these are. */
  marksPlan: PlanCode | null;
  /** By plan, as the last page of each has told them: they stay on show while another one loads. */
  credits: Readonly<Record<string, PeriodMarks['resumen_creditos']>>;
  hasMorePages: boolean;
  /** A page is loading. */
  loading: boolean;
  isServiceError: boolean;
  /** Null until they have come. */
  widgetMarks: WidgetMarks[] | null;
  loadingWidget: boolean;
  isWidgetServiceError: boolean;
  /** How many requests for a review were answered: whatever came of one, the marks are asked for anew. */
  answeredRevisions: number;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    marks: MarksState;
  }
}

const INITIAL_STATE: MarksState = {
  marksPeriods: null,
  periodsPlan: null,
  isPeriodServiceError: false,
  marks: null,
  marksPlan: null,
  credits: {},
  hasMorePages: true,
  loading: false,
  isServiceError: false,
  widgetMarks: null,
  loadingWidget: false,
  isWidgetServiceError: false,
  answeredRevisions: 0,
};

const countRevision = ({ answeredRevisions }: MarksState) => ({ answeredRevisions: answeredRevisions + 1 });

export const marksSlice = defineSlice(
  'marks',
  INITIAL_STATE,
  {
    marksPeriodsRequest: (programCode: PlanCode) => ({ programCode }),
    marksPeriodsSuccess: (periods: AcademicPeriod[]) => ({ periods }),
    marksPeriodsFailure: (error: string) => ({ error }),
    marksRequest: (programCode: PlanCode, academicPeriod: string, page = 0) => ({ programCode, academicPeriod, page }),
    marksSuccess: (marks: PeriodMarks, hasMorePages: boolean) => ({ marks, hasMorePages }),
    marksFailure: (error: string) => ({ error }),
    widgetMarksRequest: () => ({}),
    widgetMarksSuccess: (marks: WidgetMarks[]) => ({ marks }),
    widgetMarksFailure: (error: string) => ({ error }),
    // Whoever asks for a review is told its outcome, which isn't kept.
    requestRevisionRequest: (recordLineCode: ExamCall['codigo_linea_acta']) => ({ recordLineCode }),
    requestRevisionSuccess: (message: string) => ({ message }),
    requestRevisionFailure: (error?: string) => ({ error }),
  },
  {
    marksPeriodsRequest: (state, { programCode = null }) => ({
      marksPeriods: state.periodsPlan === programCode ? state.marksPeriods : null,
      periodsPlan: programCode,
      isPeriodServiceError: false,
    }),
    marksPeriodsSuccess: (_state, { periods }) => ({ marksPeriods: periods }),
    marksPeriodsFailure: () => ({ isPeriodServiceError: true }),
    marksRequest: (state, { programCode = null }) => ({
      marks: state.marksPlan === programCode ? state.marks : null,
      marksPlan: programCode,
      loading: true,
      isServiceError: false,
    }),
    marksSuccess: ({ marksPlan, credits }, { marks, hasMorePages }) => ({
      marks,
      credits: { ...credits, [String(marksPlan)]: marks.resumen_creditos },
      hasMorePages,
      loading: false,
    }),
    marksFailure: ({ marks }) => ({
      marks: marks && { ...marks, asignaturas: [] },
      loading: false,
      isServiceError: true,
    }),
    widgetMarksRequest: () => ({ loadingWidget: true, isWidgetServiceError: false }),
    widgetMarksSuccess: (_state, { marks }) => ({ widgetMarks: marks, loadingWidget: false }),
    widgetMarksFailure: () => ({ widgetMarks: null, loadingWidget: false, isWidgetServiceError: true }),
    // They would offer the same review again.
    requestRevisionSuccess: (state) => ({ ...countRevision(state), widgetMarks: null }),
    requestRevisionFailure: countRevision,
  },
);

export const { Types: MarksTypes, Actions: MarksActions } = marksSlice;
export default MarksActions;
