/*
 * Checks the size, date, text and log helpers against worked values. The date tables name a zone
 * for each row and compare the result as text or as an instant, with several rows placed where
 * some clock changes. Sizes need the module loaded afresh, because its ratio is fixed at loading,
 * and the old zone is read from the store, which has to be filled first. The log tests watch the
 * crash reporter and the console through spies.
 */
import { BuildConfig } from '../platform/BuildConfig';
import * as crashReports from '../platform/crashReports';
import { noteFailedCall } from './api/failure';
import { provideUser } from './store/provideUser';
import { capitalize, errorLog, infoLog, qumoDateOld, serviceErrorLog, toQumoDate, toQumoUtc } from './Utils';
import { dayEnd, dayStart } from './zoneDates';

// Also puts back replaced properties: `HUAWEI` would otherwise stay true for the tests after the
// one that sets it.
afterEach(() => {
  jest.restoreAllMocks();
});

// The size is 16 * shorter side / 360 * 0.9, so a width of 360 gives 14.4 and one of 400 gives 16.
// In the last row the height of 800 is the shorter side, which gives 32.
test.each([
  ['ios', { window: 200, screen: 360 }, 14.4],
  ['android', { window: 200, screen: 400 }, 16],
  ['web', { window: 400, screen: 1920 }, 16],
  // Held sideways: the mocked height is the phone's width.
  ['ios', { window: 200, screen: 1700 }, 32],
])('a size on %s follows the width of the phone', (platform, widths, expected) => {
  // The mocks must be in place before `Utils` is required, since it reads the platform and the
  // dimensions once, while it loads.
  jest.isolateModules(() => {
    const { Dimensions, Platform } = jest.requireActual<typeof import('react-native')>('react-native');
    jest.replaceProperty(Platform, 'OS', platform as 'ios');
    const get = jest.spyOn(Dimensions, 'get');
    // Window and screen differ so that reading the wrong one shows: on the web the screen would
    // give 32 in place of 16.
    get.mockImplementation((of) => ({ width: widths[of], height: 800, scale: 1, fontScale: 1 }));
    const { scaleSize } = jest.requireActual<typeof import('./Utils')>('./Utils');
    expect(scaleSize(16)).toBeCloseTo(expected);
  });
});

// A text with an offset is an instant and is converted: 09:30+01:00 is 08:30 in UTC and 03:30 in
// Bogota. A text without one already shows the zone's time and keeps its figures. No zone, an
// unknown zone or an unreadable date gives undefined.
test.each([
  ['2024-07-01T07:30:00Z', 'Europe/Madrid', '2024-07-01 09:30'],
  ['2024-03-05T09:30:00+01:00', 'America/Bogota', '2024-03-05 03:30'],
  ['2024-03-05 09:30', 'Europe/Madrid', '2024-03-05 09:30'],
  // The zone's clocks skip midnight.
  ['2024-09-08', 'America/Santiago', '2024-09-08 00:00'],
  // The phone's clock changes between its own time and the one shown.
  ['2024-03-10T03:00:00Z', 'Asia/Tokyo', '2024-03-10 12:00'],
  // The phone's clock skips the time shown.
  ['2024-03-10T01:30:00Z', 'Europe/Madrid', '2024-03-10 02:30'],
  ['2024-03-10T02:30:00Z', 'UTC', '2024-03-10 02:30'],
  ['2024-12-31T23:30:00Z', 'Asia/Kolkata', '2025-01-01 05:00'],
  ['2024-07-01T00:00:00Z', 'UTC', '2024-07-01 00:00'],
  ['2024-07-01T07:30:00Z', 0, undefined],
  ['2024-07-01T07:30:00Z', 'Nowhere/Land', undefined],
  ['0000-00-00 00:00', 'Europe/Madrid', undefined],
  ['soon', 'Europe/Madrid', undefined],
])('%s is shown in %s as %s', (date, zone, expected) => {
  const shown = toQumoDate(date, zone) || undefined;
  expect(shown?.format('YYYY-MM-DD HH:mm')).toBe(expected);
  // The right figures could still stand for the wrong instant, so rows given in UTC are compared
  // by their milliseconds too.
  if (shown && date.endsWith('Z')) expect(shown.valueOf()).toBe(Date.parse(date));
});

