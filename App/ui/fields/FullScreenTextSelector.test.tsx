/*
 * Tests the selector together with the real `RootModal` and a small Redux store, so that opening,
 * closing and the connection take their usual way. `setUp` draws the field and returns helpers;
 * `draw` stands for the caller, who answers a `getNewPage` call by passing new `options`. The
 * tests then check what is shown, which pages were asked for and what `onChange` reported.
 * `screen` belongs to the latest render, so a test that calls `setUp` twice unmounts in between.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import type { RootModalHandle } from '../../core/config/rootModalHandle';
import { Translator } from '../../core/i18n/Translator';
import * as accessibility from '../../platform/accessibility';
import { RootModal } from '../sheets/RootModal';
import type { SheetProps } from '../sheets/SheetContent';
import {
  FullScreenTextSelector,
  type FullScreenTextSelectorHandle,
  type FullScreenTextSelectorProps,
} from './FullScreenTextSelector';

const mockToast = jest.fn();
// Jest lifts this call above the imports, and accepts `mockToast` inside it because of the prefix.
// The inner arrow function puts off reading the constant until a toast is shown.
jest.mock('../messages/showToast', () => ({ showToast: (options: unknown) => mockToast(options) }));
// Renders the children only while the sheet is open, without animation, so that finding the page's
// title means that it is open.
jest.mock('../sheets/Sheet', () => ({ Sheet: ({ isOpen, options }: SheetProps) => isOpen && options.children }));

/**
 * `name` and `codigo_programa` are the fields that the selector reads when it gets no `itemName`
 * or `itemKey`.
 */
interface Option {
  name: string;
  codigo_programa: number;
  disabled?: boolean;
}

const option = (name: string, codigo_programa: number, disabled?: boolean): Option => ({
  name,
  codigo_programa,
  disabled,
});
const PHYSICS = option('Física', 1);
const CHEMISTRY = option('Química', 2);
const LAW = option('Derecho', 3);
/**
 * With metrics given, `SafeAreaProvider` draws its children at once instead of waiting for a
 * measurement.
 */
const INSETS = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/**
 * `first` is spread after the defaults and may override them. `draw` replaces all the props, so
 * whatever a test wants to keep has to be passed again.
 */
function setUp(first: FullScreenTextSelectorProps<Option>) {
  Translator.locale = 'en';
  const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
  const ref = createRef<FullScreenTextSelectorHandle<Option>>();
  const onChange = jest.fn();
  // Puts the modal's handle into the store, where `close` finds it to go back.
  const keepHandle = (current: RootModalHandle | null) => void store.dispatch(ConfigActions.setModalRef({ current }));
  const screenOf = (props: FullScreenTextSelectorProps<Option>) => (
    <SafeAreaProvider initialMetrics={INSETS}>
      <Provider store={store}>
        <FullScreenTextSelector ref={ref} onChange={onChange} defaultValue="Studies" {...props} />
        <RootModal ref={keepHandle} />
      </Provider>
    </SafeAreaProvider>
  );
  render(screenOf(first));
  const open = () => act(() => ref.current?.openModal());
  return {
    ref,
    onChange,
    open,
    connect: (isConnected: boolean) => act(() => void store.dispatch(ConfigActions.setInternetConnection(isConnected))),
    close: () => act(() => void store.getState().config.modalRef?.current?.goBack()),
    draw: (props: FullScreenTextSelectorProps<Option>) => screen.rerender(screenOf(props)),
    // Opens the page and presses the names one after another without waiting between them, so two
    // equal names make a double tap.
    press: async (...names: string[]) => {
      open();
      await act(async () => {
        // The field itself may bear the name too; the page comes after it.
        for (const name of names) fireEvent.press(screen.getAllByRole('button', { name }).reduce((_, last) => last));
      });
    },
  };
}

const isOpen = () => Boolean(screen.queryByText('Select studies'));

test('a press chooses, a second one takes the choice back, a double tap counts once', async () => {
  const { onChange, press } = setUp({ options: [PHYSICS, option('Closed', 9, true)] });
  await press('Closed');
  // The disabled option neither reports nor closes the page.
  expect(isOpen()).toBe(true);
  // The second tap is ignored because the first has already set the guard; each opening clears it
  // again, which lets the next press take the choice back.
  await press('Física', 'Física');
  expect(isOpen()).toBe(false);
  await press('Física');
  expect(onChange.mock.calls).toEqual([[PHYSICS], [null]]);
});

test('a choice that can only be replaced, and a picker that keeps none', async () => {
  const fixed = setUp({ options: [PHYSICS], defaultOption: PHYSICS, isDeselectable: false });
  await fixed.press('Física');
  // Pressing the choice again closes the page but reports nothing, as it may not be cleared.
  expect([fixed.onChange.mock.calls, isOpen()]).toEqual([[], false]);
  screen.unmount();

  const adding = setUp({ options: [PHYSICS], ninjaMode: true });
  await adding.press('Física');
  await adding.press('Física');
  adding.draw({ options: [LAW], ninjaMode: true });
  // The same option is reported twice instead of being taken back, and its absence from the new
  // list reports nothing either, since no choice is kept.
  expect(adding.onChange.mock.calls).toEqual([[PHYSICS], [PHYSICS]]);
});

