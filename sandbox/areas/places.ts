/*
 * Turns compact rows into one list of campus places when the module loads, and answers the
 * directory, classroom and menu requests from fixed data. A row gives the number, position in
 * metres and names; toPlace derives the campus, the coordinates and most optional fields from
 * these and from the row's position among its kind. The converters between metres and degrees are
 * exported along with the list, so that other code can place things on the same plan. The requests
 * only read, and each filters before it cuts a page.
 */
import type { ClassroomMapRecord } from '../../App/features/shared/additions/places';
import type { Area } from '../area';
import { file, inLanguage, page, picture, text } from '../content';
import { CAMPUSES } from './configuration';

/**
 * BUILDINGS is checked against this shape with satisfies, which keeps its exact keys: a misspelt
 * building fails to compile.
 */
interface Building {
  id: string;
  name: string;
  campus: string;
}

/** Where classes, exams and bookings take place. */
export const BUILDINGS = {
  sciences: {
    id: '12',
    name: text('Facultad de Ciencias', 'Faculty of Sciences', 'Facultat de Ciències'),
    campus: 'Campus Cerro Alto',
  },
  laboratories: {
    id: '7',
    name: text('Edificio de laboratorios', 'Laboratory building', 'Edifici de laboratoris'),
    campus: 'Campus Cerro Alto',
  },
  /** The map doesn't show it. */
  annex: { id: '31', name: text('Aulario anexo', 'Lecture annex', 'Aulari annex'), campus: 'Campus Ribera' },
} satisfies Record<string, Building>;

/**
 * Links the building ids used for classrooms to the installations in ROWS: 12 is place 601 and 7
 * is place 602. The two numberings are independent, so a new nid there has to be entered here too.
 */
const ON_THE_MAP: ClassroomMapRecord[] = [
  { field_id: BUILDINGS.sciences.id, entity_father: 'installation', entity_father_id: '601' },
  // Some answers have numbers where others have texts.
  { field_id: Number(BUILDINGS.laboratories.id), entity_father: 'installation', entity_father_id: '602' },
];

type PlaceKind =
  | 'library'
  | 'installation'
  | 'restaurant'
  | 'parking'
  | 'transport'
  | 'sportsfacility'
  | 'accommodation'
  | 'publicservice';

/** A published place, as the map, its details and the directories show it. */
export interface Place {
  /**
   * Three digits as a text. It carries the campus, read by campusOf, and is the key of a
   * restaurant in MENUS.
   */
  nid: string;
  entity: PlaceKind;
  /**
   * The nid of the campus, not its name; isAt compares it with the campus in a query.
   */
  campus_id: string;
  title: string;
  subtitle?: string;
  /** Texts, as the content service sends them; empty for what stands nowhere. */
  latitude: string;
  longitude: string;
  address?: string;
  schedule?: string;
  description?: string;
  additional_information?: string;
  email?: string;
  phone?: string;
  link?: string;
  image?: string;
  /**
   * Several pictures in a single text, separated by a comma and a space.
   */
  photography?: string;
  /** What a reading room names its library by. */
  code?: string;
  space?: string;
  public_service_category?: string;
  entity_relation?: string;
  relation_id?: string;
}

/**
 * A menu has a file, a link or neither; with neither, only its name is known.
 */
export interface Menu {
  name: string;
  file_pdf?: string;
  link_menu?: string;
}

/** Metres to the east and to the south of the plan's corner. */
export type Spot = readonly [east: number, south: number];

/**
 * The north-west corner: spots grow to the east and to the south, so longitude rises with them and
 * latitude falls.
 */
const CORNER = { latitude: 41.645, longitude: 2.734 };
/**
 * A degree of longitude is shorter than one of latitude this far from the equator. Both are
 * constants, which treats the ground as flat and holds only close to the corner.
 */
const METRES_PER_DEGREE = { latitude: 111_200, longitude: 83_200 };

