import dayjs, { DAY_FORMAT, type Dayjs } from '../../core/dayjs';

/** From the first to the last day, both like "2025-03-07". */
export interface Period {
  startDate: string;
  endDate: string;
}

const MONTHS_BACK = 12;

const toPeriod = (start: Dayjs, end: Dayjs): Period => ({
  startDate: start.format(DAY_FORMAT),
  endDate: end.format(DAY_FORMAT),
});

const mondayOf = (date: Dayjs) => date.subtract((date.day() + 6) % 7, 'day');

/** The month of a day and those before it, the latest first. */
export const monthsUntil = (day: string): Period[] =>
  Array.from({ length: MONTHS_BACK }, (_month, back) => {
    const month = dayjs.utc(day).startOf('month').subtract(back, 'month');
    return toPeriod(month, month.endOf('month'));
  });

/** The weeks from Monday to Sunday of a month: the one that holds its first day, and those that begin in it. */
export function weeksOf({ startDate }: Period): Period[] {
  const first = dayjs.utc(startDate);
  const weeks: Period[] = [];
  let monday = mondayOf(first);
  do {
    weeks.push(toPeriod(monday, monday.add(6, 'day')));
    monday = monday.add(7, 'day');
  } while (monday.isSame(first, 'month'));
  return weeks;
}

/** The month's week that holds the same day of the month as today. */
export function defaultWeek(month: Period, today: string): Period | undefined {
  const first = dayjs.utc(month.startDate);
  const daysBefore = first.diff(mondayOf(first), 'day');
  const weeks = weeksOf(month);
  // A shorter month may lack that day.
  return weeks[Math.floor((dayjs.utc(today).date() - 1 + daysBefore) / 7)] ?? weeks.at(-1);
}
