/*
 * Serves a searchable catalogue of subjects, built once when the module loads. PLANS is crossed
 * with the taught subjects into OFFER, a flat list with one entry for each subject in each plan.
 * The search sifts that list through two tables of criteria and hands out short records, and the
 * detail route extends the same record with activities, teaching plan and requirements. Filter
 * options come partly from the same tables and partly from fixed lists. No state is kept between
 * calls: the place reached in a search travels in the key that the caller sends back.
 */
import type {
  CatalogActivity,
  CatalogGroup,
  CatalogSubject,
  CatalogSubjectDetail,
  CatalogTimeSlot,
  FilterReport,
} from '../../App/features/catalog/SubjectsCatalogApi';
import { type Area, refuse } from '../area';
import { day, inLanguage, type Language, text } from '../content';
import { BUILDINGS } from './places';
import { SUBJECTS, type TaughtSubject, teachingPlan } from './subjects';

/**
 * The ten science plans take two pages, of eight and two.
 */
const OPTIONS_PAGE = 8;
const SUBJECTS_PAGE = 7;

const SCIENCES = text('Ciencias', 'Sciences', 'Ciències');
const HUMANITIES = text('Artes y Humanidades', 'Arts and Humanities', 'Arts i Humanitats');
const HEALTH = text('Ciencias de la Salud', 'Health Sciences', 'Ciències de la Salut');
const SOCIAL = text('Ciencias Sociales y Jurídicas', 'Social and Legal Sciences', 'Ciències Socials i Jurídiques');
const ENGINEERING = text('Ingeniería y Arquitectura', 'Engineering and Architecture', 'Enginyeria i Arquitectura');
const MASTER = text('Máster universitario', "University master's degree", 'Màster universitari');
const OWN_DEGREE = text('Título propio', 'Own degree', 'Títol propi');

type Row = [es: string, en: string, ca: string];

/**
 * Kept apart because OFFER recognises this row by identity. A copy with the same words in PLANS
 * would get no biology subjects.
 */
const BIOLOGY: Row = ['Grado en Biología', 'Degree in Biology', 'Grau en Biologia'];

/** By level and by what lies below it. The sciences have more than a page of plans. */
const PLANS: [level: string, subtype: string, plans: Row[]][] = [
  [
    'GRADO',
    SCIENCES,
    [
      BIOLOGY,
      ['Grado en Bioquímica', 'Degree in Biochemistry', 'Grau en Bioquímica'],
      ['Grado en Biotecnología', 'Degree in Biotechnology', 'Grau en Biotecnologia'],
      ['Grado en Ciencias Ambientales', 'Degree in Environmental Sciences', 'Grau en Ciències Ambientals'],
      ['Grado en Ciencias del Mar', 'Degree in Marine Sciences', 'Grau en Ciències del Mar'],
      ['Grado en Estadística', 'Degree in Statistics', 'Grau en Estadística'],
      ['Grado en Física', 'Degree in Physics', 'Grau en Física'],
      ['Grado en Geología', 'Degree in Geology', 'Grau en Geologia'],
      ['Grado en Matemáticas', 'Degree in Mathematics', 'Grau en Matemàtiques'],
      ['Grado en Química', 'Degree in Chemistry', 'Grau en Química'],
    ],
  ],
  [
    'GRADO',
    HUMANITIES,
    [
      ['Grado en Historia', 'Degree in History', 'Grau en Història'],
      ['Grado en Traducción', 'Degree in Translation', 'Grau en Traducció'],
    ],
  ],
  ['GRADO', HEALTH, [['Grado en Enfermería', 'Degree in Nursing', 'Grau en Infermeria']]],
  ['GRADO', SOCIAL, [['Grado en Derecho', 'Degree in Law', 'Grau en Dret']]],
  // Its plans are still to come.
  ['GRADO', ENGINEERING, []],
  [
    'POSGRADO',
    MASTER,
    [
      [
        'Máster en Biología de la conservación y gestión de espacios naturales protegidos',
        'Master in Conservation Biology and Management of Protected Natural Areas',
        "Màster en Biologia de la conservació i gestió d'espais naturals protegits",
      ],
      ['Máster en Acuicultura', 'Master in Aquaculture', 'Màster en Aqüicultura'],
    ],
  ],
  [
    'POSGRADO',
    OWN_DEGREE,
    [['Experto en Guía de la naturaleza', 'Expert in Nature Guiding', 'Expert en Guia de la natura']],
  ],
  // The app has no card for it, and its filters still find it.
  ['DOCTORADO', OWN_DEGREE, [['Doctorado en Ciencias', 'Doctorate in Sciences', 'Doctorat en Ciències']]],
];

