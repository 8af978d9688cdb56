/*
 * Tests the map feature from three sides: its workflows against a store with prepared answers, the
 * pure drawing and zoom functions, and the rendered DefaultModal. The workflow tests dispatch a
 * request through ask and check the state it returns, while calls records what was requested.
 * Paths without a prepared answer fail, and several tests use that to produce an error.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import ConfigActions from '../../core/config/configSlice';
import { getTheme } from '../../core/theme/Theme';
import { openLink } from '../../platform/links';
import { openFeatures } from '../../testing/openFeatures';
import { additions } from '../shared/additions';
import { map } from '.';
import { DefaultModal } from './components/DefaultModal';
import { drawMarkers } from './drawMarkers';
import type { MarkerDetail } from './MapApi';
import { getZoomMultiple } from './mapPoints';
import MapActions from './mapSlice';

// DefaultModal is rendered without a store, so the selector hands back this one entry. The row
// with two menus expects it as the webview.
jest.mock('../../core/store/hooks', () => ({ useAppSelector: () => [{ key: 'RESTAURANTS', id: '1', title: 'Food' }] }));
jest.mock('../../platform/links', () => ({ openLink: jest.fn(async () => undefined) }));

const { markersRequest, layerMarkersRequest, markerDetailRequest } = MapActions;
/**
 * Coordinates are strings here, as in most answers below; one drawing test mixes in a number to
 * show that both forms mean the same place.
 */
const library = { nid: '1', entity: 'library', title: 'Library', latitude: '41.6', longitude: '2.7' };

/**
 * The categories come from the configuration, so it has to be in the store before places are
 * requested.
 */
async function open(answers: Record<string, unknown>) {
  const opened = await openFeatures([additions, map], answers);
  const mapData = { tags: ['library', 'technologicalsupport', 'event', 'publicservice'] };
  opened.store.dispatch(ConfigActions.configSuccess([], mapData, [], []));
  return opened;
}

// The path asked for lacks technologicalsupport although the configuration offers it. Event 8 has
// no location and yields no marker, while event 7 yields one for each of its days.
test('without a chip all categories come, and neither icons nor one event can keep the others away', async () => {
  const days = [
    { start_date: '2025-03-03 10:00', latitude: '41.5', longitude: '2.5' },
    { start_date: '2025-03-04 10:00', latitude: '41.5', longitude: '2.5' },
  ];
  const answers = {
    '/cms/map/library,event,publicservice': [
      { nid: '7', entity: 'event', location: days },
      { nid: '8', entity: 'event' },
      { nid: '9', entity: 'publicservice', public_service_category: '5' },
      library,
    ],
    '/cms/publicservicecategory': [{ tid: 5, icon: 'health' }],
  };
  // An empty search text must not reach the query at all.
  const { ask, calls } = await open(answers);
  const found = await ask(markersRequest([], ''));
  const { markers } = found.map;
  expect(found.additions.publicServices).toEqual({ all: [{ tid: 5, icon: 'health' }] });
  expect(calls[0]?.queryParams).not.toHaveProperty('search');
  expect(markers).toEqual([
    expect.objectContaining({ nid: '9' }),
    library,
    ...days.map((day) => expect.objectContaining({ nid: '7', ...day })),
  ]);

  // The answers object is changed in place between requests. A failure of the icons is reported
  // but must end the loading.
  Object.assign(answers, { '/cms/publicservicecategory': new Error('down') });
  expect((await ask(markersRequest([]))).map).toMatchObject({ loadingMarkers: false, failure: { error: 'down' } });
  // This promise never settles. The four places (public service, library and two event days) have
  // to be there all the same.
  Object.assign(answers, { '/cms/publicservicecategory': () => new Promise(() => undefined) });
  const state = (await ask(markersRequest([]))).map;
  expect(state).toMatchObject({ loadingMarkers: false, failure: null });
  expect(state.markers).toHaveLength(4);
});