/**
 * The main library at 341 east and 278 south: 278 / 111200 = 0.0025, so latitude 41.642500, and
 * 341 / 83200 = 0.004099, so longitude 2.738099. Six decimals keep the rounding near a tenth of a
 * metre.
 */
export const toPoint = ([east, south]: Spot) => ({
  latitude: (CORNER.latitude - south / METRES_PER_DEGREE.latitude).toFixed(6),
  longitude: (CORNER.longitude + east / METRES_PER_DEGREE.longitude).toFixed(6),
});

/**
 * The inverse of toPoint, except that it takes numbers where toPoint gives texts. A round trip is
 * off by the rounding alone.
 */
export const toSpot = (point: { latitude: number; longitude: number }): Spot => [
  (point.longitude - CORNER.longitude) * METRES_PER_DEGREE.longitude,
  (CORNER.latitude - point.latitude) * METRES_PER_DEGREE.latitude,
];

/** A point so many metres from another one. */
export function besides(place: Pick<Place, 'latitude' | 'longitude'>, east: number, south: number) {
  // The place must have coordinates: the empty text of one that stands nowhere would turn into 0
  // and give a spot thousands of kilometres away.
  const spot = toSpot({ latitude: Number(place.latitude), longitude: Number(place.longitude) });
  return toPoint([spot[0] + east, spot[1] + south]);
}

/**
 * Empty texts and not undefined, since Place requires both fields.
 */
const NOWHERE = { latitude: '', longitude: '' };
const DAILY = text(
  'De lunes a viernes, de 8:00 a 21:00',
  'Monday to Friday, 8:00 to 21:00',
  'De dilluns a divendres, de 8:00 a 21:00',
);
const LUNCH = text(
  'De lunes a viernes, de 8:30 a 17:00',
  'Monday to Friday, 8:30 to 17:00',
  'De dilluns a divendres, de 8:30 a 17:00',
);

/**
 * A null spot means that the place stands nowhere: it gets empty coordinates and no address. The
 * last element overrides whatever toPlace derives.
 */
type Row = [nid: string, spot: Spot | null, es: string, en: string, ca: string, more?: Partial<Place>];

