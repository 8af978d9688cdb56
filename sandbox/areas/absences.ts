/*
 * Plays the university's service for staff leave from memory. The routes share the list of filed
 * requests, which begins with FORMER for each person who belongs to a collective and grows with
 * each accepted request, so counters, lists and the check for overlaps take a new one in at once.
 * LEAVES tells which kinds exist and how many days they have. Dates arrive as instants, are turned
 * into days at the university and are then compared as text.
 */
import dayjs, { DAY_FORMAT } from '../../App/core/dayjs';
import { dayStart, inZone } from '../../App/core/zoneDates';
import type {
  AbsenceCollectiveSummary,
  AbsenceRequest,
  AbsenceSummaryItem,
  AbsenceType,
} from '../../App/features/absences/AbsencesPermissionsApi';
import { type Area, refuse } from '../area';
import { collectivesOf } from '../collectives';
import { day, TIME_ZONE, text } from '../content';

const PAGE_SIZE = 4;

/**
 * Worked out once, when the module loads; LEAVES and FORMER are built on it, so a reset doesn't
 * move them to another year.
 */
const YEAR = day(0).year();

/** The instant at which a day begins at the university. */
const start = (date: string) => dayStart(date, TIME_ZONE);
/**
 * The way back from start: an instant becomes the day it falls on at the university. Anything but
 * a string gives undefined, which the routes read as a date left out.
 */
const dayOf = (instant: unknown) =>
  typeof instant === 'string' ? inZone(instant, TIME_ZONE)?.format(DAY_FORMAT) : undefined;

/**
 * The flags are strings, and the code here only asks whether horas and tiene_fecha_fijo are there.
 * Leave them out where they don't apply, since the text 'false' would count as set.
 */
interface Leave extends AbsenceType {
  id_ausencia: string;
  /** The days of a year; leave that isn't limited has no counters. */
  limit?: number;
}

const LEAVES: Leave[] = [
  {
    id_ausencia: 'CIE_NAV',
    nombre_ausencia: text('Cierre de Navidad', 'Christmas closure', 'Tancament de Nadal'),
    dias_habiles: 'true',
    tiene_fecha_fijo: 'true',
    fecha_fijo_desde: start(`${YEAR}-12-24`),
    fecha_fijo_hasta: start(`${YEAR}-12-30`),
    limit: 5,
  },
  {
    id_ausencia: 'VACACION',
    nombre_ausencia: text('Vacaciones', 'Holidays', 'Vacances'),
    dias_habiles: 'true',
    tiene_resumen_al_insertar: 'true',
    limit: 22,
  },
  {
    id_ausencia: 'ASUNTOS',
    nombre_ausencia: text('Asuntos particulares', 'Personal matters', 'Assumptes particulars'),
    dias_habiles: 'false',
    tiene_resumen_al_insertar: 'true',
    limit: 6,
  },
  {
    id_ausencia: 'MEDICO',
    nombre_ausencia: text('Consulta médica', 'Medical appointment', 'Consulta mèdica'),
    horas: 'true',
  },
  {
    id_ausencia: 'PER_DIAN',
    nombre_ausencia: text('Días por antigüedad', 'Days for length of service', 'Dies per antiguitat'),
    dias_habiles: 'false',
    limit: 2,
  },
  {
    id_ausencia: 'PATRON',
    nombre_ausencia: text(
      'Festividad de la patrona de la universidad y de sus centros adscritos',
      'Day of the patron saint of the university and its affiliated centres',
      'Festivitat de la patrona de la universitat i dels seus centres adscrits',
    ),
    tiene_fecha_fijo: 'true',
    fecha_fijo_desde: start(`${YEAR}-11-15`),
    fecha_fijo_hasta: start(`${YEAR}-11-15`),
    limit: 1,
  },
];
/**
 * What the collective PDI may ask for; other collectives get the whole of LEAVES.
 */
const FOR_TEACHERS = ['VACACION', 'MEDICO'];

/**
 * These texts are both the state that is answered and the one countersOf compares with, so file
 * requests with the constants. Any other state, such as the empty one in FORMER, enters neither
 * sum.
 */
const ASKED = text('Solicitada', 'Requested', 'Sol·licitada');
const APPROVED = text('Aprobada', 'Approved', 'Aprovada');

/**
 * Adds to the answered record what the sandbox calculates with: the owner, the days to count, and
 * the first and last day, both included.
 */
interface Filed extends AbsenceRequest {
  person: string;
  collective: string;
  days: number;
  from: string;
  to: string;
}

/** Weekends are free, and the first Monday of each month. */
function workingDays(from: string, to: string): number {
  // Both ends count, and an end before the beginning gives 0. From Monday the 3rd to Friday the
  // 14th there are 12 days; without the weekend and the first Monday, 9 remain.
  const days = dayjs(to).diff(from, 'day') + 1;
  return Array.from({ length: Math.max(0, days) }, (_day, index) => dayjs(from).add(index, 'day')).filter(
    (date) => ![0, 6].includes(date.day()) && !(date.day() === 1 && date.date() <= 7),
  ).length;
}

