import type { TranslationKey } from '../../translations/en';
import { getCurrentLanguage, t } from './Translator';

/** What is named in Spanish whoever asks: states, modes, kinds and levels of the back end. */
const WORDS: Readonly<Record<string, TranslationKey>> = {
  PRESENCIAL: 'subject_catalog_teaching_mode_face_to_face',
  VIRTUAL: 'subject_catalog_teaching_mode_remote',

  GRADO: 'filter_screen_degree_placeholder',
  MÁSTER: 'master_degree',
  DOCTORADO: 'doctorate',

  BECA: 'grant',

  ABIERTA: 'status_open',
  ACEPTADA: 'status_accepted',
  CADUCADA: 'status_expired',
  COMPLETADA: 'status_completed',
  EXPIRADA: 'status_expired',
  REALIZADA: 'status_done',

  ALTA: 'purchase_requests_status_new',
  AUTORIZADA: 'purchase_requests_status_authorised',
  'CERRADO POR EL ADMINISTRADOR': 'purchase_requests_status_closed',
  'DATOS DE OBRA REVISADOS': 'purchase_requests_status_works_checked',
  'DATOS TRAMITACION REVISADOS': 'purchase_requests_status_processing_checked',
  ERROR: 'purchase_requests_status_error',
  'EXP ECONOMICO INCORRECTO': 'purchase_requests_status_file_wrong',
  RECHAZADA: 'purchase_requests_status_rejected',
  'RECHAZADA EXPTE ECONOMICO': 'purchase_requests_status_file_rejected',
  REGISTRADA: 'purchase_requests_status_registered',
  SOLICITADA: 'purchase_requests_status_requested',
  'SOLICITUD GENERADA': 'purchase_requests_status_request_created',
  'SOLICITUD RECHAZADA': 'purchase_requests_status_request_rejected',
};

/**
 * A word of the back end as it is shown: known ones in the person's language, and others as they came, as all of them
 * are in Spanish. What is sent back is the word itself. A code in its place may be a number.
 */
export function showWord(word: string | number | null | undefined): string {
  const text = String(word ?? '');
  const key = getCurrentLanguage() === 'es' ? undefined : WORDS[text.trim().toUpperCase()];
  return key ? t(key) : text;
}
