/*
 * Runs the spacesUse feature in a store of its own against canned answers, which are keyed by
 * endpoint path, and checks the state or the outcome that they lead to. Lists, the widget and the
 * detail are requested with `ask`, whose result is the state to look at; an action on a workplace
 * goes through `sendChange`, which hands the outcome to a callback. The last two tests call the
 * reader of codes and the status table directly, without a store.
 */
import { Translator } from '../../core/i18n/Translator';
import { sendChange } from '../../core/store/changes';
import { getTheme } from '../../core/theme/Theme';
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { spacesUse } from '.';
import { getDataQr } from './getDataQr';
import SpacesUseActions from './spacesUseSlice';
import { getSpaceStatus } from './spaceTables';

/**
 * The base path under which the answers below are keyed.
 */
const SPACES = '/general/spaces';
const desk = { espacio: { codigo_espacio: 'PT-1' } };
const room = { espacio: { codigo_espacio: 'SR-1' } };

test('the widget has the occupied workplaces, then the most used ones, and a failure of either is one', async () => {
  const [occupied, used] = [`${SPACES}/occupiedspacesuser`, `${SPACES}/moreused`];
  const { ask, answers } = await openFeatures([spacesUse], {
    [occupied]: { items: [desk] },
    [used]: { items: [room, desk] },
  });
  const load = async () => (await ask(SpacesUseActions.spacesWidgetRequest())).spacesUse.widgetSpaces;
  // `desk` stands there twice: the two lists are joined in order, [desk] and then [room, desk],
  // and a workplace that is in both is not dropped.
  expect(await load()).toMatchObject({ newPage: [desk, room, desk], loading: false, isServiceError: false });
  // A record without `items` counts as no most used workplaces, so the occupied ones are still
  // shown.
  answers[used] = {};
  expect(await load()).toMatchObject({ newPage: [desk] });
  // A text is no record, so the whole widget fails although the occupied list arrived in order.
  answers[used] = '<html>';
  expect(await load()).toMatchObject({ newPage: null, isServiceError: true });
  answers[used] = { items: [] };
  // The occupied list is read more strictly: without `items` it is wrong data, even beside a valid
  // list of used ones.
  answers[occupied] = {};
  expect(await load()).toMatchObject({ newPage: null, isServiceError: true });
});

test('a list asks for no more than what was chosen, in the name of the person’s account', async () => {
  // Must be stored before the requests, since the workflow reads the account name from the
  // preferences when it asks.
  await DevicePreferences.setItem('preferred_username', 'ana.gil');
  const { ask, calls } = await openFeatures([spacesUse], {
    [`${SPACES}/obtainspaces`]: { items: [desk], hasMore: true },
  });
  const state = await ask(SpacesUseActions.spacesRequest({ statusId: 'LIBRE', spaceType: null, search: '' }, 1));
  expect(state.spacesUse.spaces).toMatchObject({ newPage: [desk], hasMorePages: true });
  await ask(SpacesUseActions.spacesRequest({ statusId: 'LIBRE', spaceType: 2, search: 'Sala' }));
  const shared = { 'custom:user_identity': 'ana.gil', language: expect.any(String), status: 'LIBRE' };
  // A page that was left out is asked for as 0, and an empty search goes out as null, not as an
  // empty text.
  expect(calls.map(({ queryParams }) => queryParams)).toEqual([
    { ...shared, page: 1, search: null, space_type_id: null },
    { ...shared, page: 0, search: 'Sala', space_type_id: 2 },
  ]);
});

/**
 * The status in `response` lets the workflow tell a refusal (404) from a breakdown (502). The
 * plain `Error` in the table has no response at all.
 */
const refusal = (statusCode: number) => Object.assign(new Error('refused'), { response: { statusCode, body: '' } });

// The last two columns keep "not found" apart from "failed": null with false means that there is
// no such workplace, null with true that nobody knows.
test.each([
  ['a record', desk.espacio, desk.espacio, false],
  ['an empty answer', '', null, false],
  ['an empty record', {}, null, false],
  ['a code that is turned down', refusal(404), null, false],
  ['a broken service', refusal(502), null, true],
  ['no answer', new Error('Network error'), null, true],
  ['a page of a gateway', '<html>', null, true],
])('a workplace by its code: %s', async (_case, answer, spaceDetail, isDetailServiceError) => {
  const { ask } = await openFeatures([spacesUse], { [`${SPACES}/obtainspace`]: answer });
  const state = await ask(SpacesUseActions.spaceDetailRequest('PT-1'));
  expect(state.spacesUse).toMatchObject({ spaceDetail, isDetailServiceError, loadingDetail: false });
});

// The last two columns are `changeCount` and `failureCount`. A lost answer raises both, as the
// change may have been stored. The status comes once as text and once as a number, and both must
// be understood.
test.each([
  [
    { errors: [{ status: '201', title: 'Yours' }] },
    { type: 'SELECT_SPACE_SUCCESS', message: 'Yours', isClocking: true },
    1,
    0,
  ],
  [
    { errors: [{ status: 400, title: 'Taken' }] },
    { type: 'SELECT_SPACE_FAILURE', error: 'Taken', isClocking: true },
    0,
    1,
  ],
  // It may be done all the same.
  [new Error('Network error'), { type: 'SELECT_SPACE_FAILURE', isClocking: true }, 1, 1],
])('an action answered with %j', async (answer, outcome, changeCount, failureCount) => {
  const { store, calls } = await openFeatures([spacesUse], { [`${SPACES}/spaceaction`]: answer });
  // Resolves only when the callback has the outcome, so the counts are read after the action has
  // ended.
  const told = await new Promise((resolve) => {
    sendChange(store.dispatch, SpacesUseActions.selectSpaceRequest('PT-1', 'USAR+FICHAR'), resolve);
  });
  expect(told).toEqual(outcome);
  expect(store.getState().spacesUse).toMatchObject({ changeCount, failureCount });
  expect(calls[0]).toMatchObject({
    method: 'post',
    queryParams: { space_code: 'PT-1' },
    body: { accion: 'USAR+FICHAR' },
  });
});

// When the mark occurs twice, the last one counts: A is passed over for PT-1. A text without the
// mark is taken as the code itself.
test('a code is read from the text of its picture', () => {
  expect(getDataQr('https://x.example/?P2_CODIGO:A&P2_CODIGO:PT-1')).toBe('PT-1');
  expect(getDataQr('PT-1')).toBe('PT-1');
});

// With a capacity of 1 the title has no numbers. With 4 places, 2 people leave room and bring no
// advice to go elsewhere, while 4 do. The last row's status yields neither text.
test.each([
  ['LIBRE', 0, 1, 'Available for use', undefined],
  ['OCUPADO', 1, 1, 'Occupied by', 'Please, select another position'],
  ['OCUPADO', 2, 4, 'Occupied by 2 of 4', undefined],
  ['OCUPADO', 4, 4, 'Occupied by 4 of 4', 'Please, select another position'],
  ['RESERVADO', 0, 1, undefined, undefined],
])('%s with %d of %d people', (status, people, capacity, title, subtitle2) => {
  // The expected texts are the English ones, so the language is set before they are looked up.
  Translator.locale = 'en';
  const told = getSpaceStatus(status, people, capacity, getTheme(false));
  expect([told?.title, told?.subtitle2]).toEqual([title, subtitle2]);
});
