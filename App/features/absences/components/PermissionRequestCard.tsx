/*
 * Draws one request as a card: its state and year on top, then what was asked for, then its first
 * and last day. The days are written in the user's time zone, which comes from the store. The
 * caller decides through `isWithoutDuration` whether the title gives a number of days or a general
 * text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formFor } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import { Card } from '../../../ui/cards/Card';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { IconSection } from '../../shared/rrhh/IconSection';
import type { AbsenceRequest } from '../AbsencesPermissionsApi';

interface PermissionRequestCardProps {
  data: AbsenceRequest;
  /** What it asks for isn't told as a number of days. */
  isWithoutDuration: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    head: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_s },
    status: { flexShrink: 1 },
    exercise: { ...fonts.small, color: colors.general_2 },
    title: { ...fonts.medium, color: colors.general_1, marginBottom: dimensions.margin_s },
  });

/** Leave that the person has asked for, and what has become of it. */
export function PermissionRequestCard({ data, isWithoutDuration }: PermissionRequestCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Without `estado` the whole top row is left out, and the year goes with it. The title is given
  // `duracion` with its letter, such as "3d", and "0d" when it is empty; the letter is taken off
  // just to choose the form of the text.
  const { estado, ejercicio, duracion, fecha_inicio, fecha_fin } = data;
  // Where `inZone` gives nothing for a date, its text is undefined. The label below needs both, so
  // a request with a start but no end gets no date label.
  const [start, end] = [fecha_inicio, fecha_fin].map((date) => inZone(date, zone)?.format('DD/MM/YYYY'));
  // "1d" is one day.
  const requestedDays = formFor(String(duracion).replace(/d$/, ''), 'absences_permissions_requested_days');
  const from = t('absences_permissions_from_date');
  const to = t('absences_permissions_to_date');
  return (
    <Card containerStyle={styles.card} testID="PermissionRequestCard">
      {!!estado && (
        <View style={styles.head}>
          <StatusBox small label={estado} color={colors.status_green} style={styles.status} />
          <Text style={styles.exercise}>{ejercicio}</Text>
        </View>
      )}
      <Text style={styles.title} accessibilityRole="header">
        {isWithoutDuration ? t('absences_permissions_request') : t(requestedDays, { duration: duracion || '0d' })}
      </Text>
      <IconSection icon={images.calendar} label={start && end ? `${from} ${start} ${to} ${end}` : undefined} />
    </Card>
  );
}
