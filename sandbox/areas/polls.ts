/*
 * Holds the surveys of two students in memory and lets them be listed, read and answered. They are
 * created when the area is set up, and accepted answers stay in them for as long as that area
 * lives. Reading requests derive their answer from the current state of a survey, so a summary
 * changes right after a post. A post checks everything before it writes, so a refused one leaves
 * the survey as it was.
 */
import type { PollAnswers, PollChoice, PollSummary, StructureQuestion } from '../../App/features/polls/PollsApi';
import { type Area, refuse } from '../area';
import { text } from '../content';

interface Poll {
  code: number;
  name: string;
  /**
   * Pages in order, each with its questions. Names must be unique in the whole survey, since
   * answers are matched by name and not by page.
   */
  pages: StructureQuestion[][];
  /** Those that the questions are asked without; they have a call of their own. */
  choices?: Record<string, PollChoice[]>;
  /**
   * By question name; a question without a key here counts as unanswered.
   */
  answers: PollAnswers;
  /** Its answers were accepted once. */
  isDone?: boolean;
  /**
   * Refuses new answers, while the old ones can still be read.
   */
  isClosed?: boolean;
}

/**
 * Values count from 1 in the order given. Inserting a choice in the middle changes what stored
 * answers mean: the 3 under M01 is the third degree of agreement.
 */
const choicesOf = (...names: Parameters<typeof text>[]): PollChoice[] =>
  names.map((name, value) => ({ text: text(...name), value: value + 1 }));

const agreement = () =>
  choicesOf(
    ['Nada de acuerdo', 'I disagree', "Gens d'acord"],
    ['Poco de acuerdo', 'I rather disagree', "Poc d'acord"],
    ['Bastante de acuerdo', 'I rather agree', "Força d'acord"],
    ['Muy de acuerdo', 'I agree', "Molt d'acord"],
  );
const frequency = () =>
  choicesOf(
    ['Nunca', 'Never', 'Mai'],
    ['Alguna vez al mes', 'Some days a month', 'Algun cop al mes'],
    ['Una vez por semana', 'Once a week', 'Un cop per setmana'],
    ['Varios días por semana', 'Several days a week', 'Uns quants dies per setmana'],
    ['Todos los días', 'Every day', 'Cada dia'],
  );
const YES_OR_NO = choicesOf(['Sí', 'Yes', 'Sí'], ['No', 'No', 'No']);

/**
 * The codes run from 46001 to 46007 in the order of the names, so a new town belongs at the end.
 */
const TOWNS = ['Alcodres', 'Benarrosa', 'Cala Fonda', 'Montealba', 'Puerto Almenar', 'Riudeval', 'Valdearce'].map(
  (name, position): PollChoice => ({ text: name, value: 46001 + position }),
);

/**
 * Optional and without choices unless told otherwise. An empty list of choices is what sends the
 * post to look in the survey's separate ones.
 */
const question = (name: string, title: string, choices: PollChoice[] = [], isRequired = false): StructureQuestion => ({
  ...{ name, title, choices, isRequired },
});

/**
 * A new object with every call, because posting changes it: surveys 101 and 201 have the same
 * questions but must not share answers. P01 and P02 are mandatory. P03 lists no choices of its
 * own, and its towns are under choices.
 */
const degree = (code: number): Poll => ({
  code,
  name: 'Grado',
  pages: [
    [
      question(
        'P01',
        text(
          'El plan de estudios responde a lo que esperaba',
          'The programme is what I expected',
          "El pla d'estudis respon al que esperava",
        ),
        agreement(),
        true,
      ),
      question(
        'P02',
        text(
          '¿Con qué frecuencia vienes al campus?',
          'How often do you come to campus?',
          'Amb quina freqüència véns al campus?',
        ),
        frequency(),
        true,
      ),
    ],
    [
      question(
        'P03',
        text('¿Dónde vives durante el curso?', 'Where do you live during term?', 'On vius durant el curs?'),
      ),
      question(
        'P04',
        text(
          'Los horarios permiten compaginar las clases con las prácticas de campo y de laboratorio, también en época de exámenes',
          'The timetable leaves room for field work and for the laboratory, also while there are exams',
          "Els horaris permeten compaginar les classes amb les pràctiques de camp i de laboratori, també en època d'exàmens",
        ),
        agreement(),
      ),
      question(
        'P05',
        text('¿Recomendarías estos estudios?', 'Would you recommend your studies?', 'Recomanaries aquests estudis?'),
        YES_OR_NO,
      ),
    ],
  ],
  choices: { P03: TOWNS },
  answers: {},
});

/**
 * One survey for each state: 101 untouched, 102 done with two optional questions left open, 103
 * fully answered but still open to changes, and 104 closed.
 */
