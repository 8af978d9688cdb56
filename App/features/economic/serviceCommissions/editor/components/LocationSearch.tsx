/*
 * Lets one search the listed places of a country and choose one from a paged list. The country
 * comes from the screen's parameters, the search text is local state, and the pages arrive in the
 * store's `locations` after a dispatched request. Choosing a row hands the full locality record to
 * the parent, which decides what happens next.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../../../core/store/hooks';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';
import { ShadowSearchBar } from '../../../../../ui/headers/ShadowSearchBar';
import { useParameters } from '../../../../../ui/hooks/useParameters';
import { SearchErrorMessage } from '../../../../../ui/messages/SearchErrorMessage';
import { PublishedList } from '../../../../shared/lists/PublishedList';
import { usePagedRequest } from '../../../../shared/lists/usePagedRequest';
import type { CommissionLocality } from '../../ServiceCommissionsApi';
import ServiceCommissionsActions from '../../serviceCommissionsSlice';
import { LocationsHeader } from './LocationsHeader';
import { OptionButton } from './OptionButton';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    label: { ...fonts.medium, color: colors.general_2, marginHorizontal: dimensions.margin_m },
    search: { marginVertical: dimensions.margin_m },
  });

/** The places of a country that the back end lists. */
export function LocationSearch({ onChoose }: { onChoose: (locality: CommissionLocality) => void }) {
  const styles = useStyles(getStyles);
  const dispatch = useAppDispatch();
  const { data } = useParameters<'COMMISSIONS_LOCATIONS'>();
  const locations = useAppSelector(({ serviceCommissions }) => serviceCommissions.locations);
  // Undefined until a first search is entered, which asks for the country's places without a
  // filter. It is set when editing ends, not on each keystroke, so typing alone changes no
  // request.
  const [search, setSearch] = useState<string>();
  // The country and the search text together form the question. The callback takes them from its
  // `question` argument, so each page is requested for the question it belongs to.
  const pages = usePagedRequest(
    { countryId: data.id_pais, search },
    (question, page) =>
      dispatch(ServiceCommissionsActions.serviceCommissionsLocationsRequest(question.countryId, question.search, page)),
    locations,
  );
  // The row's name leaves out missing parts: 'Getafe' with 'Madrid' reads 'Getafe, Madrid', and
  // without a province just 'Getafe', with no trailing comma.
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <LocationsHeader />
          <Text style={styles.label}>{t('filter_screen_location_placeholder')}</Text>
          <ShadowSearchBar
            searchText={search}
            placeHolder={t('service_commissions_locations_search_placeholder')}
            onEndEditing={setSearch}
            style={styles.search}
          />
        </>
      }
      renderItem={(locality) => (
        <OptionButton
          name={[locality.nombre_loc, locality.nombre_prv].filter(Boolean).join(', ')}
          onPress={() => onChoose(locality)}
        />
      )}
      emptyMessage={<SearchErrorMessage search={search} />}
    />
  );
}
