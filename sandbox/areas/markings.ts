/*
 * Keeps the clock-in records of the sandbox staff and answers the routes that list, sum up, add,
 * change and delete them. Markings live in `recorded`, keyed by username and handed to the area;
 * setup fills the lists of two people, and the handlers edit the stored arrays in place, so a
 * change shows in the next reading. The exact text of `fecha_marcaje` is the key of a marking
 * within a person's list. Writes run their checks before they touch the list, and a refusal is
 * returned as a reply with `success: false`.
 */
import dayjs, { DAY_FORMAT } from '../../App/core/dayjs';
import { fromZone, inZone } from '../../App/core/zoneDates';
import type { Marking, MarkingSummaryRow, MarkingType } from '../../App/features/markings/MarkingsApi';
import type { Area } from '../area';
import { day, TIME_ZONE, text } from '../content';
import type { Person } from '../people';

const PAGE_SIZE = 20;
const TYPES_PAGE_SIZE = 2;
const WEEKS_BACK = 10;

export const IN = 'E';
export const OUT = 'S';
const BREAK = 'P';

const TYPES: MarkingType[] = [
  { codigo_tipo_marcaje: IN, nombre_tipo_marcaje: text('Entrada', 'Arrival', 'Entrada') },
  { codigo_tipo_marcaje: OUT, nombre_tipo_marcaje: text('Salida', 'Departure', 'Sortida') },
  { codigo_tipo_marcaje: BREAK, nombre_tipo_marcaje: text('Pausa', 'Break', 'Pausa') },
  {
    codigo_tipo_marcaje: 'M',
    nombre_tipo_marcaje: text('Asunto médico', 'Medical appointment', 'Assumpte mèdic'),
  },
];

type Clocked = [time: string, type: string];

const CARETAKING: Clocked[] = [
  ['00:30', IN],
  ['01:10', OUT],
  ['08:02', IN],
  ['11:00', BREAK],
  ['11:24', IN],
  ['15:05', OUT],
];
const TEACHING: Clocked[] = [
  ['09:04', IN],
  ['13:30', OUT],
  ['15:28', IN],
  ['18:11', OUT],
];
const OFFICE: Clocked[] = [
  ['07:58', IN],
  ['15:02', OUT],
];

/**
 * The flags are strings, so they have to be compared with 'true': as a bare condition 'false'
 * would count as true.
 */
const FREE = { editar_fecha: 'true', editar_tipo: 'true', borrar: 'true' };
const LOCKED = { editar_fecha: 'false', editar_tipo: 'false', borrar: 'false' };

/**
 * Reads the time as wall-clock time in `TIME_ZONE`. The result may be undefined, and `between`
 * leaves such a marking out.
 */
const instant = (fromToday: number, time: string) =>
  fromZone(day(fromToday, time).format('YYYY-MM-DD HH:mm'), TIME_ZONE)?.format();

const markingsOf = (fromToday: number, clocked: Clocked[]): Marking[] =>
  clocked.map(([time, codigo_tipo_marcaje]) => ({
    fecha_marcaje: instant(fromToday, time),
    codigo_tipo_marcaje,
    ...FREE,
  }));

/** What is over can't be changed any more. */
const workedBefore = (): Marking[] =>
  Array.from({ length: WEEKS_BACK * 7 }, (_day, index) => -1 - index)
    .filter((fromToday) => ![0, 6].includes(day(fromToday).day()))
    .flatMap((fromToday) => markingsOf(fromToday, OFFICE).map((marking) => ({ ...marking, ...LOCKED })));

const refusal = (...message: Parameters<typeof text>) => ({ success: false, message: text(...message) });

/** Nobody has clocked in later than now: what the day hasn't reached yet lies a few minutes back. */
function untilNow(clocked: Clocked[]): Clocked[] {
  // Each entry has its own limit, one minute apart, so entries pulled back keep their order and
  // don't share a time. At 10:00 the six of `CARETAKING` have the limits 09:54 to 09:59: 08:02
  // stays, while 11:00, 11:24 and 15:05 become 09:57, 09:58 and 09:59. Sorting works because
  // 'HH:mm' is padded with zeros.
  const now = inZone(new Date(), TIME_ZONE);
  return clocked.map(([time, type], index) => {
    const latest = now?.subtract(clocked.length - index, 'minute').format('HH:mm') ?? time;
    const [earlier = time] = [time, latest].sort();
    return [earlier, type];
  });
}

/** A marking of this moment. */
export const clockedNow = (codigo_tipo_marcaje: string): Marking => ({
  ...{ fecha_marcaje: dayjs.utc(Date.now()).format(), codigo_tipo_marcaje },
  ...FREE,
});

