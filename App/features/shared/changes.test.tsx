/*
 * Tests how a change travels from a press to its outcome: `useChange` or `sendChange` sends a
 * request, `changeWith` runs the call, and the answer comes back as a message and as callbacks.
 * Small screens stand for forms, and the tests decide what `/polls` answers and when. Most of the
 * cases turn on timing: presses while a call is running, answers that arrive after the screen has
 * been left, and changes that wait for one another.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { call } from 'typed-redux-saga';
import { API } from '../../core/api/API';
import { Refusal } from '../../core/api/failure';
import ConfigActions from '../../core/config/configSlice';
import type { Action } from '../../core/store/action';
import { every } from '../../core/store/bindings';
import { sendChange } from '../../core/store/changes';
import { rootTouches } from '../../platform/rootTouches';
import { leaveSpot, tellKeyPress } from '../../platform/touches';
import { openFeatures } from '../../testing/openFeatures';
import { CounterBox } from '../../ui/fields/CounterBox';
import { ToggleSwitch } from '../../ui/fields/ToggleSwitch';
import { useChange } from '../../ui/hooks/useChange';
import { ToastPlace } from '../../ui/messages/ToastPlace';
import { changeWith } from './changeWith';

const Stack = createNativeStackNavigator<ParamListBase>();
/**
 * With fixed measures the provider renders its children at once, instead of waiting for a native
 * layout event that doesn't come in a test.
 */
const screenMetrics = {
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};
/**
 * Shared by the screens and the tests, so calls add up until a mock is cleared.
 */
const onSuccess = jest.fn();
const onDoubt = jest.fn();
const onEnd = jest.fn();

function Poll() {
  const poll = useChange({ success: 'Saved!', failure: 'Answer every question', onSuccess });
  // The text can still be pressed while it says "Saving", which lets a test try to send the same
  // change twice.
  return <Text onPress={() => poll.send({ type: 'SAVE_REQUEST' })}>{poll.isRunning ? 'Saving' : 'Save'}</Text>;
}

/** The hours of one day, as one types them. */
const hours = (day: string, count: number) => ({ type: 'SAVE_REQUEST', day, count });

function TimeSheet() {
  // One hook sends both days. The second argument names the change, and `isRunning` holds as long
  // as either is on its way.
  const day = useChange({ success: 'Saved!' });
  return (
    <>
      <Text onPress={() => day.send(hours('Monday', 7), 'Monday')}>Save Monday</Text>
      <Text onPress={() => day.send(hours('Tuesday', 8), 'Tuesday')}>Save Tuesday</Text>
      {day.isRunning && <Text>Saving</Text>}
    </>
  );
}

/** Says nothing after a success: its list shows it. */
function Clock() {
  // Clock in and Correct Monday send equal requests through the same hook and differ only in the
  // name, so a test can tell whether outcomes are kept apart by it.
  const marking = useChange({ onEnd });
  const correction = useChange({ onEnd });
  return (
    <>
      <Text onPress={() => marking.send({ type: 'SAVE_REQUEST' })}>Clock in</Text>
      <Text onPress={() => marking.send({ type: 'SAVE_REQUEST' }, 'Monday')}>Correct Monday</Text>
      <Text onPress={() => correction.send(hours('Tuesday', 8))}>Correct Tuesday</Text>
      <CounterBox label="Hours" />
      <ToggleSwitch accessibilityLabel="Present" />
    </>
  );
}

/** One day of the time sheet: also what another screen saves of it counts. */
function Monday() {
  // The request to watch has no `count`, yet it has to match one that is sent with 7 hours: the
  // fields given here are enough.
  const { isRunning } = useChange({ requests: [{ type: 'SAVE_REQUEST', day: 'Monday' }], onSuccess, onDoubt });
  return <Text>{isRunning ? 'Saving Monday' : 'Hours of Monday'}</Text>;
}

const savePoll = (request: Action) =>
  changeWith(
    (error) => ({ type: 'SAVE_FAILURE', error }),
    function* () {
      // The whole request is the body, so `calls` later shows exactly which changes were sent.
      const { data } = yield* call(API.post<{ success?: boolean; message?: string }>, '/polls', { body: request });
      // An answer without success counts as a refusal even when the call itself went well. Its
      // message, if it has one, reaches `SAVE_FAILURE` as the words.
      if (!data.success) throw new Refusal(data);
      return { type: 'SAVE_SUCCESS', message: data.message };
    },
  );
/**
 * Builds the error of a failed call, with the body as JSON text as it would come over the network.
 */
const refusedWith = (body: unknown, statusCode = 400, headers = {}) =>
  Object.assign(new Error('Unknown error'), { response: { statusCode, headers, body: JSON.stringify(body) } });

