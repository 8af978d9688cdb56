/*
 * Shows one of the person's reservations as a card with its state, room and period. Pressing it
 * opens the detail screen with the same data, marked as the person's own. Dates are converted
 * once, in the person's time zone, and feed both the period shown and the calendar entry.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Status } from '../../../ui/indicators/Status';
import { useMenuEntry } from '../../shared/menuEntry';
import { RequestCard } from '../../shared/requests/RequestCard';
import type { Reservation } from '../BookingApi';
import { BookingDates } from '../BookingDates';
import { bookingStatusMapping } from '../bookingStatusMapping';
import { BookingPeriod } from './BookingPeriod';
import { RoomButtons } from './RoomButtons';
import { RoomName } from './RoomTitle';

/** A reservation in the list of one's own. */
export function BookingCard({ data }: { data: Reservation }) {
  const navigation = useNavigation();
  // Not used by the card itself, only passed on to the detail screen.
  const webview = useMenuEntry();
  const { theme } = useTheme();
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The date goes to the period on the card, while the start and end go to the calendar button.
  const { initialDate, finalDate, date } = BookingDates(data, zone);
  const { cod_estado, descripcion_estado, nombre_aula, nombre_aula_completa } = data;
  // The buttons appear only in state 'RG'; in another state the expression is false and React
  // renders nothing. A room without a short name gives the calendar entry an empty title, while
  // its address still uses the full name.
  return (
    <RequestCard
      status={
        <Status
          small
          status={{ codigo: cod_estado, nombre: descripcion_estado }}
          statusMap={bookingStatusMapping(theme)}
        />
      }
      title={<RoomName name={nombre_aula_completa} id={data.id_aula} />}
      onPress={() =>
        navigation.navigate(ScreenCodes.academic.bookings.cardDetail, { data, isMyBooking: true, webview })
      }
      buttons={
        cod_estado === 'RG' && (
          <ActionSubject value={nombre_aula_completa}>
            <RoomButtons building={data.id_edificio}>
              <AddToCalendarButton
                title={nombre_aula ?? ''}
                startDate={initialDate}
                endDate={finalDate}
                address={nombre_aula_completa}
              />
            </RoomButtons>
          </ActionSubject>
        )
      }
      testID="BookingCard"
    >
      <BookingPeriod dates={date} days={data.dias_seleccionados} hours={data.hora_inicio_fin} />
    </RequestCard>
  );
}
