/*
 * Holds the sample data of the research services: project types, statuses, funding bodies,
 * researchers, projects and the kinds of calls. Small builders turn a code and its names in
 * several languages into records with the field names that the app expects, and `project` merges
 * such records into one flat object. Dates are given as days from today and worked out when the
 * module loads, so a process that runs for days keeps the dates of its start. isWithin compares
 * instants as strings, both limits included, and a missing date passes only if no limit is given.
 */
import { dayStart } from '../App/core/zoneDates';
import type {
  FinancialEntity,
  ProjectReference,
  ProjectStatus,
  ProjectType,
} from '../App/features/research/lookups/ConfigInvestigationApi';
import { day, TIME_ZONE, text } from './content';

/**
 * Takes over the parameters of `text`, so the builders accept exactly the names that it does, in
 * the same order: Spanish, English, Catalan.
 */
type Names = Parameters<typeof text>;

/** The instant at which a day so many days from today begins. */
export const researchDay = (fromToday: number) => dayStart(day(fromToday).format('YYYY-MM-DD'), TIME_ZONE);

/**
 * The code comes first and the remaining arguments are gathered as names, which are packed into a
 * single string field.
 */
const type = (codigo_tipo_proyecto: string, ...names: Names): ProjectType => ({
  codigo_tipo_proyecto,
  descripcion_tipo_proyecto: text(...names),
});
const NATIONAL = type('NAC', 'Proyecto nacional', 'National project', 'Projecte nacional');
const EUROPEAN = type('EUR', 'Proyecto europeo', 'European project', 'Projecte europeu');
const COMPANY = type('EMP', 'Proyecto con empresas', 'Project with companies', 'Projecte amb empreses');
/**
 * The complete list for lookups. Projects copy the fields of these records instead of pointing to
 * them, so a record changed later would not alter the projects.
 */
export const PROJECT_TYPES = [NATIONAL, EUROPEAN, COMPANY];

const status = (codigo_estado: string, ...names: Names): ProjectStatus => ({
  codigo_estado,
  descripcion_estado: text(...names),
});
const OPEN = status('ABI', 'Abierto', 'Open', 'Obert');
const CLOSED = status('CER', 'Cerrado', 'Closed', 'Tancat');
const HISTORIC = status('HIS', 'Histórico', 'Historic', 'Històric');
/** The app knows no colour for it. */
const PAUSED = status('SUS', 'Suspendido', 'Paused', 'Suspès');
/**
 * A status used by a project belongs in this list too, or a filter built from it could not offer
 * that status.
 */
export const PROJECT_STATUSES = [OPEN, CLOSED, HISTORIC, PAUSED];

const entity = (codigo_entidadfinanciadora: string, ...names: Names): FinancialEntity => ({
  codigo_entidadfinanciadora,
  nombre_entidadfinanciadora: text(...names),
});
const SEA_FUND = entity('F1', 'Fondo Azul del Mar', 'Blue Sea Fund', 'Fons Blau del Mar');
const VALLEY = entity('F2', 'Consejo del Valle Alto', 'Upper Valley Council', 'Consell de la Vall Alta');
const UNION = entity('F3', 'Alianza Europea de Mares', 'European Alliance of Seas', 'Aliança Europea de Mars');
const LABORATORY = entity('F4', 'Laboratorios Rocaverde', 'Rocaverde Laboratories', 'Laboratoris Rocaverde');
const PARK = entity('F5', 'Parque de las Siete Fuentes', 'Seven Springs Park', 'Parc de les Set Fonts');
const BREWERY = entity('F6', 'Cervezas El Farolillo', 'El Farolillo Brewery', 'Cerveses El Farolillo');
/**
 * The order here is that of the codes, F1 to F6, not of the names.
 */
export const FINANCIAL_ENTITIES = [SEA_FUND, VALLEY, UNION, LABORATORY, PARK, BREWERY];

/** Who does research at the university. */
export const RESEARCHERS = {
  nuria: { name: 'Núria Bosch Mir', email: 'nuria.bosch@montealba.example', phone: '000 000 009' },
  hugo: { name: 'Hugo Leal Mora', email: 'hugo.leal@montealba.example', phone: '000 000 010' },
  marina: { name: 'Marina Soto Quintanilla', email: 'marina.soto@montealba.example', phone: '000 000 020' },
  ivan: { name: 'Iván Prats Coll', email: 'ivan.prats@montealba.example', phone: '000 000 049' },
};

/**
 * Status, type and funding body lie flat in the project instead of being nested. This works
 * because their field names differ; a shared name would be overwritten by the later record when
 * `project` merges them.
 */
export interface Project extends ProjectReference, ProjectStatus, ProjectType, FinancialEntity {
  codigo_proyecto: string;
  nombre_proyecto: string;
  /** "N": the project has none. */
  tienecontratosbecas?: string;
  /**
   * These follow the same rule as the field above. The projects below either set them to "N" or
   * leave them out.
   */
  tienehitos?: string;
  tienesituacioneconomica?: string;
  tieneregistrohorario?: string;
}

/**
 * Builds a project in three layers, each winning over the one before: values derived from the
 * code, then the fields of status, type and funding body, then `more`. P06 would get "MON-P06" as
 * its internal reference, but `more` empties it, adds `referencia_interna` and sets the external
 * one to null. The dates are days from today: [-400, 330] began 400 days ago and ends in 330.
 * Without a second number, as in P07, the end is null; the test is for undefined, so that 0 still
 * means today.
 */
