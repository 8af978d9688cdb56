/*
 * Shows one fact about a room as an icon in a circle, a caption and some centred lines. The data
 * prop takes either a list of items or a number of people; the two are told apart first and then
 * turned into one array of lines, which the markup writes out. A longer list starts shortened, and
 * a button under it switches between the short and the full form.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { formFor, writeCount } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import type { IconComponent } from '../../../core/theme/icon';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { useFocus } from '../../../ui/hooks/useFocus';
import { CircleLarge } from '../../../ui/pictures/CircleLarge';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { RoomItem } from '../BookingApi';

type Count = string | number | null;

interface BookingMapDetailProps {
  icon: IconComponent;
  /** The caption. */
  text: string;
  /** What the room has, or for how many people it is. */
  data?: readonly RoomItem[] | Count;
  examData?: Count;
}

/**
 * Both the number of items shown at first and the limit above which the button appears, so a list
 * of exactly two has no button.
 */
const SHORT = 2;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    block: { alignItems: 'center', gap: dimensions.margin_s / 2 },
    caption: { ...fonts.medium, color: colors.general_1, marginVertical: dimensions.margin_s / 2 },
    line: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
    more: { marginTop: dimensions.margin_s / 2 },
  });

/**
 * Number turns null and '' into 0 and undefined into NaN, and none of these is above 0. The text
 * '30' passes just like the number 30.
 */
const isCounted = (count?: Count) => Number(count) > 0;

/** One thing about a room: its capacity, its features or its equipment. */
export function BookingMapDetail({ icon, text, data, examData }: BookingMapDetailProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [isExpanded, setIsExpanded] = useState(false);
  // Folds the list again each time useFocus runs the callback, so an expanded list does not stay
  // open.
  useFocus(() => setIsExpanded(false));

  // typeof null is 'object' too, hence the second test. A list becomes the items, with count
  // undefined; '30' becomes the count, with no items; null gives neither.
  const [items, count] = typeof data === 'object' && data ? [data] : [[], data];
  // An end of undefined makes slice take the whole list. For five items this gives two lines at
  // first and five once expanded. An item without cantidad starts with a space, which trim removes
  // below, and a count that fails isCounted leaves false, which is skipped there.
  const lines = [
    ...items.slice(0, isExpanded ? undefined : SHORT).map((item) => `${item.cantidad ?? ''} ${item.descripcion ?? ''}`),
    isCounted(count) && writeCount(count, 'event_detail_people'),
    isCounted(examData) && t(formFor(examData, 'booking_capacity_exam'), { examData }),
  ];
  return (
    <View style={styles.block} testID="BookingMapDetail">
      <CircleLarge backgroundColor={colors.primary_90}>
        <ThemeIcon icon={icon} color={readableColor(colors.primary, colors.primary_90)} />
      </CircleLarge>
      <Text style={styles.caption} accessibilityRole="header">
        {text}
      </Text>
      {lines.map(
        (line, index) =>
          !!line && (
            <Text key={index} style={styles.line}>
              {line.trim()}
            </Text>
          ),
      )}
      {items.length > SHORT && (
        <Button
          label={t(isExpanded ? 'markings_widget_show_less' : 'show_more_text')}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.more}
        />
      )}
    </View>
  );
}
