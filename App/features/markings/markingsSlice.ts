import type { Action } from '../../core/store/action';
import { defineSlice } from '../../core/store/defineSlice';
import { type ChangeCount, countChange, countDoubt } from '../shared/changeCount';
import { CLOCKING_REQUEST, workplaceAnswers } from '../shared/rrhh/workplaceAnswers';
import type { Marking, MarkingSummaryRow, MarkingType } from './MarkingsApi';

/** The markings of one day like "2025-03-07", in the person's zone. */
export interface MarkingDay {
  date: string;
  markings: Marking[];
}

/** The back end's own summary of a period. */
export interface MarkingsSummary {
  summary: MarkingSummaryRow[];
}

interface MarkingsRequest {
  /** One day as a whole, in place of a period page by page. */
  areDailyMarkings: boolean;
  startDate: string;
  endDate: string;
  page: number;
}

interface DailyMarkings {
  /** Null until they have come. They stay while they are asked for again. */
  markings: Marking[] | null;
  /** The last one that was sent. */
  request: MarkingsRequest;
  /** The `changeCount` at the time of the markings. */
  knownChanges?: number;
  loading: boolean;
  isServiceError: boolean;
}

export interface MarkingsState extends ChangeCount {
  /** By day: the home screen shows today's, while another screen shows those of a chosen day. */
  dailyMarkings: Readonly<Record<string, DailyMarkings>>;
  /** The page of a period's markings received last. */
  summaryMarkings: MarkingDay[] | null;
  summaryRequest: MarkingsRequest | null;
  loading: boolean;
  isServiceError: boolean;
  hasMorePages: boolean;
  /** One record, or none when the period has no summary; null until it has come. */
  summary: MarkingsSummary[] | null;
  loadingSummary: boolean;
  isSummaryServiceError: boolean;
  /** Null until they have come. */
  markingTypes: MarkingType[] | null;
  loadingTypes: boolean;
  /** The last of them, until a day's list shows it: "doubtful" when the person can't know whether it is recorded. */
  unlistedChange: 'recorded' | 'doubtful' | null;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    markings: MarkingsState;
  }
}

const INITIAL_STATE: MarkingsState = {
  dailyMarkings: {},
  summaryMarkings: null,
  summaryRequest: null,
  loading: false,
  isServiceError: false,
  hasMorePages: false,
  summary: null,
  loadingSummary: false,
  isSummaryServiceError: false,
  markingTypes: null,
  loadingTypes: false,
  changeCount: 0,
  unlistedChange: null,
};

type Code = Marking['codigo_tipo_marcaje'];
type Instant = Marking['fecha_marcaje'];

const changed = (state: MarkingsState) => ({ ...countChange(state), unlistedChange: 'recorded' }) as const;
const failed = (state: MarkingsState, answer: Action) => {
  const counted = countDoubt(state, answer);
  return counted && ({ ...counted, unlistedChange: 'doubtful' } as const);
};

/** Requests run side by side. An answer counts only when no later request for the same day, or for a period, was sent. */
function answered(
  state: MarkingsState,
  request: MarkingsRequest,
  toDay: (day: DailyMarkings) => Partial<DailyMarkings>,
  unlistedChange: MarkingsState['unlistedChange'],
  toPeriod: Partial<MarkingsState>,
): Partial<MarkingsState> | undefined {
  if (!request.areDailyMarkings) return state.summaryRequest === request ? { loading: false, ...toPeriod } : undefined;
  const day = state.dailyMarkings[request.startDate];
  if (day?.request !== request) return undefined;
  return {
    unlistedChange,
    dailyMarkings: { ...state.dailyMarkings, [request.startDate]: { ...day, loading: false, ...toDay(day) } },
  };
}

