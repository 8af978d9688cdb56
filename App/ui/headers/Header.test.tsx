/*
 * Renders a Header in a real navigator with a real store and modal, and follows one chosen item
 * through a search. The drop-down opens its list in RootModal, which it can reach only once the
 * store holds that modal's handle. The steps share one header: each begins where the last one left
 * the selection and the search.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import type { RootModalHandle } from '../../core/config/rootModalHandle';
import { Translator } from '../../core/i18n/Translator';
import { RootModal } from '../sheets/RootModal';
import type { SheetProps } from '../sheets/SheetContent';
import { Header, type HeaderHandle } from './Header';

// Shows the list directly while the sheet is open, so its presence tells whether it is open.
jest.mock('../sheets/Sheet', () => ({ Sheet: ({ isOpen, options }: SheetProps) => isOpen && options.children }));

const Stack = createNativeStackNavigator();
/**
 * The drop-down takes its texts from nombre_programa, as no getItemTitle is given.
 */
const PLANS = ['Biology', 'History', 'Law'].map((nombre_programa) => ({ nombre_programa }));
/**
 * Given as initial metrics, since no native side measures the screen in a test and the provider
 * would wait for it.
 */
const INSETS = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test('the chosen item outlives a search, and the handle changes the header without a report', () => {
  Translator.locale = 'en';
  const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
  // Wraps the handle in the { current } shape of a ref, since RootModal gives a callback the bare
  // handle.
  const keepHandle = (current: RootModalHandle | null) => void store.dispatch(ConfigActions.setModalRef({ current }));
  const header = createRef<HeaderHandle>();
  const onSelect = jest.fn();
  const onStopSearching = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={INSETS}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="marks">
              {() => (
                <Header
                  ref={header}
                  title="Marks"
                  dropDownItems={PLANS}
                  onSelectDropDown={onSelect}
                  useSearch
                  onStopSearching={onStopSearching}
                />
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
        <RootModal ref={keepHandle} />
      </Provider>
    </SafeAreaProvider>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  // "Law" isn't chosen before the last step, so until then it can be found only in the open list.
  const isListOpen = () => Boolean(screen.queryByText('Law'));

  fireEvent.press(screen.getByText('Biology'));
  press('History');
  expect(onSelect.mock.calls).toEqual([[PLANS[1]]]);

  fireEvent.press(screen.getByText('History'));
  expect(isListOpen()).toBe(true);
  // Starting a search must close the open list as well as hide the title and the drop-down.
  press('search');
  expect([isListOpen(), screen.queryByText('Marks'), screen.queryByText('History')]).toEqual([false, null, null]);
  press('close search');
  expect(onStopSearching).toHaveBeenCalledTimes(1);
  // getByText throws when nothing matches, so it checks by itself that the choice has come back.
  screen.getByText('History');

  press('search');
  act(() => header.current?.cancelSearch());
  // Index 2 is "Law". The counts below stay at one each, from the earlier presses.
  act(() => header.current?.resetDropDownIndex(2));
  screen.getByText('Marks');
  screen.getByText('Law');
  expect([onSelect.mock.calls.length, onStopSearching.mock.calls.length]).toEqual([1, 1]);
});
