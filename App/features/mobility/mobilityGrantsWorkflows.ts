/*
 * Answers the feature's request actions by calling the API and turning the outcome into success or
 * failure actions. Shared helpers do the fetching and error handling, so each workflow mainly
 * names its call and its actions. Two workflows need more than their action holds: the list reads
 * filters and search from the store, and the request for a place reads the stored identity.
 */
import { call, select } from 'typed-redux-saga';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import { fetchPage } from '../shared/answerWith';
import { changeWith, isEmptyAnswer } from '../shared/changeWith';
import { fetchLookup } from '../shared/lookups/lookups';
import type { MobilityGrantsApi } from './MobilityGrantsApi';
import MobilityGrantsActions from './mobilityGrantsSlice';

/**
 * Derived from the API object, which is imported as a type only; the real one arrives through the
 * bindings.
 */
type Api = typeof MobilityGrantsApi;
/**
 * Gives the payload type of an action from its creator, so a changed creator shows up here as a
 * type error.
 */
type ActionFor<Name extends keyof typeof MobilityGrantsActions> = ReturnType<(typeof MobilityGrantsActions)[Name]>;

/**
 * Filters and search are read when the workflow runs, not when the action was made, so they must
 * be in the store before the request is dispatched. Only enroll and page come from the action.
 */
export function* getMobilityGrantsSubjects(api: Api, { enroll, page }: ActionFor<'mobilityGrantsSubjectsRequest'>) {
  const { filters, search } = yield* select(({ mobilityGrants }: StoreState) => mobilityGrants);
  yield* fetchPage(() => api.getSubjects(enroll, page, filters, search), {
    success: MobilityGrantsActions.mobilityGrantsSubjectsSuccess,
    failure: MobilityGrantsActions.mobilityGrantsSubjectsFailure,
    wrongData: 'Wrong data received after mobility grants subjects api call',
    log: 'Becas OK',
  });
}

/**
 * No generator of its own is needed, since nothing is read first; it returns the one that
 * fetchPage makes.
 */
export const getMobilityGrantsStudyPlans = (api: Api, { mobilityType }: ActionFor<'mobilityGrantsStudyPlansRequest'>) =>
  fetchPage(() => api.getStudyPlans(mobilityType), {
    success: MobilityGrantsActions.mobilityGrantsStudyPlansSuccess,
    failure: MobilityGrantsActions.mobilityGrantsStudyPlansFailure,
    wrongData: 'Wrong data received after mobility grants study plans api call',
  });

/**
 * The inner generator returns its success action and does not dispatch it; changeWith takes it
 * from there and makes the failure action when something is thrown. In the tests a refusal titled
 * 'No places left' ends as a failure with that error.
 */
export const mobilityGrantsSubscribe = (
  api: Api,
  { studyPlanCode, grantCode, share }: ActionFor<'mobilityGrantsSubscribeRequest'>,
) =>
  changeWith(MobilityGrantsActions.mobilityGrantsSubscribeFailure, function* () {
    // May be null when nothing is stored; it is then sent as null.
    const persona = yield* call(DevicePreferences.getItem, 'user_identity');
    const { data } = yield* call(api.subscribe, persona, studyPlanCode, grantCode, share);
    // An answer with content means the request was not accepted, even though the call itself went
    // through. This message does not reach the failure action, which then has no error.
    if (!isEmptyAnswer(data)) throw new Error('Mobility grants subscription error received from api call');
    return MobilityGrantsActions.mobilityGrantsSubscribeSuccess();
  });

/**
 * The first function picks the call from the API. nameOf supplies the name under which an option
 * is listed, as each lookup has a name field of its own.
 */
export const getMobilityGrantsTypes = fetchLookup(({ getTypes }: Api) => getTypes, {
  nameOf: ({ nombre_tipo_movilidad }) => nombre_tipo_movilidad,
  success: MobilityGrantsActions.mobilityGrantsTypesSuccess,
  failure: MobilityGrantsActions.mobilityGrantsTypesFailure,
  wrongData: 'Wrong data received after mobility grants types api call',
});

/**
 * The record { codigo_pais: 'IT', nombre_pais: 'Italy' } is stored with the name 'Italy' added.
 */
export const getMobilityGrantsCountries = fetchLookup(({ getCountries }: Api) => getCountries, {
  nameOf: ({ nombre_pais }) => nombre_pais,
  success: MobilityGrantsActions.mobilityGrantsCountriesSuccess,
  failure: MobilityGrantsActions.mobilityGrantsCountriesFailure,
  wrongData: 'Wrong data received after mobility grants countries api call',
});

/**
 * The name is that of the university record, the same field that a grant carries.
 */
export const getMobilityGrantsUniversities = fetchLookup(({ getUniversities }: Api) => getUniversities, {
  nameOf: ({ nombre_universidad }) => nombre_universidad,
  success: MobilityGrantsActions.mobilityGrantsUniversitiesSuccess,
  failure: MobilityGrantsActions.mobilityGrantsUniversitiesFailure,
  wrongData: 'Wrong data received after mobility grants universities api call',
});

/**
 * Follows the same pattern; the code of the chosen duration later goes out as duration_mobility.
 */
export const getMobilityGrantsDurations = fetchLookup(({ getDurations }: Api) => getDurations, {
  nameOf: ({ nombre_duracion }) => nombre_duracion,
  success: MobilityGrantsActions.mobilityGrantsDurationsSuccess,
  failure: MobilityGrantsActions.mobilityGrantsDurationsFailure,
  wrongData: 'Wrong data received after mobility grants durations api call',
});
