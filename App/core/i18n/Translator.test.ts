/*
 * Checks which language is chosen, which texts it brings and how amounts are formatted. The
 * language cases set the device's locale, run `configLanguage` and then look at the locale, a
 * sample text and the language sent to the back end.
 */
import type { TranslationKey } from '../../translations/en';
import { currencyFormat, currencySign } from './currencyFormat';
import { configLanguage, getCurrentLanguage, Translator, t } from './Translator';

/**
 * Each word marks one translation table within the same text, which shows the table that was
 * loaded.
 */
const [SPAIN, LATIN_AMERICA, CATALAN, ENGLISH] = ['asignaturas', 'cursos', 'assignatures', 'subjects'];

beforeEach(() => {
  jest.spyOn(console, 'log').mockReturnValue(undefined);
  Translator.translations = {};
});

// A host language is lower-cased, so 'es-CO' becomes 'es-co', which misses the case-sensitive
// Latin American list and gets the texts of Spain. An offered 'fr' stays the locale, yet has no
// table and falls back to Spanish.
test.each([
  { device: 'ca-ES', offered: ['es', 'ca'], locale: 'ca-ES', texts: CATALAN, sent: 'ca' },
  { device: 'es-ES', host: 'CA-ES', offered: ['es', 'ca'], locale: 'ca-es', texts: CATALAN, sent: 'ca' },
  { device: 'de-DE', offered: ['es', 'en'], first: 'en', locale: 'en', texts: ENGLISH, sent: 'en' },
  { device: 'de-DE', offered: ['es', 'en'], locale: 'es-ES', texts: SPAIN, sent: 'es' },
  { device: 'es-419', offered: ['es'], locale: 'es-419', texts: LATIN_AMERICA, sent: 'es' },
  { device: 'es-MX', offered: ['es'], locale: 'es-MX', texts: SPAIN, sent: 'es' },
  { device: 'en-GB', host: 'es-CO', offered: ['es'], locale: 'es-co', texts: SPAIN, sent: 'es' },
  { device: 'fr', offered: ['fr'], locale: 'fr', texts: SPAIN, sent: 'es' },
  { device: 'en-GB', offered: undefined, locale: 'es-ES', texts: SPAIN, sent: 'es' },
])('$device becomes $locale', ({ device, host, offered, first, locale, texts, sent }) => {
  Translator.locale = device;
  // An undefined list is passed on as it is and counts as offering no language.
  configLanguage(host, offered && Object.fromEntries(offered.map((language) => [language, {}])), first);
  expect(Translator.locale).toBe(locale);
  expect(t('assist_control_empty')).toContain(texts);
  expect(getCurrentLanguage()).toBe(sent);
});

test('texts are there before the university names its languages, with its wording and their values', () => {
  Translator.locale = 'en-GB';
  expect(t('accommodations_title')).toBe('Major Colleges');
  expect(t('accessibility_list_elements', { elements: 3 })).toBe('3 elements');
  expect(t('some_new_text' as TranslationKey)).toBe('Some new text');
});

// 'nothing' is no valid currency code, so the amount falls back to two plain decimals and the sign
// to the euro.
test.each([
  [12.5, 'es-ES', 'eur', '12,50 €', '€'],
  ['12.5', 'es-ES', 'eur', '12,50 €', '€'],
  [12.5, 'en-US', 'usd', '$12.50', '$'],
  [12.5, 'es-ES', 'nothing', '12.50', '€'],
  ['free', 'es-ES', 'eur', 'free', '€'],
  [null, 'es-ES', 'eur', '', '€'],
])('%s in %s %s is %s, its sign %s', (amount, currencyLang, currency, expected, sign) => {
  Translator.locale = 'en';
  const config = { currency: { currencyLang, currency } };
  // The formatter may put a no-break space before the sign, which would not equal the plain one
  // expected.
  expect(currencyFormat(amount, config).replace(/\s/g, ' ')).toBe(expected);
  expect(currencySign(config)).toBe(sign);
});
