import dayjs, { DAY_FORMAT, type Dayjs } from '../../../core/dayjs';

/** From the first to the last day, both like "2025-03-07". */
export interface Period {
  startDate: string;
  endDate: string;
}

const MONTHS = 12;

export const toPeriod = (start: Dayjs, end: Dayjs): Period => ({
  startDate: start.format(DAY_FORMAT),
  endDate: end.format(DAY_FORMAT),
});

/** The month of a day and those before it, the latest first. */
export const monthsUntil = (day: string): Period[] =>
  Array.from({ length: MONTHS }, (_month, back) => {
    const month = dayjs.utc(day).startOf('month').subtract(back, 'month');
    return toPeriod(month, month.endOf('month'));
  });
