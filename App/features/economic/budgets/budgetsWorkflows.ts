/*
 * Answers the requests of the budget slices: each workflow calls its API, checks the shape of the
 * answer and ends in a success action, while an error thrown on the way ends in the failure action
 * handed over beside it. A budget and its modifications are single records, but the store keeps
 * lists, so they are stored as a list of one or none. An empty list therefore means that there is
 * nothing to show, and is kept apart from a wrong answer throughout.
 */
import { call } from 'typed-redux-saga';
import { infoLog } from '../../../core/logs';
import { answerWith, fetchPage, type PagedResponse, readItems, readList, readPage } from '../../shared/answerWith';
import { getWidgetPeriods } from '../shared/economicWorkflows';
import type {
  AvailableBalanceApi,
  BudgetExecutionApi,
  BudgetModificationsApi,
  BudgetQuestion,
  CenterBalance,
} from './BudgetsApi';
import { AvailableBalanceActions, BudgetExecutionActions, BudgetModificationsActions } from './budgetsSlices';

const WRONG_BUDGET = 'Wrong data received after budget execution api call';
const WRONG_MODIFICATIONS = 'Wrong data received after budget modifications api call';
const WRONG_BALANCE = 'Wrong data received after centers api call';

/**
 * Counts keys and not values, so a record whose fields are all null is still filled.
 */
const isFilled = (record: object) => Object.keys(record).length > 0;

/** An exercise without a budget answers with an empty list; what is no record in its place is a wrong answer. */
function readFirst<Item extends object>(data: PagedResponse<Item> | null | undefined, wrongData: string) {
  const { list, hasMorePages } = readPage<Item>(data, wrongData);
  // An empty list beside raw items means that none of them could be read: `[null]` has a length of
  // 1 but gives no record. Without this check it would pass for an exercise without a budget.
  if (list.length === 0 && data?.items?.length) throw new Error(wrongData);
  return { first: list[0], hasMorePages };
}

/** The budget with a page of its chapters. One that doesn't exist may also be an empty record. */
function* fetchBudget(api: typeof BudgetExecutionApi, question: BudgetQuestion, page = 0) {
  const { data } = yield* call(api.getBudgetExecution, question, page);
  const { first, hasMorePages } = readFirst(data, WRONG_BUDGET);
  const budget = first?.item;
  // A record without its `item` is wrong, whereas no record at all is a valid answer. This has to
  // come before the next line, which would take both for a missing budget.
  if (first && !budget) throw new Error(WRONG_BUDGET);
  if (!budget || !isFilled(budget)) return { budget: [], hasMorePages: false };
  // Missing chapters count as none, but a value that is no list, such as 'busy', fails the whole
  // answer.
  const items = readList(budget.items ?? [], WRONG_BUDGET);
  // The paging ends at the first page without chapters, even if the answer still says that more
  // follow. Otherwise a list that asks for more as long as it may would go on without getting
  // rows.
  return { budget: [{ ...budget, items }], hasMorePages: hasMorePages && items.length > 0 };
}

export const getBudgetExecutionDetail = (
  api: typeof BudgetExecutionApi,
  { page, ...question }: ReturnType<typeof BudgetExecutionActions.budgetExecutionRequest>,
) =>
  answerWith(BudgetExecutionActions.budgetExecutionFailure, function* () {
    const { budget, hasMorePages } = yield* fetchBudget(api, question, page);
    infoLog('Ejecucion presupuestaria OK');
    return BudgetExecutionActions.budgetExecutionSuccess(budget, hasMorePages);
  });

export const getBudgetExecutionWidget = (api: typeof BudgetExecutionApi) =>
  answerWith(BudgetExecutionActions.budgetExecutionWidgetFailure, function* () {
    // Both widgets get their exercise from here and use the first one. A failure to get the
    // exercises ends in the failure of the widget.
    const [exercise] = yield* getWidgetPeriods();
    // No exercise is a valid answer and not an error, so the widget gets an empty list and no
    // budget is asked for.
    if (!exercise) return BudgetExecutionActions.budgetExecutionWidgetSuccess([]);
    const { budget } = yield* fetchBudget(api, { periodId: exercise.tid });
    infoLog('Ejecucion presupuestaria widget OK');
    return BudgetExecutionActions.budgetExecutionWidgetSuccess(budget);
  });

/**
 * The one plain paged list among these workflows, so `fetchPage` does the reading and the paging.
 * 'list' sends a sort of 0.
 */
export const getAvailableBalanceCenters = (
  api: typeof AvailableBalanceApi,
  { periodId, search, page }: ReturnType<typeof AvailableBalanceActions.availableBalanceRequest>,
) =>
  fetchPage(() => api.getSpendingCenters(page, search, periodId, 'list'), {
    success: AvailableBalanceActions.availableBalanceSuccess,
    failure: AvailableBalanceActions.availableBalanceFailure,
    wrongData: WRONG_BALANCE,
    log: 'Saldo OK',
  });

export const getAvailableBalanceWidget = (api: typeof AvailableBalanceApi) =>
  answerWith(AvailableBalanceActions.availableBalanceWidgetFailure, function* () {
    const [exercise] = yield* getWidgetPeriods();
    if (!exercise) return AvailableBalanceActions.availableBalanceWidgetSuccess([]);
    // The first page, without a search and in the order of the widget, which is a sort of 1. No
    // further pages are asked for.
    const { data } = yield* call(() => api.getSpendingCenters(0, undefined, exercise.tid, 'widget'));
    const centers = readItems<CenterBalance>(data, WRONG_BALANCE);
    infoLog('Saldo widget OK');
    return AvailableBalanceActions.availableBalanceWidgetSuccess(centers);
  });

export const getBudgetModificationsDetail = (
  api: typeof BudgetModificationsApi,
  { periodId, spendingCenterId }: ReturnType<typeof BudgetModificationsActions.budgetModificationsRequest>,
) =>
  answerWith(BudgetModificationsActions.budgetModificationsFailure, function* () {
    const { data } = yield* call(api.getBudgetModifications, { periodId, spendingCenterId });
    const { first } = readFirst(data, WRONG_MODIFICATIONS);
    infoLog('Modificacion del presupuesto OK');
    // No record and an empty one are both stored as `[]`, so an exercise without modifications
    // shows as empty and not as an error.
    return BudgetModificationsActions.budgetModificationsSuccess(first && isFilled(first) ? [first] : []);
  });
