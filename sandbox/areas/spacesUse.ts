/*
 * Plays a building whose workplaces can be used, reserved, cleaned and released. The places are
 * created once, when the area is set up, and posted actions change them in memory, so later lists
 * and counts show the result. What a person may do follows from the present state of a place: the
 * same rules fill the records and decide whether a posted action is accepted. Actions that include
 * clocking also add an entry to the markings handed to the area.
 */
import dayjs from '../../App/core/dayjs';
import type { SpaceRecord, SpaceType } from '../../App/features/spacesUse/SpacesUseApi';
import { type Area, refuse } from '../area';
import { inLanguage, text } from '../content';
import type { Person } from '../people';
import { isSought } from '../requests';
import { clockedNow, IN, OUT } from './markings';

/**
 * The nineteen places fill two pages and leave three for the last.
 */
const PAGE_SIZE = 8;

const DESK = 1;
const MEETING_ROOM = 2;
const OFFICE = 4;
const SEAT = 5;
const COFFEE = 61;
/** The app has no picture for these. */
const PHONE_BOX = 99;

const TYPES: SpaceType[] = [
  { id_tipo_espacio: DESK, nombre_tipo_espacio: text('Puestos', 'Workstations', 'Llocs de treball') },
  {
    id_tipo_espacio: MEETING_ROOM,
    nombre_tipo_espacio: text('Salas de reuniones', 'Meeting rooms', 'Sales de reunions'),
  },
  { id_tipo_espacio: OFFICE, nombre_tipo_espacio: text('Despachos', 'Offices', 'Despatxos') },
  { id_tipo_espacio: SEAT, nombre_tipo_espacio: text('Sillones', 'Armchairs', 'Butaques') },
  { id_tipo_espacio: COFFEE, nombre_tipo_espacio: text('Zonas de café', 'Coffee points', 'Zones de cafè') },
  { id_tipo_espacio: PHONE_BOX, nombre_tipo_espacio: text('Cabinas', 'Phone boxes', 'Cabines') },
];

/**
 * Somebody at a place. Those made by guests() have no username, so they match no person who asks
 * and leave() never removes them.
 */
interface Occupant {
  name: string;
  username?: string;
  since: string;
}

interface Space {
  code: string;
  name: string;
  type: number;
  capacity: number;
  /**
   * Its length against capacity decides whether there is room. It is replaced or added to while
   * the area runs.
   */
  people: Occupant[];
  /** The user name of whoever has reserved it. */
  reservedBy?: string;
  /**
   * Adds LIMPIAR to the actions and holds back RESERVAR until somebody has cleaned.
   */
  isDirty?: boolean;
  /**
   * Changes neither the status nor the actions in a record: PT-111 is listed as LIBRE with its
   * usual actions, and only posting one is answered with the reason.
   */
  isBroken?: boolean;
}

const minutesAgo = (minutes: number) => dayjs.utc(Date.now()).subtract(minutes, 'minute').format();

/**
 * Spreads the arrivals: the first name came 95 minutes ago, the second 115, the third 135.
 */
const guests = (...names: string[]): Occupant[] =>
  names.map((name, index) => ({ name, since: minutesAgo(95 + index * 20) }));

/**
 * The given fields come last and so win over the defaults. The empty people array is created on
 * each call, so no two places share one.
 */
const space = (code: string, name: string, type: number, more?: Partial<Space>): Space => ({
  ...{ code, name, type, capacity: 1, people: [] },
  ...more,
});

const desk = (number: number, more?: Partial<Space>) =>
  space(`PT-${number}`, text(`Puesto ${number}`, `Workstation ${number}`, `Lloc ${number}`), DESK, more);

/**
 * A function, so that each call gives new objects that can be changed freely, with the guests'
 * times counted from that moment.
 */
