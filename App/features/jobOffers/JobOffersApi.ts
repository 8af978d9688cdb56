/*
 * Describes job offers as the server sends them and makes the calls that list them, open one, ask
 * for one and look up the values to filter by. The field names are the server's own, so they must
 * stay as they are. The calls carry the current language, read at the moment of calling in those
 * written out here.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';
import { lookupAt } from '../shared/lookups/lookups';
import type { Enrolled } from '../shared/requests/requestTabs';

/**
 * A code may come as text or as a number, so 8001 and "8001" are both possible and aren't equal
 * under ===.
 */
type Code = string | number;
type Text = string | null;

/** A job or an internship. */
export interface JobOffer {
  codigo_oferta?: Code;
  /** The code of who manages it; a request for the offer names it too. */
  tipo_gestion?: Code | null;
  nombre_tipo_gestion?: Text;
  nombre_oferta?: Text;
  nombre_empresa?: Text;
  /** The company's branch. */
  nombre_delegacion_oferta?: Text;
  nombre_municipio_empresa?: Text;
  nombre_lugar_practica?: Text;
  /** In hours. */
  horas_duracion_oferta?: Code | null;
  fecha_cierre_oferta?: Text;
  /** "S": the person has asked for it. */
  inscrito?: Text;
}

/**
 * Every field here and in JobOffer is optional, so an offer from the list also passes as a detail;
 * JobOfferFacts relies on that to draw both.
 */
export interface JobOfferDetail extends JobOffer {
  horas_dia_oferta?: Code | null;
  plazas_ofertas?: Code | null;
  plazas_cubiertas?: Code | null;
  fecha_inicio_practica?: Text;
  fecha_fin_practica?: Text;
  observacion_oferta?: Text;
  requisitos_obligatorios?: Text;
}

/**
 * Types the parameters of the offer's screen: whoever opens it must pass the offer as the list has
 * it.
 */
declare module '../../core/routes' {
  interface OwnParameters {
    JOB_DTL: { offer: JobOffer };
  }
}

export interface ManagementType {
  codigo_tipo_gestion?: Code;
  nombre_tipo_gestion?: Text;
}

export interface PracticePlace {
  codigo_lugar_practica?: Code;
  nombre_lugar_practica?: Text;
}

export interface Company {
  codigo_empresa?: Code;
  nombre_empresa?: Text;
}

/**
 * The filters keep whole records, name included, while getOffers sends just their codes.
 */
export interface JobOfferFilters {
  managementType?: ManagementType;
  practicePlace?: PracticePlace;
  companyCode?: Company;
}

/**
 * Management types have no search parameter, unlike places and companies, so a text typed for them
 * isn't sent to the server.
 */
export const JobOffersApi = {
  // Filters that aren't set go as undefined, and so does an empty or null search. With the search
  // "" and a management type "JOB", management_type is "JOB" while offer_name, practice_place and
  // company_code are undefined.
  getOffers: (enroll: Enrolled, page: number, filters: JobOfferFilters | null, search: string | null) =>
    API.get<PagedResponse<JobOffer>>('/ac/employment/employmentoffers', {
      queryParams: {
        offer_name: search || undefined,
        management_type: filters?.managementType?.codigo_tipo_gestion,
        practice_place: filters?.practicePlace?.codigo_lugar_practica,
        company_code: filters?.companyCode?.codigo_empresa,
        enroll,
        language: getCurrentLanguage(),
        page,
      },
    }),

  /** The offer is the first item. */
  getOffersDetail: (offer_code: JobOffer['codigo_oferta']) =>
    API.get<PagedResponse<JobOfferDetail>>('/ac/employment/employmentdetail', {
      queryParams: { offer_code, language: getCurrentLanguage() },
    }),

  // The person, the offer and its type go in the body; the language alone goes in the query. The
  // person may be null, as the workflow passes on whatever the device has stored.
  subscribe: (
    persona: string | null,
    codigo_oferta: JobOffer['codigo_oferta'],
    tipo_gestion: JobOffer['tipo_gestion'],
  ) =>
    API.post<{ message?: Text } | null>('/ac/employment/employmentrequest', {
      queryParams: { language: getCurrentLanguage() },
      body: { persona, codigo_oferta, tipo_gestion },
    }),

  getManagementTypes: lookupAt<ManagementType>('/ac/employment/managementtypes'),
  getPracticePlaces: lookupAt<PracticePlace>('/ac/employment/employmentpractices', 'practice_place_name'),
  getCompanies: lookupAt<Company>('/ac/employment/employmentcompanies', 'company_name'),
};