export const markingsSlice = defineSlice(
  'markings',
  INITIAL_STATE,
  {
    markingsRequest: (areDailyMarkings: boolean, startDate: string, endDate: string, page = 0) => ({
      ...{ areDailyMarkings, startDate, endDate, page },
    }),
    markingsSuccess: (request: MarkingsRequest, markings: MarkingDay[], hasMorePages: boolean) => ({
      ...{ request, markings, hasMorePages },
    }),
    markingsFailure: (request: MarkingsRequest, error: string) => ({ request, error }),
    markingsSummaryRequest: (startDate: string, endDate: string) => ({ startDate, endDate }),
    markingsSummarySuccess: (summary: MarkingsSummary[]) => ({ summary }),
    markingsSummaryFailure: (error: string) => ({ error }),
    markingTypesRequest: () => ({}),
    markingTypesSuccess: (markingTypes: MarkingType[]) => ({ markingTypes }),
    markingTypesFailure: (error: string) => ({ error }),
    // Whoever changes something is told the outcome, which isn't kept.
    markingsAddRequest: (date: Instant, markingType?: Code) => ({ date, markingType }),
    markingsAddSuccess: () => ({}),
    markingsAddFailure: (error?: string) => ({ error }),
    markingsEditRequest: (editDate: Instant, editType: Code | undefined, originalDate: Instant) => ({
      ...{ editDate, editType, originalDate },
    }),
    markingsEditSuccess: () => ({}),
    markingsEditFailure: (error?: string) => ({ error }),
    markingsDeleteRequest: (date: Instant) => ({ date }),
    markingsDeleteSuccess: () => ({}),
    markingsDeleteFailure: (error?: string) => ({ error }),
    ...workplaceAnswers,
  },
  {
    markingsRequest: ({ dailyMarkings }, request) => {
      const { areDailyMarkings, startDate } = request;
      if (!areDailyMarkings) {
        return { summaryMarkings: null, summaryRequest: request, loading: true, isServiceError: false };
      }
      const day = { markings: null, ...dailyMarkings[startDate], request, loading: true, isServiceError: false };
      return { dailyMarkings: { ...dailyMarkings, [startDate]: day } };
    },
    markingsSuccess: (state, { request, markings, hasMorePages }) =>
      answered(
        state,
        request,
        () => ({ markings: markings.flatMap((day) => day.markings), knownChanges: state.changeCount }),
        null,
        { summaryMarkings: markings, hasMorePages },
      ),
    markingsFailure: (state, { request }) =>
      answered(
        state,
        request,
        // Without the marking just made the old ones would invite to make it again.
        ({ markings, knownChanges }) => ({
          markings: knownChanges === state.changeCount ? markings : null,
          isServiceError: true,
        }),
        state.unlistedChange && 'doubtful',
        { isServiceError: true },
      ),
    markingsSummaryRequest: () => ({ summary: null, loadingSummary: true, isSummaryServiceError: false }),
    markingsSummarySuccess: (_state, { summary }) => ({ summary, loadingSummary: false }),
    markingsSummaryFailure: () => ({ loadingSummary: false, isSummaryServiceError: true }),
    markingTypesRequest: () => ({ loadingTypes: true }),
    markingTypesSuccess: (_state, { markingTypes }) => ({ markingTypes, loadingTypes: false }),
    markingTypesFailure: () => ({ loadingTypes: false }),
    markingsAddSuccess: changed,
    markingsAddFailure: failed,
    markingsEditSuccess: changed,
    markingsEditFailure: failed,
    markingsDeleteSuccess: changed,
    markingsDeleteFailure: failed,
    selectSpaceSuccess: (state, answer) => (answer.isClocking ? changed(state) : undefined),
    selectSpaceFailure: (state, answer) => (answer.isClocking ? failed(state, answer) : undefined),
  },
);

export const { Types: MarkingsTypes, Actions: MarkingsActions } = markingsSlice;

/** Whatever changes the markings. */
export const MARKING_CHANGES = [
  { type: MarkingsTypes.MARKINGS_ADD_REQUEST },
  { type: MarkingsTypes.MARKINGS_EDIT_REQUEST },
  { type: MarkingsTypes.MARKINGS_DELETE_REQUEST },
  CLOCKING_REQUEST,
] as const;
export default MarkingsActions;
