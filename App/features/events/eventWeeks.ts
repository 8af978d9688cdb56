import { getWeekDates, getWeekDatesFormatted, parseDateParams, parseMonth } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import type { TagItem } from '../../ui/chips/tagItem';

/** The chip of all weeks from then on; the others stand for the week so many weeks ahead. */
const FOLLOWING_WEEKS = 3;

function nameWeek(offset: number): string {
  const [monday, sunday] = getWeekDates(offset).map(parseDateParams);
  return t('between_weeks_tag', {
    startDay: monday?.day,
    endDay: sunday?.day,
    endMonth: parseMonth(sunday?.month ?? ''),
  });
}

export const getWeekChips = (): TagItem<number>[] =>
  [t('this_week_tag'), t('next_week_tag'), nameWeek(2), t('nexts_weeks_tag')].map((name, tid) => ({ tid, name }));

/** The period of a chip, or of none; its end is empty when it has no end of its own. */
export function getPeriod(week?: number): [start: string, end: string] {
  const [start, end] = getWeekDatesFormatted(week ?? 0);
  return [start, week === undefined || week === FOLLOWING_WEEKS ? '' : end];
}