/** By campus: the first digit of a `nid` tells the kind, the second the campus. */
const ROWS: Record<PlaceKind, Row[]> = {
  library: [
    [
      '511',
      [341, 278],
      'Biblioteca Central',
      'Main library',
      'Biblioteca Central',
      {
        code: 'BC',
        schedule: text('Todos los días, de 8:00 a 23:00', 'Every day, 8:00 to 23:00', 'Cada dia, de 8:00 a 23:00'),
        description: text(
          'Cinco plantas de libros, salas para trabajar en grupo y una terraza sobre el campus. Los fondos antiguos se piden en el mostrador.',
          'Five floors of books, rooms for group work and a terrace above the campus. Old books are asked for at the desk.',
          'Cinc plantes de llibres, sales per treballar en grup i una terrassa sobre el campus. Els fons antics es demanen al taulell.',
        ),
      },
    ],
    ['512', [300, 470], 'Biblioteca de Letras', 'Humanities library', 'Biblioteca de Lletres', { code: 'BL' }],
    ['513', null, 'Biblioteca digital', 'Digital library', 'Biblioteca digital', { code: 'BD', address: undefined }],
    ['521', [1250, 985], 'Biblioteca de la Salud', 'Health library', 'Biblioteca de la Salut', { code: 'BS' }],
    ['531', [1815, 1555], 'Biblioteca del Mar', 'Library of the Sea', 'Biblioteca del Mar', { code: 'BM' }],
  ],
  installation: [
    [
      '601',
      [470, 240],
      'Facultad de Ciencias',
      'Faculty of Sciences',
      'Facultat de Ciències',
      { space: text('1200 plazas', '1200 seats', '1200 places') },
    ],
    ['602', [600, 262], 'Edificio de laboratorios', 'Laboratory building', 'Edifici de laboratoris'],
    [
      '603',
      [541, 422],
      'Paraninfo',
      'Great hall',
      'Paranimf',
      { space: text('400 asientos', '400 seats', '400 seients') },
    ],
    ['604', [405, 410], 'Rectorado', "Rector's office", 'Rectorat'],
    ['621', [1015, 1023], 'Patio de Ribera', 'Ribera courtyard', 'Pati de Ribera'],
    [
      '622',
      [1135, 1000],
      'Facultad de Ciencias de la Salud',
      'Faculty of Health Sciences',
      'Facultat de Ciències de la Salut',
    ],
    ['623', [1130, 1112], 'Escuela de Ingeniería', 'School of Engineering', "Escola d'Enginyeria"],
    ['631', [1772, 1657], 'Edificio Faro', 'Faro building', 'Edifici Far'],
    ['632', [1690, 1570], 'Escuela de Estudios Marinos', 'School of Marine Studies', "Escola d'Estudis Marins"],
  ],
  restaurant: [
    ['711', [470, 302], 'Cafetería de Ciencias', 'Sciences café', 'Cafeteria de Ciències'],
    ['712', [645, 400], 'Comedor El Olmo', 'El Olmo canteen', "Menjador L'Olm"],
    ['713', [300, 372], 'Café del Claustro', 'Cloister café', 'Cafè del Claustre'],
    [
      '714',
      null,
      'Furgoneta La Ruta',
      'La Ruta food truck',
      'Furgoneta La Ruta',
      {
        schedule: text(
          'Cada día en un patio distinto',
          'Every day in another courtyard',
          'Cada dia en un pati diferent',
        ),
      },
    ],
    ['721', [1030, 1128], 'Comedor de Ribera', 'Ribera canteen', 'Menjador de Ribera'],
    ['722', [1310, 1185], 'Bar del Pabellón', 'Sports hall bar', 'Bar del Pavelló'],
    ['731', [1705, 1665], 'La Lonja', 'La Lonja', 'La Llotja'],
  ],
  parking: [
    [
      '811',
      [690, 170],
      'Aparcamiento Norte',
      'North car park',
      'Aparcament Nord',
      { space: text('180 plazas', '180 spaces', '180 places') },
    ],
    [
      '812',
      [205, 405],
      'Aparcamiento del Bosque',
      'Woodland car park',
      'Aparcament del Bosc',
      { space: text('60 plazas', '60 spaces', '60 places') },
    ],
    [
      '821',
      [1200, 895],
      'Aparcamiento de Ribera',
      'Ribera car park',
      'Aparcament de Ribera',
      { space: text('220 plazas', '220 spaces', '220 places') },
    ],
  ],
  transport: [
    [
      '911',
      [470, 520],
      'Autobús 7, parada Rectorado',
      "Bus 7, Rector's office stop",
      'Autobús 7, parada Rectorat',
      { schedule: text('Cada 10 minutos', 'Every 10 minutes', 'Cada 10 minuts') },
    ],
    [
      '912',
      [740, 330],
      'Tranvía, parada Cerro Alto',
      'Tram, Cerro Alto stop',
      'Tramvia, parada Cerro Alto',
      { schedule: text('Cada 6 minutos', 'Every 6 minutes', 'Cada 6 minuts') },
    ],
    ['921', [1090, 925], 'Tranvía, parada Ribera', 'Tram, Ribera stop', 'Tramvia, parada Ribera'],
    ['931', [1870, 1725], 'Barco de línea, muelle 2', 'Ferry, pier 2', 'Vaixell de línia, moll 2'],
  ],
  sportsfacility: [
    ['411', [215, 235], 'Pistas de tenis', 'Tennis courts', 'Pistes de tennis'],
    ['412', [205, 325], 'Gimnasio Cerro Alto', 'Cerro Alto gym', 'Gimnàs Cerro Alto'],
    ['413', null, 'Grupo de senderismo', 'Hiking group', 'Grup de senderisme', { address: undefined }],
    ['421', [1256, 1123], 'Pabellón de deportes', 'Sports hall', "Pavelló d'esports"],
    ['422', [1390, 1060], 'Pista de atletismo', 'Running track', "Pista d'atletisme"],
    ['431', [1885, 1640], 'Centro de vela', 'Sailing centre', 'Centre de vela'],
  ],
  accommodation: [
    ['311', [610, 530], 'Colegio Mayor Cerro Alto', 'Cerro Alto hall of residence', 'Col·legi Major Cerro Alto'],
    ['321', [925, 1120], 'Residencia de Ribera', 'Ribera residence', 'Residència de Ribera'],
    ['322', [925, 1010], 'Apartamentos del Río', 'River apartments', 'Apartaments del Riu'],
  ],
  publicservice: [
    ['211', [715, 470], 'Centro de salud', 'Health centre', 'Centre de salut', { public_service_category: '71' }],
    [
      '212',
      [405, 470],
      'Puesto de vigilancia',
      'Security post',
      'Lloc de vigilància',
      { public_service_category: '72' },
    ],
    ['213', [790, 215], 'Parque de bomberos', 'Fire station', 'Parc de bombers', { public_service_category: '73' }],
    // The map has no drawing for it.
    ['214', [540, 490], 'Oficina de correos', 'Post office', 'Oficina de correus', { public_service_category: '74' }],
    [
      '221',
      [1360, 940],
      'Ambulatorio de Ribera',
      'Ribera clinic',
      'Ambulatori de Ribera',
      { public_service_category: '71' },
    ],
  ],
};

