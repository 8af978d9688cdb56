import { DAY_FORMAT } from '../../core/dayjs';
import { fromZone, inZone, type ZoneName } from '../../core/zoneDates';
import type { ReservedTimes } from './BookingApi';

const digits = (value?: string | number | null) => String(value || 0).padStart(2, '0');

/** The instants between which a room is reserved, and its days as people read them. */
export function BookingDates(times: ReservedTimes, zone: ZoneName) {
  const { fecha_inicio, horini, minini, fecha_fin, horfin, minfin } = times;
  const [first, last] = [fecha_inicio, fecha_fin].map((date) => inZone(date, zone));
  // Where the clocks change, hours can't be added to midnight.
  const at = (day: typeof first, hour: ReservedTimes['horini'], minute: ReservedTimes['minini']) =>
    day && fromZone(`${day.format(DAY_FORMAT)} ${digits(hour)}:${digits(minute)}`, zone);
  return {
    initialDate: at(first, horini, minini),
    finalDate: at(last, horfin, minfin),
    date: [first, last].flatMap((day) => day?.format('DD/MM/YYYY') ?? []).join(' - '),
  };
}

/** "(L, M, X)" for the letters of several days of the week, and the letter alone for one. */
export const BookingDays = (letters?: string | null): string =>
  letters && letters.length > 1 ? `(${[...letters].join(', ')})` : (letters ?? '');
