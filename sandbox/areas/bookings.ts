/*
 * Plays the room reservation service: catalogues of campuses, buildings and rooms, a search in two
 * steps, and the making, listing, changing and cancelling of reservations. A search is first
 * stored and answered with a code, and the results are worked out when that code comes back, so
 * they reflect the reservations of that moment. Request fields become a Stay, which the checks for
 * validity, overlap and closing time share. A person's reservations are created from sample rows
 * on first use and then kept in memory, where isFree reads them across people.
 */
import dayjs, { DAY_FORMAT } from '../../App/core/dayjs';
import { dayStart, inZone } from '../../App/core/zoneDates';
import type {
  ClassRoomDetail,
  Reservation,
  ReservationDetail,
  RoomItem,
  SpaceSearchResult,
} from '../../App/features/bookings/BookingApi';
import type { SubjectGroup } from '../../App/features/shared/academic/subject';
import { type Area, type Call, refuse } from '../area';
import { day, inLanguage, TIME_ZONE, text } from '../content';
import type { Person } from '../people';
import { isSought, lookup, pageOf } from '../requests';
import { academicYear } from './academic';
import { BUILDINGS } from './places';
import { taughtSubjects } from './subjects';

/**
 * The arguments of text, so a row of translations can be spread straight into it.
 */
type Names = Parameters<typeof text>;

interface Named {
  code: string;
  name: string;
}

/**
 * Keeps the order in which the rows are written, which is also the order that itemsOf gives.
 */
const named = (rows: Record<string, Names>): Named[] =>
  Object.entries(rows).map(([code, names]) => ({ code, name: text(...names) }));

/** The last campus has no rooms to reserve. */
const CAMPUSES: Named[] = ['Cerro Alto', 'Ribera', 'Puerto'].map((name, position) => ({
  code: `C${position + 1}`,
  name: `Campus ${name}`,
}));

const TYPES = named({
  AUL: ['Aula', 'Classroom', 'Aula'],
  LAB: ['Laboratorio', 'Laboratory', 'Laboratori'],
  INF: ['Aula de informática', 'Computer room', "Aula d'informàtica"],
  REU: ['Sala de reuniones', 'Meeting room', 'Sala de reunions'],
  ACT: ['Salón de actos', 'Lecture theatre', "Sala d'actes"],
});

const FEATURES = named({
  LUZ: ['Luz natural', 'Natural light', 'Llum natural'],
  AIRE: ['Aire acondicionado', 'Air conditioning', 'Aire condicionat'],
  RAMPA: ['Acceso sin escalones', 'Step-free access', 'Accés sense esglaons'],
  GRADA: ['Asientos en grada', 'Tiered seats', 'Seients en grada'],
  MOVIL: ['Mesas móviles', 'Movable tables', 'Taules mòbils'],
  MAR: ['Vistas al mar', 'Sea view', 'Vistes al mar'],
  SON: ['Aislamiento acústico', 'Sound insulation', 'Aïllament acústic'],
});

const ELEMENTS = named({
  PROY: ['Proyector', 'Projector', 'Projector'],
  PIZ: ['Pizarra', 'Chalkboard', 'Pissarra'],
  ALT: ['Altavoces', 'Loudspeakers', 'Altaveus'],
  ORD: ['Ordenador', 'Computer', 'Ordinador'],
  MICRO: ['Microscopio', 'Microscope', 'Microscopi'],
  CAM: ['Cámara de vídeo', 'Video camera', 'Càmera de vídeo'],
});

/**
 * Calls name a room by code, while id goes out as id_aula and is what the sample reservations
 * refer to. Features and elements are both amounts by catalogue code.
 */
interface Room {
  code: string;
  id: string;
  name: string;
  building: keyof typeof BUILDINGS;
  type: string;
  seats: number;
  examSeats: number;
  features: Record<string, number>;
  elements: Record<string, number>;
}

/**
 * A shorter form of Room for the table below. Features are codes parted by spaces, as they have no
 * amounts.
 */