// Madrid is one hour ahead of UTC in winter and two in summer, so 09:30 becomes 08:30 in March and
// 07:30 in July. A `Date` counts by the figures it shows on the phone's clock, while a text with
// an offset keeps its instant whatever the zone. An empty date comes back as it was given.
test.each([
  ['2024-03-05 09:30', 'Europe/Madrid', '2024-03-05T08:30:00Z'],
  ['2024-07-01 09:30', 'Europe/Madrid', '2024-07-01T07:30:00Z'],
  ['2024-03-31 01:30', 'Europe/Madrid', '2024-03-31T00:30:00Z'],
  ['2024-03-31 03:30', 'Europe/Madrid', '2024-03-31T01:30:00Z'],
  // This time doesn't exist on the phone's own clock.
  ['2024-03-10 02:30', 'Europe/Madrid', '2024-03-10T01:30:00Z'],
  [toQumoDate('2024-07-01T07:30:00Z', 'Europe/Madrid'), 'Europe/Madrid', '2024-07-01T07:30:00Z'],
  [new Date(2024, 6, 1, 9, 30), 'Europe/Madrid', '2024-07-01T07:30:00Z'],
  ['2024-03-05T09:30:00+01:00', 'America/Bogota', '2024-03-05T08:30:00Z'],
  ['2024-07-01 09:30', 0, undefined],
  ['', 'Europe/Madrid', ''],
  [null, 'Europe/Madrid', null],
])('%s on the clocks of %s is %s', (date, zone, expected) => {
  expect(toQumoUtc(date, zone)).toBe(expected);
});

// The end is the last second that belongs to the day, not the next midnight. Madrid's 31 March has
// 23 hours, and Santiago's 6 April has 25: it starts at UTC-3 and ends at UTC-4.
test.each([
  ['2024-03-10', 'Europe/Madrid', '2024-03-09T23:00:00Z', '2024-03-10T22:59:59Z'],
  ['2024-03-31', 'Europe/Madrid', '2024-03-30T23:00:00Z', '2024-03-31T21:59:59Z'],
  // Here the clocks change at midnight: a day without its first hour, one with a second last hour, two midnights.
  ['2024-09-08', 'America/Santiago', '2024-09-08T04:00:00Z', '2024-09-09T02:59:59Z'],
  ['2024-04-06', 'America/Santiago', '2024-04-06T03:00:00Z', '2024-04-07T03:59:59Z'],
  ['2024-11-03', 'America/Havana', '2024-11-03T04:00:00Z', '2024-11-04T04:59:59Z'],
  ['2024-03-10', 0, undefined, undefined],
  [undefined, 'Europe/Madrid', undefined, undefined],
])('the day %s in %s lasts from %s to %s', (day, zone, start, end) => {
  expect([dayStart(day, zone), dayEnd(day, zone)]).toEqual([start, end]);
});

// Two hours back from 01:00 on 5 March crosses midnight to 23:00 on the 4th; the format is what
// makes 05/03 a day in March.
test('the old zone moves a date by hours', () => {
  provideUser({ timeZoneOld: -2 });
  const moved = qumoDateOld('05/03/2024 01:00', 'DD/MM/YYYY HH:mm') || undefined;
  expect(moved?.format('YYYY-MM-DD HH:mm')).toBe('2024-03-04 23:00');
});

test('capitalize', () => {
  expect([capitalize('hELLO wORLD'), capitalize(''), capitalize(undefined)]).toEqual(['Hello world', '', '']);
});

describe('logs', () => {
  // The limit covers the tag as well: the prefix takes 17 characters, which leaves 983 of the
  // 2000.
  test('an error is recorded with its tag, at most 1000 characters long', () => {
    const recordError = jest.spyOn(crashReports, 'recordError').mockReturnValue(undefined);
    errorLog('Tag', 'x'.repeat(2000));
    // If nothing was recorded, the empty error makes the length check fail instead of the
    // destructuring.
    const { message, name } = recordError.mock.calls[0]?.[0] ?? new Error();
    expect(message).toHaveLength(1000);
    expect(message.startsWith('[QUMO ERROR Tag] x')).toBe(true);
    expect(name).toBe(message);
  });

  test('a build without the crash reporter sends it nothing', () => {
    const recordError = jest.spyOn(crashReports, 'recordError');
    const log = jest.spyOn(crashReports, 'log');
    jest.replaceProperty(BuildConfig, 'HUAWEI', true);
    errorLog('Tag', 'text');
    infoLog('text');
    expect(recordError).not.toHaveBeenCalled();
    expect(log).not.toHaveBeenCalled();
  });

  test('a failed call is told without keys, tokens, headers and body', () => {
    const print = jest.spyOn(console, 'log').mockReturnValue(undefined);
    const error = Object.assign(
      new Error('No answer of https://api.example.org/cms/news?secret_key=abc for eyJhbGciOi.eyJzdWIi.c2ln'),
      { response: { statusCode: 403, headers: { authorization: 'abc' }, body: 'abc' } },
    );
    // Has to come first: the method and path that `serviceErrorLog` prints are those noted on the
    // error here.
    noteFailedCall(error, 'GET', '/cms/news?access_key=abc');
    serviceErrorLog(error);
    expect(print).toHaveBeenCalledWith('GET /cms/news 403 No answer of https://api.example.org/cms/news for *****');
  });
});