const FACULTY = BUILDINGS.sciences.name;
const MARINE_CENTRE = text('Centro de Estudios Marinos', 'Centre for Marine Studies', "Centre d'Estudis Marins");
const LANGUAGES = text('Escuela de Idiomas', 'School of Languages', "Escola d'Idiomes");
const BIOLOGY_DEPARTMENT = text('Departamento de Biología', 'Department of Biology', 'Departament de Biologia');
const LANGUAGE_DEPARTMENT = text('Departamento de Filología', 'Department of Philology', 'Departament de Filologia');

const YEAR = text('Anual', 'Whole year', 'Anual');
const FIRST_TERM = text('Primer semestre', 'First semester', 'Primer semestre');
const SPANISH = text('Español', 'Spanish', 'Espanyol');
const ENGLISH = text('Inglés', 'English', 'Anglès');

/**
 * Hours come as one text, '16:00-18:00', and are cut at the hyphen. Without a building the slot
 * has no building id, and without names its list of teachers is empty, not absent.
 */
const slot = (
  dia_semana: string,
  hours: string,
  building?: keyof typeof BUILDINGS,
  aula?: string,
  ...names: string[]
): CatalogTimeSlot => {
  const [hora_inicio, hora_fin] = hours.split('-');
  return {
    ...{ dia_semana, hora_inicio, hora_fin, aula },
    identificador_edificio: building && BUILDINGS[building].id,
    teachers: names.map((nombre_profesor) => ({ nombre_profesor })),
  };
};

/**
 * Runs from 60 days before the current day to 70 after it, so the period is under way whenever the
 * module is loaded.
 */
const period = (timezones: CatalogTimeSlot[]) => ({
  fecha_inicio_periodo: day(-60).format('YYYY-MM-DD'),
  fecha_fin_periodo: day(70).format('YYYY-MM-DD'),
  timezones,
});

/**
 * What is passed in more is spread last and wins over the defaults: the laboratory group has 18
 * places, not 60.
 */
const group = (code: string, name: string, more: Partial<CatalogGroup>): CatalogGroup => ({
  identificador_grupo_actividad: code,
  nombre_grupo: name,
  modalidad: 'Presencial',
  idioma_imparticion: SPANISH,
  capacidad_grupo: 60,
  ...more,
});

const MORNINGS = text('Mañanas', 'Mornings', 'Matins');
const AFTERNOONS = text('Tardes', 'Afternoons', 'Tardes');

/**
 * Group 2 stands before group 1, so nobody can count on groups coming in order. One group is in
 * the afternoon and the other in the morning, which lets both shifts find a subject with these
 * lectures. The same object is shared by all the subjects that activitiesOf gives it to, so a
 * change made in place would show in each of them.
 */
const LECTURES: CatalogActivity = {
  nombre_actividad: text('Teoría', 'Lectures', 'Teoria'),
  groups: [
    group('2', AFTERNOONS, {
      idioma_imparticion: ENGLISH,
      periods: [period([slot('MARTES', '16:00-18:00', 'annex', 'A-12', 'Marina Soto')])],
    }),
    group('1', MORNINGS, {
      periods: [
        period([
          slot('LUNES', '09:00-11:00', 'sciences', '2.3', 'Elena Ríos Marín', 'Marina Soto'),
          slot('MIÉRCOLES', '09:00-10:00', 'sciences', '1.1', 'Elena Ríos Marín'),
        ]),
      ],
    }),
  ],
};

/** Every mix of what a group may lack. */
const SEVERAL_ACTIVITIES: CatalogActivity[] = [
  LECTURES,
  {
    nombre_actividad: text('Prácticas de laboratorio', 'Laboratory practice', 'Pràctiques de laboratori'),
    groups: [
      group('1', text('Planta baja', 'Ground floor', 'Planta baixa'), {
        capacidad_grupo: 18,
        periods: [period([slot('JUEVES', '12:00-14:00', 'laboratories', '4', 'Marina Soto')])],
      }),
      group('10', text('Acuario', 'Aquarium', 'Aquari'), {
        capacidad_grupo: 0,
        periods: [{ timezones: [slot('SÁBADO', '10:00-13:00', undefined, undefined, 'Marina Soto')] }],
      }),
    ],
  },
  {
    nombre_actividad: text('Salidas de campo', 'Field trips', 'Sortides de camp'),
    groups: [{ nombre_grupo: text('Delta del Lirio', 'Lirio delta', 'Delta del Lliri') }],
  },
];

