/*
 * Lists the balances of cost centres for a chosen exercise, narrowed by a search text. The search
 * lives in this component, while the exercise and the paging come from `useFigures`, which sends
 * the request and hands back the props that `PublishedList` needs. Tags and search bar are part of
 * the list's header.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { BasicTags } from '../../../../ui/chips/BasicTags';
import { ShadowSearchBar } from '../../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../../ui/messages/ErrorMessage';
import { SearchErrorMessage } from '../../../../ui/messages/SearchErrorMessage';
import { PublishedList } from '../../../shared/lists/PublishedList';
import { ServiceHeader } from '../../../shared/menuEntry';
import { AvailableBalanceActions } from '../budgetsSlices';
import { AvailableBalanceCard } from '../components/AvailableBalanceCard';
import { useFigures } from '../useFigures';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    exercises: { marginTop: dimensions.margin_m },
    search: { marginVertical: dimensions.margin_m },
  });

/** What the cost centres may still spend in an exercise. */
export function AvailableBalanceScreen() {
  const styles = useStyles(getStyles);
  const { spendingCenters } = useSlice('availableBalance', 'spendingCenters');
  // Undefined until a search is made. It changes through the bar's `onEndEditing`, so the question
  // follows finished input.
  const [search, setSearch] = useState<string>();
  // `useFigures` adds the chosen exercise's `tid` to this search, so changing either one changes
  // the question that is asked.
  const { exercises, exercise, chooseExercise, figures } = useFigures(
    { search },
    AvailableBalanceActions.availableBalanceRequest,
    spendingCenters,
  );
  // Tags and search bar wait for an exercise, since without one there is no period to ask about. A
  // tag press reports a list of tags, of which the first is taken, and an empty list leaves the
  // exercise as it is. An empty result names the search text if there was one, and otherwise falls
  // back to the general message.
  return (
    <PublishedList
      {...figures}
      header={
        <>
          <ServiceHeader />
          {exercise && (
            <>
              <View style={styles.exercises}>
                <BasicTags
                  tags={exercises}
                  activeTags={[exercise.tid]}
                  onPressTag={([tid]) => tid && chooseExercise(tid)}
                  allowMultipleSelection={false}
                  allowDeselectAll={false}
                  accesibilityLabel={t('period')}
                />
              </View>
              <ShadowSearchBar
                placeHolder={t('available_balance_search_placeholder')}
                searchText={search}
                onEndEditing={setSearch}
                style={styles.search}
              />
            </>
          )}
        </>
      }
      renderItem={(center) => <AvailableBalanceCard data={center} />}
      emptyMessage={search ? <SearchErrorMessage search={search} /> : <ErrorMessage />}
    />
  );
}
