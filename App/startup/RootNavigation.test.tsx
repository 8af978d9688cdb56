/*
 * Checks when RootNavigation lets go of the launch picture: either the navigators are ready, or
 * the wait for the configuration has lasted too long. Both tests run the real reducers and
 * navigators, while the screens, push messages, splash and login check are mocks. The first test
 * holds back the launch link by hand, the second moves a fake clock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { configSlice } from '../core/config/configSlice';
import { webviewSlice } from '../core/menu/webviewSlice';
import { createRootReducer } from '../core/store/rootReducer';
import { provideStore } from '../core/store/storeAccess';
import { userSlice } from '../core/user/userSlice';
import { onNotificationPressed } from '../platform/push';
import { hideSplash } from '../platform/splash';
import { termsAndConditionsSlice } from '../signin/terms/termsAndConditionsSlice';
import { openOutside } from '../ui/openOutside';
import { loadTabs } from './NavigatorComponent';
import { RootNavigation } from './RootNavigation';

jest.mock('../core/api/authPlatform', () => ({ useSamlEvents: jest.fn() }));
jest.mock('../core/theme/loadFonts', () => ({ useFontsReady: () => true }));
jest.mock('../navigation/frameFeatures', () => ({ frameFeatures: [] }));
jest.mock('../navigation/screenOf', () => ({ screenOf: () => MockScreen, preloadScreen: jest.fn() }));
jest.mock('../platform/push', () => ({
  onForegroundMessage: jest.fn(),
  onNotificationPressed: jest.fn(),
  requestPermission: async () => true,
  setBadge: async () => undefined,
}));
jest.mock('../platform/splash', () => ({ hideSplash: jest.fn() }));
jest.mock('../ui/hooks/useAfterPaint', () => ({ useAfterPaint: () => false }));
jest.mock('../ui/openOutside', () => ({ openOutside: jest.fn() }));
jest.mock('./loginCheck', () => ({ areaScreen: jest.fn(), isObsoleVersion: jest.fn(), loginCheck: jest.fn() }));
/**
 * Stands for each screen that screenOf is asked for, so finding its text means that a navigator
 * has rendered.
 */
const MockScreen = () => <Text>screen</Text>;

// Compiling the tabs takes longer than a test may.
loadTabs();

afterEach(() => {
  jest.useRealTimers();
  // The mock is shared by the tests; calls kept from the first would fail the second one's check
  // that the picture is still there.
  jest.mocked(hideSplash).mockClear();
});

test('a phone keeps its launch picture until the link that launched the app is known, and opens a pressed message once', async () => {
  // The promise runs its executor at once, so answer becomes the real resolve as soon as
  // getInitialURL is mocked.
  let answer: (link: string | null) => void = () => undefined;
  jest.spyOn(Linking, 'getInitialURL').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  // Delivers a pressed message in the very moment of subscribing, as if it had been waiting since
  // launch.
  jest.mocked(onNotificationPressed).mockImplementationOnce((listener) => {
    listener({ data: { url: 'https://montealba.example' } });
    return () => undefined;
  });
  const reducer = createRootReducer([userSlice, configSlice, webviewSlice, termsAndConditionsSlice]);
  // An action that no slice knows makes the reducer return its initial state, which the store
  // below then overrides field by field.
  const initial = reducer(undefined, { type: 'START' });
  const store = legacy_createStore(reducer, {
    ...initial,
    config: { ...initial.config, appConfig: {} },
    user: { ...initial.user, isLoggedIn: true, userChecked: true, onboardingCompleted: true },
    termsAndConditions: { ...initial.termsAndConditions, termsChecked: true, termsAccepted: true },
    webview: { ...initial.webview, webviewScreensFlat: [] },
  });
  // Code that reads the state outside React, such as currentState, needs the store here as well as
  // in the Provider.
  provideStore(store);
  render(
    <Provider store={store}>
      <RootNavigation initialParams={{}} />
    </Provider>,
  );
  // Fonts and state are ready by now, so the unanswered link alone holds back the navigators.
  expect(screen.queryByText('screen')).toBeNull();
  expect(hideSplash).not.toHaveBeenCalled();

  // Null means that no link launched the app; the navigators then render and onReady hides the
  // picture.
  await act(async () => answer(null));
  screen.getByText('screen');
  expect(hideSplash).toHaveBeenCalled();
  expect(openOutside).toHaveBeenCalledTimes(1);
});

test('the loader takes the place of the launch picture while the configuration is long in coming', async () => {
  jest.useFakeTimers();
  const store = legacy_createStore(createRootReducer([userSlice, configSlice, webviewSlice, termsAndConditionsSlice]));
  provideStore(store);
  render(
    <Provider store={store}>
      <RootNavigation initialParams={{}} />
    </Provider>,
  );
  // Without a configuration the loader's timer is set to 1000 ms: at 900 the picture must still be
  // there, and the next 100 bring the loader.
  act(() => jest.advanceTimersByTime(900));
  expect(hideSplash).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(100));
  screen.getByText('Loading services');
  expect(hideSplash).toHaveBeenCalled();
});