/**
 * A subject as one plan offers it. The id must be unique in OFFER, while subject.code may repeat,
 * as that of Academic English does in every plan.
 */
interface Offered {
  id: string;
  subject: TaughtSubject;
  level: string;
  subtype: string;
  plan: string;
  course: number;
  department: string;
  centres: string[];
  activities: CatalogActivity[];
}

const namesOf = ([es, en, ca]: Row): TaughtSubject['names'] => ({ es, en, ca });

/** Every plan has it. */
const ACADEMIC_ENGLISH: TaughtSubject = {
  code: '10001',
  names: namesOf(['Inglés académico', 'Academic English', 'Anglès acadèmic']),
  credits: 3,
  kind: text('Optativa', 'Optional', 'Optativa'),
  years: [],
};

/**
 * The one activity here held online and on a Friday, so a search for 'Virtual' or 'VIERNES' finds
 * just Academic English.
 */
const ENGLISH_ONLINE: CatalogActivity[] = [
  {
    nombre_actividad: text('Clases', 'Classes', 'Classes'),
    groups: [
      group('1', text('En línea', 'Online', 'En línia'), {
        modalidad: 'Virtual',
        idioma_imparticion: ENGLISH,
        periods: [period([slot('VIERNES', '17:00-19:00', undefined, undefined, 'Clara Oliver')])],
      }),
    ],
  },
];

/**
 * Picks by code: one subject shows the full range of activities, one has none, and the others
 * share the lectures. The one with none can't be found by shift, day, modality or teacher, since
 * those look inside the activities.
 */
function activitiesOf(code: string): CatalogActivity[] {
  if (code === '26021') return SEVERAL_ACTIVITIES;
  return code === '26040/P' ? [] : [LECTURES];
}

/**
 * A plan other than biology offers Academic English alone, and a branch without plans adds
 * nothing. This runs while the module loads, so the constants it reads must be defined above it.
 */
const OFFER: Offered[] = PLANS.flatMap(([level, subtype, plans]) =>
  plans.flatMap((row) => {
    const plan = text(...row);
    // The plan's English name goes before the code, as in 'Degree in Biology/10001', because the
    // code alone would be the same in all plans.
    const english: Offered = {
      ...{ id: `${row[1]}/${ACADEMIC_ENGLISH.code}`, subject: ACADEMIC_ENGLISH, level, subtype, plan, course: 4 },
      ...{ department: LANGUAGE_DEPARTMENT, centres: [LANGUAGES], activities: ENGLISH_ONLINE },
    };
    if (row !== BIOLOGY) return [english];
    // Five subjects to a course, in the order of SUBJECTS: indexes 0 to 4 give course 1, and 5 to
    // 9 give course 2. Reordering that list moves subjects to another course.
    const biology = SUBJECTS.map(
      (subject, index): Offered => ({
        ...{ id: subject.code, subject, level, subtype, plan, course: 1 + Math.floor(index / 5) },
        department: BIOLOGY_DEPARTMENT,
        centres: subject.code === '26031' ? [FACULTY, MARINE_CENTRE] : [FACULTY],
        activities: activitiesOf(subject.code),
      }),
    );
    return [...biology, english];
  }),
);

/**
 * The code is part of the name, so a typed subject_name can match it as well.
 */
const nameOf = ({ subject: { names, code } }: Offered) => `${text(names.es, names.en, names.ca)} [${code}]`;

const describe = ({ subject: { names } }: Offered) =>
  text(
    `${names.es}: lo esencial, con ejemplos de los alrededores de Montealba. Cada tema empieza con una pregunta abierta, sigue con lecturas breves y termina con un caso que el grupo resuelve y presenta.`,
    `${names.en}: the essentials, with examples from around Montealba. Each topic begins with an open question, goes on with short readings and ends with a case that the group solves and presents.`,
    `${names.ca}: l'essencial, amb exemples dels voltants de Montealba. Cada tema comença amb una pregunta oberta, segueix amb lectures breus i acaba amb un cas que el grup resol i presenta.`,
  );

/**
 * The short form that the search returns and toDetail builds on. More than 6 credits make a
 * subject last the whole year; exactly 6 still fit the first semester. The placement goes without
 * a description.
 */
