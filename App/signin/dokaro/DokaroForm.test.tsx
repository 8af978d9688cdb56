import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import type { Action } from '../../core/store/action';
import { changeAnswers } from '../../core/store/changes';
import { createRootReducer } from '../../core/store/rootReducer';
import { currentState, provideStore } from '../../core/store/storeAccess';
import UserActions, { UserTypes, userSlice } from '../../core/user/userSlice';
import { ChangePasswordDKScreen } from './ChangePasswordDKScreen';
import { DKRegisterUserScreen } from './DKRegisterUserScreen';

jest.mock('react-native-keyboard-controller', () => ({
  KeyboardAwareScrollView: jest.requireActual('react-native').ScrollView,
}));

jest.mock('../../ui/screens/ScreenPattern', () => ({ ScreenPattern: () => null }));

const Stack = createNativeStackNavigator<ParamListBase>();

function open(Screen: ComponentType, params?: object) {
  const sent: Action[] = [];
  const reducer = createRootReducer([configSlice, userSlice]);
  const store = legacy_createStore(
    (state: Parameters<typeof reducer>[0], action: Action) => {
      sent.push(action);
      return reducer(state, action);
    },
    applyMiddleware(changeAnswers([])),
  );
  provideStore(store);
  const sheet = { open: jest.fn(), close: jest.fn(), updateProps: jest.fn(), goBack: () => false };
  store.dispatch(ConfigActions.setModalRef({ current: sheet }));
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="form" component={Screen} initialParams={params} />
          <Stack.Screen name="other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    sheet,
    answer: (action: Action) => act(() => void store.dispatch(action)),
    requests: (type: string) => sent.filter((action) => action.type === type),
    leave: () => act(() => navigation.navigate('other')),
  };
}

const type = (texts: Record<string, string>) => {
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);
};
const texts = (...labels: string[]) =>
  labels.map((label) => screen.getByLabelText(label, { includeHiddenElements: true }).props.value);

test('a password is changed once both new ones are alike, and doesn’t stay on the screen', () => {
  const fields = ['Current password', 'New password', 'Repeat new password'];
  const { sheet, answer, requests, leave } = open(ChangePasswordDKScreen);
  answer(ConfigActions.appConfigSuccess({}));
  const save = () => fireEvent.press(screen.getByText('Save'));

  type({ 'Current password': 'Old-12345', 'New password': 'New-12345', 'Repeat new password': 'New-1234' });
  save();
  expect(screen.getByText('Passwords do not match')).toBeTruthy();
  expect(requests(UserTypes.CHANGE_PASSWORD_REQUEST)).toEqual([]);

  type({ 'Repeat new password': 'New-12345' });
  save();
  save(); // while the first is on its way
  expect(screen.queryByText('Passwords do not match')).toBeNull();
  expect(requests(UserTypes.CHANGE_PASSWORD_REQUEST)).toEqual([
    UserActions.changePasswordRequest('Old-12345', 'New-12345'),
  ]);

  // The same reason twice, then none: the person is told each time and can correct what they typed.
  for (const reason of ['Wrong password', 'Wrong password', undefined]) {
    answer(UserActions.changePasswordFailure(reason));
    expect(screen.getByText(reason ?? 'There was an error')).toBeTruthy();
    expect(texts(...fields)).toEqual(['Old-12345', 'New-12345', 'New-12345']);
    save();
  }
  expect(sheet.open).not.toHaveBeenCalled();

  answer(UserActions.changePasswordSuccess());
  expect(sheet.open).toHaveBeenCalledTimes(1);
  expect(texts(...fields)).toEqual(['', '', '']);

  type({ 'Current password': 'New-12345' });
  leave();
  expect(texts(...fields)).toEqual(['', '', '']);
});

test('only whoever has asked for a new password learns how it ended', () => {
  const { sheet, answer } = open(ChangePasswordDKScreen);
  answer(ConfigActions.appConfigSuccess({}));
  const enter = (username: string) => answer(UserActions.userSuccess({ ...currentState().user, username }));
  for (const [next, times] of [
    ['otto', 0],
    ['vera', 1],
  ] as const) {
    enter('vera');
    fireEvent.press(screen.getByText('Save'));
    enter(next);
    answer(UserActions.changePasswordSuccess());
    expect(sheet.open).toHaveBeenCalledTimes(times);
  }
});

test('a registration waits for the configuration and shows each reason where it belongs', () => {
  const codeInfo = {
    nombre: 'Berta',
    primer_apellido: 'Quiroga',
    segundo_apellido: null,
    email: 'berta@correo.example',
    editable: 'on',
  };
  const { answer, requests } = open(DKRegisterUserScreen, { codeInfo, code: 'A-1' });

  type({ Name: 'Berta Luisa ', Password: 'short ', 'Confirm Password': 'short ' });
  fireEvent.press(screen.getByText('Register'));
  expect(requests(UserTypes.REGISTER_DK_USER_REQUEST)).toEqual([]);
  answer(ConfigActions.appConfigSuccess({}));
  expect(requests(UserTypes.REGISTER_DK_USER_REQUEST)).toEqual([
    UserActions.registerDkUserRequest(
      'Berta Luisa',
      'Quiroga',
      undefined,
      'short ',
      'berta@correo.example',
      undefined,
      'A-1',
    ),
  ]);

  answer(UserActions.registerDkUserFailure({ password: ['Too short'], email: ['Already registered'] }));
  expect(screen.getByLabelText('Password').props['aria-invalid']).toBe(true);
  expect(screen.getByLabelText('Name').props['aria-invalid']).toBe(false);
  expect(screen.getByText('Too short')).toBeTruthy();
  expect(screen.getByText('Already registered')).toBeTruthy();
  expect(texts('Name', 'Password')).toEqual(['Berta Luisa ', 'short ']);

  type({ Password: 'Longer-12345' });
  fireEvent.press(screen.getByText('Register'));
  expect(screen.getByText('Passwords do not match')).toBeTruthy();
  expect(screen.queryByText('Too short')).toBeNull();
});
