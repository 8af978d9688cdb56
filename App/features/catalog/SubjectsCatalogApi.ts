import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

type Code = string | number;
type Text = string | null;

/** A level, a branch, a plan or a centre: the back end knows them by what people read. */
export interface CatalogOption {
  name: string;
}

export interface CatalogTimeSlot {
  /** Like "LUNES". */
  dia_semana?: Text;
  hora_inicio?: Text;
  hora_fin?: Text;
  aula?: Text;
  identificador_edificio?: Code | null;
  teachers?: { nombre_profesor?: Text }[] | null;
}

export interface CatalogPeriod {
  fecha_inicio_periodo?: Text;
  fecha_fin_periodo?: Text;
  timezones?: CatalogTimeSlot[] | null;
}

export interface CatalogGroup {
  /** What people know the group by. */
  identificador_grupo_actividad?: Code | null;
  nombre_grupo?: Text;
  modalidad?: Text;
  idioma_imparticion?: Text;
  capacidad_grupo?: Code | null;
  periods?: CatalogPeriod[] | null;
}

/** A way in which a subject is taught, like its lectures. */
export interface CatalogActivity {
  nombre_actividad?: Text;
  groups?: CatalogGroup[] | null;
}

export interface CatalogPrerequisite {
  nombre_prerrequisito?: Text;
  code?: Code | null;
  plan_estudio?: Text;
}

export interface CatalogSubject {
  subjectId?: Code | null;
  /** The name and, in square brackets, the code by which people know the subject. */
  nombre_asignatura?: Text;
  nombre_programa?: Text;
  centers?: string[] | null;
  periodo_academico?: Text;
  creditos?: Code | null;
  tipo_asignatura?: Text;
  descripcion_asignatura?: Text;
}

/** What only one subject that was asked for has. */
export interface CatalogSubjectDetail extends CatalogSubject {
  identificador_asignatura?: Code | null;
  /** What its teaching plan is asked for with. */
  informe_plan_docente?: unknown;
  activities?: CatalogActivity[] | null;
  requirements?: CatalogPrerequisite[] | null;
}

/** What the filters offer. */
export interface FilterReport {
  study_levels?: string[] | null;
  subject_types?: string[] | null;
  department_names?: string[] | null;
  study_centers?: string[] | null;
  subject_courses?: Code[] | null;
  course_modalities?: string[] | null;
  course_shifts?: string[] | null;
  week_days?: string[] | null;
}

/** Where a search goes on; the back end wants it back as it is. */
export type PagingKey = object;

export interface CatalogQuery {
  subject_name?: Text;
  study_level?: string;
  study_branch?: string;
  study_subtype?: string;
  study_plan?: string;
  subject_course?: Code;
  credits?: string;
  subject_type?: string;
  study_center?: string;
  department_name?: string;
  teacher_name?: string;
  course_modality?: string;
  course_shift?: string;
  week_day?: readonly string[];
}

const DEGREE = 'GRADO';

export const isDegree = (level?: CatalogOption): boolean => level?.name === DEGREE;

/** What lies below a degree is a branch of knowledge, and a subtype elsewhere. */
export const subtypeQuery = (level?: CatalogOption, subtype?: CatalogOption) =>
  isDegree(level) ? { study_branch: subtype?.name } : { study_subtype: subtype?.name };

export const SubjectsCatalogApi = {
  /** The subtypes of a level or, with one of them, its study plans. */
  getStudyLevels: (level: CatalogOption, page: number, subtype?: CatalogOption) =>
    API.get<{ Items?: string[] | null; hasMore?: boolean | null } | null>(
      `/catalog/filtercatalog/${encodeURIComponent(level.name)}`,
      { queryParams: { language: getCurrentLanguage(), page, ...subtypeQuery(level, subtype) } },
    ),

  getFiltersApi: () =>
    API.get<{ Item?: { filters?: FilterReport | null } | null } | null>('/catalog/reportcatalog', {
      queryParams: { language: getCurrentLanguage() },
    }),

  getSearchSubjectsApi: (query: CatalogQuery, startKey?: PagingKey) =>
    API.get<{ Items?: CatalogSubject[] | null; LastEvaluatedKey?: PagingKey | null } | null>('/catalog/searchcatalog', {
      queryParams: {
        ...query,
        start_key: startKey && JSON.stringify(startKey),
        language: getCurrentLanguage(),
      },
    }),

  getCatalogDetailApi: (subjectCode: Code) =>
    API.get<{ Item?: CatalogSubjectDetail | null } | null>(
      `/catalog/subjectcatalog/${encodeURIComponent(subjectCode)}`,
      { queryParams: { language: getCurrentLanguage() } },
    ),
};
