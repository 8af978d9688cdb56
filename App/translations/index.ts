export { TranslationsCa } from './ca';
export type { TranslationKey } from './en';
export { TranslationsEn } from './en';
export { TranslationsEs } from './es';
export { TranslationsEsLatam } from './esLatam';
export { TranslationsCaExtra, TranslationsEnExtra, TranslationsEsExtra, TranslationsEsLatamExtra } from './extra';
export type { Translations } from './types';