type Row = [
  id: string,
  names: Names,
  building: Room['building'],
  type: string,
  seats: [all: number, forExams: number],
  features: string,
  elements: Room['elements'],
];

const classroom = (number: string): Names => [`Aula ${number}`, `Classroom ${number}`, `Aula ${number}`];

/**
 * A room's code comes from its position here: the first is 4001 and CI-PAR, the tenth, 4010. A row
 * put in the middle shifts the codes of those after it, so new rooms belong at the end.
 */
const ROWS: Row[] = [
  ['CI-0.1', classroom('0.1'), 'sciences', 'AUL', [120, 60], 'GRADA AIRE RAMPA', { PROY: 2, PIZ: 2, ALT: 4 }],
  ['CI-0.2', classroom('0.2'), 'sciences', 'AUL', [80, 40], 'GRADA RAMPA', { PROY: 1, PIZ: 1, ALT: 2 }],
  ['CI-1.1', classroom('1.1'), 'sciences', 'AUL', [60, 30], 'LUZ AIRE', { PROY: 1, PIZ: 1 }],
  ['CI-1.2', classroom('1.2'), 'sciences', 'AUL', [60, 30], 'LUZ', { PROY: 1, PIZ: 1 }],
  ['CI-1.3', classroom('1.3'), 'sciences', 'AUL', [40, 20], 'LUZ RAMPA MOVIL', { PROY: 1, PIZ: 1 }],
  ['CI-1.4', classroom('1.4'), 'sciences', 'AUL', [40, 0], 'LUZ MOVIL', { PIZ: 1 }],
  ['CI-2.1', classroom('2.1'), 'sciences', 'AUL', [30, 15], 'LUZ RAMPA', { PROY: 1, PIZ: 1 }],
  ['CI-2.2', classroom('2.2'), 'sciences', 'AUL', [30, 15], 'LUZ', { PROY: 1 }],
  [
    'CI-INF',
    ['Aula de informática Ada', 'Ada computer room', "Aula d'informàtica Ada"],
    'sciences',
    'INF',
    [24, 24],
    'AIRE RAMPA',
    { PROY: 1, ORD: 24 },
  ],
  [
    'CI-PAR',
    [
      'Sala de juntas de la Facultad de Ciencias y de la Escuela de Doctorado',
      'Board room of the Faculty of Sciences and the Doctoral School',
      "Sala de juntes de la Facultat de Ciències i de l'Escola de Doctorat",
    ],
    'sciences',
    'REU',
    [16, 0],
    'LUZ AIRE SON',
    { PROY: 1, CAM: 1 },
  ],
  [
    'LA-A',
    ['Laboratorio de microscopía', 'Microscopy laboratory', 'Laboratori de microscòpia'],
    'laboratories',
    'LAB',
    [20, 0],
    'AIRE',
    { MICRO: 20, PIZ: 1 },
  ],
  [
    'LA-B',
    ['Laboratorio húmedo', 'Wet laboratory', 'Laboratori humit'],
    'laboratories',
    'LAB',
    [18, 0],
    'RAMPA',
    { MICRO: 4 },
  ],
  [
    'LA-S',
    ['Seminario del acuario', 'Aquarium seminar room', "Seminari de l'aquari"],
    'laboratories',
    'REU',
    [12, 0],
    'LUZ SON',
    { PIZ: 1 },
  ],
  ['AN-1', classroom('A1'), 'annex', 'AUL', [45, 22], 'LUZ MAR', { PROY: 1, PIZ: 1 }],
  ['AN-2', classroom('A2'), 'annex', 'AUL', [45, 22], 'LUZ', { PIZ: 1 }],
  [
    'AN-ACT',
    ['Salón de actos del río', 'River lecture theatre', "Sala d'actes del riu"],
    'annex',
    'ACT',
    [220, 110],
    'GRADA AIRE RAMPA SON',
    { PROY: 2, ALT: 8, CAM: 2 },
  ],
];

