/*
 * Offers two calendar fields for a period and holds no dates of its own. The days come in as
 * `from` and `to`, and each choice goes out through `onChange` with both ends, the untouched one
 * passed on as it came. The caller has to store both for the fields to follow.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DAY_FORMAT, type Dayjs } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { CalendarPicker } from '../../../ui/fields/CalendarPicker';
import { SelectorArea } from '../../../ui/fields/SelectorArea';

export interface DateRangeProps {
  title?: string;
  /** Days like "2025-03-07". */
  from?: string | null;
  to?: string | null;
  /** Ends that can't be chosen; a fixed last day follows the first one. */
  isFromFixed?: boolean;
  /**
   * While the last day is fixed it doesn't limit the first one, so a later first day can be
   * chosen.
   */
  isToFixed?: boolean;
  required?: boolean;
  /**
   * An end that was emptied arrives as undefined.
   */
  onChange: (from?: string | null, to?: string | null) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    range: { gap: dimensions.margin_s },
    title: { ...fonts.small, color: colors.general_2 },
  });

const dayOf = (date: Dayjs | null) => date?.format(DAY_FORMAT);

/** The first and the last day of a period, each of which bounds the other. */
export function DateRange({ title, from, to, isFromFixed, isToFixed, required, onChange }: DateRangeProps) {
  const styles = useStyles(getStyles);
  // Day.js prints what stands in square brackets as it is, so the name "From" gives "From
  // 05/03/2025".
  const field = (name: string) => ({
    placeholder: name,
    dateTextFormat: `[${name}] DD/MM/YYYY`,
    showCancelButton: true,
    required,
  });
  const fields = (
    <>
      <CalendarPicker
        {...field(t('from_date'))}
        value={from}
        endDate={isToFixed ? undefined : to}
        disabled={isFromFixed}
        onChange={(date) => onChange(dayOf(date), to)}
      />
      <CalendarPicker
        {...field(t('to_date'))}
        value={to}
        startDate={from}
        disabled={isToFixed}
        onChange={(date) => onChange(from, dayOf(date))}
      />
    </>
  );
  if (!title) return <View style={styles.range}>{fields}</View>;
  // The area already carries the title as its label, so the visible text is hidden from screen
  // readers.
  return (
    <SelectorArea label={title} style={styles.range}>
      <Text style={styles.title} aria-hidden>
        {title}
      </Text>
      {fields}
    </SelectorArea>
  );
}
