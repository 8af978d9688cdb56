/*
 * Runs the economic and budgets features against canned answers, keyed by path, and checks the
 * rows that reach the store, the query that goes out and the helpers that work on amounts. A store
 * test opens its own features, sends a request through `ask` and reads the state that comes back.
 * `answers` and `calls` stay shared with the running features, so a test can change an answer
 * between two requests and read the calls in their order afterwards.
 */
import { openFeatures } from '../../../testing/openFeatures';
import { economic } from '../shared';
import { budgets } from '.';
import { getPercentColor, shareOf } from './amounts';
import { getBudgetModificationsMapping } from './budgetModificationsMapping';
import { AvailableBalanceActions, BudgetExecutionActions, BudgetModificationsActions } from './budgetsSlices';

const EXERCISES = '/ec/budgets/availableexercises';
const BALANCE = '/ec/budgets/availablebalance';
const EXECUTION = '/ec/budgets/budgetexecution';
const MODIFICATIONS = '/ec/budgets/budgetmodifications';

const { budgetExecutionRequest, budgetExecutionWidgetRequest } = BudgetExecutionActions;
const { availableBalanceRequest, availableBalanceWidgetRequest } = AvailableBalanceActions;

const open = (answers: Record<string, unknown>) => openFeatures([economic, budgets], answers);
const chapters = [{ nombre_capitulo: 'Staff' }];

// After the name come the answer, the rows to be stored and whether more pages follow. A null for
// the rows stands for a failure, and an empty list for a budget that doesn't exist, so the two
// must not be swapped.
test.each([
  ['a page of chapters', { items: [{ item: { items: chapters } }], hasMore: true }, [{ items: chapters }], true],
  ['no chapters left', { items: [{ item: { items: [] } }], hasMore: true }, [{ items: [] }], false],
  ['no budget', { items: [] }, [], false],
  ['an empty budget', { items: [{ item: {} }] }, [], false],
  ['another record', { items: [{}] }, null, false],
  ['no record', { items: [null] }, null, false],
  ['chapters that are no list', { items: [{ item: { items: 'busy' } }] }, null, false],
  ['no list', 'busy', null, false],
])('a budget answers with %s', async (_case, answer, newPage, hasMorePages) => {
  const { ask } = await open({ [EXECUTION]: answer });
  const { budget } = (await ask(budgetExecutionRequest({ periodId: '7' }))).budgetExecution;
  // An empty array is truthy, so `!newPage` expects an error just for the rows with null, and not
  // for those with `[]`.
  expect(budget).toEqual({ newPage, hasMorePages, loading: false, isServiceError: !newPage });
});

test('an exercise without modifications is told from a wrong answer', async () => {
  const { ask, answers } = await open({});
  const answerTo = async (items: unknown[]) => {
    answers[MODIFICATIONS] = { items };
    return (await ask(BudgetModificationsActions.budgetModificationsRequest({ periodId: '7' }))).budgetModifications
      .budget.newPage;
  };
  // An empty list and an empty record both mean that nothing was modified. The null comes last,
  // after two successes, and so also shows that a failure here leaves no earlier rows behind.
  expect([await answerTo([]), await answerTo([{}]), await answerTo([null])]).toEqual([[], [], null]);
});

test('ids go out in brackets, and what is not chosen is left out', async () => {
  const { ask, calls } = await open({ [MODIFICATIONS]: { items: [] }, [BALANCE]: { items: [] } });
  await ask(BudgetModificationsActions.budgetModificationsRequest({ periodId: '7', spendingCenterId: 12 }));
  await ask(BudgetModificationsActions.budgetModificationsRequest({ periodId: '7' }));
  await ask(availableBalanceRequest({ periodId: '7', search: 'Río' }, 2));
  // `toEqual` treats a key with the value undefined as missing, so an `organic_id` or `page` that
  // is undefined passes as left out. The sort of 0 is the order for the list, which differs from
  // the 1 of the widget.
  expect(calls.map(({ queryParams }) => queryParams)).toEqual([
    { language: 'en', exercise_id: '[7]', organic_id: '[12]' },
    { language: 'en', exercise_id: '[7]' },
    { language: 'en', page: 2, sort: 0, exercise_id: '[7]', query_string: 'Río' },
  ]);
});

test('one call for the exercises serves both widgets, and without exercises no figures are asked for', async () => {
  const { ask, answers, calls, store } = await open({ [EXERCISES]: new Error('down') });
  const askBoth = () => {
    store.dispatch(availableBalanceWidgetRequest());
    return ask(budgetExecutionWidgetRequest());
  };
  let state = await askBoth();
  // Two widgets ask at once, yet the path of the exercises appears once. Neither figure is asked
  // for, as there is no exercise to ask about.
  expect(calls.map(({ path }) => path)).toEqual([EXERCISES]);
  expect(state.availableBalance.widgetBalance).toMatchObject({ newPage: null, isServiceError: true });
  expect(state.budgetExecution.widgetBudget).toMatchObject({ newPage: null, isServiceError: true });

  const balance = { codigo_centro_gasto: '18' };
  answers[EXERCISES] = { items: [{ id_ejercicio: 7, codigo_ejercicio: 2026 }] };
  answers[BALANCE] = { items: [balance] };
  answers[EXECUTION] = { items: [] };
  state = await askBoth();
  // `slice(1)` drops the call of the first round. The exercises are asked for again because that
  // call failed.
  expect(calls.slice(1).map(({ path }) => path)).toEqual([EXERCISES, BALANCE, EXECUTION]);
  expect(state.budgetExecution.widgetBudget).toMatchObject({ newPage: [], isServiceError: false });

  answers[BALANCE] = new Error('down');
  state = await askBoth();
  // The balance from the round before stays beside the error, so a widget has something to show
  // while the service is down.
  expect(state.availableBalance.widgetBalance).toMatchObject({ newPage: [balance], isServiceError: true });
});

test('modifications keep the order of the back end, and only those that are known count', () => {
  // The fields are deliberately not in the order of the mapping, where `otras_modificaciones` is
  // last. The total is no kind of modification and the null is not known, while 0 is a known
  // amount and stays.
  const budget = { otras_modificaciones: 0, creditos_totales: 9, ampliaciones_credito: -3, bajas_anulacion: null };
  expect(getBudgetModificationsMapping(budget)).toEqual([
    { name: 'budget_modifications_other_modifications', amount: 0 },
    { name: 'budget_modifications_credits_extensions', amount: -3 },
  ]);
});

test('colours warn of what runs out', () => {
  const colors = { status_red: 'red', status_yellow: 'yellow', status_green: 'green' };
  const colorOf = (left: number | undefined, credit: number) => getPercentColor(shareOf(left, credit), colors);
  // Both limits belong to the more urgent colour: 20 of 100 is 0.2 and still red, 50 of 100 is 0.5
  // and still yellow, and 0.51 is the first green here.
  expect([colorOf(20, 100), colorOf(50, 100), colorOf(51, 100)]).toEqual(['red', 'yellow', 'green']);
  // A credit of 0 gives a share of 0 instead of a division by zero, an unknown amount turns from
  // NaN into 0, and an overspent -5 of 100 is -0.05. All three fall under 0.2.
  expect([colorOf(5, 0), colorOf(undefined, 100), colorOf(-5, 100)]).toEqual(['red', 'red', 'red']);
});