/**
 * 'LUZ AIRE' becomes { LUZ: 1, AIRE: 1 }, the same shape as the elements, so that itemsOf and has
 * can treat both alike.
 */
const ROOMS: Room[] = ROWS.map(([id, names, building, type, [seats, examSeats], features, elements], position) => ({
  code: String(4001 + position),
  id,
  name: text(...names),
  ...{ building, type, seats, examSeats, elements },
  features: Object.fromEntries(features.split(' ').map((code) => [code, 1])),
}));

/** Somebody else is about to reserve it: who asks again gets it. */
const SOUGHT_AFTER = 'CI-1.3';

/**
 * Rooms reach their campus by name, so the campus text in BUILDINGS must match a name in CAMPUSES
 * exactly; otherwise the result is undefined and no search by campus finds the room.
 */
const campusOf = ({ building }: Room) => CAMPUSES.find(({ name }) => name === BUILDINGS[building].campus);
/**
 * Walks the catalogue, not the room, so items come in catalogue order and those the room lacks
 * drop out.
 */
const itemsOf = (wanted: Record<string, number>, all: Named[]): RoomItem[] =>
  all.filter(({ code }) => wanted[code]).map(({ code, name }) => ({ cantidad: wanted[code], descripcion: name }));

/**
 * Annex rooms have a null postal code, so whoever shows the address has to cope with one.
 */
const addressOf = (room: Room) => ({
  nombre_campus: campusOf(room)?.name,
  nombre_edificio: BUILDINGS[room.building].name,
  codigo_postal: room.building === 'annex' ? null : '00110',
  nombre_municipio: 'Montealba',
  nombre_provincia: 'Costa Clara',
});

const toDetail = (room: Room): ClassRoomDetail => ({
  ...addressOf(room),
  direccion_edificio: text('Calle del Olmo, 1', '1 Elm Street', "Carrer de l'Om, 1"),
  nombre_aula_completo: room.name,
  id_aula: room.id,
  capacidad_aula: room.seats,
  capacidad_examen: room.examSeats,
  caracteristicas: itemsOf(room.features, FEATURES),
  elementos: itemsOf(room.elements, ELEMENTS),
});

/** When a room is taken. Days are texts like "2025-03-07", and times are minutes from midnight. */
interface Stay {
  /**
   * Both ends count: a stay of one day has the same text in from and to.
   */
  from: string;
  to: string;
  /** None: every day. */
  letters: string;
  /**
   * The start belongs to the stay and the end doesn't, so one stay may begin at the minute another
   * ends.
   */
  start: number;
  end: number;
}

/** The days of the week from Sunday on: their fields in a call, and their letters. */
const WEEK_DAYS = ['domingo', 'lunes', 'martes', 'miercoles', 'jueves', 'viernes', 'sabado'];
/**
 * Letters and field names stand at the index that day() gives, with Sunday at 0. Both lists must
 * keep this order; 'X' at 3 is Wednesday.
 */
const LETTERS = 'DLMXJVS';

const startOf = (date: string) => dayStart(date, TIME_ZONE);
const hourOf = (minutes: number) => Math.floor(minutes / 60);
/**
 * Minutes are padded and hours aren't: 545 reads as 9:05.
 */
const minuteOf = (minutes: number) => String(minutes % 60).padStart(2, '0');

/**
 * Hours go out as numbers and minutes as texts. A stay from 1020 to 1110 gives 17 and '00', 18 and
 * '30', and the line '17:00 - 18:30'.
 */
const timesOf = ({ from, to, letters, start, end }: Stay) => ({
  fecha_inicio: startOf(from),
  fecha_fin: startOf(to),
  horini: hourOf(start),
  minini: minuteOf(start),
  horfin: hourOf(end),
  minfin: minuteOf(end),
  dias_seleccionados: letters,
  hora_inicio_fin: `${hourOf(start)}:${minuteOf(start)} - ${hourOf(end)}:${minuteOf(end)}`,
});

