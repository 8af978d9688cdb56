import { MONTHS, WEEKDAYS } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';

const SHORT = 3;
const WEEK = 7;

/** The names that a month calendar shows, in the current language. */
export function getCalendarMapping() {
  const monthNames = MONTHS.slice(1).map((month) => t(month));
  const days = WEEKDAYS.slice(0, WEEK);
  const dayNames = days.map((day) => t(day));
  const beginnings = dayNames.map((name) => name.slice(0, SHORT));
  return {
    monthNames,
    monthNamesShort: monthNames.map((name) => name.slice(0, SHORT)),
    dayNames,
    // In Catalan two days begin alike.
    dayNamesShort: new Set(beginnings).size === WEEK ? beginnings : days.map((day) => t(`${day}_initial`)),
    today: t('today'),
  };
}
