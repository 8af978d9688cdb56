/*
 * Builds the requests that list, sum up, add, change and delete clock-ins, each with the language
 * of the moment. Periods are given as days and turned into bounds for a time zone, whereas a
 * single marking is addressed by its instant, which callers should pass on just as they received
 * it.
 */
import { API } from '../../core/api/API';
import { now } from '../../core/clock';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { dayEnd, dayStart, type ZoneName } from '../../core/zoneDates';
import type { PagedResponse } from '../shared/answerWith';

/**
 * May be text or a number, and a strict comparison takes 1 and "1" for different codes.
 */
type TypeCode = string | number | null;

/** One recorded clock-in. Only the text "true" allows a change. */
export interface Marking {
  /** The instant in UTC, by which the back end knows the marking. */
  fecha_marcaje?: string | null;
  codigo_tipo_marcaje?: TypeCode;
  editar_fecha?: string | null;
  editar_tipo?: string | null;
  borrar?: string | null;
}

export interface MarkingType {
  codigo_tipo_marcaje?: TypeCode;
  nombre_tipo_marcaje?: string | null;
}

export interface MarkingSummaryRow {
  texto_resumen?: string | null;
  valor_resumen?: string | number | null;
}

/**
 * The requests below type the whole reply as nullable too, so a caller has to cope with no reply
 * object as well as with no success flag.
 */
interface ChangeReply {
  success?: boolean | null;
  /** Why it was turned down. */
  message?: string | null;
}

/**
 * Adds the route's parameters to the core types by declaration merging, so core needn't import
 * this feature. It has no effect at run time.
 */
declare module '../../core/routes' {
  interface OwnParameters {
    MARKINGS_EDIT: { data: Marking };
  }
}

const MARKINGS = '/rrhh/presence/markingdetail';

const daysBetween = (start_date: string, end_date: string, zone: ZoneName) => ({
  start_date: dayStart(start_date, zone),
  end_date: dayEnd(end_date, zone),
  language: getCurrentLanguage(),
});

export const MarkingsApi = {
  getMarkingTypes: (page: number) =>
    API.get<PagedResponse<MarkingType>>('/rrhh/presence/markingtypes', {
      queryParams: { page, language: getCurrentLanguage() },
    }),

  getMarkings: (page: number, start_date: string, end_date: string, zone: ZoneName) =>
    API.get<PagedResponse<Marking>>(MARKINGS, {
      queryParams: { page, ...daysBetween(start_date, end_date, zone) },
    }),

  getSummary: (start_date: string, end_date: string, zone: ZoneName) =>
    API.get<PagedResponse<MarkingSummaryRow> | null>('/rrhh/presence/markingsummary', {
      queryParams: daysBetween(start_date, end_date, zone),
    }),

  /** Without a date it is made now. */
  addMarking: (date: Marking['fecha_marcaje'], codigo_tipo_marcaje?: TypeCode) =>
    API.post<ChangeReply | null>(MARKINGS, {
      queryParams: { language: getCurrentLanguage() },
      // The clock is read when this function is called, not when addMarking is. Null and undefined
      // both mean now.
      writeBody: () => ({ codigo_tipo_marcaje, fecha_marcaje: date ?? now().utc().format() }),
    }),

  // The original instant says which marking is meant. If only the type changes, both dates can be
  // equal.
  editMarking: (
    fecha_marcaje_original: Marking['fecha_marcaje'],
    fecha_marcaje_modificado: Marking['fecha_marcaje'],
    codigo_tipo_marcaje_modificado?: TypeCode,
  ) =>
    API.put<ChangeReply | null>(MARKINGS, {
      queryParams: { language: getCurrentLanguage() },
      body: { codigo_tipo_marcaje_modificado, fecha_marcaje_original, fecha_marcaje_modificado },
    }),

  deleteMarking: (marking_date: Marking['fecha_marcaje']) =>
    API.del<ChangeReply | null>(MARKINGS, { queryParams: { marking_date, language: getCurrentLanguage() } }),
};