/**
 * Lists the actual days of a stay. The 1 is added because diff leaves out the last day. From a
 * Monday to the Sunday after, 'LX' leaves two days, Monday and Wednesday; letters that don't occur
 * in the span leave none.
 */
const daysOf = ({ from, to, letters }: Stay): string[] =>
  Array.from({ length: dayjs(to).diff(from, 'day') + 1 }, (_day, index) => dayjs(from).add(index, 'day'))
    .filter((date) => !letters || letters.includes(LETTERS.charAt(date.day())))
    .map((date) => date.format(DAY_FORMAT));

/**
 * Two stays clash when their hours cross and they share at least one day. 17:00 to 18:30 and 18:30
 * to 20:00 don't cross, nor do stays in the same weeks on different weekdays.
 */
const overlap = (one: Stay, other: Stay) => {
  const days = daysOf(other);
  return one.start < other.end && other.start < one.end && daysOf(one).some((date) => days.includes(date));
};

const STATES: Record<string, string> = {
  A: text('Aceptada', 'Accepted', 'Acceptada'),
  RG: text('Registrada', 'Registered', 'Registrada'),
  C: text('Cancelada', 'Cancelled', 'Cancel·lada'),
  D: text('Denegada', 'Denied', 'Denegada'),
  // The app doesn't know this one.
  LE: text('En lista de espera', 'On the waiting list', "En llista d'espera"),
};

/**
 * A reservation as held in memory. Cancelling or changing the reason alters this object, and the
 * answers are made from it on demand.
 */
interface Kept extends Stay {
  code: string;
  room: Room;
  state: string;
  reason: string;
  note?: string;
}

const REASONS = {
  defence: text('Defensa de un trabajo final', 'Defence of a final project', "Defensa d'un treball final"),
  choir: text('Ensayo del coro', 'Choir rehearsal', 'Assaig del cor'),
  club: text('Club de lectura', 'Book club', 'Club de lectura'),
};

/**
 * Days are counted from today, negative for the past, and the second number is the length of the
 * stay in days.
 */
type FormerRow = [fromToday: number, days: number, room: string, state: string, reason: string, note?: string];

/** What everybody but the academic manager has reserved before. */
const FORMER: FormerRow[] = [
  [
    12,
    1,
    'CI-2.1',
    'RG',
    REASONS.club,
    text(
      'La llave está en la conserjería de la planta baja. Deja las mesas como estaban y cierra las ventanas al salir.',
      "The key is at the porter's desk on the ground floor. Leave the tables as they were, and close the windows when you go.",
      'La clau és a la consergeria de la planta baixa. Deixa les taules com estaven i tanca les finestres en sortir.',
    ),
  ],
  [9, 1, 'LA-S', 'A', REASONS.defence],
  [7, 15, 'AN-1', 'LE', REASONS.choir],
  [5, 1, 'CI-0.1', 'D', REASONS.choir],
  [3, 1, 'CI-PAR', 'C', REASONS.defence],
  [-6, 1, 'CI-2.1', 'RG', REASONS.club],
  [-20, 1, 'CI-2.1', 'A', REASONS.club],
  [-34, 1, 'CI-2.2', 'C', REASONS.club],
];

/**
 * The row's position completes the code, so the eight rows end in 0 to 7 and the first new
 * reservation ends in 8. Academic managers start with no rows, and so from 0.
 */
const formerOf = ({ id, roles }: Person): Kept[] =>
  roles.includes('ACAD_PASS')
    ? []
    : FORMER.flatMap(([fromToday, days, sought, state, reason, note], position) => {
        const room = ROOMS.find((one) => one.id === sought);
        const first = day(fromToday);
        // A longer stay takes place on Mondays and Wednesdays. A single day gets its own letter,
        // so that daysOf keeps it.
        const letters = days > 1 ? 'LX' : LETTERS.charAt(first.day());
        return room
          ? {
              code: `${id}${position}`,
              from: first.format(DAY_FORMAT),
              to: first.add(days - 1, 'day').format(DAY_FORMAT),
              start: 17 * 60,
              end: 18 * 60 + 30,
              ...{ room, letters, state, reason, note },
            }
          : [];
      });

