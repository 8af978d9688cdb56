import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { ButtonGridStyles } from '../../../ui/buttons/ButtonGridStyles';
import { MapButton } from '../../../ui/buttons/MapButton';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Card } from '../../../ui/cards/Card';
import { Status } from '../../../ui/indicators/Status';
import { useMenuEntry } from '../../shared/menuEntry';
import type { WithPlace } from '../../shared/places';
import type { Reservation } from '../BookingApi';
import { BookingDates, BookingDays } from '../BookingDates';
import { bookingStatusMapping } from '../bookingStatusMapping';
import { BookingPeriod } from './BookingPeriod';
import { RoomTitle } from './RoomTitle';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { padding: 0 },
    about: { padding: dimensions.margin_m, borderRadius: dimensions.border_radius_regular },
    period: { marginTop: dimensions.margin_s },
    buttons: { marginTop: 0, borderTopWidth: dimensions.border_ml, borderTopColor: colors.general_3 },
  });

/** A reservation in the list of one's own. Its buttons lie below the pressable part: none can lie in another. */
export function BookingCard({ data }: { data: WithPlace<Reservation> }) {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const buttons = useStyles(ButtonGridStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  const { initialDate, finalDate, date } = BookingDates(data, zone);
  const { cod_estado, descripcion_estado, nombre_aula, nombre_aula_completa } = data;
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="BookingCard">
      <Touchable
        style={styles.about}
        onPress={() =>
          navigation.navigate(ScreenCodes.academic.bookings.cardDetail, { data, isMyBooking: true, webview })
        }
      >
        <Status
          small
          status={{ codigo: cod_estado, nombre: descripcion_estado }}
          statusMap={bookingStatusMapping(theme)}
        />
        <RoomTitle name={nombre_aula_completa} id={data.id_aula} />
        <View style={styles.period}>
          <BookingPeriod
            dates={`${date} ${BookingDays(data.dias_seleccionados)}`.trim()}
            hours={data.hora_inicio_fin}
          />
        </View>
      </Touchable>
      {cod_estado === 'RG' && (
        <View style={[buttons.frame, styles.buttons]}>
          <View style={buttons.grid}>
            <MapButton
              data={data.mapData}
              navigation={navigation}
              showLabel
              iconSize={theme.dimensions.icon_size_small}
              style={buttons.button}
            />
            <AddToCalendarButton
              title={nombre_aula ?? ''}
              startDate={initialDate}
              endDate={finalDate}
              address={nombre_aula_completa}
              style={buttons.button}
            />
          </View>
        </View>
      )}
    </Card>
  );
}
