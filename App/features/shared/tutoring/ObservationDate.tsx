/*
 * Draws a row with the day of an observation's last change and, on request, a status for its
 * visibility. Either part can stand without the other.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Status } from '../../../ui/indicators/Status';
import { observationVisibilityMapping, type TutorObservation, writeDay } from './tutoring';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_s,
      marginBottom: dimensions.margin_s / 2,
    },
    date: { ...fonts.small, color: colors.general_2 },
    status: { marginBottom: 0 },
  });

/** When an observation was last changed, and whether the student may read it. */
export function ObservationDate({ data, showStatus }: { data: TutorObservation; showStatus?: boolean }) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // The day depends on the zone: the same moment can fall on different dates, so the user's zone
  // from the store is passed along when it is written.
  const zone = useAppSelector(({ user }) => user.timeZone);
  const date = writeDay(data.fecha_modificacion, zone);
  // Leaves no empty row with its margin behind. With `showStatus` the row stays even when there is
  // no date.
  if (!date && !showStatus) return null;
  return (
    <View style={styles.row}>
      {!!date && <Text style={styles.date}>{date}</Text>}
      {showStatus && (
        <Status
          small
          status={{ codigo: data.observacion_publica }}
          statusMap={observationVisibilityMapping(theme)}
          style={styles.status}
        />
      )}
    </View>
  );
}
