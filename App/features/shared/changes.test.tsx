import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { call } from 'typed-redux-saga';
import { API } from '../../core/api/API';
import { Refusal } from '../../core/api/failure';
import ConfigActions from '../../core/config/configSlice';
import { latest } from '../../core/store/bindings';
import { openFeatures } from '../../core/store/openFeatures';
import { useChange } from '../../ui/hooks/useChange';
import { ToastPlace } from '../../ui/messages/ToastPlace';
import { changeWith } from './changeWith';

const Stack = createNativeStackNavigator<ParamListBase>();
const screenMetrics = {
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};
const onSuccess = jest.fn();

function Poll() {
  const poll = useChange({ success: 'Saved!', failure: 'Answer every question', onSuccess });
  return <Text onPress={() => poll.send({ type: 'SAVE_REQUEST' })}>{poll.isRunning ? 'Saving' : 'Save'}</Text>;
}

const savePoll = () =>
  changeWith(
    (error) => ({ type: 'SAVE_FAILURE', error }),
    function* () {
      const { data } = yield* call(API.post<{ success?: boolean; message?: string }>, '/polls', {});
      if (!data.success) throw new Refusal(data);
      return { type: 'SAVE_SUCCESS', message: data.message };
    },
  );
const refusedWith = (body: unknown, statusCode = 400) =>
  Object.assign(new Error('Unknown error'), { response: { statusCode, body: JSON.stringify(body) } });

beforeEach(() => onSuccess.mockClear());

async function open() {
  const feature = { slices: [], bindings: [latest('SAVE_REQUEST', savePoll)] };
  const { store, answers, calls } = await openFeatures([feature]);
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="poll" component={Poll} />
          <Stack.Screen name="other">{() => null}</Stack.Screen>
          <Stack.Screen name="otherPoll" component={Poll} />
        </Stack.Navigator>
      </NavigationContainer>
      <SafeAreaProvider initialMetrics={screenMetrics}>
        <ToastPlace />
      </SafeAreaProvider>
    </Provider>,
  );
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  return { store, answers, calls, navigation, settle };
}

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
  ['the own text for the page of a server on the way', refusedWith('<html>'), 'Answer every question'],
])('a failure says %s', async (_what, answer, said) => {
  const { answers, settle } = await open();
  answers['/polls'] = answer;
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(screen.getByText(said)).toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('without a connection the failure says so', async () => {
  const { store, settle } = await open();
  act(() => void store.dispatch(ConfigActions.setInternetConnection(false)));
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(screen.getByText('Disconnected from internet')).toBeTruthy();
});

test('a change is sent once, told on the screen in front, and acted on when the person comes back', async () => {
  const { answers, calls, navigation, settle } = await open();
  let answer: (data: object) => void = () => undefined;
  answers['/polls'] = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByText('Saving'));
  await settle();
  act(() => navigation.navigate('other'));
  answer({ success: true });
  await settle();
  expect(calls).toHaveLength(1);
  expect(screen.getByText('Saved!')).toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('what is not sent, because the change of another screen is on its way, is told as a failure', async () => {
  const { answers, calls, navigation, settle } = await open();
  answers['/polls'] = () => new Promise(() => undefined);
  fireEvent.press(screen.getByText('Save'));
  act(() => navigation.navigate('otherPoll'));
  fireEvent.press(screen.getByText('Save'));
  await settle();
  expect(calls).toHaveLength(1);
  expect(screen.getByText('Answer every question')).toBeTruthy();
});
