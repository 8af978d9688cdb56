/*
 * Renders the swiper with a real store and navigator and checks that turning the phone leaves the
 * same slide on show. Nothing is laid out in a test, so the layout and scroll events are fired by
 * hand, and their order imitates the turn.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { configSlice } from '../../core/config/configSlice';
import WebViewActions, { webviewSlice } from '../../core/menu/webviewSlice';
import { createRootReducer } from '../../core/store/rootReducer';
import { getTheme } from '../../core/theme/Theme';
import { userSlice } from '../../core/user/userSlice';
import { getOnboardingSlides } from './getOnboardingSlides';
import { OnboardingSwiperScreen } from './OnboardingSwiperScreen';

const Stack = createNativeStackNavigator();

test('the slide on show stays when the phone is turned', () => {
  const store = legacy_createStore(createRootReducer([configSlice, userSlice, webviewSlice]));
  const slides = getOnboardingSlides(getTheme(false), false).map((slide) => ({ ...slide, illustration: () => null }));
  store.dispatch(WebViewActions.setOnboardingSlides(slides));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="slides" component={OnboardingSwiperScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The slides have vertical scroll views of their own; the pager is the horizontal one.
  const pager = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.horizontal);
  if (!pager) throw new Error('no pager');
  const measure = (width: number) => fireEvent(pager, 'layout', { nativeEvent: { layout: { width } } });
  const scroll = (x: number, width: number) =>
    fireEvent(pager, 'scroll', { nativeEvent: { contentOffset: { x }, layoutMeasurement: { width } } });

  measure(800);
  // 2400 / 800 = 3, the index of the fourth slide.
  scroll(2400, 800);
  screen.getByRole('header', { name: 'Favourites' });
  // The narrower pager cuts the place short before its new width is known.
  scroll(1200, 400);
  // The scroll before this was ignored because its 400 didn't match the known 800; otherwise 1200
  // / 800 = 1.5 would have rounded to slide 2. Now the pager goes back to slide 3.
  measure(400);
  screen.getByRole('header', { name: 'Favourites' });
});
