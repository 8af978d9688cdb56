import { MONTHS, WEEKDAYS } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';

const SHORT = 3;
const WEEK = 7;

/** The names that a month calendar shows, in the current language. */
export function getCalendarMapping() {
  const monthNames = MONTHS.slice(1).map((month) => t(month));
  const dayNames = WEEKDAYS.slice(0, WEEK).map((day) => t(day));
  return {
    monthNames,
    monthNamesShort: monthNames.map((name) => name.slice(0, SHORT)),
    dayNames,
    dayNamesShort: dayNames.map((name) => name.slice(0, SHORT)),
    today: t('today'),
  };
}
