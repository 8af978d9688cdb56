/*
 * Sums up a room search above its results: the place, the dates with their weekdays, the hours and
 * the number of rooms found, with buttons to reorder the rooms or change the filters. Its texts
 * come from the filters in the route's parameters, so they describe the search that was made. A
 * new order is written back into those same parameters, whereas the filter button leaves for the
 * search screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import dayjs from '../../../core/dayjs';
import { writeCount } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { useParameters } from '../../../ui/hooks/useParameters';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { weekDayInitialsMapping } from '../../shared/weekDays';
import type { BookingFilters } from '../bookingFilters';
import { BookingOrderModal } from './BookingOrderModal';
import { FilterButton } from './FilterButton';
import { VerticalLine } from './VerticalLine';

/**
 * The minimum height of the count equals one line of its font, so the row of buttons does not
 * shrink while the count is unknown and its text is empty.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    header: { gap: dimensions.margin_s, margin: dimensions.margin_m, marginBottom: dimensions.margin_s },
    buttons: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_m,
      marginTop: dimensions.margin_s,
    },
    count: { ...fonts.medium, flex: 1, minHeight: fonts.medium.lineHeight, color: colors.general_1 },
  });

/**
 * Read and written in UTC, so the time zone of the device cannot move the day: '2024-03-05' gives
 * '05/03'.
 */
const write = (day: string | null) => day && dayjs.utc(day).format('DD/MM');

/**
 * Serves two readers: 'name' gives the text on the screen and 'label' the one passed as its label.
 * With two chosen days named A and B the result is '05/03-09/03  (A,B)'; with no days, or an empty
 * list, the brackets are left out.
 */
function writeDates({ startDate, endDate, days }: BookingFilters['dates'], dayText: 'name' | 'label') {
  const weekDays = weekDayInitialsMapping();
  const chosen = days?.map((day) => weekDays.find(({ tid }) => tid === day)?.[dayText]).join(',');
  return `${write(startDate)}-${write(endDate)}${chosen ? `  (${chosen})` : ''}`;
}

interface BookingHeaderSearchProps {
  /** How many rooms were found; unknown while they are searched. */
  count?: number;
}

/** What was searched for, and what one can change about it. */
export function BookingHeaderSearch({ count }: BookingHeaderSearchProps) {
  const navigation = useNavigation();
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Narrowed to open, since the header has no need to close the sheet: it closes itself once an
  // order is chosen.
  const orders = useRef<Pick<BottomModalHandle, 'open'>>(null);
  const { filters, webview } = useParameters<'BOOKING_SEARCH_LIST'>();
  const { spaces, dates } = filters;

  const openFilters = () => {
    // One steps back from the filters to where the search began, not to its former results.
    navigation.goBack();
    // The search screen takes its parameters from this call, so webview has to be handed on here.
    navigation.navigate(ScreenCodes.academic.bookings.search, { webview });
  };
  // A count of 0 is written out, as only undefined means that the search still runs. The order
  // sheet hands over orderName and orderCapacity together, one of them null, so spreading its
  // answer over the filters also clears the former order.
  return (
    <View style={styles.header}>
      <IconTextItem
        icon={images.buildingC}
        text={[spaces.campus, spaces.build]
          .map((place) => place?.name)
          .filter(Boolean)
          .join('  |  ')}
      />
      <IconTextItem icon={images.calendar} text={writeDates(dates, 'name')} label={writeDates(dates, 'label')} />
      <IconTextItem icon={images.clock} text={`${dates.initialHour?.name} - ${dates.endHour?.name}`} />
      <View style={styles.buttons}>
        <Text style={styles.count} accessibilityLiveRegion="polite">
          {count !== undefined && writeCount(count, 'spaces')}
        </Text>
        <Button
          icon={images.arrows}
          iconSize={dimensions.iconSmall}
          label={t('order')}
          onPress={() => orders.current?.open()}
        />
        <VerticalLine />
        <FilterButton label={t('booking_filter')} onPress={openFilters} />
      </View>
      <BookingOrderModal
        ref={orders}
        value={filters}
        onChange={(order) => navigation.setParams({ filters: { ...filters, ...order } })}
      />
    </View>
  );
}
