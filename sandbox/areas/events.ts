/*
 * Turns a table of short rows into full events and serves them by period, as past events or one by
 * one. makeEvents works out dates from this week's Monday, gives each event its places and online
 * room, and sorts them by start. The area calls it once while setting up its routes, and the
 * handlers only filter that shared list. Dates are strings with the year first, so comparing them
 * as text also compares them in time.
 */
import type { CmsEvent, CmsEventDate } from '../../App/features/shared/event/CmsEvent';
import type { Area } from '../area';
import { day, file, film, type PictureKind, page, picture, text } from '../content';
import { besides, campusOf, PLACES } from './places';

const PAGE_SIZE = 6;

type Texts = [es: string, en: string, ca: string];

/** Where events take place, by what the list of places calls them. */
const EVENT_PLACES = { hall: '603', library: '511', courtyard: '621', sports: '421', lighthouse: '631' };

type EventPlace = keyof typeof EVENT_PLACES;

/** Its days count from the Monday of this week, so that every week has events whatever today is. */
type Row = [
  days: number | number[],
  start: string,
  end: string,
  /** One for all its days, or one for each. */
  place: EventPlace | EventPlace[] | '',
  online: 'online' | '',
  kind: PictureKind | '',
  ...title: Texts,
];

/**
 * The position of a row matters: it sets the event's id, its spot around the place and, through
 * extras, how complete it is. Even positions get all the details, and every fourth one, from 0, a
 * price as well. Inserting a row therefore changes all the events after it, so new rows belong at
 * the end; the result is sorted anyway. An empty string stands for no time, no place, not online
 * or no picture.
 */
