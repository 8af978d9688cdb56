/*
 * Plays the tutor's side of the mentoring service: programmes, the students in them and the
 * observations written about those students. Students and programmes are fixed at load, while the
 * observations live in a variable of the area that posting, editing and deleting replace with a
 * new array. The student list counts observations from that same variable, so a change shows up
 * there at the next request. One fixed tutor stands for the person who is signed in whenever own
 * observations are told from those of others.
 */
import type {
  ObservationForm,
  StudentObservation,
  TutoredProgram,
  TutoredStudent,
} from '../../App/features/tutoredStudents/TutoredStudentsApi';
import { type Area, refuse } from '../area';
import { day, inLanguage, text } from '../content';

const TUTOR = 'elena.rios';

const date = (fromToday: number) => day(fromToday, '12:15').format('YYYY-MM-DD HH:mm');

const SUPPORT = text('Acompañamiento académico', 'Academic support', 'Acompanyament acadèmic');

/**
 * The order must match the destructuring in STUDENTS below. The average is optional: key 2103 has
 * none, and its average and progress both stay undefined.
 */
type Row = [key: string, nombre: string, apellido1: string, apellido2: string | null, status: string, average?: number];

// The last digit of a key says whether there is a photo.
const ROWS: Row[] = [
  ['2101', 'Laia', 'Serra', 'Pons', 'A', 8.4],
  ['2102', 'Jordi', 'Camps', 'Vila', 'A', 6.1],
  ['2108', 'María del Carmen', 'Fernández de la Vega', 'Etxeberria', 'A', 7.9],
  ['2103', 'Anna', 'Molins', null, 'A'],
  ['2119', 'Pol', 'Riba', 'Font', 'B', 5.2],
  ['2104', 'Inés', 'Arce', 'Robles', 'B', 4.8],
  ['2105', 'Óscar', 'Peris', 'Gil', 'C', 9.1],
  ['2106', 'Noa', 'Lagos', 'Silva', 'P', 6.6],
];

/**
 * Most fields are derived from the row and its position. Each student enrolled 30 days before the
 * previous one, and the third and sixth have no telephone number. Only statuses C and P get an end
 * date: the row at index 6 ended 16 days ago. Progress is eight times the average, so 8.4 gives
 * 67.
 */
const STUDENTS = ROWS.map(
  ([key, nombre_alumno, apellido1_alumno, apellido2_alumno, status, average], index): TutoredStudent => ({
    idg_riu_alumno: key,
    nombre_alumno,
    apellido1_alumno,
    apellido2_alumno,
    estado_expediente: status,
    fecha_alta: date(-80 - 30 * index),
    ...((status === 'C' || status === 'P') && { fecha_baja: date(-10 - index) }),
    nombre_programa_usuario: SUPPORT,
    promedio_papa: average,
    porcentaje_avance: average && Math.round(average * 8),
    email: `estudiante${key}@montealba.example`,
    telefono_estudiante: index % 3 === 2 ? null : '000 000 000',
    codigo_tutoria: `T${key}`,
    numero_expediente: `E${key}`,
  }),
);

/**
 * Counting the rows keeps the totals of a programme in step with them: four with A, two with B and
 * one with C. The student with status P is in none of the three totals.
 */
const countOf = (status: string) => STUDENTS.filter(({ estado_expediente }) => estado_expediente === status).length;

/**
 * The one student that programme M5 shows; M1 shows all of them, this one included.
 */
const IN_BOTH_PROGRAMS = '2119';

const PROGRAMS: TutoredProgram[] = [
  {
    codigo_programa: 'M1',
    nombre_programa_usuario: SUPPORT,
    estudiantes_activos: countOf('A'),
    estudiantes_bloqueados: countOf('B'),
    estudiantes_cerrados: countOf('C'),
  },
  {
    codigo_programa: 'M5',
    nombre_programa_usuario: text(
      'Mentoría para estudiantes con deporte de alto nivel',
      'Mentoring for students who compete in top-level sport',
      "Mentoria per a estudiants amb esport d'alt nivell",
    ),
  },
];

/**
 * Ties an observation to its student, so that one flat array can hold the observations of all
 * students.
 */
interface Observation extends StudentObservation {
  student: string;
}

const tutor = (
  idgriu_tutor: string,
  nombre_tutor: string,
  apellido1_tutor: string,
  apellido2_tutor: string | null,
) => ({
  ...{ idgriu_tutor, nombre_tutor, apellido1_tutor, apellido2_tutor },
});
const ELENA = tutor('1004', 'Elena', 'Ríos', 'Marín');
const MARINA = tutor('1020', 'Marina', 'Soto', 'Quintanilla de la Ribera');
const BRUNO = tutor('1058', 'Bruno', 'Vega', null);

/**
 * The student and the number are left out here and filled in when the area is set up. The order
 * matters, because the numbers follow from it.
 */