test('a new choice takes away what it leaves out, also when it fails or one place is shown alone', async () => {
  const bus = { nid: '2', entity: 'transport', title: 'Tram' };
  const { ask, store } = await open({ '/cms/map/library,transport': [library, bus] });
  await ask(markersRequest(['library', 'transport']));
  // No answer is prepared for transport alone, so this request fails. The tram remains from the
  // earlier markers, and the library goes because the new choice leaves it out.
  expect((await ask(markersRequest(['transport']))).map.markers).toEqual([bus]);
  // What a new search would find can't be told from the old markers, so nothing is left after the
  // failure.
  expect((await ask(markersRequest([], 'lib'))).map.markers).toEqual([]);

  // Dispatched without waiting, so the next request overtakes it. Its late answer must not replace
  // the library that is shown alone.
  store.dispatch(markersRequest(['library', 'transport']));
  expect((await ask(markersRequest([], undefined, [library]))).map.markers).toEqual([library]);
});

test('what was shown alone never passes for all places, which are there again also without an answer', async () => {
  const bus = { nid: '2', entity: 'transport', title: 'Tram' };
  const all = '/cms/map/library,event,publicservice';
  const answers: Record<string, unknown> = { [all]: new Error('down') };
  const { ask } = await open(answers);
  await ask(markersRequest([], undefined, [library]));
  // Only a single place was handed in so far and no full answer has come, so the result is empty
  // rather than that one library.
  expect((await ask(markersRequest([]))).map.markers).toEqual([]);
  answers[all] = [library, bus];
  await ask(markersRequest([]));
  await ask(markersRequest([], undefined, [library]));
  answers[all] = new Error('down');
  // The last full answer held library and tram. Although the library was shown alone in between,
  // the tram is found again by its category, and both return without a chip.
  expect((await ask(markersRequest(['transport']))).map.markers).toEqual([bus]);
  expect((await ask(markersRequest([]))).map.markers).toEqual([library, bus]);
});

test('layers that are switched off ask for nothing, and a failure leaves what is there', async () => {
  const { ask, calls } = await open({ '/cms/map/wifi,accessibility': [{ nid: '3', entity: 'wifi' }] });
  await ask(layerMarkersRequest(['wifi', 'accessibility']));
  const { layerMarkers, failure } = (await ask(layerMarkersRequest(['wifi']))).map;
  // The first request asked for both layers at once. Wi-Fi alone has no prepared answer, so it
  // fails, and the zone that was loaded before stays.
  expect([layerMarkers.length, failure]).toEqual([1, { error: 'Not expected: /cms/map/wifi' }]);
  expect((await ask(layerMarkersRequest([]))).map.layerMarkers).toEqual([]);
  // Two calls for three requests: the empty choice clears the layers without asking.
  expect(calls).toHaveLength(2);
});

test('a place opens before its notices and menus, each of which may hang or fail', async () => {
  // Neither an empty string nor null is a coordinate; both arrive in the detail as 0.
  const bus = { nid: '4', title: 'Bus', latitude: '', longitude: null };
  const { ask, calls } = await open({
    '/cms/transport/4': [bus],
    '/cms/accessibility': [{ nid: '5' }, { nid: '5' }],
    '/cms/transportnotice': () => new Promise(() => undefined),
    '/cms/restaurant/4': [{ nid: '4' }],
    '/cms/restaurant/menu/4': new Error('down'),
  });
  const state = await ask(markerDetailRequest('transport', '4'));
  expect(state.map.markerDetail).toEqual({ ...bus, entity: 'transport', latitude: 0, longitude: 0 });
  // The repeated notice appears once, yet moreOne is still true. The transport notices never
  // answer, and toEqual treats an undefined entry like an absent one.
  expect(state.additions.notices).toEqual({
    'accessibility transport 4': {
      type: 'accessibility',
      items: [{ nid: '5', entity: 'accessibility' }],
      moreOne: true,
    },
    'transportnotice transport 4': undefined,
  });
  // The first call fetches the place itself; the next one has to name it as the location.
  expect(calls[1]?.queryParams).toMatchObject({ location_id: '4' });
  // A menu that failed is stored as null, and the restaurant opens regardless.
  expect((await ask(markerDetailRequest('restaurant', '4'))).additions.menus).toEqual({ 4: null });
});

