/*
 * Answers questions about a subject's exam calls for the cards and the widget, reading the back
 * end's records without changing them. Missing lists count as empty, and a flag counts as set only
 * if it is exactly 'S', so an absent one means no.
 */
import { parseFullDateReducedFormat, parseHour } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import { inZone, type ZoneName } from '../../core/zoneDates';
import type { ExamCall, PartialMark, SubjectMarks, Survey } from './MarksApi';

/** A mark of 0 is one. */
export const hasValue = (value?: string | number | null) => value !== undefined && value !== null && value !== '';

export const callsOf = ({ convocatorias }: SubjectMarks): ExamCall[] => convocatorias ?? [];

export const partialsOf = ({ parciales }: ExamCall): PartialMark[] => parciales ?? [];

/**
 * Relies on the order of the list: the last call is the current one. An empty list gives
 * undefined, which callers have to handle.
 */
export const currentCall = (subject: SubjectMarks): ExamCall | undefined => callsOf(subject).at(-1);

/** The surveys that hide the marks of a subject until they are answered. */
export const pendingSurveys = (subject: SubjectMarks): Survey[] =>
  callsOf(subject)
    .map(({ evaluaciones }) => evaluaciones ?? [])
    .find((surveys) => surveys.length > 0) ?? [];

export const isFinal = (call: ExamCall) => call.calificacion_definitiva === 'S';

/**
 * Any one of the three signs is enough, so a call without the flag is still recognised by its code
 * or description.
 */
export const isIncompatible = (call: ExamCall) =>
  call.incompatible_sn === 'S' || call.codigo_calificacion === 'IN' || call.descripcion_calificacion === 'Incompatible';

export const isReviewRequested = (call: ExamCall) => call.solictada_revision === 'S';

export const canRequestReview = (call: ExamCall) => call.permite_revision === 'S' && !isReviewRequested(call);

/** Reminds of when and where a review is; nothing until both are known. */
export function describeReview({ fecha_hora_revision, lugar_revision }: ExamCall, zone: ZoneName): string | undefined {
  const date = inZone(fecha_hora_revision, zone);
  // An empty place counts as unknown, just like a missing one.
  if (!date || !lugar_revision) return undefined;
  return t('revision_requested_datetime', {
    day: parseFullDateReducedFormat(date),
    time: parseHour(date),
    place: lugar_revision,
  });
}

export function isMarked(subject: SubjectMarks): boolean {
  const { calificacion_numerica, descripcion_calificacion } = currentCall(subject) ?? {};
  // A description alone is enough, and so is a 0; a subject without calls, or with empty strings
  // in both fields, isn't marked.
  return hasValue(calificacion_numerica) || hasValue(descripcion_calificacion);
}
