/*
 * Checks what the card and the attendance hand to native code, where neither values nor commands
 * have a type check to rely on. The card is drawn in a real navigator, because its commands depend
 * on the screen getting the focus, and fake timers stand in for the delay before each command. The
 * native side is replaced by spies on UIManager and TurboModuleRegistry, whose recorded calls are
 * compared.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import {
  DeviceEventEmitter,
  Platform,
  Text,
  type TurboModule,
  TurboModuleRegistry,
  UIManager,
  View,
} from 'react-native';
import { launchAttendance } from './vendorAttendance';
import { VendorCard } from './vendorCard';

// The renderer knows the number of no mocked view.
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  // Without a number for its view the card would send no command at all.
  findNodeHandle: (view: { _nativeTag: number } | null) => view?._nativeTag ?? null,
}));

/**
 * Nearly every value is a different text, so that two in the wrong order show up in the
 * comparison.
 */
const card = {
  primaryColor: 'primary',
  secondaryColor: 'secondary',
  terciaryColor: 'terciary',
  general1Color: 'general 1',
  general2Color: 'general 2',
  general3Color: 'general 3',
  whiteColor: 'white',
  statusGreenColor: 'green',
  colorBackground: 'ground',
  urlBackend: 'https://card.example',
  moreInfoUrl: '',
  universityLogo: 'logo',
  tokens: ['made-up'],
  userId: '1##ana##_',
};

const { Navigator, Screen } = createNativeStackNavigator();
const CardScreen = () => <VendorCard card={card} width={100} height={200} replacement={<Text>None here</Text>} />;
const navigation = createNavigationContainerRef<ParamListBase>();

/**
 * Whether the view is installed decides between the card and its replacement. Only "create" has a
 * number here, so the Android command goes out as "3" and the iOS one under its own name.
 */
function open(isInstalled: boolean) {
  jest.useFakeTimers();
  jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(isInstalled);
  jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue({ Commands: { create: 3 } });
  // Spying again on the same method gives the same spy, so the calls of the test before have to be
  // emptied.
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockReset();
  const screen = render(
    <NavigationContainer ref={navigation}>
      <Navigator>
        <Screen name="card" component={CardScreen} />
        <Screen name="other" component={View} />
      </Navigator>
    </NavigationContainer>,
  );
  return { screen, send };
}

/**
 * As long as the card's own delay: any less, and its command wouldn't have been sent yet.
 */
const wait = () => act(() => jest.advanceTimersByTime(200));

/**
 * The card's screen stays mounted below the other one, so this gives it the focus again without
 * building it anew.
 */
function leaveAndReturn() {
  act(() => navigation.navigate('other'));
  act(() => navigation.goBack());
  wait();
}

test('the view is told to create the card each time that it is shown, until it has done so', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { send } = open(true);
  expect(send).not.toHaveBeenCalled();
  wait();
  const colors = [
    'primary',
    'secondary',
    'terciary',
    'general 1',
    'general 2',
    'general 3',
    'white',
    'green',
    'ground',
  ];
  const values = [...colors, card.urlBackend, card.tokens, card.userId, '', card.universityLogo];
  expect(send.mock.calls).toEqual([[expect.any(Number), 'updateValueViaManager', values]]);
  // Nothing has reported a created card so far, so the return sends the command a second time.
  // After the event below, the count stays at two.
  leaveAndReturn();
  expect(send).toHaveBeenCalledTimes(2);
  DeviceEventEmitter.emit('onCDUViewCreated');
  leaveAndReturn();
  expect(send).toHaveBeenCalledTimes(2);
});

test('on Android the command goes by its number, and none goes to a card that was closed', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { screen, send } = open(true);
  wait();
  // The view's number is given out by the renderer, so it is taken from the call; the command must
  // carry the same one as its target and as its only value.
  const [[handle] = []] = send.mock.calls;
  expect(send.mock.calls).toEqual([[handle, '3', [handle]]]);
  leaveAndReturn();
  // This return starts a third timer, and the card is closed before its 200 milliseconds are over.
  // The count of two shows that the timer was stopped.
  act(() => navigation.navigate('other'));
  act(() => navigation.goBack());
  screen.unmount();
  jest.advanceTimersByTime(200);
  expect(send).toHaveBeenCalledTimes(2);
});

test('a build without the view shows what stands for it', () => {
  expect(open(false).screen.getByText('None here')).toBeTruthy();
});

const launch = {
  colors: { primary: 'primary', secondary: 'secondary', terciary: 'terciary', white: 'white', general_1: 'general 1' },
  isDark: true,
  urlAuth: 'https://auth.example',
  urlBackend: 'https://attendance.example',
  token: 'made-up',
  userId: '1##ana##_',
  language: 'en',
};
/**
 * Object.values keeps the order in which the colors are written above, which makes that order part
 * of the expectation.
 */
const COLORS = Object.values(launch.colors);
const SERVICE = [launch.urlAuth, launch.urlBackend, launch.token, launch.userId];

test.each([
  ['ios', [...SERVICE, ...COLORS]],
  ['android', [...COLORS, 'secondary', true, false, ...SERVICE, 'en', false]],
] as const)('on %s the attendance gets its values by position', (system, values) => {
  jest.replaceProperty(Platform, 'OS', system);
  const start = jest.fn();
  // First there is no module, then one that answers to both method names with the same function. A
  // single recorded call shows that the first launch reached nothing.
  const get = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(null);
  expect(launchAttendance(launch)).toBe(false);
  get.mockReturnValue({ launchAttendance: start, openAttendanceWithColors: start } as TurboModule);
  expect(launchAttendance(launch)).toBe(true);
  expect(start.mock.calls).toEqual([values]);
});
