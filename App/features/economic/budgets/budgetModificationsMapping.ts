import type { TranslationKey } from '../../../translations/en';
import { isKnown } from './amounts';
import type { Amount, ModifiedBudget } from './BudgetsApi';

/** The ways in which credits change, by the fields that tell how much. */
const KINDS = new Map<string, TranslationKey>([
  ['extraordinarios_suplementos', 'budget_modifications_extraordinary_supplements'],
  ['ampliaciones_credito', 'budget_modifications_credits_extensions'],
  ['transferencias_credito', 'budget_modifications_credits_transfers'],
  ['incorporaciones_credito', 'budget_modifications_credits_incorporations'],
  ['creditos_generados', 'budget_modifications_credits_generated'],
  ['bajas_anulacion', 'budget_modifications_low_cancellation'],
  ['redistribuciones_credito', 'budget_modifications_redistributions'],
  ['otras_modificaciones', 'budget_modifications_other_modifications'],
]);

interface Modification {
  name: TranslationKey;
  amount: Amount;
}

/** The modifications in the order in which the back end tells them. */
export const getBudgetModificationsMapping = (budget: ModifiedBudget): Modification[] =>
  Object.entries(budget).flatMap(([field, amount]) => {
    const name = KINDS.get(field);
    return name && isKnown(amount) ? [{ name, amount }] : [];
  });
