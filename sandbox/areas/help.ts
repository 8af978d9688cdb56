/*
 * Serves the help section: its categories, a contact and the questions with their answers.
 * Questions live in one list, each tagged with the number of its category, and the same handler
 * answers for one category or for all of them. A request narrows the list by category, joins the
 * three languages of each question and answer into one text, searches the questions in the
 * reader's language and finally cuts out a page. Nothing is stored between requests.
 */
import type { HelpRecord } from '../../App/features/help/HelpApi';
import type { Area } from '../area';
import { inLanguage, page, text } from '../content';
import { plain } from '../requests';

/**
 * Ten questions make a full first page and a second one with two, so paging shows up without a
 * filter.
 */
const PAGE_SIZE = 8;

/**
 * The order matters: a category is known by its position plus one, and the first number of each
 * question refers to it. Inserting one in the middle would move the questions after it to another
 * category; a new one belongs at the end.
 */
const CATEGORIES = [
  text('Estudios', 'Studies', 'Estudis'),
  text('Tarjeta y accesos', 'Card and access', 'Targeta i accessos'),
  text('Vida en el campus', 'Campus life', 'Vida al campus'),
];

/**
 * The three strings are Spanish, English and Catalan, in the order text takes them. Fixed-length
 * tuples, rather than string[], let them be spread into text and make a missing translation a type
 * error.
 */
type Row = [category: number, question: [string, string, string], answer: [string, string, string]];

/**
 * Answers are HTML, with lists and links in some of them, while questions are plain text. The
 * order here is the order in which they are shown, since the handler never sorts. Links made with
 * page are worked out once, when the module loads.
 */
