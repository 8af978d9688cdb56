/*
 * Runs the job offers feature against prepared answers, keyed by the path of the call, and checks
 * the state or the outcome that follows. It covers the detail, asking for an offer and the lookup
 * of management types, each from the action to the end of its workflow.
 */
import { sendChange } from '../../core/store/changes';
import { openFeatures } from '../../testing/openFeatures';
import { jobOffers } from '.';
import JobOffersActions from './jobOffersSlice';

const DETAIL = '/ac/employment/employmentdetail';
const REQUEST = '/ac/employment/employmentrequest';
const TYPES = '/ac/employment/managementtypes';

test('the detail is the first record, and an answer without one is a failure', async () => {
  // Two records, so that taking the last one or the whole list would show.
  const { ask, answers } = await openFeatures([jobOffers], {
    [DETAIL]: { items: [{ nombre_oferta: 'Turtles' }, { nombre_oferta: 'Birds' }] },
  });
  const { jobOffersDetailRequest } = JobOffersActions;
  expect((await ask(jobOffersDetailRequest('8001'))).jobOffers).toMatchObject({
    detail: { nombre_oferta: 'Turtles' },
    detailId: '8001',
    isDetailServiceError: false,
  });
  // An empty list, a text in place of data and a failed call must all end alike. The store still
  // holds "Turtles" from the request above, so a detail of null also proves that the earlier offer
  // is gone.
  for (const answer of [{ items: [] }, 'Service stopped', new Error('down')]) {
    answers[DETAIL] = answer;
    expect((await ask(jobOffersDetailRequest('8002'))).jobOffers).toMatchObject({
      detail: null,
      loadingDetail: false,
      isDetailServiceError: true,
    });
  }
});

test.each([
  { answer: '', isAccepted: true },
  { answer: { message: 'Asked for' }, isAccepted: true },
  { answer: '<html>Bad gateway', isAccepted: false },
  { answer: new Error('down'), isAccepted: false },
])('an offer is asked for: $answer', async ({ answer, isAccepted }) => {
  // Each row opens a store of its own, so no outcome leans on the one before. An empty answer is a
  // yes, while a web page sent as text is a no.
  const { store } = await openFeatures([jobOffers], { [REQUEST]: answer });
  // The outcome comes through a callback, so a promise wraps it for the test to await.
  const outcome = new Promise((resolve) => {
    sendChange(store.dispatch, JobOffersActions.jobOffersSubscribeRequest('8001', 'JOB'), (_answer, hasSucceeded) =>
      resolve(hasSucceeded),
    );
  });
  expect(await outcome).toBe(isAccepted);
});

test('lookups whose flags have other names than their lists, one of which takes no search', async () => {
  const { ask, calls } = await openFeatures([jobOffers], {
    [TYPES]: { items: [{ codigo_tipo_gestion: 'JOB', nombre_tipo_gestion: 'Job' }], hasMore: true },
  });
  // The record keeps its own code and gains a name, which the lookup takes from
  // nombre_tipo_gestion.
  expect((await ask(JobOffersActions.jobOffersTypesRequest('job', 1))).jobOffers).toMatchObject({
    managementTypes: [{ codigo_tipo_gestion: 'JOB', name: 'Job' }],
    typesHasMorePages: true,
    loadingTypes: false,
  });
  // The search "job" was given but must not reach the call. toEqual passes over keys that are
  // undefined, so this checks what has a value.
  expect(calls[0]?.queryParams).toEqual({ language: expect.any(String), page: 1 });
});
