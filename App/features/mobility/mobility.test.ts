/*
 * Runs the feature's real slice, workflows and API object against prepared answers and checks what
 * is sent and what ends up in the store. The helper gives back the recorded calls, the table of
 * answers and the store, so a test can change an answer between two requests. Covered are the
 * filtered list with its reset, a lookup before and after a failure, and the outcomes of asking
 * for a place.
 */
import { sendChange } from '../../core/store/changes';
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { jobOffers } from '../jobOffers';
import JobOffersActions from '../jobOffers/jobOffersSlice';
import { mobility } from '.';
import MobilityGrantsActions from './mobilityGrantsSlice';

/**
 * These paths are the keys of the prepared answers, so they have to equal those in
 * MobilityGrantsApi.
 */
const GRANTS = '/ac/mobility/placesstudentoffered';
const COUNTRIES = '/ac/mobility/countriesstudentoffered';
const REQUEST = '/ac/mobility/studentrequest';

test('the list is asked for with the codes of its filters, and a reset reaches those of other lists', async () => {
  const { ask, calls, store } = await openFeatures([mobility, jobOffers], { [GRANTS]: { items: [], hasMore: true } });
  // Filters and search go into the store before the request, since the workflow reads them from
  // there and the action carries only 'S' and page 2.
  store.dispatch(
    MobilityGrantsActions.setFilters({ country: { codigo_pais: 'IT' }, duration: { codigo_duracion: 'S1' } }),
  );
  store.dispatch(MobilityGrantsActions.setMobilityGrantsSearch('botany'));
  await ask(MobilityGrantsActions.mobilityGrantsSubjectsRequest('S', 2));
  expect(calls[0]?.queryParams).toMatchObject({
    square_name: 'botany',
    target_country: 'IT',
    duration_mobility: 'S1',
    enroll: 'S',
    page: 2,
  });

  // Job offers get a filter of their own first; otherwise their null after the reset would prove
  // nothing.
  store.dispatch(JobOffersActions.setJobOffersFilters({ companyCode: { codigo_empresa: 'E1' } }));
  store.dispatch(MobilityGrantsActions.resetFilters());
  expect([store.getState().mobilityGrants.filters, store.getState().jobOffers.filters]).toEqual([null, null]);
});

test('a lookup has named options page by page, and none of a former search after a failure', async () => {
  const { ask, answers, calls } = await openFeatures([mobility], {
    [COUNTRIES]: { items: [{ codigo_pais: 'IT', nombre_pais: 'Italy' }], hasMore: true },
  });
  // The stored option has gained a name, 'Italy', taken from nombre_pais.
  expect((await ask(MobilityGrantsActions.mobilityGrantsCountriesRequest('it', 1))).mobilityGrants).toMatchObject({
    countries: [{ codigo_pais: 'IT', name: 'Italy' }],
    countriesHasMorePages: true,
    loadingCountries: false,
  });
  expect(calls[0]?.queryParams).toMatchObject({ country_name: 'it', page: 1 });
  // The answers are looked up afresh for each call, so the next request fails. Its search differs
  // from the first, and the Italian option must not remain as if it matched 'sw'.
  answers[COUNTRIES] = new Error('down');
  expect((await ask(MobilityGrantsActions.mobilityGrantsCountriesRequest('sw'))).mobilityGrants).toMatchObject({
    countries: null,
    loadingCountries: false,
  });
});

test('a grant is requested only when the answer holds nothing, and may be when it says nothing', async () => {
  // Has to be stored before a request is made, because the workflow reads it then and sends it as
  // persona.
  await DevicePreferences.setItem('user_identity', 'P1');
  const { answers, calls, store } = await openFeatures([mobility]);
  // Sets the answer, sends the request and resolves with the outcome and the payload of the
  // closing action, without its type.
  const request = (answer: unknown) => {
    answers[REQUEST] = answer;
    return new Promise((resolve) => {
      sendChange(
        store.dispatch,
        MobilityGrantsActions.mobilityGrantsSubscribeRequest('501', '7001', 'N'),
        ({ type: _type, ...payload }, hasSucceeded) => resolve([hasSucceeded, payload]),
      );
    });
  };
  // The body is JSON text, as a server would send it; the title of its error is expected as the
  // error of the failure.
  const refusal = { response: { statusCode: 409, body: JSON.stringify({ errors: [{ title: 'No places left' }] }) } };
  expect(await request('')).toEqual([true, {}]);
  // An empty list counts as holding nothing, so this succeeds.
  expect(await request([])).toEqual([true, {}]);
  // Any content means failure, even a message that reads 'OK', and no error text is passed on.
  expect(await request({ message: 'OK' })).toEqual([false, {}]);
  expect(await request(Object.assign(new Error('Conflict'), refusal))).toEqual([false, { error: 'No places left' }]);
  // Four requests give 3: two successes and the failure without a reason, after which the place
  // may have been requested all the same. The refusal with a reason does not count.
  expect(store.getState().mobilityGrants.changeCount).toBe(3);
  expect(calls[0]?.body).toEqual({
    persona: 'P1',
    codigo_programa: '501',
    codigo_detalle_plaza: '7001',
    compartir_datos: 'N',
  });
});
