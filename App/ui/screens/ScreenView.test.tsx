import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { ScreenView, type ScreenViewProps } from './ScreenView';

const calls: string[] = [];
const log = (name: string) => () => void calls.push(name);

// Jest lifts these mocks above the imports and lets their factories refer to outer variables only
// if the names begin with `mock`, hence `mockLog` beside `log`. It is read at the call, when it
// has long been set.
jest.mock('../../platform/exitApp', () => ({ exitApp: () => mockLog('exit') }));
jest.mock('../../platform/hostApp', () => ({ GoBackSdk: { goBack: () => mockLog('host') } }));
const mockLog = (name: string) => void calls.push(name);

const Stack = createNativeStackNavigator();

interface Case extends ScreenViewProps {
  closesSheet?: boolean;
  isEmbedded?: boolean;
  isDeeper?: boolean;
  expected: string[];
}

// `goBackFunction` runs first, then the sheet is asked. If it closes something, the press ends
// there; otherwise the screen's own `goBack` follows. Without one, the navigator leaves a deeper
// screen, while a root screen returns to the host app or opens the exit sheet.
test.each<Case>([
  { closesSheet: true, goBack: log('own step'), goBackFunction: log('first'), expected: ['first', 'sheet'] },
  { goBack: log('own step'), goBackFunction: log('first'), expected: ['first', 'sheet', 'own step'] },
  { isDeeper: true, expected: ['sheet', 'left'] },
  { expected: ['sheet', 'exit sheet'] },
  { isEmbedded: true, expected: ['sheet', 'host'] },
])(
  'a press of the back button: $expected',
  ({ closesSheet = false, isEmbedded = false, isDeeper, expected, ...props }) => {
    calls.length = 0;
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.replaceProperty(BuildConfig, 'SDK', isEmbedded);
    // A spy that is already in place is returned again with its old calls, so they are cleared to
    // make the first one this case's.
    const addListener = jest.spyOn(BackHandler, 'addEventListener').mockClear();
    const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
    store.dispatch(
      ConfigActions.setModalRef({
        current: {
          open: log('exit sheet'),
          close: log('close'),
          updateProps: () => undefined,
          goBack() {
            calls.push('sheet');
            return closesSheet;
          },
        },
      }),
    );
    render(
      <Provider store={store}>
        <NavigationContainer
          initialState={{ routes: isDeeper ? [{ name: 'root' }, { name: 'screen' }] : [{ name: 'screen' }] }}
          onStateChange={log('left')}
        >
          <Stack.Navigator>
            <Stack.Screen name="root">{() => null}</Stack.Screen>
            <Stack.Screen name="screen">{() => <ScreenView {...props} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    const [, press] = addListener.mock.calls[0] ?? []; // the next is the container's own
    // `true` tells the platform that the press has been dealt with, which holds in all cases.
    act(() => expect(press?.({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true));
    expect(calls).toEqual(expected);
  },
);
