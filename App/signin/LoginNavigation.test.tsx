/*
 * Renders the sign-in navigator against a real store and checks which screen it opens on. The
 * screen loaders are replaced by components that show just their own name, so finding a name on
 * screen tells which route was chosen. A table covers the choice made at the first render, and a
 * separate test covers an error that arrives later.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { configSlice } from '../core/config/configSlice';
import WebViewActions, { type OnboardingSlide, webviewSlice } from '../core/menu/webviewSlice';
import { createRootReducer } from '../core/store/rootReducer';
import UserActions, { userSlice } from '../core/user/userSlice';
import { BuildConfig } from '../platform/BuildConfig';
import { LoginNavigation } from './LoginNavigation';

jest.mock('../navigation/screenOf', () => ({ screenOf: () => () => null }));
// The factory may refer to mockScreen although it is declared further down: the name is not looked
// up until a screen renders, and jest lets a hoisted factory use outer variables whose names begin
// with mock.
jest.mock('../navigation/lazyScreen', () => ({
  lazyScreen: (_load: unknown, name: string) => () => mockScreen(name),
}));
const mockScreen = (name: string) => <Text>{name}</Text>;

const slide: OnboardingSlide = {
  title: '',
  description: '',
  illustration: () => null,
  skippable: false,
  button: { title: '', screen: 'CAMPUS_CONFIG' },
};

interface Start {
  isLoggedIn?: boolean;
  hasSlides?: boolean;
  initialError?: string;
  SDK?: boolean;
  MODULO?: string;
}

function open({ isLoggedIn = false, hasSlides, initialError, SDK = false, MODULO }: Start) {
  // BuildConfig is shared by the cases, so SDK is written on each call, false included.
  Object.assign(BuildConfig, { SDK });
  const reducer = createRootReducer([userSlice, configSlice, webviewSlice]);
  const initial = reducer(undefined, { type: 'START' });
  // The user state has to be in place before the render, as the first route is chosen once.
  const store = legacy_createStore(reducer, { ...initial, user: { ...initial.user, isLoggedIn, initialError } });
  store.dispatch(WebViewActions.setOnboardingSlides(hasSlides ? [slide] : []));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <LoginNavigation initialParams={{ MODULO }} />
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

test.each<[string, Start]>([
  ['LoginScreen', { hasSlides: true }],
  ['LoginScreen', { isLoggedIn: true }],
  ['OnboardingWelcomeScreen', { isLoggedIn: true, hasSlides: true }],
  ['OnboardingSwiperScreen', { isLoggedIn: true, hasSlides: true, SDK: true, MODULO: 'QUMO' }],
  ['DKCheckCodeScreen', { isLoggedIn: true, hasSlides: true, SDK: true, MODULO: 'DK' }],
  ['InitialErrorScreen', { initialError: 'no answer', SDK: true, MODULO: 'DK' }],
])('opens on %s: %j', (name, start) => {
  open(start);
  screen.getByText(name);
});

test('an error that stops the start takes over', () => {
  const store = open({});
  act(() => void store.dispatch(UserActions.userFailure('no answer', true)));
  screen.getByText('InitialErrorScreen');
});
