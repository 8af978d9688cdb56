import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';

type Text = string | null | undefined;
type Code = string | number | null | undefined;

/** What has become of a survey. */
export const TeachingEvaluationStatuses = {
  pending: 'PENDIENTE',
  completed: 'COMPLETADA',
  timedOut: 'CADUCADA',
} as const;

/** The survey about one teacher of a subject's group. */
export interface EvaluationGroup {
  nombre_actividad?: Text;
  identificador_grupo_actividad?: Code;
  nombre_grupo?: Text;
  nombre_profesor?: Text;
  /** From when until when it is open, joined by " - ". */
  fecha_evaluacion?: Text;
  link_survey?: Text;
  /** One of `TeachingEvaluationStatuses`. */
  estado_encuesta?: Text;
}

export interface EvaluationSubject {
  identificador_asignatura?: Code;
  nombre_asignatura?: Text;
  grupos?: EvaluationGroup[] | null;
}

export const TeachingEvaluationApi = {
  /** Only the first item counts. */
  getTeachingEvaluation: () =>
    API.get<PagedResponse<{ evaluaciones?: EvaluationSubject[] | null }>>('/ac/evaluations/teacherevaluation', {
      queryParams: { language: getCurrentLanguage() },
    }),
};
