import type { GroupRouteParams } from '../../../core/routes';
import { inZone, type ZoneName } from '../../../core/zoneDates';
import { joinTexts } from '../event/eventDates';

type Code = string | number;

/** What a slot of the timetable and an exam have in common. */
interface AgendaEntry {
  /** Names the subject in every call about it; `identificador_asignatura` is the short code that people read. */
  codigo_asignatura?: Code | null;
  identificador_asignatura?: Code | null;
  /** Names the group in every call about it; `identificador_grupo` is what people know it by. */
  codigo_grupo?: Code | null;
  identificador_grupo?: Code | null;
  nombre_grupo?: string | null;
  descripcion_grupo?: string | null;
  codigo_actividad?: Code | null;
  nombre_actividad?: string | null;
  periodo_academico?: Code | null;
  profesores?: { nombre_profesor?: string | null }[] | null;
}

/** A slot of the timetable. */
export interface AgendaEvent extends AgendaEntry {
  inicio?: string | null;
  fin?: string | null;
  /** "PRF": the signed-in person teaches it. */
  tipo_franja?: string | null;
  nombre_asignatura?: string | null;
  nombre_lugar?: string | null;
  identificador_edificio?: Code | null;
}

interface ExamRoom {
  identificador_edificio?: Code | null;
  descripcion_campus?: string | null;
  descripcion_edificio?: string | null;
  descripcion_aula?: string | null;
}

export interface ExamEntry extends AgendaEntry {
  /** "2025-06-12 10:00", on the clocks of the person's zone. */
  fecha_completa_examen?: string | null;
  descripcion_asignatura?: string | null;
  codigo_convocatoria?: Code | null;
  descripcion_convocatoria?: string | null;
  aulas?: ExamRoom[] | null;
  /** "S" when students, or teachers, are to see it. */
  visible_alumno?: string | null;
  visible_profesor?: string | null;
}

/** Whether the signed-in person teaches the slot. */
export const isTaught = ({ tipo_franja }: AgendaEvent): boolean => tipo_franja === 'PRF';

/** "09:00 - 10:30", as the clocks of the person's zone show it. */
export const describeHours = ({ inicio, fin }: AgendaEvent, zone: ZoneName): string =>
  joinTexts(' - ', ...[inicio, fin].map((date) => inZone(date, zone)?.format('HH:mm')));

/** What the students and the roll call of the slot's group are opened with. */
export const toGroupRouteParams = ({
  periodo_academico,
  codigo_asignatura,
  codigo_grupo,
  codigo_actividad,
}: AgendaEvent): GroupRouteParams => ({
  periodId: periodo_academico ? String(periodo_academico) : undefined,
  subjectCode: codigo_asignatura ?? undefined,
  groupCode: codigo_grupo,
  activityCode: codigo_actividad,
});
