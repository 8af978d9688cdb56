/*
 * Checks the feature from the mapping of fields up to the stored result. The first table calls
 * `readCard` directly; the next tests dispatch requests against canned answers and look at the
 * slice and the calls made. The last one renders the barcode alone, with texts that it can and
 * can't draw.
 */
import { render } from '@testing-library/react-native';
import { Path, Svg } from 'react-native-svg';
import ConfigActions from '../../core/config/configSlice';
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { virtualCard } from '.';
import { BarCode } from './components/BarCode';
import { type CardSource, readCard } from './readCard';
import type { CardItem } from './VCardApi';
import { VCardActions } from './vCardSlice';

const CARD = '/ac1/utilities/universitycard';
const NO_CARD = 'We have not found any card associated to you';
const NOT_VALID = 'Your card is not valid. It may be expired, deactivated or revoked';

/**
 * An error that carries its status in `response.statusCode`, for the cases where the service
 * refuses.
 */
const refusal = (statusCode: number) => Object.assign(new Error('Unknown error'), { response: { statusCode } });

// Each row has a source, its raw item, the fields expected in the card and the tabs in order. In
// the third, the empty `manual_photo` gives way to `photo`, and only the QR tab appears although
// `codbar` is filled: tabs are made from the raw item, which has no barcode field.
test.each<[CardSource, CardItem, object, string[]]>([
  [
    'own',
    { extnya: 'Ana Gil', linea2: 'Forestry', codbar: 77, codQR: 'Q-1', main_tab: 'barcode' },
    { extnya: 'Ana Gil', descripcion: 'Forestry', codbar: 77, qr_static: 'Q-1' },
    ['qr_static', 'barcode'],
  ],
  [
    'alternative',
    { nombre_completo: 'Ana Gil', documento: '1X', foto: 'abc', barcode: 'B-1', codQR: 'Q-1', main_tab: 'qr_static' },
    { extnya: 'Ana Gil', identificationCard: 'CC: 1X', endValidty: null, urlFoto: false, codbar: 'B-1' },
    ['barcode', 'qr_static'],
  ],
  [
    'contentService',
    {
      degree: 'Forestry\r\nMontealba',
      identification_card: '1X',
      photo: 'address',
      manual_photo: '',
      show_logo: 'true',
    },
    { descripcion: 'Forestry', foto: 'address', urlFoto: true, showLogo: true, codbar: '1X', qr_static: '1X' },
    ['qr_static'],
  ],
  ['contentService', { codBar: 'B-1', show_logo: 'TRUE' }, { showLogo: false, codbar: 'B-1' }, ['barcode']],
  ['own', {}, {}, []],
])('a card of the source "%s" with %j', (source, item, card, tabs) => {
  const read = readCard(source, item);
  // Compares only the fields that the row names; the others may have any value.
  expect(read).toMatchObject(card);
  expect(read.tabs.map(({ key }) => key)).toEqual(tabs);
});

test('each source is asked for the person in its own way', async () => {
  // The slash in the user name shows that it is encoded in the content service's path, as
  // "ana%2Fgil", but arrives unchanged as a query parameter.
  await DevicePreferences.setItems({ user_card: 'card-77', preferred_username: 'ana/gil' });
  // One answer serves two sources: the own card is read from `card`, the alternative one from
  // `uids`.
  const { ask, calls, store } = await openFeatures([virtualCard], {
    [CARD]: { card: { content: { extnya: 'Own' } }, uids: [{ content: { nombre_completo: 'Alternative' } }] },
    '/cms/digitalcard/ana%2Fgil': [{ name_surname: 'Published' }],
  });
  expect((await ask(VCardActions.vCardRequest())).vCard).toMatchObject({ isSuccess: true, data: { extnya: 'Own' } });
  expect((await ask(VCardActions.vCardRequest(true))).vCard.data?.extnya).toBe('Published');
  // The same request now leads to another source, because the workflow reads the setting at each
  // run.
  store.dispatch(ConfigActions.appConfigSuccess({ virtualCard: { useAlternativeVirtualCard: 'on' } }));
  expect((await ask(VCardActions.vCardRequest())).vCard.data?.extnya).toBe('Alternative');
  // The undefined entry is the content service's call, which has the user in its path.
  expect(calls.map(({ queryParams }) => queryParams?.user_name)).toEqual(['card-77', undefined, 'ana/gil']);
});

// A null means a failure without a reason. `{ card: null }` is a valid answer with no card in it,
// whereas the list fails the check of the whole answer, and the last row passes that one but fails
// the check of the item.
test.each([
  [refusal(401), NOT_VALID],
  [refusal(404), NO_CARD],
  [{ card: null }, NO_CARD],
  [refusal(500), null],
  [new Error('Network error'), null],
  ['<html>Bad gateway', null],
  [[{ card: {} }], null],
  [{ card: { content: ['Ana Gil'] } }, null],
])('%s is told as %j', async (answer, error) => {
  const { ask } = await openFeatures([virtualCard], { [CARD]: answer });
  // `loading` is checked too, as a failure must end the waiting.
  expect((await ask(VCardActions.vCardRequest())).vCard).toMatchObject({ isSuccess: false, loading: false, error });
});

test('a long barcode becomes narrower, and a text that it can not hold stands alone', () => {
  const screen = render(<BarCode data="MTB-1004-RIOS-MARIN" width={300} />);
  expect(screen.UNSAFE_getByType(Svg).props.width).toBe(300);
  screen.rerender(<BarCode data="Niño 1" width={300} />);
  expect(screen.UNSAFE_queryByType(Path)).toBeNull();
  expect(screen.getByText('Niño 1')).toBeTruthy();
  // 30 times four characters makes 120, for which no bars are expected at this width.
  screen.rerender(<BarCode data={'MTB-'.repeat(30)} width={300} />);
  expect(screen.UNSAFE_queryByType(Path)).toBeNull();
});
