/*
 * Shows when a room is reserved: a line with the dates and weekdays, a line with the hours, and
 * whatever the caller puts beside the dates or under the hours. The weekday letters are read
 * twice, once for the visible text and once for a label that lists each day.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { readWeekDays } from '../../shared/weekDays';
import { BookingDays } from '../BookingDates';

interface BookingPeriodProps {
  dates: string;
  /** The letters of the days of the week. */
  days?: string | null;
  hours?: string | null;
  /** Beside the dates. */
  button?: ReactNode;
  /** Under the hours. */
  children?: ReactNode;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    block: {
      gap: dimensions.margin_s,
      paddingLeft: dimensions.margin_s,
      borderLeftWidth: dimensions.margin_s / 2,
      borderLeftColor: colors.secondary,
    },
    dates: { flexDirection: 'row', alignItems: 'center' },
    text: { color: colors.general_1 },
  });

/** When a room is reserved, behind a thin bar. */
export function BookingPeriod({ dates, days, hours, button, children }: BookingPeriodProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // With the dates '05/03' and two days labelled Monday and Friday this is '05/03, Monday,
  // Friday'. Empty dates are filtered out, so no comma leads the list. It is used only when days
  // is given.
  const label = [dates, ...readWeekDays(days).map((day) => day.label)].filter(Boolean).join(', ');
  // The trim removes the space that remains when one of the parts is empty. If nothing is left,
  // the calendar item is omitted, but the button still shows.
  const text = `${dates} ${BookingDays(days)}`.trim();
  return (
    <View style={styles.block}>
      <View style={styles.dates}>
        {!!text && (
          <IconTextItem icon={images.calendar} text={text} label={days ? label : undefined} textStyle={styles.text} />
        )}
        {button}
      </View>
      {!!hours && <IconTextItem icon={images.clock} text={hours} textStyle={styles.text} />}
      {children}
    </View>
  );
}
