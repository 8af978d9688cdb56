/*
 * Describes the courses, editions and requests that the training service exchanges, and gathers
 * the calls to it. The reading calls go through one helper that adds the current language, and
 * they answer in pages, even where a single course is sought. Asking for a place is the one call
 * that writes.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';
import type { DownloadItem } from '../shared/downloads/DownloadsApi';

/**
 * Nearly every field of an answer may be missing or null, so readers have to check before use.
 */
type Text = string | null | undefined;
/**
 * Codes arrive as numbers or as text. Compare them with care: 12 and "12" are different under
 * strict equality.
 */
type Code = string | number | null | undefined;

/** What the back end makes a programme with; `informe` names the report. */
interface ProgrammeParameters {
  informe?: Text;
}

/**
 * Both the edition and the course can carry programme parameters.
 */
export interface TrainingEdition {
  clave_edicion?: Code;
  nombre?: Code;
  fecha_inicio?: Text;
  fecha_fin?: Text;
  programa_parametros?: ProgrammeParameters | null;
}

/** What one office has decided about a request. */
export interface TrainingProcessingStep {
  estado_tramitacion?: Text;
  nombre_tramitador?: Text;
  observaciones?: Text;
}

export interface TrainingItem {
  clave_formacion?: Code;
  /** Of a request. */
  clave_solicitud?: Code;
  titulo_formacion?: Text;
  observaciones?: Text;
  tipo_formacion?: Text;
  subplan_formacion?: Text;
  destinatario?: Text;
  fecha_inicio?: Text;
  fecha_fin?: Text;
  limite_solicitud?: Text;
  numero_horas?: Code;
  modalidad_formacion?: Text;
  externo?: Text;
  oficial_sn?: Text;
  estado_solicitud?: Text;
  nombre_edicion?: Code;
  prioridad?: Code;
  programa_parametros?: ProgrammeParameters | null;
  /** The certificate of a completed course. */
  diploma_parametros?: (DownloadItem & { informe?: Text }) | null;
  ediciones?: TrainingEdition[] | null;
  /** "N": nobody can ask for a place. */
  solicitable?: Text;
  tramitadores?: TrainingProcessingStep[] | null;
}

/** A place on one edition of a course. */
export interface TrainingRequest {
  /**
   * The course and the edition are both named, because a place is asked for on an edition and not
   * on the course alone.
   */
  clave_formacion: Code;
  clave_edicion: Code;
  motivo?: string;
  /** From 1 to 5. */
  prioridad: number;
}

type Page = PagedResponse<TrainingItem>;

/**
 * The language is read at each call, so a change of language counts from the next request on. The
 * caller's parameters are spread last and would win over a language of the same name.
 */
const get = <Data>(path: string, queryParams?: Record<string, unknown>) =>
  API.get<Data>(`/rrhh/courses/${path}`, { queryParams: { language: getCurrentLanguage(), ...queryParams } });

export const TrainingApi = {
  getCompletedPeriods: () => get<PagedResponse<{ anios?: Code }>>('periodstraining'),
  getAvailableTraining: (search: string | undefined, page: number) => get<Page>('availabletraining', { search, page }),
  // The detail comes as a page too, so the course has to be taken out of its items.
  getAvailableTrainingDetail: (training_code: Code) => get<Page>('availabledetail', { training_code }),
  getRequestedTraining: (search: string | undefined, page: number) => get<Page>('requestedtraining', { search, page }),
  // Same path as the list above; the request_code in place of search and page is what narrows it
  // to one request.
  getRequestedTrainingDetail: (request_code: Code) => get<Page>('requestedtraining', { request_code }),
  // Without a year, year_name is undefined. The years on offer come from getCompletedPeriods.
  getCompletedTraining: (search: string | undefined, page: number, year_name?: string) =>
    get<Page>('completedtraining', { search, page, year_name }),
  // Does not use the helper, which only reads, so the language is added by hand. The answer itself
  // may be null, and success is a field within it, so an answer alone does not prove that the
  // place was granted.
  requestTraining: (body: TrainingRequest) =>
    API.post<{ success?: boolean | null; message?: Text } | null>('/rrhh/courses/requesttraining', {
      queryParams: { language: getCurrentLanguage() },
      body,
    }),
};
