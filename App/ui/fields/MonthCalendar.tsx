/*
 * Draws a month, or one week of it when folded, as rows from Monday to Sunday, and reports presses
 * as day strings. The selected day belongs to the caller; the component itself keeps just the
 * month turned to, which goes back to the selected day's month whenever that day changes. Arrows
 * and swipes share one handler, which turns the month or, when folded, asks the caller for a day a
 * week away. Whichever month results is told to the caller after rendering.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { today } from '../../core/clock';
import dayjs, { DAY_FORMAT, type Dayjs } from '../../core/dayjs';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ArrowIcon } from '../pictures/ArrowIcon';
import { SwipeArea } from '../screens/SwipeArea';
import { getCalendarMapping } from './getCalendarMapping';

export interface MonthCalendarProps {
  /**
   * A day in `DAY_FORMAT`, like "2025-06-15". It is compared as text with the days drawn, so
   * another notation of the same day wouldn't be marked as selected.
   */
  selectedDay: string;
  onDayPress: (day: string) => void;
  /** The first and the last day that can be chosen. */
  minDay?: string;
  /**
   * Both limits count as days that can be chosen, and leaving one out leaves that side open.
   */
  maxDay?: string;
  /** Days on which there is something: each has a dot. */
  markedDays?: ReadonlySet<string>;
  /** Shows the week of the selected day as one band, which takes the place of its dots. */
  showWeek?: boolean;
  /** Folded to the week of the selected day: its arrows then choose a day of the next week or the one before. */
  isFolded?: boolean;
  /** Told the month on show, like "2025-03", when it appears. */
  onMonthShown?: (month: string) => void;
}

const WEEK = 7;
/**
 * Day.js numbers the weekdays from 0 for Sunday. The values here index the weekday names, and a
 * value's position is its distance from Monday: 0 for Monday, 6 for Sunday.
 */
const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0];

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // The band takes `general_3` in a theme that has no `primary_90`; its text colour is worked out
  // from the same choice.
  const { general_background, terciary, primary_90 = colors.general_3 } = colors;
  return StyleSheet.create({
    unfolded: { minHeight: dimensions.size_384 },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    month: { ...fonts.mediumRegular, color: colors.general_1, textTransform: 'capitalize' },
    week: { flexDirection: 'row' },
    weekday: {
      ...fonts.small,
      flex: 1,
      marginVertical: dimensions.margin_s,
      textAlign: 'center',
      color: colors.general_2,
    },
    day: { flex: 1, height: dimensions.size_48, alignItems: 'center', justifyContent: 'center' },
    circle: {
      width: dimensions.size_38,
      height: dimensions.size_38,
      borderRadius: dimensions.size_38,
      alignItems: 'center',
      justifyContent: 'center',
    },
    selected: { backgroundColor: terciary },
    dayText: { ...fonts.mediumRegular, color: colors.general_1 },
    todayText: { color: readableColor(terciary, general_background) },
    selectedText: { color: readableColor(colors.base, terciary) },
    outOfReach: { opacity: 0.4 },
    dot: {
      position: 'absolute',
      bottom: dimensions.border_ml,
      width: dimensions.margin_s / 2,
      height: dimensions.margin_s / 2,
      borderRadius: dimensions.margin_s / 2,
      backgroundColor: readableColor(terciary, general_background),
    },
    selectedDot: { backgroundColor: readableColor(colors.base, terciary) },
    band: { backgroundColor: primary_90 },
    bandStart: { borderTopLeftRadius: dimensions.size_38, borderBottomLeftRadius: dimensions.size_38 },
    bandEnd: { borderTopRightRadius: dimensions.size_38, borderBottomRightRadius: dimensions.size_38 },
    bandText: { color: readableColor(colors.general_1, primary_90) },
  });
};

/** The days of the date's week, from Monday to Sunday. */
export function weekOf(date: Dayjs): Dayjs[] {
  // For Sunday 15 June 2025 `day()` is 0, found at position 6, so that Monday is 9 June. Using
  // `day()` itself would put a Sunday at the start of the following week.
  const monday = date.subtract(MONDAY_FIRST.indexOf(date.day()), 'day');
  return MONDAY_FIRST.map((_weekday, index) => monday.add(index, 'day'));
}

/** The month's days in weeks from Monday to Sunday; the places of other months' days are empty. */
function weeksOf(month: Dayjs): (Dayjs | undefined)[][] {
  // The month must be given as its first day, since its weekday decides how many places stay empty
  // before it. July 2025 starts on a Tuesday: 1 empty place, and (1 + 31) / 7 rounded up gives 5
  // weeks.
  const before = MONDAY_FIRST.indexOf(month.day());
  const count = Math.ceil((before + month.daysInMonth()) / WEEK);
  return Array.from({ length: count }, (_week, week) =>
    MONDAY_FIRST.map((_weekday, weekday) => {
      // Still in July 2025, the first place gives 0 * 7 + 0 - 1 + 1 = 0 and stays empty, and the
      // next one gives 1. In the last week the places after 31 are empty in the same way.
      const date = week * WEEK + weekday - before + 1;
      return date >= 1 && date <= month.daysInMonth() ? month.date(date) : undefined;
    }),
  );
}

