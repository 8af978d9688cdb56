/*
 * Types the mobility records and makes the HTTP calls for them. The records keep the field names
 * of the server's answers; their fields are optional and many may be null, so a reader has to cope
 * with gaps. The workflows receive the API object as an argument: one call reads a page of places,
 * one reads study plans, one posts a request, and four lookups supply the options that narrow the
 * list.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { LanguageRecord, StudyPlan } from '../shared/academic/AcademicApi';
import type { PagedResponse } from '../shared/answerWith';
import { lookupAt } from '../shared/lookups/lookups';
import type { Enrolled } from '../shared/requests/requestTabs';

/**
 * Either form can come from the server, so a code has to be made text before it serves as a key,
 * as the grants screen does with String().
 */
type Code = string | number;
type Text = string | null;

/** A place at another university that is offered to students. */
export interface MobilityGrant {
  /** Names the place in a request for it. */
  codigo_detalle_plaza?: Code;
  nombre_plaza?: Text;
  /** The code of the mobility type; each has study plans of its own. */
  tipo_movilidad?: Code | null;
  nombre_tipo_movilidad?: Text;
  nombre_universidad?: Text;
  nombre_pais?: Text;
  nombre_idioma?: Text;
  nombre_duracion?: Text;
  fecha_fin_convocatoria?: Text;
  plazas_vacantes?: Code | null;
  plazas_cubiertas?: Code | null;
  /** "S": the student has asked for it. */
  inscrito?: Text;
}

export interface MobilityType {
  codigo_tipo_movilidad?: Code;
  nombre_tipo_movilidad?: Text;
}

export interface Country {
  codigo_pais?: Code;
  nombre_pais?: Text;
}

export interface HostUniversity {
  codigo_universidad?: Code;
  nombre_universidad?: Text;
}

export interface Duration {
  codigo_duracion?: Code;
  nombre_duracion?: Text;
}

/**
 * Holds whole records, not bare codes. getSubjects takes the code out of each one, so { country: {
 * codigo_pais: 'IT' } } goes out as target_country 'IT'.
 */
export interface MobilityGrantFilters {
  type?: MobilityType;
  language?: LanguageRecord;
  country?: Country;
  university?: HostUniversity;
  duration?: Duration;
}

export const MobilityGrantsApi = {
  // Filters may be null as a whole or lack single choices; the optional chains then give undefined
  // for those parameters, and a search of null becomes undefined as well. The language is read at
  // the moment of the call.
  getSubjects: (enroll: Enrolled, page: number, filters: MobilityGrantFilters | null, search: string | null) =>
    API.get<PagedResponse<MobilityGrant>>('/ac/mobility/placesstudentoffered', {
      queryParams: {
        square_name: search || undefined,
        mobility_type: filters?.type?.codigo_tipo_movilidad,
        target_language: filters?.language?.codigo_idioma,
        target_country: filters?.country?.codigo_pais,
        target_university: filters?.university?.codigo_universidad,
        duration_mobility: filters?.duration?.codigo_duracion,
        enroll,
        language: getCurrentLanguage(),
        page,
      },
    }),

  // The plans depend on the mobility type alone, so two places of the same type get the same
  // question.
  getStudyPlans: (mobility_type: MobilityGrant['tipo_movilidad']) =>
    API.get<PagedResponse<StudyPlan>>('/ac/mobility/studentplans', {
      queryParams: { mobility_type, language: getCurrentLanguage() },
    }),

  /** Accepted when the answer holds nothing. */
  subscribe: (
    persona: string | null,
    codigo_programa: StudyPlan['codigo_programa'],
    codigo_detalle_plaza: MobilityGrant['codigo_detalle_plaza'],
    compartir_datos: 'S' | 'N',
  ) =>
    API.post<unknown>('/ac/mobility/studentrequest', {
      queryParams: { language: getCurrentLanguage() },
      body: { persona, codigo_detalle_plaza, codigo_programa, compartir_datos },
    }),

  getTypes: lookupAt<MobilityType>('/ac/mobility/mobilitytypes', 'name_mobility_type'),
  getCountries: lookupAt<Country>('/ac/mobility/countriesstudentoffered', 'country_name'),
  getUniversities: lookupAt<HostUniversity>('/ac/mobility/universitiesstudentoffered', 'university_name'),
  getDurations: lookupAt<Duration>('/ac/mobility/durationoffered', 'duration_name'),
};
