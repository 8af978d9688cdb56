/*
 * Holds the table of subjects and answers for both sides: the enrolled student and the teacher. A
 * request names a period, which is turned into a year relative to this one, and that year selects
 * the subjects and then their groups. Both sides share the selection and the basic record, and
 * differ in the fields they add or leave out. Other areas take subjects and groups from here as
 * well, so codes must stay consistent across them.
 */
import type { AcademicSubject, SubjectGroup } from '../../App/features/shared/academic/subject';
import { type Area, refuse } from '../area';
import { type Language, page, text } from '../content';
import { pageOf } from '../requests';
import { academicYear, plansOf } from './academic';

const PAGE_SIZE = 5;

const BASIC = text('Formación básica', 'Basic training', 'Formació bàsica');
const REQUIRED = text('Obligatoria', 'Compulsory', 'Obligatòria');
const OPTIONAL = text('Optativa', 'Optional', 'Optativa');

/**
 * A row of the table, kept apart from the records sent to the app, which toRecord and its
 * companions make from it.
 */
export interface TaughtSubject {
  code: string;
  names: Record<Language, string>;
  credits: number;
  kind: string;
  /** The academic years in which the students have it, counted from this one; -4 is that of an earlier study plan. */
  years: number[];
  /** How many the teachers have in it; absent when others teach it. */
  students?: number;
}

/**
 * Leaving students out keeps it undefined, which is not the same as 0: '26025' has 0 and still
 * counts as taught by the teachers, while '26024' has none and doesn't.
 */
const subject = (
  code: string,
  [es, en, ca]: [es: string, en: string, ca: string],
  credits: number,
  kind: string,
  years: number[],
  students?: number,
): TaughtSubject => ({ code, names: { es, en, ca }, credits, kind, years, students });

/**
 * The order here doesn't reach the lists, which are sorted by name. Codes of taught subjects must
 * end in two digits, as students.ts reads them to choose the students.
 */
export const SUBJECTS = [
  subject('26001', ['Biología celular', 'Cell biology', 'Biologia cel·lular'], 6, BASIC, [-2]),
  subject('26002', ['Química', 'Chemistry', 'Química'], 6, BASIC, [-4, -2]),
  subject('26003', ['Matemáticas', 'Mathematics', 'Matemàtiques'], 6, BASIC, [-4, -2]),
  subject('26011', ['Botánica', 'Botany', 'Botànica'], 9, REQUIRED, [-1], 48),
  // Repeated, in other groups.
  subject('26012', ['Genética', 'Genetics', 'Genètica'], 6, REQUIRED, [-1, 0], 71),
  subject('26013', ['Microbiología', 'Microbiology', 'Microbiologia'], 6, REQUIRED, [-1]),
  subject('26021', ['Ecología', 'Ecology', 'Ecologia'], 9, REQUIRED, [0], 117),
  subject('26022', ['Zoología', 'Zoology', 'Zoologia'], 9, REQUIRED, [0], 64),
  subject('26023', ['Fisiología animal', 'Animal physiology', 'Fisiologia animal'], 6, REQUIRED, [0], 58),
  subject('26024', ['Fisiología vegetal', 'Plant physiology', 'Fisiologia vegetal'], 6, REQUIRED, [0]),
  subject('26025', ['Evolución', 'Evolution', 'Evolució'], 6, REQUIRED, [0], 0),
  subject('26026', ['Bioestadística', 'Biostatistics', 'Bioestadística'], 6, REQUIRED, [0], 33),
  subject('26031', ['Biología marina', 'Marine biology', 'Biologia marina'], 4.5, OPTIONAL, [0], 21),
  subject('26032', ['Inmunología', 'Immunology', 'Immunologia'], 4.5, OPTIONAL, [0]),
  subject('26033', ['Paleontología', 'Palaeontology', 'Paleontologia'], 4.5, OPTIONAL, [0]),
  subject(
    '26034',
    [
      'Conservación de la biodiversidad y gestión de espacios naturales protegidos',
      'Conservation of biodiversity and management of protected natural areas',
      "Conservació de la biodiversitat i gestió d'espais naturals protegits",
    ],
    4.5,
    OPTIONAL,
    [0],
    12,
  ),
  // Its code needs care in an address, and it has no groups.
  subject('26040/P', ['Prácticas externas', 'Work placement', 'Pràctiques externes'], 0, '', [0]),
];

/**
 * Spread into the groups that have a virtual campus; the others lack both fields.
 */
const course = (name: string) => ({ identificador_curso: name, plataforma: 'aula' });

