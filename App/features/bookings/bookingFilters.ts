import dayjs from '../../core/dayjs';
import { t } from '../../core/i18n/Translator';
import { WEEK_DAYS, type WeekDay } from '../shared/weekDays';

type Code = string | number;

/** What a selector offers: the back end's code, and what people read. */
export interface BookingOption {
  code?: Code | null;
  name?: string | null;
}

/** Its name reads like "9:30". */
export interface HourOption {
  name: string;
}

/** A feature or a piece of equipment that the room should have. One counted down to 0 stays in its list. */
export interface WantedItem {
  codigo?: Code | null;
  name?: string | null;
  cantidad: number;
}

/** One of the two orders is set. */
interface BookingOrder {
  tid: 'asc' | 'desc';
  key: number;
}

/** Both ends of a stay. */
export interface BookingTimes {
  /** Days like "2025-03-07". */
  startDate: string | null;
  endDate: string | null;
  initialHour: HourOption | null;
  endHour: HourOption | null;
  /** As typed. */
  minimunDays: string | null;
  minimunHours: string | null;
}

export interface BookingFilters {
  spaces: Record<'campus' | 'build' | 'typeOfSpace' | 'space', BookingOption | null>;
  /** The days of the week in the order of choosing. */
  dates: BookingTimes & { days: WeekDay[] | null };
  capacity: {
    /** Null until one is chosen, and an empty text when the choice was taken back. */
    capacityTotal: 'classroom' | 'exam' | '' | null;
    /** As typed. */
    minimunPersons: string | null;
    maximunPersons: string | null;
  };
  characteristics: WantedItem[];
  elements: WantedItem[];
  ocupedSpaces: boolean;
  orderName: BookingOrder | null;
  orderCapacity: BookingOrder | null;
}

type Group = 'spaces' | 'dates' | 'capacity';

export type FilterChanges = Partial<Omit<BookingFilters, Group>> & {
  [Name in Group]?: Partial<BookingFilters[Name]>;
};

export const bookingFiltersIninialValue: BookingFilters = {
  spaces: { campus: null, build: null, typeOfSpace: null, space: null },
  dates: {
    startDate: null,
    endDate: null,
    days: null,
    initialHour: null,
    endHour: null,
    minimunDays: null,
    minimunHours: null,
  },
  capacity: { capacityTotal: null, minimunPersons: null, maximunPersons: null },
  characteristics: [],
  elements: [],
  ocupedSpaces: false,
  orderName: { tid: 'asc', key: 0 },
  orderCapacity: null,
};

/** The number of days from one to the other, both included. */
function daySpan(startDate?: string | null, endDate?: string | null): number | undefined {
  if (!startDate || !endDate) return undefined;
  return Math.abs(dayjs.utc(endDate).diff(dayjs.utc(startDate), 'day')) + 1;
}

const minutesOf = ({ name }: HourOption) => {
  const [hours, minutes] = name.split(':').map(Number);
  return (hours ?? 0) * 60 + (minutes ?? 0);
};

/** The whole hours from one to the other. */
function hourSpan(initialHour?: HourOption | null, endHour?: HourOption | null): number | undefined {
  if (!initialHour || !endHour) return undefined;
  return Math.trunc((minutesOf(endHour) - minutesOf(initialHour)) / 60);
}

/** The days of the week between two dates. */
export function weekDaysBetween(startDate: string, endDate: string): WeekDay[] {
  const first = dayjs.utc(startDate).day();
  const span = daySpan(startDate, endDate) ?? 0;
  return WEEK_DAYS.filter(({ number }) => (number - first + 7) % 7 < span).map(({ tid }) => tid);
}

const SHORT_RANGE = 5;

/** The days of the week that can be chosen: those of a short range, and all of a longer one. */
export function openWeekDays({ startDate, endDate }: Pick<BookingTimes, 'startDate' | 'endDate'>): WeekDay[] {
  const span = daySpan(startDate, endDate);
  return startDate && endDate && span && span <= SHORT_RANGE
    ? weekDaysBetween(startDate, endDate)
    : WEEK_DAYS.map(({ tid }) => tid);
}

/** Without the days of the week that a shorter range no longer holds: nobody could take them back. */
function withOpenDays(dates: BookingFilters['dates']): BookingFilters['dates'] {
  const open = openWeekDays(dates);
  const kept = dates.days?.filter((day) => open.includes(day)) ?? [];
  return kept.length === (dates.days?.length ?? 0) ? dates : { ...dates, days: kept.length > 0 ? kept : null };
}

