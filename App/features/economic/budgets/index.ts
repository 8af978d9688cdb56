/*
 * Ties the budget screens and widgets to the store and to navigation. A component dispatches a
 * request action, the binding for that action type pairs a workflow with the API object it works
 * on, and the component reads the outcome back from one of the slices registered here. Screens and
 * widgets have request types of their own, and they read different fields of a slice, such as
 * `budget` and `widgetBudget`.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { AvailableBalanceApi, BudgetExecutionApi, BudgetModificationsApi } from './BudgetsApi';
import {
  AvailableBalanceTypes,
  availableBalanceSlice,
  BudgetExecutionTypes,
  BudgetModificationsTypes,
  budgetExecutionSlice,
  budgetModificationsSlice,
} from './budgetsSlices';
import * as workflows from './budgetsWorkflows';

/**
 * These codes become the computed keys of `routes`, so navigation must use the same `ScreenCodes`
 * values to reach the screens.
 */
const { budgetExecution, availableBalance, budgetModifications } = ScreenCodes.economic;

/**
 * Each `import()` sits inside a function, so a screen's module isn't loaded until that function is
 * called. The text beside it repeats the name the module exports, and both must change together.
 */
export const budgets: Feature = {
  slices: [budgetExecutionSlice, availableBalanceSlice, budgetModificationsSlice],
  bindings: [
    latest(BudgetExecutionTypes.BUDGET_EXECUTION_REQUEST, workflows.getBudgetExecutionDetail, BudgetExecutionApi),
    latest(
      BudgetExecutionTypes.BUDGET_EXECUTION_WIDGET_REQUEST,
      workflows.getBudgetExecutionWidget,
      BudgetExecutionApi,
    ),
    latest(AvailableBalanceTypes.AVAILABLE_BALANCE_REQUEST, workflows.getAvailableBalanceCenters, AvailableBalanceApi),
    latest(
      AvailableBalanceTypes.AVAILABLE_BALANCE_WIDGET_REQUEST,
      workflows.getAvailableBalanceWidget,
      AvailableBalanceApi,
    ),
    latest(
      BudgetModificationsTypes.BUDGET_MODIFICATIONS_REQUEST,
      workflows.getBudgetModificationsDetail,
      BudgetModificationsApi,
    ),
  ],
  routes: {
    [budgetExecution]: lazyScreen(() => import('./screens/BudgetExecutionScreen'), 'BudgetExecutionScreen'),
    [availableBalance]: lazyScreen(() => import('./screens/AvailableBalanceScreen'), 'AvailableBalanceScreen'),
    [budgetModifications]: lazyScreen(() => import('./screens/BudgetModificationScreen'), 'BudgetModificationScreen'),
  },
  widgets: {
    availableBalance: lazyWidget(() => import('./widgets/AvailableBalance'), 'AvailableBalance'),
    budgetExecution: lazyWidget(() => import('./widgets/BudgetExecution'), 'BudgetExecution'),
  },
};
