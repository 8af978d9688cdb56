/*
 * Checks how numbers, counts and back-end words read in several languages. Each test sets
 * Translator.locale itself, since the writers use the language of the moment they are called.
 */
import { showWord } from './knownWords';
import { writeCount, writeHours, writeNumber } from './numbers';
import { Translator } from './Translator';

// "9.00" keeps two decimals because it is a text; "11,842" stays as it came, as Number() makes NaN
// of it.
test.each([
  [25335, '25,335', '25.335', '25.335'],
  ['8.7', '8.7', '8,7', '8,7'],
  ['9.00', '9.00', '9,00', '9,00'],
  ['11,842', '11,842', '11,842', '11,842'],
  [0, '0', '0', '0'],
  ['12K', '12K', '12K', '12K'],
  [null, '', '', ''],
])('%s reads "%s" in English, "%s" in Catalan and "%s" in Spanish', (figure, ...texts) => {
  const shown = ['en-GB', 'ca-ES', 'es-ES'].map((locale) => {
    Translator.locale = locale;
    return writeNumber(figure);
  });
  expect(shown).toEqual(texts);
});

test('one of a thing has its own text, where there is one', () => {
  Translator.locale = 'es-ES';
  // Only exactly one takes the singular: 1.5 reads "horas", and null is counted as 0.
  expect([1, '1', 1.5, 0, null].map(writeHours)).toEqual(['1 hora', '1 hora', '1,5 horas', '0 horas', '0 horas']);
  // This key has no row among the singulars, so its one text serves for 1 too.
  expect(writeCount(1, 'students_group_tag')).toBe('1 estudiantes');
});

test("the back end's known words are shown in the person's language, and others as they came", () => {
  const words = ['Abierta', 'SOLICITADA', 'Perú', 'EN REVISIÓN', 1, null];
  Translator.locale = 'ca-ES';
  expect(words.map(showWord)).toEqual(['Oberta', 'Sol·licitada', 'Perú', 'EN REVISIÓN', '1', '']);
  Translator.locale = 'es-419';
  expect(words.map(showWord)).toEqual(['Abierta', 'SOLICITADA', 'Perú', 'EN REVISIÓN', '1', '']);
});
