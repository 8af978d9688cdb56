/*
 * Tests the events feature from the request action to the resulting state, and then how its card
 * and detail show an event. The state tests open the feature with prepared answers, dispatch a
 * request and compare the slice afterwards. The clock is fixed, because the periods are counted
 * from today.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Action } from '../../core/store/action';
import { openFeatures } from '../../testing/openFeatures';
import { provideUser } from '../../testing/provideUser';
import type { CmsEvent } from '../shared/event/CmsEvent';
import { events } from '.';
import { EventCard } from './components/EventCard';
import { EventDetail } from './components/EventDetail';
import EventsActions, { eventsSlice } from './eventsSlice';
import { getPeriod } from './eventWeeks';

// The buttons of the detail call useNavigation, which would throw outside a navigation container.
jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }));
jest.mock('../../platform/WebPage', () => ({ WebPage: 'WebPage' }));

const { eventsRequest, eventsDetailRequest, eventsWidgetRequest, eventsWidgetSuccess } = EventsActions;
const earlier = { nid: '9', title: 'Earlier' };

/**
 * Both addresses give the same data, so a test need not say which one its request uses. The widget
 * is filled before the request, which lets a test see whether a failure leaves its events alone.
 */
async function answer(request: Action, data: unknown) {
  const { ask, calls, store } = await openFeatures([events], {
    '/cms/event': data,
    '/cms/event/12': data,
  });
  store.dispatch(eventsWidgetSuccess([earlier]));
  return { state: (await ask(request)).events, calls };
}

// Two timer functions stay real, so that asynchronous work which waits on them can still finish.
beforeEach(() => {
  // A Sunday, the last day of its week.
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 12), doNotFake: ['setImmediate', 'setTimeout'] });
  provideUser({ timeZone: 'America/New_York' });
});
// Puts the real clock back, so the fixed date does not leak out of a test.
afterEach(() => jest.useRealTimers());

// Sunday 10 March 2024 belongs to the week from Monday 4 March, so two weeks ahead is 18 to 24
// March. Choice 3 starts on 25 March and, like no choice, has no end of its own; its end becomes a
// year from today, 10 March 2025.
test.each([
  ['no week', undefined, ['2024-03-04 00:00:00', '2025-03-10 23:59:59']],
  ['this week', 0, ['2024-03-04 00:00:00', '2024-03-10 23:59:59']],
  ['the week after next', 2, ['2024-03-18 00:00:00', '2024-03-24 23:59:59']],
  ['the weeks after that', 3, ['2024-03-25 00:00:00', '2025-03-10 23:59:59']],
])('with %s chosen, its events are asked for and come in order', async (_name, week, [start_date, end_date]) => {
  // The later event is listed first, so the order expected below can only come from sorting.
  const [late, early] = [
    { nid: '1', start_date: '2024-03-21 09:00' },
    { nid: '2', start_date: '2024-03-20 18:00' },
  ];
  const { state, calls } = await answer(eventsRequest(...getPeriod(week), 1, false), [null, { nid: '3' }, late, early]);
  expect(calls[0]?.queryParams).toEqual({
    ...{ start_date, end_date, page: 1, campus_id: null },
    langcode: expect.any(String),
  });
  // The null entry is dropped, and the event without a date comes after the dated ones.
  expect(state).toMatchObject({ events: [early, late, { nid: '3' }], loadingEvents: false, isServiceError: false });
});

// The wrong answers are an object and a text where a list is expected, and an empty list for a
// single event.
test.each([
  ['a page', eventsRequest('', '', 0, true), {}, { isServiceError: true }],
  ['an event', eventsDetailRequest(12), '<html>', { isDetailServiceError: true }],
  ['an event that is gone', eventsDetailRequest(12), [], { isDetailServiceError: true }],
  ['the widget', eventsWidgetRequest('2024-03-04 00:00:00'), {}, { isWidgetServiceError: true }],
])(
  '%s: after a wrong answer nothing loads on, and the widget keeps what it had',
  async (_name, request, data, changes) => {
    // Comparing with the whole initial state also proves that every loading flag is down again.
    expect((await answer(request, data)).state).toEqual({
      ...eventsSlice.INITIAL_STATE,
      eventsWidget: [earlier],
      ...changes,
    });
  },
);

const date = { start_date: '2024-05-02 09:05', end_date: '2024-05-02 11:00', address: 'Great hall' };
const none = { location_obj: null, meeting_obj: undefined };

// Each row gives the fields of an event, the texts on its card after the title, and one text that
// its detail must contain. The hybrid field arrives as JSON text, and the null inside it must be
// skipped.
test.each<[string, Partial<CmsEvent>, card: string[], detail: string]>([
  [
    'at a place',
    { location_obj: [date], modality: 'On site' },
    ['2', 'MAY', 'Great hall. 9:05h'],
    'On site. 9:05-11:00',
  ],
  ['online', { meeting_obj: [date] }, ['2', 'MAY', 'Online. 9:05-11:00'], 'Online. 9:05-11:00'],
  ['both', { hybrid: JSON.stringify([null, date]) }, ['2', 'MAY', 'Great hall. 9:05h'], '9:05-11:00'],
  ['nowhere yet', { ...none, hybrid: 'not said', start_date: date.start_date }, ['2', 'MAY'], 'No capacity limit'],
  ['without a date', { location_obj: [{ address: 'Great hall' }] }, ['Great hall'], 'No capacity limit'],
  ['without anything', { title: null }, [], 'No capacity limit'],
])('an event %s is shown with what it has', (_name, fields, cardTexts, detailText) => {
  // The fields come last so that a row can override the title, as the one with null does.
  const event = { nid: '1', title: 'Talk', ...fields };
  const { unmount } = render(<EventCard event={event} onPress={jest.fn()} />);
  const texts = screen.UNSAFE_getAllByType(Text).map(({ props }) => props.children);
  expect(texts).toEqual([event.title, ...cardTexts]);
  // The card is removed first, so the text looked for next can only be found in the detail.
  unmount();
  render(<EventDetail event={event} id="1" />);
  expect(screen.getByText(detailText)).toBeTruthy();
});
