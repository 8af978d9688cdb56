/*
 * Keeps the events for three uses side by side: the list screen, the detail and the widget. Each
 * has its own data, loading flag and error flag, and its own request, success and failure actions,
 * so that one can load or fail without touching the others.
 */
import { sameValue } from '../../core/sameValue';
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsEvent } from '../shared/event/CmsEvent';

export interface EventsState {
  /** The page received last; the screen gathers the pages. */
  events: CmsEvent[];
  eventsWidget: CmsEvent[];
  detail: CmsEvent | null;
  loadingEvents: boolean;
  loadingWidgetEvents: boolean;
  loadingDetail: boolean;
  isServiceError: boolean;
  isDetailServiceError: boolean;
  isWidgetServiceError: boolean;
}

/**
 * Adds the slice to the type of the whole store; the key has to match the name given to
 * defineSlice.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    events: EventsState;
  }
}

const INITIAL_STATE: EventsState = {
  events: [],
  eventsWidget: [],
  detail: null,
  loadingEvents: false,
  loadingWidgetEvents: false,
  loadingDetail: false,
  isServiceError: false,
  isDetailServiceError: false,
  isWidgetServiceError: false,
};

export const eventsSlice = defineSlice(
  'events',
  INITIAL_STATE,
  {
    /** Without an end the period is a year long; past events have no period. */
    eventsRequest: (startDate: string, endDate: string, page: number, expired: boolean) => ({
      startDate,
      endDate,
      page,
      expired,
    }),
    eventsSuccess: (events: CmsEvent[]) => ({ events }),
    eventsFailure: (error: string) => ({ error }),
    eventsDetailRequest: (id: string | number) => ({ id }),
    eventsDetailSuccess: (detail: CmsEvent) => ({ detail }),
    eventsDetailFailure: (error: string) => ({ error }),
    eventsWidgetRequest: (startDate: string) => ({ startDate }),
    eventsWidgetSuccess: (events: CmsEvent[]) => ({ events }),
    eventsWidgetFailure: (error: string) => ({ error }),
  },
  {
    eventsRequest: () => ({ loadingEvents: true, isServiceError: false }),
    eventsSuccess: (_state, { events }) => ({ events, loadingEvents: false }),
    // A failed page empties the list, whereas a failure of the widget or the detail leaves their
    // data as it was.
    eventsFailure: () => ({ events: [], loadingEvents: false, isServiceError: true }),
    // With event 12 held, a request for 12 keeps it on show, while one for 13 sets the detail to
    // null, so that 12 does not appear under the wrong id.
    eventsDetailRequest: ({ detail }, { id }) => ({
      // What is known of it stays while it is renewed.
      detail: detail && sameValue(detail.nid, id) ? detail : null,
      loadingDetail: true,
      isDetailServiceError: false,
    }),
    eventsDetailSuccess: (_state, { detail }) => ({ detail, loadingDetail: false }),
    // An event kept by the request is still there after the failure, together with the error flag.
    eventsDetailFailure: () => ({ loadingDetail: false, isDetailServiceError: true }),
    eventsWidgetRequest: () => ({ loadingWidgetEvents: true, isWidgetServiceError: false }),
    eventsWidgetSuccess: (_state, { events }) => ({ eventsWidget: events, loadingWidgetEvents: false }),
    eventsWidgetFailure: () => ({ loadingWidgetEvents: false, isWidgetServiceError: true }),
  },
  ['eventsWidget'],
);

export const { Types: EventTypes, Actions: EventsActions } = eventsSlice;
export default EventsActions;
