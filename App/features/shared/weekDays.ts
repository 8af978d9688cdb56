import { WEEKDAYS } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import type { TranslationKey } from '../../translations/en';

interface WeekDayRow {
  tid: string;
  /** As dates count them. */
  number: number;
  /** What stands for the day in a text like "LX". */
  letter: string;
  /** Its field in a record that has one for each day. */
  field: string;
  initial: TranslationKey;
}

/** The days of the week as the back end names them, Monday first. */
export const WEEK_DAYS = [
  { tid: 'LUNES', number: 1, letter: 'L', field: 'lunes', initial: 'monday_initial' },
  { tid: 'MARTES', number: 2, letter: 'M', field: 'martes', initial: 'tuesday_initial' },
  { tid: 'MIÉRCOLES', number: 3, letter: 'X', field: 'miercoles', initial: 'wednesday_initial' },
  { tid: 'JUEVES', number: 4, letter: 'J', field: 'jueves', initial: 'thursday_initial' },
  { tid: 'VIERNES', number: 5, letter: 'V', field: 'viernes', initial: 'friday_initial' },
  { tid: 'SÁBADO', number: 6, letter: 'S', field: 'sabado', initial: 'saturday_initial' },
  { tid: 'DOMINGO', number: 0, letter: 'D', field: 'domingo', initial: 'sunday_initial' },
] as const satisfies readonly WeekDayRow[];

export type WeekDay = (typeof WEEK_DAYS)[number]['tid'];

/** A day's initial in the language on show, and for screen readers its whole name. */
const writeDay = ({ number, initial }: (typeof WEEK_DAYS)[number]) => ({
  name: t(initial),
  label: t(WEEKDAYS[number]),
});

/** The days as chips. */
export const weekDayInitialsMapping = (): { tid: WeekDay; name: string; label: string }[] =>
  WEEK_DAYS.map((day) => ({ tid: day.tid, ...writeDay(day) }));

/** The days that a text like "LX" stands for. */
export const readWeekDays = (letters?: string | null): { name: string; label: string }[] =>
  [...(letters ?? '')].map((letter) => {
    const day = WEEK_DAYS.find((one) => one.letter === letter);
    return day ? writeDay(day) : { name: letter, label: letter };
  });
