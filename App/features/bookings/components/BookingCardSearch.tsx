/*
 * Shows one room from the search results, with its address and capacity. Pressing the card opens
 * the detail, and the button goes straight to the reservation screen. Both receive the same room
 * data and the dates of the search, so the person needn't enter them again.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { formFor } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { useParameters } from '../../../ui/hooks/useParameters';
import { RequestCard } from '../../shared/requests/RequestCard';
import type { SpaceSearchResult } from '../BookingApi';
import { RoomButtons } from './RoomButtons';

const { cardDetail, spaces } = ScreenCodes.academic.bookings;

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ id: { ...fonts.regular, color: colors.general_2 } });

/** A room that was found. */
export function BookingCardSearch({ data }: { data: SpaceSearchResult }) {
  const navigation = useNavigation();
  // The filters come with the screen's parameters and not from the store, so the dates match what
  // this list was opened with.
  const { filters, webview } = useParameters<'BOOKING_SEARCH_LIST'>();
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { nombre_edificio, codigo_postal, nombre_municipio, nombre_provincia, capacidad_aula } = data;
  // Missing parts are left out together with their separator: a building 'Norte' in 'Getafe'
  // without postal code or province gives 'Norte | Getafe'.
  const address = [nombre_edificio, codigo_postal, nombre_municipio, nombre_provincia].filter(Boolean).join(' | ');
  // The const assertion keeps isMyBooking as the literal false instead of widening it to boolean.
  const room = { data, isMyBooking: false, times: filters.dates, webview } as const;
  // The capacity line needs a number other than 0. A missing or non-numeric value becomes NaN and
  // hides it, and the double negation keeps a bare 0 or NaN from being rendered.
  return (
    <RequestCard
      title={
        <>
          {data.nombre_aula_completo}
          {!!data.id_aula && <Text style={styles.id}>{`\n(${data.id_aula})`}</Text>}
        </>
      }
      onPress={() => navigation.navigate(cardDetail, room)}
      buttons={
        <ActionSubject value={data.nombre_aula_completo}>
          <RoomButtons building={data.id_edificio}>
            <Button
              icon={images.buildingC}
              iconSize={dimensions.icon_size_small}
              label={t('spaces_buttons_reserve')}
              onPress={() => navigation.navigate(spaces, { ...room, isDetail: false })}
            />
          </RoomButtons>
        </ActionSubject>
      }
      testID="bookingCardSearch"
    >
      <IconTextItem icon={images.buildingC} text={address} />
      {!!Number(capacidad_aula) && (
        <IconTextItem
          icon={images.users}
          text={t(formFor(capacidad_aula, 'booking_capacity'), { capacity: capacidad_aula })}
        />
      )}
    </RequestCard>
  );
}
