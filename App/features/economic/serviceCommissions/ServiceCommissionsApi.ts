import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { dayEnd, dayStart, type ZoneName } from '../../../core/zoneDates';
import type { DescribedFile } from '../../../ui/fields/UploadModal';
import type { PagedResponse } from '../../shared/answerWith';
import { lookupAt } from '../../shared/lookups/lookups';

type Code = string | number;
type Text = string | null;

/** "V" there and back, "M" from place to place. */
export type ItineraryType = 'V' | 'M';

/** One leg. Lists name its places and times differently from the detail and from what is saved. */
export interface CommissionTravel {
  /** Departure and arrival. A round trip that is saved has one leg: it leaves at the one and is back at the other. */
  fecha_desde?: Text;
  fecha_hasta?: Text;
  id_pais_origen?: Code | null;
  id_pais_destino?: Code | null;
  /** A place that the back end knows. */
  id_localidad_origen?: Code | null;
  id_localidad_destino?: Code | null;
  /** The place's name; when a trip is saved, only that of a place that the back end doesn't know. */
  localidad_origen?: Text;
  localidad_destino?: Text;
  pais_origen?: Text;
  pais_destino?: Text;
  /** The places as the editor shows them. */
  nombre_origen?: Text;
  nombre_destino?: Text;
  /** In lists. */
  loc_origen?: Text;
  loc_destino?: Text;
  fecha_inicio?: Text;
  fecha_fin?: Text;
}

export interface CommissionCost {
  total?: number | null;
  /** Allowances. */
  dietas?: number | null;
  anticipo?: number | null;
  /** What the travel agency is paid. */
  apuntes?: number | null;
}

export interface CommissionProject {
  referencia_interna?: Text;
  proyecto_investigacion?: Text;
  concepto_coste?: Text;
  investigador_principal?: Text;
}

export interface CommissionDocument {
  id_archivo?: Code | null;
  /** The file's name with its extension. */
  nombre?: Text;
  descripcion?: Text;
  motivo?: Text;
  fecha_insercion?: Text;
  /** In kilobytes. */
  archivo_size?: Code | null;
  /** Present and not "0": the person may delete it. */
  eliminar?: Text;
  content_type?: Text;
}

/** An official trip. */
export interface ServiceCommission {
  id_comision?: Code;
  codigo_comision?: Code | null;
  nombre_comision?: Text;
  /** "001" to "010". */
  codigo_estado?: Code | null;
  descrip_estado?: Text;
  tipo_itinerario?: Text;
  importe_comision?: number | null;
  /** In travel order: a round trip goes out with the first leg and comes back with the second. */
  viajes?: CommissionTravel[] | null;
  observacion?: Text;
  /** "0": not for this person. */
  editar?: Text;
  eliminar?: Text;
  visualizar_proyectos?: Text;
  gastos_previstos?: CommissionCost[] | CommissionCost | null;
  gastos_finales?: CommissionCost[] | CommissionCost | null;
  /** What the back end wrote about the trip. */
  documentos_generados?: CommissionDocument[] | null;
  /** What people attached. */
  documentos_adjuntos?: CommissionDocument[] | null;
  proyecto?: CommissionProject[] | null;
}

export interface CommissionItem {
  comision?: ServiceCommission | null;
}

export interface CommissionCountry {
  id_pais?: Code;
  nombre?: Text;
}

/** A place found by a search. */
export interface CommissionLocality {
  id_loc?: Code;
  nombre_loc?: Text;
  nombre_prv?: Text;
}

/** A place that the back end proposes. */
export interface ProposedLocality {
  id_localidad?: Code | null;
  nombre_localidad?: Text;
  nombre_provincia?: Text;
  nombre_pais?: Text;
  id_pais?: Code | null;
}

export interface CommissionStatus {
  codigo?: Code;
  nombre?: Text;
}

/** Days are texts like "2025-03-07". */
export interface CommissionFilters {
  status?: CommissionStatus;
  fromDepartureDate?: string;
  toDepartureDate?: string;
  fromArrivalDate?: string;
  toArrivalDate?: string;
  minAmount?: number;
  maxAmount?: number;
}

/** A trip as the editor holds it. */
export interface CommissionInput {
  /** Absent for a new trip. */
  commissionId?: ServiceCommission['id_comision'];
  summary?: string;
  observations?: string;
  type: ItineraryType;
  travels: CommissionTravel[];
}

