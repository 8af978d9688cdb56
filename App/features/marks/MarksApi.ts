import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PeriodRecord, StudyPlan } from '../shared/academic/AcademicApi';
import type { CreditsSummary } from '../shared/academic/AcademicListHeader';
import type { PagedResponse } from '../shared/answerWith';

type PlanCode = StudyPlan['codigo_programa'];

/** A part of an exam call that has a mark of its own. */
export interface PartialMark {
  nombre_parcial?: string | null;
  calificacion_parcial?: string | number | null;
}

/** A teaching survey that has to be answered before the mark is shown. */
export interface Survey {
  nombre_profesor?: string | null;
  url_evaluacion?: string | null;
}

/** Yes and no are "S" and "N". */
export interface ExamCall {
  nombre_convocatoria?: string | null;
  calificacion_numerica?: string | number | null;
  /** The mark in words. */
  descripcion_calificacion?: string | null;
  /** "IN": incompatible. */
  codigo_calificacion?: string | null;
  /** "S": it won't change any more. */
  calificacion_definitiva?: string | null;
  incompatible_sn?: string | null;
  permite_revision?: string | null;
  /** The back end's own spelling. */
  solictada_revision?: string | null;
  fecha_hora_revision?: string | null;
  lugar_revision?: string | null;
  observacion?: string | null;
  /** Names the call in a request for a review. */
  codigo_linea_acta?: string | number | null;
  parciales?: PartialMark[] | null;
  evaluaciones?: Survey[] | null;
}

export interface SubjectMarks {
  nombre_asignatura?: string | null;
  identificador_asignatura?: string | number | null;
  creditos?: string | number | null;
  tipo_asignatura?: string | null;
  /** The last one is the current one. */
  convocatorias?: ExamCall[] | null;
}

/** One page of the marks of a study plan in a period. */
export interface PeriodMarks {
  asignaturas?: SubjectMarks[] | null;
  resumen_creditos?: CreditsSummary | null;
}

const CREDITS: readonly (keyof CreditsSummary)[] = ['creditos_conseguidos', 'creditos_requeridos'];

export const MarksApi = {
  getMarksPeriodsApi: (program_code: PlanCode) =>
    API.get<PagedResponse<PeriodRecord>>('/ac/grades/academicperiodsproceedings', {
      queryParams: { program_code, language: getCurrentLanguage() },
    }),

  /** Only the first item of a page counts. */
  getMarksApi: (program_code: PlanCode, academic_period: string, page = 0) =>
    API.get<PagedResponse<PeriodMarks>>('/ac/grades/qualifiedsubjects', {
      queryParams: { program_code, academic_period, language: getCurrentLanguage(), page },
      numbers: CREDITS,
    }),

  requestRevision: (user_name: string | null, record_line_code: ExamCall['codigo_linea_acta']) =>
    API.put<{ mensaje?: string | null } | null>('/ac1/exams/examreview', {
      queryParams: {
        user_name,
        language: getCurrentLanguage(),
        user_ip: '0.0.0.0',
        record_line_code,
        send_review: 'S',
      },
    }),
};
