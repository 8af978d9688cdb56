/*
 * Lets one choose the country for one end of a leg from a searchable list that is requested page
 * by page and read from the store. The choice stays in this screen until the button is pressed.
 * Then country and leg end go on together as parameters of the screen for the place, which decides
 * by one of them whether to search or to type.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../../core/screenCodes';
import { useAppDispatch, useAppSelector } from '../../../../../core/store/hooks';
import type { Theme } from '../../../../../core/theme/Theme';
import { useTheme } from '../../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../../core/theme/useStyles';
import { FullButton } from '../../../../../ui/buttons/FullButton';
import { Header } from '../../../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../../../ui/headers/ShadowSearchBar';
import { useParameters } from '../../../../../ui/hooks/useParameters';
import { SearchErrorMessage } from '../../../../../ui/messages/SearchErrorMessage';
import { PublishedList } from '../../../../shared/lists/PublishedList';
import { usePagedRequest } from '../../../../shared/lists/usePagedRequest';
import type { CommissionCountry } from '../../ServiceCommissionsApi';
import ServiceCommissionsActions from '../../serviceCommissionsSlice';
import { OptionButton } from '../components/OptionButton';

/** As the back end writes it in every language. The places of other countries aren't listed. */
const SPAIN = 'ESPAÑA';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    label: { ...fonts.medium, color: colors.general_2, margin: dimensions.margin_m, marginBottom: 0 },
    search: { marginVertical: dimensions.margin_m },
    button: { margin: dimensions.margin_m },
  });

/** The country of a place: where it is Spain, the place is searched next, and elsewhere typed. */
export function ServiceCommissionsCountriesScreen() {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Travel says which end of which leg the place is for, and is passed on unchanged.
  const { travel, webview } = useParameters<'COMMISSIONS_COUNTRIES'>();
  const countries = useAppSelector(({ serviceCommissions }) => serviceCommissions.countries);
  const [search, setSearch] = useState<string>();
  // Kept apart from the list, so a choice outlasts a new search, even one whose results don't
  // contain it.
  const [chosen, choose] = useState<CommissionCountry>();
  // The request only starts the loading; its result arrives through the countries selected above.
  const pages = usePagedRequest(
    { search },
    (question, page) => dispatch(ServiceCommissionsActions.serviceCommissionsCountriesRequest(question.search, page)),
    countries,
  );

  const goOn = () => {
    if (!chosen) return;
    // This screen is left before the next one opens, so that a step back from the places leads to
    // where the country was asked for and not to this list again.
    navigation.goBack();
    navigation.navigate(ScreenCodes.economic.serviceCommisions.locations, {
      data: chosen,
      showSearchBar: chosen.nombre === SPAIN,
      navigationData: travel,
      webview,
    });
  };
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <Header title={webview?.title ?? undefined} />
          <Text style={styles.label}>{t('filter_screen_country_placeholder')}</Text>
          <ShadowSearchBar
            searchText={search}
            placeHolder={t('service_commissions_countries_search_placeholder')}
            onEndEditing={setSearch}
            style={styles.search}
          />
        </>
      }
      renderItem={(country) => {
        // Compared by identifier, because a later answer can bring the same country as another
        // object. Pressing the active row clears the choice, and the button becomes inactive
        // again.
        const isActive = country.id_pais === chosen?.id_pais;
        return (
          <OptionButton
            name={country.nombre ?? ''}
            isActive={isActive}
            onPress={() => choose(isActive ? undefined : country)}
          />
        );
      }}
      emptyMessage={<SearchErrorMessage search={search} />}
      // The last row stays clear of the button.
      paddingBottom={dimensions.margin_xxxl + dimensions.margin_l}
    >
      <FullButton
        floatingBottom
        title={t('continue_button_label')}
        isActive={!!chosen}
        onPress={goOn}
        style={styles.button}
      />
    </PublishedList>
  );
}
