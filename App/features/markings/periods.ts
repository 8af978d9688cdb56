import dayjs, { type Dayjs } from '../../core/dayjs';
import { type Period, toPeriod } from '../shared/rrhh/months';

const mondayOf = (date: Dayjs) => date.subtract((date.day() + 6) % 7, 'day');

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
