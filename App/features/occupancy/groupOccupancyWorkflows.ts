/*
 * Turns the occupancy request actions into API calls and their answers into success or failure
 * actions. Shared fetch helpers do the calling and are told what to dispatch for either outcome
 * and which message fits wrong data. The request for groups carries just a page number; the rest
 * of its question is read from the store when the workflow runs, so period, search and filters
 * must be dispatched before it.
 */
import { select } from 'typed-redux-saga';
import type { StoreState } from '../../core/store/StoreState';
import type { PeriodRecord, StudyPlan } from '../shared/academic/AcademicApi';
import { fetchPage, fetchRecord } from '../shared/answerWith';
import { fetchLookup } from '../shared/lookups/lookups';
import { toTags } from '../shared/toTags';
import type { GroupOccupancyApi } from './GroupOccupancyApi';
import GroupOccupancyActions from './groupOccupancySlice';

type Api = typeof GroupOccupancyApi;
/**
 * Derives the action from its creator, so that a changed argument there shows up here as a type
 * error.
 */
type ActionFor<Name extends keyof typeof GroupOccupancyActions> = ReturnType<(typeof GroupOccupancyActions)[Name]>;

export const getGroupOccupancyPeriods = (api: Api) =>
  fetchPage<PeriodRecord>(api.getPeriods, {
    // Sorts by name in descending order, so '2026-27' comes before '2024-25'; the slice makes the
    // first entry the active period.
    success: (records) => {
      const periods = toTags(records.map(({ periodo_academico }) => periodo_academico));
      return GroupOccupancyActions.groupOccupancyPeriodsSuccess(
        periods.sort((one, other) => other.name.localeCompare(one.name)),
      );
    },
    failure: GroupOccupancyActions.groupOccupancyPeriodsFailure,
    wrongData: 'Wrong data received after group occupancy periods api call',
    log: 'Ocupacion de grupos OK',
  });

export const getGroupOccupancySummary = (api: Api, { periodId }: ActionFor<'groupOccupancySummaryRequest'>) =>
  fetchRecord(() => api.getSummary(periodId), {
    success: GroupOccupancyActions.groupOccupancySummarySuccess,
    failure: GroupOccupancyActions.groupOccupancySummaryFailure,
    wrongData: 'Wrong data received after group occupancy summary api call',
  });

export const getGroupOccupancySubTypes = fetchLookup(({ getSubtypes }: Api) => getSubtypes, {
  nameOf: ({ descripcion_subtipoestudio }) => descripcion_subtipoestudio,
  success: GroupOccupancyActions.groupOccupancySubtypesSuccess,
  failure: GroupOccupancyActions.groupOccupancySubtypesFailure,
  wrongData: 'Wrong data received after group occupancy subtypes api call',
});

export const getGroupOccupancyUniversities = fetchLookup(({ getUniversities }: Api) => getUniversities, {
  nameOf: ({ nombre_centro }) => nombre_centro,
  success: GroupOccupancyActions.groupOccupancyUniversitiesSuccess,
  failure: GroupOccupancyActions.groupOccupancyUniversitiesFailure,
  wrongData: 'Wrong data received after group occupancy universities api call',
});

/**
 * The API call takes the subtype before the university. Each plan gets a `name` taken from
 * nombre_programa, the form in which the filters hold a chosen plan.
 */
export const getGroupOccupancyStudyPlans = (
  api: Api,
  { university, subtype, page }: ActionFor<'groupOccupancyStudyPlansRequest'>,
) =>
  fetchPage<StudyPlan>(() => api.getStudyPlans(subtype, university, page), {
    success: (plans, hasMorePages) =>
      GroupOccupancyActions.groupOccupancyStudyPlansSuccess(
        plans.map((plan) => ({ ...plan, name: plan.nombre_programa })),
        hasMorePages,
      ),
    failure: GroupOccupancyActions.groupOccupancyStudyPlansFailure,
    wrongData: 'Wrong data received after group occupancy study plans api call',
  });

export function* getGroupOccupancyDetails(api: Api, { page }: ActionFor<'groupOccupancyDetailRequest'>) {
  const { filters, search, groupOccupancyActivePeriod } = yield* select(
    ({ groupOccupancy }: StoreState) => groupOccupancy,
  );
  // The slice stores only bounds that narrow the range, so missing ones are filled in here: {
  // maxOccupancy: 10 } asks for 0 to 10 per cent, and null filters for 0 to 100.
  const { university, subtype, studyPlan, minOccupancy = 0, maxOccupancy = 100 } = filters ?? {};
  const query = {
    min_percent: minOccupancy,
    max_percent: maxOccupancy,
    center_code: university?.codigo_centro,
    subtype_study_code: subtype?.codigo_subtipoestudio,
    program_code: studyPlan?.codigo_programa,
    subject: search || undefined,
    academic_period: groupOccupancyActivePeriod ?? undefined,
    page,
  };
  yield* fetchPage(() => api.getGroups(query), {
    success: GroupOccupancyActions.groupOccupancyDetailSuccess,
    failure: GroupOccupancyActions.groupOccupancyDetailFailure,
    wrongData: 'Wrong data received after group occupancy detail api call',
  });
}
