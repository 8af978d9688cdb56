import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import dayjs, { type Dayjs } from '../../core/dayjs';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ArrowIcon } from '../pictures/ArrowIcon';
import { SwipeArea } from '../screens/SwipeArea';
import { getCalendarMapping } from './getCalendarMapping';

/** Days are texts like "2025-03-07", whose order is that of the alphabet. */
export const DAY_FORMAT = 'YYYY-MM-DD';

export interface MonthCalendarProps {
  selectedDay: string;
  onDayPress: (day: string) => void;
  /** The first and the last day that can be chosen. */
  minDay?: string;
  maxDay?: string;
}

const WEEK = 7;
const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0];

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const { general_background, terciary } = colors;
  return StyleSheet.create({
    calendar: { minHeight: dimensions.size_384, backgroundColor: general_background },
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
  });
};

/** The month's days in weeks from Monday to Sunday; the places of other months' days are empty. */
function weeksOf(month: Dayjs): (Dayjs | undefined)[][] {
  const before = MONDAY_FIRST.indexOf(month.day());
  const count = Math.ceil((before + month.daysInMonth()) / WEEK);
  return Array.from({ length: count }, (_week, week) =>
    MONDAY_FIRST.map((_weekday, weekday) => {
      const date = week * WEEK + weekday - before + 1;
      return date >= 1 && date <= month.daysInMonth() ? month.date(date) : undefined;
    }),
  );
}

export function MonthCalendar({ selectedDay, onDayPress, minDay, maxDay }: MonthCalendarProps) {
  const styles = useStyles(getStyles);
  const names = getCalendarMapping();
  const today = dayjs().format(DAY_FORMAT);

  const [month, setMonth] = useState(() => dayjs(selectedDay).startOf('month'));
  const [lastSelectedDay, setLastSelectedDay] = useState(selectedDay);
  if (selectedDay !== lastSelectedDay) {
    setLastSelectedDay(selectedDay);
    setMonth(dayjs(selectedDay).startOf('month'));
  }

  const titleOf = (date: Dayjs) => `${names.monthNames[date.month()]} ${date.year()}`;
  const arrow = (direction: 'left' | 'right') => {
    const next = month.add(direction === 'left' ? -1 : 1, 'month');
    return (
      <Touchable onPress={() => setMonth(next)} accessibityText={titleOf(next)}>
        <ArrowIcon arrow={direction} />
      </Touchable>
    );
  };
  const drawDay = (date: Dayjs) => {
    const day = date.format(DAY_FORMAT);
    const isSelected = day === selectedDay;
    const isDisabled = (minDay !== undefined && day < minDay) || (maxDay !== undefined && day > maxDay);
    const spokenDate = `${names.dayNames[date.day()]} ${date.date()} ${titleOf(date)}`;
    return (
      <Touchable
        key={day}
        onPress={() => onDayPress(day)}
        disabled={isDisabled}
        accessibityText={day === today ? `${names.today}, ${spokenDate}` : spokenDate}
        accessibilityState={{ selected: isSelected, disabled: isDisabled }}
        style={[styles.day, isDisabled && styles.outOfReach]}
      >
        <View style={[styles.circle, isSelected && styles.selected]}>
          <Text style={[styles.dayText, day === today && styles.todayText, isSelected && styles.selectedText]}>
            {date.date()}
          </Text>
        </View>
      </Touchable>
    );
  };

  return (
    <SwipeArea onSwipe={(step) => setMonth(month.add(step, 'month'))}>
      <View style={styles.calendar}>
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
        {weeksOf(month).map((week, index) => (
          <View key={index} style={styles.week}>
            {week.map((date, weekday) => (date ? drawDay(date) : <View key={weekday} style={styles.day} />))}
          </View>
        ))}
      </View>
    </SwipeArea>
  );
}