const QUESTIONS: Row[] = [
  [
    1,
    [
      '¿Cómo pido la revisión de un examen?',
      'How do I ask for an exam to be reviewed?',
      "Com demano la revisió d'un examen?",
    ],
    [
      `<p>Abre la asignatura en <b>Notas</b> y pulsa «Revisión». Tienes cinco días desde que se publica la nota.</p>`,
      `<p>Open the subject in <b>Grades</b> and press “Review”. You have five days from the day the grade is published.</p>`,
      `<p>Obre l'assignatura a <b>Notes</b> i prem «Revisió». Tens cinc dies des que es publica la nota.</p>`,
    ],
  ],
  [
    1,
    ['¿Puedo cambiar de grupo?', 'Can I change my group?', 'Puc canviar de grup?'],
    [
      '<p>Sí, durante las dos primeras semanas, si hay plazas:</p><ol><li>Habla con la secretaría de tu centro.</li><li>Elige el grupo nuevo.</li><li>Comprueba tu horario al día siguiente.</li></ol>',
      '<p>Yes, in the first two weeks, if there are places left:</p><ol><li>Talk to the office of your centre.</li><li>Choose the new group.</li><li>Look at your timetable the next day.</li></ol>',
      "<p>Sí, durant les dues primeres setmanes, si hi ha places:</p><ol><li>Parla amb la secretaria del teu centre.</li><li>Tria el grup nou.</li><li>Comprova el teu horari l'endemà.</li></ol>",
    ],
  ],
  [
    1,
    ['¿Qué pasa si me matriculo tarde?', 'What happens if I enrol late?', 'Què passa si em matriculo tard?'],
    [
      '<p>Pierdes la preferencia para elegir grupo, pero no la plaza.</p>',
      '<p>You choose your groups after the others, but you keep your place.</p>',
      '<p>Perds la preferència per triar grup, però no la plaça.</p>',
    ],
  ],
  [
    1,
    [
      '¿Cuándo se devuelve el importe de una asignatura que se anula porque no hay bastantes estudiantes?',
      'When is the fee returned for a subject that is cancelled because too few students have enrolled?',
      "Quan es torna l'import d'una assignatura que s'anul·la perquè no hi ha prou estudiants?",
    ],
    [
      '<p>Antes de que acabe el mes siguiente, en la cuenta desde la que pagaste.</p>',
      '<p>Before the end of the following month, to the account from which you paid.</p>',
      '<p>Abans que acabi el mes següent, al compte des del qual vas pagar.</p>',
    ],
  ],
  [
    2,
    ['He perdido la tarjeta, ¿qué hago?', 'I have lost my card. What now?', 'He perdut la targeta, què faig?'],
    [
      `<p>Bloquéala en la <a href="${page('Tarjeta')}">página de la tarjeta</a>. La nueva está lista en tres días.</p>`,
      `<p>Block it on the <a href="${page('Tarjeta')}">page of the card</a>. The new one is ready in three days.</p>`,
      `<p>Bloqueja-la a la <a href="${page('Tarjeta')}">pàgina de la targeta</a>. La nova és a punt en tres dies.</p>`,
    ],
  ],
  [
    2,
    ['¿Qué puertas abre mi tarjeta?', 'Which doors does my card open?', 'Quines portes obre la meva targeta?'],
    [
      '<p>Las bibliotecas, los aparcamientos de bicicletas y los laboratorios de tus asignaturas.</p>',
      '<p>Those of the libraries, of the bicycle sheds and of the laboratories of your subjects.</p>',
      '<p>Les biblioteques, els aparcaments de bicicletes i els laboratoris de les teves assignatures.</p>',
    ],
  ],
  [
    3,
    ['¿Puedo llevar a mi perro al campus?', 'May I bring my dog to the campus?', 'Puc portar el meu gos al campus?'],
    [
      '<p>A los jardines, sí. A los edificios entran solo los perros guía.</p>',
      '<p>To the gardens, yes. Only guide dogs enter the buildings.</p>',
      '<p>Als jardins, sí. Als edificis només entren els gossos pigall.</p>',
    ],
  ],
  [
    3,
    [
      '¿Dónde se recargan las bicicletas eléctricas?',
      'Where can electric bicycles be charged?',
      'On es recarreguen les bicicletes elèctriques?',
    ],
    [
      '<p>Junto a cada biblioteca hay seis enchufes.</p>',
      '<p>There are six sockets next to each library.</p>',
      '<p>Al costat de cada biblioteca hi ha sis endolls.</p>',
    ],
  ],
  [
    3,
    ['¿Hay taquillas?', 'Are there lockers?', 'Hi ha taquilles?'],
    [
      '<p>En el Paraninfo y en cada facultad. Se reservan por cursos.</p>',
      '<p>In the Great hall and in each faculty. They are booked for a year.</p>',
      '<p>Al Paranimf i a cada facultat. Es reserven per cursos.</p>',
    ],
  ],
  [
    3,
    ['¿Se puede acampar en la ribera?', 'Is camping allowed by the river?', 'Es pot acampar a la ribera?'],
    [
      '<p>Solo la noche del solsticio, y con inscripción.</p>',
      '<p>Only on the night of the solstice, and with a registration.</p>',
      '<p>Només la nit del solstici, i amb inscripció.</p>',
    ],
  ],
];

export const help: Area = ({ get }) => {
  // The tid is sent as a string counted from 1, so 'Card and access' at position 1 becomes '2',
  // which the questions about the card carry as the number 2.
  get('/cms/faqcategory', () => CATEGORIES.map((name, position) => ({ tid: String(position + 1), name })));
  get('/cms/faqcontact', () => [{ email: 'ayuda@montealba.example' }]);
  // The path without a tid is registered as well, because the handler reads a missing tid as a
  // request for all categories.
  for (const path of ['/cms/faq/category/', '/cms/faq/category/:tid']) {
    // The reply is a bare array with no hasMore. A page past the end is an empty array, as page 2
    // of the ten questions, where the slice starts at 16.
    get(path, ({ params, query, language }): HelpRecord[] => {
      // Pages count from 0, and a request without a page gets the first: page 1 starts at 8.
      const first = Number(query.page ?? 0) * PAGE_SIZE;
      // The category is compared as a string, since params.tid comes from the path. The slice has
      // to stay last: cutting before the search would miss matches on later pages and return pages
      // with gaps. Only the question is searched, not its answer, and both sides go through plain
      // so that they are compared in the same form. Without a search each question matches.
      return QUESTIONS.filter(([category]) => !params.tid || String(category) === params.tid)
        .map(([, question, answer]) => ({ question: text(...question), answer: text(...answer) }))
        .filter(({ question }) => plain(inLanguage(question, language)).includes(plain(query.search ?? '')))
        .slice(first, first + PAGE_SIZE);
    });
  }
};
