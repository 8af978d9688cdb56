import { provideUser } from '../testing/provideUser';
import { instantOf, now, qumoDateOld, today } from './clock';

afterEach(() => jest.useRealTimers());

test.each([
  ['Europe/Madrid', '2024-03-05', '00:30', '2024-03-05T08:05:00.000Z'],
  // Nobody's zone is known, or it has no clocks: those of the phone count.
  [0, '2024-03-04', '18:30', '2024-03-05T14:05:00.000Z'],
  ['Nowhere/Land', '2024-03-04', '18:30', '2024-03-05T14:05:00.000Z'],
] as const)("a person's clock in %s", (timeZone, day, hour, fiveAfterNine) => {
  provideUser({ timeZone });
  jest.useFakeTimers({ now: new Date('2024-03-04T23:30:00Z') });
  expect([today(), now().format('HH:mm'), now().valueOf()]).toEqual([day, hour, Date.now()]);
  expect(instantOf('2024-03-05 09:05')?.toISOString()).toBe(fiveAfterNine);
  expect(instantOf('2024-03-05T09:05:00+01:00')?.toISOString()).toBe('2024-03-05T08:05:00.000Z');
});

test.each([
  ['05/03/2024 01:00', { timeZoneOld: -2 }, '2024-03-04 23:00'],
  // The hours are those of summer.
  ['05/03/2024 01:00', { timeZone: 'Europe/Madrid', timeZoneOld: 2 }, '2024-03-05 02:00'],
  ['05/07/2024 01:00', { timeZone: 'Europe/Madrid', timeZoneOld: 2 }, '2024-07-05 03:00'],
])('%s in UTC is for %j %s', (date, user, expected) => {
  provideUser(user);
  const moved = qumoDateOld(date, 'DD/MM/YYYY HH:mm') || undefined;
  expect(moved?.format('YYYY-MM-DD HH:mm')).toBe(expected);
});
