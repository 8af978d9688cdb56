/*
 * Lays out one opened room: a card with its name, place and address, and under the card its
 * capacity, features and equipment. Two inputs feed it: opened tells whether the booking is the
 * user's own and carries the building id, the dates and the observation, while record carries the
 * texts, the state and the capacities. isMyBooking gates the status, the period and the
 * observation; isActive(record) gates the map and calendar buttons. Nothing is dispatched here:
 * actions arrive as children and are placed inside the card, below its padded part.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { MapButton } from '../../../ui/buttons/MapButton';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { Status } from '../../../ui/indicators/Status';
import { usePlace } from '../../shared/additions/usePlace';
import { ObservationCard } from '../../shared/ObservationCard';
import type { OpenedRoom, ReservationDetail } from '../BookingApi';
import { BookingDates } from '../BookingDates';
import { addressOf, isActive } from '../bookingRecord';
import { bookingStatusMapping } from '../bookingStatusMapping';
import { BookingMapDetail } from './BookingMapDetail';
import { BookingPeriod } from './BookingPeriod';
import { RoomTitle } from './RoomTitle';

interface BookingDetailProps {
  opened: OpenedRoom;
  record: ReservationDetail;
  /** What one can do with it, at the foot of its card. */
  children?: ReactNode;
}

/**
 * The card's own padding is zeroed and the about block brings its own, so children, which follow
 * that block inside the card, can reach the card's edges while the texts keep their distance.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { borderRadius: 0 },
    content: { padding: 0 },
    about: { padding: dimensions.margin_m, gap: dimensions.margin_s },
    status: { marginBottom: 0 },
    place: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    address: { ...fonts.regular, color: colors.general_2 },
    period: { marginVertical: dimensions.margin_s },
    reason: { ...fonts.regular, color: colors.general_1 },
    room: { gap: dimensions.margin_l, padding: dimensions.margin_m, paddingTop: dimensions.margin_l },
  });

/** A room with all that it has and, where it is reserved, when and what for. */
export function BookingDetail({ opened: { isMyBooking, data }, record, children }: BookingDetailProps) {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const { images } = theme;
  const styles = useStyles(getStyles);
  // The building id comes from opened.data, not from record. The hook runs on each render, even
  // when the map button is not drawn, because a hook may not be called conditionally.
  const place = usePlace(data.id_edificio);
  // Selected from the store so that a changed time zone renders the dates again.
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Called as a plain function despite its capital letter; it is no component. The text in date
  // goes to the period, while initialDate and finalDate go to the calendar button, so both come
  // from the same data and the same zone.
  const { initialDate, finalDate, date } = BookingDates(data, zone);
  // A null motivo becomes '' as the calendar title and leaves out the reason under the hours. The
  // capacity block needs at least one of the two numbers: some(Number) counts null, undefined, 0
  // and '0' as absent, so '30' with null shows the block and '0' with null does not. A null
  // caracteristicas or elementos leaves out its own block.
  const { nombre_aula_completo, motivo, capacidad_aula, capacidad_examen, caracteristicas, elementos } = record;
  return (
    <>
      <Card notShadow style={styles.card} contentStyle={styles.content}>
        <View style={styles.about}>
          {isMyBooking && (
            <Status
              small
              status={{ codigo: record.cod_estado, nombre: record.estado }}
              statusMap={bookingStatusMapping(theme)}
              style={styles.status}
            />
          )}
          <RoomTitle large name={nombre_aula_completo} id={record.id_aula} />
          <View style={styles.place}>
            {!!record.nombre_campus && <IconTextItem icon={images.buildingC} text={record.nombre_campus} />}
            {isActive(record) && <MapButton small showLabel data={place} navigation={navigation} />}
          </View>
          <Text style={styles.address}>{addressOf(record)}</Text>
          {isMyBooking && (
            <>
              <View style={styles.period}>
                <BookingPeriod
                  dates={date}
                  hours={record.hora_inicio_fin}
                  button={
                    isActive(record) && (
                      <AddToCalendarButton
                        title={motivo ?? ''}
                        startDate={initialDate}
                        endDate={finalDate}
                        address={nombre_aula_completo}
                        showLabel={false}
                      />
                    )
                  }
                >
                  {!!motivo && <Text style={styles.reason}>{motivo}</Text>}
                </BookingPeriod>
              </View>
              <ObservationCard data={data.observacion} />
            </>
          )}
        </View>
        {children}
      </Card>
      <View style={styles.room}>
        {[capacidad_aula, capacidad_examen].some(Number) && (
          <BookingMapDetail
            icon={images.users}
            text={t('booking_title_capacity')}
            data={capacidad_aula}
            examData={capacidad_examen}
          />
        )}
        {caracteristicas && (
          <BookingMapDetail icon={images.sun} text={t('booking_characteristics')} data={caracteristicas} />
        )}
        {elementos && <BookingMapDetail icon={images.monitor} text={t('booking_elements')} data={elementos} />}
      </View>
    </>
  );
}