function toRecord(offered: Offered): CatalogSubject {
  const { id, subject, plan, centres } = offered;
  const isPlacement = subject.code === '26040/P';
  return {
    subjectId: id,
    nombre_asignatura: nameOf(offered),
    nombre_programa: plan,
    centers: centres,
    periodo_academico: subject.credits > 6 ? YEAR : FIRST_TERM,
    creditos: subject.credits,
    tipo_asignatura: subject.kind,
    descripcion_asignatura: isPlacement ? undefined : describe(offered),
  };
}

/**
 * The id of the record tells the entry in a plan, and identificador_asignatura the bare code; for
 * Academic English the two differ. Optional parts are spread from a condition, so when it fails
 * the key is absent altogether. The requirements are looked up in OFFER by id, which for biology
 * subjects equals the code, and take their plan from there.
 */
function toDetail(offered: Offered): CatalogSubjectDetail {
  const { code } = offered.subject;
  return {
    ...toRecord(offered),
    identificador_asignatura: code,
    activities: offered.activities,
    // One has no teaching plan yet.
    ...(code !== '26033' && { informe_plan_docente: teachingPlan(offered.subject) }),
    ...(code === '26021' && {
      requirements: OFFER.filter(({ id }) => id === '26011' || id === '26012').map(
        ({ subject: { names }, plan, id }) => ({
          nombre_prerrequisito: text(names.es, names.en, names.ca),
          code: id,
          plan_estudio: plan,
        }),
      ),
    }),
  };
}

/**
 * A Set keeps the first appearance of each value, so the options follow the order of the source
 * list.
 */
const distinct = <Item>(items: Item[]) => [...new Set(items)];
const groupsOf = ({ activities }: Offered) => activities.flatMap(({ groups }) => groups ?? []);
/**
 * Groups may lack periods and periods may lack slots, as the field trips do. Each gap becomes an
 * empty list, so such a group adds nothing to a search instead of making it fail.
 */
const slotsOf = (offered: Offered) =>
  groupsOf(offered).flatMap(({ periods }) => (periods ?? []).flatMap(({ timezones }) => timezones ?? []));

/**
 * Compares text, which works because hours have two digits: '12:00' comes before '14', while
 * '14:00' is longer than '14' and counts as afternoon. An hour such as '9:00' would land in the
 * afternoon. A slot without a start counts as morning.
 */
const shiftOf = ({ hora_inicio }: CatalogTimeSlot) => ((hora_inicio ?? '') < '14' ? 'Mañana' : 'Tarde');

/** What each key of a search looks at. A text that is typed needs only be part of it. */
const CRITERIA: Record<string, (offered: Offered) => unknown[]> = {
  study_level: ({ level }) => [level],
  // Branch and subtype share one field of PLANS, and the level decides which of them it is. For
  // the wrong level the value is false, which matches no name.
  study_branch: ({ level, subtype }) => [level === 'GRADO' && subtype],
  study_subtype: ({ level, subtype }) => [level !== 'GRADO' && subtype],
  study_plan: ({ plan }) => [plan],
  subject_course: ({ course }) => [course],
  // Numbers are turned into text before comparing, so '3' finds 3 credits and '3.0' doesn't.
  credits: ({ subject }) => [subject.credits],
  subject_type: ({ subject }) => [subject.kind],
  study_center: ({ centres }) => centres,
  department_name: ({ department }) => [department],
  course_modality: (offered) => groupsOf(offered).map(({ modalidad }) => modalidad),
  course_shift: (offered) => slotsOf(offered).map(shiftOf),
  week_day: (offered) => slotsOf(offered).map(({ dia_semana }) => dia_semana),
};
/**
 * Kept apart from CRITERIA because isFound compares these by part and without accents, and the
 * others by their exact value.
 */
const TYPED: typeof CRITERIA = {
  subject_name: (offered) => [nameOf(offered)],
  teacher_name: (offered) =>
    slotsOf(offered).flatMap(({ teachers }) => (teachers ?? []).map(({ nombre_profesor }) => nombre_profesor)),
};

/**
 * NFD splits a letter from its accent and the marks are then dropped, so 'Biología' becomes
 * 'biologia' and 'ç' becomes 'c'. Both sides of a comparison must go through here.
 */
const plain = (value: string) => value.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/**
 * An entry has to meet every key that the query fills in; empty ones are passed over and unknown
 * ones ignored. Values are read in the caller's language first, so a filter must be sent in the
 * same language as the search. Each key is judged on its own: Monday with 'Tarde' finds the
 * lectures, through a Monday morning and a Tuesday afternoon.
 */
