/*
 * Writes an appointment's two instants as one line of text. Both are moved to the person's zone
 * first, since the day on which each falls depends on it.
 */
import { parseDate, parseDateHour, parseHour } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import { inZone, type ZoneName } from '../../core/zoneDates';
import type { EnrollmentAppointment } from './EnrollmentApi';

const DAY = 'YYYY-MM-DD';

/** "5 march. From 9:00 to 11:30", on the clocks of the person's zone. */
export function describeAppointment(
  { fecha_desde, fecha_hasta, dias_completos }: EnrollmentAppointment,
  zone: ZoneName,
): string {
  const start = inZone(fecha_desde, zone);
  const end = inZone(fecha_hasta, zone);
  // With an end missing there is no range, so whichever is there stands alone with its hour.
  if (!start || !end) return parseDateHour(start ?? end);
  const hours = `${t('from_hour')} ${parseHour(start)} ${t('to_hour')} ${parseHour(end)}`;
  // 14:00Z to 16:00Z is one day in UTC, but 23:00 to 1:00 over two days in Tokyo.
  if (start.format(DAY) === end.format(DAY)) return `${parseDate(start)}. ${hours}`;
  if (dias_completos === 'N') return `${parseDate(start)} - ${parseDate(end)}. ${hours}`;
  return `${parseDateHour(start)} - ${parseDateHour(end)}`;
}