/**
 * The second digit counts the campuses from 1, so 521 takes the second entry and CAMPUSES has to
 * keep its order. A digit without an entry falls back to the first campus.
 */
export const campusOf = (nid: string) => CAMPUSES[Number(nid[1]) - 1] ?? CAMPUSES[0];

/**
 * The usual hours by kind. A row with a schedule of its own wins, as the main library does with
 * 23:00; the kinds not named here have none unless their row says so.
 */
const SCHEDULES: Partial<Record<PlaceKind, string>> = {
  library: DAILY,
  restaurant: LUNCH,
  sportsfacility: text('Todos los días, de 7:00 a 22:00', 'Every day, 7:00 to 22:00', 'Cada dia, de 7:00 a 22:00'),
};

/**
 * The position counts from 0 within the kind and decides the house number, the image and the
 * contact fields. Inserting a row in the middle therefore changes all places after it, so add new
 * ones at the end to keep the others as they are.
 */
function toPlace(entity: PlaceKind, [nid, spot, es, en, ca, more]: Row, position: number): Place {
  const campus = campusOf(nid);
  const title = text(es, en, ca);
  // Car parks and stops get no email, phone, link or photographs.
  const hasDesk = !['parking', 'transport'].includes(entity);
  // Library 511, at position 0, gets number 1, an image, an email and three photographs. Library
  // 512, at position 1, gets number 3, a link in place of the email and two photographs. Position
  // 2 has no image, and position 3 has an empty text for its photographs. The row's own fields are
  // spread last, as they must win over all of this.
  return {
    nid,
    entity,
    campus_id: campus?.nid ?? '',
    title,
    ...(spot ? toPoint(spot) : NOWHERE),
    ...(spot && {
      address: `${text('Paseo de los Olmos', 'Paseo de los Olmos', 'Passeig dels Oms')} ${position * 2 + 1}, ${campus?.title}`,
    }),
    schedule: SCHEDULES[entity],
    image: position % 3 === 2 ? undefined : picture(entity === 'restaurant' ? 'dish' : 'place', en),
    ...(hasDesk && {
      email: position % 2 ? undefined : `lugar${nid}@montealba.example`,
      phone: '000000000',
      link: position % 2 ? page(title) : undefined,
      photography: [...'abc']
        .slice(position % 4)
        .map((name) => picture('place', `${en} ${name}`))
        .join(', '),
    }),
    // A restaurant refers to itself, or its sheet offers no menu.
    ...(entity === 'restaurant' && { entity_relation: 'restaurant', relation_id: nid }),
    ...more,
  };
}

