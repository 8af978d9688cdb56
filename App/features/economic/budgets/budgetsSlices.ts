/*
 * Holds the budget figures in three slices of the store, for the screens and for the widgets. Each
 * list is declared with the prefix of its actions and a function that makes the payload of a
 * request from its arguments. The workflows take these payloads and answer with the success or
 * failure action of the same prefix. Lists of widgets have their own failure handler, which keeps
 * their rows.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import { type StoredList, storedList, storedLists } from '../../shared/lists/storedList';
import type { EconomicExercise } from '../shared/economicSlice';
import type { BudgetExecutionSummary, BudgetQuestion, CenterBalance, ModifiedBudget } from './BudgetsApi';

/**
 * Names no cost centre, unlike a `BudgetQuestion`, because the answer is itself a list of centres,
 * which `search` narrows.
 */
interface BalanceQuestion {
  periodId: EconomicExercise['tid'];
  search?: string;
}

/**
 * Merges into the store's own interface, so the keys here must match the names given to
 * `defineSlice` below.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    /** A row of `budget` is the budget with one page of its chapters; an exercise without a budget has none. */
    budgetExecution: Record<'budget' | 'widgetBudget', StoredList<BudgetExecutionSummary>>;
    availableBalance: Record<'spendingCenters' | 'widgetBalance', StoredList<CenterBalance>>;
    budgetModifications: Record<'budget', StoredList<ModifiedBudget>>;
  }
}

/**
 * Pages count from 0, which is also what a request without a page asks for.
 */
const ofBudget = ({ periodId, spendingCenterId }: BudgetQuestion, page = 0) => ({ periodId, spendingCenterId, page });
/**
 * A widget sends no question: its workflow finds the exercise by itself.
 */
const ofWidget = () => ({});

/** What a widget shows stays when it can't be had anew. */
const keepRows = <Item>(list: StoredList<Item>): StoredList<Item> => ({
  ...list,
  loading: false,
  isServiceError: true,
});

/**
 * The prefix makes the names of the actions: `budgetExecution` gives `budgetExecutionRequest`,
 * `budgetExecutionSuccess` and `budgetExecutionFailure`.
 */
const execution = storedLists<{ budget: BudgetExecutionSummary; widgetBudget: BudgetExecutionSummary }>()({
  budget: ['budgetExecution', ofBudget],
  widgetBudget: ['budgetExecutionWidget', ofWidget],
});

export const budgetExecutionSlice = defineSlice('budgetExecution', execution.INITIAL_STATE, execution.creators, {
  ...execution.handlers,
  // Has to follow the spread, or the common failure handler would replace it and the widget would
  // lose its rows.
  budgetExecutionWidgetFailure: ({ widgetBudget }) => ({ widgetBudget: keepRows(widgetBudget) }),
});

const balances = storedLists<{ spendingCenters: CenterBalance; widgetBalance: CenterBalance }>()({
  spendingCenters: [
    'availableBalance',
    ({ periodId, search }: BalanceQuestion, page = 0) => ({ periodId, search, page }),
  ],
  widgetBalance: ['availableBalanceWidget', ofWidget],
});

export const availableBalanceSlice = defineSlice('availableBalance', balances.INITIAL_STATE, balances.creators, {
  ...balances.handlers,
  availableBalanceWidgetFailure: ({ widgetBalance }) => ({ widgetBalance: keepRows(widgetBalance) }),
});

const modified = storedList<ModifiedBudget>()('budget', 'budgetModifications', ofBudget);

export const budgetModificationsSlice = defineSlice(
  'budgetModifications',
  modified.INITIAL_STATE,
  modified.creators,
  modified.handlers,
);

export const { Types: BudgetExecutionTypes, Actions: BudgetExecutionActions } = budgetExecutionSlice;
export const { Types: AvailableBalanceTypes, Actions: AvailableBalanceActions } = availableBalanceSlice;
export const { Types: BudgetModificationsTypes, Actions: BudgetModificationsActions } = budgetModificationsSlice;
