/*
 * Runs the feature's slice, bindings and workflows together against prepared answers, and checks
 * two helpers by themselves. openFeatures takes the answers by path, `calls` collects what was
 * sent, and `ask` gives the state after a request. Answers can be replaced between requests, which
 * lets one test go through several outcomes.
 */
import { sendChange } from '../../../core/store/changes';
import { openFeatures } from '../../../testing/openFeatures';
import { serviceCommissions } from '.';
import { summarizeTravel } from './components/summarizeTravel';
import { getEditTravelData } from './getEditTravelData';
import ServiceCommissionsActions from './serviceCommissionsSlice';

const TRIPS = '/ec/commissions/servicecommissions';
const DOCUMENTS = '/ec/commissions/documentcommissions';
const COUNTRIES = '/ec/commissions/countriescommissions';

test('the list is asked for with its search and filters, and a record without a trip is left out', async () => {
  // Of the four records only the first has a trip with an id; a missing, a null and an empty
  // `comision` are dropped.
  const { store, ask, calls } = await openFeatures([serviceCommissions], {
    [TRIPS]: { items: [{ comision: { id_comision: 7 } }, {}, { comision: null }, { comision: {} }], hasMore: true },
    [COUNTRIES]: { items: [{ id_pais: 253 }], hasMore: false },
  });
  // The request itself carries only a page, so search and filters have to be in the store before
  // it is sent.
  store.dispatch(ServiceCommissionsActions.setServiceCommissionsSearch('fair'));
  store.dispatch(
    ServiceCommissionsActions.setServiceCommissionsFilters({
      status: { codigo: '002' },
      minAmount: 0,
      maxAmount: 300,
    }),
  );
  const { commissions } = (await ask(ServiceCommissionsActions.serviceCommissionsRequest())).serviceCommissions;
  expect(commissions).toMatchObject({ newPage: [{ id_comision: 7 }], hasMorePages: true, loading: false });
  // A minimum of 0 sets no limit and is sent as undefined, while the maximum of 300 goes out as it
  // is.
  expect(calls[0]?.queryParams).toMatchObject({
    page: 0,
    query_string: 'fair',
    status_code: '002',
    amount_min: undefined,
    amount_max: 300,
  });

  // Countries have a search and pages of their own.
  const state = await ask(ServiceCommissionsActions.serviceCommissionsCountriesRequest());
  expect(calls[1]?.queryParams).toMatchObject({ query_string: undefined });
  // toBe compares identity: asking for countries must leave the very same list of trips in the
  // state.
  expect(state.serviceCommissions.commissions).toBe(commissions);
});

test('only the trip that was opened is a detail', async () => {
  const { ask, answers, calls } = await openFeatures([serviceCommissions], {
    [TRIPS]: { items: [{ comision: { id_comision: 7 } }] },
  });
  const open = async (id?: number) =>
    (await ask(ServiceCommissionsActions.serviceCommissionsDetailRequest(id))).serviceCommissions;
  expect(await open(7)).toMatchObject({ detail: { id_comision: 7 }, detailId: 7, loadingDetail: false });

  const failed = { detail: null, loadingDetail: false, isDetailServiceError: true };
  // Without an id the request fails before anything is sent, so the one call is still that for
  // trip 7.
  expect(await open()).toMatchObject(failed);
  expect(calls).toHaveLength(1);
  // No record, a record without a trip, a text in place of an object and a failed call all end
  // alike, and trip 7 doesn't linger under the id 8.
  for (const answer of [{ items: [] }, { items: [{}] }, 'Service stopped', new Error('down')]) {
    answers[TRIPS] = answer;
    expect(await open(8)).toMatchObject(failed);
  }
});

