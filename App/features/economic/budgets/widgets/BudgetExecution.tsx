/*
 * Shows a budget's available total and its exercise code above a row of chapter tiles. The request
 * fills `widgetBudget`, whose first entry is the budget itself, with the chapters nested in its
 * `items`. The heading needs that entry, while `WidgetFigures` is drawn in any case, so loading
 * and error messages still have a place.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { useWidgetRequest } from '../../../shared/widgets/useWidgetRequest';
import { getPercentColor, shareOf } from '../amounts';
import type { BudgetChapter } from '../BudgetsApi';
import { BudgetExecutionActions } from '../budgetsSlices';
import { AmountRow } from '../components/AmountRow';
import { WidgetFigure } from '../components/WidgetFigure';
import { WidgetFigures } from '../components/WidgetFigures';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    exercise: {
      ...fonts.regular,
      color: colors.general_2,
      marginHorizontal: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
    },
  });

/**
 * A chapter has no codes to show, so the tile starts with its name.
 */
const Chapter = ({ data }: { data: BudgetChapter }) => (
  <WidgetFigure name={data.nombre_capitulo} available={data.saldo_disponible} credit={data.credito_total} />
);

/** What is left of the first exercise's budget. */
export function BudgetExecution() {
  const dispatch = useAppDispatch();
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { widgetBudget } = useSlice('budgetExecution', 'widgetBudget');
  useWidgetRequest(() => dispatch(BudgetExecutionActions.budgetExecutionWidgetRequest()));
  // Undefined while nothing has arrived and also when the page came back empty; in both cases the
  // heading is left out.
  const budget = widgetBudget.newPage?.[0];
  // The total takes its colour from the share of the credit still left, by the same rule as the
  // tiles below. `list` gets the whole stored list, since loading and errors are judged from it,
  // and `data` gets the chapters, or an empty array when there is no budget.
  return (
    <View testID="BudgetExecution">
      {budget && (
        <>
          <AmountRow
            label={t('budget_execution_total_available')}
            amount={budget.saldo_disponible}
            color={getPercentColor(shareOf(budget.saldo_disponible, budget.credito_total), colors)}
          />
          <Text style={styles.exercise}>{budget.codigo_ejercicio}</Text>
        </>
      )}
      <WidgetFigures
        label={t('budget_execution_total_available')}
        list={widgetBudget}
        data={budget?.items ?? []}
        renderItem={Chapter}
        minHeight={dimensions.size_144}
      />
    </View>
  );
}