const SPACES = (): Space[] => [
  desk(101),
  desk(102, { people: guests('Marta Quiroga Sáez') }),
  ...[103, 104, 105, 106, 107, 108, 109, 110].map((number) => desk(number)),
  desk(111, { isBroken: true }),
  desk(112, { reservedBy: 'irene.campos' }),
  space('SR-2', text('Sala Atalaya', 'Watchtower room', 'Sala Talaia'), MEETING_ROOM, { capacity: 6 }),
  space('SR-3', text('Sala Alameda', 'Avenue room', 'Sala Albereda'), MEETING_ROOM, {
    capacity: 4,
    people: guests('Pablo Ibarra Gil', 'Rosa María Fernández de la Torre'),
  }),
  space('SR-4', text('Sala Faro', 'Lighthouse room', 'Sala Far'), MEETING_ROOM, {
    capacity: 3,
    people: guests('Inés Valls Roca', 'Jorge Peña Abad', 'Lucía Moreno Cano'),
  }),
  space('DE-7', text('Despacho compartido', 'Shared office', 'Despatx compartit'), OFFICE, { capacity: 2 }),
  space('SI-1', text('Sillón de la galería', 'Gallery armchair', 'Butaca de la galeria'), SEAT, {
    reservedBy: 'nuria.bosch',
  }),
  space('CF-1', text('Café de la segunda planta', 'Second floor coffee point', 'Cafè de la segona planta'), COFFEE, {
    capacity: 8,
    isDirty: true,
  }),
  space('CT-1', text('Cabina silenciosa', 'Quiet phone box', 'Cabina silenciosa'), PHONE_BOX),
];

/** The workplaces that a person uses most. */
const USED: Record<string, string[]> = {
  'tomas.herrero': ['PT-101', 'SR-3', 'PT-112', 'CF-1'],
  'irene.campos': ['PT-112', 'PT-105'],
};

/**
 * People count before a reservation. One person is enough for OCUPADO, even with seats left: SR-3
 * has two of four taken, and others may still use it.
 */
const statusOf = ({ people, reservedBy }: Space) => {
  if (people.length > 0) return 'OCUPADO';
  return reservedBy ? 'RESERVADO' : 'LIBRE';
};

const isThere = ({ people }: Space, { username }: Person) => people.some((occupant) => occupant.username === username);

/**
 * The order of the checks is the rule. Being there comes first, or the only person at a desk would
 * find it full and could not release it. Then a full place offers nothing, and a reserved one
 * serves only its holder: PT-112 gives irene.campos USAR and ANULAR, and others nothing. A dirty
 * place can be used or cleaned, and a partly filled one can be used but not reserved.
 */
function actionsFor(place: Space, person: Person): string[] {
  const { type, people, capacity, reservedBy, isDirty } = place;
  if (isThere(place, person)) return type === DESK ? ['LIBERAR+FICHAR', 'LIBERAR'] : ['LIBERAR'];
  if (people.length >= capacity) return [];
  if (reservedBy) return reservedBy === person.username ? ['USAR', 'ANULAR'] : [];
  if (isDirty) return ['USAR', 'LIMPIAR'];
  if (people.length > 0) return ['USAR'];
  // Desks are the only places that offer clocking, and they can't be reserved from here.
  return type === DESK ? ['USAR+FICHAR', 'USAR'] : ['USAR', 'RESERVAR'];
}

/**
 * The record depends on who asks: the actions are that person's, and hora_inicio is set only if
 * they are at the place themselves.
 */
const recordFor = (person: Person, place: Space): SpaceRecord => ({
  codigo_espacio: place.code,
  nombre_espacio: place.name,
  id_estado: statusOf(place),
  tipo_espacio: { id_tipo_espacio: place.type },
  acciones: actionsFor(place, person),
  personas: place.people.map(({ name }) => ({ nombre_completo: name })),
  ocupacion: place.capacity,
  hora_inicio: place.people.find(({ username }) => username === person.username)?.since,
});

/**
 * Keyed by the action without its clocking part, so 'USAR+FICHAR' is answered with the text of
 * USAR.
 */
const OUTCOMES: Record<string, string> = {
  USAR: text('El espacio es tuyo', 'The space is yours', "L'espai és teu"),
  LIBERAR: text('Has liberado el espacio', 'You have released the space', "Has alliberat l'espai"),
  LIMPIAR: text('Gracias por limpiar', 'Thank you for cleaning', 'Gràcies per netejar'),
  RESERVAR: text('Has reservado el espacio', 'You have reserved the space', "Has reservat l'espai"),
  ANULAR: text('Has anulado la reserva', 'You have cancelled the reservation', 'Has anul·lat la reserva'),
};

/** A success, too, is told as the first error. */
const outcome = (status: number, title?: string) => ({ errors: [{ status, title }] });

