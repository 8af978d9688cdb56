import { DAY_FORMAT } from '../../core/dayjs';
import { fromZone, inZone, type ZoneName } from '../../core/zoneDates';
import { readWeekDays } from '../shared/weekDays';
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

/** "(M, T, W)" for the letters of several days of the week, and one initial alone. */
export function BookingDays(letters?: string | null): string {
  const days = readWeekDays(letters).map(({ name }) => name);
  return days.length > 1 ? `(${days.join(', ')})` : days.join('');
}
