/*
 * Lets the user pick the order of one enrollment list. The tab passed as a parameter selects an
 * entry of EVOLUTION_LISTS, which says where in the slice the options and the present order are
 * and which action changes it. The choice travels back through the store and not through
 * navigation: the list's workflow reads it there at its next request.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { SortOptions } from '../../shared/filters/SortOptions';
import { ServiceHeader } from '../../shared/menuEntry';
import { EnrollmentEvolutionTabKeys } from '../EnrollmentEvolutionTabKeys';
import type { EnrollmentSortOption } from '../enrollmentEvolutionSlice';
import { EVOLUTION_LISTS } from '../evolutionLists';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ options: { margin: dimensions.margin_m } });

/** The orders that a list can have. The chosen one is given up with a second press. */
export function EnrollmentEvolutionSortScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // The default applies when the screen is opened without parameters or without a tab.
  const { selectedTab = EnrollmentEvolutionTabKeys.subjects } = useParameters<'ENROLLMENT_EVOLUTION_SORT'>() ?? {};
  // For example, the tab planes gives the list plans and setPlansSort, so nothing below has to ask
  // which tab it is.
  const { list, setSort } = EVOLUTION_LISTS[selectedTab];
  const { sort, sortOptions } = useSlice('enrollmentEvolution', list)[list];

  const press = (option: EnrollmentSortOption) => {
    // Options are compared by value, because each load of the sort options builds new objects and
    // an equal option need not be the same one. The store is updated before going back, so the new
    // order is in place when the list is shown again.
    dispatch(setSort(isEqual(option, sort) ? null : option));
    navigation.goBack();
  };
  return (
    <ScreenView>
      <ScrollView>
        <ServiceHeader />
        <View style={styles.options}>
          <SortOptions
            options={sortOptions ?? []}
            getName={({ name }) => name}
            isSelected={(option) => isEqual(option, sort)}
            onPress={press}
          />
        </View>
      </ScrollView>
    </ScreenView>
  );
}
