import { t } from '../../../core/i18n/Translator';
import type { PersonRecord } from '../../../ui/cards/StudentCard';

type Code = string | number;

/** The `query` of a list of subjects in the order of their names. */
export const BY_SUBJECT_NAME = '{"$orderby":{"nombre_asignatura":"ASC"}}';

export interface GroupTeacher {
  nombre?: string | null;
  primer_apellido?: string | null;
  segundo_apellido?: string | null;
  /** The full name, which the app puts together. */
  nombre_profesor?: string;
  email?: string | null;
  telefono?: string | null;
  /** The address of a page about the person. */
  informacion_complementaria?: string | null;
  /** The person's photo is kept under it. */
  idg_riu?: string | number | null;
}

export interface GroupStudent extends PersonRecord {
  /** "S": was there. */
  asistencia_alumno?: string | null;
  /** 0 to 100. */
  porcentaje_asistencia?: number | string | null;
  numero_faltas?: number | string | null;
}

/** A group of a subject: one activity, like its lectures, for some of its students. */
export interface SubjectGroup {
  /** Names the group in every call about it; `identificador_grupo` is what people know it by. */
  codigo_grupo?: Code | null;
  identificador_grupo?: Code | null;
  nombre_grupo?: string | null;
  /** Names the activity in the calls about the group. */
  codigo_actividad?: Code | null;
  nombre_actividad?: string | null;
  descripcion_actividad?: string | null;
  /** "N": it has no timetable. */
  tiene_horario?: string | null;
  numero_alumnos?: number | null;
  /** The same in the list of a teacher's students. */
  numero_alumnos_grupo?: Code | null;
  alumnos?: GroupStudent[] | null;
  /** The group's course, and the virtual campus that has it. */
  identificador_curso?: Code | null;
  plataforma?: Code | null;
  /** The address of that course, which the app looks up, as it does the teachers. */
  url_course?: string | null;
  teachers?: GroupTeacher[] | null;
}

export interface AcademicSubject {
  /** Names the subject in every call about it; `identificador_asignatura` is the short code that people read. */
  codigo_asignatura: Code;
  nombre_asignatura?: string | null;
  /** The name in some answers. */
  ass_nomid?: string | null;
  identificador_asignatura?: Code | null;
  creditos?: number | null;
  tipo_asignatura?: string | null;
  /** Only for its teachers. */
  numero_alumnos?: number | null;
  group?: string | null;
  /** Only when one subject was asked for. */
  grupos?: SubjectGroup[] | null;
  /** What its teaching plan is asked for with. */
  informe_pda?: unknown;
}

/** The figures of a subject, and of its groups. */
export const SUBJECT_NUMBERS: readonly (keyof AcademicSubject)[] = ['creditos', 'numero_alumnos'];

/** "Group 2 - Mornings", as far as both are known. */
export function describeGroup({
  identificador_grupo: code,
  nombre_grupo,
}: Pick<SubjectGroup, 'identificador_grupo' | 'nombre_grupo'>): string {
  return [code && `${t('group_subjects_tag')}${code}`, nombre_grupo].filter(Boolean).join(' - ');
}
