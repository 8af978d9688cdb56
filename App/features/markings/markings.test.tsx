/*
 * Runs the whole feature against canned answers: actions go through the real bindings, workflows
 * and slice, and the tests look at the state, the calls or the drawn editor. Most state tests ask
 * for something, swap the canned answer and ask again, so the order of their steps matters. The
 * editor tests also replace the focus hook and the date dialog and run on a fake clock. The last
 * tests check the plain calculations of months and weeks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from 'react-redux';
import { webviewSlice } from '../../core/menu/webviewSlice';
import { sendChange } from '../../core/store/changes';
import { userSlice } from '../../core/user/userSlice';
import { openFeatures } from '../../testing/openFeatures';
import { monthsUntil } from '../shared/rrhh/months';
import { markings } from '.';
import { MarkingsEditDay } from './components/MarkingsEditDay';
import MarkingsActions from './markingsSlice';
import { defaultWeek, weeksOf } from './periods';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories refer to outer variables only if
 * their names begin with "mock".
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Focus is played by an ordinary effect. When `mockIsFocused` turns false, the next draw runs
  // the cleanup of the effect and starts nothing; when it turns true again, the next draw starts
  // the effect anew.
  useFocusEffect: (effect: () => void) =>
    jest.requireActual('react').useEffect(() => (mockIsFocused ? effect() : undefined), [effect, mockIsFocused]),
}));
const mockPick = jest.fn<Promise<string | undefined>, [{ mode: string; value: string }]>();
jest.mock('../../ui/fields/DateTimeDialog', () => ({
  // Draws nothing and puts an `ask` on the ref, so that a press which opens the dialog gets the
  // value queued in `mockPick`.
  DateTimeDialog: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { ask: mockPick };
    return null;
  },
}));

const MARKINGS = '/rrhh/presence/markingdetail';
const TYPES = '/rrhh/presence/markingtypes';

/**
 * `answers` maps a path to a body, an error or a function. The tests may replace an entry later to
 * change what the next call gets.
 */
async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures([{ slices: [userSlice, webviewSlice], bindings: [] }, markings], answers);
  // The workflows need the person's zone to ask for markings. Madrid is two hours ahead of UTC in
  // summer and one in winter, and the expected instants below rest on that.
  opened.store.dispatch({ type: 'USER_SUCCESS', timeZone: 'Europe/Madrid' });
  return opened;
}

const at = (fecha_marcaje: string) => ({ fecha_marcaje });

test('markings lie under their day in the zone of the person', async () => {
  // In Madrid these are 08:00 and 00:30 on 6 May and 09:00 on 5 May. The second belongs to 6 May
  // although its UTC date is the 5th.
  const items = [at('2024-05-06T06:00:00Z'), at('2024-05-05T22:30:00Z'), at('2024-05-05T07:00:00Z')];
  const { ask, calls } = await open({ [MARKINGS]: { items, hasMore: true } });
  const state = (await ask(MarkingsActions.markingsRequest(false, '2024-05-01', '2024-05-31', 2))).markings;
  // The period runs from local midnight to the last second of the last day, both two hours earlier
  // in UTC.
  expect(calls[0]?.queryParams).toMatchObject({
    page: 2,
    start_date: '2024-04-30T22:00:00Z',
    end_date: '2024-05-31T21:59:59Z',
  });
  expect(state).toMatchObject({ hasMorePages: true, loading: false });
  expect(state.summaryMarkings).toEqual([
    { date: '2024-05-06', markings: items.slice(0, 2) },
    { date: '2024-05-05', markings: items.slice(2) },
  ]);
});

