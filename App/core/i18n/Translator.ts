import { deviceLocale } from '../../platform/deviceInfo';
import { setPageLanguage } from '../../platform/pageLanguage';
import type { TranslationKey } from '../../translations/en';
import type { Translations } from '../../translations/types';

type Values = Record<string, unknown>;

const LATIN_AMERICAN = ['es_CO', 'es-CO', 'es-419', 'es-US'];

const languageOf = (locale: string) => locale.slice(0, 2);

/** A table is evaluated when its language is chosen, so that a start pays for one of them. */
function loadTable(locale: string): Translations {
  const extra: typeof import('../../translations/extra') = require('../../translations/extra');
  if (languageOf(locale) === 'en') {
    const { TranslationsEn }: typeof import('../../translations/en') = require('../../translations/en');
    return { ...TranslationsEn, ...extra.TranslationsEnExtra };
  }
  if (languageOf(locale) === 'ca') {
    const { TranslationsCa }: typeof import('../../translations/ca') = require('../../translations/ca');
    return { ...TranslationsCa, ...extra.TranslationsCaExtra };
  }
  if (LATIN_AMERICAN.includes(locale)) {
    const { TranslationsEsLatam }: typeof import('../../translations/esLatam') = require('../../translations/esLatam');
    return { ...TranslationsEsLatam, ...extra.TranslationsEsLatamExtra };
  }
  const { TranslationsEs }: typeof import('../../translations/es') = require('../../translations/es');
  return { ...TranslationsEs, ...extra.TranslationsEsExtra };
}

const tables = new Map<string, Translations>();

function tableFor(locale: string): Translations {
  const table = tables.get(locale) ?? loadTable(locale);
  tables.set(locale, table);
  setPageLanguage(getCurrentLanguage());
  return table;
}

const readable = (key: string) => {
  const words = key.replaceAll('_', ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** The texts of every screen, in the person's language. */
export const Translator = {
  locale: deviceLocale(),
  /** The installed tables by two-letter language: a locale with a region finds the table of its language. */
  translations: {} as Record<string, Partial<Translations>>,

  t(key: TranslationKey, values: Values = {}): string {
    const { locale, translations } = Translator;
    const language = languageOf(locale);
    // Messages of the start-up are shown before the university's languages are known.
    translations[language] ??= tableFor(locale);
    const text = translations[language][key] ?? readable(key);
    return text.replace(/%\{(\w+)\}/g, (_placeholder, name: string) => String(values[name] ?? ''));
  },
};

export const { t } = Translator;

/** An opening begins with the phone's language, which may be another one since the last. */
export function resetLanguage(): void {
  Translator.locale = deviceLocale();
}

/** Reads the texts of the phone's language ahead of the university's choice, which is mostly the same. */
export const prepareTexts = () => tableFor(Translator.locale);

/**
 * Chooses the language and installs its texts.
 * @param hostLanguage the host app's language, in embedded builds
 * @param languages the languages that the university offers, by two-letter code
 */
export function configLanguage(
  hostLanguage?: string | null,
  languages?: Record<string, unknown> | null,
  defaultLocale?: string | null,
): void {
  const wanted = hostLanguage ? hostLanguage.toLowerCase() : Translator.locale;
  const isOffered = Object.hasOwn(languages ?? {}, languageOf(wanted));
  Translator.locale = isOffered ? wanted : defaultLocale || 'es-ES';
  console.log('Idioma:', Translator.locale);
  Translator.translations[languageOf(Translator.locale)] = tableFor(Translator.locale);
}

/** The language in which the back end is asked for its content. */
export function getCurrentLanguage(): 'es' | 'en' | 'ca' {
  const language = languageOf(Translator.locale);
  return language === 'en' || language === 'ca' ? language : 'es';
}
