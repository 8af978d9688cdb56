import { DAY_FORMAT } from '../../core/dayjs';
import type { ZoneName } from '../../core/zoneDates';
import { toQumoDate } from '../../core/zoneDates';
import type { AttendanceDateRange } from './AssistControlApi';

/** The days of a roll call on the clocks of a zone, as texts like "2025-03-07". */
export function rollCallDays({ fecha_desde, fecha_hasta }: AttendanceDateRange, zone: ZoneName, today: string) {
  const lastDay = (toQumoDate(fecha_hasta, zone) || undefined)?.format(DAY_FORMAT);
  return {
    firstDay: (toQumoDate(fecha_desde, zone) || undefined)?.format(DAY_FORMAT),
    lastDay,
    /** Today or, when it is too late for that, the last one. */
    defaultDay: lastDay && lastDay < today ? lastDay : today,
  };
}

/** The roll of today can be called also when the days begin later. */
export const isOffered = (
  day: string,
  { firstDay = day, lastDay = day, defaultDay }: ReturnType<typeof rollCallDays>,
): boolean => day === defaultDay || (firstDay <= day && day <= lastDay);
