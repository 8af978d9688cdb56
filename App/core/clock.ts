import { universityTime } from './api/universityTime';
import dayjs, { DAY_FORMAT, type Dayjs } from './dayjs';
import { currentState } from './store/storeAccess';
import { type DateInput, fromZone, inZone, isMissing, type Missing, readInstant, toQumoDate } from './zoneDates';

// The signed-in person's clock, which needn't be the phone's: whoever travels still has classes at home, and a phone
// may be wrong. Nothing else asks what day or hour it is.

/** Dates are shown in this zone as long as nobody's own is known. */
export const phoneZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

const personsZone = () => currentState().user.timeZone;

/** The current time as the person's clock shows it. */
export function now(): Dayjs {
  const instant = universityTime();
  return inZone(instant, personsZone()) ?? dayjs(instant);
}

/** Like "2025-03-07". */
export const today = (): string => now().format(DAY_FORMAT);

/** The instant that a date names; a text without an offset is a time on the person's clock. */
export const instantOf = (date: DateInput): Dayjs | undefined =>
  typeof date === 'string' ? (fromZone(date, personsZone()) ?? readInstant(date)) : readInstant(date);

/** The instant in the signed-in person's zone. For components while they render. */
export const qumoDate = (date: DateInput): Dayjs | Missing => toQumoDate(date, personsZone());

/**
 * The date, which is in UTC, on the signed-in person's clock. Only where no zone is known it is moved by their hours from
 * UTC: those are of the day of the sign-in, and other seasons have others. For components while they render.
 */
export function qumoDateOld(date: DateInput, format?: string): Dayjs | Missing {
  if (isMissing(date)) return date;
  const read = format && typeof date === 'string' ? dayjs.utc(date, format) : inZone(date, 'UTC');
  if (!read?.isValid()) return undefined;
  return inZone(read, personsZone()) ?? read.add(currentState().user.timeZoneOld, 'hour');
}