test('another campus takes away the places and the text of the last one', async () => {
  const { ask, store } = await open({ '/cms/map/library': [library], '/cms/wifi/info': [{ body: 'Wi-Fi' }] });
  await ask(markersRequest(['library']));
  expect((await ask(MapActions.wifiRequest())).map).toMatchObject({ markers: [library], wifiInfo: 'Wi-Fi' });
  // The campus change alone has to clear markers and text, before any new request is made.
  store.dispatch(MapActions.changeMapCampus('2'));
  expect(store.getState().map).toMatchObject({ campus: '2', markers: [], wifiInfo: null });
});

// Monday and Tuesday share a point, so coordinates alone can't tell which day was pressed.
test('of two days at one place the chosen one is shown, and the other is listed', async () => {
  const [monday, tuesday, elsewhere] = [
    { start_date: '2025-03-03 10:00', latitude: '41.5', longitude: '2.5' },
    { start_date: '2025-03-04 10:00', latitude: '41.5', longitude: '2.5' },
    { start_date: '2025-03-04 10:00', latitude: '41.7', longitude: '2.5' },
  ];
  const { ask } = await open({
    '/cms/event/7': [{ nid: '7', location: [monday, tuesday, elsewhere] }],
    '/cms/accessibility': [],
  });
  // Longitude comes before latitude in this call. Tuesday becomes the detail itself and is taken
  // out of the list, which keeps Monday and the day elsewhere.
  const { markerDetail } = (await ask(markerDetailRequest('event', '7', 2.5, 41.5, tuesday.start_date))).map;
  expect(markerDetail).toMatchObject({ start_date: tuesday.start_date, location: [monday, elsewhere] });
});

// Both days have an empty latitude and the request carries 0 and 0, which leaves the start date as
// the only thing to choose by.
test('a day without a point on the map is found by its start', async () => {
  const days = ['2025-03-03 10:00', '2025-03-04 10:00'].map((start_date) => ({ start_date, latitude: '' }));
  const { ask } = await open({ '/cms/event/7': [{ nid: '7', location: days }], '/cms/accessibility': [] });
  const { markerDetail } = (await ask(markerDetailRequest('event', '7', 0, 0, '2025-03-04 10:00'))).map;
  expect(markerDetail).toMatchObject({
    start_date: '2025-03-04 10:00',
    location: [{ start_date: '2025-03-03 10:00' }],
  });
});

test('the building of a notice is shown where it stands itself', async () => {
  const { ask } = await open({ '/cms/library/1': [library], '/cms/accessibility': [] });
  // The point passed along is 2.9 and 41.9, but the library's own 2.7 and 41.6 must win.
  const { markerDetail } = (await ask(markerDetailRequest('library', '1', 2.9, 41.9))).map;
  expect(markerDetail).toMatchObject({ latitude: '41.6', longitude: '2.7' });
});

// The second library differs only in its number type and has the same key. Those at 0 and 0, of an
// unknown entity or with an unmapped icon give no pin, and the zone without a radius gives no
// circle.
test('only what is somewhere is drawn, and each place once', () => {
  const markers = [
    library,
    { ...library, latitude: 41.6 },
    { ...library, nid: '2', latitude: 0, longitude: 0 },
    { ...library, nid: '3', entity: 'unknown' },
    { ...library, nid: '4', entity: 'publicservice', publicServiceIcon: 'mail' },
    { ...library, nid: '5', entity: 'publicservice', publicServiceIcon: 'health' },
    { ...library, nid: '6', entity: 'wifi', radio: '50' },
    { ...library, nid: '7', entity: 'wifi' },
  ];
  const { pins, circles } = drawMarkers(markers, getTheme(false), jest.fn());
  expect(pins.map(({ key }) => key)).toEqual(['library 1 41.6 2.7', 'publicservice 5 41.6 2.7']);
  // One zone makes two circles: its radius of 50 and an inner one of 50 * 0.6 = 30.
  expect(circles.map(({ radius }) => radius)).toEqual([50, 30]);
});

test('places at one point each have a pin that can be pressed', () => {
  const markers = ['1', '2', '3'].map((nid) => ({ ...library, nid }));
  const { pins } = drawMarkers(markers, getTheme(false), jest.fn());
  expect(pins[0]).toMatchObject({ latitude: 41.6, longitude: 2.7 });
  // Five decimals of latitude are about a metre, so the three pins must stand visibly apart and
  // not just differ by rounding.
  expect(new Set(pins.map(({ latitude, longitude }) => `${latitude.toFixed(5)} ${longitude.toFixed(5)}`)).size).toBe(3);
  // The second pin moves 8 metres and the third 8 * √2, about 11.3. That is roughly 0.0001
  // degrees, well under the limit.
  expect(pins.every(({ latitude }) => Math.abs(latitude - 41.6) < 0.0002)).toBe(true);
});

