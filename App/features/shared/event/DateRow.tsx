/*
 * Lays out one dated line: a small square with the day and the short month on one side, a column
 * with a text and the caller's children on the other. The date is taken apart once, and the day
 * that comes out of it decides whether the square is drawn at all. The component keeps no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseDateParams, parseMonth } from '../../../core/DateUtils';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Square } from '../../../ui/pictures/Square';

interface DateRowProps {
  /** Without one there is no square. */
  date?: string | null;
  /**
   * An empty text draws nothing, so the children can stand alone in the column.
   */
  text?: string;
  /** Stands under the text. */
  children?: ReactNode;
}

/**
 * Each colour inside the square is made readable against `primary_90`, the square's own ground.
 * Whoever changes that ground has to change it in these three calls too.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    square: {
      width: dimensions.image_s,
      height: dimensions.image_s,
      borderRadius: dimensions.margin_s,
      backgroundColor: colors.primary_90,
    },
    day: { ...fonts.roboto_bold_18, color: readableColor(colors.secondary, colors.primary_90) },
    darkDay: { color: readableColor(colors.general_1, colors.primary_90) },
    month: { ...fonts.regular, color: readableColor(colors.general_2, colors.primary_90) },
    content: { flex: 1, gap: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.general_2 },
  });

/** A date in a square, and beside it what happens then. */
export function DateRow({ date, text, children }: DateRowProps) {
  // With a light secondary colour the day is written in `general_1` instead: `darkDay` comes after
  // `day` in the style list, so its colour wins.
  const { secondaryLight } = useTheme();
  const styles = useStyles(getStyles);
  const { day, month } = parseDateParams(date);
  return (
    <View style={styles.row}>
      {!!day && (
        <Square style={styles.square}>
          <Text style={[styles.day, secondaryLight && styles.darkDay]}>{day}</Text>
          <Text style={styles.month}>{parseMonth(month)?.toUpperCase().slice(0, 3)}</Text>
        </Square>
      )}
      <View style={styles.content}>
        {!!text && <Text style={styles.text}>{text}</Text>}
        {children}
      </View>
    </View>
  );
}
