/*
 * Drives the search field with fake timers and writes what the callbacks report into a shared
 * list, so that order, text and missing events are checked in one comparison. The tests draw the
 * bar inside a store that has the config slice, act through the small helpers, move the clock on
 * and then look at the list. `beforeEach` empties the list, while the store lives on from test to
 * test.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render as draw, fireEvent, screen } from '@testing-library/react-native';
import { type ContextType, createRef, type ReactElement, type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { Touchable } from '../buttons/Touchable';
import type { SearchBarHandle } from './SearchBar';
import { ShadowSearchBar } from './ShadowSearchBar';

const store = legacy_createStore(combineReducers({ config: configSlice.reducer }));
const App = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The wrapper is applied again by `screen.rerender`, so a bar drawn anew keeps its store.
 */
const render = (content: ReactElement) => draw(content, { wrapper: App });

const calls: unknown[][] = [];
const log =
  (name: string) =>
  (text?: string): void =>
    void calls.push([name, text]);

const bar = (searchText?: string) => (
  <ShadowSearchBar
    ref={handle}
    searchText={searchText}
    onNewSearch={log('search')}
    onEndEditing={log('end')}
    onBlur={() => log('blur')()}
    onPressCloseButton={() => log('close')()}
  />
);
/** Its screen keeps what is typed, and gives it back. */
function TypedSearch() {
  const [typed, setTyped] = useState('');
  return (
    <ShadowSearchBar
      searchText={typed}
      onChangeText={(text) => {
        setTyped(text);
        log('type')(text);
      }}
      onSubmit={log('submit')}
      advancedSearch
      onPressAdvancedSearch={log('filters')}
    />
  );
}
const handle = createRef<SearchBarHandle>();
const field = () => screen.getByPlaceholderText('Advanced search');
const type = (text: string) => fireEvent.changeText(field(), text);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});

// 'Física' is typed 1 ms before 'F' would be sought and starts the 400 ms again, so 'F' is never
// reported. The pause gives the first entry, the submit the second; both come in lower case and
// without the accent.
test('a search waits for a pause in the typing, and comes at once on submit', () => {
  render(bar());
  type('F');
  wait(399);
  type('Física');
  wait(400);
  fireEvent(field(), 'submitEditing');
  expect(calls).toEqual([
    ['search', 'fisica'],
    ['search', 'fisica'],
  ]);
});

// Left empty, the field reports only `blur`; left with text, it reports only `end`, once a timer
// of 0 ms has run.
test('leaving the field ends the editing, with what was typed but for the blank of a completed word', () => {
  render(bar());
  fireEvent(field(), 'blur');
  type('Física ');
  fireEvent(field(), 'blur');
  wait(0);
  expect(calls).toEqual([
    ['blur', undefined],
    ['end', 'Física'],
  ]);
});

// The screen hands back 'Física' as `searchText`. That mustn't replace the 'Física ' in the field,
// or nobody could type a second word.
test('the blank of a completed word stays in the field, and is sought by nobody', () => {
  render(<TypedSearch />);
  type('Física ');
  fireEvent(field(), 'submitEditing');
  fireEvent.press(screen.getByLabelText('filter search'));
  expect(field().props.value).toBe('Física ');
  expect(calls).toEqual(['type', 'submit', 'filters'].map((name) => [name, 'Física']));
});

// 1000 ms is well past the pause of 400, so a search still waiting for 'Física' would show up
// here.
test('a cleared field stays cleared for its screen', () => {
  render(bar());
  type('Física');
  fireEvent.press(screen.getByLabelText('close search'));
  wait(1000);
  expect(calls).toEqual([['search'], ['end'], ['blur'], ['close']].map(([name]) => [name, undefined]));
  expect(screen.queryByLabelText('close search')).toBeNull();
});