/** Every mix of timetable, virtual campus and students; academic.ts says which groups have teachers. */
const GROUPS: SubjectGroup[] = [
  {
    codigo_grupo: 'G1',
    identificador_grupo: '1',
    nombre_grupo: text('Mañanas', 'Mornings', 'Matins'),
    codigo_actividad: 'T',
    nombre_actividad: text('Teoría', 'Lectures', 'Teoria'),
    numero_alumnos: 60,
    ...course('teoria'),
  },
  {
    codigo_grupo: 'G2',
    identificador_grupo: '2',
    nombre_grupo: text(
      'Laboratorio de la planta baja',
      'Laboratory on the ground floor',
      'Laboratori de la planta baixa',
    ),
    codigo_actividad: 'P',
    nombre_actividad: text('Prácticas de laboratorio', 'Laboratory practice', 'Pràctiques de laboratori'),
    numero_alumnos: 18,
  },
  {
    codigo_grupo: 'G3',
    nombre_grupo: text('Acuario', 'Aquarium', 'Aquari'),
    codigo_actividad: 'S',
    descripcion_actividad: text('Seminario', 'Seminar', 'Seminari'),
    tiene_horario: 'N',
    numero_alumnos: 12,
    ...course('seminario'),
  },
  {
    codigo_grupo: 'G4',
    identificador_grupo: '4',
    nombre_grupo: text('Salidas de otoño', 'Autumn trips', 'Sortides de tardor'),
    codigo_actividad: 'C',
    nombre_actividad: text('Trabajo de campo', 'Field work', 'Treball de camp'),
    tiene_horario: 'S',
    numero_alumnos: 0,
    ...course('campo'),
  },
  {
    codigo_grupo: 'G5',
    identificador_grupo: '5',
    codigo_actividad: 'U',
    nombre_actividad: text('Tutoría en grupo', 'Group tutorial', 'Tutoria en grup'),
    tiene_horario: 'N',
    numero_alumnos: 25,
  },
  {
    codigo_grupo: 'G6',
    identificador_grupo: '6',
    nombre_grupo: text('Grupo de reserva', 'Reserve group', 'Grup de reserva'),
    codigo_actividad: 'P',
    tiene_horario: 'N',
    numero_alumnos: 0,
  },
  {
    codigo_grupo: 'G7',
    identificador_grupo: '7',
    nombre_grupo: text('En línea', 'Online', 'En línia'),
    codigo_actividad: 'T',
    nombre_actividad: text('Teoría a distancia', 'Remote lectures', 'Teoria a distància'),
    tiene_horario: 'N',
    ...course('distancia'),
  },
  {
    codigo_grupo: 'G8',
    identificador_grupo: '8',
    nombre_grupo: text('Tardes', 'Afternoons', 'Tardes'),
    codigo_actividad: 'T',
    nombre_actividad: text('Teoría', 'Lectures', 'Teoria'),
  },
];

/** No two subjects have a group of the same code: the timetable is asked for by it alone. */
const ofSubject = (code: string) => (group: SubjectGroup) => ({ ...group, codigo_grupo: code + group.codigo_grupo });
/**
 * For '26021' and 'G3' it gives the group with the code '26021G3'. An unknown kind gives
 * undefined. It doesn't check that the subject has such a group in some year.
 */
export const groupOf = (code: string, kind: string) =>
  GROUPS.filter(({ codigo_grupo }) => codigo_grupo === kind).map(ofSubject(code))[0];

/**
 * A subject normally has G1 and G2. One with several years has those two only in its last year,
 * plus G8 in each: '26012' shows G8 for the year before and G1, G2 and G8 for this one. '26021'
 * has all eight, to show every mix.
 */
const groupsOf = ({ code, years }: TaughtSubject, year: number | undefined): SubjectGroup[] => {
  if (code === '26040/P') return [];
  // Takes everything from the eighth entry on, so a group added at the end of GROUPS would join
  // the repeated subjects too.
  const former = years.length > 1 ? GROUPS.slice(7) : [];
  // The last element is taken as the latest year, so years must be in ascending order.
  const current = year === years.at(-1) ? [...GROUPS.slice(0, 2), ...former] : former;
  return (code === '26021' ? GROUPS : current).map(ofSubject(code));
};

/**
 * Tries just the years that occur in SUBJECTS; a subject with another year needs it added here. An
 * unknown or missing period gives undefined, which matches no subject, so its lists are empty.
 */
const yearOf = (period: string | undefined) => [-4, -2, -1, 0].find((year) => academicYear(year) === period);
const subjectsOf = (period: string | undefined) =>
  SUBJECTS.filter(({ years }) => years.some((year) => year === yearOf(period)));