const project = (
  codigo_proyecto: string,
  names: Names,
  about: [ProjectStatus, ProjectType, FinancialEntity],
  [from, to]: [from: number, to?: number],
  more?: Partial<Project>,
): Project => ({
  codigo_proyecto,
  nombre_proyecto: text(...names),
  ref_interna: `MON-${codigo_proyecto}`,
  ref_externa: `EXT/${codigo_proyecto}/B`,
  fecha_inicio: researchDay(from),
  fecha_fin: to === undefined ? null : researchDay(to),
  ...Object.assign({}, ...about),
  ...more,
});

/** The projects in which Núria and Hugo take part: every research service tells of these. */
export const PROJECTS = [
  project(
    'P01',
    ['Praderas de posidonia', 'Posidonia meadows', 'Praderies de posidònia'],
    [OPEN, NATIONAL, SEA_FUND],
    [-400, 330],
  ),
  project(
    'P02',
    ['Levaduras de montaña', 'Mountain yeasts', 'Llevats de muntanya'],
    [OPEN, COMPANY, BREWERY],
    [-200, 160],
  ),
  project(
    'P03',
    [
      'Efecto del ruido de los barcos en las rutas migratorias de las tortugas marinas del Mediterráneo occidental',
      'Effect of ship noise on the migration routes of sea turtles in the western Mediterranean',
      'Efecte del soroll dels vaixells en les rutes migratòries de les tortugues marines de la Mediterrània occidental',
    ],
    [OPEN, EUROPEAN, UNION],
    [-120, 900],
  ),
  project(
    'P04',
    ['Aves de las Siete Fuentes', 'Birds of the Seven Springs', 'Ocells de les Set Fonts'],
    [CLOSED, NATIONAL, PARK],
    [-1200, -100],
    { tienehitos: 'N' },
  ),
  project(
    'P05',
    ['Suelos del valle alto', 'Soils of the upper valley', 'Sòls de la vall alta'],
    [HISTORIC, NATIONAL, VALLEY],
    [-2600, -1500],
    { tienecontratosbecas: 'N', tienehitos: 'N', tienesituacioneconomica: 'N', tieneregistrohorario: 'N' },
  ),
  project(
    'P06',
    ['Sensores para boyas', 'Sensors for buoys', 'Sensors per a boies'],
    [PAUSED, COMPANY, LABORATORY],
    [-300, 60],
    { ref_interna: '', referencia_interna: 'MON-2-P06', ref_externa: null },
  ),
  // It ends when its money does.
  project(
    'P07',
    ['Medusas y corrientes', 'Jellyfish and currents', 'Meduses i corrents'],
    [OPEN, EUROPEAN, UNION],
    [-30],
  ),
  project(
    'P08',
    ['Agua limpia en el puerto', 'Clean water in the harbour', 'Aigua neta al port'],
    [OPEN, COMPANY, LABORATORY],
    [-90, 275],
  ),
  project(
    'P09',
    ['Semillas antiguas', 'Ancient seeds', 'Llavors antigues'],
    [CLOSED, NATIONAL, VALLEY],
    [-1500, -400],
    { tienesituacioneconomica: 'N' },
  ),
  project(
    'P10',
    ['Hongos del alcornocal', 'Fungi of the cork oak wood', 'Fongs de la sureda'],
    [CLOSED, NATIONAL, PARK],
    [-1100, -20],
  ),
  project(
    'P11',
    ['Fermentación con menos agua', 'Fermentation with less water', 'Fermentació amb menys aigua'],
    [HISTORIC, COMPANY, BREWERY],
    [-2200, -1700],
  ),
  project(
    'P12',
    ['Corales de agua fría', 'Cold-water corals', "Coralls d'aigua freda"],
    [OPEN, EUROPEAN, SEA_FUND],
    [-10, 1085],
  ),
  project(
    'P13',
    ['Clima de los últimos mil años', 'Climate of the last thousand years', 'Clima dels últims mil anys'],
    [HISTORIC, EUROPEAN, UNION],
    [-3000, -1900],
  ),
];

/**
 * The same pattern as the builders above, with the field names that belong to calls.
 */
const called = (codigo_tipoconv: string, ...names: Names) => ({
  codigo_tipoconv,
  descripcion_tipoconv: text(...names),
});
const AID = called('AYU', 'Ayudas a proyectos', 'Project grants', 'Ajuts a projectes');
const CONTRACT = called('CON', 'Contratos de investigación', 'Research contracts', 'Contractes de recerca');
const STAY = called('EST', 'Estancias en el extranjero', 'Stays abroad', "Estades a l'estranger");
const PRIZE = called('PRE', 'Premios', 'Awards', 'Premis');
/**
 * Keyed by name instead of listed, so that other modules can pick one type directly; Object.values
 * gives the list in this order.
 */
export const CALL_TYPES = { AID, CONTRACT, STAY, PRIZE };

/**
 * Status codes of calls are strings, although they look like numbers, so a strict comparison with
 * a number fails.
 */
const callStatus = (codigo_estadoconv: string, ...names: Names) => ({
  codigo_estadoconv,
  descripcion_estadoconv: text(...names),
});
export const CALL_STATUSES = {
  OPEN: callStatus('1', 'Abierta', 'Open', 'Oberta'),
  PUBLISHED: callStatus('2', 'Publicada', 'Published', 'Publicada'),
  /** The app knows no colour for it. */
  IN_REVIEW: callStatus('3', 'En evaluación', 'In review', 'En avaluació'),
  CLOSED: callStatus('4', 'CERRADA', 'CLOSED', 'TANCADA'),
};

/** Whether an instant lies between two others, as far as they are given. */
export const isWithin = (date: string | null | undefined, from?: string, to?: string) =>
  (!from && !to) || (!!date && (!from || date >= from) && (!to || date <= to));