test('late answers are dropped, and each day keeps its own markings', async () => {
  // Each call leaves its resolver here, in the order of sending, so that the answers can be given
  // in another order.
  const waiting: ((answer: unknown) => void)[] = [];
  const { ask, store } = await open({ [MARKINGS]: () => new Promise((resolve) => waiting.push(resolve)) });
  const answer = async (call: number, date: string) => {
    waiting[call]?.({ items: [at(date)] });
    // No reducer shown here handles this action; asking with it gives the answer time to pass
    // through the workflow into the store.
    await ask({ type: 'NOTHING' });
  };
  // Calls 0 and 2 ask for the same day, call 1 for another day, and calls 3 and 4 for periods.
  const { markingsRequest } = MarkingsActions;
  await ask(markingsRequest(true, '2024-05-06', '2024-05-06'));
  await ask(markingsRequest(true, '2024-05-07', '2024-05-07'));
  await ask(markingsRequest(true, '2024-05-06', '2024-05-06'));
  await ask(markingsRequest(false, '2024-05-01', '2024-05-31'));
  await ask(markingsRequest(false, '2024-04-01', '2024-04-30'));
  // Call 2 is the last one for 6 May, so the answer to call 0 that follows must not overwrite it.
  // Call 1 has a day to itself and counts, late as it is. Of the periods only call 4 counts, since
  // there is a single place for them.
  await answer(2, '2024-05-06T10:00:00Z');
  await answer(0, '2024-05-06T09:00:00Z');
  await answer(1, '2024-05-07T09:00:00Z');
  await answer(4, '2024-04-02T09:00:00Z');
  await answer(3, '2024-05-02T09:00:00Z');
  const { dailyMarkings, summaryMarkings } = store.getState().markings;
  expect(dailyMarkings['2024-05-06']?.markings).toEqual([at('2024-05-06T10:00:00Z')]);
  expect(dailyMarkings['2024-05-07']?.markings).toEqual([at('2024-05-07T09:00:00Z')]);
  expect(summaryMarkings).toMatchObject([{ date: '2024-04-02' }]);
});

// The first load notes a change count of 0 with its markings. The failure after it finds the same
// count and keeps them; the added marking raises the count to 1, so the next failure clears them.
test('a failure keeps the markings of the day, unless one was made since', async () => {
  const { ask, answers, store } = await open({ [MARKINGS]: { items: [at('2024-05-06T06:00:00Z')] } });
  const load = async () => {
    const state = await ask(MarkingsActions.markingsRequest(true, '2024-05-06', '2024-05-06'));
    return state.markings.dailyMarkings['2024-05-06'];
  };
  await load();
  answers[MARKINGS] = new Error('down');
  expect(await load()).toMatchObject({ markings: [at('2024-05-06T06:00:00Z')], isServiceError: true });
  store.dispatch(MarkingsActions.markingsAddSuccess());
  expect(await load()).toMatchObject({ markings: null, isServiceError: true, loading: false });
});

// `sendChange` hands the outcome to its callback, because the slice doesn't keep it.
test('a change counts only when the back end says so, and its words reach the person', async () => {
  const { store, answers } = await open({ [MARKINGS]: { success: true } });
  const add = () =>
    new Promise((resolve) => {
      const request = MarkingsActions.markingsAddRequest('2024-05-06T06:00:00Z', 'E');
      sendChange(store.dispatch, request, (answer) => resolve(answer));
    });
  expect(await add()).toEqual({ type: 'MARKINGS_ADD_SUCCESS' });
  answers[MARKINGS] = { success: false, message: 'Too late' };
  expect(await add()).toEqual({ type: 'MARKINGS_ADD_FAILURE', error: 'Too late' });
  // A body that isn't a record holds no words, so the failure comes without an `error`.
  answers[MARKINGS] = '<html>';
  expect(await add()).toEqual({ type: 'MARKINGS_ADD_FAILURE' });
});

// A failure with words is a refusal and changes nothing. One without words leaves open whether the
// change was recorded, so it is counted like a change and marked as doubtful.
test('a change without an answer may be recorded until a list tells, and so may one that no list has shown', async () => {
  const { ask, store, answers } = await open({});
  const load = async () => {
    await ask(MarkingsActions.markingsRequest(true, '2024-05-06', '2024-05-06'));
    return store.getState().markings.unlistedChange;
  };
  for (const fail of [
    MarkingsActions.markingsAddFailure,
    MarkingsActions.markingsEditFailure,
    MarkingsActions.markingsDeleteFailure,
  ]) {
    // Read anew for each kind of failure, since the round before has raised the count.
    const { changeCount } = store.getState().markings;
    answers[MARKINGS] = { items: [] };
    store.dispatch(fail('Too late'));
    expect(store.getState().markings).toMatchObject({ changeCount, unlistedChange: null });
    store.dispatch(fail());
    expect(store.getState().markings).toMatchObject({ changeCount: changeCount + 1, unlistedChange: 'doubtful' });
    // Even an empty list settles the doubt, because it shows what is recorded.
    expect(await load()).toBeNull();
    answers[MARKINGS] = new Error('down');
    // With nothing left unlisted, a failed load must not raise a doubt of its own.
    expect(await load()).toBeNull();
  }
  store.dispatch(MarkingsActions.markingsAddSuccess());
  expect(store.getState().markings.unlistedChange).toBe('recorded');
  // The answer is still the error from the last round. The change was recorded, but as no list has
  // shown it, the failed load turns it into a doubtful one.
  expect(await load()).toBe('doubtful');

  // Whoever takes a workplace may clock in with it.
  const { changeCount } = store.getState().markings;
  // Neither of these counts: the first takes a workplace without clocking in, the second is
  // refused with words.
  store.dispatch(MarkingsActions.selectSpaceSuccess('Yours', false));
  store.dispatch(MarkingsActions.selectSpaceFailure('Taken', true));
  expect(store.getState().markings.changeCount).toBe(changeCount);
  store.dispatch(MarkingsActions.selectSpaceSuccess('Yours', true));
  expect(store.getState().markings).toMatchObject({ changeCount: changeCount + 1, unlistedChange: 'recorded' });
});

