/*
 * Describes the back end's answers about enrolment figures and makes the calls for them. Lists,
 * totals, periods and sort orders go through one helper, which adds the language and types each
 * answer as a page of items, even a total. The fields of the answers are optional, so readers have
 * to cope with gaps. The parameters of the detail and sort routes are declared here too.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';
import type { EnrollmentEvolutionTab } from './EnrollmentEvolutionTabKeys';

type Code = string | number;
type Text = string | null;

/** A number, its text, or thousands in short, like "12K". */
export type Figure = number | string | null;

interface EnrollmentCenter {
  codigo_centro?: Code | null;
  nombre_centro?: Text;
}

interface EnrollmentPlan {
  codigo_plan?: Code | null;
  /** Names the plan in the calls for its subjects; some plans have only `codigo_plan`. */
  codigo_pla?: Code | null;
  nombre_plan?: Text;
}

interface EnrollmentSubject {
  codigo_asignatura?: Code | null;
  nombre_asignatura?: Text;
}

/** How many enrolled at a centre, in a study plan or in a subject, and what they pay; subjects have no amounts. */
export interface EnrollmentRecord extends EnrollmentCenter, EnrollmentPlan, EnrollmentSubject {
  numero_matriculas?: Figure;
  importe_total?: Figure;
  importe_maximo?: Figure;
}

export interface EnrollmentTotal {
  total_numero_matriculas?: Figure;
  total_importe?: Figure;
}

export interface PeriodRecord {
  codigo_periodo_academico?: Code;
  nombre_periodo_academico?: Text;
}

/** The fields that a list can be ordered by, and the directions that each has. */
export interface SortRecord {
  /**
   * Each field goes with each direction, so two fields and two directions make four orders.
   */
  campos_ordenacion?: { id_campo_ordenacion?: Code; nombre_campo_ordenacion?: Text }[] | null;
  direcciones_ordenacion?: { id_direccion_ordenacion?: Code; nombre_direccion_ordenacion?: Text }[] | null;
}

/**
 * A period as the state and the routes hold it, apart from the back end's PeriodRecord.
 */
export interface EnrollmentPeriod {
  tid?: Code;
  name?: Text;
}

declare module '../../core/routes' {
  interface OwnParameters {
    ENROLLMENT_EVOLUTION_DETAIL: { plan?: EnrollmentRecord; period?: EnrollmentPeriod };
    ENROLLMENT_EVOLUTION_SORT: { selectedTab?: EnrollmentEvolutionTab };
  }
}

/**
 * The language is read at each call, so a change of it reaches the next request.
 */
const get = <Item>(path: string, queryParams: Record<string, Code | undefined>) =>
  API.get<PagedResponse<Item>>(`/ac1/enrollment/${path}`, {
    queryParams: { language: getCurrentLanguage(), ...queryParams },
  });

/**
 * Any falsy id becomes undefined, not only a missing one: a direction of 0 is left out, as the
 * test of the plans list expects.
 */
const sortedBy = (id_sort_field?: Code, id_sort_direction?: Code) => ({
  id_sort_field: id_sort_field || undefined,
  id_sort_direction: id_sort_direction || undefined,
});

export const EnrollmentEvolutionApi = {
  getCenters: (academic_period: Code, sortField?: Code, sortDirection?: Code) =>
    get<EnrollmentRecord>('centerslist', { academic_period, ...sortedBy(sortField, sortDirection) }),

  // An empty search text becomes undefined, so it asks for the same as no search at all.
  getPlans: (academic_period: Code, sortField?: Code, sortDirection?: Code, search?: string) =>
    get<EnrollmentRecord>('planlist', {
      academic_period,
      ...sortedBy(sortField, sortDirection),
      query_string: search || undefined,
    }),

  getSubjects: (academic_period: Code, sortField?: Code, sortDirection?: Code, search?: string, plan_code?: Code) =>
    get<EnrollmentRecord>('subjectlist', {
      academic_period,
      plan_code,
      ...sortedBy(sortField, sortDirection),
      query_string: search || undefined,
    }),

  getPeriods: () => get<PeriodRecord>('activeperiod', {}),

  getCentersTotal: (academic_period: Code) => get<EnrollmentTotal>('centerstotal', { academic_period }),

  // Takes the same search as getPlans, so that the total counts what was sought. It takes no
  // order, which could not change a sum.
  getPlansTotal: (academic_period: Code, search?: string) =>
    get<EnrollmentTotal>('plantotal', { academic_period, query_string: search || undefined }),

  // Period, search and plan must be those given to getSubjects, or the total would not belong to
  // the rows beside it.
  getSubjectsTotal: (academic_period: Code, search?: string, plan_code?: Code) =>
    get<EnrollmentTotal>('subjecttotal', { academic_period, plan_code, query_string: search || undefined }),

  // Asks for the orders of one list, named by its tab key, such as 'planes'.
  getSort: (id_service: EnrollmentEvolutionTab) => get<SortRecord>('servicesort', { id_service }),
};
