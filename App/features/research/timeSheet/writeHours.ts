import { getCurrentLanguage } from '../../../core/i18n/Translator';

/** Like "7.5", or "7,5" where decimals have a comma. */
export const writeHours = (hours?: number | null): string =>
  new Intl.NumberFormat(getCurrentLanguage()).format(hours ?? 0);