test('a given choice shows before any options, and only a whole list without it takes it away', () => {
  const { ref, onChange, open, draw } = setUp({ defaultOption: LAW, hasMorePages: true });
  screen.getByText('Derecho');
  const loader = { getNewPage: jest.fn() };
  // None of these proves that LAW is gone: more pages follow, the load failed, the list is empty,
  // or the list is whole but the selector is closed.
  const answers: FullScreenTextSelectorProps<Option>[] = [
    { options: [PHYSICS], hasMorePages: true },
    { options: null },
    { options: [] },
    { options: [CHEMISTRY] }, // what another selector finds in the same lookup
  ];
  for (const answer of answers) draw({ ...loader, ...answer });
  expect(onChange).not.toHaveBeenCalled();

  open();
  // Now the selector is open and the list is whole, so the missing choice is given up. The redraws
  // pass no `defaultOption`, hence the null.
  draw({ ...loader, options: [PHYSICS, CHEMISTRY] });
  expect(onChange.mock.calls).toEqual([[null]]);

  act(() => ref.current?.select(PHYSICS));
  // After this even a list with further pages may replace the choice: PHYSICS isn't on it, so the
  // new default is taken and reported.
  act(() => ref.current?.resetPagination());
  draw({ ...loader, options: [CHEMISTRY], hasMorePages: true, defaultOption: CHEMISTRY });
  expect(onChange).toHaveBeenLastCalledWith(CHEMISTRY);
});

test('a choice that the options lack can be taken back', async () => {
  const paged = { getNewPage: jest.fn(), value: LAW };
  // Once the load has failed, once LAW may be on a later page. In both cases the choice is added
  // to the list, so it can be pressed.
  for (const answer of [{ options: null }, { options: [PHYSICS], hasMorePages: true }]) {
    const { onChange, press } = setUp({ ...paged, ...answer });
    await press('Derecho');
    expect(onChange.mock.calls).toEqual([[null]]);
    screen.unmount();
  }
});

test('each opening asks anew, and what a search found is gone with it', () => {
  jest.useFakeTimers();
  const getNewPage = jest.fn();
  const paged = { searchingApi: true, getNewPage, value: LAW };
  const { onChange, open, draw, close } = setUp({ ...paged, options: [PHYSICS, LAW] });
  open();
  fireEvent.changeText(screen.getByPlaceholderText('Advanced search'), 'Quim');
  // Passes the typed text on without real waiting; it reaches the loader in lower case, as "quim".
  act(() => jest.runOnlyPendingTimers());
  draw({ ...paged, options: [CHEMISTRY] });
  screen.getByText('Química');
  // During a search a failure empties the list, so the message stands alone and no result of an
  // earlier search remains.
  draw({ ...paged, options: null });
  screen.getByText(/not available/);

  close();
  open();
  expect(screen.queryByText('Química')).toBeNull();
  // Reopening shows what came without a search while page 0 is asked for again.
  screen.getByText('Física');
  expect(getNewPage.mock.calls).toEqual([
    [undefined, 0],
    ['quim', 0],
    [undefined, 0],
  ]);
  // The search results lacked LAW, but a list that was searched for says nothing about the choice.
  expect(onChange).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a further page that cannot be had is missed, and the options before it stay', () => {
  const paged = { getNewPage: jest.fn(), hasMorePages: true };
  // Here the failure exists before the opening, so there is no change to tell of; the later null
  // follows a loaded page and brings one toast.
  const { open, draw } = setUp({ ...paged, options: null });
  open();
  draw({ ...paged, options: [PHYSICS] });
  expect(mockToast).not.toHaveBeenCalled();
  draw({ ...paged, options: null });
  expect(mockToast).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Física' })).toBeTruthy();
});

test('without a connection that is told, and the options are asked for again once it is back', () => {
  const getNewPage = jest.fn();
  const { open, connect } = setUp({ getNewPage, options: null });
  connect(false);
  connect(true);
  // A returning connection makes only an open selector ask again.
  expect(getNewPage).not.toHaveBeenCalled();
  connect(false);
  open();
  screen.getByText(/^You are offline/);
  connect(true);
  expect(getNewPage.mock.calls).toEqual([
    [undefined, 0],
    [undefined, 0],
  ]);
});

test('a local search looks at the loaded options, whatever their accents', () => {
  jest.useFakeTimers();
  const { open } = setUp({ options: [PHYSICS, CHEMISTRY] });
  open();
  fireEvent.changeText(screen.getByPlaceholderText('Advanced search'), 'FIS');
  act(() => jest.runOnlyPendingTimers());
  expect(screen.queryByText('Química')).toBeNull();
  screen.getByText('Física');
  jest.useRealTimers();
});

