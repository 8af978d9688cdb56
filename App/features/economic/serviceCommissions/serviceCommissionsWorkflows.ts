/*
 * Sagas that carry the service commission requests to the back end and answer them with a success
 * or failure action. Paged lists go through fetchPage, single records through answerWith and
 * changes through changeWith; each gets the failure creator and a way to build the success action.
 * Inside the generators, throwing is how an answer is rejected, so a success action is built only
 * once all checks have passed. The trip list takes its filters and search text from the store,
 * while the country and location lists get theirs from the action.
 */
import { call, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { Refusal } from '../../../core/api/failure';
import type { StoreState } from '../../../core/store/StoreState';
import { answerWith, fetchPage, personsZone, readItems } from '../../shared/answerWith';
import { changeWith, isEmptyAnswer } from '../../shared/changeWith';
import { fetchLookup } from '../../shared/lookups/lookups';
import type { ChangeAnswer, CommissionItem, ServiceCommission, ServiceCommissionsApi } from './ServiceCommissionsApi';
import ServiceCommissionsActions from './serviceCommissionsSlice';

type Api = typeof ServiceCommissionsApi;
type ActionFor<Name extends keyof typeof ServiceCommissionsActions> = ReturnType<
  (typeof ServiceCommissionsActions)[Name]
>;

/**
 * The varying part brings its own leading space: '' gives "service commissions api call" and '
 * detail' gives "service commissions detail api call".
 */
const wrongData = (what: string) => `Wrong data received after service commissions${what} api call`;

/** A trip without its identifier could be neither opened nor changed. */
const commissionsOf = (items: CommissionItem[]): ServiceCommission[] =>
  items.flatMap(({ comision }) => (comision?.id_comision ? [comision] : []));

/**
 * The action carries just the page. Filters and search text are read when the saga runs, so a
 * change to them has to be in the store before this request is handled.
 */
export function* getServiceCommissions(api: Api, { page }: ActionFor<'serviceCommissionsRequest'>) {
  const { filters, search } = yield* select(({ serviceCommissions }: StoreState) => serviceCommissions);
  const zone = yield* personsZone();
  yield* fetchPage<CommissionItem>(() => api.getServiceCommissions(page, search, filters, zone), {
    // Dropping trips without an identifier doesn't touch hasMorePages: a page of 20 items with one
    // such trip gives 19 trips and the same flag.
    success: (items, hasMorePages) =>
      ServiceCommissionsActions.serviceCommissionsSuccess(commissionsOf(items), hasMorePages),
    failure: ServiceCommissionsActions.serviceCommissionsFailure,
    wrongData: wrongData(''),
    log: 'Comisiones de servicio OK',
  });
}

/**
 * Returns the generator of fetchPage itself, so it can be run as a saga without being one. The
 * flag for more pages is left out, as the widget has no next page to ask for.
 */
export const getServiceCommissionsWidget = (api: Api) =>
  fetchPage<CommissionItem>(() => api.getRecents(), {
    success: (items) => ServiceCommissionsActions.serviceCommissionsWidgetSuccess(commissionsOf(items)),
    failure: ServiceCommissionsActions.serviceCommissionsWidgetFailure,
    wrongData: wrongData(' widgets'),
  });

export const getServiceCommissionsDetail = (api: Api, { commissionId }: ActionFor<'serviceCommissionsDetailRequest'>) =>
  answerWith(ServiceCommissionsActions.serviceCommissionsDetailFailure, function* () {
    // The call without an id is that of the list, whose first trip would stand for the one that was opened.
    if (!commissionId) throw new Error('No service commission to ask for');
    // The method is handed over without its object, so it must not rely on "this".
    const { data } = yield* call(api.getServiceCommissionsDetail, commissionId);
    // The detail is wrapped like an item of the list, and only the first item counts. An empty
    // list or an item without a trip gives undefined here, which the next check turns into a
    // failure.
    const detail = readItems(data, wrongData(' detail'))[0]?.comision;
    if (!detail) throw new Error(wrongData(' detail'));
    return ServiceCommissionsActions.serviceCommissionsDetailSuccess(detail);
  });

/**
 * The success creator is passed as it is, so its parameters have to stay in the order in which
 * fetchPage hands them over: the items, then whether more pages follow.
 */
export const getServiceCommissionsCountries = (
  api: Api,
  { search, page }: ActionFor<'serviceCommissionsCountriesRequest'>,
) =>
  fetchPage(() => api.getCountries(search, page), {
    success: ServiceCommissionsActions.serviceCommissionsCountriesSuccess,
    failure: ServiceCommissionsActions.serviceCommissionsCountriesFailure,
    wrongData: wrongData(' countries'),
  });

/**
 * The api takes search, page and country by position, with the country last, although the action
 * is read with the country first.
 */
export const getServiceCommissionsLocations = (
  api: Api,
  { countryId, search, page }: ActionFor<'serviceCommissionsLocationsRequest'>,
) =>
  fetchPage(() => api.getLocations(search, page, countryId), {
    success: ServiceCommissionsActions.serviceCommissionsLocationsSuccess,
    failure: ServiceCommissionsActions.serviceCommissionsLocationsFailure,
    wrongData: wrongData(' locations'),
  });

export const getServiceCommissionsLocationsProposedSources = (api: Api) =>
  fetchPage(() => api.getLocationsProposedSources(), {
    success: ServiceCommissionsActions.serviceCommissionsLocationsProposedSourcesSuccess,
    failure: ServiceCommissionsActions.serviceCommissionsLocationsProposedSourcesFailure,
    wrongData: wrongData(' locations proposed sources'),
  });

/**
 * The answer is one object and not a page of items, so fetchPage doesn't fit and the check is made
 * here.
 */
export const getServiceCommissionsLocationsProposedSourcesDefault = (api: Api) =>
  answerWith(ServiceCommissionsActions.serviceCommissionsLocationsProposedSourcesDefaultFailure, function* () {
    const { data } = yield* call(api.getLocationsProposedSourcesDefault);
    // An empty answer is a failure here, whereas the deletions below take the very same check as
    // their sign of success.
    if (!data || isEmptyAnswer(data)) throw new Error(wrongData(' locations proposed sources default'));
    return ServiceCommissionsActions.serviceCommissionsLocationsProposedSourcesDefaultSuccess(data);
  });

export const getServiceCommissionsLocationsProposedDestinations = (api: Api) =>
  fetchPage(() => api.getLocationsProposedDestinations(), {
    success: ServiceCommissionsActions.serviceCommissionsLocationsProposedDestinationsSuccess,
    failure: ServiceCommissionsActions.serviceCommissionsLocationsProposedDestinationsFailure,
    wrongData: wrongData(' locations proposed destinations'),
  });

/**
 * Built once when the module loads. The first argument picks the call out of the api, which is
 * known only when the saga runs, and nameOf tells which field serves as the name.
 */
export const getServiceCommissionsStatuses = fetchLookup(({ getStatuses }: Api) => getStatuses, {
  nameOf: ({ nombre }) => nombre,
  success: ServiceCommissionsActions.serviceCommissionsStatusesSuccess,
  failure: ServiceCommissionsActions.serviceCommissionsStatusesFailure,
  wrongData: wrongData(' statuses'),
});

/** What is saved or attached has to be accepted in so many words; a deletion, by an answer that holds nothing. */
function* readMessage(request: () => Promise<ApiResponse<ChangeAnswer>>) {
  const { data } = yield* call(request);
  // The comparison is strict: a missing body, a missing flag, 1 or "true" are all refused. The
  // whole answer goes into the Refusal, so that what the back end said isn't lost.
  if (data?.success !== true) throw new Refusal(data);
  return data.message;
}

function* expectNothing(request: () => Promise<ApiResponse<unknown>>) {
  const { data } = yield* call(request);
  // Anything that isEmptyAnswer doesn't count as empty is taken for a refusal, so a delete call
  // that starts to confirm with a body would be reported as failed.
  if (!isEmptyAnswer(data)) throw new Refusal(data);
}

export const addServiceCommission = (api: Api, { commission }: ActionFor<'serviceCommissionsAddRequest'>) =>
  changeWith(ServiceCommissionsActions.serviceCommissionsAddFailure, function* () {
    // A refusal leaves the generator at this line, so the success action below is never built for
    // a trip that wasn't accepted.
    const message = yield* readMessage(() => api.addServiceCommission(commission));
    return ServiceCommissionsActions.serviceCommissionsAddSuccess(message);
  });

export const editServiceCommission = (api: Api, { commission }: ActionFor<'serviceCommissionsEditRequest'>) =>
  changeWith(ServiceCommissionsActions.serviceCommissionsEditFailure, function* () {
    const message = yield* readMessage(() => api.editServiceCommission(commission));
    // The success action carries the trip as it was sent, because the answer is read for its
    // message only. Changes that the back end makes while saving are not in it.
    return ServiceCommissionsActions.serviceCommissionsEditSuccess(commission, message);
  });

export const deleteServiceCommission = (api: Api, { commissionId }: ActionFor<'serviceCommissionsDeleteRequest'>) =>
  changeWith(ServiceCommissionsActions.serviceCommissionsDeleteFailure, function* () {
    // An accepted deletion yields no message, so the success action has nothing to carry.
    yield* expectNothing(() => api.deleteServiceCommission(commissionId));
    return ServiceCommissionsActions.serviceCommissionsDeleteSuccess();
  });

export const addDocumentServiceCommission = (
  api: Api,
  { file, commissionId }: ActionFor<'serviceCommissionsAddDocumentRequest'>,
) =>
  changeWith(ServiceCommissionsActions.serviceCommissionsAddDocumentFailure, function* () {
    // The file comes first and the trip second, the reverse of deleteDocument, where the trip
    // leads.
    const message = yield* readMessage(() => api.addDocument(file, commissionId));
    return ServiceCommissionsActions.serviceCommissionsAddDocumentSuccess(message);
  });

export const deleteDocumentServiceCommission = (
  api: Api,
  { attachedId, commissionId }: ActionFor<'serviceCommissionsDeleteDocumentRequest'>,
) =>
  changeWith(ServiceCommissionsActions.serviceCommissionsDeleteDocumentFailure, function* () {
    // The api wants the trip before the attachment, while the action is read the other way round.
    // Swapping the two would ask for a different document.
    yield* expectNothing(() => api.deleteDocument(commissionId, attachedId));
    return ServiceCommissionsActions.serviceCommissionsDeleteDocumentSuccess();
  });
