import { useLayoutEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';
import type { Action } from '../../../core/store/action';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/StoreState';
import { useChoice } from '../useChoice';
import { useOnlineFocus } from '../useOnlineFocus';
import type { StudyPlan } from './AcademicApi';
import ConfigAcademicActions, { type AcademicPeriod } from './academicSlice';

type PlanCode = StudyPlan['codigo_programa'];

const codeOf = ({ codigo_programa }: StudyPlan) => codigo_programa;
const tidOf = ({ tid }: AcademicPeriod) => tid;

/** What an academic list is about, as its `AcademicListHeader` shows and changes it. */
export interface ListChoice {
  studyPlans?: readonly StudyPlan[] | null;
  plan?: StudyPlan;
  choosePlan?: (plan: StudyPlan) => void;
  periods?: readonly AcademicPeriod[] | null;
  period?: AcademicPeriod;
  choosePeriod?: (tid: string) => void;
}

/** The person's study plans, and the one that a list is about: at first the one that its screen was opened with. */
export function useStudyPlan(openedWith?: PlanCode) {
  const dispatch = useAppDispatch();
  const { studyPlans, isPlanServiceError } = useSlice('academic', 'studyPlans', 'isPlanServiceError');
  const [plan, choosePlan] = useChoice(studyPlans, codeOf, openedWith);
  useOnlineFocus(() => {
    if (!studyPlans?.length) dispatch(ConfigAcademicActions.configAcademicRequest());
  });
  return {
    studyPlans,
    plan,
    choosePlan: (chosen: StudyPlan) => choosePlan(codeOf(chosen)),
    isServiceError: isPlanServiceError,
  };
}

/** Where the periods of a plan come from: those of the enrolment, or those that have marks. */
export interface PeriodsSource {
  select: (state: StoreState) => {
    /** Null until they have come. */
    periods: AcademicPeriod[] | null;
    /** The plan whose periods these are: another screen may have asked for those of its own. */
    periodsPlan: PlanCode | null;
    isServiceError: boolean;
  };
  request: (plan: PlanCode) => Action;
}

/** The periods in which the person is enrolled. */
export const ENROLMENT_PERIODS: PeriodsSource = {
  select: ({ academic }) => ({
    periods: academic.periodsStudent,
    periodsPlan: academic.periodsPlan,
    isServiceError: academic.isStudentPeriodsServiceError,
  }),
  request: ConfigAcademicActions.periodsStudentRequest,
};

/**
 * The study plan and the period that a student's list is about. `question` is what the list asks for: undefined while
 * plans or periods are still to come, and null when there are none.
 */
export function usePlanAndPeriod({ select, request }: PeriodsSource, openedWith?: PlanCode) {
  const dispatch = useAppDispatch();
  const { studyPlans, plan, choosePlan, isServiceError } = useStudyPlan(openedWith);
  const code = plan && codeOf(plan);
  const stored = useAppSelector(select, shallowEqual);
  // Another screen may replace them by those of its plan, and this one is still to be found as it was left.
  const last = useRef(stored);
  const found = stored.periodsPlan === code ? stored : last.current;
  useLayoutEffect(() => {
    last.current = found;
  }, [found]);
  const isOfPlan = plan !== undefined && found.periodsPlan === code;
  const periods = isOfPlan ? found.periods : null;
  const [period, choosePeriod] = useChoice(periods, tidOf);
  /** Those that another screen has asked for may be of some days ago, and lack the latest. */
  const freshPlan = useRef<PlanCode>(undefined);
  useOnlineFocus(() => {
    if (!plan || (periods && freshPlan.current === code)) return;
    freshPlan.current = code;
    dispatch(request(code));
  }, String(code));

  const isAwaited = plan ? !periods : !studyPlans;
  return {
    studyPlans,
    plan,
    choosePlan(chosen: StudyPlan) {
      choosePlan(chosen);
      choosePeriod(undefined);
    },
    periods,
    period,
    choosePeriod,
    question: isAwaited ? undefined : plan && period ? { plan: code, period: period.tid } : null,
    isServiceError: isServiceError || (isOfPlan && found.isServiceError),
  };
}

/**
 * The period that a teacher's list is about, with its `question` as a student's: at first the one that its screen was
 * opened with.
 */
export function useTeacherPeriod(openedWith?: string) {
  const dispatch = useAppDispatch();
  const { periodsTeacher, isTeacherPeriodsServiceError } = useSlice(
    'academic',
    'periodsTeacher',
    'isTeacherPeriodsServiceError',
  );
  const [period, choosePeriod] = useChoice(periodsTeacher, tidOf, openedWith);
  useOnlineFocus(() => {
    if (!periodsTeacher?.length) dispatch(ConfigAcademicActions.periodsTeacherRequest());
  });
  return {
    periods: periodsTeacher,
    period,
    choosePeriod,
    question: periodsTeacher ? (period ? { period: period.tid } : null) : undefined,
    isServiceError: isTeacherPeriodsServiceError,
  };
}
