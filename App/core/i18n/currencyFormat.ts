import type { AppConfig } from '../config/appConfig';
import { currentState } from '../store/storeAccess';
import { getCurrentLanguage } from './Translator';

const formats = new Map<string, Intl.NumberFormat>();

/** A university without a currency, or with an unknown one, gets the plain amount. */
function formatFor({ currencyLang, currency }: NonNullable<AppConfig['currency']>): Intl.NumberFormat {
  try {
    return new Intl.NumberFormat(currencyLang, { style: 'currency', currency: currency?.toUpperCase() });
  } catch {
    return new Intl.NumberFormat(getCurrentLanguage(), { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  }
}

const configured = (appConfig?: AppConfig | null) => (appConfig ?? currentState().config.appConfig)?.currency ?? {};

/** The sign for an amount that comes as a text; without a known currency that of the euro. */
export function currencySign(appConfig?: AppConfig | null): string {
  const { currencyLang, currency } = configured(appConfig);
  const digits = { minimumFractionDigits: 0, maximumFractionDigits: 0 };
  try {
    const format = new Intl.NumberFormat(currencyLang, {
      style: 'currency',
      currency: currency?.toUpperCase(),
      ...digits,
    });
    // Not every phone can give the parts of a formatted number.
    return format.format(0).replace(new Intl.NumberFormat(currencyLang, digits).format(0), '').trim();
  } catch {
    return '€';
  }
}

/** The amount in the university's currency; an amount that is no number is shown as it is. */
export function currencyFormat(amount: number | string | null | undefined, appConfig?: AppConfig | null): string {
  const value = Number(amount);
  if (amount === null || amount === undefined || amount === '' || Number.isNaN(value)) return String(amount ?? '');
  const currency = configured(appConfig);
  const key = `${currency.currencyLang} ${currency.currency} ${getCurrentLanguage()}`;
  const format = formats.get(key) ?? formatFor(currency);
  formats.set(key, format);
  return format.format(value);
}
