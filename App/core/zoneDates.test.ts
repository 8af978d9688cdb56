/*
 * Checks zone conversions both ways, from a date to what a zone's clocks show and back to UTC, and
 * from a day to its first and last second. The cases gather around clock changes, both of the zone
 * and of the phone, whose part the test process plays. One group sets the phone's zone itself; the
 * others rely on a process clock that skips 02:30 on 2024-03-10.
 */
import { runInThisContext } from 'node:vm';
import { dayEnd, dayStart, inZone, toQumoDate, toQumoUtc } from './zoneDates';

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
  // The right text isn't enough: a date that names its instant has to keep it, whichever zone
  // shows it.
  if (shown && date.endsWith('Z')) expect(shown.valueOf()).toBe(Date.parse(date));
});

test.each([
  ['America/Santiago', '2024-09-08 00:15', 'Pacific/Honolulu', '2024-09-08T10:15:00.000Z'],
  ['Asia/Beirut', '2024-03-31 00:15', 'Asia/Beirut', '2024-03-30T22:15:00.000Z'],
  ['America/Nuuk', '2025-03-29 23:15', 'Europe/Madrid', '2025-03-29T22:15:00.000Z'],
])('a phone in %s, whose clock skips %s, shows it on that day', (phoneZone, time, zone, instant) => {
  // The clock follows the real process, of which each test has a copy.
  const { env }: NodeJS.Process = runInThisContext('process');
  // The zone belongs to the whole process, so a case that left its own behind would move the phone
  // of later ones.
  const usual = env.TZ;
  env.TZ = phoneZone;
  try {
    const [shown, day] = [inZone(time, zone), time.slice(0, 10)];
    // In Nuuk the skipped hour is the day's last, so inZone builds on 22:15; in the other two it
    // is the first, and 01:15 serves.
    expect([shown?.format('YYYY-MM-DD HH:mm'), shown?.toISOString()]).toEqual([time, instant]);
    expect(inZone(`${day} 12:00`, zone)?.isSame(shown, 'day')).toBe(true);
    expect(shown?.add(1, 'day').subtract(1, 'day').format('YYYY-MM-DD')).toBe(day);
  } finally {
    env.TZ = usual;
  }
});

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
  // For 01:30 on 2024-03-31 the offset at 01:30 UTC is already 120 minutes. Going back by it gives
  // 23:30 UTC, where the offset is 60, hence 00:30 UTC.
  expect(toQumoUtc(date, zone)).toBe(expected);
});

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
  // For Santiago on 2024-09-08 the offsets a day either side are -240 and -180 minutes. The larger
  // gives 03:00 UTC, still 23:00 on the 7th, so the day starts at 04:00 UTC.
  expect([dayStart(day, zone), dayEnd(day, zone)]).toEqual([start, end]);
});
