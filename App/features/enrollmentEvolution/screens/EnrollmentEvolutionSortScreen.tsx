import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ServiceHeader } from '../../shared/menuEntry';
import { EnrollmentEvolutionTabKeys } from '../EnrollmentEvolutionTabKeys';
import type { EnrollmentSortOption } from '../enrollmentEvolutionSlice';
import { EVOLUTION_LISTS } from '../evolutionLists';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.title2, color: colors.general_1, margin: dimensions.margin_m },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.margin_xxxl,
      marginHorizontal: dimensions.margin_m,
      paddingVertical: dimensions.margin_s,
    },
    separated: { borderTopWidth: dimensions.border_ml, borderTopColor: colors.general_3 },
    name: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
  });

/** The orders that a list can have. The chosen one is given up with a second press. */
export function EnrollmentEvolutionSortScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { selectedTab = EnrollmentEvolutionTabKeys.subjects } = useParameters<'ENROLLMENT_EVOLUTION_SORT'>() ?? {};
  const { list, setSort } = EVOLUTION_LISTS[selectedTab];
  const { sort, sortOptions } = useSlice('enrollmentEvolution', list)[list];

  const press = (option: EnrollmentSortOption) => {
    dispatch(setSort(isEqual(option, sort) ? null : option));
    navigation.goBack();
  };
  return (
    <ScreenView>
      <ScrollView>
        <ServiceHeader />
        <Text style={styles.title} accessibilityRole="header">
          {t('enrollment_evolution_sort_by')}
        </Text>
        {sortOptions?.map((option, index) => {
          const selected = isEqual(option, sort);
          return (
            <Touchable
              key={index}
              style={[styles.option, index > 0 && styles.separated]}
              onPress={() => press(option)}
              accessibilityState={{ selected }}
            >
              <Text style={styles.name}>{option.name}</Text>
              {selected && <ThemeIcon icon={images.check} small />}
            </Touchable>
          );
        })}
      </ScrollView>
    </ScreenView>
  );
}