/** Gives what answers the call that waits. */
function answerLater(answers: Record<string, unknown>) {
  // Does nothing until a call is waiting, so a test has to let the request go out before it
  // answers.
  let answer: (data: object) => void = () => undefined;
  answers['/polls'] = () =>
    new Promise((resolve) => {
      // Each new call puts its own resolver here, so answers go to the latest call.
      answer = resolve;
    });
  // Looks up `answer` when it is used. Returning the variable itself would hand out the empty
  // function from the start.
  return (data: object) => answer(data);
}

// The mocks and the touch module outlive a single test, so they are put back before the next one.
beforeEach(() => {
  onSuccess.mockClear();
  leaveSpot();
});

async function open() {
  const feature = { slices: [], bindings: [every('SAVE_REQUEST', savePoll)] };
  const { store, answers, calls } = await openFeatures([feature]);
  const navigation = createNavigationContainerRef<ParamListBase>();
  // `rootTouches` wraps the navigator to see the touches of every screen in it. The place for
  // toasts stands outside, so a message isn't lost with the screen that caused it.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <View {...rootTouches}>
          <Stack.Navigator>
            <Stack.Screen name="poll" component={Poll} />
            <Stack.Screen name="other">{() => null}</Stack.Screen>
            <Stack.Screen name="otherPoll" component={Poll} />
            <Stack.Screen name="timeSheet" component={TimeSheet} />
            <Stack.Screen name="clock" component={Clock} />
            <Stack.Screen name="monday" component={Monday} />
          </Stack.Navigator>
        </View>
      </NavigationContainer>
      <SafeAreaProvider initialMetrics={screenMetrics}>
        <ToastPlace />
      </SafeAreaProvider>
    </Provider>,
  );
  // A timeout of zero lets pending promises and workflows run first. Under fake timers it would
  // hang, hence the `pass` of the tests that use them.
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  return { store, answers, calls, navigation, settle };
}

