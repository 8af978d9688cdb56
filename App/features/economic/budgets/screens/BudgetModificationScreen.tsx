/*
 * Shows the modifications of a budget by handing `BudgetList` the stored `budget`, the action that
 * requests it and the component that draws each entry. The screen holds no state or paging logic
 * itself.
 */
import { t } from '../../../../core/i18n/Translator';
import { useSlice } from '../../../../core/store/hooks';
import { BudgetModificationsActions } from '../budgetsSlices';
import { BudgetList } from '../components/BudgetList';
import { Modifications } from '../components/Modifications';

/** How a budget has changed. */
export function BudgetModificationScreen() {
  const { budget } = useSlice('budgetModifications', 'budget');
  return (
    <BudgetList
      list={budget}
      request={BudgetModificationsActions.budgetModificationsRequest}
      renderItem={(modified) => <Modifications data={modified} />}
      emptyText={t('budget_modifications_empty')}
    />
  );
}
