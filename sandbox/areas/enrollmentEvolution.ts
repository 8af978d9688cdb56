/*
 * Serves enrolment figures at three levels (centres, study plans and the subjects of one plan),
 * each as a list and as a total. Nothing is stored per year: every request takes last year's
 * headcounts from CENTERS and scales them by the factor of the requested period. The three row
 * builders take the same call and return the same kind of record, so sorting and totalling work on
 * any of them. Open courses carry abbreviated figures such as "12K", which numberOf turns back
 * into numbers wherever rows are compared or added up.
 */
import type {
  EnrollmentRecord,
  EnrollmentTotal,
  Figure,
  SortRecord,
} from '../../App/features/enrollmentEvolution/EnrollmentEvolutionApi';
import type { Area, Call } from '../area';
import { inLanguage, text } from '../content';
import { isSought } from '../requests';
import { academicYear } from './academic';

type Names = Parameters<typeof text>;
/**
 * The names come last and unpacked, so that destructuring can collect them with a rest element and
 * hand them straight to text.
 */
type Plan = [code: string, enrolled: number, fee: number, ...names: Names];

const grade = (es: string, en: string, ca: string): Names => [
  `Grado en ${es}`,
  `Bachelor's Degree in ${en}`,
  `Grau en ${ca}`,
];
const master = (es: string, en: string, ca: string): Names => [
  `Máster en ${es}`,
  `Master's Degree in ${en}`,
  `Màster en ${ca}`,
];

/** The centres with their plans: how many people enrolled last year, and what each of them pays. */
const CENTERS: [code: string, names: Names, plans: Plan[]][] = [
  [
    '10',
    ['Facultad de Ciencias', 'Faculty of Science', 'Facultat de Ciències'],
    [
      ['501', 642, 1180, ...grade('Biología', 'Biology', 'Biologia')],
      ['490', 318, 1240, ...grade('Química', 'Chemistry', 'Química')],
      ['491', 205, 1240, ...grade('Física', 'Physics', 'Física')],
      ['492', 187, 1090, ...grade('Matemáticas', 'Mathematics', 'Matemàtiques')],
      ['502', 46, 2350, ...master('Ciencias del Mar', 'Marine Sciences', 'Ciències del Mar')],
    ],
  ],
  [
    '11',
    ['Facultad de Medicina', 'Faculty of Medicine', 'Facultat de Medicina'],
    [
      ['510', 1264, 2180, ...grade('Medicina', 'Medicine', 'Medicina')],
      ['511', 731, 1460, ...grade('Enfermería', 'Nursing', 'Infermeria')],
      ['512', 388, 1510, ...grade('Fisioterapia', 'Physiotherapy', 'Fisioteràpia')],
    ],
  ],
  [
    '12',
    ['Escuela de Ingeniería', 'School of Engineering', "Escola d'Enginyeria"],
    [
      ['520', 902, 1620, ...grade('Ingeniería Informática', 'Computer Engineering', 'Enginyeria Informàtica')],
      ['521', 477, 1620, ...grade('Ingeniería Mecánica', 'Mechanical Engineering', 'Enginyeria Mecànica')],
      ['522', 263, 1620, ...grade('Ingeniería Química', 'Chemical Engineering', 'Enginyeria Química')],
      ['523', 58, 2890, ...master('Robótica', 'Robotics', 'Robòtica')],
    ],
  ],
  [
    '13',
    ['Facultad de Derecho', 'Faculty of Law', 'Facultat de Dret'],
    [
      ['530', 1105, 1020, ...grade('Derecho', 'Law', 'Dret')],
      ['531', 214, 980, ...grade('Criminología', 'Criminology', 'Criminologia')],
    ],
  ],
  [
    '14',
    [
      'Facultad de Economía, Administración y Dirección de Empresas',
      'Faculty of Economics, Business Administration and Management',
      "Facultat d'Economia, Administració i Direcció d'Empreses",
    ],
    [
      [
        '540',
        1388,
        1020,
        ...grade('Administración de Empresas', 'Business Administration', "Administració d'Empreses"),
      ],
      ['541', 422, 1020, ...grade('Economía', 'Economics', 'Economia')],
      [
        '542',
        73,
        3400,
        ...master(
          'Dirección Internacional de Empresas Turísticas y Hoteleras',
          'International Management of Tourism and Hospitality Companies',
          "Direcció Internacional d'Empreses Turístiques i Hoteleres",
        ),
      ],
    ],
  ],
  [
    '15',
    ['Facultad de Letras', 'Faculty of Arts', 'Facultat de Lletres'],
    [
      ['550', 296, 890, ...grade('Historia', 'History', 'Història')],
      ['551', 174, 890, ...grade('Filosofía', 'Philosophy', 'Filosofia')],
      ['552', 351, 890, ...grade('Traducción', 'Translation', 'Traducció')],
    ],
  ],
  [
    '16',
    ['Facultad de Educación', 'Faculty of Education', "Facultat d'Educació"],
    [
      ['560', 868, 910, ...grade('Educación Primaria', 'Primary Education', 'Educació Primària')],
      ['561', 540, 910, ...grade('Educación Infantil', 'Early Childhood Education', 'Educació Infantil')],
    ],
  ],
  [
    '17',
    ['Escuela de Arquitectura', 'School of Architecture', "Escola d'Arquitectura"],
    [['570', 389, 1730, ...grade('Arquitectura', 'Architecture', 'Arquitectura')]],
  ],
  [
    '18',
    ['Facultad de Psicología', 'Faculty of Psychology', 'Facultat de Psicologia'],
    [['580', 812, 1150, ...grade('Psicología', 'Psychology', 'Psicologia')]],
  ],
  [
    '19',
    ['Escuela de Turismo', 'School of Tourism', 'Escola de Turisme'],
    [['590', 236, 970, ...grade('Turismo', 'Tourism', 'Turisme')]],
  ],
];

