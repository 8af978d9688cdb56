/*
 * Offers two hour selectors whose options come from one list of hours in the booking slice. That
 * list is narrowed twice: the start options depend on the chosen end, and the end options on the
 * chosen start. A choice goes up through `onChange` and comes back as a prop, which then
 * recomputes the other selector's options. Nothing is requested on mount, so the list is expected
 * to be there already or to be asked for through the selectors.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useMenuEntry } from '../../shared/menuEntry';
import { type BookingTimes, endHours, startHours } from '../bookingFilters';
import BookingActions from '../bookingSlice';

type Hours = Pick<BookingTimes, 'initialHour' | 'endHour'>;

interface HourRangeProps extends Partial<Hours> {
  /**
   * Receives just the hour that changed, for example `{ endHour }`, so the owner has to merge it
   * into what it holds.
   */
  onChange: (hours: Partial<Hours>) => void;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ range: { gap: dimensions.margin_s } });

/** The first and the last hour of a stay, each of which bounds the other. */
export function HourRange({ initialHour, endHour, onChange }: HourRangeProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const screenName = useMenuEntry()?.title ?? undefined;
  const { hours, loadingHours: loading } = useSlice('booking', 'hours', 'loadingHours');
  // Depends on the end hour and not on its own value, so choosing a start leaves this list as it
  // was. Until the hours have come, the falsy `hours` itself is passed on as the options.
  const firstHours = useMemo(() => hours && startHours(hours, endHour), [hours, endHour]);
  const lastHours = useMemo(() => hours && endHours(hours, initialHour), [hours, initialHour]);
  // What couldn't be had when the form opened is asked for again.
  const getNewPage = () => {
    // Both selectors share this function, so the check keeps a second request from going out while
    // one is under way.
    if (!loading) dispatch(BookingActions.bookingHoursRequest());
  };
  // Spread into both selectors, so they load and ask alike. Once there are hours, `getNewPage` is
  // undefined and neither selector can ask again.
  const selector = { screenName, required: true, loading, getNewPage: hours ? undefined : getNewPage };
  return (
    <View style={styles.range}>
      <FullScreenTextSelector
        {...selector}
        defaultValue={t('booking_hour_start')}
        options={firstHours}
        value={initialHour}
        onChange={(hour) => onChange({ initialHour: hour })}
      />
      <FullScreenTextSelector
        {...selector}
        defaultValue={t('booking_hour_end')}
        options={lastHours}
        value={endHour}
        onChange={(hour) => onChange({ endHour: hour })}
      />
    </View>
  );
}