const pollsOfStudent = (): Poll[] => [
  degree(101),
  {
    code: 102,
    name: 'Máster',
    pages: [
      [
        question(
          'M01',
          text('El profesorado está disponible', 'The teachers are there for us', 'El professorat està disponible'),
          agreement(),
          true,
        ),
        question(
          'M02',
          text(
            '¿Usas los laboratorios de la costa?',
            'Do you use the laboratories on the coast?',
            'Fas servir els laboratoris de la costa?',
          ),
          frequency(),
        ),
        question(
          'M03',
          text('¿Harías un doctorado?', 'Would you go on to a doctorate?', 'Faries un doctorat?'),
          YES_OR_NO,
        ),
      ],
    ],
    answers: { M01: 3 },
    isDone: true,
  },
  {
    code: 103,
    name: text('Biblioteca y salas de estudio', 'Library and study rooms', "Biblioteca i sales d'estudi"),
    pages: [
      [
        question(
          'B01',
          text('El horario de apertura es suficiente', 'It is open long enough', "L'horari d'obertura és suficient"),
          agreement(),
          true,
        ),
        question(
          'B02',
          text('¿Reservas salas de estudio?', 'Do you book study rooms?', "Reserves sales d'estudi?"),
          YES_OR_NO,
        ),
      ],
    ],
    answers: { B01: 4, B02: 1 },
    isDone: true,
  },
  {
    code: 104,
    name: text('Comedores del campus', 'Campus canteens', 'Menjadors del campus'),
    pages: [
      [
        question('C01', text('El menú es variado', 'The menu is varied', 'El menú és variat'), agreement(), true),
        question(
          'C02',
          text(
            '¿Cuántas veces comes en el campus?',
            'How often do you eat on campus?',
            'Quantes vegades dines al campus?',
          ),
          frequency(),
        ),
      ],
    ],
    answers: { C01: 2, C02: 4 },
    isDone: true,
    isClosed: true,
  },
];

const questionsOf = ({ pages }: Poll) => pages.flat();
/**
 * Goes by the key and not by the value, so an empty answer still counts as given.
 */
const isMissing = ({ answers }: Poll, { name }: StructureQuestion) => !(name in answers);

/**
 * Done and unanswered are independent: 102 is completed and still reports 2 unanswered questions,
 * while 101 isn't and reports 5.
 */
const summaryOf = (poll: Poll): PollSummary => ({
  codigo_encuesta: poll.code,
  nombre_encuesta: poll.name,
  existe: 'S',
  completada: poll.isDone ? 'S' : 'N',
  preguntas_sin_contestar: questionsOf(poll).filter((asked) => isMissing(poll, asked)).length,
  modificable: poll.isClosed ? 'N' : 'S',
});

/**
 * All refusals share the status 409 and differ only in their title.
 */
const refusal = (title: string) => refuse(409, { errors: [{ title }] });

export const polls: Area = ({ get, post }) => {
  // Created inside the function, so setting up the area again starts from the first state.
  const pollsOf: Record<string, Poll[]> = { 'laia.serra': pollsOfStudent(), 'joana.mas': [degree(201)] };
  // Looks among the person's own surveys alone, so somebody else's code is as unknown as a wrong
  // one. Codes are numbers here and texts in the query, hence the conversion.
  const find = (username: string, code?: string) => pollsOf[username]?.find((poll) => String(poll.code) === code);
  const unknown = () =>
    refusal(text('Esta encuesta no existe', 'There is no such survey', 'Aquesta enquesta no existeix'));

  // Everybody gets the entry 900, also people without surveys. It exists in this list alone, so
  // asking for its structure is refused.
  get('/ac1/polls/pollslist', ({ person }) => [
    ...(pollsOf[person.username] ?? []).map(summaryOf),
    { codigo_encuesta: 900, nombre_encuesta: 'Doctorado', existe: 'N' },
  ]);
  get('/ac1/polls/pollsstructure', ({ person, query }) => {
    const poll = find(person.username, query.poll_code);
    return poll ? { estructura: { pages: poll.pages.map((questions) => ({ questions })) } } : unknown();
  });
  get('/ac1/polls/pollsquestionvalue', ({ person, query }) => {
    // An unknown survey or question gives an empty list and no refusal. So does a question such as
    // P01, whose choices come with the structure.
    const choices = find(person.username, query.poll_code)?.choices?.[query.question_code ?? ''] ?? [];
    return { items: choices.map(({ text: descripcion, value: codigo }) => ({ codigo, descripcion })) };
  });
  // The answers come back as texts, also where the choices have numbers.
  get('/ac1/polls/pollsanswers', ({ person, query }) => {
    // An unknown survey gives an empty object here, unlike the structure and the post, which
    // refuse it.
    const { answers = {} } = find(person.username, query.poll_code) ?? {};
    return Object.fromEntries(Object.entries(answers).map(([name, value]) => [name, String(value)]));
  });
  post<PollAnswers>('/ac1/polls/pollsanswers', ({ person, query, body }) => {
    const poll = find(person.username, query.poll_code);
    if (!poll) return unknown();
    if (poll.isClosed) {
      return refusal(text('Esta encuesta está cerrada', 'This survey is closed', 'Aquesta enquesta està tancada'));
    }
    const isChoice = ([name, answer]: [string, unknown]) => {
      const asked = questionsOf(poll).find((candidate) => candidate.name === name);
      // The question's own choices come first, then the separate ones, which P03 needs.
      const choices = asked?.choices?.length ? asked.choices : poll.choices?.[name];
      // Compared as texts, so both 3 and "3" are accepted. A name that isn't in the survey has no
      // choices and makes the whole post invalid.
      return choices?.some(({ value }) => String(value) === String(answer));
    };
    // An empty body passes this check, as there is nothing in it to reject; the mandatory
    // questions below are what stops it.
    if (!Object.entries(body).every(isChoice)) {
      return refusal(text('Respuesta no válida', 'An answer is not valid', 'Resposta no vàlida'));
    }
    // Looks at the body alone and not at earlier answers, because the body is about to replace
    // them. Each post has to bring all mandatory answers again.
    if (questionsOf(poll).some(({ name, isRequired }) => isRequired && !(name in body))) {
      return refusal(
        text('Faltan respuestas obligatorias', 'Mandatory answers are missing', 'Falten respostes obligatòries'),
      );
    }
    // Changes the survey held in pollsOf, which later requests read. Answers are replaced and not
    // merged: posting only B01 to 103 drops its B02, and the summary then reports 1 unanswered
    // question.
    Object.assign(poll, { answers: body, isDone: true });
    return {};
  });
};
