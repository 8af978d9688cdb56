/*
 * Shows the week around the selected day as columns that scroll sideways inside a page that
 * scrolls down. The week is worked out from the selected day alone, and its formatted days serve
 * as keys into the agenda, as column keys and as the days for the message below. Choosing another
 * day moves the columns to it. The calendar starts unfolded here, and folded it gives way to a
 * line with the month and the week.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { parseDateMonthYear, parseDay } from '../../../core/DateUtils';
import dayjs, { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { weekOf } from '../../../ui/fields/MonthCalendar';
import { useLargeLetters } from '../../../ui/hooks/useLetterScale';
import { useScreenWidth } from '../../../ui/hooks/useScreenWidth';
import { rowStop } from '../../../ui/lists/rowStop';
import { describeHours } from '../../shared/agenda/AgendaEntry';
import { DashedLine } from '../../shared/DashedLine';
import { AgendaCalendar } from './AgendaCalendar';
import { AgendaMessage } from './AgendaMessage';
import type { AgendaViewProps } from './DailyAgenda';

/**
 * The page content grows to fill the screen, which lets the message below the columns stand in the
 * middle of the room that is left. The columns themselves don't grow, so they are only as high as
 * their slots need.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    scroll: { flex: 1 },
    content: { flexGrow: 1 },
    summary: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    month: { ...fonts.mediumRegular, color: colors.general_1 },
    weekText: { ...fonts.regular, color: colors.general_2 },
    columns: { flexGrow: 0 },
    column: { padding: dimensions.margin_s, gap: dimensions.margin_s },
    day: { ...fonts.medium, color: colors.general_1 },
    line: { flexDirection: 'row', alignItems: 'center' },
    dot: {
      width: dimensions.margin_s,
      height: dimensions.margin_s,
      borderRadius: dimensions.margin_s,
      backgroundColor: colors.secondary,
    },
    dashes: { flex: 1 },
    subject: { ...fonts.medium, color: colors.general_1, marginTop: dimensions.margin_s },
  });

/** The slots of a week, each day in a column; two columns fit the screen, and one of large letters. */
export function WeeklyAgenda({ agenda, calendar }: AgendaViewProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Hours are described in the person's zone, the same one by which the slots were put under their
  // days.
  const zone = useAppSelector(({ user }) => user.timeZone);
  // A screen 400 wide gives columns of 200, or of 400 with large letters. Both hooks run on every
  // render, as the rules of hooks demand.
  const columnWidth = useScreenWidth() / (useLargeLetters() ? 1 : 2);
  const columns = useRef<ScrollView>(null);

  const { selectedDay } = calendar;
  const week = weekOf(dayjs(selectedDay));
  // These must have the very format of selectedDay and of the keys in agenda.days, since both are
  // matched as strings.
  const days = week.map((date) => date.format(DAY_FORMAT));
  // The third day of the week has index 2, so with columns of 200 it starts at 400.
  const offset = days.indexOf(selectedDay) * columnWidth;
  // Runs after the first render and whenever the selected day changes, also within the same week.
  // The ref is empty until the columns are mounted, hence the optional call.
  useEffect(() => columns.current?.scrollTo({ x: offset }), [selectedDay]);

  // Only the numbers within the month: a week from 29 January to 4 February gives 29 and 4.
  const [startDay, endDay] = [week[0]?.date(), week.at(-1)?.date()];
  const weekText = t('between_weeks_tag_without_month', { startDay, endDay });
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <AgendaCalendar
        {...calendar}
        showWeek
        isUnfoldedAtFirst
        summary={
          <View style={styles.summary}>
            <Text style={styles.month}>{parseDateMonthYear(selectedDay)}</Text>
            <Text style={styles.weekText}>{weekText}</Text>
          </View>
        }
      />
      <ScrollView
        {...rowStop(weekText)}
        ref={columns}
        horizontal
        showsHorizontalScrollIndicator={false}
        // A phone can't scroll yet when the columns first render, and a browser knows no such offset.
        contentOffset={{ x: offset, y: 0 }}
        style={styles.columns}
      >
        {days.map((day) => (
          <View key={day} style={[styles.column, { width: columnWidth }]}>
            <Text style={styles.day} accessibilityRole="header">
              {parseDay(day, DAY_FORMAT)}
            </Text>
            <View style={styles.line}>
              <View style={styles.dot} />
              <DashedLine style={styles.dashes} />
            </View>
            {agenda.days[day]?.map((slot, index) => (
              <Card key={index}>
                <IconTextItem icon={images.clock} text={describeHours(slot, zone)} />
                <Text style={styles.subject}>{slot.nombre_asignatura}</Text>
              </Card>
            ))}
          </View>
        ))}
      </ScrollView>
      <AgendaMessage group={agenda.group} days={days} />
    </ScrollView>
  );
}
