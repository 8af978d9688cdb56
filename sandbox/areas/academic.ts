/*
 * Answers the sandbox's calls about studies and holds the plans, subjects and teachers that it
 * exports. Codes tie the data together: a person's roles lead to plans, a plan's code to its
 * academic years, and the end of a group's code to its teachers. The handlers only choose from
 * constants and cut pages, so none of them changes what a later call gets.
 */
import type { LanguageRecord, PeriodRecord, StudyPlan } from '../../App/features/shared/academic/AcademicApi';
import type { GroupTeacher, SubjectGroup } from '../../App/features/shared/academic/subject';
import type { Area } from '../area';
import { day, page, text } from '../content';
import type { Person } from '../people';

/** The academic year that began last September, or so many years from it. */
export function academicYear(fromNow = 0): string {
  // Months count from 0, so 8 is September. In March 2025 the year is 2024-25, in October 2025 it
  // is 2025-26, and -1 gives the one before. Only the last two digits of the second year are kept.
  const today = day(0);
  const start = today.year() - (today.month() < 8 ? 1 : 0) + fromNow;
  return `${start}-${String(start + 1).slice(2)}`;
}

export const BIOLOGY: StudyPlan = {
  codigo_programa: '501',
  nombre_programa: text('Grado en Biología', "Bachelor's Degree in Biology", 'Grau en Biologia'),
  codigo_centro: '10',
  orden: 1,
};
/** A plan that has just begun: it has no periods yet, and no files. */
export const SEA_SCIENCES: StudyPlan = {
  codigo_programa: '502',
  nombre_programa: text(
    'Máster en Ciencias del Mar',
    "Master's Degree in Marine Sciences",
    'Màster en Ciències del Mar',
  ),
  codigo_centro: '10',
  orden: 2,
};
/** Whoever has a degree has another plan behind them. */
export const CHEMISTRY: StudyPlan = {
  codigo_programa: '490',
  nombre_programa: text('Grado en Química', "Bachelor's Degree in Chemistry", 'Grau en Química'),
  codigo_centro: '10',
  orden: 3,
};

/**
 * Only these roles have plans. HAVE_DEGREE merely adds Chemistry to them, so a teacher who isn't
 * also a learner gets an empty list.
 */
const LEARNERS = ['STUDENT', 'GRADUATE', 'QUMO_MAINTENANCE_1'];
const HAVE_DEGREE = ['GRADUATE', 'TEACHER'];

export const plansOf = ({ roles }: Person): StudyPlan[] =>
  roles.some((role) => LEARNERS.includes(role))
    ? [BIOLOGY, SEA_SCIENCES, ...(roles.some((role) => HAVE_DEGREE.includes(role)) ? [CHEMISTRY] : [])]
    : [];

/**
 * The names go on to text in its own order: Spanish, English, Catalan.
 */
const subject = (codigo_asignatura: string, identificador_asignatura: string, ...names: Parameters<typeof text>) => ({
  codigo_asignatura,
  identificador_asignatura,
  nombre_asignatura: text(...names),
});

/** What the students of Biology are enrolled in this year. */
export const SUBJECTS = {
  genetics: subject('50131', '26012', 'Genética', 'Genetics', 'Genètica'),
  ecology: subject('50132', '26021', 'Ecología', 'Ecology', 'Ecologia'),
  microbiology: subject('50133', '26013', 'Microbiología', 'Microbiology', 'Microbiologia'),
  statistics: subject('50134', '26026', 'Bioestadística', 'Biostatistics', 'Bioestadística'),
  plants: subject('50135', '26024', 'Fisiología vegetal', 'Plant physiology', 'Fisiologia vegetal'),
  conservation: subject(
    '50136',
    '26034',
    'Conservación de la biodiversidad y gestión de espacios naturales protegidos',
    'Conservation of biodiversity and management of protected natural areas',
    "Conservació de la biodiversitat i gestió d'espais naturals protegits",
  ),
};

/** From the earliest to the latest, as the academic services list them. */
export const periodsOf = (plan: string | undefined): PeriodRecord[] => {
  // The codes are made strings because they serve as keys and are looked up with a query's text.
  // Biology gets three years, numbered 1 to 3, and Chemistry the one four years back; any other
  // plan, or none, gets an empty list.
  const years = { [String(BIOLOGY.codigo_programa)]: [-2, -1, 0], [String(CHEMISTRY.codigo_programa)]: [-4] };
  return (years[plan ?? ''] ?? []).map((year, position) => ({
    periodo_academico: academicYear(year),
    orden: position + 1,
  }));
};