/**
 * Object.keys returns plain strings, so the guard is there to give the kinds their type back. The
 * order of ROWS becomes the order of PLACES.
 */
const kinds = Object.keys(ROWS).filter((kind): kind is PlaceKind => kind in ROWS);

/** The one list of places: the map, its details, the directories and the events all show these. */
export const PLACES: readonly Place[] = kinds.flatMap((kind) => ROWS[kind].map((row, at) => toPlace(kind, row, at)));

/**
 * The name and the file come from the same three texts, so a menu can't be listed under one name
 * and open another.
 */
const menu = (es: string, en: string, ca: string): Menu => ({
  name: text(es, en, ca),
  file_pdf: file(text(es, en, ca)),
});

/** By restaurant; the others publish none. */
const MENUS: Record<string, Menu[]> = {
  711: [menu('Menú de la semana', 'Menu of the week', 'Menú de la setmana')],
  712: [
    menu('Menú del día', 'Menu of the day', 'Menú del dia'),
    menu('Menú vegetariano', 'Vegetarian menu', 'Menú vegetarià'),
    { name: text('Carta', 'À la carte', 'Carta'), link_menu: page(text('Carta', 'À la carte', 'Carta')) },
  ],
  // Announced, but not written yet.
  714: [{ name: text('Menú de la ruta', 'Menu of the route', 'Menú de la ruta') }],
  721: [
    { name: text('Menú', 'Menu', 'Menú'), link_menu: page(text('Menú de Ribera', 'Ribera menu', 'Menú de Ribera')) },
  ],
  722: [
    menu('Bocadillos', 'Sandwiches', 'Entrepans'),
    menu('Menú del deportista', 'Menu for athletes', "Menú de l'esportista"),
  ],
};

/**
 * With five to a page, the seven restaurants make one full page and one of two.
 */
const PAGE_SIZE = 5;

/**
 * Takes the campus first and returns the test, ready for a filter. Without a campus every place
 * passes.
 */
export const isAt = (campus: string | undefined) => (place: Pick<Place, 'campus_id'>) =>
  !campus || place.campus_id === campus;

export const places: Area = ({ get }) => {
  // Without ids after the path the answer is an empty list, not all buildings.
  get('/cms/classroom/', () => []);
  get('/cms/classroom/:ids', ({ params }) => {
    // Ids are joined by a plus sign: 12+7 finds both buildings. An id that isn't on the map, such
    // as 31, is left out without an error, and the answer keeps the order of ON_THE_MAP.
    const ids = (params.ids ?? '').split('+');
    // The ids are compared as texts because one of the records holds a number.
    return ON_THE_MAP.filter(({ field_id }) => ids.includes(String(field_id)));
  });

  get('/cms/library/all', () => PLACES.filter(({ entity }) => entity === 'library'));
  // Only these five kinds have a directory; installations, transport and public services are in
  // PLACES but can't be listed by this route.
  for (const kind of ['library', 'restaurant', 'parking', 'accommodation', 'sportsfacility']) {
    get(`/cms/${kind}`, ({ query, language }) => {
      // Both sides are put in lower case, but accents still count. An empty search is part of
      // every title and so filters nothing.
      const searched = (query.search ?? '').toLowerCase();
      // Pages count from 0, and a missing page is the first one. A page past the end is an empty
      // list.
      const first = Number(query.page ?? 0) * PAGE_SIZE;
      return PLACES.filter(isAt(query.campus_id))
        .filter(({ entity, title }) => entity === kind && inLanguage(title, language).toLowerCase().includes(searched))
        .slice(first, first + PAGE_SIZE);
    });
  }
  // All menus are on the first page, so any later page is empty and a caller that reads on comes
  // to an end. The keys of MENUS are written as numbers but are texts at run time, so the nid from
  // the path finds them. Restaurants without an entry get an empty list.
  get('/cms/restaurant/menu/:nid', ({ params, query }) => (Number(query.page) ? [] : (MENUS[params.nid ?? ''] ?? [])));
};