const EVENTS: Row[] = [
  [
    0,
    '12:00',
    '13:30',
    'hall',
    '',
    'people',
    'Bienvenida a los estudiantes de intercambio',
    'Welcome to the exchange students',
    "Benvinguda als estudiants d'intercanvi",
  ],
  [
    1,
    '17:00',
    '18:30',
    '',
    'online',
    'desk',
    'Cómo escribir un buen trabajo final',
    'How to write a good final project',
    'Com escriure un bon treball final',
  ],
  [
    3,
    '18:00',
    '20:00',
    'hall',
    'online',
    'scene',
    'Charla: qué nos cuentan los árboles de la ciudad',
    'Talk: what the trees of the city tell us',
    'Xerrada: què ens expliquen els arbres de la ciutat',
  ],
  [
    [4, 5],
    '21:30',
    '23:30',
    'courtyard',
    '',
    'people',
    'Cine al aire libre en Ribera',
    'Open-air cinema in Ribera',
    "Cinema a l'aire lliure a Ribera",
  ],
  [
    6,
    '10:00',
    '13:00',
    'sports',
    '',
    'people',
    'Torneo de voleibol entre facultades',
    'Volleyball tournament of the faculties',
    'Torneig de voleibol entre facultats',
  ],
  [
    7,
    '09:30',
    '14:00',
    'library',
    '',
    'desk',
    'Feria del libro usado',
    'Second-hand book fair',
    'Fira del llibre usat',
  ],
  [
    9,
    '16:00',
    '17:00',
    '',
    'online',
    'desk',
    'Sesión informativa: estudiar un semestre fuera',
    'Information session: study a semester abroad',
    'Sessió informativa: estudiar un semestre fora',
  ],
  [
    11,
    '19:00',
    '20:30',
    'hall',
    '',
    'people',
    'Concierto del coro universitario',
    'Concert of the university choir',
    'Concert del cor universitari',
  ],
  [
    14,
    '11:00',
    '12:30',
    'lighthouse',
    '',
    'sea',
    'Visita guiada al faro y a su archivo',
    'Guided visit to the lighthouse and its archive',
    'Visita guiada al far i al seu arxiu',
  ],
  [
    16,
    '18:00',
    '19:30',
    'library',
    'online',
    'desk',
    'Club de lectura: cuentos del mar',
    'Reading club: tales of the sea',
    'Club de lectura: contes del mar',
  ],
  [
    18,
    '10:00',
    '18:00',
    'lighthouse',
    '',
    'sea',
    'Jornada de puertas abiertas del Campus Puerto',
    'Open day of Campus Puerto',
    'Jornada de portes obertes del Campus Port',
  ],
  [
    22,
    '17:30',
    '19:00',
    'courtyard',
    '',
    'dish',
    'Taller de cocina de temporada',
    'Workshop: cooking with the season',
    'Taller de cuina de temporada',
  ],
  [25, '', '', '', '', '', 'Día de la universidad', 'University day', 'Dia de la universitat'],
  [
    30,
    '16:00',
    '20:00',
    'hall',
    '',
    'people',
    'Feria de empleo y prácticas',
    'Jobs and internships fair',
    'Fira de feina i pràctiques',
  ],
  [
    [37, 37],
    '09:00',
    '11:00',
    ['sports', 'hall'],
    '',
    'people',
    'Carrera popular de los tres campus',
    'Fun run of the three campuses',
    'Cursa popular dels tres campus',
  ],
  [
    44,
    '18:00',
    '19:00',
    '',
    'online',
    'desk',
    'Becas de investigación: dudas y respuestas',
    'Research grants: questions and answers',
    'Beques de recerca: dubtes i respostes',
  ],
  [
    52,
    '20:00',
    '22:00',
    'hall',
    '',
    'people',
    'Teatro universitario: «La isla de papel»',
    'University theatre: “The paper island”',
    "Teatre universitari: «L'illa de paper»",
  ],
  [
    -2,
    '11:00',
    '13:00',
    'courtyard',
    '',
    'dish',
    'Mercado de la huerta universitaria',
    'Market of the university garden',
    "Mercat de l'hort universitari",
  ],
  [
    -5,
    '18:00',
    '20:00',
    'hall',
    '',
    'desk',
    'Entrega de premios de poesía',
    'Poetry awards',
    'Lliurament de premis de poesia',
  ],
  [
    -9,
    '17:00',
    '18:30',
    '',
    'online',
    'desk',
    'Taller de entrevistas de trabajo',
    'Job interview workshop',
    'Taller d’entrevistes de feina',
  ],
  [
    -12,
    '10:00',
    '14:00',
    'lighthouse',
    '',
    'sea',
    'Limpieza de la playa con voluntarios',
    'Beach clean-up with volunteers',
    'Neteja de la platja amb voluntaris',
  ],
  [
    -16,
    '19:00',
    '21:00',
    'hall',
    '',
    'people',
    'Concierto de la banda de la escuela de ingeniería',
    'Concert of the engineering school band',
    "Concert de la banda de l'escola d'enginyeria",
  ],
  [
    -20,
    '09:00',
    '18:00',
    'library',
    '',
    'desk',
    'Congreso de lenguas minoritarias',
    'Conference on minority languages',
    'Congrés de llengües minoritàries',
  ],
  [
    -24,
    '12:00',
    '13:00',
    '',
    'online',
    'desk',
    'Novedades de la biblioteca digital',
    "What's new in the digital library",
    'Novetats de la biblioteca digital',
  ],
  [-29, '17:00', '19:00', 'sports', '', 'people', 'Final de baloncesto', 'Basketball final', 'Final de bàsquet'],
  [
    -33,
    '20:00',
    '22:30',
    'courtyard',
    '',
    'scene',
    'Noche de observación de estrellas',
    'Stargazing night',
    "Nit d'observació d'estrelles",
  ],
  [
    -40,
    '11:00',
    '12:00',
    'hall',
    '',
    'place',
    'Acto de inauguración del laboratorio solar',
    'Opening of the solar laboratory',
    'Acte d’inauguració del laboratori solar',
  ],
  [
    -47,
    '16:00',
    '18:00',
    'library',
    '',
    'desk',
    'Taller de encuadernación',
    'Bookbinding workshop',
    "Taller d'enquadernació",
  ],
  [-55, '10:00', '13:00', 'lighthouse', '', 'sea', 'Regata de bienvenida', 'Welcome regatta', 'Regata de benvinguda'],
  [
    -61,
    '09:30',
    '11:00',
    'hall',
    '',
    'people',
    'Apertura del curso',
    'Opening of the academic year',
    'Obertura del curs',
  ],
];