test('header and footer keep room for the places, also on a phone held sideways', () => {
  const theme = getTheme(false);
  const upright = getZoomMultiple(120, 60, theme, { width: 400, height: 800 });
  expect(upright).toMatchObject({ top: theme.dimensions.marker_regular + 120, left: 20 });
  const { top, bottom } = getZoomMultiple(120, 60, theme, { width: 800, height: 300 });
  // At a height of 300 the paddings have to leave more than 50 for the places themselves.
  expect(top + bottom).toBeLessThan(250);
});

const place: MarkerDetail = { nid: '4', title: 'Canteen', entity_relation: 'building', relation_id: '9' };
/**
 * A menu counts only with a link; the row with the name alone expects no button.
 */
const today = { name: 'Today', link_menu: 'https://menu.example' };

// Each row gives a name, the fields laid over the canteen, the button's text and the arguments of
// the one call it makes. An empty text means no button and no call.
test.each<[string, Partial<MarkerDetail>, string, unknown[]]>([
  ['a restaurant without menus', { entity: 'restaurant' }, '', []],
  ['a restaurant whose menu is not written yet', { entity: 'restaurant', menus: [{ name: 'Soon' }] }, '', []],
  ['a restaurant with one menu', { entity: 'restaurant', menus: [today] }, 'See menu', ['https://menu.example']],
  [
    'a restaurant with two menus',
    { entity: 'restaurant', menus: [today, today] },
    'See menu',
    ['RES_MENU', { menus: [today, today], webview: expect.objectContaining({ key: 'RESTAURANTS' }) }],
  ],
  ['an accessibility notice', { entity: 'accessibility' }, 'View building', ['building', '9', undefined, undefined]],
  [
    'a transport notice',
    { entity: 'transportnotice', transport_id: '6' },
    'View transport',
    ['transport', '6', undefined, undefined],
  ],
  ['a library', { entity: 'library' }, '', []],
  ['a notice that names no place', { entity: 'accessibility', relation_id: '' }, '', []],
])('%s leads on where it can', (_name, fields, button, expected) => {
  // One mock stands for links, markers and screens alike, so a call to the wrong one still shows
  // in the arguments.
  const lead = jest.fn();
  jest.mocked(openLink).mockImplementation(async (link) => lead(link));
  render(<DefaultModal data={{ ...place, ...fields }} navigateToMarker={lead} navigateToScreen={lead} />);
  expect(screen.queryByTestId('MapModalButtons')).toBeNull();
  if (button) fireEvent.press(screen.getByText(button));
  else expect(screen.queryByText(/See menu|View/)).toBeNull();
  expect(lead.mock.calls).toEqual(expected.length ? [expected] : []);
});

test('long groups of notices unfold, and each notice opens', () => {
  const navigateToMarker = jest.fn();
  // The index serves as nid, so loop, the third text, gets 2, which the last expectation relies
  // on.
  const group = (type: string, texts: string[]) => ({
    type,
    items: texts.map((description, nid) => ({ nid, description })),
    moreOne: texts.length > 1,
  });
  const notices = [group('accessibility', ['ramp', 'lift', 'loop']), group('transportnotice', ['stop'])];
  render(
    <DefaultModal data={{ ...place, notices }} navigateToMarker={navigateToMarker} navigateToScreen={jest.fn()} />,
  );
  // Folded, each group shows its first notice: ramp and stop are there, lift isn't.
  expect([screen.queryByText('ramp'), screen.queryByText('lift'), screen.queryByText('stop')]).toEqual([
    expect.anything(),
    null,
    expect.anything(),
  ]);
  fireEvent.press(screen.getByText('See all'));
  expect(screen.queryByText('See all')).toBeNull();
  fireEvent.press(screen.getByText('loop'));
  // The group's type is passed as the entity; these notices have no coordinates, hence the two
  // undefined values.
  expect(navigateToMarker).toHaveBeenCalledWith('accessibility', 2, undefined, undefined);
});
