/*
 * Checks what a press on the sign-in button of UserPassLoginScreen leads to for each state of the
 * connection. The real reducers run in a store that also records each action, so the test can
 * count the requests while the screen sees the state change as it would in the app. The error
 * sheet is replaced by mocks.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import type { Action } from '../../core/store/action';
import { createRootReducer } from '../../core/store/rootReducer';
import { UserTypes, userSlice } from '../../core/user/userSlice';
import { loginInformationSlice } from '../loginInformation/loginInformationSlice';
import { UserPassLoginScreen } from './UserPassLoginScreen';

// The factory fetches ScrollView itself, since Jest lifts these mocks above the imports and they
// can't use imported names.
jest.mock('react-native-keyboard-controller', () => ({
  KeyboardAwareScrollView: jest.requireActual('react-native').ScrollView,
}));
jest.mock('../../ui/screens/ScreenPattern', () => ({ ScreenPattern: () => null }));

const Stack = createNativeStackNavigator();

// The last column is the number of sign-in requests expected. An unknown connection (null) has to
// count as a connection; only false holds the request back.
test.each<[string, boolean | null, number]>([
  ['with a connection', true, 1],
  ['while the phone can’t tell whether it has one', null, 1],
  ['without a connection', false, 0],
])('sign-in %s', (_name, isConnected, requests) => {
  const sent: Action[] = [];
  const reducer = createRootReducer([configSlice, userSlice, loginInformationSlice]);
  const store = legacy_createStore((state: ReturnType<typeof reducer> | undefined, action: Action) => {
    // Recorded before the reducer runs, whatever the action does to the state.
    sent.push(action);
    return reducer(state, action);
  });
  const sheet = { open: jest.fn(), close: jest.fn(), updateProps: jest.fn(), goBack: () => false };
  // The sheet and the connection have to be in the store before the first render.
  store.dispatch(ConfigActions.setModalRef({ current: sheet }));
  store.dispatch(ConfigActions.setInternetConnection(isConnected));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="form" component={UserPassLoginScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

  fireEvent.press(screen.getByText('LOGIN'));
  // The second press finds loading set by the first request, so the count must stay at 1.
  if (requests) fireEvent.press(screen.getByText('LOGIN')); // while the first is on its way
  expect(sent.filter(({ type }) => type === UserTypes.SIGN_IN_REQUEST)).toHaveLength(requests);
  // Either a request or the sheet: 1 request means 0 openings, 0 requests mean 1.
  expect(sheet.open).toHaveBeenCalledTimes(1 - requests);
});
