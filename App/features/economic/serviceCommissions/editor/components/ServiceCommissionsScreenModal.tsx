/*
 * A full-screen sheet for choosing where a leg starts or ends. The parent opens it through its ref
 * with the leg end in question, which is kept in state and goes along with whichever way is taken.
 * A proposed place is returned at once through `selectOption`; the other two ways navigate to the
 * place list for Spain or to the list of countries. The proposals live in the store, apart for
 * origins and destinations, and are requested when the screen gains focus or the sheet opens.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useIsConnected } from '../../../../../core/config/useIsConnected';
import { t } from '../../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../../../core/store/hooks';
import { accentColor } from '../../../../../core/theme/readableColor';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';
import { Touchable } from '../../../../../ui/buttons/Touchable';
import { Card } from '../../../../../ui/cards/Card';
import { HeaderModal } from '../../../../../ui/headers/HeaderModal';
import { useOpening } from '../../../../../ui/hooks/useOpening';
import { ScreenViewModal } from '../../../../../ui/screens/ScreenViewModal';
import { BottomModal, type BottomModalHandle } from '../../../../../ui/sheets/BottomModal';
import { useMenuEntry } from '../../../../shared/menuEntry';
import { useOnlineFocus } from '../../../../shared/useOnlineFocus';
import ServiceCommissionsActions, { type ChosenLocation, type LegEnd } from '../../serviceCommissionsSlice';
import { proposedLocation } from '../itinerary';
import { LocationsProposedComponent } from './LocationsProposedComponent';

export interface ServiceCommissionsScreenModalHandle {
  /**
   * The leg end says which leg, by `number`, and which side of it, where 'S' stands for the
   * origin.
   */
  open: (navigationData: LegEnd) => void;
}

interface ServiceCommissionsScreenModalProps {
  ref: Ref<ServiceCommissionsScreenModalHandle>;
  /**
   * Called for proposed places only; places from the other screens don't pass through this
   * callback.
   */
  selectOption: (chosen: ChosenLocation) => void;
}

/** Spain's own record, whose name follows the person's language here. */
const SPAIN = 253;

/**
 * Takes the theme whole, because `accentColor` needs it as well.
 */
const getStyles = (theme: Theme) => {
  const { colors, dimensions, fonts } = theme;
  return StyleSheet.create({
    page: { backgroundColor: colors.general_background },
    content: { gap: dimensions.margin_m, padding: dimensions.margin_m },
    card: { minHeight: dimensions.margin_xxxl, paddingVertical: dimensions.margin_s },
    spain: { ...fonts.mediumRegular, color: colors.general_2 },
    countries: { alignSelf: 'center', padding: dimensions.margin_s },
    countriesLabel: { ...fonts.regular, color: accentColor(theme) },
  });
};

/** Where the place of any leg's end is chosen: among the proposed ones, in Spain or in another country. */
export function ServiceCommissionsScreenModal({ ref, selectOption }: ServiceCommissionsScreenModalProps) {
  const styles = useStyles(getStyles);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const isConnected = useIsConnected();
  const opening = useOpening();
  const modal = useRef<BottomModalHandle>(null);
  const [navigationData, setNavigationData] = useState<LegEnd>({ number: 1, type: 'S' });
  const { sources, destinations } = useSlice('serviceCommissions', 'sources', 'destinations');

  // Requests each list only when it has no entries and isn't loading, so calling this on focus and
  // again on opening doesn't repeat a running request. A list that came back empty or failed is
  // asked for anew.
  const requestMissing = () => {
    const isMissing = ({ newPage, loading }: typeof sources) => !newPage?.length && !loading;
    if (isMissing(sources)) dispatch(ServiceCommissionsActions.serviceCommissionsLocationsProposedSourcesRequest());
    if (isMissing(destinations)) {
      dispatch(ServiceCommissionsActions.serviceCommissionsLocationsProposedDestinationsRequest());
    }
  };
  useOnlineFocus(requestMissing);
  // Without a dependency list the handle is renewed after each render, so `open` sees the current
  // connection, lists and `opening`. Fixing the dependencies to an empty list would freeze the
  // values of the first render.
  useImperativeHandle(ref, () => ({
    open(end) {
      // `opening` is added to the leg end here, so it reaches the parent or the next screen
      // together with the choice.
      setNavigationData({ ...end, opening });
      if (isConnected) requestMissing();
      modal.current?.open();
    },
  }));

  const isOrigin = navigationData.type === 'S';
  const { newPage, loading, isServiceError } = isOrigin ? sources : destinations;
  // Tells a failed request from one that found nothing. It is used when connected, or when offline
  // but with an answer already in the store: an empty array is truthy, so it counts as an answer.
  // Only offline without any answer does the connection message show.
  const reason = isServiceError ? t('service_error_description') : t('locations_proposed_empty');
  const close = () => modal.current?.close();
  const { countries, locations } = ScreenCodes.economic.serviceCommisions;
  return (
    <BottomModal ref={modal} fullScreen testID="ServiceCommissionsScreenModal">
      <ScreenViewModal fullScreen style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <HeaderModal title={webview?.title ?? undefined} goBack={close} />
          <View style={styles.content}>
            <LocationsProposedComponent
              options={newPage}
              title={t(isOrigin ? 'service_commissions_from_route' : 'service_commissions_to_route')}
              isLoading={loading}
              emptyMessage={isConnected || newPage ? reason : t('connection_error_description')}
              onPressOption={(place) => {
                // The proposed place has another shape than a chosen location, hence the
                // conversion before it is handed over.
                selectOption({ location: proposedLocation(place), navigationData });
                close();
              }}
            />
            <Card
              showArrowIcon
              onPress={() => {
                // Spain skips the list of countries, so the country record that the place screen
                // expects is built here, with its id and a translated name.
                const data = { id_pais: SPAIN, nombre: t('service_commissions_spain_name') };
                navigation.navigate(locations, { data, showSearchBar: true, navigationData, webview });
                close();
              }}
              contentStyle={styles.card}
            >
              <Text style={styles.spain}>{t('service_commissions_destination_spain_placeholder')}</Text>
            </Card>
            <Touchable
              onPress={() => {
                // The countries screen takes the leg end as `travel`, while the place screen takes
                // it as `navigationData`; `LocationsHeader` makes the same switch.
                navigation.navigate(countries, { travel: navigationData, webview });
                close();
              }}
              style={styles.countries}
            >
              <Text style={styles.countriesLabel}>{t('service_commissions_anothers_countries_button')}</Text>
            </Touchable>
          </View>
        </ScrollView>
      </ScreenViewModal>
    </BottomModal>
  );
}
