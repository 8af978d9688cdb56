/*
 * Serves the university's contact lists: the general directory, emergencies, support and
 * transport. Compact rows are turned into full contacts once, at set-up, and toContacts takes what
 * it can from the place that a row names. Each request then goes through findContacts, which
 * narrows the list by campus and by name in the caller's language before it cuts out one page. The
 * lists are shared by all requests, and filtering and slicing leave them unchanged.
 */
import type { CmsContact } from '../../App/features/shared/directory/CmsContact';
import type { Area } from '../area';
import { inLanguage, type Language, page, picture, text } from '../content';
import { plain } from '../requests';
import { campusOf, PLACES } from './places';

const PAGE_SIZE = 10;

/**
 * The names stand in the order that text takes them: Spanish, English, Catalan. Whatever is in the
 * last element is laid over the fields that toContacts makes up, so a row can replace a value or
 * set it to null.
 */
type Row = [place: string, es: string, en: string, ca: string, more?: Partial<CmsContact>];

const everyDay = text('Todos los días, a cualquier hora', 'Every day, at any hour', 'Cada dia, a qualsevol hora');
const mornings = text(
  'De lunes a viernes, de 9:00 a 14:00',
  'Monday to Friday, 9:00 to 14:00',
  'De dilluns a divendres, de 9:00 a 14:00',
);

/** Each with the place that it belongs to, if there is one. */
const CONTACTS: Row[] = [
  [
    '604',
    'Información general',
    'General information',
    'Informació general',
    { main: '1', schedule: mornings, image: picture('place', 'Information') },
  ],
  ['604', 'Secretaría general', 'General secretariat', 'Secretaria general'],
  ['601', 'Secretaría de la Facultad de Ciencias', 'Office of the Faculty of Sciences', 'Secretaria de Ciències'],
  ['511', 'Mostrador de préstamos', 'Lending desk', 'Taulell de préstecs', { link: page('Biblioteca') }],
  ['', 'Registro electrónico', 'Electronic registry', 'Registre electrònic', { phone: null, link: page('Registro') }],
  ['604', 'Becas y ayudas', 'Grants', 'Beques i ajuts', { schedule: mornings }],
  [
    '604',
    'Oficina internacional',
    'International office',
    'Oficina internacional',
    { image: picture('people', 'International office') },
  ],
  ['603', 'Protocolo y actos', 'Events office', 'Protocol i actes'],
  ['', 'Prácticas y empleo', 'Internships and jobs', 'Pràctiques i ocupació', { link: page('Empleo') }],
  ['602', 'Gestión de laboratorios', 'Laboratory management', 'Gestió de laboratoris', { email: null }],
  ['604', 'Matrícula', 'Enrolment', 'Matrícula', { schedule: mornings }],
  ['604', 'Tesorería', 'Treasury', 'Tresoreria'],
  ['', 'Defensoría universitaria', 'Ombuds office', 'Sindicatura de greuges'],
  ['604', 'Recursos humanos', 'Human resources', 'Recursos humans', { phone: null }],
  ['412', 'Servicio de deportes', 'Sports service', "Servei d'esports"],
  ['603', 'Aula de cultura', 'Culture room', 'Aula de cultura', { image: picture('people', 'Culture') }],
  ['', 'Gabinete de prensa', 'Press office', 'Gabinet de premsa', { link: page('Prensa') }],
  ['512', 'Publicaciones', 'University press', 'Publicacions'],
  ['601', 'Escuela de doctorado', 'Doctoral school', 'Escola de doctorat'],
  ['', 'Antiguos alumnos', 'Alumni office', 'Antics alumnes'],
  ['604', 'Contratación', 'Procurement', 'Contractació'],
  ['602', 'Prevención de riesgos', 'Safety at work', 'Prevenció de riscos'],
  ['', 'Objetos perdidos', 'Lost property', 'Objectes perduts', { email: null }],
  ['603', 'Voluntariado', 'Volunteering', 'Voluntariat'],
  ['622', 'Secretaría de Ciencias de la Salud', 'Office of Health Sciences', 'Secretaria de Ciències de la Salut'],
  ['623', 'Secretaría de Ingeniería', 'Office of Engineering', "Secretaria d'Enginyeria"],
  ['632', 'Secretaría de Estudios Marinos', 'Office of Marine Studies', "Secretaria d'Estudis Marins"],
];

/** Those whom only a search finds. */
const PEOPLE: Row[] = [
  ['601', 'Berta Solano', 'Berta Solano', 'Berta Solano', { subtitle: text('Decana', 'Dean', 'Degana') }],
  [
    '602',
    'Inés Arlanza',
    'Inés Arlanza',
    'Inés Arlanza',
    { subtitle: text('Lingüística', 'Linguistics', 'Lingüística') },
  ],
];

