/*
 * Edits the date part of the booking filters: the range of dates, the weekdays, the hours, and the
 * least number of days and hours. Each control dispatches a partial change to the booking slice,
 * and the section renders from what the slice then holds, deriving from it the weekdays that can
 * be chosen and the errors. The two minimums share a helper that stands as a button until its
 * field is wanted.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import dayjs from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { accentColor, readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { SquareTags } from '../../../ui/chips/SquareTags';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { DateRange } from '../../shared/filters/DateRange';
import { weekDayInitialsMapping } from '../../shared/weekDays';
import { type BookingFilters, openWeekDays, validationErrors } from '../bookingFilters';
import BookingActions from '../bookingSlice';
import { HourRange } from './HourRange';
import { SearchSection, type SectionProps } from './SearchSection';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ add: { minHeight: dimensions.margin_xxl } });

interface MinimumProps {
  /** What the button reads that stands in the field's place until one wants it. */
  button: string;
  label: string;
  /**
   * Null means never filled in and shows the button; '' is a field that was emptied, and it stays
   * a field.
   */
  value: string | null;
  /**
   * False is allowed so that a caller can write a flag && text; it is turned into undefined before
   * it reaches the field.
   */
  error?: string | false;
  onChange: (value: string) => void;
}

function Minimum({ button, label, value, error, onChange }: MinimumProps) {
  const { theme } = useTheme();
  const { primary_90 } = theme.colors;
  const styles = useStyles(getStyles);
  // Kept apart from the value because pressing the button saves nothing: the value remains null
  // until something is typed. It also steers the focus, so a field that appears because of a
  // stored value does not take it, while one just added does.
  const [isAdded, setIsAdded] = useState(false);
  if (value === null && !isAdded) {
    return (
      <Button
        icon={theme.images.plus}
        label={button}
        textIconColor={readableColor(accentColor(theme), primary_90)}
        onPress={() => setIsAdded(true)}
        style={styles.add}
      />
    );
  }
  return (
    <FloatingLabelInputCard
      label={label}
      defaultValue={value ?? undefined}
      isNumeric
      autoFocus={isAdded}
      error={error || undefined}
      ground={primary_90}
      onChangeInput={onChange}
    />
  );
}

/**
 * In UTC both ways, so '2024-03-05' stays '05/03/2024' whatever the zone of the device. A null day
 * is passed on as null to the summary.
 */
const write = (day: string | null) => day && dayjs.utc(day).format('DD/MM/YYYY');

/** When the room is needed. */
export function BookingSearchDateSelector(section: SectionProps) {
  const dispatch = useAppDispatch();
  const { bookingFilters } = useSlice('booking', 'bookingFilters');
  const { dates } = bookingFilters;
  const { startDate, endDate, days, initialHour, endHour, minimunDays, minimunHours } = dates;
  // Worked out anew on each render from the whole of the filters, so there is no error state here
  // to keep in step with the fields.
  const { errorDays, errorHours } = validationErrors(bookingFilters);
  // Weekdays outside this list keep their place in the row but are disabled.
  const openDays = openWeekDays(dates);
  // Also passed as it is to HourRange, which therefore has to report an object with the field
  // names of dates. DateRange reports two values instead, and an end that is undefined is saved as
  // null.
  const save = (changes: Partial<BookingFilters['dates']>) =>
    dispatch(BookingActions.saveBookingFilters({ dates: changes }));
  return (
    <SearchSection
      {...section}
      title={t('booking_date_placeholder')}
      summary={[write(startDate), write(endDate), initialHour?.name, endHour?.name]}
    >
      <DateRange
        from={startDate}
        to={endDate}
        onChange={(from, to) => save({ startDate: from ?? null, endDate: to ?? null })}
      />
      <SquareTags
        title={t('booking_subTtitle_days')}
        tags={weekDayInitialsMapping().map((day) => ({ ...day, disabled: !openDays.includes(day.tid) }))}
        value={days}
        onChangeTags={(chosen) => save({ days: chosen })}
      />
      <Minimum
        button={t('booking_add_days_button')}
        label={t('booking_input_minimum_days')}
        value={minimunDays}
        error={errorDays && t('booking_error_days')}
        onChange={(value) => save({ minimunDays: value })}
      />
      <HourRange initialHour={initialHour} endHour={endHour} onChange={save} />
      <Minimum
        button={t('booking_add_hour_button')}
        label={t('booking_input_minimum_hours')}
        value={minimunHours}
        error={errorHours && t('booking_error_hours')}
        onChange={(value) => save({ minimunHours: value })}
      />
    </SearchSection>
  );
}