/** Its figures come in short, as for every plan whose places are sold by others. */
const OPEN_COURSES = {
  center: ['20', 'Universidad Abierta', 'Open University', 'Universitat Oberta'],
  plan: ['600', 'Cursos abiertos en línea', 'Open online courses', 'Cursos oberts en línia'],
  short: { numero_matriculas: '12K', importe_total: '540K', importe_maximo: '90' },
} as const;

/** Of these nothing has been counted yet. */
const NEW_PLAN = text(
  'Doble grado en Física y Filosofía',
  'Double Degree in Physics and Philosophy',
  'Doble grau en Física i Filosofia',
);

/**
 * Every plan shares these subjects, and the order matters: the position gives both the subject
 * code and the share of students. The share drops by 0.015 each time, from 0.3 to 0.09 at the
 * fifteenth; a twenty-first entry would reach zero and later ones would go negative.
 */
const SUBJECTS: Names[] = [
  ['Fundamentos', 'Foundations', 'Fonaments'],
  ['Historia de la disciplina', 'History of the discipline', 'Història de la disciplina'],
  ['Estadística aplicada', 'Applied statistics', 'Estadística aplicada'],
  ['Métodos de investigación', 'Research methods', 'Mètodes de recerca'],
  ['Informática para principiantes', 'Computing for beginners', 'Informàtica per a principiants'],
  ['Ética profesional', 'Professional ethics', 'Ètica professional'],
  ['Inglés especializado', 'English for specific purposes', 'Anglès especialitzat'],
  ['Seminario de casos prácticos', 'Seminar on practical cases', 'Seminari de casos pràctics'],
  ['Comunicación oral y escrita', 'Oral and written communication', 'Comunicació oral i escrita'],
  ['Economía y sociedad', 'Economy and society', 'Economia i societat'],
  ['Gestión de proyectos', 'Project management', 'Gestió de projectes'],
  ['Laboratorio I', 'Laboratory I', 'Laboratori I'],
  ['Laboratorio II', 'Laboratory II', 'Laboratori II'],
  ['Prácticas externas', 'Internship', 'Pràctiques externes'],
  ['Trabajo final', 'Final project', 'Treball final'],
];

/** How enrolment has risen or fallen since; nobody is enrolled for the coming year yet. */
const PERIODS = [
  { code: academicYear(0), factor: 1.08 },
  { code: academicYear(-1), factor: 1 },
  { code: academicYear(-2), factor: 0.93 },
  { code: academicYear(1), factor: 0 },
];