/**
 * Compares with undefined and not by truth, or the subject with 0 students would be lost.
 */
const taughtIn = (period: string | undefined) => subjectsOf(period).filter(({ students }) => students !== undefined);

/**
 * The part common to all answers. The name is joined again from its three languages, as the table
 * keeps them apart for sorting.
 */
function toRecord({ code, names, credits, kind }: TaughtSubject): AcademicSubject {
  const name = text(names.es, names.en, names.ca);
  return {
    codigo_asignatura: code,
    // Some answers have the name elsewhere.
    ...(code === '26025' ? { ass_nomid: name } : { nombre_asignatura: name }),
    identificador_asignatura: code,
    creditos: credits,
    tipo_asignatura: kind,
  };
}

/** A subject as the timetable and the exams name it. */
export const subjectOf = (sought: string) => SUBJECTS.filter(({ code }) => code === sought).map(toRecord)[0];

/**
 * The credits are blanked after the spread, which would otherwise bring them back. The count stays
 * 0 when nobody is enrolled.
 */
const toTeachersRecord = (taught: TaughtSubject): AcademicSubject => ({
  ...toRecord(taught),
  creditos: undefined,
  numero_alumnos: taught.students,
});

/**
 * Takes the period first and returns a function, so that it can be handed to map. The groups
 * depend on the year as well as on the subject.
 */
const withGroups =
  (period: string | undefined) =>
  (taught: TaughtSubject): AcademicSubject => ({
    ...toTeachersRecord(taught),
    grupos: groupsOf(taught, yearOf(period)),
  });

/** What the teachers teach in a period, by its name in a language. */
export const taughtSubjects = (period: string | undefined, language: Language) =>
  sortByName(taughtIn(period), language).map(withGroups(period));

/**
 * Has the key that staffReports.ts reads from its parameters, so the document is named after the
 * subject.
 */
export const teachingPlan = ({ names }: TaughtSubject) => ({ informe: text(names.es, names.en, names.ca) });

/**
 * Sorts a copy, because sort changes its array. Comparing by language puts accented letters in
 * their place and orders the list by the names the person sees. As a constant it exists only once
 * this line has run, so taughtSubjects can't be called earlier while loading.
 */
const sortByName = (list: TaughtSubject[], language: Language) =>
  [...list].sort((one, other) => one.names[language].localeCompare(other.names[language], language));

export const subjects: Area = ({ get }) => {
  // Sorting comes before paging, or each page would be in order only within itself. It also comes
  // before toRecord, since the records no longer have a name for each language.
  get('/ac/enrolment/enrolledsubjects', ({ person, query, language }) => {
    // A programme that isn't one of the person's own gives an empty page, not a refusal.
    const isOwnPlan = plansOf(person).some(({ codigo_programa }) => codigo_programa === query.program_code);
    const enrolled = isOwnPlan ? subjectsOf(query.academic_period) : [];
    return pageOf(sortByName(enrolled, language).map(toRecord), query.page, PAGE_SIZE);
  });
  // The subject is sought within the period, so a known code in the wrong year is refused as well.
  // The groups are sent without their number of students, which only the teachers' answers carry.
  get('/ac/enrolment/enrolledsubjects/:id', ({ params, query }) => {
    const found = subjectsOf(query.academic_period).find(({ code }) => code === params.id);
    if (!found) return refuse(400, { message: 'Unknown subject' });
    return {
      ...toRecord(found),
      grupos: groupsOf(found, yearOf(query.academic_period)).map(({ numero_alumnos, ...group }) => group),
      // One has no teaching plan yet.
      ...(found.code !== '26033' && { informe_pda: teachingPlan(found) }),
    };
  });

  get('/ac/teaching/teachersubjects', ({ query, language }) =>
    pageOf(sortByName(taughtIn(query.academic_period), language).map(toTeachersRecord), query.page, PAGE_SIZE),
  );
  // Codes are unique, so there is one item at most and never a further page. A subject that others
  // teach gives an empty list.
  get('/ac/teaching/subjectsgroups', ({ query }) => ({
    items: taughtIn(query.academic_period)
      .filter(({ code }) => code === query.subject_code)
      .map((found) => ({ ...withGroups(query.academic_period)(found), informe_pda: teachingPlan(found) })),
    hasMore: false,
  }));

  // A missing course is read as empty text, so page() gets a string either way.
  get('/ac/general/elearningservices', ({ query }) => ({ url_course: page(query.course_id ?? '') }));
};