export const spacesUse: Area = ({ get, post }, { markings }) => {
  const spaces = SPACES();
  // Cuts one page and turns only those places into records. With nineteen found, page 0 has more
  // because 19 > 8, while page 2 starts at 16 and has none because 19 is not above 24.
  const page = (person: Person, found: Space[], number = '0') => {
    const from = Number(number) * PAGE_SIZE;
    const items = found.slice(from, from + PAGE_SIZE).map((place) => ({ espacio: recordFor(person, place) }));
    return { items, hasMore: found.length > from + PAGE_SIZE };
  };
  // Goes through all the places, so the caller needn't know where the person is. Doing it for
  // somebody who is nowhere changes nothing.
  const leave = ({ username }: Person) => {
    for (const place of spaces) place.people = place.people.filter((occupant) => occupant.username !== username);
  };
  // Expects an action that was already checked against actionsFor and stripped of its clocking
  // part: whatever is not one of the four named here is taken as USAR.
  const act = (person: Person, place: Space, action?: string) => {
    const { username } = person;
    // Capitalises the first letter of each word and leaves the rest alone. \p{L} with the u flag
    // covers accented initials too, so 'ángel' becomes 'Ángel'.
    const name = `${person.name} ${person.familyName}`.replace(/(^|\s)\p{L}/gu, (letter) => letter.toUpperCase());
    if (action === 'LIBERAR') leave(person);
    else if (action === 'LIMPIAR') place.isDirty = false;
    else if (action === 'RESERVAR') place.reservedBy = username;
    else if (action === 'ANULAR') place.reservedBy = undefined;
    else {
      // Nobody works at two places.
      leave(person);
      // Must follow leave(), which would otherwise remove the new entry as well. Using the place
      // also uses up its reservation.
      place.people.push({ name, username, since: dayjs.utc(Date.now()).format() });
      place.reservedBy = undefined;
    }
  };

  // At most one place is found, because taking one releases any other.
  get('/general/spaces/occupiedspacesuser', ({ person, query }) =>
    page(
      person,
      spaces.filter((place) => isThere(place, person)),
      query.page,
    ),
  );
  // The places come in the order of the building, not in that of USED. A person without an entry
  // there gets an empty page.
  get('/general/spaces/moreused', ({ person, query }) =>
    page(
      person,
      spaces.filter(({ code }) => USED[person.username]?.includes(code)),
      query.page,
    ),
  );
  get('/general/spaces/typesspace', () => ({ items: TYPES }));
  // Counts over the whole building, whatever the person. At the start that is 14 free, 3 occupied
  // and 2 reserved; a status that no place has is left out.
  get('/general/spaces/occupiedspaces', () => ({
    items: ['LIBRE', 'OCUPADO', 'RESERVADO']
      .map((id_estado) => ({ id_estado, num_espacios: spaces.filter((place) => statusOf(place) === id_estado).length }))
      .filter(({ num_espacios }) => num_espacios > 0),
  }));
  // A filter that is missing or empty lets everything through. The type is compared as text
  // because the query carries text.
  get('/general/spaces/obtainspaces', ({ person, language, query }) => {
    const { search, status, space_type_id } = query;
    const found = spaces.filter(
      (place) =>
        (!status || statusOf(place) === status) &&
        (!space_type_id || String(place.type) === space_type_id) &&
        isSought(place.name, search, language),
    );
    return page(person, found, query.page);
  });
  // Accepts either the code or the name in the language of the request, so 'SR-2' and its
  // displayed name find the same room.
  get('/general/spaces/obtainspace', ({ person, language, query: { space_code } }) => {
    const found = spaces.find(({ code, name }) => [code, inLanguage(name, language)].includes(String(space_code)));
    return found ? recordFor(person, found) : refuse(400, { message: 'Unknown space' });
  });
  // The rules are checked again here, since the place may have changed after the app read its
  // record. A refusal is returned as an outcome with status 400 and a reason to show.
  post<{ accion: string }>('/general/spaces/spaceaction', ({ person, query, body }) => {
    const place = spaces.find(({ code }) => code === query.space_code);
    // A missing action becomes the text 'undefined', which no place offers, and so is refused.
    const action = String(body.accion);
    if (!place || place.isBroken || !actionsFor(place, person).includes(action)) {
      const reason = place?.isBroken
        ? text('El puesto está averiado', 'The workstation is out of order', 'El lloc està avariat')
        : text('El espacio ya no está disponible', 'The space is no longer available', "L'espai ja no està disponible");
      return outcome(400, reason);
    }
    // 'USAR+FICHAR' splits into 'USAR' and 'FICHAR'. 'LIMPIAR' has no second part, and nothing is
    // clocked.
    const [plain = '', clocking] = action.split('+');
    act(person, place, plain);
    if (clocking) {
      // Somebody without markings starts from an empty list. Using a place clocks in and releasing
      // it clocks out.
      const before = markings[person.username] ?? [];
      markings[person.username] = [...before, clockedNow(plain === 'USAR' ? IN : OUT)];
    }
    return outcome(201, OUTCOMES[plain]);
  });
};
