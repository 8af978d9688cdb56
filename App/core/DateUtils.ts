import type { TranslationKey } from '../translations/en';
import { instantOf, now } from './clock';
import dayjs, { type Dayjs } from './dayjs';
import { t } from './i18n/Translator';
import { type DateInput, readInstant, wallClock } from './zoneDates';

type MaybeText = string | null | undefined;

export const TypeFiles = [
  { key: 'pdf', mime: 'application/pdf' },
  { key: 'jpg', mime: 'image/jpeg' },
  { key: 'jpeg', mime: 'image/jpeg' },
  { key: 'png', mime: 'image/png' },
  { key: 'doc', mime: 'application/msword' },
  { key: 'docx', mime: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document' },
  { key: 'ppt', mime: 'application/vnd.ms-powerpoint' },
  { key: 'pptx', mime: 'application/vnd.openxmlformats-officedocument.presentationml.presentation' },
  { key: 'txt', mime: 'text/plain' },
  { key: 'csv', mime: 'text/csv' },
  { key: 'xls', mime: 'application/vnd.ms-excel' },
  { key: 'xlsx', mime: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet' },
  // Lookups take the first row that matches: the second "xlsx" and "rtf" are there for lookups by MIME type.
  { key: 'xlsx', mime: 'application/vnd.openxmlformats' },
  { key: 'rar', mime: 'application/x-rar-compressed' },
  { key: 'zip', mime: 'application/x-zip-compressed' },
  { key: 'rtf', mime: 'text/rtf' },
  { key: 'rtf', mime: 'application/rtf' },
  { key: 'bin', mime: 'application/octet-stream' },
  { key: 'gif', mime: 'image/gif' },
] as const;

export const DownloadsParseTypes = [
  { key: 'high', label: 'Alta demanda' },
  { key: 'regular', label: 'Descarga normal' },
] as const;

/** By number: 1 is January, and 0 the month before it. */
export const MONTHS = [
  'december',
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const satisfies readonly TranslationKey[];

/** By number: Sunday is 0, and 7 as well. */
export const WEEKDAYS = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const satisfies readonly TranslationKey[];

const name = (keys: readonly TranslationKey[], index: number) => {
  const key = keys[index];
  return key ? t(key) : '';
};
const monthOf = (date: Dayjs) => name(MONTHS, date.month() + 1);
const lowerMonthOf = (date: Dayjs) => monthOf(date).toLowerCase();
const weekdayOf = (date: Dayjs) => getWeekDay(date.date(), date.month(), date.year());

/** A text is taken as it is written; the other dates are as their own zone shows them. */
function read(date: DateInput, format?: string): Dayjs | undefined {
  if (typeof date !== 'string') return readInstant(date);
  if (!format) return wallClock(date);
  const value = dayjs(date, format);
  return value.isValid() ? value : undefined;
}

/** A formatter for dates; a date that is missing or can't be read gives the empty text. */
const formatter =
  (write: (date: Dayjs) => string) =>
  (date: DateInput): string => {
    const value = read(date);
    return value ? write(value) : '';
  };

const formatterWithFormat =
  (write: (date: Dayjs) => string) =>
  (date: DateInput, format: string): string => {
    const value = read(date, format);
    return value ? write(value) : '';
  };

export const parseDate = formatter((date) => `${date.date()} ${lowerMonthOf(date)}`);
export const parseDateSmall = formatter((date) => `${date.date()} ${lowerMonthOf(date).slice(0, 3)}`);
export const parseDateHour = formatter((date) => `${date.date()} ${lowerMonthOf(date)} ${date.format('H:mm')}`);
export const parseHour = formatter((date) => date.format('H:mm'));
export const parseFullDate = formatter((date) => `${date.date()} ${lowerMonthOf(date)} ${date.format('YYYY')}`);
export const parseDateMonthYear = formatter((date) => `${monthOf(date)} ${date.format('YYYY')}`);
export const parseDay = formatterWithFormat((date) => `${weekdayOf(date)} ${date.date()}`);
export const parseMonthWeekDate = formatterWithFormat((date) => `${weekdayOf(date)} ${date.date()} ${monthOf(date)}`);

export function parseDateRange(start: DateInput, end: DateInput): string | null {
  return start && end ? `${parseDate(start)} ${t('to_date_short')} ${parseDate(end)}` : null;
}

/** "DD/MM/YYYY"; a text with an offset is shown in the phone's zone. */
export const parseFullDateReducedFormat = (date: DateInput): string => readInstant(date)?.format('DD/MM/YYYY') ?? '';

export function parseDateParams(date: DateInput): { day: string; month: string; year: string } {
  const value = read(date);
  return { day: value?.format('D') ?? '', month: value?.format('M') ?? '', year: value?.format('YYYY') ?? '' };
}

/** The instant in UTC, as the dialog that adds an event to the calendar takes it. */
export const parseToUTC = (date: DateInput): string => instantOf(date)?.toISOString() ?? '';

export function parseWeekDate(date: DateInput, time: string): string {
  const value = readInstant(date);
  return value ? `${value.format('YYYY-MM-DD')} ${time}` : '';
}

export const getMonths = (): Record<string, string> =>
  Object.fromEntries(MONTHS.map((key, number) => [String(number), t(key)]));

export const parseMonth = (month: number | string): string | undefined => getMonths()[month];

/** From Sunday on, three letters of each. */
export function getShortWeekDays(): string[] {
  const days = WEEKDAYS.slice(0, 7);
  const beginnings = days.map((day) => t(day).slice(0, 3));
  // In Catalan two days begin alike.
  return new Set(beginnings).size === days.length ? beginnings : days.map((day) => t(`${day}_initial`));
}

/** The day of a month, which counts from 0, in a year. */
type DayParts = [day: number | string, month: number | string, year: number | string];

const weekdayNumber = ([day, month, year]: DayParts) => new Date(Number(year), Number(month), Number(day)).getDay();

export const getWeekDay = (...date: DayParts): string => name(WEEKDAYS, weekdayNumber(date));
export const getShortWeekDay = (...date: DayParts): string => getShortWeekDays()[weekdayNumber(date)] ?? '';

/** The Monday and the Sunday of the current week moved by a number of weeks. */
export function getWeekDates(offset: number): [monday: Date, sunday: Date] {
  // Native dates are written as the phone shows them.
  const today = dayjs(now().format('YYYY-MM-DDTHH:mm:ss'));
  const monday = today.subtract((today.day() + 6) % 7, 'day').add(offset, 'week');
  return [monday.toDate(), monday.add(6, 'day').toDate()];
}

export function getWeekDatesFormatted(offset: number): [start: string, end: string] {
  const [monday, sunday] = getWeekDates(offset);
  return [parseWeekDate(monday, '00:00:00'), parseWeekDate(sunday, '23:59:59')];
}

function timeField(time: MaybeText, index: number): number | null {
  const field = Number.parseInt(time?.split(':')[index] ?? '', 10);
  return Number.isNaN(field) ? null : field;
}

export const getTimeHours = (time: MaybeText): number | null => timeField(time, 0);
export const getTimeminutes = (time: MaybeText): number | null => timeField(time, 1);

/** The text without accents. */
export const parseAccent = (text: string): string => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** The text as searches compare it: in lower case and without accents. */
export function parseTextLower(text: string): string;
export function parseTextLower(text: MaybeText): string | undefined;
export function parseTextLower(text: MaybeText): string | undefined {
  return text === null || text === undefined ? undefined : parseAccent(text.toLowerCase());
}

export function parseUpperCase(text: string): string;
export function parseUpperCase(text: MaybeText): string | undefined;
export function parseUpperCase(text: MaybeText): string | undefined {
  return text?.toUpperCase();
}

export function capitalizeAllFirstLetters(text: MaybeText): string | undefined {
  if (!text) return undefined;
  const words = text.toLowerCase().split(' ');
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}

export const parseProp = <Name extends string>(field: Name, value: unknown) =>
  ({ [field]: String(value) }) as Record<Name, string>;

export const parseDataAppConfig = <Result>(
  record: object | null | undefined,
  toResult: (field: string) => Result,
): Result[] => Object.keys(record ?? {}).map((field) => toResult(field));

/** Completes a link that names no scheme. */
export const parseUrl = (text: string): string =>
  text.includes('http') || /^(mailto|tel|sms|geo):/i.test(text) ? text : `http://${text}`;

/** The text without its percent escapes; one that has broken escapes stays as it is. */
export function decodeName(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

const hasKnownType = (name: string) => TypeFiles.some(({ key }) => name.endsWith(`.${key}`));

/** The name that the address gives its file. Whoever saves it there still has to make it safe. */
export function parseFileName(url: string): string {
  const [path = '', ...query] = url.split('?');
  const name = path.replace(/.*\//s, '');
  // A program that hands out files is asked for one by its name.
  const names = [name, ...query.join('?').split(/[/&=]/)];
  return decodeName(names.find(hasKnownType) ?? name);
}

/** What people call the kind of a file, like "PDF"; a MIME type that the app doesn't know stays as it is. */
export const fileKind = (type: MaybeText): MaybeText =>
  TypeFiles.find(({ mime }) => mime === type)?.key.toUpperCase() ?? type;

/** The MIME type by the extension; a file of an unknown kind is plain data. */
export function getFileType(fileName: string): string {
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1);
  return TypeFiles.find(({ key }) => key === extension)?.mime ?? 'application/octet-stream';
}
