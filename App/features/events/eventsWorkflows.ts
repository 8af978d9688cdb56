/*
 * Carries out the three event requests: each workflow takes the API and the request action and
 * ends in a success or failure action. The two that fetch lists read the chosen campus first and
 * sort the events by start.
 */
import { call } from 'typed-redux-saga';
import { today } from '../../core/clock';
import { parseWeekDate } from '../../core/DateUtils';
import dayjs from '../../core/dayjs';
import { answerWith, chosenCampus, fetchList, readList } from '../shared/answerWith';
import type { CmsEvent } from '../shared/event/CmsEvent';
import type { EventsApi } from './EventsApi';
import EventsActions from './eventsSlice';

type Api = typeof EventsApi;

/** Events without a date come last. */
const sortKey = ({ start_date }: CmsEvent) => start_date || '9999';
/**
 * Sorts a copy, because sort changes the array it is called on. Comparing as text works since the
 * dates begin with the year: "2024-03-20 18:00" precedes "2024-03-21 09:00".
 */
const sortByStart = (events: CmsEvent[]) =>
  [...events].sort((one, other) => sortKey(one).localeCompare(sortKey(other)));

/**
 * On 10 March 2024 this gives "2025-03-10 23:59:59".
 */
const inOneYear = () => parseWeekDate(dayjs(today()).add(1, 'year'), '23:59:59');

export function* getEvents(
  api: Api,
  { startDate, endDate, page, expired }: ReturnType<typeof EventsActions.eventsRequest>,
) {
  const campus = yield* chosenCampus();
  // The end is an empty string when the period has none, which is why || is used and not ??. Past
  // events are asked for without the dates.
  const request = () =>
    expired ? api.getEventsExpiredApi(page, campus) : api.getEventsApi(page, campus, startDate, endDate || inOneYear());
  yield* fetchList(request, {
    success: (events) => EventsActions.eventsSuccess(sortByStart(events)),
    failure: EventsActions.eventsFailure,
    wrongData: 'Wrong data received after events api call',
    log: 'Eventos OK',
  });
}

export const getEventsDetail = (api: Api, { id }: ReturnType<typeof EventsActions.eventsDetailRequest>) =>
  answerWith(EventsActions.eventsDetailFailure, function* () {
    const wrongData = 'Wrong data received after event detail api call';
    const { data } = yield* call(api.getEventsDetailApi, id);
    const [detail] = readList<CmsEvent>(data, wrongData);
    // An empty list passes readList, so an event that is gone has to be caught here.
    if (!detail) throw new Error(wrongData);
    // The id asked for replaces the one received, so that the slice recognises the event when it
    // is requested again.
    return EventsActions.eventsDetailSuccess({ ...detail, nid: id, entity: 'event' });
  });

export function* getEventsWidget(api: Api, { startDate }: ReturnType<typeof EventsActions.eventsWidgetRequest>) {
  const campus = yield* chosenCampus();
  yield* fetchList(() => api.getEventsWidgetApi(startDate, inOneYear(), campus), {
    success: (events) => EventsActions.eventsWidgetSuccess(sortByStart(events)),
    failure: EventsActions.eventsWidgetFailure,
    wrongData: 'Error in events widget api response',
  });
}
