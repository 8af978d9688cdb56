/*
 * Lists the figures of a chosen exercise, with tabs for the exercises and a selector for a cost
 * centre above them. The screen that uses it brings the stored list, the request and the look of a
 * row. A change of exercise or centre changes the question given to `useFigures`, whose result
 * drives the list. The centres come from the shared economic slice, which also remembers the
 * exercise they belong to.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Action } from '../../../../core/store/action';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { TabBar } from '../../../../ui/chips/TabBar';
import { FullScreenTextSelector } from '../../../../ui/fields/FullScreenTextSelector';
import { ErrorMessage } from '../../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../../shared/lists/PublishedList';
import type { StoredList } from '../../../shared/lists/storedList';
import { ServiceHeader, useMenuEntry } from '../../../shared/menuEntry';
import type { SpendingCenter } from '../../shared/EconomicApi';
import ConfigEconomicActions from '../../shared/economicSlice';
import type { BudgetQuestion } from '../BudgetsApi';
import { useFigures } from '../useFigures';

interface BudgetListProps<Item> {
  list: StoredList<Item>;
  /**
   * Makes the action for one page of a question; `useFigures` gets it together with the list that
   * it fills.
   */
  request: (question: BudgetQuestion, page: number) => Action;
  renderItem: (item: Item, index: number) => ReactNode;
  emptyText: string;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ selector: { margin: dimensions.margin_m } });

/**
 * Stands outside the component so that the selector gets the same function in each render.
 */
const idOf = ({ id_centro_gasto }: SpendingCenter) => id_centro_gasto;

/** The budget of an exercise, or of one of its cost centres. */
export function BudgetList<Item>({ list, request, renderItem, emptyText }: BudgetListProps<Item>) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const title = useMenuEntry()?.title;
  // Null means the whole exercise: the id is then undefined, and the query goes out without a
  // centre.
  const [center, setCenter] = useState<SpendingCenter | null>(null);
  // The question passed in has no exercise, as the hook itself holds the chosen one. Until there
  // is an exercise, the header shows neither tabs nor selector.
  const { exercises, exercise, chooseExercise, figures } = useFigures(
    { spendingCenterId: center?.id_centro_gasto },
    request,
    list,
  );
  // The store has room for the centres of one exercise. `centersPeriod` tells which, and the
  // selector gets null instead of the centres while that differs from the chosen tab. Without this
  // comparison, the centres of the exercise before could be picked for the new one.
  const { spendingCenters, centersPeriod, loadingCenters, centersHasMorePages } = useSlice(
    'economic',
    'spendingCenters',
    'centersPeriod',
    'loadingCenters',
    'centersHasMorePages',
  );
  return (
    <PublishedList
      {...figures}
      header={
        <>
          <ServiceHeader />
          {exercise && (
            <>
              <TabBar
                tabs={exercises ?? undefined}
                currentTab={exercise}
                getTabName={({ name }) => t('budget_exercise_year', { year: name })}
                onSelectTab={({ tid }) => {
                  // A centre is chosen within an exercise, so it has to go before another exercise
                  // is asked for. The selector forgets its own choice too, because its `key` is
                  // the exercise and a new key mounts it afresh.
                  setCenter(null);
                  chooseExercise(tid);
                }}
              />
              <FullScreenTextSelector
                key={exercise.tid}
                options={centersPeriod === exercise.tid ? spendingCenters : null}
                loading={loadingCenters}
                hasMorePages={centersHasMorePages}
                getNewPage={(search, page) =>
                  dispatch(ConfigEconomicActions.spendingCentersRequest(search, exercise.tid, page))
                }
                onChange={setCenter}
                itemKey={idOf}
                defaultValue={t('budget_execution_spending_center_placeholder')}
                screenName={title ?? undefined}
                searchingApi
                numberOfLines={3}
                style={styles.selector}
              />
            </>
          )}
        </>
      }
      renderItem={renderItem}
      emptyMessage={<ErrorMessage title={emptyText} />}
    />
  );
}