// The mock blurs the field from within `dismiss`, while the emptying is still being handled; hence
// `blur` comes before `search` and `end`.
test('an emptied field, which gives up the focus at once, reports no letter that is gone', () => {
  render(bar());
  type('F');
  jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => void fireEvent(field(), 'blur'));
  type('');
  expect(calls).toEqual([['blur'], ['search'], ['end']].map(([name]) => [name, undefined]));
});

// A cleared field gives an empty string here, not undefined as in the callbacks for a search and
// its end.
test('the way to the filters is told what was typed, which needs no end of the editing', () => {
  const texts: unknown[] = [];
  render(<ShadowSearchBar searchText="first" advancedSearch onPressAdvancedSearch={(text) => texts.push(text)} />);
  const open = () => fireEvent.press(screen.getByLabelText('filter search'));
  open();
  type('Física');
  open();
  fireEvent(field(), 'blur');
  open();
  fireEvent.press(screen.getByLabelText('close search'));
  open();
  expect(texts).toEqual(['first', 'Física', 'Física', '']);
});

test('its screen sets the text without being told', () => {
  render(bar('first'));
  type('typed');
  screen.rerender(bar('second'));
  expect(field().props.value).toBe('second');
  act(() => handle.current?.resetSearch(''));
  expect(field().props.value).toBe('');
  expect(screen.queryByLabelText('close search')).toBeNull();
  wait(1000);
  type('left');
  screen.unmount();
  wait(1000);
  expect(calls).toEqual([]);
});

// The timer of 0 ms after a blur leaves room for the press to take effect. 'first' is searched;
// 'opened' finds the screen out of focus, so the field falls back to 'first'; 'gone' is dropped
// with the unmount.
test('a press out of the field searches, unless it takes the field away or opens another screen', () => {
  let isFocused = true;
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>;
  const filters: unknown[] = [];
  render(
    <NavigationContext value={navigation}>
      <ShadowSearchBar onEndEditing={log('end')} advancedSearch onPressAdvancedSearch={(text) => filters.push(text)} />
    </NavigationContext>,
  );
  const leave = (text: string) => {
    type(text);
    fireEvent(field(), 'blur');
  };
  leave('first');
  wait(0);
  leave('opened');
  isFocused = false;
  wait(0);
  expect(field().props.value).toBe('first');
  fireEvent.press(screen.getByLabelText('filter search'));
  expect(filters).toEqual(['first']);

  isFocused = true;
  leave('gone');
  screen.unmount();
  wait(1000);
  expect(calls).toEqual([['end', 'first']]);
});

// The sheet is open when the timer of 0 ms runs, so `end` waits for the first closing, and opening
// and closing again adds no second one. The last closing also leaves the shared store without an
// open sheet.
test('a press that opens a sheet searches once it has closed', () => {
  const setOpen = (isOpen: boolean) => act(() => void store.dispatch(ConfigActions.setIsOpenModal(isOpen)));
  render(bar());
  type('typed');
  fireEvent(field(), 'blur');
  setOpen(true);
  wait(0);
  expect(calls).toEqual([]);
  setOpen(false);
  setOpen(true);
  setOpen(false);
  expect(calls).toEqual([['end', 'typed']]);
});

test('a press on a phone ends the editing of a search, which it does by itself in a browser', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReturnValue(undefined);
  // `spyOn` on a method that is spied on already gives back the same mock, whose earlier calls
  // would count below.
  dismiss.mockClear();
  const order: string[] = [];
  render(
    <>
      {bar()}
      <Touchable onPress={() => order.push('pressed')} accessibityText="chip" />
    </>,
  );
  const press = () => fireEvent.press(screen.getByLabelText('chip'));
  press();
  expect(dismiss).not.toHaveBeenCalled();
  // The mock only notes the call, so the blur is sent by hand afterwards. 'pressed' stands before
  // 'left', as the press acts before the field is left.
  dismiss.mockImplementation(() => void order.push('left'));
  fireEvent(field(), 'focus');
  press();
  fireEvent(field(), 'blur');
  press();
  expect(order).toEqual(['pressed', 'pressed', 'left', 'pressed']);
  dismiss.mockRestore();
});
