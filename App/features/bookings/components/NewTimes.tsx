/*
 * Edits the dates, the hours and the optional minimums of a repeated reservation. The values
 * belong to the owner: each field sends a partial change through `onChange`, and the errors are
 * worked out anew from `value` on each render. The one thing kept here is whether the minimum
 * fields are unfolded. The hours that `HourRange` picks from are requested here, since that
 * component asks only when its selectors do.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { DateRange } from '../../shared/filters/DateRange';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { type BookingTimes, timeErrors } from '../bookingFilters';
import BookingActions from '../bookingSlice';
import { HourRange } from './HourRange';

interface NewTimesProps {
  value: BookingTimes;
  /**
   * Takes a part of the times, to be merged by the owner. A cleared date arrives as null and not
   * as undefined, because the date handler below fills in null for a missing argument.
   */
  onChange: (changes: Partial<BookingTimes>) => void;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ fields: { gap: dimensions.margin_s } });

/** The dates and hours for which a room is reserved once more. */
export function NewTimes({ value, onChange }: NewTimesProps) {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { startDate, endDate, initialHour, endHour, minimunDays, minimunHours } = value;
  // Follows the current values, while the state below remembers only the first one. With a minimum
  // at the start both are true, and the fields show without taking the focus. After a press on the
  // button the state is true and this is still false, so the days field opens focused.
  const hasMinimum = !!minimunDays || !!minimunHours;
  // Is set to true and never back, so emptying both fields doesn't fold them away while the person
  // is typing.
  const [hasMinimums, setHasMinimums] = useState(hasMinimum);
  const { errorDays, errorHours } = timeErrors(value);
  // Selects a boolean instead of the list, so this component renders again only when the hours
  // appear or vanish.
  const hasHours = useAppSelector(({ booking }) => !!booking.hours);
  useOnlineFocus(() => {
    // Hours that are already in the store are used as they are.
    if (!hasHours) dispatch(BookingActions.bookingHoursRequest());
  });
  return (
    <View style={styles.fields}>
      <DateRange
        required
        from={startDate}
        to={endDate}
        onChange={(from = null, to = null) => onChange({ startDate: from, endDate: to })}
      />
      <HourRange initialHour={initialHour} endHour={endHour} onChange={onChange} />
      {hasMinimums ? (
        <>
          <FloatingLabelInputCard
            label={t('booking_input_minimum_days')}
            isNumeric
            autoFocus={!hasMinimum}
            defaultValue={minimunDays ?? undefined}
            error={errorDays ? t('booking_error_days') : undefined}
            onChangeInput={(text) => onChange({ minimunDays: text })}
          />
          <FloatingLabelInputCard
            label={t('booking_input_minimum_hours')}
            isNumeric
            defaultValue={minimunHours ?? undefined}
            error={errorHours ? t('booking_error_hours') : undefined}
            onChangeInput={(text) => onChange({ minimunHours: text })}
          />
        </>
      ) : (
        <Button icon={images.plus} label={t('booking_add_days_hours_button')} onPress={() => setHasMinimums(true)} />
      )}
    </View>
  );
}