// An empty array stands for a period without a summary, and null for one that hasn't come. The
// second request sets it back to null, and the failure leaves it so.
test('a summary without lines is empty, and what is no summary is a failure', async () => {
  const { ask, answers } = await open({ '/rrhh/presence/markingsummary': {} });
  const request = MarkingsActions.markingsSummaryRequest('2024-05-06', '2024-05-06');
  expect((await ask(request)).markings).toMatchObject({ summary: [], isSummaryServiceError: false });
  answers['/rrhh/presence/markingsummary'] = '<html>';
  expect((await ask(request)).markings).toMatchObject({ summary: null, isSummaryServiceError: true });
});

describe('the editor', () => {
  // One type on each of two pages, so a test that needs "Departure" also shows that the second
  // page was fetched.
  const types = [
    [{ codigo_tipo_marcaje: 1, nombre_tipo_marcaje: 'Arrival' }],
    [{ codigo_tipo_marcaje: 2, nombre_tipo_marcaje: 'Departure' }],
  ];
  const onPressSave = jest.fn();
  const onDraw = jest.fn();
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
  const pick = async (label: string, value: string) => {
    mockPick.mockResolvedValueOnce(value);
    await act(async () => void fireEvent.press(screen.getByLabelText(label)));
  };

  async function draw(marking?: object) {
    const { store, ask } = await open({
      [TYPES]: ({ queryParams }: { queryParams: { page: number } }) => ({
        items: types[queryParams.page],
        hasMore: queryParams.page === 0,
      }),
    });
    await ask(MarkingsActions.markingTypesRequest());
    // In Madrid it is 02:59:40, twenty seconds before the clocks go back from 03:00 to 02:00. The
    // fake clock starts after the types are loaded, so that loading runs on real timers.
    jest.useFakeTimers({ now: new Date('2024-10-27T00:59:40Z') });
    const drawn = () => (
      <Provider store={store}>
        <Profiler id="editor" onRender={onDraw}>
          <MarkingsEditDay marking={marking} onPressSave={onPressSave} />
        </Profiler>
      </Provider>
    );
    const { rerender } = render(drawn());
    await act(async () => {});
    // The draws of the start are left out of the count.
    onDraw.mockClear();
    // Changing `mockIsFocused` draws nothing by itself, so the caller gets a way to draw again.
    return () => rerender(drawn());
  }
  beforeEach(() => {
    mockIsFocused = true;
    onPressSave.mockClear();
  });
  // The next test loads its types before it sets up a fake clock, and needs real timers for that.
  afterEach(() => jest.useRealTimers());
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  test('follows the clocks of the person once a minute while it is on show, until a time is chosen', async () => {
    const drawAgain = await draw();
    screen.getByText('Sunday 27 October');
    screen.getByText('02:59');
    await press('Mark');
    // Without a chosen time the date is left undefined, though the editor shows one.
    expect(onPressSave).toHaveBeenLastCalledWith(undefined, 1);
    // Here the clocks are set back.
    wait(30);
    screen.getByText('02:00');
    // It is now 02:00:50, still the same minute, so the one draw at the turn of the minute must
    // remain the only one.
    wait(40);
    expect(onDraw).toHaveBeenCalledTimes(1);

    mockIsFocused = false;
    drawAgain();
    // Ten minutes pass out of sight and the shown time stands still; it catches up to 02:10 as
    // soon as the focus is back.
    wait(600);
    screen.getByText('02:00');
    mockIsFocused = true;
    drawAgain();
    screen.getByText('02:10');

    await pick('Select hour', '08:15');
    wait(120);
    await pick('Select date', '2024-10-26');
    await press('Mark');
    // The hour chosen first survives both the two minutes and the new date. On 26 October summer
    // time still holds, so 08:15 is 06:15 in UTC.
    expect(onPressSave).toHaveBeenLastCalledWith('2024-10-26T06:15:00Z', 1);
  });

  test('what was chosen stays over midnight for whoever is at it, and is gone in the morning', async () => {
    await draw();
    // Setting the time fires no timers, so one second is run after it: 22:54:39 becomes 22:54:40.
    const goOnAt = (time: string) => {
      jest.setSystemTime(new Date(time));
      wait(1);
    };
    goOnAt('2024-10-27T22:54:39Z');
    // Chosen at 23:54 local time. Seven minutes later, past midnight, it still means 23:45 of the
    // day before; by 07:58 it has lapsed and the date is undefined again.
    await pick('Select hour', '23:45');
    goOnAt('2024-10-27T23:01:39Z');
    await press('Mark');
    expect(onPressSave).toHaveBeenLastCalledWith('2024-10-27T22:45:00Z', 1);
    goOnAt('2024-10-28T06:58:39Z');
    await press('Mark');
    expect(onPressSave).toHaveBeenLastCalledWith(undefined, 1);
  });

  test('sends back the instant and the type of a marking as they came, unless they are changed', async () => {
    // The second 02:30 of that night, of a type that isn't there any more.
    const instant = '2024-10-27T01:30:20Z';
    // The type is sent back as the string '9' although it is in neither page of types.
    await draw({ fecha_marcaje: instant, codigo_tipo_marcaje: '9', editar_fecha: 'true', editar_tipo: 'true' });
    await press('Mark');
    expect(onPressSave).toHaveBeenLastCalledWith(instant, '9');
    // The seconds of the marking are kept: 04:05 becomes 03:05:20 in UTC.
    await pick('Select hour', '04:05');
    await press('Mark');
    expect(onPressSave).toHaveBeenLastCalledWith('2024-10-27T03:05:20Z', '9');
    // 02:30 occurs twice that night. Choosing it again must give back the marking's own instant,
    // not the one an hour earlier.
    await pick('Select hour', '02:30');
    await press('Mark');
    expect(onPressSave).toHaveBeenLastCalledWith(instant, '9');
  });

  test('offers nothing that the back end forbids', async () => {
    // `editar_fecha` is the boolean here, which doesn't open the date; the test above uses the
    // string 'true'. The type '2' finds its name although the list has it as a number.
    await draw({ fecha_marcaje: '2024-10-26T06:00:00Z', codigo_tipo_marcaje: '2', editar_fecha: true });
    screen.getByText('Departure');
    expect(screen.queryByLabelText('Select hour')).toBeNull();
    expect(screen.queryByLabelText('Select date')).toBeNull();
  });
});

