/*
 * Pins the exact English labels, down to their points and trailing spaces, and the picture whose
 * text `getImageAlt` returns.
 */
import { Translator } from '../../core/i18n/Translator';
import { checkBoxLabel, getSwitchLabel, selectorLabel, selectorLabelShort } from './accessibilityTexts';
import { getImageAlt } from './getImageAlt';

beforeAll(() => {
  Translator.locale = 'en';
});

test('controls tell their kind, name and state', () => {
  // A missing list and an empty one are told apart: the first gives "Selector without elements",
  // the second "0 elements".
  expect([
    selectorLabel('Campus', 'North', [1, 2, 3]),
    selectorLabel('Campus'),
    selectorLabel('menu', undefined, []),
    selectorLabel('Subjects', ['History', 'Art'], [1, 2]),
    selectorLabelShort('Date', ''),
    checkBoxLabel('Accept terms', true),
    getSwitchLabel(undefined, true),
    getSwitchLabel('Dark mode', false),
  ]).toEqual([
    'Selector of Campus. 3 elements. Selected option North',
    'Selector of Campus. Selector without elements. ',
    'Bottom menu. 0 elements. ',
    'Selector of Subjects. 2 elements. Selected option History,Art',
    'Selector of Date. ',
    'Checkbox,selected,Accept terms ',
    'Switch. selected',
    'Switch.Dark mode. not selected',
  ]);
});

test("a picture's text is that of the first picture", () => {
  // A picture inside a comment, a tag in capitals, a ">" within quotes and encoded letters would
  // each mislead a simple text search. A first picture without a text gives undefined, not the
  // text of the second.
  const html = '<p>1 &lt; 2</p><!-- <img alt="no"> --><IMG src="a>b" alt="Caf&eacute; &amp; tea"><img alt="second">';
  expect(getImageAlt({ 'content:encoded': html })).toBe('Café & tea');
  expect(getImageAlt({ 'content:encoded': '<img src="a"><img alt="second">' })).toBeUndefined();
  expect(getImageAlt({})).toBeUndefined();
});
