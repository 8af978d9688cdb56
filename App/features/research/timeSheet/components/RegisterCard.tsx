/*
 * Shows one recorded day as a card in a row, with the hours on the left and the date on the right.
 * The date is written in the time zone kept with the user in the store, so the card needs nothing
 * but its record.
 */
import { StyleSheet, Text } from 'react-native';
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { writeHours } from '../../../../core/i18n/numbers';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { inZone } from '../../../../core/zoneDates';
import { Card } from '../../../../ui/cards/Card';
import type { TaskDayRegister } from '../RegisterScheduleApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: dimensions.margin_m },
    hours: { ...fonts.medium, color: colors.general_1 },
    date: { ...fonts.regular, color: colors.general_2 },
  });

/** The hours of one day. */
export function RegisterCard({ data: { fecha, horas_dia } }: { data: TaskDayRegister }) {
  const styles = useStyles(getStyles);
  // The same moment can fall on different days: 2025-03-09T23:00:00Z is already 10 March in
  // Madrid. So the zone is applied before the date is formatted.
  const zone = useAppSelector(({ user }) => user.timeZone);
  return (
    <Card containerStyle={styles.card} contentStyle={styles.row} testID="RegisterCard">
      <Text style={styles.hours} accessibilityRole="header">
        {writeHours(horas_dia)}
      </Text>
      <Text style={styles.date}>{parseFullDateReducedFormat(inZone(fecha, zone))}</Text>
    </Card>
  );
}
