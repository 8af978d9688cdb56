/*
 * Keeps the timetables by group and the list of files to download. A request marks its month as
 * loading; a success replaces the days of that month and of its two neighbours; a failure marks
 * the month and leaves the days alone. Readers go through agendaOf, which also serves groups that
 * have never been asked for.
 */
import dayjs from '../../core/dayjs';
import { defineSlice } from '../../core/store/defineSlice';
import type { StudyPlan } from '../shared/academic/AcademicApi';
import type { AgendaEvent } from '../shared/agenda/AgendaEntry';
import type { AgendaGroup, AgendaQuestion, ScheduleFile } from './ScheduleApi';

/** The slots by the day on which they start, like "2025-03-07", from the first to the last. */
export type AgendaDays = Readonly<Record<string, readonly AgendaEvent[]>>;

interface AgendaMonth {
  /** Its slots have come; they stay while it is asked for again. */
  isKnown?: boolean;
  isLoading?: boolean;
  /**
   * Cleared when the month is asked for again, and also when the answer for a neighbouring month
   * covers it.
   */
  isFailed?: boolean;
}

/** One timetable, as far as its months have been asked for. */
export interface Agenda {
  days: AgendaDays;
  months: Readonly<Record<string, AgendaMonth>>;
}

export interface ScheduleState {
  /** The whole timetable and those of single groups, by `agendaKey`. */
  agendaData: Readonly<Record<string, Agenda>>;
  /** Null until they have come. */
  downloads: ScheduleFile[] | null;
  loadingDownload: boolean;
  isDownloadServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    schedule: ScheduleState;
  }
}

const INITIAL_STATE: ScheduleState = {
  agendaData: {},
  downloads: null,
  loadingDownload: false,
  isDownloadServiceError: false,
};

const MONTH_FORMAT = 'YYYY-MM';
/**
 * Shared by all groups without an entry, so that selectors get the same object each time and cause
 * no needless renders. It must not be changed in place.
 */
const NO_AGENDA: Agenda = { days: {}, months: {} };

/**
 * Works on the text alone: '2024-01-31' gives '2024-01'.
 */
export const monthOf = (day: string) => day.slice(0, MONTH_FORMAT.length);

/** What a request for the month brings. */
const monthsAround = (month: string): string[] =>
  [-1, 0, 1].map((step) => dayjs(month).add(step, 'month').format(MONTH_FORMAT));

/**
 * A code that is null and one that is undefined give the same key. Written as a JSON array, the
 * two codes can't run into each other, whatever characters they hold.
 */
const agendaKey = ({ groupCode, activityCode }: AgendaGroup) => JSON.stringify([groupCode ?? '', activityCode ?? '']);

export const agendaOf = ({ agendaData }: ScheduleState, group: AgendaGroup): Agenda =>
  agendaData[agendaKey(group)] ?? NO_AGENDA;

/**
 * Returns only the changed part of the state, with copies along the path to the one agenda. Fields
 * that toAgenda doesn't return stay as they were.
 */
function change(state: ScheduleState, question: AgendaQuestion, toAgenda: (agenda: Agenda) => Partial<Agenda>) {
  const agenda = agendaOf(state, question);
  return { agendaData: { ...state.agendaData, [agendaKey(question)]: { ...agenda, ...toAgenda(agenda) } } };
}

/**
 * Merges into the month, so isKnown outlives a new request and even its failure.
 */
const changeMonth = (state: ScheduleState, question: AgendaQuestion, changes: AgendaMonth) =>
  change(state, question, ({ months }) => ({
    months: { ...months, [question.month]: { ...months[question.month], ...changes } },
  }));

export const scheduleSlice = defineSlice(
  'schedule',
  INITIAL_STATE,
  {
    agendaDataRequest: (question: AgendaQuestion) => ({ question }),
    agendaDataSuccess: (question: AgendaQuestion, days: AgendaDays) => ({ question, days }),
    agendaDataFailure: (question: AgendaQuestion, error: string) => ({ question, error }),
    schedulesDownloadRequest: (studyPlan: StudyPlan['codigo_programa'], centerCode: StudyPlan['codigo_centro']) => ({
      studyPlan,
      centerCode,
    }),
    schedulesDownloadSuccess: (downloads: ScheduleFile[]) => ({ downloads }),
    schedulesDownloadFailure: (error: string) => ({ error }),
  },
  {
    agendaDataRequest: (state, { question }) => changeMonth(state, question, { isLoading: true, isFailed: false }),
    // With an answer for 2024-02, the old days of January, February and March are dropped first,
    // so a slot that has been moved or cancelled doesn't linger.
    agendaDataSuccess: (state, { question, days }) =>
      change(state, question, (agenda) => {
        const months = monthsAround(question.month);
        const others = Object.entries(agenda.days).filter(([day]) => !months.includes(monthOf(day)));
        const known = months.map((month) => {
          // A neighbour may have a request of its own on the way, which this answer doesn't end;
          // only the month of the question stops loading.
          const isLoading = month !== question.month && agenda.months[month]?.isLoading;
          return [month, { isKnown: true, isLoading }] as const;
        });
        return {
          days: { ...Object.fromEntries(others), ...days },
          months: { ...agenda.months, ...Object.fromEntries(known) },
        };
      }),
    agendaDataFailure: (state, { question }) => changeMonth(state, question, { isLoading: false, isFailed: true }),
    schedulesDownloadRequest: () => ({ loadingDownload: true, isDownloadServiceError: false }),
    schedulesDownloadSuccess: (_state, { downloads }) => ({ downloads, loadingDownload: false }),
    // Null tells a failure apart from the empty list of a plan without files.
    schedulesDownloadFailure: () => ({ downloads: null, loadingDownload: false, isDownloadServiceError: true }),
  },
);

export const { Types: ScheduleTypes, Actions: ScheduleActions } = scheduleSlice;
export default ScheduleActions;
