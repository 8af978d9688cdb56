/*
 * Runs the purchase requests feature against answers keyed by path and checks what is sent and
 * what lands in the store. Each test opens its own store; ask dispatches a request and gives back
 * the state that results, while calls keeps the requests in the order they were made. Answers can
 * be swapped between two asks, which is how a failure after a success is played.
 */
import { openFeatures } from '../../../testing/openFeatures';
import { purchaseRequests } from '.';
import PurchaseRequestsActions from './purchaseRequestsSlice';

const LIST = '/ec/requests/personrequest';
const DETAIL = '/ec/requests/requestdetail';
const TYPES = '/ec/requests/requesttypes';

test('the list is asked with what it is narrowed by, the home screen with nothing', async () => {
  const items = [1, 2, 3, 4].map((id_solicitud) => ({ id_solicitud }));
  const { store, ask, calls } = await openFeatures([purchaseRequests], { [LIST]: { items, hasMore: true } });
  store.dispatch(PurchaseRequestsActions.setPurchaseRequestsSearch(' chair'));
  store.dispatch(PurchaseRequestsActions.setPurchaseRequestsFilters({ status: { name: 'ALTA' }, type: '2' }));
  await ask(PurchaseRequestsActions.purchaseRequestsRequest(1));
  expect(calls[0]?.queryParams).toMatchObject({ page: 1, query_string: ' chair', status: 'ALTA', type: '2' });

  const state = await ask(PurchaseRequestsActions.purchaseRequestsWidgetRequest());
  expect(state.purchaseRequests.widgetRequests).toEqual(items.slice(0, 3));
  // Keys whose value is undefined are dropped first, so the exact comparison below proves that the
  // search and filters still in the store from the first request don't reach this one.
  const asked = Object.entries(calls[1]?.queryParams ?? {}).filter(([, value]) => value !== undefined);
  expect(asked).toEqual([
    ['language', expect.any(String)],
    ['page', 0],
  ]);
});

test('only a record is the detail of a purchase, which outlasts a failed renewal and is never that of another one', async () => {
  const { ask, answers } = await openFeatures([purchaseRequests], { [DETAIL]: { descripcion: 'Chairs' } });
  const { purchaseRequestsDetailRequest } = PurchaseRequestsActions;
  expect((await ask(purchaseRequestsDetailRequest(1))).purchaseRequests).toMatchObject({
    detail: { descripcion: 'Chairs' },
    detailId: 1,
  });
  // The id changes from the number 1 to the text '1' and still means the same purchase, so its
  // record has to survive the error.
  answers[DETAIL] = new Error('down');
  expect((await ask(purchaseRequestsDetailRequest('1'))).purchaseRequests.detail).toEqual({ descripcion: 'Chairs' });
  // For purchase 2 the record of purchase 1 must be gone, whether the answer is an empty text, a
  // message, a list or an error.
  for (const answer of ['', 'Service stopped', [], new Error('down')]) {
    answers[DETAIL] = answer;
    expect((await ask(purchaseRequestsDetailRequest(2))).purchaseRequests).toMatchObject({
      detail: null,
      loadingDetail: false,
      isDetailServiceError: true,
    });
  }
});

test('types are told by the text of their code', async () => {
  // Code 0 is a real code and becomes '0'; the entry without a code is left out.
  const { ask } = await openFeatures([purchaseRequests], {
    [TYPES]: { items: [{ codigo_tipo: 0, descripcion_tipo: 'Works' }, { descripcion_tipo: 'Without a code' }] },
  });
  expect((await ask(PurchaseRequestsActions.purchaseRequestsTypesRequest())).purchaseRequests.types).toEqual([
    { tid: '0', name: 'Works' },
  ]);
});
