/*
 * Runs the filter screen in a real navigation stack and checks what it hands over, and when.
 * Callbacks and route changes are written into one shared list, so the expectations cover their
 * order as well as their values. Each test begins with `open`, which empties that list and renders
 * the screen; the small helpers then press and read what is shown.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { configSlice } from '../../../core/config/configSlice';
import { Translator } from '../../../core/i18n/Translator';
import { provideUser } from '../../../testing/provideUser';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { DateRange } from './DateRange';
import { FilterScreen, type FilterScreenProps } from './FilterScreen';

interface GrantFilters {
  country?: { name: string; code: number };
  credits?: string;
  status?: string;
  from?: string;
  to?: string;
}

const Stack = createNativeStackNavigator();
const STATUSES = [
  { tid: 'O', name: 'Open' },
  { tid: 'C', name: 'Closed' },
];

let calls: unknown[][] = [];
/**
 * `log('apply')(x)` adds `['apply', x]`; a callback without arguments leaves just its name.
 */
const log =
  (name: string) =>
  (...values: unknown[]) =>
    void calls.push([name, ...values]);

/**
 * Plays the part of a feature's screen. The search is kept in state, so a stored search comes back
 * as a prop. The spread stands after `onApply`, which a test may thus replace, but before `search`
 * and `onSearch`, which stay under this component's control.
 */
function GrantFilterScreen(stored: Partial<FilterScreenProps<GrantFilters>>) {
  const [search, setSearch] = useState(stored.search);
  const storeSearch = (text?: string) => {
    log('search')(text);
    setSearch(text);
  };
  return (
    <FilterScreen<GrantFilters> onApply={log('apply')} {...stored} search={search} onSearch={storeSearch}>
      {({ filters, change, choice }) => (
        <>
          <FullScreenTextSelector {...choice('country', 'Country')} />
          <TagGroup
            tags={STATUSES}
            allowDeselectAll
            defaultTagId={filters.status}
            onPressTag={(status) => change({ status })}
          />
          <FloatingLabelInputCard
            label="Credits"
            defaultValue={filters.credits}
            onChangeInput={(credits) => change({ credits })}
          />
          <DateRange title="Stay" from={filters.from} to={filters.to} onChange={(from, to) => change({ from, to })} />
        </>
      )}
    </FilterScreen>
  );
}

/**
 * LIST lies beneath FILTERS from the start, so stepping back shows up as `['on', 'LIST']`.
 */
function open(stored: Partial<FilterScreenProps<GrantFilters>>) {
  Translator.locale = 'en';
  provideUser({ timeZone: 'Europe/Madrid' });
  calls = [];
  render(
    <Provider store={legacy_createStore(combineReducers({ config: configSlice.reducer }))}>
      <NavigationContainer
        initialState={{ routes: [{ name: 'LIST' }, { name: 'FILTERS', params: { webview: { title: 'Grants' } } }] }}
        onStateChange={(state) => log('on')(state?.routes.at(-1)?.name)}
      >
        <Stack.Navigator>
          <Stack.Screen name="LIST">{() => null}</Stack.Screen>
          <Stack.Screen name="FILTERS">{() => <GrantFilterScreen {...stored} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Compares with false strictly: a missing `aria-disabled` doesn't pass as active.
 */
const canApply = () => screen.getByText('Apply filters').props['aria-disabled'] === false;
const search = () => screen.getByPlaceholderText('Advanced search');

test('the stored filters are edited as a copy, which Apply hands over once before it steps back', () => {
  const country = { name: 'Freedonia', code: 1 };
  open({ filters: { country, status: 'O', from: '2025-03-05' } });
  for (const shown of ['Grants', 'Freedonia', 'From 05/03/2025']) expect(screen.getAllByText(shown)).toBeTruthy();
  expect(canApply()).toBe(false);

  press('Closed');
  expect(canApply()).toBe(true);
  // Choosing the stored status again makes the copy equal to the stored filters by content, so
  // there is nothing to apply.
  press('Open');
  expect(canApply()).toBe(false);
  // Pressing the selected tag deselects it, which removes `status` from the copy.
  press('Open');
  fireEvent.changeText(screen.getByLabelText('Credits'), '6');
  fireEvent.press(screen.getByLabelText('Clean: From'));
  expect(calls).toEqual([]);
  // Both presses happen before the screen can go away, so the second one reaches `apply` again and
  // has to be stopped by its `isApplied` flag.
  act(() => {
    press('Apply filters');
    press('Apply filters');
  });
  expect(calls).toEqual([
    ['apply', { country, credits: '6' }],
    ['on', 'LIST'],
  ]);
});

test('Clean empties every field and the search, and Apply then hands over no filters and opens the results', () => {
  open({
    filters: { country: { name: 'Freedonia', code: 1 }, status: 'O', credits: '6' },
    search: 'erasmus',
    openResults: log('results'),
  });
  // No initial filters are given, so cleaning leads to an empty copy. The fields are mounted anew,
  // which is why the credits field loses its text too.
  press('Clean');
  expect([screen.queryByText('Freedonia'), search().props.value]).toEqual([null, '']);
  expect(screen.getByLabelText('Credits').props.value).toBe('');
  press('Apply filters');
  // The search goes first, its empty text turned into undefined. An empty copy equals the initial
  // one and is handed over as null. No route change follows, as `openResults` replaces going back.
  expect(calls).toEqual([['search', undefined], ['apply', null], ['results']]);
});

test('a search is applied like the filters, also while its field still has the focus', () => {
  open({ filters: { status: 'O' } });
  fireEvent.changeText(search(), 'Física');
  press('Apply filters');
  // The filters didn't change, so `apply` isn't logged, and the search isn't stored a second time
  // on leaving.
  expect(calls).toEqual([
    ['search', 'Física'],
    ['on', 'LIST'],
  ]);
});

// Each case has a name, an edit and the calls expected after stepping back. A cleaned search stays
// stored although its field is empty, whereas a typed one is stored before the route changes.
test.each([
  ['Clean takes nothing away until it is applied', () => press('Clean'), [['on', 'LIST']]],
  [
    'a typed search counts',
    () => fireEvent.changeText(search(), 'Física'),
    [
      ['search', 'Física'],
      ['on', 'LIST'],
    ],
  ],
])('whoever steps back without applying: %s', (_case, edit, expected) => {
  open({ filters: { status: 'O' }, search: 'erasmus' });
  edit();
  fireEvent.press(screen.getByLabelText('back'));
  expect(calls).toEqual(expected);
});

test('a typed search that is not applied is given up where the screen says so', () => {
  open({ search: 'erasmus', dropsSearch: true });
  fireEvent.changeText(search(), 'Física');
  fireEvent.press(screen.getByLabelText('back'));
  // The same typing as above, but `dropsSearch` keeps it from being stored on leaving.
  expect(calls).toEqual([['on', 'LIST']]);
});