const EMERGENCIES: Row[] = [
  [
    '',
    'Emergencias',
    'Emergencies',
    'Emergències',
    { main: '1', phone: '000000112', schedule: everyDay, email: null, subtitle: null },
  ],
  [
    '212',
    'Vigilancia del campus',
    'Campus security',
    'Vigilància del campus',
    { phone: '000000210', schedule: everyDay },
  ],
  ['211', 'Centro de salud', 'Health centre', 'Centre de salut', { phone: '000000211', schedule: mornings }],
  ['213', 'Bomberos', 'Fire station', 'Bombers', { phone: '000000213', schedule: everyDay, email: null }],
  ['221', 'Ambulatorio de Ribera', 'Ribera clinic', 'Ambulatori de Ribera', { phone: '000000221' }],
  ['', 'Mantenimiento urgente', 'Urgent repairs', 'Manteniment urgent', { phone: '000000300' }],
  ['', 'Intoxicaciones', 'Poison advice', 'Intoxicacions', { phone: '000000301', email: null }],
  ['', 'Apoyo psicológico', 'Psychological support', 'Suport psicològic', { phone: '000000302', schedule: everyDay }],
  ['602', 'Vertidos en laboratorios', 'Laboratory spills', 'Vessaments als laboratoris', { phone: '000000303' }],
  ['', 'Ascensores', 'Lifts', 'Ascensors', { phone: '000000304', email: null }],
  ['', 'Asistencia en carretera', 'Roadside assistance', 'Assistència en carretera', { phone: '000000305' }],
  ['', 'Línea contra el acoso', 'Line against harassment', "Línia contra l'assetjament", { phone: '000000306' }],
];

const SUPPORT: Row[] = [
  [
    '604',
    'Centro de atención al usuario',
    'Help desk',
    "Centre d'atenció a l'usuari",
    { main: '1', schedule: mornings, link: page('Soporte') },
  ],
  ['', 'Red inalámbrica', 'Wireless network', 'Xarxa sense fils'],
  ['', 'Campus virtual', 'Virtual campus', 'Campus virtual', { phone: null }],
  ['511', 'Préstamo de portátiles', 'Laptop lending', 'Préstec de portàtils', { schedule: mornings }],
  ['602', 'Aulas de informática', 'Computer rooms', "Aules d'informàtica"],
];

/**
 * The stops are rows derived from PLACES when the module loads, so a changed title or schedule
 * there shows up here too. The taxis belong to no place and so count for every campus.
 */
const TRANSPORTS: Row[] = [
  ...['911', '912', '921', '931'].map((nid): Row => {
    const stop = PLACES.find((place) => place.nid === nid);
    // An nid that PLACES doesn't have still gives a row, with an empty title, instead of failing
    // while the module loads.
    const title = stop?.title ?? '';
    // The place's title serves for all three languages. As it equals the contact's own name,
    // toContacts then leaves the subtitle out.
    return [nid, title, title, title, { schedule: stop?.schedule, email: null }];
  }),
  ['', 'Taxis', 'Taxis', 'Taxis', { schedule: everyDay, email: null }],
];

/** A contact of no place is that of every campus. */
const isOf = (campus: string | undefined) => (contact: CmsContact) =>
  !campus || !contact.location_id || campusOf(String(contact.location_id))?.nid === campus;

/**
 * Numbers the contacts from `first` in row order: with 4001 the third row gets nid "4003" and the
 * address contacto4003. Inserting a row therefore renumbers those after it. The lists start 100
 * apart, so one with more than 100 rows would run into the numbers of the next.
 */
export const toContacts = (rows: Row[], first: number) =>
  rows.map(([nid, es, en, ca, more], position): CmsContact => {
    const place = PLACES.find((one) => one.nid === nid);
    // The order of the fields matters. The place's title becomes the subtitle unless it already
    // contains the Spanish name, which would only repeat it. Without a place, entity_relation and
    // location_id are left out, and isOf then lets the contact through for every campus. The row's
    // own fields come last and win over all the others.
    return {
      nid: String(first + position),
      title: text(es, en, ca),
      subtitle: place?.title.includes(es) ? undefined : place?.title,
      email: `contacto${first + position}@montealba.example`,
      phone: '000000000',
      main: '0',
      ...(place && { entity_relation: place.entity, location_id: place.nid }),
      ...more,
    };
  });

/** One page of the contacts in whose name the searched text is. */
export function findContacts(contacts: CmsContact[], query: Record<string, string>, language: Language) {
  // Pages count from 0, and a missing page means the first: page 2 starts at position 20.
  const first = Number(query.page ?? 0) * PAGE_SIZE;
  // The slice has to come after both filters, so that a page counts matches and not rows. Title
  // and search both go through plain, so they are compared in the same form. A page past the end
  // is an empty list.
  return contacts
    .filter(isOf(query.campus_id))
    .filter(({ title }) => plain(inLanguage(title ?? '', language)).includes(plain(query.search ?? '')))
    .slice(first, first + PAGE_SIZE);
}

export const directory: Area = ({ get }) => {
  const contacts = toContacts(CONTACTS, 4001);
  const people = toContacts(PEOPLE, 4101);
  // A `main` query doesn't filter on the contacts' main field; it only leaves out the people. Any
  // text in it counts, even "0". The people are added at the end: without filters, page 2 holds
  // the last seven contacts and then both people.
  get('/cms/directory', ({ query, language }) =>
    findContacts(query.main ? contacts : [...contacts, ...people], query, language),
  );
  // The `as const` keeps each entry a tuple, so path, rows and first have their own types instead
  // of a union of all three.
  for (const [path, rows, first] of [
    ['emergency', EMERGENCIES, 4201],
    ['technologydirectory', SUPPORT, 4301],
    ['transportdirectory', TRANSPORTS, 4401],
  ] as const) {
    // Built outside the handler, so each path makes its contacts once and its handler keeps its
    // own list.
    const list = toContacts(rows, first);
    get(`/cms/${path}`, ({ query, language }) => findContacts(list, query, language));
  }
};
