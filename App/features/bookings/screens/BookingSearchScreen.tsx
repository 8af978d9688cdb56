/*
 * Lets one refine a room search in sections that open one at a time, with a switch for occupied
 * rooms and a button that leads to the results. The sections and the switch write to
 * `bookingFilters` in the slice but keep their own displayed values, so the two have to be held
 * together by hand. Cleaning does so by mounting the fields again, and a return to the screen does
 * so by saving the filters last seen here.
 */
import { useNavigation } from '@react-navigation/native';
import { type FunctionComponent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import type { AccordionCardHandle } from '../../../ui/cards/AccordionCard';
import { CleanFiltersSection } from '../../../ui/fields/CleanFiltersSection';
import { ToggleSwitch } from '../../../ui/fields/ToggleSwitch';
import { Header } from '../../../ui/headers/Header';
import { useFocus } from '../../../ui/hooks/useFocus';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { useMenuEntry } from '../../shared/menuEntry';
import { canSearch } from '../bookingFilters';
import BookingActions from '../bookingSlice';
import { BookingSearchCapacitySelector } from '../components/BookingSearchCapacitySelector';
import { BookingSearchDateSelector } from '../components/BookingSearchDateSelector';
import { BookingSearchItemsSelector } from '../components/BookingSearchItemsSelector';
import { BookingSearchSelector } from '../components/BookingSearchSelector';
import type { SectionProps } from '../components/SearchSection';

/**
 * Kept outside the component so that each entry is the same function on every render. Arrows
 * created while rendering would be new component types each time, and React would mount their
 * sections anew and lose what they hold. The position in this list is also the position of the
 * section's handle in `accordions`.
 */
const SECTIONS: FunctionComponent<SectionProps>[] = [
  BookingSearchSelector,
  BookingSearchDateSelector,
  BookingSearchCapacitySelector,
  (section) => <BookingSearchItemsSelector {...section} list="characteristics" />,
  (section) => <BookingSearchItemsSelector {...section} list="elements" />,
];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    shared: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m, margin: dimensions.margin_m },
    sharedText: { ...fonts.mediumRegular, flex: 1, color: colors.general_1 },
    search: { margin: dimensions.margin_m },
  });

export function BookingSearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const styles = useStyles(getStyles);
  const { bookingFilters } = useSlice('booking', 'bookingFilters');
  // Handles by position in `SECTIONS`. A ref is enough, since they are only called and never
  // drawn, and a slot may be null while its section is not mounted.
  const accordions = useRef<(AccordionCardHandle | null)[]>([]);
  // Counts the cleanings only to serve as a key: each new number mounts the fields again.
  const [cleanings, setCleanings] = useState(0);

  // Another search may begin while this screen is out of sight, and its fields would still show their own values.
  const shown = useRef(bookingFilters);
  // Takes over the filters only while the screen has focus. If they are A here and a search
  // elsewhere stores B, the ref still holds A, which is what the fields show.
  useLayoutEffect(() => {
    if (navigation.isFocused()) shown.current = bookingFilters;
  }, [bookingFilters]);
  useFocus((isOpening) => {
    // The order is that of the results that one comes back from.
    const { orderName, orderCapacity, ...own } = shown.current;
    // Nothing is saved on opening, as the fields have just begun with the values of the slice.
    // Later the filters are written back without `orderName` and `orderCapacity`, so that the
    // stored order is not replaced by an older one.
    if (!isOpening) dispatch(BookingActions.saveBookingFilters(own));
  });

  // Both steps are needed. Emptying the slice does not change fields that read their value only at
  // the start, and a new key alone would start them with the old filters again. After the first
  // cleaning the key goes from 0 to 1.
  const clean = () => {
    dispatch(BookingActions.clearFilters());
    setCleanings(cleanings + 1);
  };
  const closeOthers = (opened: number) =>
    accordions.current.forEach((accordion, position) => {
      // The opened section is left out, or it would close at once. Handles that are null are
      // passed over.
      if (position !== opened) accordion?.close();
    });
  return (
    <ScreenView>
      <KeyboardScrollView>
        <Header title={webview?.title ?? undefined} />
        <CleanFiltersSection onPressClean={clean} />
        {/* Fields keep their own values, and begin anew with what was cleaned. */}
        <View key={cleanings}>
          {SECTIONS.map((Section, position) => (
            <Section
              key={position}
              forwardedRef={(accordion) => {
                accordions.current[position] = accordion;
              }}
              onOpen={() => closeOthers(position)}
            />
          ))}
          <View style={styles.shared}>
            <Text style={styles.sharedText} aria-hidden importantForAccessibility="no">
              {t('booking_occupied_spaces')}
            </Text>
            <ToggleSwitch
              defaultValue={bookingFilters.ocupedSpaces}
              onChange={(ocupedSpaces) => dispatch(BookingActions.saveBookingFilters({ ocupedSpaces }))}
              accessibilityLabel={t('booking_occupied_spaces')}
            />
          </View>
        </View>
        <FullButton
          title={t('booking_search')}
          isActive={canSearch(bookingFilters)}
          onPress={() =>
            navigation.navigate(ScreenCodes.academic.bookings.searchList, { filters: bookingFilters, webview })
          }
          style={styles.search}
        />
      </KeyboardScrollView>
    </ScreenView>
  );
}