test('a local search goes on through the pages that are left before nothing is found', () => {
  jest.useFakeTimers();
  const getNewPage = jest.fn();
  const paged = { getNewPage, hasMorePages: true };
  const { open, draw, onChange } = setUp({ ...paged, options: null, value: LAW });
  const answer = (props: FullScreenTextSelectorProps<Option>) => draw({ ...paged, value: LAW, ...props });
  // The second argument of each call is the page number.
  const pages = () => getNewPage.mock.calls.map(([, page]) => page);
  const isNothingFound = () => Boolean(screen.queryByText('No data found'));
  open();
  answer({ options: [PHYSICS] });
  fireEvent.changeText(screen.getByPlaceholderText('Advanced search'), 'Quim');
  act(() => jest.runOnlyPendingTimers());
  answer({ options: [PHYSICS], loading: true });
  answer({ options: [LAW] });
  // Page 0 brings PHYSICS and page 1 LAW. Neither matches "Quim", so page 2 is asked for, and
  // nothing may be declared missing yet.
  expect([pages(), isNothingFound()]).toEqual([[0, 1, 2], false]);

  answer({ options: null });
  screen.getByText(/not available/);
  // A failure stops the automatic requests. Retry then asks for page 2 again, which accounts for
  // the repeated 2 further down.
  expect([pages(), isNothingFound()]).toEqual([[0, 1, 2], false]);
  fireEvent.press(screen.getByText('Retry'));
  answer({ options: null, loading: true });
  answer({ options: [CHEMISTRY] });
  screen.getByText('Química');

  fireEvent.changeText(screen.getByPlaceholderText('Advanced search'), 'Zoo');
  act(() => jest.runOnlyPendingTimers());
  expect(isNothingFound()).toBe(false);
  // Only this last page settles that "Zoo" is nowhere.
  answer({ options: [option('Arte', 4)], hasMorePages: false });
  expect([pages(), isNothingFound()]).toEqual([[0, 1, 2, 2, 3], true]);

  // A service that gives the same page again and again is not asked for ever.
  answer({ options: [PHYSICS] });
  const asked = pages().length;
  // The copies are new objects with equal contents, so the repetition can't be noticed by
  // identity.
  answer({ options: [{ ...PHYSICS }] });
  answer({ options: [{ ...PHYSICS }] });
  expect([pages().length, isNothingFound()]).toEqual([asked, true]);
  expect(onChange).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a choice is known by its key, and without one by the whole record', async () => {
  const isTicked = (name: string) => screen.getAllByRole('button', { name, selected: true }).length > 0;
  // Key 1 is the same on both sides, so the option counts as chosen although the names differ.
  const { onChange, open, press } = setUp({ options: [PHYSICS], value: { ...PHYSICS, name: 'Physics' } });
  open();
  expect(isTicked('Física')).toBe(true);
  await press('Física');
  expect(onChange.mock.calls).toEqual([[null]]);
  screen.unmount();

  const itemKey = () => undefined;
  const keyless = setUp({ options: [PHYSICS, LAW], value: LAW, itemKey });
  await keyless.press('Física');
  // If two missing keys counted as equal, Física would pass for the chosen LAW and the press would
  // report null.
  expect(keyless.onChange.mock.calls).toEqual([[PHYSICS]]);
  keyless.draw({ options: [LAW], value: LAW, itemKey });
  expect(keyless.onChange).toHaveBeenLastCalledWith(null);
});

test('options that load when the selector opens are not counted before', () => {
  const { draw } = setUp({ options: [PHYSICS] });
  screen.getByLabelText('Selector of Studies. 1 element. ');
  // With a loader the options on hand may be just a part, so the label gives no number.
  draw({ options: null, getNewPage: jest.fn() });
  screen.getByLabelText('Selector of Studies. ');
});

test('the screen reader tells the choice before it is made, unless the screen closes meanwhile', async () => {
  jest.useFakeTimers();
  jest.spyOn(accessibility, 'isScreenReaderOn').mockResolvedValue(true);
  const announce = jest.spyOn(accessibility, 'announce').mockReturnValue(undefined);
  const { onChange, press } = setUp({ options: [PHYSICS] });
  await press('Física');
  expect(announce).toHaveBeenCalledWith('You have selected Física');
  // The announcement has been made, but the choice waits a second so that closing the page doesn't
  // cut it short.
  expect(onChange).not.toHaveBeenCalled();
  // The async form also lets the promises that follow the timer run.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onChange).toHaveBeenCalledTimes(1);

  await press('Física');
  screen.unmount();
  await jest.advanceTimersByTimeAsync(1000);
  // The unmounted selector drops the choice that was waiting, so the count stays at one.
  expect(onChange).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
