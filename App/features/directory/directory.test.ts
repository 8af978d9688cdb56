/*
 * Checks the directory feature from the dispatched request to the query sent and the state that
 * results. The first tests use one canned answer and a chosen campus. Those on restaurants add the
 * additions feature, which holds the menus, and change the answers and the connection between
 * requests.
 */
import ConfigActions from '../../core/config/configSlice';
import type { Action } from '../../core/store/action';
import { openFeatures } from '../../testing/openFeatures';
import { additions } from '../shared/additions';
import { countMenus } from '../shared/directory/menus';
import { directory } from '.';
import {
  DirectoryActions,
  EmergencyDirectoryActions,
  RestaurantsActions,
  SportsActions,
  TechnologicalSupportDirectoryActions,
  TransportDirectoryActions,
} from './directorySlices';

/**
 * Gives the state after the request together with the query of the first call made.
 */
async function answer(request: Action, path: string, data: unknown) {
  const { ask, calls, store } = await openFeatures([directory], { [path]: data });
  // Has to come before the request, because the workflows read the campus from the store when they
  // run.
  store.dispatch(ConfigActions.setCampus([], '2'));
  return { state: await ask(request), query: calls[0]?.queryParams };
}

/**
 * Each query carries a language as well; which one does not matter here.
 */
const langcode = expect.any(String);

// An empty text gives main: 1. For 'dean' main is undefined, which toEqual treats like a missing
// key, whereas the emergency query for 'fire' must hold an empty string.
test.each([
  [DirectoryActions.contactsRequest('', 0), 'directory', { search: '', page: 0, main: 1, campus_id: '2' }],
  [DirectoryActions.contactsRequest('dean', 1), 'directory', { search: 'dean', page: 1, campus_id: '2' }],
  [
    EmergencyDirectoryActions.contactsEmergencyRequest('fire', 0),
    'emergency',
    { search: 'fire', page: 0, main: '', campus_id: '2' },
  ],
  [
    TechnologicalSupportDirectoryActions.contactsTechnologicalRequest('', 0),
    'technologydirectory',
    { search: '', page: 0, main: 1 },
  ],
  [TransportDirectoryActions.transportsRequest(3), 'transportdirectory', { page: 3, campus_id: '2' }],
])('%j asks "%s"', async (request, path, query) => {
  expect((await answer(request, `/cms/${path}`, [])).query).toEqual({ ...query, langcode });
});

test('a contact is listed once, and the beginning of the list is kept with its campus', async () => {
  // Null is dropped, and of the two entries with nid '1' the first one wins, so 'Again' is gone.
  const contacts = [{ nid: '1', title: 'Dean' }, null, { nid: '1', title: 'Again' }, { nid: '2' }];
  const { state } = await answer(DirectoryActions.contactsRequest('', 0), '/cms/directory', contacts);
  const kept = [{ nid: '1', title: 'Dean' }, { nid: '2' }];
  expect(state.directory).toMatchObject({ contacts: kept, storedPage: kept, storedCampus: '2', loading: false });
});

test('places get their kind, and their coordinates as numbers', async () => {
  // The trailing space in '41.5 ' does no harm, while an empty or missing coordinate becomes NaN
  // and not 0. toEqual takes NaN as equal to NaN.
  const { state } = await answer(SportsActions.sportsRequest(0), '/cms/sportsfacility', [
    { nid: '1', latitude: '41.5 ', longitude: '2' },
    { nid: '2', latitude: '' },
  ]);
  expect(state.sports.sports).toEqual([
    { nid: '1', entity: 'sportsfacility', latitude: 41.5, longitude: 2 },
    { nid: '2', entity: 'sportsfacility', latitude: Number.NaN, longitude: Number.NaN },
  ]);
});

test('a page of restaurants is there before their menus, and each menu as soon as it comes', async () => {
  // Menu 1 never settles, yet the request for the list still finishes, which shows that it does
  // not wait for menus. Undefined marks a menu still awaited; the empty list and the text that is
  // no list both end as null.
  const { ask, calls } = await openFeatures([additions, directory], {
    '/cms/restaurant': ['1', '2', '3', '4'].map((nid) => ({ nid })),
    '/cms/restaurant/menu/1': () => new Promise(() => undefined),
    '/cms/restaurant/menu/2': [{ name: 'Today' }, { name: 'Tomorrow' }],
    '/cms/restaurant/menu/3': [],
    '/cms/restaurant/menu/4': '<html>',
  });
  const state = await ask(RestaurantsActions.restaurantsRequest('', 2));
  expect(state.restaurants.restaurants).toHaveLength(4);
  expect(state.additions.menus).toEqual({
    1: undefined,
    2: [{ name: 'Today' }, { name: 'Tomorrow' }],
    3: null,
    4: null,
  });
  // Page 2 belongs to the restaurants, and the four menus each start at their own page 0.
  expect(calls.map(({ queryParams }) => queryParams?.page)).toEqual([2, 0, 0, 0, 0]);
});

test('a menu of the last time stands in for one that cannot be had only without a connection', async () => {
  const MENU = '/cms/restaurant/menu/1';
  const { ask, answers, store } = await openFeatures([additions, directory], {
    '/cms/restaurant': [{ nid: '1' }],
    [MENU]: [{ name: 'Monday' }],
  });
  const menusAfter = async () => (await ask(RestaurantsActions.restaurantsRequest('', 0))).additions.menus;
  const monday = await menusAfter();
  expect(monday).toEqual({ 1: [{ name: 'Monday' }] });
  // The menu fails from here on, while the restaurants still answer. Offline, Monday's menu has to
  // stay.
  answers[MENU] = new Error('down');
  store.dispatch(ConfigActions.setInternetConnection(false));
  expect(await menusAfter()).toEqual(monday);
  store.dispatch(ConfigActions.setInternetConnection(true));
  // The restaurants of the last time are shown then.
  answers['/cms/restaurant'] = new Error('down');
  // Now the list fails too, so the nid comes from the stored page. With a connection the failed
  // menu turns to null, and Monday's is not kept.
  expect(await menusAfter()).toEqual({ 1: null });
});

// One menu counts when it has a link, and two count without any; a single one without a link gives
// 0.
test.each([
  [[{ name: 'Week', link_menu: 'menus.example' }], 1],
  [[{ name: 'Today' }, { name: 'Tomorrow' }], 2],
  [[{ name: 'Still to be written' }], 0],
])('of the menus %j one can open %i', (menus, count) => expect(countMenus(menus)).toBe(count));
