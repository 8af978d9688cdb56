/*
 * Asks the server how full the groups of a period are: as a summary of counts, and as paged lists
 * of groups. The periods, kinds of studies, centres and study plans serve to narrow those
 * questions. Requests built here carry the current language, read at the moment of the call.
 * Fields are optional or nullable throughout, so whoever shows them has to allow for gaps.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PeriodRecord, StudyPlan } from '../shared/academic/AcademicApi';
import type { PagedResponse } from '../shared/answerWith';
import { lookupAt } from '../shared/lookups/lookups';

/**
 * Codes may come as numbers or as strings, so compare them with that in mind.
 */
type Code = string | number;
type Text = string | null;

/** How many groups of a period are full, nearly full and nearly empty. */
export interface OccupancySummary {
  ocupacion100?: number | null;
  ocupacion90?: number | null;
  ocupacion10?: number | null;
}

export interface OccupancyGroup {
  nombre_asignatura?: Text;
  /** The codes that people know the subject and the group by. */
  identificador_asignatura?: Code | null;
  identificador_grupo?: Code | null;
  nombre_grupo?: Text;
  matriculados?: number | null;
  capacidad?: number | null;
  /** 100 is full, and some have more students than places. */
  porcentaje?: number | null;
}

export interface Centre {
  codigo_centro?: Code;
  nombre_centro?: Text;
}

export interface StudySubtype {
  codigo_subtipoestudio?: Code;
  descripcion_subtipoestudio?: Text;
}

/**
 * Both bounds are in per cent and have to be given: 0 and 100 take in the whole scale from empty
 * to full. The optional fields narrow the list further, and page picks the part of it.
 */
interface GroupsQuery {
  min_percent: number;
  max_percent: number;
  center_code?: Code;
  subtype_study_code?: Code;
  program_code?: Code;
  subject?: string;
  academic_period?: string;
  page: number;
}

/**
 * Names the fields that are sent along as numbers with the request. The keyof type makes the
 * compiler reject a name that the record doesn't have.
 */
const SUMMARY_NUMBERS: readonly (keyof OccupancySummary)[] = ['ocupacion100', 'ocupacion90', 'ocupacion10'];
const GROUP_NUMBERS: readonly (keyof OccupancyGroup)[] = ['matriculados', 'capacidad', 'porcentaje'];

export const GroupOccupancyApi = {
  getPeriods: () =>
    API.get<PagedResponse<PeriodRecord>>('/ac/planning/occupationsacademicperiods', {
      queryParams: { language: getCurrentLanguage() },
    }),

  getSummary: (academic_period: string) =>
    API.get<OccupancySummary>('/ac/planning/groupoccupationssummary', {
      queryParams: { academic_period, language: getCurrentLanguage() },
      numbers: SUMMARY_NUMBERS,
    }),

  getSubtypes: lookupAt<StudySubtype>('/ac/planning/occupationssubtypesstudies'),
  getUniversities: lookupAt<Centre>('/ac/programs/accessiblecenters'),

  /** Those of a centre and of a kind of studies, where they are chosen. */
  getStudyPlans: (study_subtype_code: Code | undefined, center_code: Code | undefined, page: number) =>
    API.get<PagedResponse<StudyPlan>>('/ac/programs/accessibleprogram', {
      queryParams: { language: getCurrentLanguage(), page, center_code, study_subtype_code },
    }),

  // The language is set after the query is spread, so nothing in the query can replace it.
  getGroups: (query: GroupsQuery) =>
    API.get<PagedResponse<OccupancyGroup>>('/ac/planning/groupoccupations', {
      queryParams: { ...query, language: getCurrentLanguage() },
      numbers: GROUP_NUMBERS,
    }),
};
