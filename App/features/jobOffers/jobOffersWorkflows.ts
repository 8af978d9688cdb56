/*
 * Carries out the requests of job offers: each workflow calls the API, checks the answer and ends
 * in a success or a failure action of the slice. Lists and lookups leave the checking to shared
 * helpers. The detail and the request for an offer do their own, and an error thrown inside them
 * is left to the wrapper, which is given the failure action.
 */
import { call, select } from 'typed-redux-saga';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import { answerWith, fetchPage, readItems } from '../shared/answerWith';
import { changeWith, refusePage } from '../shared/changeWith';
import { fetchLookup } from '../shared/lookups/lookups';
import type { JobOffersApi } from './JobOffersApi';
import JobOffersActions from './jobOffersSlice';

type Api = typeof JobOffersApi;
/**
 * The type of an action, taken from its creator, so a changed payload in the slice shows up here
 * when compiling.
 */
type ActionFor<Name extends keyof typeof JobOffersActions> = ReturnType<(typeof JobOffersActions)[Name]>;

export function* getJobOffersData(api: Api, { enroll, page }: ActionFor<'jobOffersDataRequest'>) {
  // Read when the workflow runs, so new filters or a new search must be in the state before the
  // request is dispatched.
  const { filters, search } = yield* select(({ jobOffers }: StoreState) => jobOffers);
  yield* fetchPage(() => api.getOffers(enroll, page, filters, search), {
    success: JobOffersActions.jobOffersDataSuccess,
    failure: JobOffersActions.jobOffersDataFailure,
    wrongData: 'Wrong data received after job offers api call',
    log: 'Ofertas de empleo OK',
  });
}

export const getJobOffersDetail = (api: Api, { id }: ActionFor<'jobOffersDetailRequest'>) =>
  answerWith(JobOffersActions.jobOffersDetailFailure, function* () {
    const wrongData = 'Wrong data received after job offers detail api call';
    const { data } = yield* call(api.getOffersDetail, id);
    const [detail] = readItems(data, wrongData);
    // An empty list leaves detail undefined. Throwing turns that into a failure; otherwise the
    // screen would be told of success with no offer to show.
    if (!detail) throw new Error(wrongData);
    return JobOffersActions.jobOffersDetailSuccess(detail);
  });

/** Every answer that isn't an error is a yes. */
export const jobOffersSubscribe = (api: Api, { offerCode, typeCode }: ActionFor<'jobOffersSubscribeRequest'>) =>
  changeWith(JobOffersActions.jobOffersSubscribeFailure, function* () {
    // The person's identity is read from the device at each request and passed on as found, null
    // included.
    const persona = yield* call(DevicePreferences.getItem, 'user_identity');
    const { data } = yield* call(api.subscribe, persona, offerCode, typeCode);
    // Must come before the success. A page such as "<html>Bad gateway" is a text with no message,
    // so without this step it would count as a yes. An empty answer gets through, and its message
    // is undefined.
    refusePage(data);
    return JobOffersActions.jobOffersSubscribeSuccess(data?.message);
  });

/**
 * The first function picks the call, and nameOf the text to show: a record with
 * nombre_tipo_gestion "Job" gets the name "Job".
 */
export const getJobOffersTypes = fetchLookup(({ getManagementTypes }: Api) => getManagementTypes, {
  nameOf: ({ nombre_tipo_gestion }) => nombre_tipo_gestion,
  success: JobOffersActions.jobOffersTypesSuccess,
  failure: JobOffersActions.jobOffersTypesFailure,
  wrongData: 'Wrong data received after job offers types api call',
});

/**
 * Fetches places of practice in spite of its name, and fills practicePlaces in the state.
 */
export const getJobOffersCountries = fetchLookup(({ getPracticePlaces }: Api) => getPracticePlaces, {
  nameOf: ({ nombre_lugar_practica }) => nombre_lugar_practica,
  success: JobOffersActions.jobOffersCountriesSuccess,
  failure: JobOffersActions.jobOffersCountriesFailure,
  wrongData: 'Wrong data received after job offers countries api call',
});

/**
 * Companies are named by nombre_empresa alone; the branch belongs to an offer and isn't part of
 * this record.
 */
export const getJobOffersCompanies = fetchLookup(({ getCompanies }: Api) => getCompanies, {
  nameOf: ({ nombre_empresa }) => nombre_empresa,
  success: JobOffersActions.jobOffersCompaniesSuccess,
  failure: JobOffersActions.jobOffersCompaniesFailure,
  wrongData: 'Wrong data received after job offers companies api call',
});