export function MonthCalendar({
  selectedDay,
  onDayPress,
  minDay,
  maxDay,
  markedDays,
  showWeek,
  isFolded,
  onMonthShown,
}: MonthCalendarProps) {
  const styles = useStyles(getStyles);
  const names = getCalendarMapping();
  const currentDay = today();

  const selected = dayjs(selectedDay);
  const selectedWeek = weekOf(selected);
  // Without `showWeek` the band is empty: its first and last entries are then undefined and equal
  // no day, so no rounded ends are drawn.
  const band = showWeek ? selectedWeek.map((date) => date.format(DAY_FORMAT)) : [];

  // The month turned to may differ from the selected day's month until another day is selected.
  const [turnedMonth, setMonth] = useState(() => selected.startOf('month'));
  const [lastSelectedDay, setLastSelectedDay] = useState(selectedDay);
  // Setting state while rendering makes React render again before it draws the children, so the
  // old month isn't seen with the new day. Remembering the day ends the repetition, and a rerender
  // with the same day leaves a turned month alone.
  if (selectedDay !== lastSelectedDay) {
    setLastSelectedDay(selectedDay);
    setMonth(selected.startOf('month'));
  }
  // When folded, the month comes straight from the selected day, so the title names July for 1
  // July though its week starts in June.
  const month = isFolded ? selected.startOf('month') : turnedMonth;
  const shownMonth = month.format('YYYY-MM');
  // Depends on the month's text alone: a Dayjs object or an inline callback may be new at each
  // render and would cause repeated calls for the same month.
  useEffect(() => onMonthShown?.(shownMonth), [shownMonth]);

  const titleOf = (date: Dayjs) => `${names.monthNames[date.month()]} ${date.year()}`;
  const nameDay = (date: Dayjs) => `${names.dayNames[date.day()]} ${date.date()} ${titleOf(date)}`;
  // Serves the arrows and the swipes alike. A folded calendar changes nothing by itself: it moves
  // on when the caller passes the new day back as `selectedDay`.
  const turn = (step: 1 | -1) => {
    if (isFolded) onDayPress(selected.add(step, 'week').format(DAY_FORMAT));
    else setMonth(month.add(step, 'month'));
  };
  // An arrow's label names where it leads: "July 2025" from June, or "Tuesday 24 June 2025" from a
  // folded 1 July.
  const arrow = (direction: 'left' | 'right') => {
    const step = direction === 'left' ? -1 : 1;
    const label = isFolded ? nameDay(selected.add(step, 'week')) : titleOf(month.add(step, 'month'));
    return (
      <Touchable onPress={() => turn(step)} accessibityText={label}>
        <ArrowIcon arrow={direction} />
      </Touchable>
    );
  };
  // Relies on `weekday` being the position in the row, Monday 0, and not the number that Day.js
  // gives.
  const drawDay = (date: Dayjs, weekday: number) => {
    const day = date.format(DAY_FORMAT);
    const isSelected = day === selectedDay;
    // Comparing text gives the order of the dates because the year comes first, then month and day
    // with leading zeros: "2025-06-09" is less than "2025-06-15". The limits must have the same
    // format.
    const isDisabled = (minDay !== undefined && day < minDay) || (maxDay !== undefined && day > maxDay);
    const isInBand = band.includes(day);
    // Later styles win: the selected day's text colour overrides the band's, which overrides
    // today's.
    return (
      <Touchable
        // By its place: the days of the next month then take over what is there.
        key={weekday}
        onPress={() => onDayPress(day)}
        disabled={isDisabled}
        accessibityText={day === currentDay ? `${names.today}, ${nameDay(date)}` : nameDay(date)}
        accessibilityState={{ selected: isSelected, disabled: isDisabled }}
        style={[
          styles.day,
          isInBand && styles.band,
          day === band[0] && styles.bandStart,
          day === band.at(-1) && styles.bandEnd,
          isDisabled && styles.outOfReach,
        ]}
      >
        <View style={[styles.circle, isSelected && styles.selected]}>
          <Text
            style={[
              styles.dayText,
              day === currentDay && styles.todayText,
              isInBand && styles.bandText,
              isSelected && styles.selectedText,
            ]}
          >
            {date.date()}
          </Text>
          {!isInBand && markedDays?.has(day) && <View style={[styles.dot, isSelected && styles.selectedDot]} />}
        </View>
      </Touchable>
    );
  };

  // Empty places keep a view of a day's size, so that the days of the first and last weeks stay
  // under their weekday names. The unfolded calendar has a minimum height, which lessens the jump
  // between months of different numbers of weeks.
  return (
    <SwipeArea onSwipe={turn}>
      <View style={!isFolded && styles.unfolded}>
        <View style={styles.header}>
          {arrow('left')}
          <Text accessibilityRole="header" accessibilityLiveRegion="polite" style={styles.month}>
            {titleOf(month)}
          </Text>
          {arrow('right')}
        </View>
        <View style={styles.week} aria-hidden importantForAccessibility="no-hide-descendants">
          {MONDAY_FIRST.map((day) => (
            <Text key={day} style={styles.weekday}>
              {names.dayNamesShort[day]}
            </Text>
          ))}
        </View>
        {(isFolded ? [selectedWeek] : weeksOf(month)).map((week, index) => (
          <View key={index} style={styles.week}>
            {week.map((date, weekday) => (date ? drawDay(date, weekday) : <View key={weekday} style={styles.day} />))}
          </View>
        ))}
      </View>
    </SwipeArea>
  );
}
