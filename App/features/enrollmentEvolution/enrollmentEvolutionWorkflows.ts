/*
 * Turns the requests of enrollment evolution into API calls and their answers into success or
 * failure actions. Centres, plans and subjects share one path, fetchWithTotal: it reads the chosen
 * order from the store, asks for the rows, then for the total, and checks both before it builds
 * one action from them. Periods go through fetchPage, which is given the way to turn records into
 * an action. The sort options of the three lists are fetched one after another and delivered
 * together, so a single action fills them.
 */
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { isRecord } from '../../core/api/failure';
import type { Action } from '../../core/store/action';
import type { StoreState } from '../../core/store/StoreState';
import { answerWith, fetchPage, type PagedResponse, readItems } from '../shared/answerWith';
import type { EnrollmentEvolutionApi, EnrollmentRecord, EnrollmentTotal, SortRecord } from './EnrollmentEvolutionApi';
import { EnrollmentEvolutionTabKeys } from './EnrollmentEvolutionTabKeys';
import EnrollmentEvolutionActions, { type EnrollmentSortOption } from './enrollmentEvolutionSlice';

type Api = typeof EnrollmentEvolutionApi;
type ActionFor<Name extends keyof typeof EnrollmentEvolutionActions> = ReturnType<
  (typeof EnrollmentEvolutionActions)[Name]
>;
type Answer<Item> = Promise<ApiResponse<PagedResponse<Item>>>;
/**
 * A tuple rather than an object, so that it can be spread straight into an API call; field comes
 * before direction, and both are left out of use while no order is chosen.
 */
type SortIds = [field?: EnrollmentSortOption['fieldId'], direction?: EnrollmentSortOption['directionId']];

interface ListCalls {
  list: 'centers' | 'plans' | 'subjects';
  getList: (...sort: SortIds) => Answer<EnrollmentRecord>;
  getTotal: () => Answer<EnrollmentTotal>;
  success: (rows: EnrollmentRecord[], total: EnrollmentTotal | null) => Action;
  failure: (error: string) => Action;
}

/** A list in its chosen order, and then its total. */
const fetchWithTotal = ({ list, getList, getTotal, success, failure }: ListCalls): SagaGenerator<void> =>
  answerWith(failure, function* () {
    // The order is read from the store when the workflow runs and is no part of the request
    // action, so a new order has to be dispatched before the request that should use it.
    const sort = yield* select(({ enrollmentEvolution }: StoreState) => enrollmentEvolution[list].sort);
    // Each call waits for its answer, so the total is asked for only once the rows have arrived,
    // and a rejected first call means that the second is not made.
    const { data } = yield* call(getList, sort?.fieldId, sort?.directionId);
    const { data: totals } = yield* call(getTotal);
    const wrongData = `Wrong data received after enrollment evolution ${list} api call`;
    const rows = readItems<EnrollmentRecord>(data, wrongData);
    // Without this check, reading items from a null body would end in a TypeError instead of the
    // message that names the list. A record without items is accepted and gives a null total.
    if (!isRecord(totals)) throw new Error(wrongData);
    // A list may come without a total.
    const [total = null] = totals.items ? readItems<EnrollmentTotal>(totals, wrongData) : [];
    return success(rows, total);
  });

export const getEnrollmentCenters = (api: Api, { period }: ActionFor<'enrollmentCentersRequest'>) =>
  fetchWithTotal({
    list: 'centers',
    // The spread puts field and direction right after the period.
    getList: (...sort) => api.getCenters(period, ...sort),
    getTotal: () => api.getCentersTotal(period),
    success: EnrollmentEvolutionActions.enrollmentCentersSuccess,
    failure: EnrollmentEvolutionActions.enrollmentCentersFailure,
  });

export const getEnrollmentPlans = (api: Api, { period, query }: ActionFor<'enrollmentPlansRequest'>) =>
  fetchWithTotal({
    list: 'plans',
    // Here the search text follows the sort ids, so they are named one by one; the total takes the
    // same query, which keeps it in step with the filtered rows.
    getList: (field, direction) => api.getPlans(period, field, direction, query),
    getTotal: () => api.getPlansTotal(period, query),
    success: EnrollmentEvolutionActions.enrollmentPlansSuccess,
    failure: EnrollmentEvolutionActions.enrollmentPlansFailure,
  });

export const getEnrollmentSubjects = (api: Api, { period, query, plan }: ActionFor<'enrollmentSubjectsRequest'>) =>
  fetchWithTotal({
    list: 'subjects',
    getList: (field, direction) => api.getSubjects(period, field, direction, query, plan),
    // Query and plan go to the total as well, since shares are worked out against it and both must
    // cover the same subjects.
    getTotal: () => api.getSubjectsTotal(period, query, plan),
    success: EnrollmentEvolutionActions.enrollmentSubjectsSuccess,
    failure: EnrollmentEvolutionActions.enrollmentSubjectsFailure,
  });

export const getEnrollmentPeriods = (api: Api) =>
  fetchPage(api.getPeriods, {
    // The records' Spanish field names end here: the store gets just tid and name.
    success: (records) =>
      EnrollmentEvolutionActions.enrollmentPeriodsSuccess(
        records.map(({ codigo_periodo_academico: tid, nombre_periodo_academico: name }) => ({ tid, name })),
      ),
    failure: EnrollmentEvolutionActions.enrollmentPeriodsFailure,
    wrongData: 'Wrong data received after enrollment evolution periods api call',
    log: 'Evolucion OK',
  });

/** Each field in each direction. */
function parseSort({ data }: ApiResponse<PagedResponse<SortRecord>>): EnrollmentSortOption[] {
  // Only the first item is read. If it or one of its two lists is missing, the result is an empty
  // array and not an error.
  const { campos_ordenacion: fields, direcciones_ordenacion: directions } = data?.items?.[0] ?? {};
  // The outer loop runs over the fields, so the directions of one field stay together: fields A
  // and B with ASC and DESC give "A asc", "A desc", "B asc", "B desc".
  return (fields ?? []).flatMap((field) =>
    (directions ?? []).map((direction) => ({
      name: `${field.nombre_campo_ordenacion ?? ''} ${direction.nombre_direccion_ordenacion?.toLowerCase() ?? ''}`,
      fieldId: field.id_campo_ordenacion,
      directionId: direction.id_direccion_ordenacion,
    })),
  );
}

export const getEnrollmentSort = (api: Api) =>
  answerWith(EnrollmentEvolutionActions.enrollmentSortFailure, function* () {
    // A rejected call leaves the generator before the return, so no list gets new options unless
    // the three calls succeed. getSort is passed without its object and must not rely on this.
    const centers = parseSort(yield* call(api.getSort, EnrollmentEvolutionTabKeys.centers));
    const plans = parseSort(yield* call(api.getSort, EnrollmentEvolutionTabKeys.plans));
    const subjects = parseSort(yield* call(api.getSort, EnrollmentEvolutionTabKeys.subjects));
    return EnrollmentEvolutionActions.enrollmentSortSuccess(centers, plans, subjects);
  });
