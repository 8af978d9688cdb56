/*
 * Translates fixed month and day keys at each call, so the names follow the language of that
 * moment, and cuts the short forms from the translated names.
 */
import { t } from '../core/i18n/Translator';

const SHORT = 3;
const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;
/**
 * The week begins with Sunday, at index 0.
 */
const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** The names that a month calendar shows, in the current language. */
export function getCalendarMapping() {
  const monthNames = MONTHS.map((month) => t(month));
  const dayNames = DAYS.map((day) => t(day));
  return {
    monthNames,
    monthNamesShort: monthNames.map((name) => name.slice(0, SHORT)),
    dayNames,
    dayNamesShort: dayNames.map((name) => name.slice(0, SHORT)),
    today: t('today'),
  };
}
