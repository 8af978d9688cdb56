import { StyleSheet, Text, View } from 'react-native';
import { getShortWeekDay, parseDateParams, parseMonth } from '../../../core/DateUtils';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { useLetterScale } from '../../../ui/hooks/useLetterScale';

export interface AgendaDayProps {
  /** A date text, taken as it is written. Absent for what follows on the same day: the column stays empty. */
  day?: string | null;
  showWeekDay?: boolean;
  showMonth?: boolean;
}

const SHORT = 3;

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    column: { alignItems: 'center' },
    name: { ...fonts.regular, color: readableColor(colors.secondary, colors.general_background) },
    day: { ...fonts.roboto_bold_24, color: colors.general_2 },
  });

/** The column beside the cards of an agenda, which names their day. */
export function AgendaDay({ day: date, showWeekDay = true, showMonth = false }: AgendaDayProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const width = dimensions.margin_xl * useLetterScale();
  const { day, month, year } = parseDateParams(date);
  return (
    <View style={[styles.column, { width }]} testID="agendaDay">
      {!!day && (
        <>
          {showWeekDay && <Text style={styles.name}>{getShortWeekDay(day, Number(month) - 1, year)}</Text>}
          <Text style={styles.day}>{day}</Text>
          {showMonth && <Text style={styles.name}>{parseMonth(month)?.slice(0, SHORT)}</Text>}
        </>
      )}
    </View>
  );
}
