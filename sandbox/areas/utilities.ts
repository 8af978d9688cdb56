/*
 * Answers the calls for a catalogue of utilities from a list kept in memory. Each row names its
 * category by number; the routes keep the rows of one category, or all of them, turn them into
 * records and cut out one page. Descriptions and category names stay in three languages here, and
 * the language of the call is picked when the answer is written.
 */
import type { Utility } from '../../App/features/utilities/UtilitiesApi';
import type { Area } from '../area';
import { page, picture, text } from '../content';

const PAGE_SIZE = 6;

const CATEGORIES = [
  text('Estudiar', 'Studying', 'Estudiar'),
  text('Moverse', 'Getting around', "Moure's"),
  text('Salud', 'Health', 'Salut'),
  text('Idiomas', 'Languages', 'Idiomes'),
];

/**
 * The category counts from 1 and has to agree with the tid that the category route makes from the
 * order of CATEGORIES, so moving an entry there moves its utilities too.
 */
type Row = [category: number, links: string, name: string, es: string, en: string, ca: string];

/** With a page in the stores of both phones ("ai"), of one, on the web ("w"), or none. */
const UTILITIES: Row[] = [
  [
    1,
    'aiw',
    'Apuntario',
    'Toma apuntes, ordénalos por asignatura y compártelos con tu grupo. Funciona también sin conexión y guarda cada versión, para que nada se pierda antes de un examen. Incluye plantillas para informes de laboratorio, resúmenes y mapas de ideas, y lee en voz alta lo que has escrito.',
    'Take notes, sort them by subject and share them with your group. It also works without a connection and keeps every version, so that nothing is lost before an exam. It has templates for laboratory reports, summaries and mind maps, and reads aloud what you wrote.',
    "Pren apunts, ordena'ls per assignatura i comparteix-los amb el teu grup. També funciona sense connexió i desa cada versió, perquè no es perdi res abans d'un examen. Inclou plantilles per a informes de laboratori, resums i mapes d'idees.",
  ],
  [
    1,
    'w',
    'Citas y bibliografía de la biblioteca universitaria',
    'Cita sin errores.',
    'Cite without mistakes.',
    'Cita sense errors.',
  ],
  [
    2,
    'ai',
    'Rueda',
    'Las bicicletas del campus, libres y cerca.',
    'The campus bikes, free and near.',
    'Les bicicletes del campus, lliures i a prop.',
  ],
  [2, 'aw', 'Comparte coche', 'Trayectos entre campus.', 'Rides between the campuses.', 'Trajectes entre campus.'],
  [3, 'i', 'Respira', 'Ejercicios de cinco minutos.', 'Exercises of five minutes.', 'Exercicis de cinc minuts.'],
  [3, '', 'Botiquín', '', '', ''],
  [4, 'aiw', 'Tándem', 'Encuentra con quién practicar.', 'Find somebody to practise with.', 'Troba amb qui practicar.'],
  [4, 'w', 'Diccionario Montealba', 'Cuatro lenguas.', 'Four languages.', 'Quatre llengües.'],
  [1, 'aiw', 'Pomodoro', 'Estudia a ratos.', 'Study in short stretches.', 'Estudia a estones.'],
  [
    1,
    'w',
    'Calculadora de notas',
    'Lo que falta para aprobar.',
    'What is missing to pass.',
    'El que falta per aprovar.',
  ],
];

/**
 * The position is the one in the filtered list, not in UTILITIES. "Comparte coche" is at 3 among
 * all and has a picture, but at 1 within category 2, where 1 % 3 leaves it without one. A missing
 * link is an empty text, not a missing field.
 */
const utilityOf = ([, links, name, es, en, ca]: Row, position: number): Utility => ({
  title: name,
  description: text(es, en, ca),
  image: position % 3 === 1 ? undefined : picture('scene', name),
  link_android: links.includes('a') ? page(`${name} Android`) : '',
  link_ios: links.includes('i') ? page(`${name} iOS`) : '',
  link_external: links.includes('w') ? page(name) : '',
});

export const utilities: Area = ({ get }) => {
  // Pages count from 0. Of the ten rows, page 0 holds six, page 1 the other four, and page 2 is an
  // empty list.
  const find = (category: string, number = '0') =>
    UTILITIES.filter(([of]) => !category || String(of) === category)
      .map(utilityOf)
      .slice(Number(number) * PAGE_SIZE, (Number(number) + 1) * PAGE_SIZE);
  get('/cms/utilitycategory', () => CATEGORIES.map((name, position) => ({ tid: String(position + 1), name })));
  get('/cms/utility/category/', ({ query }) => find('', query.page));
  get('/cms/utility/category/:tid', ({ params, query }) => find(params.tid ?? '', query.page));
};
