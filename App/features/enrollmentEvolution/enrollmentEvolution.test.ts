/*
 * Runs the feature's requests through the store against canned answers and checks the state they
 * leave; partOf is tested on its own. The cases fix the rules that tie a list to its question:
 * rows and total succeed or fail together, and rows outlive a repeated question but not a new one.
 */
import { openFeatures } from '../../testing/openFeatures';
import { enrollmentEvolution } from '.';
import EnrollmentEvolutionActions from './enrollmentEvolutionSlice';
import { partOf } from './figures';

const PLANS = '/ac1/enrollment/planlist';
const PLANS_TOTAL = '/ac1/enrollment/plantotal';
const SORT = '/ac1/enrollment/servicesort';

test('a list comes in its chosen order with the total of what was sought, or not at all', async () => {
  const { ask, calls, answers, store } = await openFeatures([enrollmentEvolution], {
    [PLANS]: { items: [{ codigo_plan: 'P1' }] },
    [PLANS_TOTAL]: { items: [{ total_numero_matriculas: 7 }] },
  });
  const request = EnrollmentEvolutionActions.enrollmentPlansRequest('2025', 'law');
  // The order is no part of the request action, so it must be in the state before the request goes
  // out.
  store.dispatch(EnrollmentEvolutionActions.setPlansSort({ name: 'Name ascending', fieldId: 'N', directionId: 0 }));
  expect((await ask(request)).enrollmentEvolution.plans).toMatchObject({
    rows: [{ codigo_plan: 'P1' }],
    total: { total_numero_matriculas: 7 },
    loading: false,
  });
  // The list is called first and its total second, both with the period and the search text.
  expect(calls.map(({ queryParams }) => queryParams)).toEqual([
    expect.objectContaining({ academic_period: '2025', query_string: 'law', id_sort_field: 'N' }),
    expect.objectContaining({ academic_period: '2025', query_string: 'law' }),
  ]);
  // The direction was 0, which is falsy and so is not sent.
  expect(calls[0]?.queryParams?.id_sort_direction).toBeUndefined();

  // A total without a record is no failure: it becomes null and the rows stay.
  answers[PLANS_TOTAL] = { items: [] };
  expect((await ask(request)).enrollmentEvolution.plans).toMatchObject({ rows: [{}], total: null });
  // An error, a text and a bare array in place of the total each fail the whole list, though the
  // rows' own answer was good.
  for (const answer of [new Error('down'), '<html>', [{ items: [] }]]) {
    answers[PLANS_TOTAL] = answer;
    expect((await ask(request)).enrollmentEvolution.plans).toMatchObject({ rows: null, isServiceError: true });
  }
});

test('rows stay while they are asked for again, and go when the question is another one', async () => {
  const { ask, store } = await openFeatures([enrollmentEvolution], {
    [PLANS]: { items: [{ codigo_plan: 'P1' }] },
    [PLANS_TOTAL]: {},
  });
  const rows = () => store.getState().enrollmentEvolution.plans.rows;
  await ask(EnrollmentEvolutionActions.enrollmentPlansRequest('2025'));
  // Not awaited, so the rows are seen while the request is still on its way.
  store.dispatch(EnrollmentEvolutionActions.enrollmentPlansRequest('2025'));
  expect(rows()).toHaveLength(1);
  // The new order makes the next request another question, though the period is the same.
  store.dispatch(EnrollmentEvolutionActions.setPlansSort({ name: 'Name ascending' }));
  store.dispatch(EnrollmentEvolutionActions.enrollmentPlansRequest('2025'));
  expect(rows()).toBeNull();
});

test('each field can be sorted in each direction; a list without orders leaves those of the others', async () => {
  const record = {
    campos_ordenacion: ['Name', 'Amount'].map((nombre_campo_ordenacion) => ({ nombre_campo_ordenacion })),
    direcciones_ordenacion: ['Up', 'DOWN'].map((nombre_direccion_ordenacion) => ({ nombre_direccion_ordenacion })),
  };
  const { ask } = await openFeatures([enrollmentEvolution], {
    // Plans get an answer without items; the other two lists get one record with two fields and
    // two directions.
    [SORT]: ({ queryParams }: { queryParams: { id_service: string } }) =>
      queryParams.id_service === 'planes' ? {} : { items: [record] },
  });
  const { centers, plans, subjects } = (await ask(EnrollmentEvolutionActions.enrollmentSortRequest()))
    .enrollmentEvolution;
  // The field varies slowest, and the direction's name is put in lower case after it.
  expect(centers.sortOptions?.map(({ name }) => name)).toEqual(['Name up', 'Name down', 'Amount up', 'Amount down']);
  expect([plans.sortOptions, subjects.sortOptions?.length]).toEqual([[], 4]);
});

// The share is amount over total: '12K' counts as 12000, and 12000 / 48000 is 0.25. A total of 0
// or none gives a full bar, while a null amount gives no bar.
test.each([
  [12345, 24690, 0.5],
  ['300', '1200', 0.25],
  ['12K', 48000, 0.25],
  [0, 10, 0],
  [5, 0, 1],
  [5, undefined, 1],
  [null, 10, undefined],
])('%s of %s has a bar of %s', (amount, total, part) => {
  expect(partOf(total, amount)).toBe(part);
});
