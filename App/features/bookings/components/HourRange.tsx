import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useMenuEntry } from '../../shared/menuEntry';
import { type BookingTimes, endHours, startHours } from '../bookingFilters';

type Hours = Pick<BookingTimes, 'initialHour' | 'endHour'>;

interface HourRangeProps extends Partial<Hours> {
  onChange: (hours: Partial<Hours>) => void;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ range: { gap: dimensions.margin_s } });

/** The first and the last hour of a stay, each of which bounds the other. */
export function HourRange({ initialHour, endHour, onChange }: HourRangeProps) {
  const styles = useStyles(getStyles);
  const screenName = useMenuEntry()?.title ?? undefined;
  const hours = useSlice('booking', 'hours').hours.newPage;
  const firstHours = useMemo(() => startHours(hours ?? [], endHour), [hours, endHour]);
  const lastHours = useMemo(() => endHours(hours ?? [], initialHour), [hours, initialHour]);
  return (
    <View style={styles.range}>
      <FullScreenTextSelector
        defaultValue={t('booking_hour_start')}
        screenName={screenName}
        required
        options={firstHours}
        value={initialHour}
        onChange={(hour) => onChange({ initialHour: hour })}
      />
      <FullScreenTextSelector
        defaultValue={t('booking_hour_end')}
        screenName={screenName}
        required
        options={lastHours}
        value={endHour}
        onChange={(hour) => onChange({ endHour: hour })}
      />
    </View>
  );
}