const OBSERVATIONS: Omit<Observation, 'student' | 'codnum'>[] = [
  {
    ...ELENA,
    fecha_modificacion: date(-6),
    asunto_observacion: text('Reunión de noviembre', 'Meeting in November', 'Reunió de novembre'),
    observacion: text(
      'Ha organizado bien las prácticas. Tiene que repasar Bioestadística antes de Navidad.',
      'Has planned the lab work well. Needs to go over Biostatistics before Christmas.',
      'Ha organitzat bé les pràctiques. Ha de repassar Bioestadística abans de Nadal.',
    ),
    observacion_publica: 'S',
  },
  {
    ...ELENA,
    fecha_modificacion: date(-75),
    asunto_observacion: text('Primera impresión', 'First impression', 'Primera impressió'),
    observacion: text(
      'Parece insegura al hablar en público: proponerle una exposición breve.',
      'Seems unsure when speaking in public: suggest a short talk.',
      'Sembla insegura quan parla en públic: proposar-li una exposició breu.',
    ),
    observacion_publica: 'N',
  },
  {
    ...MARINA,
    fecha_modificacion: date(-300),
    asunto_observacion: text('Trabajo en el barco', 'Work on the boat', 'Feina al vaixell'),
    observacion: text('Muy buena con las muestras.', 'Very good with the samples.', 'Molt bona amb les mostres.'),
    observacion_publica: 'S',
  },
  {
    ...BRUNO,
    fecha_modificacion: date(-320),
    asunto_observacion: text('Intercambio', 'Exchange', 'Intercanvi'),
    observacion: text(
      'Le interesa pasar un semestre fuera.',
      'Would like to spend a term abroad.',
      'Li interessa passar un semestre a fora.',
    ),
    observacion_publica: 'S',
  },
  {
    ...MARINA,
    fecha_modificacion: date(-390),
    asunto_observacion: text('Bienvenida', 'Welcome', 'Benvinguda'),
    observacion: text('Llega con muchas ganas.', 'Arrives full of energy.', 'Arriba amb moltes ganes.'),
    observacion_publica: 'N',
  },
];

/** A tutor's students in all statuses: one with observations of three tutors, the others without any. */
export const tutoredStudents: Area = ({ get, post, put, del }) => {
  const path = '/ac1/mentoringtutor/studentobservations';
  // All five start with student 2101 and get the numbers 1 to 5. The entries are copies, so the
  // constant above stays as it is.
  let observations: Observation[] = OBSERVATIONS.map((observation, index) => ({
    ...observation,
    student: '2101',
    codnum: index + 1,
  }));
  // Compares with the fixed tutor and not with the person who asks.
  const isOwn = ({ idgriu_tutor }: Observation) => idgriu_tutor === ELENA.idgriu_tutor;

  get('/ac1/mentoringtutor/tutorprogram', ({ person }) => ({ items: person.username === TUTOR ? PROGRAMS : [] }));
  get('/ac1/mentoringtutor/studenttutor', ({ query, language }) => {
    const sought = (query.search_name ?? '').trim().toLowerCase();
    // The name is searched as one string, so a first name and a surname can be typed together; a
    // missing second surname joins as nothing. Without a status in the query, every status passes.
    const isSought = ({ nombre_alumno, apellido1_alumno, apellido2_alumno, estado_expediente }: TutoredStudent) =>
      inLanguage([nombre_alumno, apellido1_alumno, apellido2_alumno].join(' '), language)
        .toLowerCase()
        .includes(sought) &&
      (!query.expedient_status || query.expedient_status === estado_expediente);
    // Any code other than M1 is treated like M5 and leaves one student.
    const isInProgram = ({ idg_riu_alumno }: TutoredStudent) =>
      query.program_code === 'M1' || idg_riu_alumno === IN_BOTH_PROGRAMS;
    const students = STUDENTS.filter((student) => isInProgram(student) && isSought(student));
    // The number covers the tutor's own observations alone: student 2101 starts with two, although
    // five are stored.
    return {
      items: students.map((student) => ({
        ...student,
        numero_observaciones: observations.filter(
          (observation) => observation.student === student.idg_riu_alumno && isOwn(observation),
        ).length,
      })),
    };
  });
  // S asks for the tutor's own observations, and any other value, or none, for those of the other
  // tutors. Student 2101 starts with two of the first kind and three of the second.
  get(path, ({ query }) => ({
    items: observations.filter(
      (observation) =>
        observation.student === query.student_code && isOwn(observation) === (query.observations === 'S'),
    ),
  }));
  post<ObservationForm>(path, ({ query, body }) => {
    const { codigo_tutoria, asunto_observacion, observacion, observacion_publica } = body;
    // The tutorship must belong to the student in the query: 2101 needs T2101, the code that
    // STUDENTS gives out. This stands before the change, so a refused post stores nothing.
    if (codigo_tutoria !== `T${query.student_code}`) return refuse(400, { errors: [{ title: 'Unknown tutorship' }] });
    // The new observation goes first and belongs to the fixed tutor. Its number is one above the
    // highest in use, so 5 leads to 6; the 0 makes the first number 1 when the list is empty.
    observations = [
      {
        ...ELENA,
        ...{ asunto_observacion, observacion, observacion_publica },
        student: query.student_code ?? '',
        codnum: Math.max(0, ...observations.map(({ codnum }) => Number(codnum))) + 1,
        fecha_modificacion: date(0),
      },
      ...observations,
    ];
    return null;
  });
  put<ObservationForm>(path, ({ query, body }) => {
    // Numbers are compared as text because the query holds text. The edited observation keeps its
    // place in the list, and the date is set after the body is spread, so it becomes today's in
    // any case. An unknown number changes nothing.
    observations = observations.map((observation) =>
      String(observation.codnum) === query.codnum
        ? { ...observation, ...body, fecha_modificacion: date(0) }
        : observation,
    );
    return null;
  });
  del(path, ({ query }) => {
    // Deleting an unknown number leaves the list as it was and gives the same answer.
    observations = observations.filter(({ codnum }) => String(codnum) !== query.codnum);
    return null;
  });
};
