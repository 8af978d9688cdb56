/*
 * Shows the total still available in a budget, followed by a card for each chapter. `BudgetList`
 * is given the request action and the stored `budget`, and this screen only says how one entry of
 * that list is drawn.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { BudgetExecutionActions } from '../budgetsSlices';
import { AmountRow } from '../components/AmountRow';
import { BudgetExecutionCard } from '../components/BudgetExecutionCard';
import { BudgetList } from '../components/BudgetList';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ total: { marginBottom: dimensions.margin_s } });

/** What is left of a budget, chapter by chapter. */
export function BudgetExecutionScreen() {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { budget } = useSlice('budgetExecution', 'budget');
  // Every entry carries the total, so it is drawn at index 0 alone: with three pages loaded there
  // is one total row, then the chapters of all three. Position serves as key because keys need
  // only be unique among the chapters of one entry.
  return (
    <BudgetList
      list={budget}
      request={BudgetExecutionActions.budgetExecutionRequest}
      // Each page of chapters comes within the whole budget.
      renderItem={({ saldo_disponible, items }, index) => (
        <>
          {index === 0 && (
            <AmountRow
              label={t('budget_execution_total_available')}
              amount={saldo_disponible}
              color={colors.status_green}
              style={styles.total}
            />
          )}
          {items?.map((chapter, position) => (
            <BudgetExecutionCard key={position} data={chapter} />
          ))}
        </>
      )}
      emptyText={t('budget_execution_empty')}
    />
  );
}