/**
 * With nobody enrolled, importe_maximo is 0 rather than a fee that no one pays. For 642 people at
 * 1180, the total is 757560 and the maximum 2065.
 */
const figures = (enrolled: number, fee: number): EnrollmentRecord => ({
  numero_matriculas: enrolled,
  importe_total: enrolled * fee,
  importe_maximo: enrolled && fee * 1.75,
});

/**
 * Compares strings, which matches numeric order only while all codes have three digits. Plans 490,
 * 491 and 492 therefore lack codigo_pla.
 */
const planCodes = (code: string): EnrollmentRecord =>
  // The older plans have only the one code.
  code < '500' ? { codigo_plan: code } : { codigo_plan: code, codigo_pla: code };

/**
 * Reads plain numbers and abbreviated ones alike: "12K" parses to 12 and becomes 12000, while a
 * missing figure counts as 0.
 */
const numberOf = (figure: Figure | undefined) =>
  Number.parseFloat(String(figure ?? 0)) * (String(figure).endsWith('K') ? 1000 : 1);
const sum = (rows: EnrollmentRecord[], field: 'numero_matriculas' | 'importe_total') =>
  rows.reduce((total, row) => total + numberOf(row[field]), 0);
/**
 * Subject rows carry no amounts, so their total_importe comes out as 0.
 */
const totalOf = (rows: EnrollmentRecord[]): EnrollmentTotal => ({
  total_numero_matriculas: sum(rows, 'numero_matriculas'),
  total_importe: sum(rows, 'importe_total'),
});

/**
 * Each row has just one of these names, depending on its level, so the order of the fallbacks
 * decides nothing.
 */
const nameOf = ({ nombre_centro, nombre_plan, nombre_asignatura }: EnrollmentRecord) =>
  nombre_centro ?? nombre_plan ?? nombre_asignatura ?? '';

/** By name or by enrolments, as the list of orders offers it; else as they are. */
function sorted(rows: EnrollmentRecord[], { query, language }: Call): EnrollmentRecord[] {
  if (!query.id_sort_field) return rows;
  // Anything other than DESC, including no direction at all, sorts ascending.
  const direction = query.id_sort_direction === 'DESC' ? -1 : 1;
  // A name holds all three languages, so the one in the caller's language is taken out before
  // comparing; otherwise the order would follow another language than the one shown.
  const read = (row: EnrollmentRecord) => inLanguage(nameOf(row), language);
  // toSorted returns a new array and keeps tied rows in their earlier order. Any field other than
  // NAME sorts by enrolments, where a plan without figures counts as 0.
  return rows.toSorted((one, other) =>
    query.id_sort_field === 'NAME'
      ? direction * read(one).localeCompare(read(other), language)
      : direction * (numberOf(one.numero_matriculas) - numberOf(other.numero_matriculas)),
  );
}

/**
 * The ids must match what sorted tests for: NAME and DESC are checked by value, while COUNT and
 * ASC are what remains when those don't match.
 */
const ORDERS: SortRecord = {
  campos_ordenacion: [
    { id_campo_ordenacion: 'NAME', nombre_campo_ordenacion: text('Nombre', 'Name', 'Nom') },
    { id_campo_ordenacion: 'COUNT', nombre_campo_ordenacion: text('Matrículas', 'Enrolments', 'Matrícules') },
  ],
  direcciones_ordenacion: [
    { id_direccion_ordenacion: 'ASC', nombre_direccion_ordenacion: text('Ascendente', 'Ascending', 'Ascendent') },
    { id_direccion_ordenacion: 'DESC', nombre_direccion_ordenacion: text('Descendente', 'Descending', 'Descendent') },
  ],
};

/**
 * An unknown or missing period gives 0, so it looks just like the coming year, with nobody
 * enrolled.
 */
const factorOf = ({ query }: Call) => PERIODS.find(({ code }) => code === query.academic_period)?.factor ?? 0;

