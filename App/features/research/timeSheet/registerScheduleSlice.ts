import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../../core/store/defineSlice';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import type { Code, DailyRegister, DayTasks, MonthHours, RegisterTask, TaskDayRegister } from './RegisterScheduleApi';
import { changeHours, type RegisterDay, takeAnswer, takeSaved, toTasks } from './registerDay';

/** Days are texts like "2025-03-07"; any day of a month stands for it. */
export interface DailyQuestion {
  date: string;
  project?: ReducedProject | null;
}

export interface DetailQuestion {
  date: string;
  taskId: Code;
}

/** A list with the question that it answers: several screens of the time sheet may lie over each other. */
export interface AnsweredList<Question, Item> {
  question: Question | null;
  newPage: Item[] | null;
  loading: boolean;
  isServiceError: boolean;
}

export interface RegisterScheduleState {
  /** The day that is being filled in. It outlives its screen, so that one can look something up in between. */
  register: RegisterDay | null;
  /** The tasks on show, as they came. */
  registerDaily: AnsweredList<DailyQuestion, RegisterTask>;
  registerMonthly: AnsweredList<string, RegisterTask>;
  monthHours: MonthHours | null;
  /** The days of one task in a month. */
  registerDetail: AnsweredList<DetailQuestion, TaskDayRegister>;
  /** The hours of the current month. */
  widgetData: MonthHours | null;
  isWidgetServiceError: boolean;
  /** How many times something was saved or sent: the lists ask anew after each one. */
  changeCount: number;
}

declare module '../../../core/store/StoreState' {
  interface StoreState {
    registerSchedule: RegisterScheduleState;
  }
}

const NOTHING = { question: null, newPage: null, loading: false, isServiceError: false };

const asked = <Question, Item>(list: AnsweredList<Question, Item>, question: Question) => ({
  question,
  newPage: isEqual(list.question, question) ? list.newPage : null,
  loading: true,
  isServiceError: false,
});
const answered = <List, Item>(list: List, newPage: Item[]) => ({ ...list, newPage, loading: false });
const failed = <List>(list: List) => ({ ...list, newPage: null, loading: false, isServiceError: true });

const changed = ({ changeCount }: RegisterScheduleState) => ({ changeCount: changeCount + 1 });

export const registerScheduleSlice = defineSlice(
  'registerSchedule',
  {
    register: null,
    registerDaily: NOTHING,
    registerMonthly: NOTHING,
    monthHours: null,
    registerDetail: NOTHING,
    widgetData: null,
    isWidgetServiceError: false,
    changeCount: 0,
  },
  {
    registerDailyRequest: (question: DailyQuestion) => ({ question }),
    registerDailySuccess: (register: DailyRegister) => ({ register }),
    registerDailyFailure: (error: string) => ({ error }),
    forgetRegister: () => ({}),
    changeRegister: (task: string, hours: number) => ({ task, hours }),
    registerMonthlyRequest: (date: string) => ({ date }),
    registerMonthlySuccess: (registerMonthly: RegisterTask[], monthHours: MonthHours | null) => ({
      registerMonthly,
      monthHours,
    }),
    registerMonthlyFailure: (error: string) => ({ error }),
    registerDetailRequest: (question: DetailQuestion) => ({ question }),
    registerDetailSuccess: (registerDetail: TaskDayRegister[]) => ({ registerDetail }),
    registerDetailFailure: (error: string) => ({ error }),
    registerMonthlyWidgetRequest: () => ({}),
    registerMonthlyWidgetSuccess: (widgetData: MonthHours) => ({ widgetData }),
    registerMonthlyWidgetFailure: (error: string) => ({ error }),
    // Whoever saves or sends is told the outcome, which isn't kept.
    registerEditRequest: (date: string, tasks: DayTasks) => ({ date, tasks }),
    registerEditSuccess: (saved: { date: string; tasks: DayTasks }, response?: string | null) => ({ saved, response }),
    registerEditFailure: (error?: string) => ({ error }),
    registerSendIPRequest: (date: string) => ({ date }),
    registerSendIPSuccess: (response?: string | null) => ({ response }),
    registerSendIPFailure: (error?: string) => ({ error }),
  },
  {
    registerDailyRequest: ({ register, registerDaily }, { question }) => ({
      register: registerDaily.question?.date === question.date ? register : null,
      registerDaily: asked(registerDaily, question),
    }),
    registerDailySuccess: (state, { register }) => ({
      register: takeAnswer(state.register, register, state.registerDaily.question?.project?.codigo_proyecto),
      registerDaily: answered(state.registerDaily, toTasks(register)),
    }),
    registerDailyFailure: ({ registerDaily }) => ({ registerDaily: failed(registerDaily) }),
    // What an earlier visit has left may have been changed elsewhere, and a save would undo that.
    forgetRegister: ({ register }) =>
      register?.unsaved.length ? undefined : { register: null, registerDaily: NOTHING },
    changeRegister: ({ register }, { task, hours }) =>
      register ? { register: changeHours(register, task, hours) } : undefined,
    registerMonthlyRequest: ({ registerMonthly }, { date }) => ({ registerMonthly: asked(registerMonthly, date) }),
    registerMonthlySuccess: (state, { registerMonthly, monthHours }) => ({
      registerMonthly: answered(state.registerMonthly, registerMonthly),
      monthHours,
    }),
    registerMonthlyFailure: ({ registerMonthly }) => ({ registerMonthly: failed(registerMonthly) }),
    registerDetailRequest: ({ registerDetail }, { question }) => ({ registerDetail: asked(registerDetail, question) }),
    registerDetailSuccess: (state, { registerDetail }) => ({
      registerDetail: answered(state.registerDetail, registerDetail),
    }),
    registerDetailFailure: ({ registerDetail }) => ({ registerDetail: failed(registerDetail) }),
    registerMonthlyWidgetRequest: () => ({ isWidgetServiceError: false }),
    registerMonthlyWidgetSuccess: (_state, { widgetData }) => ({ widgetData }),
    registerMonthlyWidgetFailure: () => ({ widgetData: null, isWidgetServiceError: true }),
    registerEditSuccess: (state, { saved: { date, tasks } }) => {
      const { register, registerDaily } = state;
      const isOnShow = registerDaily.question?.date === date;
      return { ...changed(state), register: register && isOnShow ? takeSaved(register, tasks) : register };
    },
    registerSendIPSuccess: changed,
  },
);

export const { Types: RegisterScheduleTypes, Actions: RegisterScheduleActions } = registerScheduleSlice;
export default RegisterScheduleActions;
