/*
 * Expands a small table of study plans into class groups once, when the module loads, and answers
 * the occupancy requests from that fixed list. A request narrows the groups by period first, then
 * by percentage, and the detailed one also by centre, kind of study, plan and subject. Nothing is
 * written after loading, so the calls may come in any order and the same query gets the same
 * groups as long as the academic year stays the same.
 */
import type {
  Centre,
  OccupancyGroup,
  OccupancySummary,
  StudySubtype,
} from '../../App/features/occupancy/GroupOccupancyApi';
import type { StudyPlan } from '../../App/features/shared/academic/AcademicApi';
import type { Area } from '../area';
import { text } from '../content';
import { isSought, lookup, pageOf } from '../requests';
import { academicYear, BIOLOGY, CHEMISTRY, SEA_SCIENCES } from './academic';
import { BUILDINGS } from './places';
import { SUBJECTS, type TaughtSubject } from './subjects';

const SCIENCES: Centre = { codigo_centro: '10', nombre_centro: BUILDINGS.sciences.name };
const ENGINEERING: Centre = {
  codigo_centro: '20',
  nombre_centro: text('Escuela de Ingeniería', 'School of Engineering', "Escola d'Enginyeria"),
};

const DEGREE: StudySubtype = {
  codigo_subtipoestudio: 'G',
  descripcion_subtipoestudio: text('Grado', 'Degree', 'Grau'),
};
const MASTER: StudySubtype = {
  codigo_subtipoestudio: 'M',
  descripcion_subtipoestudio: text('Máster universitario', "University master's degree", 'Màster universitari'),
};

interface Taught {
  plan: StudyPlan;
  subtype: StudySubtype;
  centres: Centre[];
  /**
   * The position of a subject gives its number in the group identifiers, so reordering these
   * renumbers the groups.
   */
  subjects: TaughtSubject['names'][];
}

/**
 * Keeps the three languages apart, in the shape that SUBJECTS has too; they are joined with text()
 * only when GROUPS is built.
 */
const names = (es: string, en: string, ca: string) => ({ es, en, ca });

const engineering = (codigo_programa: string, ...name: Parameters<typeof text>): StudyPlan => ({
  codigo_programa,
  nombre_programa: text(...name),
});

const MATHEMATICS = names('Cálculo', 'Calculus', 'Càlcul');
const PROJECTS = names(
  'Gestión de proyectos y dirección de equipos en organizaciones tecnológicas',
  'Project management and team leadership in technology organisations',
  "Gestió de projectes i direcció d'equips en organitzacions tecnològiques",
);

/** More than a page of plans, one of which two centres share. */
const TAUGHT: Taught[] = [
  { plan: BIOLOGY, subtype: DEGREE, centres: [SCIENCES], subjects: SUBJECTS.map((subject) => subject.names) },
  { plan: CHEMISTRY, subtype: DEGREE, centres: [SCIENCES], subjects: [MATHEMATICS] },
  { plan: SEA_SCIENCES, subtype: MASTER, centres: [SCIENCES], subjects: [] },
  {
    plan: engineering(
      '601',
      'Grado en Ingeniería Civil',
      "Bachelor's Degree in Civil Engineering",
      'Grau en Enginyeria Civil',
    ),
    subtype: DEGREE,
    centres: [ENGINEERING],
    subjects: [MATHEMATICS, names('Topografía', 'Surveying', 'Topografia'), names('Puentes', 'Bridges', 'Ponts')],
  },
  {
    plan: engineering('602', 'Grado en Informática', "Bachelor's Degree in Computer Science", 'Grau en Informàtica'),
    subtype: DEGREE,
    centres: [ENGINEERING],
    subjects: [MATHEMATICS, names('Algoritmos', 'Algorithms', 'Algorismes'), PROJECTS],
  },
  {
    plan: engineering('603', 'Máster en Energía', "Master's Degree in Energy", 'Màster en Energia'),
    subtype: MASTER,
    centres: [ENGINEERING],
    subjects: [names('Energía eólica', 'Wind energy', 'Energia eòlica'), PROJECTS],
  },
  {
    plan: engineering(
      '604',
      'Máster en Ciencia de Datos',
      "Master's Degree in Data Science",
      'Màster en Ciència de Dades',
    ),
    subtype: MASTER,
    centres: [SCIENCES, ENGINEERING],
    subjects: [names('Estadística', 'Statistics', 'Estadística')],
  },
];

/**
 * Each subject gets one group per entry here, and the position plus one becomes the group's
 * number.
 */
const GROUP_NAMES = [text('Mañanas', 'Mornings', 'Matins'), text('Tardes', 'Afternoons', 'Tardes')];
/** Students and places. One group has neither. */
const OCCUPATIONS: ([number, number] | undefined)[] = [
  [60, 60],
  [27, 60],
  [99, 100],
  [52, 40],
  [48, 60],
  [0, 20],
  undefined,
  [57, 60],
  [36, 60],
  [3, 60],
  [34, 40],
];

interface Group extends OccupancyGroup {
  /**
   * The row of TAUGHT that the group came from. The filters read centre, kind of study and plan
   * from it, and it is taken off before a group is sent.
   */
  of: Taught;
}