const description = text(
  '<p>Una actividad abierta a toda la comunidad universitaria y a quien quiera acercarse.</p><ul><li>Llega diez minutos antes.</li><li>Hay intérprete de lengua de signos.</li></ul>',
  '<p>An activity open to the whole university community and to anyone who would like to come.</p><ul><li>Arrive ten minutes early.</li><li>There is a sign language interpreter.</li></ul>',
  '<p>Una activitat oberta a tota la comunitat universitària i a qui s’hi vulgui acostar.</p><ul><li>Arriba deu minuts abans.</li><li>Hi ha intèrpret de llengua de signes.</li></ul>',
);

/**
 * An event held only online gets neither of these, as makeEvents sets a modality just for events
 * with a place.
 */
const MODALITIES = {
  place: text('Presencial', 'On site', 'Presencial'),
  both: text('Presencial y en línea', 'On site and online', 'Presencial i en línia'),
};

/** Every other event has all that an event can have. */
const extras = (position: number, name: string): Partial<CmsEvent> =>
  position % 2
    ? { capacity: '0' }
    : {
        capacity: String(40 + position * 10),
        addressed_to: text('estudiantes y personal', 'students and staff', 'estudiants i personal'),
        organized: text('Aula de Cultura', 'Culture room', 'Aula de Cultura'),
        email: 'cultura@montealba.example',
        phone: '000000000',
        link: page(text('Inscripción', 'Registration', 'Inscripció')),
        price: position % 4 ? '' : '3.5',
        promotional_video: film(name),
        event_link_obj: [
          { name: text('Programa completo', 'Full programme', 'Programa complet'), url: page('Programa') },
        ],
        event_file_obj: [{ name: text('Cartel', 'Poster', 'Cartell'), url: file('Montealba') }],
        photography: (['people', 'place', 'scene'] as const).map((kind) => picture(kind, `${name} ${kind}`)).join(', '),
        social_networks_obj: ['Instagram', 'YouTube'].map((network) => ({
          name: network,
          icon: network.toLowerCase(),
          link_social_network: `https://${network.toLowerCase()}.example/cultura`,
        })),
      };

/**
 * The radius of the circle around a place on which findPlace sets its events.
 */
const DOOR_DISTANCE = 46;

/** Each event is at a door of its own. */
function findPlace(name: EventPlace, position: number) {
  // PLACES is searched by id, so an id that isn't there leaves the event without an address rather
  // than failing.
  const place = PLACES.find(({ nid }) => nid === EVENT_PLACES[name]);
  if (!place) return undefined;
  // Uses the position as an angle in radians, so different events never share the same direction:
  // position 0 lies 46 to the east and 0 to the south, position 1 about 25 to the east and 39 to
  // the south. Without this, markers for events at one place would cover each other.
  const [east, south] = [Math.cos(position), Math.sin(position)];
  // The shifted values are spread last so that they win over the place's own.
  return { ...place, ...besides(place, east * DOOR_DISTANCE, south * DOOR_DISTANCE) };
}

