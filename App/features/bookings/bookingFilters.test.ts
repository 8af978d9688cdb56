/*
 * Checks how booking filters change and when they are complete enough to search, by calling the
 * pure functions of `bookingFilters` directly. Where a case needs whole filters, it lays partial
 * changes over the initial ones with `changeFilters`, so the merging rules run before anything is
 * asserted. Most outcomes are flattened to a short text that a table row can state. Only the test
 * of the hours sets a locale, because it reads a translated note.
 */
import { Translator } from '../../core/i18n/Translator';
import {
  bookingFiltersIninialValue,
  canSearch,
  changeFilters,
  countItem,
  endHours,
  type FilterChanges,
  hasAdvancedFilters,
  openWeekDays,
  startHours,
  validationErrors,
} from './bookingFilters';

const hour = (name: string) => ({ name });
const filtersWith = (changes: FilterChanges) => changeFilters(bookingFiltersIninialValue, changes);

/** Monday the 3rd to Sunday the 9th, and on. */
const march = (day: number) => `2025-03-${String(day).padStart(2, '0')}`;
const days = (first: number, last: number) => ({ startDate: march(first), endDate: march(last) });
const NINE_TO_HALF_PAST_TEN = { initialHour: hour('9:00'), endHour: hour('10:30') };
/**
 * Three days and ninety minutes, the stay against which the minimums below are measured.
 */
const READY = { ...days(3, 5), ...NINE_TO_HALF_PAST_TEN };

// Days come out in the order of the week, not of the range: the 7th to the 10th runs from Friday
// to Monday, yet Monday is listed first. A range of up to five days opens only its own days, so
// the six from the 3rd to the 8th open Sunday too.
test.each([
  ['three days', days(3, 5), 'LUNES MARTES MIÉRCOLES'],
  ['over a weekend', days(7, 10), 'LUNES VIERNES SÁBADO DOMINGO'],
  ['one day', days(8, 8), 'SÁBADO'],
  ['over a change of the clocks', days(29, 31), 'LUNES SÁBADO DOMINGO'],
  ['six days', days(3, 8), 'LUNES MARTES MIÉRCOLES JUEVES VIERNES SÁBADO DOMINGO'],
  ['an open end', { startDate: march(3), endDate: null }, 'LUNES MARTES MIÉRCOLES JUEVES VIERNES SÁBADO DOMINGO'],
])('the days of the week to choose from: %s', (_name, range, open) => {
  expect(openWeekDays(range).join(' ')).toBe(open);
});

test('a day of the week that a shorter range no longer holds is given up', () => {
  const chosen = filtersWith({ dates: { ...days(3, 20), days: ['SÁBADO', 'LUNES'] } });
  // Only the end changes, so the range becomes the 3rd to the 5th and still holds Monday.
  expect(changeFilters(chosen, { dates: { endDate: march(5) } }).dates.days).toEqual(['LUNES']);
  // Null rather than an empty list, which `hasAdvancedFilters` would count as a filter that is
  // set.
  expect(changeFilters(chosen, { dates: days(4, 5) }).dates.days).toBeNull();
  expect(changeFilters(chosen, { dates: { minimunDays: '2' } }).dates.days).toEqual(['SÁBADO', 'LUNES']);
});

// Places are compared by code, so the same campus under a new name takes nothing back. A place set
// to null isn't another place either, and the room stays.
test.each<[string, FilterChanges['spaces'], string]>([
  ['another campus', { campus: { code: 'C2' } }, 'C2 T1'],
  ['another building', { build: { code: 'B2' } }, 'C1 B2 T1'],
  ['another type', { typeOfSpace: { code: 'T2' } }, 'C1 B1 T2'],
  ['another room', { space: { code: 'R2' } }, 'C1 B1 T1 R2'],
  ['the same campus again', { campus: { code: 'C1', name: 'Ribera' } }, 'C1 B1 T1 R1'],
  ['no building', { build: null }, 'C1 T1 R1'],
])('%s takes back only what it may not have', (_name, spaces, left) => {
  const [campus, build, typeOfSpace, space] = ['C1', 'B1', 'T1', 'R1'].map((code) => ({ code }));
  const chosen = filtersWith({ spaces: { campus, build, typeOfSpace, space } });
  const places = Object.values(changeFilters(chosen, { spaces }).spaces);
  expect(places.flatMap((place) => place?.code ?? []).join(' ')).toBe(left);
});