// The back end's words are shown when it turned the change down itself. Texts from a broken
// server, the gateway or a page in between aren't meant for people, so the form's own text takes
// their place.
test.each([
  [
    'what the back end lists first',
    refusedWith({ errors: [null, { title: 'The poll is closed' }] }),
    'The poll is closed',
  ],
  ['its message', { success: false, message: 'Too late' }, 'Too late'],
  ['the own text when it says nothing', { success: false }, 'Answer every question'],
  [
    'the own text when a server has broken down',
    refusedWith({ message: 'Internal server error' }, 500),
    'Answer every question',
  ],
  [
    'the own text when the gateway refuses the call',
    refusedWith({ message: 'Missing Authentication Token' }, 403, { 'x-amzn-errortype': 'ForbiddenException' }),
    'Answer every question',
  ],
  ['the own text for the page of a server on the way', refusedWith('<html>'), 'Answer every question'],
])('a failure says %s', async (_what, answer, said) => {
  const { answers, settle } = await open();
  answers['/polls'] = answer;
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(screen.getByText(said)).toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('without a connection the failure says so, also when both the connection and the form are gone by then', async () => {
  const { store, answers, navigation, settle } = await open();
  // The answer is held back so that both the form and the connection can go first. It brings no
  // words, and still the message has to be about the connection and not "Answer every question".
  const answer = answerLater(answers);
  act(() => navigation.navigate('otherPoll'));
  fireEvent.press(screen.getByText('Save'));
  act(() => navigation.goBack());
  act(() => void store.dispatch(ConfigActions.setInternetConnection(false)));
  answer({ success: false });
  await settle();
  expect(screen.getByText('Disconnected from internet')).toBeTruthy();
});

test('a success without words takes away the failure of the try before, and of nothing else', async () => {
  const { answers, navigation, settle } = await open();
  act(() => navigation.navigate('clock'));
  answers['/polls'] = { success: false, message: 'Too late' };
  fireEvent.press(screen.getByText('Clock in'));
  await settle();
  answers['/polls'] = { success: true };
  fireEvent.press(screen.getByText('Correct Monday'));
  await settle();
  // Correct Monday went out under another name, so its success leaves this failure standing; only
  // a successful Clock in takes it away.
  expect(screen.getByText('Too late')).toBeTruthy();
  fireEvent.press(screen.getByText('Clock in'));
  await settle();
  expect(screen.queryByText('Too late')).toBeNull();
});

/**
 * Only `pageX` varies. In the cases below 20 still counts as the spot of a touch at 0, and 100 as
 * elsewhere.
 */
const touch = (pageX: number, event = 'touchStart') =>
  fireEvent(screen.getByText('Clock in'), event, { nativeEvent: { pageX, pageY: 0 } });
/**
 * Comes back to 0 at the end, so the case differs from a plain repeated press only by the control
 * used in between.
 */
const pressBeside = (label: RegExp) => () => {
  touch(20);
  fireEvent.press(screen.getByLabelText(label));
  touch(0);
};
const type = () => fireEvent(screen.getByText('Clock in'), 'changeCapture');
const [saved, refused] = [{ success: true }, { success: false, message: 'Too late' }];
// The columns are the name, the milliseconds until the answer, the outcome, the milliseconds from
// there to the next press, the press, and the calls expected in all. After a success, 800 ms on
// the same spot is too soon and gives 1 call, while 1000 ms gives 2.
test.each([
  ['on the same spot', 1500, saved, 800, () => touch(20), 1],
  ['there, so quickly that it is a double one', 50, saved, 100, () => touch(0), 1],
  ['there by a key that is held down', 50, saved, 5000, () => tellKeyPress(true), 1],
  ['there a second later', 1500, saved, 1000, () => touch(0), 2],
  ['there after a refusal', 1500, refused, 100, () => touch(0), 2],
  ['elsewhere', 50, saved, 0, () => touch(100), 2],
  ['by a screen reader, which tells of no touch', 1500, saved, 100, () => undefined, 2],
  [
    'on the same spot after typing',
    1500,
    saved,
    100,
    () => {
      type();
      touch(0);
    },
    2,
  ],
  ['on the same spot after counting up right beside it', 1500, saved, 100, pressBeside(/Hours \+/), 2],
  ['on the same spot after a switch was turned right beside it', 1500, saved, 100, pressBeside(/Present/), 2],
  [
    'on the same spot after scrolling',
    1500,
    saved,
    100,
    () => {
      touch(0);
      // The finger is lifted 100 away from where it came down, which makes it a scroll; what lies
      // under the same spot may have changed since.
      touch(100, 'touchEnd');
      touch(0);
    },
    2,
  ],
])('after a change, one pressed %s', async (_what, answered, outcome, later, press, sent) => {
  const { answers, calls, navigation } = await open();
  // Switched on only after `open`, which relies on real time. From here on, time moves just by
  // `pass`, which also lets promises settle.
  jest.useFakeTimers();
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  act(() => navigation.navigate('clock'));
  const answer = answerLater(answers);
  touch(0);
  fireEvent.press(screen.getByText('Clock in'));
  await pass(answered);
  answer(outcome);
  await pass(later);
  // Drops what the first press reported, so that the check at the end sees the later presses
  // alone.
  onEnd.mockClear();
  press();
  // A different request from the first one: if it isn't sent, the reason is where and when it was
  // pressed, not that it repeats a change.
  fireEvent.press(screen.getByText('Correct Tuesday'));
  await pass(0);
  expect(calls).toHaveLength(sent);
  // What isn't sent stays a draft, unless the first press has stored it.
  if (sent === 1) {
    fireEvent.press(screen.getByText('Clock in'));
    // False is for the correction that was held back, true for Clock in, whose change the first
    // press had already stored. Neither adds a call.
    expect(onEnd.mock.calls).toEqual([[false], [true]]);
  }
  // The other tests wait with `settle`, which needs real timers.
  jest.useRealTimers();
});

test('a failure can be read beside a sheet that opens, and a success makes room for it', async () => {
  const { store, answers, settle } = await open();
  const save = async (answer: unknown) => {
    act(() => void store.dispatch(ConfigActions.setIsOpenModal(false)));
    answers['/polls'] = answer;
    fireEvent.press(screen.getByText('Save'));
    await settle();
    // The sheet opens after the outcome is known, so it meets a message that is already on the
    // screen.
    act(() => void store.dispatch(ConfigActions.setIsOpenModal(true)));
  };
  await save({ success: false, message: 'Too late' });
  expect(screen.getByText('Too late')).toBeTruthy();
  await save({ success: true });
  expect(screen.queryByText('Saved!')).toBeNull();
});

test('a change is sent once, told on the screen in front, and acted on when the person comes back', async () => {
  const { answers, calls, navigation, settle } = await open();
  const answer = answerLater(answers);
  fireEvent.press(screen.getByText('Save'));
  // Pressed while the first call is still running; it must not lead to a second one.
  fireEvent.press(screen.getByText('Saving'));
  await settle();
  act(() => navigation.navigate('other'));
  answer({ success: true });
  await settle();
  expect(calls).toHaveLength(1);
  expect(screen.getByText('Saved!')).toBeTruthy();
  // The message doesn't wait for the form, but the callback does: it runs once its screen is in
  // front again.
  expect(onSuccess).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('the same change from another screen is sent once, and both go on when it has succeeded', async () => {
  const { answers, calls, navigation, settle } = await open();
  const answer = answerLater(answers);
  fireEvent.press(screen.getByText('Save'));
  act(() => navigation.navigate('otherPoll'));
  // The first form stays mounted beneath this one, so two hooks now follow one request. The count
  // of `onSuccess` goes to 1 for the form in front and to 2 when the other one returns.
  fireEvent.press(screen.getByText('Save'));
  await settle();
  answer({ success: true });
  await settle();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  act(() => navigation.goBack());
  expect(onSuccess).toHaveBeenCalledTimes(2);
  expect(calls).toHaveLength(1);
});

test('a screen that opens meanwhile knows what is sent about its own thing, and goes on when it has succeeded', async () => {
  const { store, answers, navigation, settle } = await open();
  const answer = answerLater(answers);
  // Sends without any screen, as if the change came from somewhere else in the app.
  const send = (day: string) => act(() => sendChange(store.dispatch, hours(day, 7), () => undefined));
  send('Monday');
  act(() => navigation.navigate('monday'));
  send('Tuesday');
  expect(screen.getByText('Saving Monday')).toBeTruthy();
  await settle();
  // Answers Monday. Tuesday has been waiting its turn, and the `settle` that follows lets its call
  // go out, so the next answer is for Tuesday.
  answer({ success: true });
  await settle();
  expect(screen.getByText('Hours of Monday')).toBeTruthy();
  answer({ success: true });
  await settle();
  // Tuesday's success isn't counted, because the screen watches Monday only.
  expect(onSuccess).toHaveBeenCalledTimes(1);
  // With words the change was surely turned down, so there is no doubt. Without them it may have
  // been stored, and `onDoubt` is called. The check at the start of the second round shows that
  // the first refusal didn't call it.
  for (const refusal of [{ message: 'Too late' }, {}]) {
    expect(onDoubt).not.toHaveBeenCalled();
    send('Monday');
    await settle();
    answer({ success: false, ...refusal });
    await settle();
  }
  expect(onDoubt).toHaveBeenCalledTimes(1);
});

const [seven, eight] = [hours('Monday', 7), hours('Monday', 8)];
const tuesday = hours('Tuesday', 7);
// A press is compared with the latest change under the same name. Going from 7 to 8 and back to 7
// makes three calls, while Tuesday in between doesn't make Monday's 7 new again.
test.each([
  ['pressed twice', [seven, seven], [seven]],
  ['changed and changed back', [seven, eight, seven], [seven, eight, seven]],
  ['pressed again after another one', [seven, tuesday, seven], [seven, tuesday]],
])('what is %s is sent as often as it makes a difference, one after the other', async (_what, pressed, sent) => {
  const { store, answers, calls, settle } = await open();
  let running = 0;
  answers['/polls'] = async () => {
    running += 1;
    // Gives a second call the chance to overlap; if one did, `running` would be 2.
    await Promise.resolve();
    expect(running).toBe(1);
    running -= 1;
    // When seven is pressed twice there is a single call and it fails, yet the second press, made
    // while the first was running, isn't sent.
    return { success: calls.length > 1 };
  };
  for (const request of pressed) sendChange(store.dispatch, request, () => undefined, request.day);
  await settle();
  expect(calls.map(({ body }) => body)).toEqual(sent);
});

test('a change that waited is sent after a refusal, and each outcome has its name and the time to be read', async () => {
  const { answers, navigation } = await open();
  jest.useFakeTimers();
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  act(() => navigation.navigate('timeSheet'));
  answers['/polls'] = ({ body }: { body: { day: string } }) =>
    body.day === 'Monday' ? { success: false, message: 'Too late' } : { success: true };
  fireEvent.press(screen.getByText('Save Monday'));
  fireEvent.press(screen.getByText('Save Tuesday'));
  expect(screen.getByText('Saving')).toBeTruthy();
  await pass(100);
  // Both calls have ended after 100 ms, but only Monday's outcome is on the screen. Tuesday's
  // follows when Monday's has had its time.
  expect(screen.queryByText('Saving')).toBeNull();
  expect([screen.getByText('Monday'), screen.getByText('Too late')]).toHaveLength(2);
  await pass(2500);
  expect([screen.getByText('Tuesday'), screen.getByText('Saved!')]).toHaveLength(2);
  jest.useRealTimers();
});

test('what waits when the person signs out is not sent', async () => {
  const { store, answers, calls, settle } = await open();
  answers['/polls'] = { success: true };
  sendChange(store.dispatch, seven, () => undefined, 'Monday');
  sendChange(store.dispatch, tuesday, () => undefined, 'Tuesday');
  // Monday's call is already on its way and can't be taken back. Tuesday is still waiting behind
  // it, and signing out drops it.
  store.dispatch({ type: 'LOGOUT_SUCCESS' });
  await settle();
  expect(calls.map(({ body }) => body)).toEqual([seven]);
});