test('what is saved needs a yes, what is deleted an empty answer, and refusals bring their words', async () => {
  const { store, answers, calls } = await openFeatures([serviceCommissions]);
  const {
    serviceCommissionsEditRequest: edit,
    serviceCommissionsDeleteRequest: remove,
    serviceCommissionsAddDocumentRequest: attach,
    serviceCommissionsDeleteDocumentRequest: detach,
  } = ServiceCommissionsActions;
  // Resolves to whether the change succeeded, followed by the values of the closing action without
  // its type, in the order in which its creator lists them. A saved edit therefore gives true, the
  // trip and the message.
  const send = (path: string, answer: unknown, request: Parameters<typeof sendChange>[1]) => {
    answers[path] = answer;
    return new Promise((resolve) => {
      sendChange(store.dispatch, request, ({ type: _type, ...payload }, hasSucceeded) =>
        resolve([hasSucceeded, ...Object.values(payload)]),
      );
    });
  };
  const trip = { commissionId: 7, summary: 'Fair', observations: '', type: 'V' as const, travels: [{}] };
  // The body of a refusal is JSON in a text; the title of its error becomes the message that the
  // user gets.
  const late = { response: { statusCode: 400, body: JSON.stringify({ errors: [{ title: 'Too late' }] }) } };
  const file = { type: 'image/png', name: 'ticket.png', content: 'AAAA', description: 'Ticket' };

  expect(await send(TRIPS, { success: true, message: 'Saved' }, edit(trip))).toEqual([true, trip, 'Saved']);
  // Empty observations are sent as undefined, not as an empty text.
  expect(calls[0]?.body).toEqual({
    id_comision: 7,
    descripcion: 'Fair',
    observacion: undefined,
    tipo_itinerario: 'V',
    viajes: [{}],
  });
  expect(await send(TRIPS, Object.assign(new Error('Bad request'), late), edit(trip))).toEqual([false, 'Too late']);
  expect(await send(DOCUMENTS, { success: false }, attach(file, 7))).toEqual([false]);
  // The content of the file is the body by itself; its name, description and type travel in the
  // query.
  expect(calls.at(-1)).toMatchObject({
    queryParams: { commission_id: 7, attached_name: 'ticket.png', attached_desc: 'Ticket', mimetype: 'image/png' },
    body: 'AAAA',
  });
  // For a deletion even `success: true` is a refusal, and its message is the reason; only the
  // empty answer in the next line means done.
  expect(await send(TRIPS, { success: true, message: 'Paid' }, remove(7))).toEqual([false, 'Paid']);
  expect(await send(TRIPS, '', remove(7))).toEqual([true]);
  expect(await send(DOCUMENTS, '', detach(70, 7))).toEqual([true]);
  // The saved edit and the deleted trip make two. Refusals that came with an answer don't count,
  // and neither do changes to documents.
  expect(store.getState().serviceCommissions.changeCount).toBe(2);
  // It may be deleted all the same.
  expect(await send(TRIPS, new Error('Network error'), remove(7))).toEqual([false]);
  // A lost connection leaves the outcome open, so it is counted like a change.
  expect(store.getState().serviceCommissions.changeCount).toBe(3);
});

// `between` counts the places on the way to the destination: A-B B-C C-A leads to C with one in
// between, and the last leg only brings the traveller back. A lone A-B has an end only when there
// may be several places.
test.each([
  ['A-B', false, { destination: 'B', comesBack: false, end: undefined }],
  ['A-B', true, { destination: 'B', comesBack: false, end: 'B' }],
  ['A-B B-A', false, { destination: 'B', comesBack: true, end: 'A' }],
  ['A-B B-C', true, { destination: 'C', comesBack: false, between: 1, end: 'C' }],
  ['A-B B-C C-A', true, { destination: 'C', comesBack: true, between: 1, end: 'A' }],
  ['A-B B-C C-D D-A', true, { destination: 'D', comesBack: true, between: 2, end: 'A' }],
])('a card tells where %s leads (several places: %s)', (route, multiple, summary) => {
  // Each letter serves as both place and time, so an end of 'A' is the time at which the last leg
  // arrives at A.
  const legs = route.split(' ').map((leg) => {
    const [from, to] = leg.split('-');
    return { loc_origen: from, loc_destino: to, fecha_inicio: from, fecha_fin: to };
  });
  expect(summarizeTravel(legs, multiple)).toEqual({ origin: 'A', start: 'A', ...summary });
});

test('the editor gets a trip there and back as one leg, and all legs of any other', () => {
  const viajes = [
    { fecha_desde: '1', fecha_hasta: '2', localidad_origen: 'Home', pais_origen: 'ESPAÑA', localidad_destino: 'Away' },
    { fecha_desde: '3', fecha_hasta: '4' },
  ];
  // The start comes from the first leg and the end from the second: '1' to '4'. The destination
  // has no country, so its name is 'Away' without a comma.
  const [only, ...rest] = getEditTravelData({ tipo_itinerario: 'V', viajes }, 7).travels ?? [];
  expect(only).toMatchObject({
    ...{ fecha_desde: '1', fecha_hasta: '4' },
    ...{ nombre_origen: 'Home, ESPAÑA', nombre_destino: 'Away' },
  });
  expect(rest).toEqual([]);
  // Type 'M' keeps both legs with their own dates; toMatchObject lets the added names pass.
  expect(getEditTravelData({ tipo_itinerario: 'M', viajes }, 7).travels).toMatchObject(viajes);
});
