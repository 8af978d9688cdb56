import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import type { PagedResponse } from '../../shared/answerWith';
import type { SpendingCenter } from '../shared/EconomicApi';
import type { EconomicExercise } from '../shared/economicSlice';

export type Amount = number | string | null | undefined;

/** What a cost centre may still spend. */
export interface CenterBalance extends SpendingCenter {
  codigo_ejercicio?: string | number | null;
  credito_total?: Amount;
  credito_gastado?: Amount;
  saldo_disponible?: Amount;
}

export interface BudgetChapter {
  nombre_capitulo?: string | null;
  credito_total?: Amount;
  /** The part that is spent, of a hundred. */
  porcentaje_ejecucion?: Amount;
  saldo_disponible?: Amount;
  credito_gastado?: Amount;
}

/** A budget with one page of its chapters. */
export interface BudgetExecutionSummary {
  codigo_ejercicio?: string | number | null;
  credito_total?: Amount;
  saldo_disponible?: Amount;
  items?: BudgetChapter[] | null;
}

/** How the credits have changed, and by how much in each way. */
export interface ModifiedBudget {
  creditos_totales?: Amount;
  creditos_iniciales?: Amount;
  modificaciones_credito?: Amount;
  [kind: string]: Amount;
}

/** A whole exercise, or one of its cost centres. */
export interface BudgetQuestion {
  periodId: EconomicExercise['tid'];
  spendingCenterId?: SpendingCenter['id_centro_gasto'];
}

const inBrackets = (id: BudgetQuestion['spendingCenterId']) => (id ? `[${id}]` : undefined);

const ofBudget = ({ periodId, spendingCenterId }: BudgetQuestion, page?: number) => ({
  queryParams: {
    language: getCurrentLanguage(),
    page,
    exercise_id: inBrackets(periodId),
    organic_id: inBrackets(spendingCenterId),
  },
  // An empty list says that there is no budget, and a null in it is a wrong answer.
  keepsNulls: true,
});

export const BudgetExecutionApi = {
  getBudgetExecution: (question: BudgetQuestion, page: number) =>
    API.get<PagedResponse<{ item?: BudgetExecutionSummary | null }>>(
      '/ec/budgets/budgetexecution',
      ofBudget(question, page),
    ),
};

/** The orders that the back end knows. */
const BALANCE_ORDER = { list: 0, widget: 1 };

export const AvailableBalanceApi = {
  getSpendingCenters: (
    page: number,
    search: string | undefined,
    periodId: EconomicExercise['tid'],
    place: keyof typeof BALANCE_ORDER,
  ) =>
    API.get<PagedResponse<CenterBalance>>('/ec/budgets/availablebalance', {
      queryParams: {
        language: getCurrentLanguage(),
        page,
        sort: BALANCE_ORDER[place],
        exercise_id: inBrackets(periodId),
        query_string: search || undefined,
      },
    }),
};

export const BudgetModificationsApi = {
  getBudgetModifications: (question: BudgetQuestion) =>
    API.get<PagedResponse<ModifiedBudget>>('/ec/budgets/budgetmodifications', ofBudget(question)),
};