test('twelve months end with the one of today', () => {
  // The newest month comes first. Starting from the 31st checks that February, which has no such
  // day, isn't skipped.
  const months = monthsUntil('2024-03-31');
  expect(months).toHaveLength(12);
  expect(months[1]).toEqual({ startDate: '2024-02-01', endDate: '2024-02-29' });
  expect(months.at(-1)).toEqual({ startDate: '2023-04-01', endDate: '2023-04-30' });
});

test.each([
  ['begins on a Monday', '2024-07-01', '2024-07-31', 5, '2024-07-01', '2024-07-29'],
  ['begins on a Sunday', '2024-12-01', '2024-12-31', 6, '2024-11-25', '2024-12-30'],
  ['has four whole weeks', '2021-02-01', '2021-02-15', 4, '2021-02-01', '2021-02-15'],
  ['today is a Sunday', '2024-09-01', '2024-09-08', 6, '2024-08-26', '2024-09-02'],
  ['lacks the day of today', '2021-02-01', '2021-03-31', 4, '2021-02-01', '2021-02-22'],
])('the weeks of a month that %s', (_case, startDate, today, count, first, chosen) => {
  const month = { startDate, endDate: '' };
  // For September 2024, which begins on a Sunday, six days of August come first. The 8th gives (7
  // + 6) / 7, rounded down to 1, which is the week of 2 September. In February 2021 the 31st gives
  // index 4 of four weeks, so the last week is taken.
  const weeks = weeksOf(month);
  expect([weeks.length, weeks[0]?.startDate, defaultWeek(month, today)?.startDate]).toEqual([count, first, chosen]);
});
