/*
 * Shows one leg of a trip as a card whose two ends, start and destination, are fields to edit or,
 * once folded, lines of text. The leg itself belongs to the caller: its times are turned into the
 * given zone for display, and an edit goes back as a patch of one property together with the leg's
 * position. Pressing a place only reports which end of which leg is meant, and the chosen place
 * comes in later with new props.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';
import type { ZoneName } from '../../../../../core/zoneDates';
import { toQumoDate, toQumoUtc } from '../../../../../core/zoneDates';
import { ChevronButton } from '../../../../../ui/buttons/ChevronButton';
import { DeleteButton } from '../../../../../ui/buttons/DeleteButton';
import { Card } from '../../../../../ui/cards/Card';
import { DateTimeSelector } from '../../../../../ui/fields/DateTimeSelector';
import { SelectorArea } from '../../../../../ui/fields/SelectorArea';
import type { CommissionTravel } from '../../ServiceCommissionsApi';
import type { LegEnd } from '../../serviceCommissionsSlice';
import { TravelEnd } from './TravelEnd';
import { TravelTextSelector } from './TravelTextSelector';

interface TravelCardProps {
  /** The leg's place in the trip, counted from 1. */
  numberTravel: number;
  /**
   * Withleg returns the legs it doesn't touch as the same objects, so memo's shallow comparison
   * spares their cards.
   */
  data: CommissionTravel;
  /** The last of several legs, which can be deleted. */
  lastItem: boolean;
  /**
   * Serves both directions, showing a stored time and converting a picked one, so that a time
   * comes back unshifted.
   */
  timeZone: ZoneName;
  /**
   * Takes a position counted from 0, so the card numbered 2 reports 1. The changes hold only the
   * edited property, which is merged into the leg. Like the other callbacks it must keep its
   * identity between renders, or memo has no effect.
   */
  onChangeTravels: (position: number, changes: CommissionTravel) => void;
  onDeleteDestination: () => void;
  /**
   * Gets the number counted from 1, unlike onChangeTravels; withLocation takes off the 1.
   */
  onPressLocation: (navigationData: LegEnd) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: -dimensions.margin_s,
    },
    buttons: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    title: { ...fonts.mediumRegular, color: colors.general_2, flexShrink: 1 },
    fields: { gap: dimensions.margin_s, marginTop: dimensions.margin_s },
    subtitle: { ...fonts.medium, color: colors.general_2 },
  });

/**
 * One leg of a trip. It renders anew only when the leg itself changes, so that typing stays quick however long the
 * trip is.
 */
export const TravelCard = memo(function TravelCard({
  numberTravel,
  data,
  lastItem,
  timeZone,
  onChangeTravels,
  onDeleteDestination,
  onPressLocation,
}: TravelCardProps) {
  const styles = useStyles(getStyles);
  const [visibleContent, setVisibleContent] = useState(true);

  // Both ends go through the same rendering below. The const assertion keeps the types as the
  // literals S and D, by which withLocation picks the properties of the start or the destination.
  const ends = [
    {
      type: 'S',
      title: t('service_commissions_from_route'),
      place: data.nombre_origen,
      date: toQumoDate(data.fecha_desde, timeZone),
      // The selector hands over a time in the zone shown, while the leg keeps UTC: 08:30 in Madrid
      // in early March is stored as 07:30.
      onChangeDate: (shown: string) => onChangeTravels(numberTravel - 1, { fecha_desde: toQumoUtc(shown, timeZone) }),
    },
    {
      type: 'D',
      title: t('service_commissions_to_route'),
      place: data.nombre_destino,
      date: toQumoDate(data.fecha_hasta, timeZone),
      onChangeDate: (shown: string) => onChangeTravels(numberTravel - 1, { fecha_hasta: toQumoUtc(shown, timeZone) }),
    },
  ] as const;

  return (
    <Card testID="travelCard">
      <View style={styles.titleRow}>
        <Text style={styles.title} accessibilityRole="header">
          {t('service_commissions_route')} {numberTravel}
        </Text>
        <View style={styles.buttons}>
          {lastItem && <DeleteButton onPress={onDeleteDestination} />}
          <ChevronButton visible={visibleContent} onPress={() => setVisibleContent(!visibleContent)} />
        </View>
      </View>
      {ends.map(({ type, title, place, date, onChangeDate }) =>
        visibleContent ? (
          <SelectorArea key={type} label={title} style={styles.fields}>
            <Text style={styles.subtitle} aria-hidden>
              {title}
            </Text>
            <TravelTextSelector place={place} onPress={() => onPressLocation({ number: numberTravel, type })} />
            <DateTimeSelector value={date} onChange={onChangeDate} />
          </SelectorArea>
        ) : (
          <TravelEnd key={type} place={place} date={date} />
        ),
      )}
    </Card>
  );
});