/** Each with its campus, by their start. */
export function makeEvents() {
  // The weekday counts from Sunday as 0, so this shifts it to count from Monday. On a Wednesday,
  // (3 + 6) % 7 = 2 gives -2; on a Sunday, (0 + 6) % 7 = 6 gives -6, which keeps Sunday at the end
  // of its week.
  const monday = -((day(0).day() + 6) % 7);
  // A row without times gets midnight, so University day both starts and ends at 00:00.
  const onDay = (position: number, time: string) => day(monday + position, time || '00:00').format('YYYY-MM-DD HH:mm');

  return EVENTS.map(([days, start, end, place, online, kind, es, en, ca], position) => {
    // Wrapping and flattening accepts all three forms: an empty string gives no places, a single
    // name gives one, and a list stays as it is.
    const places = [place || []].flat().map((name) => findPlace(name, position));
    const dates = [days].flat().map((date, index): CmsEventDate => {
      // Pairs each date with its own place, or with the first if there are fewer places than
      // dates. The cinema on days 4 and 5 is in the courtyard both times, while the fun run has
      // two entries on day 37, one at sports and one at the hall. Online events have no place, so
      // the address and coordinates are left out.
      const at = places[index] ?? places[0];
      return {
        start_date: onDay(date, start),
        end_date: onDay(date, end),
        ...(at && {
          address: `${at.title}, ${campusOf(at.nid)?.title}`,
          latitude: at.latitude,
          longitude: at.longitude,
        }),
        ...(online && { meeting: page(text('Sala virtual', 'Virtual room', 'Sala virtual')) }),
      };
    });
    // The id is set before sorting, so it follows the row and not the date. The overall period
    // runs from the first date to the last, so a row must list its days in ascending order. Place
    // and online together decide which fields carry the dates: a place gives location, plus hybrid
    // as a JSON string if also online or location_obj if not; online alone gives meeting_obj;
    // University day, with neither, gets none of them. Spreading an empty string adds nothing,
    // which is why the conditions can stand directly in the object.
    const event: CmsEvent = {
      nid: String(4001 + position),
      title: text(es, en, ca),
      image: kind && picture(kind, en),
      start_date: dates[0]?.start_date,
      end_date: dates.at(-1)?.end_date,
      body: description,
      ...(place && { location: dates }),
      ...(place && online && { hybrid: JSON.stringify(dates), modality: MODALITIES.both }),
      ...(place && !online && { location_obj: dates, modality: MODALITIES.place }),
      ...(!place && online && { meeting_obj: dates }),
      ...extras(position, en),
    };
    // The campus is that of the first place, so an event at several places counts for one campus
    // only. It stays beside the event, for filtering, and isn't sent.
    return { event, campus: places[0]?.campus_id };
  }).sort((one, other) => String(one.event.start_date).localeCompare(String(other.event.start_date)));
}

export const events: Area = ({ get }) => {
  // This week's Monday is fixed here; the events don't move on with later requests.
  const records = makeEvents();

  const list = (query: Record<string, string>, isAsked: (event: CmsEvent) => boolean) => {
    const first = Number(query.page) * PAGE_SIZE;
    // Events without a campus, such as online ones, pass for every campus, and without a campus_id
    // nothing is left out. Filtering comes before slicing, so that a page isn't short while more
    // events match.
    return records
      .filter(({ event, campus }) => isAsked(event) && (!campus || !query.campus_id || campus === query.campus_id))
      .map(({ event }) => event)
      .slice(first, first + PAGE_SIZE);
  };

  // Keeps events that overlap the requested period, also those that began before it or end after
  // it. The comparison is between strings, so the query must use the same format with the year
  // first.
  get('/cms/event', ({ query }) =>
    list(
      query,
      ({ start_date, end_date }) =>
        String(end_date) >= String(query.start_date) && String(start_date) <= String(query.end_date),
    ),
  );

  // The current moment is read for each request, while the events stay fixed, so they move into
  // this list as they end. The order remains by start, oldest first.
  get('/cms/eventexpired', ({ query }) =>
    list(query, ({ end_date }) => String(end_date) < day(0).format('YYYY-MM-DD HH:mm')),
  );

  // Answers with a list here too: one event, or none for an unknown id. Campus and page play no
  // part.
  get('/cms/event/:id', ({ params }) =>
    records.filter(({ event }) => event.nid === params.id).map(({ event }) => event),
  );
};
