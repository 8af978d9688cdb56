import isEqual from 'fast-deep-equal';
import { defineSlice } from '../../../core/store/defineSlice';
import { type ChangeCount, countChange, countDoubt } from '../../shared/changeCount';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import type { Code, DailyRegister, DayTasks, MonthHours, RegisterTask, TaskDayRegister } from './RegisterScheduleApi';
import { changeHours, type RegisterDay, takeAnswer, takeSaved, takeSent, toTasks } from './registerDay';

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

type Register = Readonly<Record<string, RegisterDay>>;

export interface RegisterScheduleState extends ChangeCount {
  /**
   * The day on show and all days whose hours aren't saved yet, by their date. They outlive their screen, so that one can
   * look something up, or go on with the next day, in between.
   */
  register: Register;
  /** The tasks on show, as they came. */
  registerDaily: AnsweredList<DailyQuestion, RegisterTask>;
  registerMonthly: AnsweredList<string, RegisterTask>;
  monthHours: MonthHours | null;
  /** The days of one task in a month. */
  registerDetail: AnsweredList<DetailQuestion, TaskDayRegister>;
  /** A day is being saved. */
  loadingEdit: boolean;
  /** The hours of the current month, and any day of it: it may be over before others come. */
  widgetData: { hours: MonthHours; date: string } | null;
  isWidgetServiceError: boolean;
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

/** The day on show, once it has been answered. */
export const dayOnShow = ({ register, registerDaily: { question } }: RegisterScheduleState): RegisterDay | undefined =>
  question ? register[question.date] : undefined;

const changeDay = (register: Register, date: string, change: (day: RegisterDay) => RegisterDay): Register => {
  const day = register[date];
  return day ? { ...register, [date]: change(day) } : register;
};

const onlyUnsaved = (register: Register): Register =>
  Object.fromEntries(Object.entries(register).filter(([, { unsaved }]) => unsaved.length > 0));

const withoutRecorded = (register: Register): Register =>
  Object.fromEntries(Object.entries(register).map(([date, day]) => [date, { ...day, recorded: {} }]));

export const registerScheduleSlice = defineSlice(
  'registerSchedule',
  {
    register: {},
    registerDaily: NOTHING,
    registerMonthly: NOTHING,
    monthHours: null,
    registerDetail: NOTHING,
    loadingEdit: false,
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
    registerMonthlyWidgetSuccess: (hours: MonthHours, date: string) => ({ hours, date }),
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
      register: registerDaily.question?.date === question.date ? register : onlyUnsaved(register),
      registerDaily: asked(registerDaily, question),
    }),
    registerDailySuccess: (state, { register }) => {
      const { register: days, registerDaily, loadingEdit: isSaving } = state;
      const { question } = registerDaily;
      if (!question) return undefined;
      const day = takeAnswer(dayOnShow(state), register, { project: question.project?.codigo_proyecto, isSaving });
      return {
        register: { ...days, [question.date]: day },
        registerDaily: answered(registerDaily, toTasks(register)),
      };
    },
    registerDailyFailure: ({ registerDaily }) => ({ registerDaily: failed(registerDaily) }),
    // What an earlier visit has left may have been changed elsewhere, and a save would undo that.
    forgetRegister: ({ register }) => ({ register: onlyUnsaved(register), registerDaily: NOTHING }),
    changeRegister: ({ register, registerDaily: { question }, loadingEdit }, { task, hours }) =>
      question
        ? { register: changeDay(register, question.date, (day) => changeHours(day, task, hours, loadingEdit)) }
        : undefined,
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
    registerMonthlyWidgetSuccess: (_state, { hours, date }) => ({ widgetData: { hours, date } }),
    registerMonthlyWidgetFailure: () => ({ widgetData: null, isWidgetServiceError: true }),
    registerEditRequest: ({ register }, { date, tasks }) => ({
      register: changeDay(register, date, (day) => takeSent(day, tasks)),
      loadingEdit: true,
    }),
    registerEditSuccess: (state, answer) => ({
      ...countChange(state),
      register: changeDay(state.register, answer.saved.date, (day) => takeSaved(day, answer.saved.tasks)),
      loadingEdit: false,
    }),
    // The hours that were sent are still among the unsaved ones. Only the back end's own words say that it has refused them.
    registerEditFailure: (state, answer) => ({
      ...countDoubt(state, answer),
      register: answer.error ? state.register : withoutRecorded(state.register),
      loadingEdit: false,
    }),
    registerSendIPSuccess: countChange,
    registerSendIPFailure: countDoubt,
  },
);

export const { Types: RegisterScheduleTypes, Actions: RegisterScheduleActions } = registerScheduleSlice;
export default RegisterScheduleActions;