function isFound(offered: Offered, query: Record<string, string>, language: Language) {
  const read = (values: unknown[]) => values.map((value) => inLanguage(String(value), language));
  return (
    Object.entries(CRITERIA).every(([key, valuesOf]) => {
      const wanted = query[key];
      if (!wanted) return true;
      const values = read(valuesOf(offered));
      // Days come as a list with commas and one match is enough: 'LUNES,VIERNES' finds a subject
      // taught on either.
      return key === 'week_day' ? wanted.split(',').some((one) => values.includes(one)) : values.includes(wanted);
    }) &&
    Object.entries(TYPED).every(([key, valuesOf]) => {
      const wanted = plain(query[key] ?? '');
      return !wanted || read(valuesOf(offered)).some((value) => plain(value).includes(wanted));
    })
  );
}

export const catalog: Area = ({ get }) => {
  get('/catalog/reportcatalog', () => {
    // Levels and types are derived from the data, and types that are missing are dropped.
    // Departments, centres, courses, modalities, shifts and days are written by hand and have to
    // be kept in step with OFFER.
    const filters: FilterReport = {
      study_levels: distinct(PLANS.map(([level]) => level)),
      subject_types: distinct(OFFER.map(({ subject }) => subject.kind).filter(Boolean)),
      department_names: [BIOLOGY_DEPARTMENT, LANGUAGE_DEPARTMENT],
      study_centers: [MARINE_CENTRE, LANGUAGES, FACULTY],
      subject_courses: [1, 2, 3, 4],
      course_modalities: ['Presencial', 'Virtual'],
      course_shifts: ['Mañana', 'Tarde'],
      week_days: ['VIERNES', 'LUNES', 'MARTES', 'MIÉRCOLES', 'JUEVES', 'SÁBADO'],
    };
    return { Item: { filters } };
  });

  get('/catalog/filtercatalog/:level', ({ params, query, language }) => {
    // A branch goes before a subtype. Both are compared with the same field, so one variable is
    // enough.
    const wanted = query.study_branch ?? query.study_subtype;
    const rows = PLANS.filter(([level]) => level === params.level);
    // Two steps in one route: without a choice it lists what lies below the level, and with one,
    // the plans under it. GRADO alone gives five branches; engineering then gives an empty list,
    // as does a level that doesn't exist.
    const names = wanted
      ? rows
          .filter(([, subtype]) => inLanguage(subtype, language) === wanted)
          .flatMap(([, , plans]) => plans.map((row) => text(...row)))
      : rows.map(([, subtype]) => subtype);
    // Pages count from 0. For the sciences, page 0 covers plans 0 to 7 and has more; page 1 starts
    // at 8, brings the last two and ends the list.
    const from = Number(query.page ?? 0) * OPTIONS_PAGE;
    return { Items: names.slice(from, from + OPTIONS_PAGE), hasMore: names.length > from + OPTIONS_PAGE };
  });

  get('/catalog/searchcatalog', ({ query, language }) => {
    // A fingerprint of the search: the values of all known keys, in a fixed order, so the order of
    // the query doesn't matter. A key added to either table becomes part of it by itself.
    const search = JSON.stringify([...Object.keys(CRITERIA), ...Object.keys(TYPED)].map((key) => query[key] ?? ''));
    // The caller sends the key back as JSON text, though it was handed out as an object. Without
    // one the search starts at 0.
    const key = query.start_key ? JSON.parse(query.start_key) : { search, last: 0 };
    // A position only makes sense in the list it was taken from; with other filters it would skip
    // or repeat subjects.
    if (key.search !== search) return refuse(400, { message: 'This key belongs to another search' });
    const found = OFFER.filter((offered) => isFound(offered, query, language));
    // The end of this page and the start of the next: 7, then 14. The eighteen entries of Academic
    // English would come as 7, 7 and 4.
    const last = key.last + SUBJECTS_PAGE;
    // LastEvaluatedKey is left out on the last page, also when that page is exactly full, so its
    // absence tells the caller to stop.
    return {
      Items: found.slice(key.last, last).map(toRecord),
      ...(found.length > last && { LastEvaluatedKey: { search, last } }),
    };
  });

  get('/catalog/subjectcatalog/:id', ({ params }) => {
    // Looks for the id of the entry and not the code: '10001' alone finds nothing, as Academic
    // English needs its plan in front.
    const found = OFFER.find(({ id }) => id === params.id);
    return found ? { Item: toDetail(found) } : refuse(400, { message: 'Unknown subject' });
  });
};
