/*
 * Connects the feature's request actions to the API. Each workflow takes the API as an argument
 * and hands a call to a shared fetch helper, along with the success and failure actions that carry
 * the outcome to the slice. The list reads its search and filters from the store, whereas the
 * widget goes through the same endpoint without them.
 */
import { select } from 'typed-redux-saga';
import type { StoreState } from '../../../core/store/StoreState';
import { fetchPage, fetchRecord, personsZone } from '../../shared/answerWith';
import { fetchLookup } from '../../shared/lookups/lookups';
import type { PurchaseRequestsApi } from './PurchaseRequestsApi';
import PurchaseRequestsActions from './purchaseRequestsSlice';

type Api = typeof PurchaseRequestsApi;
/**
 * Takes the action's type from its creator, so a change to a creator's payload shows up here as a
 * type error.
 */
type ActionFor<Name extends keyof typeof PurchaseRequestsActions> = ReturnType<(typeof PurchaseRequestsActions)[Name]>;

const WRONG_REQUESTS = 'Wrong data received after purchase requests api call';

export function* getPurchaseRequests(api: Api, { page }: ActionFor<'purchaseRequestsRequest'>) {
  // The action carries just the page. Search and filters are read when the workflow runs, so they
  // must be in the store before the request is dispatched.
  const { search, filters } = yield* select(({ purchaseRequests }: StoreState) => purchaseRequests);
  const zone = yield* personsZone();
  yield* fetchPage(() => api.getPurchaseRequests(page, search, filters, zone), {
    success: PurchaseRequestsActions.purchaseRequestsSuccess,
    failure: PurchaseRequestsActions.purchaseRequestsFailure,
    wrongData: WRONG_REQUESTS,
    log: 'Solicitud de compra OK',
  });
}

export const getPurchaseRequestsDetail = (api: Api, { id }: ActionFor<'purchaseRequestsDetailRequest'>) =>
  fetchRecord(() => api.getPurchaseRequestsDetail(id), {
    success: PurchaseRequestsActions.purchaseRequestsDetailSuccess,
    failure: PurchaseRequestsActions.purchaseRequestsDetailFailure,
    wrongData: WRONG_REQUESTS,
  });

/**
 * The description doubles as the status's name, and the filter screen uses it as the item's key as
 * well.
 */
export const getPurchaseRequestsStatus = fetchLookup(({ getStatus }: Api) => getStatus, {
  nameOf: ({ descripcion_estado }) => descripcion_estado,
  success: PurchaseRequestsActions.purchaseRequestsStatusSuccess,
  failure: PurchaseRequestsActions.purchaseRequestsStatusFailure,
  wrongData: 'Wrong data received after statuses api call',
});

export const getPurchaseRequestsTypes = (api: Api) =>
  fetchPage(api.getTypes, {
    // Codes become text before the filter runs, so code 0 turns into '0', which is truthy, and is
    // kept. A missing code or description becomes '' and its entry is dropped, since a tag needs
    // both.
    success: (types) =>
      PurchaseRequestsActions.purchaseRequestsTypesSuccess(
        types
          .map(({ codigo_tipo, descripcion_tipo }) => ({
            tid: String(codigo_tipo ?? ''),
            name: String(descripcion_tipo ?? ''),
          }))
          .filter(({ tid, name }) => tid && name),
      ),
    failure: PurchaseRequestsActions.purchaseRequestsTypesFailure,
    wrongData: 'Wrong data received after types api call',
  });

/**
 * No search, filters or zone are passed, so narrowing the list doesn't change what the home screen
 * shows.
 */
export const getPurchaseRequestsWidget = (api: Api) =>
  fetchPage(() => api.getPurchaseRequests(0), {
    // Four requests on the page give the first three; a page with fewer gives them all.
    success: (requests) => PurchaseRequestsActions.purchaseRequestsWidgetSuccess(requests.slice(0, 3)),
    failure: PurchaseRequestsActions.purchaseRequestsWidgetFailure,
    wrongData: 'Wrong data received after purchase requests widget api call',
  });
