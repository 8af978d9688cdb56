/*
 * Tests openingRouter and openedScreen together in a real tab navigator, through what a person
 * would see after opening screens and stepping back. Every route shows the same form, whose typed
 * text lives in component state: text that is still there proves that the screen stayed mounted,
 * and empty text that it was mounted anew. The helpers act on whichever route is current.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useRoute,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { openedScreen, openingRouter } from './openedAnew';

const Tabs = createBottomTabNavigator();
const container = createNavigationContainerRef<ParamListBase>();

/** A screen with something typed into it. */
function Form() {
  const { name, params } = useRoute<{ key: string; name: string; params: { id?: number; place?: string } }>();
  const [typed, setTyped] = useState('');
  return (
    <>
      <TextInput testID={name} value={typed} onChangeText={setTyped} />
      <Text testID={`${name} shows`}>{[params.id, params.place, typed].filter(Boolean).join(' ')}</Text>
    </>
  );
}

/**
 * Router, layout and back behaviour are set as in BottomTabsNavigation; the steps back below
 * depend on all three.
 */
function start() {
  render(
    <NavigationContainer ref={container}>
      <Tabs.Navigator backBehavior="fullHistory" UNSTABLE_router={openingRouter} screenLayout={openedScreen}>
        {['HOME', 'NEWS', 'NEWS_DTL', 'EDITOR', 'PLACES'].map((name) => (
          <Tabs.Screen key={name} name={name} component={Form} initialParams={{ webview: {} }} />
        ))}
      </Tabs.Navigator>
    </NavigationContainer>,
  );
}

/**
 * Without `merge` this counts as a new opening; with it, the parameters are added to those the
 * screen already has.
 */
const open = (name: string, params?: object, merge?: boolean) => act(() => container.navigate(name, params, { merge }));
const back = () => act(() => container.goBack());
const type = (text: string) => fireEvent.changeText(screen.getByTestId(container.getCurrentRoute()?.name ?? ''), text);
/**
 * Gives the route's name, then id, place and typed text where present, such as "NEWS_DTL 1"; an
 * untouched screen gives its name alone.
 */
const shown = () => {
  const name = container.getCurrentRoute()?.name;
  return `${name} ${screen.getByTestId(`${name} shows`).props.children}`.trim();
};

test('a screen is as it was left after a step back, and new when it is opened', () => {
  start();
  type('hello');
  open('NEWS', { webview: { title: 'News' } });
  type('harbour');
  open('NEWS_DTL', { id: 1 });
  back();
  expect(shown()).toBe('NEWS harbour');

  // The earlier NEWS had a `webview` parameter and this one has none of its own, yet they count as
  // the same step. The old one leaves the history, and the new opening number mounts an empty
  // form.
  open('NEWS');
  expect(shown()).toBe('NEWS');
  // HOME is one of the lasting screens, so it gets no number and keeps its text. Its first step
  // moves to the end, leaving NEWS as the sole step before it, which is why no step back remains
  // afterwards.
  open('HOME');
  expect(shown()).toBe('HOME hello');
  back();
  expect(shown()).toBe('NEWS');
  expect(container.canGoBack()).toBe(false);
});

test('a step back from one record leads to the former one', () => {
  start();
  open('NEWS_DTL', { id: 1 });
  open('NEWS_DTL', { id: 2 });
  open('NEWS');
  // Record 2 moves from its old place to the end: the history is now HOME, record 1, NEWS, record
  // 2. Two steps back therefore reach record 1, and a third HOME.
  open('NEWS_DTL', { id: 2 });
  back();
  back();
  expect(shown()).toBe('NEWS_DTL 1');
  back();
  expect(shown()).toBe('HOME');
});

test('what is handed back reaches the screen that was left, with all that was typed there', () => {
  start();
  open('EDITOR', { id: 7 });
  type('to the congress');
  open('PLACES');
  // The merge cuts the history back to before EDITOR and adds EDITOR again, so PLACES is gone and
  // the next step back leads to HOME. The id 7 and the opening number survive, and with them the
  // typed text.
  open('EDITOR', { place: 'Montealba' }, true);
  expect(shown()).toBe('EDITOR 7 Montealba to the congress');
  back();
  expect(shown()).toBe('HOME');
});