export interface ChangeAnswer {
  success?: boolean;
  message?: Text;
}

const COMMISSIONS = '/ec/commissions/servicecommissions';
const DOCUMENTS = '/ec/commissions/documentcommissions';

const NUMBERS: readonly (keyof ServiceCommission)[] = ['importe_comision'];

const inLanguage = () => ({ language: getCurrentLanguage() });

const bodyOf = ({ commissionId, summary, observations, type, travels }: CommissionInput) => ({
  id_comision: commissionId,
  descripcion: summary || undefined,
  observacion: observations || undefined,
  tipo_itinerario: type,
  viajes: travels,
});

export const ServiceCommissionsApi = {
  getServiceCommissions: (page: number, search: string | null, filters: CommissionFilters | null, zone: ZoneName) =>
    API.get<PagedResponse<CommissionItem>>(COMMISSIONS, {
      queryParams: {
        ...inLanguage(),
        page,
        query_string: search || undefined,
        status_code: filters?.status?.codigo,
        departure_date_start: dayStart(filters?.fromDepartureDate, zone),
        departure_date_end: dayEnd(filters?.toDepartureDate, zone),
        arrival_date_start: dayStart(filters?.fromArrivalDate, zone),
        arrival_date_end: dayEnd(filters?.toArrivalDate, zone),
        amount_min: filters?.minAmount || undefined,
        amount_max: filters?.maxAmount || undefined,
      },
      numbers: NUMBERS,
    }),

  /** The trip is the first item. Without the id the back end would answer with the list. */
  getServiceCommissionsDetail: (commission_id: ServiceCommission['id_comision']) =>
    API.get<PagedResponse<CommissionItem>>(COMMISSIONS, { queryParams: { ...inLanguage(), commission_id } }),

  addServiceCommission: (commission: CommissionInput) =>
    API.post<ChangeAnswer>(COMMISSIONS, { queryParams: inLanguage(), body: bodyOf(commission) }),

  editServiceCommission: (commission: CommissionInput) =>
    API.put<ChangeAnswer>(COMMISSIONS, { queryParams: inLanguage(), body: bodyOf(commission) }),

  /** Accepted when the answer holds nothing, like the deletion of a document. */
  deleteServiceCommission: (commission_id: ServiceCommission['id_comision']) =>
    API.del<unknown>(COMMISSIONS, { queryParams: { commission_id, ...inLanguage() } }),

  addDocument: (file: DescribedFile, commission_id: ServiceCommission['id_comision']) =>
    API.post<ChangeAnswer>(DOCUMENTS, {
      queryParams: {
        ...inLanguage(),
        commission_id,
        attached_name: file.name,
        attached_desc: file.description,
        mimetype: file.type,
      },
      body: file.content,
    }),

  deleteDocument: (commission_id: ServiceCommission['id_comision'], attached_id: CommissionDocument['id_archivo']) =>
    API.del<unknown>(DOCUMENTS, { queryParams: { commission_id, attached_id, ...inLanguage() } }),

  getStatuses: lookupAt<CommissionStatus>('/ec/commissions/statuscommissions'),
  getCountries: lookupAt<CommissionCountry>('/ec/commissions/countriescommissions', 'query_string'),

  getLocations: (query_string: string | undefined, page: number, country_id: CommissionCountry['id_pais']) =>
    API.get<PagedResponse<CommissionLocality>>('/ec/commissions/locationcommissions', {
      queryParams: { query_string: query_string || undefined, country_id, ...inLanguage(), page },
    }),

  getLocationsProposedSources: () =>
    API.get<PagedResponse<ProposedLocality>>('/ec/commissions/locationorigins', { queryParams: inLanguage() }),

  getLocationsProposedSourcesDefault: () =>
    API.get<unknown>('/ec/commissions/locationdefault', { queryParams: inLanguage() }),

  getLocationsProposedDestinations: () =>
    API.get<PagedResponse<ProposedLocality>>('/ec/commissions/locationdestination', { queryParams: inLanguage() }),

  /** The back end decides which trips are recent. */
  getRecents: () =>
    API.get<PagedResponse<CommissionItem>>('/ec/commissions/recentcommissions', {
      queryParams: inLanguage(),
      numbers: NUMBERS,
    }),
};