// Ninety minutes count as one whole hour, so a minimum of 2 fails and 1 passes. With neither hour
// chosen the span is 0 and a minimum of 1 is an error; with just one chosen the span is unknown
// and no error is raised.
test.each<[string, FilterChanges, string, boolean]>([
  ['nothing', {}, '', false],
  ['both days and hours', { dates: READY }, '', true],
  ['no end hour', { dates: { ...READY, endHour: null } }, '', false],
  ['no start date', { dates: { ...READY, startDate: null } }, '', false],
  ['more days than there are', { dates: { ...READY, minimunDays: '4' } }, 'errorDays', false],
  ['as many days as there are', { dates: { ...READY, minimunDays: '3' } }, '', true],
  ['more hours than there are', { dates: { ...READY, minimunHours: '2' } }, 'errorHours', false],
  ['as many whole hours', { dates: { ...READY, minimunHours: '1' } }, '', true],
  ['hours without a time', { dates: { minimunHours: '1' } }, 'errorHours', false],
  ['hours with half a time', { dates: { initialHour: hour('9:00'), minimunHours: '1' } }, '', false],
  [
    'more people than the most',
    { dates: READY, capacity: { minimunPersons: '20', maximunPersons: '10' } },
    'errorMaximum',
    false,
  ],
  ['as many as the most', { dates: READY, capacity: { minimunPersons: '10', maximunPersons: '10' } }, '', true],
  ['no most', { dates: READY, capacity: { minimunPersons: '5', maximunPersons: '' } }, '', true],
])('the errors, and whether a search can start: %s', (_name, changes, error, isReady) => {
  const filters = filtersWith(changes);
  const raised = Object.entries(validationErrors(filters)).filter(([, isRaised]) => isRaised);
  expect(raised.map(([name]) => name).join()).toBe(error);
  // Checked apart from the errors, since a missing day or hour raises none and still prevents a
  // search.
  expect(canSearch(filters)).toBe(isReady);
});

const room = { code: 1, name: 'Room' };
// An empty list of days is truthy and shows the dot, while an empty text or a count of 0 doesn't.
test.each<[string, FilterChanges, boolean]>([
  ['nothing', {}, false],
  ['what the first screen shows', { spaces: { campus: room, space: room }, dates: READY }, false],
  ['another order', { orderName: null, orderCapacity: { tid: 'desc', key: 3 } }, false],
  ['a building', { spaces: { build: room } }, true],
  ['a type of room', { spaces: { typeOfSpace: room } }, true],
  ['a day of the week that was taken back', { dates: { days: [] } }, true],
  ['a number that was taken back', { dates: { minimunDays: '' }, capacity: { maximunPersons: '' } }, false],
  ['an exam', { capacity: { capacityTotal: 'exam' } }, true],
  ['a feature', { characteristics: [{ codigo: 1, cantidad: 1 }] }, true],
  ['equipment counted down', { elements: [{ codigo: 1, cantidad: 0 }] }, false],
  ['shared rooms', { ocupedSpaces: true }, true],
])('the dot tells of filters out of sight: %s', (_name, changes, isShown) => {
  expect(hasAdvancedFilters(filtersWith(changes))).toBe(isShown);
});

test('one end of a stay bounds the hours of the other', () => {
  Translator.locale = 'en';
  const hours = ['9:00', '9:30', '10:00', '10:30'].map(hour);
  // A leading "-" stands for a disabled hour, and "!" for the one chosen at the other end.
  const read = (marked: ReturnType<typeof startHours>) =>
    marked.map(({ name, disabled, selected }) => `${disabled ? '-' : ''}${name}${selected ? '!' : ''}`).join(' ');
  expect(read(endHours(hours, hour('9:30')))).toBe('-9:00 -9:30! 10:00 10:30');
  expect(read(startHours(hours, hour('10:00')))).toBe('9:00 9:30 -10:00! -10:30');
  // Without a bound no hour is disabled.
  expect(read(startHours(hours, null))).toBe('9:00 9:30 10:00 10:30');
  expect(endHours(hours, hour('9:30'))[1]?.selected).toBe('Selected start time');
});

test('items keep their order, and one that is chosen again begins anew', () => {
  const [light, ramp] = ['light', 'ramp'].map((codigo) => ({ codigo, cantidad: 1 }));
  if (!light || !ramp) throw new Error();
  // The new count of 3 replaces the old 1 instead of adding to it, and `light` stays ahead of
  // `ramp`.
  expect(countItem(countItem(countItem([], light), ramp), { ...light, cantidad: 3 })).toEqual([
    { ...light, cantidad: 3 },
    ramp,
  ]);
});