function centers(call: Call): EnrollmentRecord[] {
  const factor = factorOf(call);
  const [code, ...names] = OPEN_COURSES.center;
  return [
    ...CENTERS.map(([codigo_centro, centerNames, plans]) => {
      // Rounds plan by plan before adding, so that a centre agrees with the sum of its plans in
      // the plan list. With factor 1.08 the Faculty of Science has 693 + 343 + 221 + 202 + 50 =
      // 1509, whereas rounding its sum of 1398 × 1.08 would give 1510.
      const count = plans.reduce((total, [, enrolled]) => total + Math.round(enrolled * factor), 0);
      // Multiplies the rounded headcount by the fee, as figures does for a single plan, so the
      // amounts agree as well.
      const money = plans.reduce((total, [, enrolled, fee]) => total + Math.round(enrolled * factor) * fee, 0);
      // The maximum follows the dearest plan of the centre: 2350 × 1.75 = 4112.5 for the Faculty
      // of Science. It stays 0 when nobody is enrolled.
      return {
        codigo_centro,
        nombre_centro: text(...centerNames),
        numero_matriculas: count,
        importe_total: money,
        importe_maximo: count && Math.max(...plans.map(([, , fee]) => fee)) * 1.75,
      };
    }),
    ...(factor ? [{ codigo_centro: code, nombre_centro: text(...names), ...OPEN_COURSES.short }] : []),
  ];
}

function plans(call: Call): EnrollmentRecord[] {
  const factor = factorOf(call);
  const [code, ...names] = OPEN_COURSES.plan;
  // Mapping makes a new array, so the pushes below leave CENTERS untouched.
  const all: EnrollmentRecord[] = CENTERS.flatMap(([, , own]) => own).map(([plan, enrolled, fee, ...planNames]) => ({
    ...planCodes(plan),
    nombre_plan: text(...planNames),
    ...figures(Math.round(enrolled * factor), fee),
  }));
  // The abbreviated figures can't be scaled by the factor, so the open courses are left out of a
  // period without enrolments instead of showing 12K there.
  if (factor) all.push({ ...planCodes(code), nombre_plan: text(...names), ...OPEN_COURSES.short });
  // Added for every period and without a code or figures, so callers must cope with both missing.
  all.push({ nombre_plan: NEW_PLAN });
  // Filters last, so that the search also covers the two plans added by hand.
  return all.filter(({ nombre_plan }) => isSought(nombre_plan, call.query.query_string, call.language));
}

function subjects(call: Call): EnrollmentRecord[] {
  const { plan_code = '', query_string } = call.query;
  const plan = CENTERS.flatMap(([, , own]) => own).find(([code]) => code === plan_code);
  // Only plans from CENTERS have subjects; the open courses with code 600 and a request without a
  // plan code both end here with an empty list.
  if (!plan) return [];
  // Left unrounded, as each subject rounds its own share below.
  const enrolled = plan[1] * factorOf(call);
  // For plan 501 last year, the first subject is 50101 with 642 × 0.3 = 193 people and the last is
  // 50115 with 642 × 0.09 = 58. The search runs after numbering, so a subject keeps its code
  // whatever is sought.
  return SUBJECTS.map((names, position) => ({
    codigo_asignatura: `${plan_code}${String(position + 1).padStart(2, '0')}`,
    nombre_asignatura: text(...names),
    numero_matriculas: Math.round(enrolled * (0.3 - position * 0.015)),
  })).filter(({ nombre_asignatura }) => isSought(nombre_asignatura, query_string, call.language));
}

export const enrollmentEvolution: Area = ({ get }) => {
  get('/ac1/enrollment/activeperiod', () => ({
    items: PERIODS.map(({ code }) => ({
      codigo_periodo_academico: code,
      nombre_periodo_academico: text(`Curso ${code}`, `Academic year ${code}`, `Curs ${code}`),
    })),
  }));
  get('/ac1/enrollment/servicesort', () => ({ items: [ORDERS] }));
  // The keys become part of the paths, giving centerslist, planlist and subjectlist, so renaming
  // one changes its routes.
  const lists = { centers, plan: plans, subject: subjects };
  for (const [name, rowsFor] of Object.entries(lists)) {
    get(`/ac1/enrollment/${name}list`, (call) => ({ items: sorted(rowsFor(call), call) }));
    // Builds the rows again from the same call, so the total covers the same period and search as
    // the list; it skips sorting, which can't change a sum.
    get(`/ac1/enrollment/${name}total`, (call) => ({ items: [totalOf(rowsFor(call))] }));
  }
};