/**
 * Plan, then subject, then morning and afternoon: the first subject of plan 601 gives two groups
 * that share the identifier 60101. The fourth subject of a plan gets null as group number, so its
 * two groups differ by name alone.
 */
const GROUPS: Group[] = TAUGHT.flatMap((of) =>
  of.subjects.flatMap(({ es, en, ca }, subject) =>
    GROUP_NAMES.map((name, group) => ({
      of,
      nombre_asignatura: text(es, en, ca),
      identificador_asignatura: `${of.plan.codigo_programa}${String(subject + 1).padStart(2, '0')}`,
      // Some groups have a name alone.
      identificador_grupo: subject % 5 === 3 ? null : group + 1,
      nombre_grupo: name,
    })),
  ),
).map((group, index) => {
  // The eleven occupations repeat over the whole list, not per plan. Adding a subject in the
  // middle therefore shifts the numbers of all later groups.
  const places = OCCUPATIONS[index % OCCUPATIONS.length];
  // The groups at positions 6, 17, 28 and so on leave here without the three occupancy fields,
  // which is what inRange tests for.
  if (!places) return group;
  const [matriculados, capacidad] = places;
  // Not capped at 100: 52 students in 40 places give 130, while 99 in 100 stay at 99 and don't
  // count as full. Capacity must not be 0, as it divides.
  return { ...group, matriculados, capacidad, porcentaje: Math.round((100 * matriculados) / capacidad) };
});

/** A year ago there were fewer groups, and none before. */
const groupsIn = (period?: string) => {
  // Only the exact period of two years back is empty. Any period that isn't recognised, or none at
  // all, gets the full list below.
  if (period === academicYear(-2)) return [];
  return period === academicYear(-1) ? GROUPS.filter((_group, index) => index % 3 === 0) : GROUPS;
};

/** Groups without students and places are found among all groups alone. */
const inRange = (groups: Group[], min: number, max: number) =>
  groups.filter(({ porcentaje }) =>
    // Whoever asks for the full ones wants those beyond it too.
    typeof porcentaje === 'number' ? porcentaje >= min && (max === 100 || porcentaje <= max) : max - min === 100,
  );

/**
 * No choice, or an empty one, matches everything. Otherwise the comparison is strict, so a code
 * has to be a text as in the query.
 */
const isOf = (chosen: string | undefined, code: unknown) => !chosen || chosen === code;

/**
 * One matching centre is enough: plan 604 is found under both 10 and 20.
 */
const isTaughtAt = ({ centres }: Taught, centre?: string) =>
  centres.some(({ codigo_centro }) => isOf(centre, codigo_centro));

export const occupancy: Area = ({ get }) => {
  get('/ac/planning/occupationsacademicperiods', () => ({
    items: [-2, 0, -1].map((year) => ({ periodo_academico: academicYear(year) })),
  }));
  get('/ac/planning/groupoccupationssummary', ({ query }): OccupancySummary => {
    const groups = groupsIn(query.academic_period);
    // The ranges overlap, so a group at 130 percent counts in the first two numbers. Groups
    // without a percentage are in none of the three, since no range here spans 100 points.
    return {
      ocupacion100: inRange(groups, 100, 100).length,
      ocupacion90: inRange(groups, 90, 100).length,
      ocupacion10: inRange(groups, 0, 10).length,
    };
  });
  get(
    '/ac/planning/occupationssubtypesstudies',
    lookup('', [DEGREE, MASTER], ({ descripcion_subtipoestudio }) => descripcion_subtipoestudio),
  );
  get(
    '/ac/programs/accessiblecenters',
    lookup('', [SCIENCES, ENGINEERING], ({ nombre_centro }) => nombre_centro),
  );
  get('/ac/programs/accessibleprogram', (call) => {
    const { center_code, study_subtype_code } = call.query;
    const found = TAUGHT.filter(
      (taught) => isTaughtAt(taught, center_code) && isOf(study_subtype_code, taught.subtype.codigo_subtipoestudio),
    );
    // The list depends on the query, so the lookup is made anew for this call and run at once. The
    // two lookups above have constant lists and are registered as they are.
    return lookup(
      '',
      found.map(({ plan }) => plan),
      ({ nombre_programa }) => nombre_programa,
    )(call);
  });
  get('/ac/planning/groupoccupations', ({ query, language }) => {
    // Both limits are needed: a missing one becomes NaN, every comparison with it fails and the
    // list is empty. From 0 to 100 brings all groups, also those without a percentage.
    const groups = inRange(groupsIn(query.academic_period), Number(query.min_percent), Number(query.max_percent));
    const found = groups.filter(
      ({ of, nombre_asignatura }) =>
        isTaughtAt(of, query.center_code) &&
        isOf(query.subtype_study_code, of.subtype.codigo_subtipoestudio) &&
        isOf(query.program_code, of.plan.codigo_programa) &&
        isSought(nombre_asignatura, query.subject, language),
    );
    // Paging comes last, so that pages are cut from the matches and not from all groups.
    return pageOf(
      found.map(({ of: _of, ...group }) => group),
      query.page,
    );
  });
};
