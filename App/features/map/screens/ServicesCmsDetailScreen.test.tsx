/*
 * Mounts the detail screen for library 7 in a navigator, with the back end's answers given by
 * path, and checks what is shown. Both tests go through one helper, which first puts another place
 * into the store's detail field. A screen that drew whatever lies there would fail in that helper.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import ConfigActions from '../../../core/config/configSlice';
import { Translator } from '../../../core/i18n/Translator';
import { webviewSlice } from '../../../core/menu/webviewSlice';
import { openFeatures } from '../../../testing/openFeatures';
import { map } from '..';
import MapActions from '../mapSlice';
import { ServicesCmsDetailScreen } from './ServicesCmsDetailScreen';

const Stack = createNativeStackNavigator();
const INSETS = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
/**
 * Shares its nid with the library that is asked for, so only the entity tells the two apart.
 */
const gym = { nid: '7', entity: 'sportsfacility', title: 'Gym' };

async function open(answer: unknown, { isConnected = true } = {}) {
  Translator.locale = 'en';
  const features = [map, { slices: [webviewSlice], bindings: [] }];
  const { store } = await openFeatures(features, { '/cms/library/7': answer, '/cms/accessibility': [] });
  // Dispatched before the render, so that the very first drawing already finds the wrong place.
  store.dispatch(MapActions.markerDetailSuccess(gym));
  store.dispatch(ConfigActions.setInternetConnection(isConnected));
  render(
    <SafeAreaProvider initialMetrics={INSETS}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen
              name="CMS_DTL"
              component={ServicesCmsDetailScreen}
              initialParams={{ entity: 'library', nid: 7, webview: { title: 'Libraries' } }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>,
  );
  // A timer of zero lets pending promise callbacks run first, and act applies the state updates
  // that they cause.
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(screen.queryByText('Gym')).toBeNull();
  return store;
}

test('only the place that was asked for is shown, also after the map has opened another one', async () => {
  // The answer has no entity, while the screen compares it, so this also depends on the entity
  // being added on the way to the store.
  const store = await open([{ nid: '7', title: 'Main library' }]);
  expect(screen.getByText('Main library')).toBeTruthy();
  act(() => void store.dispatch(MapActions.markerDetailSuccess(gym)));
  expect(screen.queryByText('Main library')).toBeNull();
  expect(screen.queryByText('Gym')).toBeNull();
});

test('a failure and a missing connection are told', async () => {
  await open(new Error('down'));
  expect(screen.getByText(/^This service is not available/)).toBeTruthy();
  screen.unmount();
  await open([gym], { isConnected: false });
  expect(screen.getByText(/^You are offline/)).toBeTruthy();
});