/**
 * The list carries the note, while the reason is sent with the detail.
 */
const toReservation = ({ code, room, state, note, ...stay }: Kept): Reservation => ({
  ...timesOf(stay),
  cod_reserva: code,
  cod_estado: state,
  descripcion_estado: STATES[state],
  codigo_aula: room.code,
  nombre_aula_completa: room.name,
  nombre_aula: room.name,
  id_aula: room.id,
  id_edificio: BUILDINGS[room.building].id,
  nombre_campus: campusOf(room)?.name,
  observacion: note,
});

const toReservationDetail = ({ code, room, state, reason, ...stay }: Kept): ReservationDetail => ({
  ...toDetail(room),
  codigo_reserva: code,
  cod_estado: state,
  estado: STATES[state],
  motivo: reason,
  hora_inicio_fin: timesOf(stay).hora_inicio_fin,
});

/**
 * The total number of rooms found is repeated in each row, since a page alone doesn't show it.
 */
const toResult = (room: Room, stay: Stay, registros: number): SpaceSearchResult => ({
  ...timesOf(stay),
  ...addressOf(room),
  codigo_aula: room.code,
  nombre_aula_completo: room.name,
  id_aula: room.id,
  // Some answers have numbers where others have texts.
  id_edificio: Number(BUILDINGS[room.building].id),
  capacidad_aula: room.seats,
  registros,
});

type Wanted = { codigo: string; cantidad: number }[];
/**
 * Fields arrive as numbers, texts or lists, so the readers below convert a value before using it.
 */
type Body = Record<string, string | number | Wanted | undefined>;

/**
 * A missing field reads as an empty text, which isStay then refuses as a date.
 */
const textIn = (body: Body, field: string) => String(body[field] ?? '');
/**
 * An instant is turned into its day in the university's time zone, because its UTC date can be a
 * different one. A plain date passes unchanged.
 */
const dayIn = (value: string) => (value.includes('T') ? inZone(value, TIME_ZONE)?.format(DAY_FORMAT) : value) ?? '';

/** The stay that a call asks for; `names` are those of its two ends. */
function stayIn(body: Body, [start, end]: [string, string], days: [string, string]): Stay {
  // Hour 17 and minute 30 give 1050. A missing field gives NaN, which fails the start < end test
  // in isStay.
  const minutes = (name: string) => Number(body[`hora_${name}`]) * 60 + Number(body[`minuto_${name}`]);
  // A weekday counts only when its field is the number 1; '1' as text doesn't. With lunes and
  // miercoles set, the letters are 'LX'; with none set they are empty, which means every day.
  return {
    from: dayIn(textIn(body, days[0])),
    to: dayIn(textIn(body, days[1])),
    letters: WEEK_DAYS.map((field, number) => (body[field] === 1 ? LETTERS.charAt(number) : '')).join(''),
    start: minutes(start),
    end: minutes(end),
  };
}

/**
 * Dates written year first sort as text in order of time, so from <= to needs no parsing. Start
 * has to be before end, so a stay can't run past midnight.
 */
const isStay = ({ from, to, start, end }: Stay) =>
  /^\d{4}-\d\d-\d\d$/.test(from) && /^\d{4}-\d\d-\d\d$/.test(to) && from <= to && start < end;

/**
 * No list means no demand. Otherwise the room needs at least the amount asked for: two of PROY fit
 * CI-0.1, which has 2, but not CI-0.2, which has 1.
 */
const has = (items: Record<string, number>, wanted: Body[string]) =>
  !Array.isArray(wanted) || wanted.every(({ codigo, cantidad }) => (items[codigo] ?? 0) >= cantidad);

