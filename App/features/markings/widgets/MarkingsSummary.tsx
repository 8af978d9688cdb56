/*
 * Lists a day's markings in a widget, four at first and the rest on demand. The day from useClock
 * goes to useDailyMarkings, so a new day brings its own markings; the rows, loading state and
 * message that come back decide what is drawn. Whether the list is unfolded is local state, which
 * falls back to folded when the screen is left or the number of markings changes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseMonthWeekDate } from '../../../core/DateUtils';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { useClock } from '../../../ui/hooks/useClock';
import { useFocus } from '../../../ui/hooks/useFocus';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { MarkingCard } from '../components/MarkingCard';
import { useDailyMarkings } from '../useDailyMarkings';
import { useMarkingTypes } from '../useMarkingTypes';

/**
 * Also the limit for the button: 4 markings show without one, while 6 show 4 cards and the button.
 */
const COLLAPSED_COUNT = 4;
/** Held before anything is known. */
const PLACES = [undefined, undefined];

/**
 * The keys are the messages useDailyMarkings can return, so a new one there needs an entry here.
 */
const messages = {
  offline: 'connection_error',
  failed: 'service_error_description',
  empty: 'markings_empty',
} as const;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    body: { marginHorizontal: dimensions.margin_m, gap: dimensions.margin_s },
    date: { ...fonts.mediumRegular, color: colors.general_1 },
    message: { ...fonts.regular, color: colors.general_1 },
    button: { alignSelf: 'center', padding: dimensions.margin_s },
  });

/** The markings of today. */
export function MarkingsSummary() {
  const styles = useStyles(getStyles);
  const today = useClock(DAY_FORMAT);
  const { markings, isLoading, message } = useDailyMarkings(today);
  const [isExpanded, setIsExpanded] = useState(false);
  const collapse = () => setIsExpanded(false);
  useMarkingTypes();
  // The function returned is the clean-up, so folding happens on leaving the screen, not on coming
  // to it.
  useFocus(() => collapse);
  useOnChange(markings.length, collapse);
  // Loading with no rows draws two cards without data to hold the room. Loading again with 3 known
  // markings draws 3 cards, also without data, since those rows may be outdated.
  const rows = isLoading && markings.length === 0 ? PLACES : markings;

  // The message can stand below cards: offline, markings that are still current stay listed.
  return (
    <View style={styles.body} testID="MarkingsSummary">
      <Text style={styles.date}>{parseMonthWeekDate(today, DAY_FORMAT)}</Text>
      {rows.slice(0, isExpanded ? undefined : COLLAPSED_COUNT).map((data, index) => (
        <MarkingCard key={index} data={isLoading ? undefined : data} />
      ))}
      {message && <Text style={styles.message}>{t(messages[message])}</Text>}
      {markings.length > COLLAPSED_COUNT && (
        <Button
          label={t(isExpanded ? 'markings_widget_show_less' : 'show_all_text')}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.button}
        />
      )}
    </View>
  );
}
