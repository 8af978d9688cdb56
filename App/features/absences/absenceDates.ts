import dayjs, { DAY_FORMAT } from '../../core/dayjs';
import { inZone, type ZoneName } from '../../core/zoneDates';
import type { AbsenceType } from './AbsencesPermissionsApi';

type Day = string | null;
type Type = AbsenceType | null | undefined;

/** The days of a request, like "2025-03-07". */
export interface AbsenceDates {
  startDate: Day;
  endDate: Day;
  /** The days count up to this one; without it the first one counts alone. */
  lastDay: Day;
}

export const NO_DATES: AbsenceDates = { startDate: null, endDate: null, lastDay: null };

const isSet = (flag: string | null | undefined) => flag === 'true';

export const hasFixedDates = (type: Type) => isSet(type?.tiene_fecha_fijo);
/** It takes some hours of one day. */
export const takesHours = (type: Type) => isSet(type?.horas);

/** What a newly chosen type leaves in the fields. */
export function datesOf(type: Type, zone: ZoneName): AbsenceDates {
  if (!hasFixedDates(type)) return NO_DATES;
  const [startDate = null, endDate = null] = [type?.fecha_fijo_desde, type?.fecha_fijo_hasta].map((date) =>
    inZone(date, zone)?.format(DAY_FORMAT),
  );
  return { startDate, endDate, lastDay: endDate };
}

export function withStart(type: Type, { endDate }: AbsenceDates, day: Day): AbsenceDates {
  if (takesHours(type)) return { startDate: day, endDate: day, lastDay: day };
  return { startDate: day, endDate, lastDay: endDate ?? day };
}

export const withEnd = ({ startDate }: AbsenceDates, day: Day): AbsenceDates => ({
  startDate,
  endDate: day,
  lastDay: day,
});

/** How many days are asked for: nothing without a first one, and "service" when only the back end can tell. */
export function countDays(type: Type, { startDate, lastDay }: AbsenceDates): number | 'service' | undefined {
  if (!startDate) return undefined;
  if (!lastDay) return 1;
  if (isSet(type?.dias_habiles)) return 'service';
  // In UTC every day has as many hours.
  return dayjs.utc(lastDay).diff(dayjs.utc(startDate), 'day') + 1;
}