/** Another place takes back the building and the room that it may not have; rooms of each type are everywhere. */
function changePlaces(
  places: BookingFilters['spaces'],
  changes: Partial<BookingFilters['spaces']>,
): BookingFilters['spaces'] {
  const isOther = (place: keyof typeof places) => changes[place] && changes[place].code !== places[place]?.code;
  return {
    ...places,
    ...(isOther('campus') && { build: null }),
    ...((isOther('campus') || isOther('build') || isOther('typeOfSpace')) && { space: null }),
    ...changes,
  };
}

/** The filters with some of them changed; the others stay as they are. */
export const changeFilters = (
  filters: BookingFilters,
  { spaces, dates, capacity, ...others }: FilterChanges,
): BookingFilters => ({
  ...filters,
  ...others,
  spaces: spaces ? changePlaces(filters.spaces, spaces) : filters.spaces,
  dates: withOpenDays({ ...filters.dates, ...dates }),
  capacity: { ...filters.capacity, ...capacity },
});

/** The items in the order of choosing; one that is chosen again only gets its new count. */
export const countItem = (items: readonly WantedItem[], counted: WantedItem): WantedItem[] =>
  items.some(({ codigo }) => codigo === counted.codigo)
    ? items.map((item) => (item.codigo === counted.codigo ? counted : item))
    : [...items, counted];

export interface MarkedHour extends HourOption {
  disabled?: boolean;
  selected?: string;
}

function markHours(
  hours: readonly HourOption[],
  bound: HourOption | null | undefined,
  isOpen: (position: number, ofBound: number) => boolean,
  note: string,
): MarkedHour[] {
  const ofBound = hours.findIndex(({ name }) => name === bound?.name);
  return hours.map((hour, position) => {
    if (ofBound < 0 || isOpen(position, ofBound)) return hour;
    return { ...hour, disabled: true, ...(position === ofBound && { selected: note }) };
  });
}

/** The hours at which a stay can begin that ends at `endHour`. */
export const startHours = (hours: readonly HourOption[], endHour?: HourOption | null): MarkedHour[] =>
  markHours(hours, endHour, (position, end) => position < end, t('booking_hours_end'));

/** The hours at which a stay can end that begins at `initialHour`. */
export const endHours = (hours: readonly HourOption[], initialHour?: HourOption | null): MarkedHour[] =>
  markHours(hours, initialHour, (position, start) => position > start, t('booking_hours_start'));

/** Whether more days or hours are wanted than there are. */
export function timeErrors({ startDate, endDate, initialHour, endHour, minimunDays, minimunHours }: BookingTimes) {
  const days = daySpan(startDate, endDate);
  const hours = initialHour || endHour ? hourSpan(initialHour, endHour) : 0;
  return {
    errorDays: days !== undefined && Number(minimunDays) > days,
    errorHours: hours !== undefined && Number(minimunHours) > hours,
  };
}

/** What is wrong with the numbers typed. */
export const validationErrors = ({ dates, capacity }: Pick<BookingFilters, 'dates' | 'capacity'>) => ({
  ...timeErrors(dates),
  errorMaximum:
    !!capacity.minimunPersons &&
    !!capacity.maximunPersons &&
    Number(capacity.minimunPersons) > Number(capacity.maximunPersons),
});

/** Both days and both hours, and no wrong number. */
export const isComplete = (times: BookingTimes): boolean =>
  [times.startDate, times.endDate, times.initialHour, times.endHour].every(Boolean) &&
  !Object.values(timeErrors(times)).some(Boolean);

export const canSearch = (filters: BookingFilters): boolean =>
  isComplete(filters.dates) && !validationErrors(filters).errorMaximum;

export const wantedOf = (items: readonly WantedItem[]): WantedItem[] => items.filter(({ cantidad }) => cantidad > 0);

/** Whether a filter is set that only the advanced search shows. */
export function hasAdvancedFilters({
  spaces,
  dates,
  capacity,
  characteristics,
  elements,
  ocupedSpaces,
}: BookingFilters): boolean {
  return [
    spaces.build,
    spaces.typeOfSpace,
    dates.days,
    dates.minimunDays,
    dates.minimunHours,
    ...Object.values(capacity),
    wantedOf(characteristics).length,
    wantedOf(elements).length,
    ocupedSpaces,
  ].some(Boolean);
}
