/*
 * Renders one end of a leg as plain text: the place, with the part before its first hyphen in a
 * style of its own, and below it the time.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Dayjs } from '../../../../../core/dayjs';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';

interface TravelEndProps {
  /** Like "Soria - Soria, Spain". */
  place?: string | null;
  date?: Dayjs | '' | null;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    end: { marginTop: dimensions.margin_s },
    locality: { ...fonts.medium, color: colors.general_2 },
    text: { ...fonts.mediumRegular, color: colors.general_2 },
  });

/** Where and when a leg starts or ends, on its folded card. */
export function TravelEnd({ place, date }: TravelEndProps) {
  const styles = useStyles(getStyles);
  // An end that isn't filled in yet would otherwise leave an empty view with its top margin.
  if (!place && !date) return null;
  // "Soria - Soria, Spain" gives "Soria " and "- Soria, Spain". A name without a hyphen, like
  // "Oporto, Portugal", doesn't match and goes whole into region.
  const [, locality, region] = /^([^-]*)(-.*)$/s.exec(place ?? '') ?? [undefined, undefined, place];
  return (
    <View style={styles.end}>
      {!!place && (
        <Text style={styles.text}>
          {!!locality && <Text style={styles.locality}>{locality}</Text>}
          {region}
        </Text>
      )}
      {!!date && <Text style={styles.text}>{date.format('DD/MM/YYYY - HH:mm')}</Text>}
    </View>
  );
}