const LANGUAGES: [es: string, en: string, ca: string][] = [
  ['Alemán', 'German', 'Alemany'],
  ['Catalán', 'Catalan', 'Català'],
  ['Español', 'Spanish', 'Espanyol'],
  ['Francés', 'French', 'Francès'],
  ['Inglés', 'English', 'Anglès'],
  ['Italiano', 'Italian', 'Italià'],
  ['Neerlandés', 'Dutch', 'Neerlandès'],
  ['Polaco', 'Polish', 'Polonès'],
  ['Portugués', 'Portuguese', 'Portuguès'],
  ['Rumano', 'Romanian', 'Romanès'],
  ['Sueco', 'Swedish', 'Suec'],
  ['Turco', 'Turkish', 'Turc'],
];
/**
 * With twelve languages the whole list takes two pages, the second with four.
 */
const LANGUAGES_PAGE = 8;

/**
 * The code is the beginning of the English name, "Ger" for German. A language added to the list
 * needs a beginning of its own, or two would share a code.
 */
const toLanguage = (names: (typeof LANGUAGES)[number]): LanguageRecord => ({
  codigo_idioma: names[1].slice(0, 3),
  nombre_idioma: text(...names),
});
/**
 * Wants the exact English name, capital included; any other gives undefined.
 */
export const languageNamed = (english: string) => LANGUAGES.filter((names) => names[1] === english).map(toLanguage)[0];

export const teacher = (idg_riu: string, nombre: string, primer_apellido: string, segundo_apellido: string | null) => ({
  ...{ idg_riu, nombre, primer_apellido, segundo_apellido },
  email: `${nombre.toLowerCase()}.${primer_apellido.toLowerCase()}@montealba.example`,
  telefono: '000 000 000',
  informacion_complementaria: page(`${nombre} ${primer_apellido}`),
});

/** A group's own part of its code, which begins with that of the subject. */
export const groupKind = (code: SubjectGroup['codigo_grupo']) => String(code).slice(-2);

/** The teachers of a group, by its own part of the code. */
const TEACHERS: Record<string, GroupTeacher[]> = {
  G1: [teacher('1004', 'Elena', 'Ríos', 'Marín'), teacher('1020', 'Marina', 'Soto', null)],
  G2: [teacher('1020', 'Marina', 'Soto', null)],
  G3: [teacher('1004', 'Elena', 'Ríos', 'Marín')],
  G5: [teacher('1020', 'Marina', 'Soto', null)],
};

export const academic: Area = ({ get }) => {
  get('/ac/utilities/studyplans', ({ person }) => ({ items: plansOf(person), hasMore: false }));
  get('/ac/utilities/academicperiodsenrollment', ({ query }) => ({
    items: periodsOf(query.program_code),
    hasMore: false,
  }));
  // The same two years for whoever asks, last year's first.
  get('/ac/utilities/academicperiodsprofessor', () => ({
    items: [
      ...[-1, 0].map((year, position) => ({ periodo_academico: academicYear(year), orden: position + 1 })),
      // Left out by the configuration.
      { periodo_academico: 'PRUEBAS', orden: 9 },
    ],
    hasMore: false,
  }));
  // Looks for the text anywhere in the names of the caller's language, whatever the case: "al"
  // finds Catalan and Italian in English, but Alemán, Catalán and Italiano in Spanish. No text
  // finds them all. The order stays that of the Spanish names, and pages count from 0.
  get('/ac/general/languages', ({ query, language }) => {
    const position = { es: 0, en: 1, ca: 2 }[language];
    const sought = (query.language_name ?? '').toLowerCase();
    const found = LANGUAGES.filter((names) => names[position]?.toLowerCase().includes(sought));
    const from = Number(query.page ?? 0) * LANGUAGES_PAGE;
    return {
      items: found.slice(from, from + LANGUAGES_PAGE).map(toLanguage),
      hasMore: found.length > from + LANGUAGES_PAGE,
    };
  });
  get('/ac/programs/trainingmaterial', () => ({ items: [], hasMore: false }));
  // Only the end of the code matters, so G2 has the same teacher in each subject; an ending that
  // isn't listed, such as G4, gives an empty list.
  get('/ac1/teaching/teachersgroup', ({ query }) => ({
    items: TEACHERS[groupKind(query.group_code)] ?? [],
    hasMore: false,
  }));
};