/**
 * Both limits are included, and a missing one doesn't restrict. The measured name, 'aula' or
 * 'examen', picks the pair of fields.
 */
const isWithin = (seats: number, body: Body, measured: string) =>
  seats >= Number(body[`capacidad_${measured}_minimo`] ?? 0) &&
  seats <= Number(body[`capacidad_${measured}_maximo`] ?? Number.POSITIVE_INFINITY);

/** The rooms are locked at night. */
const CLOSING = 21 * 60;

/**
 * Also the answer to a search or reservation code that isn't found.
 */
const incomplete = () => refuse(400, { errors: [{ title: 'Incomplete request' }] });
const SPACES_PAGE = 8;

export const bookings: Area = ({ get, post, put }) => {
  const reservations = new Map<Person['id'], Kept[]>();
  // Every use of a person's reservations goes through here, so that the sample rows are put in
  // place once and later changes act on the stored list.
  const ownOf = (person: Person) => {
    const own = reservations.get(person.id) ?? formerOf(person);
    reservations.set(person.id, own);
    return own;
  };
  // A search's code is its place in this list counted from 1. Nothing may be removed from it, or
  // codes already handed out would lead to other searches.
  const searches: { body: Body; stay: Stay }[] = [];
  const refusedOnce = new Set<Person['id']>();

  // Looks at the reservations loaded so far, whoever they belong to. Accepted and registered ones
  // hold a room; cancelled, denied and waiting ones don't. A stay may end at 21:00 exactly but no
  // later. Rooms are compared as objects, which works because they all come from ROOMS.
  const isFree = (room: Room, stay: Stay) =>
    stay.end <= CLOSING &&
    ![...reservations.values()]
      .flat()
      .some((kept) => kept.room === room && ['A', 'RG'].includes(kept.state) && overlap(kept, stay));

  get('/ac2/utilities/campuslist', () => ({
    items: CAMPUSES.map(({ code, name }) => ({ codalf: code, nomcpu: name })),
    hasMore: false,
  }));
  // The lookup is made anew in the call because its options depend on the campus asked for.
  get('/ac2/utilities/buildinglist', (call) => {
    const own = Object.values(BUILDINGS).filter(
      ({ campus }) => campus === CAMPUSES.find(({ code }) => code === call.query.campus_code)?.name,
    );
    const options = own.map(({ id, name }) => ({ codigo: id, descripcion: name }));
    return lookup('search_query', options, ({ descripcion }) => descripcion)(call);
  });
  const toType = ({ code, name }: Named) => ({ codigo_tipo_espacio: code, nombre_tipo_espacio: name });
  get(
    '/ac2/spacereservations/spacetypes',
    lookup('search_query', TYPES.map(toType), (type) => type.nombre_tipo_espacio),
  );
  const toFeature = ({ code, name }: Named) => ({ codnum: code, destpc: name });
  get(
    '/ac2/spacereservations/featurelist',
    lookup('search_query', FEATURES.map(toFeature), (feature) => feature.destpc),
  );
  const toElement = ({ code, name }: Named) => ({ codnum: code, destpe: name });
  get(
    '/ac2/spacereservations/elementlist',
    lookup('search_query', ELEMENTS.map(toElement), (element) => element.destpe),
  );
  // The campus has to match; building and type narrow the list only when given.
  get('/ac2/spacereservations/spacelist', ({ query, language }) => {
    const found = ROOMS.filter(
      (room) =>
        campusOf(room)?.code === query.campus_code &&
        (!query.building_code || BUILDINGS[room.building].id === query.building_code) &&
        (!query.place_type || room.type === query.place_type) &&
        isSought(room.name, query.search_query, language),
    );
    return pageOf(
      found.map(({ code, name }) => ({ codigo_espacio: code, nombre_espacio: name })),
      query.page,
      SPACES_PAGE,
    );
  });
  // Hours run from 8 to 22. A stay that ends after 21:00 can be asked for, but isFree then finds
  // no room for it.
  get('/ac2/spacereservations/hourlist', () => ({
    items: Array.from({ length: 15 }, (_hour, index) => ({ horas: 8 + index })),
    hasMore: false,
  }));
  get('/ac2/spacereservations/minutelist', () => ({ items: [{ minutos: '00' }, { minutos: '30' }], hasMore: false }));

  post<Body>('/ac2/spacereservations/searchspace', ({ body }) => {
    const stay = stayIn(body, ['desde', 'hasta'], ['fecha_desde', 'fecha_hasta']);
    if (!body.persona || !isStay(stay)) return incomplete();
    // push gives the new length, so the first search gets code 1.
    return { codigo_busqueda: searches.push({ body, stay }) };
  });
  get('/ac2/spacereservations/searchresult', ({ person, query, language }) => {
    // Turns the code back into an index. A missing or unknown code finds nothing and is refused.
    const search = searches[Number(query.search_code) - 1];
    if (!search) return incomplete();
    // Called for its effect: it loads the person's sample reservations, so that isFree takes them
    // into account below.
    ownOf(person);
    const { body, stay } = search;
    // Empty criteria are skipped. A stay without a single day fails the minimum of 1, and rooms
    // already taken stay in when aulas_con_solape is 'S'. The filter makes a new array, so the
    // sorting below leaves ROOMS in order.
    const found = ROOMS.filter(
      (room) =>
        (!body.codigo_campus || campusOf(room)?.code === body.codigo_campus) &&
        (!body.codigo_edificio || BUILDINGS[room.building].id === body.codigo_edificio) &&
        (!body.codigo_tipo_espacio || room.type === body.codigo_tipo_espacio) &&
        (!body.codigo_aula || room.code === body.codigo_aula) &&
        isWithin(room.seats, body, 'aula') &&
        isWithin(room.examSeats, body, 'examen') &&
        has(room.features, body.caracteristicas) &&
        has(room.elements, body.elementos) &&
        daysOf(stay).length >= Number(body.minimo_dias ?? 1) &&
        (body.aulas_con_solape === 'S' || isFree(room, stay)),
    );
    // The order comes as JSON inside the query parameter, under $orderby; without it rooms are
    // sorted by name.
    const order: Record<string, string> = JSON.parse(query.query ?? '{}').$orderby ?? {};
    const byName = (one: Room, other: Room) =>
      inLanguage(one.name, language).localeCompare(inLanguage(other.name, language), language);
    // Equal seats give 0, which falls through to the name in the caller's language.
    found.sort((one, other) => (order.capacidad_aula && one.seats - other.seats) || byName(one, other));
    // Turning the whole list round also turns ties round: by seats descending, Classroom 1.2 comes
    // before Classroom 1.1, both with 60.
    if (Object.values(order).includes('desc')) found.reverse();
    return pageOf(
      found.map((room) => toResult(room, stay, found.length)),
      query.page,
    );
  });
  get('/ac2/spacereservations/detaillist', ({ query }) => ({
    items: ROOMS.filter(({ code }) => code === query.classroom_code).map(toDetail),
    hasMore: false,
  }));

  post<Body>('/ac2/spacereservations/insertreserve', ({ person, body }) => {
    // The ends are called inicio and fin here but desde and hasta in a search, hence the names
    // passed to stayIn.
    const stay = stayIn(body, ['inicio', 'fin'], ['fecha_inicio', 'fecha_fin']);
    const room = ROOMS.find(({ code }) => code === body.codigo_aula);
    // Valid dates can still hold no day, as a Monday to Tuesday stay with only 'V'; that would be
    // a reservation for nothing.
    if (!room || !body.persona || !body.motivo || !isStay(stay) || daysOf(stay).length === 0) return incomplete();
    // Comes before isFree so that the person's own earlier reservations count as taken.
    const own = ownOf(person);
    // Refuses the first try of each person, before looking at whether the room is free. The next
    // try goes on to the ordinary check.
    if (room.id === SOUGHT_AFTER && !refusedOnce.has(person.id)) {
      refusedOnce.add(person.id);
      const title = text(
        'Otra persona está reservando este espacio. Inténtalo de nuevo en un momento',
        'Somebody else is booking this room. Try again in a moment',
        "Una altra persona està reservant aquest espai. Torna-ho a provar d'aquí a un moment",
      );
      return refuse(409, { errors: [{ title }] });
    }
    if (!isFree(room, stay)) {
      const title = text(
        'El espacio ya no está libre a esas horas',
        'The room is no longer free at these hours',
        "L'espai ja no és lliure a aquestes hores",
      );
      return refuse(409, { errors: [{ title }] });
    }
    // The length of the list serves as the next number. It stays unique for the person because
    // cancelled reservations remain in the list.
    const code = `${person.id}${own.length}`;
    own.push({ ...stay, code, room, state: 'RG', reason: textIn(body, 'motivo') });
    return { codigo_reserva: code };
  });

  get('/ac2/spacereservations/requestlist', ({ person, query }) => {
    // Sorts a copy: sort works in place and would reorder the stored list.
    const newestFirst = [...ownOf(person)].sort((one, other) => other.from.localeCompare(one.from));
    return pageOf(newestFirst.map(toReservation), query.page);
  });
  // Searches the caller's own reservations alone, so another person's code gives an empty list.
  const find = (person: Person, code?: string) => ownOf(person).filter((kept) => kept.code === code);
  get('/ac2/spacereservations/requestdetail', ({ person, query }) => ({
    items: find(person, query.reservation_code).map(toReservationDetail),
    hasMore: false,
  }));
  // Builds a handler that applies the given changes to the stored reservation itself, so the lists
  // and isFree see them from the next call on.
  const changeTo = (changes: (query: Record<string, string>) => Partial<Kept>) => (call: Call) => {
    const [kept] = find(call.person, call.query.reservation_code);
    if (!kept) return incomplete();
    Object.assign(kept, changes(call.query));
    return null;
  };
  // Cancelling keeps the reservation in the list and frees the room, since isFree ignores state
  // 'C'.
  put(
    '/ac2/spacereservations/cancelrequest',
    changeTo(() => ({ state: 'C' })),
  );
  put(
    '/ac2/spacereservations/modifyreason',
    changeTo(({ reason }) => ({ reason })),
  );

  get('/ac2/spacereservations/exerciselist', () => ({
    // Nothing is taught yet in the second.
    items: [0, 1].map((year) => ({ periodo_academico: academicYear(year) })),
    hasMore: false,
  }));
  // An unknown subject or one without groups gives an empty list, so both routes below answer with
  // no items.
  const groupsOf = ({ query, language }: Call): SubjectGroup[] =>
    taughtSubjects(query.academic_period, language).find(({ codigo_asignatura }) => codigo_asignatura === query.subject)
      ?.grupos ?? [];
  get('/ac2/teaching/subjectactivities', (call) => {
    const groups = groupsOf(call);
    // Several groups can share an activity, and this keeps the first of each. With activities T,
    // T, P the first and third groups remain.
    const isFirst = ({ codigo_actividad }: SubjectGroup, position: number) =>
      groups.findIndex((group) => group.codigo_actividad === codigo_actividad) === position;
    return {
      items: groups.filter(isFirst).map(({ codigo_actividad, nombre_actividad, descripcion_actividad }) => ({
        codigo_actividad,
        nombre_actividad: nombre_actividad ?? descripcion_actividad,
      })),
      hasMore: false,
    };
  });
  // A group without a name is shown by its code.
  get('/ac2/teaching/subjectactivitygroups', (call) => ({
    items: groupsOf(call)
      .filter(({ codigo_actividad }) => codigo_actividad === call.query.activity)
      .map(({ codigo_grupo, nombre_grupo }) => ({ codigo_grupo, nombre_grupo: nombre_grupo ?? codigo_grupo })),
    hasMore: false,
  }));
};
