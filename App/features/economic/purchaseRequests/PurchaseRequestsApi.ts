/*
 * Describes purchase requests as the service sends them and holds the calls that fetch them.
 * Nearly every field is optional and nullable, so components test a value before showing it. The
 * calls send the current language, read at the moment of the call, and leave the handling of
 * answers to their callers.
 */
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { dayEnd, dayStart, type ZoneName } from '../../../core/zoneDates';
import type { PagedResponse } from '../../shared/answerWith';
import { lookupAt, type Named } from '../../shared/lookups/lookups';

/**
 * Either form may arrive, so a value of this type must be converted before it is treated as a
 * number.
 */
type Code = string | number;
type Text = string | null;

/** How far the contract that follows from a purchase has come. */
export interface PurchaseContract {
  /**
   * Used both as the code that picks the status's look and as the text shown for it.
   */
  estado_tramitacion?: Text;
  nombre_adjudicatario?: Text;
  numero_documento_adjudicatario?: Text;
  nombre_gestor_tramitacion?: Text;
  email_gestor_tramitacion?: Text;
}

export interface PurchaseRequest {
  id_solicitud?: Code | null;
  estado?: Text;
  descripcion?: Text;
  codigo_solicitud?: Code | null;
  fecha_solicitud?: Text;
  fecha_entrega?: Text;
  tipo_contrato?: Text;
  unidad_funcional?: Text;
  centro_gasto?: Text;
  proyecto_investigacion?: Text;
  expediente_economico?: Code | null;
  descrip_expediente_economico?: Text;
  /**
   * May be a text such as "0.00", which is truthy; `TotalAmount` converts it before testing for
   * zero.
   */
  importe_total?: Code | null;
  /** Only the first one counts. */
  contrato?: PurchaseContract[] | null;
}

export interface PurchaseStatus {
  descripcion_estado?: Text;
}

export interface PurchaseType {
  codigo_tipo?: Code | null;
  descripcion_tipo?: Text;
}

/** Days are texts like "2025-03-07". */
export interface PurchaseRequestFilters {
  /**
   * The whole named status is kept, but only its `name` is sent with the request.
   */
  status?: Named<PurchaseStatus>;
  type?: string;
  fromRequestDate?: string;
  toRequestDate?: string;
  fromDeliveryDate?: string;
  toDeliveryDate?: string;
}

export const PurchaseRequestsApi = {
  // An empty search or status name becomes undefined instead of being sent as an empty text. Each
  // range runs from the start of its first day to the end of its last, both taken in `zone`, so
  // that the last day counts in full: "2025-03-07" at both ends covers that one day.
  getPurchaseRequests: (
    page: number,
    search?: string | null,
    filters?: PurchaseRequestFilters | null,
    zone?: ZoneName,
  ) =>
    API.get<PagedResponse<PurchaseRequest>>('/ec/requests/personrequest', {
      queryParams: {
        language: getCurrentLanguage(),
        page,
        query_string: search || undefined,
        type: filters?.type,
        status: filters?.status?.name || undefined,
        request_date_from: dayStart(filters?.fromRequestDate, zone),
        request_date_to: dayEnd(filters?.toRequestDate, zone),
        delivery_date_from: dayStart(filters?.fromDeliveryDate, zone),
        delivery_date_to: dayEnd(filters?.toDeliveryDate, zone),
      },
    }),

  getPurchaseRequestsDetail: (request_id: Code) =>
    API.get<PurchaseRequest>('/ec/requests/requestdetail', {
      queryParams: { language: getCurrentLanguage(), request_id },
    }),

  getStatus: lookupAt<PurchaseStatus>('/ec/requests/requeststatus'),

  getTypes: () =>
    API.get<PagedResponse<PurchaseType>>('/ec/requests/requesttypes', {
      queryParams: { language: getCurrentLanguage() },
    }),
};
