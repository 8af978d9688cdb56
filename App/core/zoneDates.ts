import dayjs, { type Dayjs } from './dayjs';

/** A back end's date text, a native date or a date shown in a zone; a record's date may be missing. */
export type DateInput = string | Date | Dayjs | null | undefined;

/** What a date may be when there is none. */
export type Missing = '' | null | undefined;
export const isMissing = (date: DateInput): date is Missing => !date;

/** An IANA zone name; 0 or nothing until there is a session. */
export type ZoneName = string | number | null | undefined;

const MINUTE = 60_000;
const zoneFormats = new Map<string, Intl.DateTimeFormat>();

function zoneFormat(zone: string): Intl.DateTimeFormat {
  const known = zoneFormats.get(zone);
  if (known) return known;
  const format = new Intl.DateTimeFormat('en-US', {
    timeZone: zone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  });
  zoneFormats.set(zone, format);
  return format;
}

/**
 * Minutes by which the zone is ahead of UTC at an instant; nothing for a zone that isn't known. The date library's own
 * zone plugin reads back a text that the phones' script engine can't parse.
 */
function zoneOffset(instant: number, zone: ZoneName): number | undefined {
  if (!zone) return undefined;
  try {
    const fields: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {};
    for (const { type, value } of zoneFormat(String(zone)).formatToParts(instant)) fields[type] = Number(value);
    const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = fields;
    const wall = Date.UTC(year, month - 1, day, hour % 24, minute, second);
    return Math.round((wall - instant) / MINUTE);
  } catch {
    return undefined;
  }
}

const WALL_CLOCK = /^\s*(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[T\s]+(\d{1,2}):(\d{2})(?::(\d{2}))?)?/;
const OFFSET = /:\d{2}(\.\d+)?\s*(Z|[+-]\d{2}:?\d{2})$/i;

/** The date and time as the text writes them, whatever zone it names. */
export function wallClock(text: string): Dayjs | undefined {
  const [, year, month, day, hour, minute, second] = WALL_CLOCK.exec(text) ?? [];
  if (!year || !month || !day) return undefined;
  const time = [hour, minute, second].map((field) => Number(field ?? 0)) as [number, number, number];
  const value = dayjs.utc(Date.UTC(Number(year), Number(month) - 1, Number(day), ...time));
  return value.month() === Number(month) - 1 ? value : undefined;
}

/** The date as it comes; a text without an offset is read in the phone's own zone, which shows it as it is written. */
export function readInstant(date: DateInput): Dayjs | undefined {
  if (!date) return undefined;
  const isIsoText = typeof date === 'string' && WALL_CLOCK.test(date);
  if (isIsoText && !wallClock(date)) return undefined;
  // A copy of a date shown in a zone would read its hour anew from the phone's clock.
  const value = dayjs.isDayjs(date) ? date : dayjs(isIsoText ? date.trim().replace(/\s+/, 'T') : date);
  return value.isValid() ? value : undefined;
}

const isWallClock = (date: DateInput): date is string =>
  typeof date === 'string' && WALL_CLOCK.test(date) && !OFFSET.test(date);

/** The offset of the zone while its clocks show a time. */
function offsetAt(shown: number, zone: ZoneName): number | undefined {
  // The offset of an instant near by may be that of the other side of a clock change.
  const near = zoneOffset(shown, zone);
  return near === undefined ? undefined : zoneOffset(shown - near * MINUTE, zone);
}

const WALL_TEXT = 'YYYY-MM-DDTHH:mm:ss.SSS';

/**
 * The date as the zone's clocks show it; a text without an offset names a time on them. Nothing when the date can't be
 * read or the zone isn't known.
 */
export function inZone(date: DateInput, zone: ZoneName): Dayjs | undefined {
  const isWritten = isWallClock(date);
  const read = (isWritten ? wallClock(date) : readInstant(date))?.valueOf();
  if (read === undefined) return undefined;
  const offset = isWritten ? offsetAt(read, zone) : zoneOffset(read, zone);
  if (offset === undefined) return undefined;
  const wall = dayjs.utc(isWritten ? read : read + offset * MINUTE);
  const shown = wall.format(WALL_TEXT);
  const onPhone = dayjs(shown);
  if (onPhone.format(WALL_TEXT) === shown) return onPhone.utcOffset(offset, true);
  // The phone's own clock skips this time, and the date library, which goes by that clock, would leave the day with it.
  const near = dayjs(wall.add(wall.hour() < 12 ? 1 : -1, 'hour').format(WALL_TEXT));
  return Object.assign(near.utcOffset(offset, true), {
    $H: wall.hour(),
    valueOf: () => wall.valueOf() - offset * MINUTE,
  });
}

/** The instant at which the zone's clocks show what the date shows; a text with an offset names its instant itself. */
export function fromZone(date: DateInput, zone: ZoneName): Dayjs | undefined {
  if (typeof date === 'string') return inZone(date, zone)?.utc();
  const shown = readInstant(date)?.utc(true);
  const offset = shown && offsetAt(shown.valueOf(), zone);
  return offset === undefined ? undefined : shown?.subtract(offset, 'minute');
}

/** How back ends take an instant, which is in UTC. */
export const serviceFullDateFormat = 'YYYY-MM-DDTHH:mm:ss[Z]';

/** The date as the clocks of a zone show it; nothing while there is no zone. */
export const toQumoDate = (date: DateInput, zone: ZoneName): Dayjs | Missing =>
  isMissing(date) ? date : inZone(date, zone);

/** The instant, written in UTC, at which the clocks of a zone show what the date shows. */
export const toQumoUtc = (date: DateInput, zone: ZoneName): string | null | undefined =>
  isMissing(date) ? date : fromZone(date, zone)?.format(serviceFullDateFormat);

const DAY = 24 * 60 * MINUTE;

/** Some zones change their clocks at midnight, so that a day may begin at one o'clock or have two midnights. */
function midnight(day: string | null | undefined, zone: ZoneName, daysLater = 0): Dayjs | undefined {
  const date = day ? wallClock(day)?.startOf('day').add(daysLater, 'day') : undefined;
  if (!date) return undefined;
  const [before, after] = [-DAY, DAY].map((way) => zoneOffset(date.valueOf() + way, zone));
  if (before === undefined || after === undefined) return undefined;
  const first = date.subtract(Math.max(before, after), 'minute');
  const isThatDay = inZone(first, zone)?.date() === date.date();
  return isThatDay ? first : date.subtract(Math.min(before, after), 'minute');
}

/** The first second of a day like "2025-03-07" on the clocks of a zone, written in UTC as back ends take it. */
export const dayStart = (day: string | null | undefined, zone: ZoneName): string | undefined =>
  midnight(day, zone)?.format(serviceFullDateFormat);

/** The last second of that day. */
export const dayEnd = (day: string | null | undefined, zone: ZoneName): string | undefined =>
  midnight(day, zone, 1)?.subtract(1, 'second').format(serviceFullDateFormat);
