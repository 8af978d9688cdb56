/*
 * Sums up a chosen room on a card: its title, its campus and address, and the period. The name,
 * dates, days and hours come from the search result, so they show at once. The campus and address
 * come from the separately loaded `room` and are left out while it is absent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import type { ClassRoomDetail, SpaceSearchResult } from '../BookingApi';
import { BookingDates } from '../BookingDates';
import { addressOf } from '../bookingRecord';
import { BookingPeriod } from './BookingPeriod';
import { RoomTitle } from './RoomTitle';

interface MyBookingCardProps {
  /**
   * Gives the card its title and period, which therefore don't wait for `room`.
   */
  data: SpaceSearchResult;
  /** Absent until it has come, and after a failure. */
  room?: ClassRoomDetail;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { gap: dimensions.margin_s },
    address: { ...fonts.regular, color: colors.general_2 },
    period: { marginTop: dimensions.margin_s },
  });

/** The room that is about to be reserved, and when. */
export function MyBookingCard({ data, room }: MyBookingCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The dates are worked out in the time zone kept for the user, so the day shown may differ from
  // the one in the raw timestamp. Just the formatted `date` of the result is used here.
  const zone = useAppSelector(({ user }) => user.timeZone);
  return (
    <Card contentStyle={styles.content} testID="MyBookingCard">
      <RoomTitle name={data.nombre_aula_completo} id={data.id_aula} />
      {room && (
        <>
          {!!room.nombre_campus && <IconTextItem icon={images.buildingC} text={room.nombre_campus} />}
          <Text style={styles.address}>{addressOf(room)}</Text>
        </>
      )}
      <View style={styles.period}>
        <BookingPeriod
          dates={BookingDates(data, zone).date}
          days={data.dias_seleccionados}
          hours={data.hora_inicio_fin}
        />
      </View>
    </Card>
  );
}
