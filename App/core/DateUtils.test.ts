/*
 * Runs the date, text and file helpers on fixed inputs and compares exact results. The language
 * and the user's zone are set once for all tests, and only the week test replaces the clock.
 * Several rows depend on the user's zone, Madrid, differing from the phone's, which has to be more
 * than two hours behind UTC for the expected results to hold.
 */
import { provideUser } from '../testing/provideUser';
import * as DateUtils from './DateUtils';
import { Translator } from './i18n/Translator';
import { toQumoDate } from './zoneDates';

beforeAll(() => {
  Translator.locale = 'en';
  provideUser({ timeZone: 'Europe/Madrid' });
});

const formats = { ...DateUtils };
const MORNING = '2024-03-05 09:05';

// A text is read as written, so 23:30Z on 31 December stays in December, while toQumoDate first
// moves it to Madrid, where it is already 0:30 on 1 January. The reduced format goes by the
// phone's zone instead, so 02:00Z on 5 March is still the 4th. For parseToUTC a text without an
// offset is Madrid time: 9:05 becomes 8:05 UTC.
test.each([
  ['parseDate', MORNING, '5 march'],
  ['parseDate', '2024-03-05', '5 march'],
  ['parseDate', '2024-12-31T23:30:00Z', '31 december'],
  ['parseDateSmall', MORNING, '5 mar'],
  ['parseDateHour', MORNING, '5 march 9:05'],
  ['parseDateHour', toQumoDate('2024-12-31T23:30:00Z', 'Europe/Madrid'), '1 january 0:30'],
  ['parseDateHour', toQumoDate('2024-03-10T01:30:00Z', 'Europe/Madrid'), '10 march 2:30'],
  // A time that the phone's own clock leaves out.
  ['parseHour', '2024-03-10 02:30', '2:30'],
  ['parseHour', new Date(2024, 2, 5, 9, 5), '9:05'],
  ['parseFullDate', MORNING, '5 march 2024'],
  ['parseDateMonthYear', MORNING, 'March 2024'],
  ['parseFullDateReducedFormat', '2024-03-05T02:00:00Z', '04/03/2024'],
  ['parseToUTC', MORNING, '2024-03-05T08:05:00.000Z'],
  ['parseToUTC', '2024-03-05T09:05:00-05:00', '2024-03-05T14:05:00.000Z'],
] as const)('%s of %s is %s', (format, date, expected) => {
  expect(formats[format](date)).toBe(expected);
});

test('a missing or unreadable date gives the empty text', () => {
  const { parseDate, parseHour, parseFullDateReducedFormat, parseToUTC, parseDay, parseWeekDate } = DateUtils;
  // The text of zeros has the shape of a date but no such month or day, and a Date made from NaN
  // is still a truthy object, so a check for presence alone would let both through.
  for (const date of [undefined, null, '', 'soon', '0000-00-00 00:00', new Date(Number.NaN)]) {
    for (const format of [parseDate, parseHour, parseFullDateReducedFormat, parseToUTC]) expect(format(date)).toBe('');
    expect(parseDay(date, 'DD/MM/YYYY')).toBe('');
    expect(parseWeekDate(date, '00:00')).toBe('');
    expect(DateUtils.parseDateParams(date)).toEqual({ day: '', month: '', year: '' });
  }
  // A range with one end missing is null, not the empty text that the single formats give.
  expect(DateUtils.parseDateRange(MORNING, undefined)).toBeNull();
});

test('dates with a format, names of months and weekdays, times', () => {
  expect(DateUtils.parseDay('10/03/2024', 'DD/MM/YYYY')).toBe('Sunday 10');
  expect(DateUtils.parseMonthWeekDate('10/03/2024', 'DD/MM/YYYY')).toBe('Sunday 10 March');
  expect(DateUtils.parseDateParams(MORNING)).toEqual({ day: '5', month: '3', year: '2024' });
  // The lookup goes by the keys "0" to "12", so 0 and 12 both give December, while "01" is no key
  // and 13 lies past the end.
  expect([12, 0, '1', '01', 13].map(DateUtils.parseMonth)).toEqual([
    'December',
    'December',
    'January',
    undefined,
    undefined,
  ]);
  // The month counts from 0 here, so 2 is March, unlike in parseMonth.
  expect(DateUtils.getWeekDay('10', 2, 2024)).toBe('Sunday');
  expect(DateUtils.getShortWeekDay('10', 2, 2024)).toBe('Sun');
  expect([DateUtils.getTimeHours('09:05'), DateUtils.getTimeminutes('09:05'), DateUtils.getTimeHours('')]).toEqual([
    9,
    5,
    null,
  ]);
});

// Weeks run from Monday to Sunday: Sunday 10 March goes back (0 + 6) % 7 = 6 days to the 4th,
// while Monday 11 March goes back none.
test.each([
  ['2024-03-10', 0, '2024-03-04 00:00:00', '2024-03-10 23:59:59'],
  ['2024-03-11', 0, '2024-03-11 00:00:00', '2024-03-17 23:59:59'],
  ['2024-03-10', 1, '2024-03-11 00:00:00', '2024-03-17 23:59:59'],
  ['2024-12-30', -1, '2024-12-23 00:00:00', '2024-12-29 23:59:59'],
])('on %s the week moved by %s starts at %s', (today, offset, monday, sunday) => {
  // The phone's clock still shows the day before.
  jest.useFakeTimers({ now: new Date(`${today}T00:30:00+01:00`) });
  // In the row for 11 March the instant is 23:30 UTC on Sunday the 10th, so a week counted from
  // the phone's date would start on the 4th.
  expect(DateUtils.getWeekDatesFormatted(offset)).toEqual([monday, sunday]);
  jest.useRealTimers();
});

test('texts, links and files', () => {
  expect(DateUtils.parseTextLower('Ávila')).toBe('avila');
  expect(DateUtils.capitalizeAllFirstLetters('JUAN  PÉREZ')).toBe('Juan  Pérez');
  // A host with a port looks like a scheme and its colon, which is why only the listed schemes
  // count as complete.
  expect(
    ['campus.example', 'https://campus.example', 'mailto:help@campus.example', 'campus.example:8080'].map(
      DateUtils.parseUrl,
    ),
  ).toEqual([
    'http://campus.example',
    'https://campus.example',
    'mailto:help@campus.example',
    'http://campus.example:8080',
  ]);
  // In "100%.pdf" the escape is broken, so the name stays undecoded. "download.php" has no known
  // extension, so the query is cut at "/", "&" and "=" and its first piece with one,
  // "menu%20.pdf", is taken. With no such piece the path's own name remains, as for "download".
  expect(
    [
      'a%20b/Menu%20of%20the%20day.pdf',
      'N%C3%B3mina.pdf',
      '100%.pdf',
      'menu.pdf?v=3&at=/',
      'download.php?file=2025/menu%20.pdf&v=3',
      'download?key=made-up',
    ].map((path) => DateUtils.parseFileName(`https://campus.example/${path}`)),
  ).toEqual(['Menu of the day.pdf', 'Nómina.pdf', '100%.pdf', 'menu.pdf', 'menu .pdf', 'download']);
  // The extension is what follows the last dot and is compared with its case; a name without a dot
  // counts as a whole and matches no row.
  expect(['a.b.xlsx', 'notes.rtf', 'report.PDF', 'report'].map(DateUtils.getFileType)).toEqual([
    'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
    'text/rtf',
    'application/octet-stream',
    'application/octet-stream',
  ]);
});