export const markings: Area = ({ get, post, put, del }, { markings: recorded }) => {
  // Locks the third marking, so that today's list also holds one that can't be changed.
  const caretaking = markingsOf(0, untilNow(CARETAKING)).map((marking, index) =>
    index === 2 ? { ...marking, ...LOCKED } : marking,
  );
  recorded['tomas.herrero'] = [...caretaking, ...workedBefore()];
  recorded['elena.rios'] = [...markingsOf(0, untilNow(TEACHING)), ...workedBefore()];
  // Returns the stored array itself, made on first use, because the handlers push to it and splice
  // it.
  const of = ({ username }: Person) => {
    recorded[username] ??= [];
    return recorded[username];
  };
  const find = (person: Person, date?: string | null) => of(person).find(({ fecha_marcaje }) => fecha_marcaje === date);
  /** The latest first. */
  const between = (person: Person, { start_date = '', end_date = '' }: Record<string, string>) =>
    of(person)
      .filter(({ fecha_marcaje }) => fecha_marcaje && start_date <= fecha_marcaje && fecha_marcaje <= end_date)
      .sort((one, other) => String(other.fecha_marcaje).localeCompare(String(one.fecha_marcaje)));
  // Gives a refusal, or undefined when the date is free. The minute of grace allows for clocks
  // that differ: 40 seconds ahead passes, 90 seconds ahead doesn't. A missing date gets the same
  // refusal as a future one.
  const whyNot = (person: Person, date?: string | null) => {
    if (!date || dayjs(date).subtract(1, 'minute').isAfter(Date.now())) {
      return refusal(
        'No puedes fichar en el futuro',
        'You cannot clock in in the future',
        'No pots fitxar en el futur',
      );
    }
    return (
      find(person, date) &&
      refusal('Ya hay un marcaje a esa hora', 'There is a marking at that time', 'Ja hi ha un marcatge a aquesta hora')
    );
  };
  const LOCKED_REFUSAL = refusal(
    'Este marcaje ya no se puede cambiar',
    'This marking can no longer be changed',
    'Aquest marcatge ja no es pot canviar',
  );

  get('/rrhh/presence/markingtypes', ({ query }) => {
    const from = Number(query.page ?? 0) * TYPES_PAGE_SIZE;
    // With four types and pages of two, page 0 has more (4 > 2) and page 1 is the last (4 > 4
    // fails).
    return { items: TYPES.slice(from, from + TYPES_PAGE_SIZE), hasMore: TYPES.length > from + TYPES_PAGE_SIZE };
  });
  get('/rrhh/presence/markingdetail', ({ person, query }) => {
    const found = between(person, query);
    const from = Number(query.page ?? 0) * PAGE_SIZE;
    return { items: found.slice(from, from + PAGE_SIZE), hasMore: found.length > from + PAGE_SIZE };
  });
  get('/rrhh/presence/markingsummary', ({ person, query }) => {
    const found = between(person, query);
    // Days are counted by the date in `TIME_ZONE`, as a marking near midnight can fall on another
    // date in UTC. The expected hours follow from this count, so 3 days give '21 h'.
    const days = new Set(found.map(({ fecha_marcaje }) => inZone(fecha_marcaje, TIME_ZONE)?.format(DAY_FORMAT)));
    const rows: MarkingSummaryRow[] = [
      { texto_resumen: text('Días trabajados', 'Days worked', 'Dies treballats'), valor_resumen: `${days.size}` },
      { texto_resumen: text('Marcajes', 'Markings', 'Marcatges'), valor_resumen: `${found.length}` },
      {
        texto_resumen: text('Horas previstas', 'Hours expected', 'Hores previstes'),
        valor_resumen: `${days.size * 7} h`,
      },
    ];
    return { items: found.length > 0 ? rows : [] };
  });
  post<Marking>('/rrhh/presence/markingdetail', ({ person, body: { fecha_marcaje, codigo_tipo_marcaje } }) => {
    const reason = whyNot(person, fecha_marcaje);
    if (reason) return reason;
    of(person).push({ fecha_marcaje, codigo_tipo_marcaje, ...FREE });
    return { success: true };
  });
  put<{
    fecha_marcaje_original: string;
    fecha_marcaje_modificado: string;
    codigo_tipo_marcaje_modificado: Marking['codigo_tipo_marcaje'];
  }>('/rrhh/presence/markingdetail', ({ person, body }) => {
    const { fecha_marcaje_original: before, fecha_marcaje_modificado: after } = body;
    const marking = find(person, before);
    // A marking that isn't found ends here too, since undefined isn't 'true'.
    if (marking?.editar_fecha !== 'true') return LOCKED_REFUSAL;
    // The check is skipped when the date stays the same: the marking would find itself there, and
    // its type alone could not be changed.
    const reason = after !== before && whyNot(person, after);
    if (reason) return reason;
    Object.assign(marking, { fecha_marcaje: after, codigo_tipo_marcaje: body.codigo_tipo_marcaje_modificado });
    return { success: true };
  });
  del('/rrhh/presence/markingdetail', ({ person, query }) => {
    const marking = find(person, query.marking_date);
    if (marking?.borrar !== 'true') return LOCKED_REFUSAL;
    // `find` returns the stored object, so `indexOf` finds it by identity. The check above also
    // keeps out undefined, for which the index -1 would remove the last marking.
    of(person).splice(of(person).indexOf(marking), 1);
    return { success: true };
  });
};
