/*
 * Checks when the choice made on the roles screen reaches the user slice. Each case fills a fresh
 * store, renders the screen in a real navigator, presses buttons by their spoken labels and
 * unmounts; the stored extra roles are compared after that, because the screen hands its choice on
 * when it loses focus or goes away.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { createRootReducer } from '../../core/store/rootReducer';
import { provideStore } from '../../core/store/storeAccess';
import UserActions, { userSlice } from '../../core/user/userSlice';
import { RolesConfigScreen } from './RolesConfigScreen';

const Stack = createNativeStackNavigator();
/**
 * A throwaway store yields the initial user state, which the cases then extend with a role.
 */
const { user } = legacy_createStore(createRootReducer([userSlice])).getState();

// The expected order is that of the profiles in the mapping, not that of the presses: Alumni is
// pressed first but comes second. A case without chosen expects null, the untouched initial value.
test.each([
  {
    name: 'is handed on when the person leaves',
    presses: [/^Add.*Alumni/, /^Add.*Applicant/],
    chosen: ['ASPIRANTS', 'ALUMNI'],
  },
  { name: 'is left alone when nothing has changed in the end', presses: [/^Add.*Alumni/, /^Remove.*Alumni/] },
  { name: 'goes with a session that has ended', presses: [/^Add.*Alumni/], signsOut: true },
])('the choice of profiles $name', ({ presses, chosen = null, signsOut }) => {
  // There is no middleware, so the reducers alone answer the actions.
  const store = legacy_createStore(createRootReducer([userSlice, configSlice]));
  provideStore(store);
  store.dispatch(UserActions.userSuccess({ ...user, roles: ['STUDENT'] }));
  store.dispatch(ConfigActions.appConfigSuccess({ login: { extraPublicAccess: { alumni: {}, aspirants: {} } } }));
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="screen" component={RolesConfigScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  for (const label of presses) fireEvent.press(screen.getByLabelText(label));
  // The session has to end before the unmount, since the screen looks at isLoggedIn while it is
  // being left.
  if (signsOut) act(() => void store.dispatch(UserActions.logoutSuccess()));
  unmount();
  expect(store.getState().user.activeExtraRoles).toEqual(chosen);
});
