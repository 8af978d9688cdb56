/*
 * Renders the signed-in navigator on a small store and checks the name of the screen that it opens
 * on. The rows show which wish wins: pending terms come before `initialArea`, that before
 * `sdkPath`, that before the stored initial screen, and HOME is left when nothing is set.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../core/config/configSlice';
import { webviewSlice } from '../core/menu/webviewSlice';
import { createRootReducer } from '../core/store/rootReducer';
import { userSlice } from '../core/user/userSlice';
import TermsAndConditionsActions, { termsAndConditionsSlice } from '../signin/terms/termsAndConditionsSlice';
import { AppNavigation } from './AppNavigation';

jest.mock('./frameFeatures', () => ({ frameFeatures: [] }));
// Jest lifts this call above the imports and lets its factory use only outside names that begin
// with "mock", in either case. As a function declaration, `MockScreen` is there from the start.
jest.mock('./screenOf', () => ({ screenOf: () => MockScreen }));
jest.mock('../platform/links', () => ({}));
jest.mock('../platform/push', () => ({}));
function MockScreen() {
  return <Text testID="screen">{useRoute().name}</Text>;
}

// CAMPUS_CONFIG as `sdkPath` opens no screen of its own here, so the stored MENU stays first.
test.each([
  { first: 'HOME' },
  { initialScreen: 'MENU', first: 'MENU' },
  { sdkPath: 'NOTIFICATIONS', initialScreen: 'MENU', first: 'NOTIFICATIONS' },
  { sdkPath: 'CAMPUS_CONFIG', initialScreen: 'MENU', first: 'MENU' },
  { initialArea: 'MENU_DETAIL', sdkPath: 'NOTIFICATIONS', initialScreen: 'MENU', first: 'MENU_DETAIL' },
  { hasPendingTerms: true, initialArea: 'MENU_DETAIL', first: 'TERMS' },
])('the app opens on $first', async ({ hasPendingTerms, initialScreen, first, ...host }) => {
  const store = legacy_createStore(createRootReducer([userSlice, configSlice, webviewSlice, termsAndConditionsSlice]));
  if (initialScreen) store.dispatch(ConfigActions.setInitialScreen(initialScreen));
  // This has to come before the render: AppNavigation picks its first route once, in `useState`,
  // and a later change wouldn't move it.
  if (hasPendingTerms) store.dispatch(TermsAndConditionsActions.pendingTermsSuccess(false, {}));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <AppNavigation {...host} />
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByTestId('screen')).toHaveTextContent(first);
});
