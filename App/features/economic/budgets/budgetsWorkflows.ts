import { call } from 'typed-redux-saga';
import { infoLog } from '../../../core/Utils';
import { answerWith, fetchPage, readItems, readPage } from '../../shared/answerWith';
import { getWidgetPeriods } from '../shared/economicWorkflows';
import type {
  AvailableBalanceApi,
  BudgetExecutionApi,
  BudgetExecutionSummary,
  BudgetModificationsApi,
  BudgetQuestion,
  CenterBalance,
} from './BudgetsApi';
import { AvailableBalanceActions, BudgetExecutionActions, BudgetModificationsActions } from './budgetsSlices';

const WRONG_BUDGET = 'Wrong data received after budget execution api call';
const WRONG_BALANCE = 'Wrong data received after centers api call';

const isFilled = (record: object) => Object.keys(record).length > 0;

/** The budget with a page of its chapters. An exercise without a budget answers with an empty list or record. */
function* fetchBudget(api: typeof BudgetExecutionApi, question: BudgetQuestion, page = 0) {
  const { data } = yield* call(api.getBudgetExecution, question, page);
  const { list, hasMorePages } = readPage<{ item?: BudgetExecutionSummary | null }>(data, WRONG_BUDGET);
  const budgets = list.map(({ item }) => item ?? undefined).slice(0, 1);
  const [budget] = budgets;
  if (budgets.length > 0 && !budget) throw new Error(WRONG_BUDGET);
  return {
    budget: budget && isFilled(budget) ? [budget] : [],
    hasMorePages: hasMorePages && !!budget?.items?.length,
  };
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
    const [exercise] = yield* getWidgetPeriods();
    if (!exercise) return BudgetExecutionActions.budgetExecutionWidgetSuccess([]);
    const { budget } = yield* fetchBudget(api, { periodId: exercise.tid });
    infoLog('Ejecucion presupuestaria widget OK');
    return BudgetExecutionActions.budgetExecutionWidgetSuccess(budget);
  });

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
    const { data } = yield* call(() => api.getSpendingCenters(0, undefined, exercise.tid, 'widget'));
    const centers = readItems<CenterBalance>(data, WRONG_BALANCE);
    infoLog('Saldo widget OK');
    return AvailableBalanceActions.availableBalanceWidgetSuccess(centers);
  });

export const getBudgetModificationsDetail = (
  api: typeof BudgetModificationsApi,
  { periodId, spendingCenterId }: ReturnType<typeof BudgetModificationsActions.budgetModificationsRequest>,
) =>
  fetchPage(() => api.getBudgetModifications({ periodId, spendingCenterId }), {
    success: (budgets) => BudgetModificationsActions.budgetModificationsSuccess(budgets.slice(0, 1).filter(isFilled)),
    failure: BudgetModificationsActions.budgetModificationsFailure,
    wrongData: 'Wrong data received after budget modifications api call',
    log: 'Modificacion del presupuesto OK',
  });