/**
 * Without a duration the row gets its days, such as "10d"; null is kept as null, because a default
 * only replaces undefined.
 */
type Row = [leave: string, from: string, to: string, days: number, estado: string, duracion?: string | null];

/** What everybody has asked for before, on none of the days from the 17th to the 23rd; more than a page of holidays. */
const FORMER: Row[] = [
  ['CIE_NAV', `${YEAR}-12-24`, `${YEAR}-12-30`, 5, APPROVED],
  ['VACACION', `${YEAR}-08-03`, `${YEAR}-08-14`, 10, APPROVED],
  ['VACACION', `${YEAR}-04-06`, `${YEAR}-04-07`, 2, APPROVED],
  ['VACACION', `${YEAR}-03-02`, `${YEAR}-03-02`, 1, APPROVED],
  ['VACACION', `${YEAR}-02-16`, `${YEAR}-02-16`, 1, APPROVED],
  ['VACACION', `${YEAR}-01-08`, `${YEAR}-01-09`, 2, ''],
  ['VACACION', `${YEAR - 1}-12-31`, `${YEAR - 1}-12-31`, 1, APPROVED],
  ['ASUNTOS', `${YEAR}-05-04`, `${YEAR}-05-04`, 1, APPROVED],
  ['MEDICO', `${YEAR}-02-10`, `${YEAR}-02-10`, 0, APPROVED, '2h 30m'],
  ['PER_DIAN', `${YEAR}-06-01`, `${YEAR}-06-01`, 1, ASKED, null],
];

interface RequestBody {
  persona: string;
  codigo_colectivo: string;
  id_ausencia: string;
  ejercicio: string | number;
  fecha_desde: string;
  fecha_hasta: string;
  numero_dias: string;
  numero_horas: number;
  numero_minutos: number;
  archivo: string;
}

const REFUSALS = {
  dates: text(
    'Indica desde qué día pides el permiso',
    'Choose the day on which your leave begins',
    'Indica des de quin dia demanes el permís',
  ),
  hours: text('Indica cuánto tiempo necesitas', 'Choose how much time you need', 'Indica quant de temps necessites'),
  days: text('Indica cuántos días pides', 'Say how many days you ask for', 'Indica quants dies demanes'),
  overlap: text(
    'Ya has pedido un permiso para esos días',
    'You have already asked for leave on these days',
    'Ja has demanat un permís per a aquests dies',
  ),
};

