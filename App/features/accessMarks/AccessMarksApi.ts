import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';

type Code = string | number;
type Mark = string | number | null;

/** The kinds of exam whose results look different from those of the others. */
export const AccessExamTypes = { G45: 'G45', G25: 'G25', G40: 'G40', EVAU: 'GRA' } as const;

/** An entrance exam that the person has sat. */
export interface AccessExam {
  codigo_prueba?: string | null;
  periodo_academico?: Code | null;
  codigo_convocatoria?: Code | null;
  /** What people know it by, which the app puts together. */
  name?: string;
}

export interface AccessSubjectMark {
  materia?: string | null;
  calificacion_inicial?: Mark;
  calificacion_verificada?: Mark;
  calificacion_revisiones?: Mark;
  calificacion_2revision?: Mark;
  calificacion_final?: Mark;
}

/** The results of an exam, or of one programme of it. */
export interface AccessSummary {
  nota_final?: Mark;
  nota_bachillerato?: Mark;
  nota_prueba?: Mark;
  especialidades?: { especialidad?: string | null; calificacion_especialidad?: Mark }[] | null;
}

export interface AccessProgram extends AccessSummary {
  codigo_programa?: Code | null;
  nombre_programa?: string | null;
  materias?: AccessSubjectMark[] | null;
}

export interface AccessExamResult extends AccessSummary {
  /** "S": the results are withheld until the receipts are paid. */
  recibos_pendientes?: string | null;
  fases?: { fase?: string | null; materias?: AccessSubjectMark[] | null }[] | null;
  programas?: AccessProgram[] | null;
}

export const AccessMarksApi = {
  getAccessMarkTypes: () =>
    API.get<PagedResponse<AccessExam>>('/ac/access/entranceexams', { queryParams: { language: getCurrentLanguage() } }),

  getAccessMarks: (
    exam_code: AccessExam['codigo_prueba'],
    academic_period: AccessExam['periodo_academico'],
    call_code: AccessExam['codigo_convocatoria'],
  ) =>
    API.get<PagedResponse<{ prueba?: AccessExamResult | null }>>('/ac/access/resultexams', {
      queryParams: { exam_code, academic_period, call_code, language: getCurrentLanguage() },
    }),
};
