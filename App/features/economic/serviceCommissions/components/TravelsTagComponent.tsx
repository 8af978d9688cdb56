/*
 * Shows one leg of a trip in detail: its route, one date with the hour, and below that either the
 * trip's observations or a dividing line. The parent renders it per leg and tells it through
 * `isLast` which date to show and whether the observations belong here. Unlike the card's summary,
 * it reads the `localidad_` names and the `fecha_desde` and `fecha_hasta` dates of the leg.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat, parseHour } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { toQumoDate } from '../../../../core/zoneDates';
import { IconTextItem } from '../../../../ui/cards/IconTextItem';
import type { CommissionTravel } from '../ServiceCommissionsApi';
import { RoutePlaces } from './RoutePlaces';
import { RouteStrip } from './RouteStrip';

interface TravelsTagComponentProps {
  data: CommissionTravel;
  /** It shows when the trip ends, the others when they begin. */
  isLast: boolean;
  /** Of the trip, under its last leg. */
  observations?: string | null;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    leg: { gap: dimensions.margin_m },
    line: { height: dimensions.border_s, backgroundColor: colors.general_3 },
    title: { ...fonts.mediumRegular, color: colors.general_2 },
    text: { ...fonts.regular, color: colors.general_1 },
  });

/** One leg of a trip. */
export function TravelsTagComponent({ data, isLast, observations }: TravelsTagComponentProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Converted once to the user's zone, so that the day and the hour below come from the same
  // moment. Without a date the calendar item is left out.
  const date = toQumoDate(isLast ? data.fecha_hasta : data.fecha_desde, zone);
  // Observations need both the last leg and a non-empty text; a last leg without them ends in the
  // line like the others.
  return (
    <View style={styles.leg} testID="TravelsTagComponent">
      <RouteStrip>
        <RoutePlaces icon={images.map} origin={data.localidad_origen} destination={data.localidad_destino} />
        {!!date && (
          <IconTextItem icon={images.calendar} text={`${parseFullDateReducedFormat(date)} (${parseHour(date)} h)`} />
        )}
      </RouteStrip>
      {isLast && observations ? (
        <View>
          <Text style={styles.title}>{t('service_commissions_observations')}</Text>
          <Text style={styles.text}>{observations}</Text>
        </View>
      ) : (
        <View style={styles.line} />
      )}
    </View>
  );
}