export const absences: Area = ({ get, post }, { people }) => {
  // Former requests go to a person's first collective only; whoever has none starts with an empty
  // list.
  const filed: Filed[] = people.all.flatMap((person) =>
    collectivesOf(person)
      .slice(0, 1)
      .flatMap((collective) =>
        FORMER.map(([id_ausencia, from, to, days, estado, duracion = `${days}d`]) => ({
          ...{ person: person.id, collective, id_ausencia, from, to, days, estado, duracion },
          ejercicio: Number(from.slice(0, 4)),
          fecha_inicio: start(from),
          fecha_fin: start(to),
        })),
      ),
  );

  // One person has no leave at all, which gives the empty lists. Without a collective nothing is
  // held back.
  const leavesOf = (username: string, collective?: string) => {
    if (username === 'irene.campos') return [];
    return LEAVES.filter(({ id_ausencia }) => collective !== 'PDI' || FOR_TEACHERS.includes(id_ausencia));
  };
  // Pages count from 0. Of ten items, page 1 holds the fifth to the eighth with more to come, and
  // page 2 the last two with hasMore false.
  const pageOf = <Item>(items: Item[], page = '0') => {
    const from = Number(page) * PAGE_SIZE;
    return { items: items.slice(from, from + PAGE_SIZE), hasMore: items.length > from + PAGE_SIZE };
  };
  // Leave on fixed dates exists for this year alone, as its dates are built from YEAR; other leave
  // also has last year's count.
  const yearsOf = ({ tiene_fecha_fijo }: Leave) => (tiene_fecha_fijo ? [YEAR] : [YEAR, YEAR - 1]);

  // disponibles is the whole limit and pendientes what is left of it. This year's former holidays
  // have 10 + 2 + 1 + 1 = 14 approved days, so 8 of 22 are left; the day at the end of last year
  // counts there, leaving 21.
  const countersOf = (person: string, codigo_colectivo: string, leave: Leave): AbsenceCollectiveSummary => ({
    codigo_colectivo,
    ejercicios: yearsOf(leave).map((ejercicio) => {
      const sum = (state: string) =>
        filed
          .filter((one) => one.person === person && one.collective === codigo_colectivo)
          .filter((one) => one.id_ausencia === leave.id_ausencia && one.ejercicio === ejercicio && one.estado === state)
          .reduce((days, one) => days + one.days, 0);
      const [solicitados, aprobados] = [sum(ASKED), sum(APPROVED)];
      const disponibles = leave.limit ?? 0;
      return {
        ejercicio,
        resumen: [{ disponibles, pendientes: disponibles - solicitados - aprobados, solicitados, aprobados }],
      };
    }),
  });

  get('/rrhh/license/absencecollective', ({ person }) => ({
    items: collectivesOf(person).map((codigo_colectivo) => ({ codigo_colectivo })),
    hasMore: false,
  }));
  get('/rrhh/license/absencesummary', ({ person, query: { collective_code, absence_id, page } }) => {
    const collectives = collectivesOf(person).filter((code) => !collective_code || code === collective_code);
    // Leave without a limit has no counters and is dropped. Kinds that none of the asked
    // collectives has go too, before the paging, so that they don't leave gaps in a page.
    const items = LEAVES.filter(({ limit, id_ausencia }) => limit && (!absence_id || id_ausencia === absence_id))
      .map(
        (leave): AbsenceSummaryItem => ({
          id_ausencia: leave.id_ausencia,
          nombre_ausencia: leave.nombre_ausencia,
          colectivos: collectives
            .filter((code) => leavesOf(person.username, code).includes(leave))
            .map((code) => countersOf(person.id, code, leave)),
        }),
      )
      .filter(({ colectivos }) => colectivos?.length);
    return pageOf(items, page);
  });
  get('/rrhh/license/absencetypes', ({ person, query: { collective_code, page } }) =>
    pageOf(leavesOf(person.username, collective_code), page),
  );
  get('/rrhh/license/availableexcercises', ({ query: { absence_id } }) => ({
    items: LEAVES.filter(({ id_ausencia }) => id_ausencia === absence_id)
      .flatMap(yearsOf)
      .reverse()
      .map((ejercicio) => ({ ejercicio })),
  }));
  get('/rrhh/license/absencedetail', ({ person, query }) => {
    const { collective_code, absence_id, from_date, to_date, page } = query;
    // A missing bound becomes text that sorts before or after the days, so that side stays open. A
    // request is found when it touches the range at all: asking for the 10th to the 12th of August
    // finds the one from the 3rd to the 14th.
    const [from = '', to = '9999'] = [from_date, to_date].map(dayOf);
    const found = filed
      .filter((one) => one.person === person.id && (!collective_code || one.collective === collective_code))
      .filter((one) => (!absence_id || one.id_ausencia === absence_id) && one.to >= from && one.from <= to)
      .sort((one, other) => other.from.localeCompare(one.from));
    const { items: solicitudes, hasMore: hasMorePages } = pageOf(found, page);
    return { solicitudes, hasMorePages };
  });
  get('/rrhh/license/daysrequested', ({ query: { from_date, to_date } }) => {
    const [from, to] = [from_date, to_date].map(dayOf);
    return { numero: from && to ? workingDays(from, to) : 0 };
  });

  post<RequestBody>('/rrhh/license/absencerequest', ({ person, body }) => {
    // Asking for somebody else is an error status; the refusals further down are ordinary answers
    // with success false and a message.
    if (body.persona !== person.idndi) return refuse(403, { message: 'Only for oneself' });
    const leave = LEAVES.find(({ id_ausencia }) => id_ausencia === body.id_ausencia);
    // A request without an end is for a single day.
    const [from, to] = [body.fecha_desde, body.fecha_hasta ?? body.fecha_desde].map(dayOf);
    const minutes = (body.numero_horas ?? 0) * 60 + (body.numero_minutos ?? 0);
    const days = Number(body.numero_dias ?? 0);
    const turnDown = (reason: keyof typeof REFUSALS) => ({ success: false, message: REFUSALS[reason] });
    // The order decides which message is given when several things are wrong. An unknown kind of
    // leave is also answered with the one about dates.
    if (!leave || !from || !to) return turnDown('dates');
    if (leave.horas && !minutes) return turnDown('hours');
    if (!leave.horas && !days) return turnDown('days');
    // Both ends count, so sharing one day is enough, and leave by the hour blocks its whole day
    // too. The state of the earlier request plays no part.
    if (filed.some((one) => one.person === person.id && one.from <= to && one.to >= from)) return turnDown('overlap');
    // The year has to become a number, since countersOf compares it strictly. Leave by the hour
    // adds 0 days and shows its time instead: 2 hours and 30 minutes make 150 minutes and then "2h
    // 30m".
    filed.push({
      ...{ person: person.id, collective: body.codigo_colectivo ?? '', id_ausencia: leave.id_ausencia, from, to },
      days: leave.horas ? 0 : days,
      estado: ASKED,
      ejercicio: Number(body.ejercicio),
      duracion: leave.horas ? `${Math.floor(minutes / 60)}h ${minutes % 60}m` : `${days}d`,
      fecha_inicio: start(from),
      fecha_fin: start(to),
    });
    return {
      success: true,
      message: body.archivo
        ? text(
            'Hemos recibido tu solicitud y el documento',
            'We have received your request and the document',
            'Hem rebut la teva sol·licitud i el document',
          )
        : text('Hemos recibido tu solicitud', 'We have received your request', 'Hem rebut la teva sol·licitud'),
    };
  });
};
