/*
 * Starts a search for rooms: it empties the filters, asks for the campuses and hours that the
 * slice lacks, and shows the fields once both are there. The fields write straight to
 * `bookingFilters` in the slice and are drawn from it again, so the screen has no form state of
 * its own. From here one goes to the results with the current filters, to the advanced search,
 * which works on the same slice, or to one's own reservations.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Touchable } from '../../../ui/buttons/Touchable';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { Loading } from '../../../ui/messages/Loading';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { DateRange } from '../../shared/filters/DateRange';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { type BookingFilters, canSearch } from '../bookingFilters';
import BookingActions from '../bookingSlice';
import { FilterButton } from '../components/FilterButton';
import { HourRange } from '../components/HourRange';
import { PlaceSelector } from '../components/PlaceSelector';

/**
 * Route codes, taken out once at module level. Inside the component `search` is thus a place to
 * navigate to, while `styles.search` is only the look of a button.
 */
const { search, searchList, list } = ScreenCodes.academic.bookings;

/**
 * `page` may grow to fill the scroll view, and the automatic top margin of `own` takes up the free
 * height, which pushes that strip towards the bottom when the fields are short. A radius of half
 * the side makes `circle` round: the width, the height and the radius all have to follow
 * `image_s`.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1 },
    tags: { marginTop: dimensions.margin_m },
    fields: { gap: dimensions.margin_s, margin: dimensions.margin_m },
    buttons: {
      alignItems: 'center',
      gap: dimensions.margin_l,
      marginHorizontal: dimensions.margin_m,
      marginBottom: dimensions.margin_l,
    },
    search: { alignSelf: 'stretch' },
    own: {
      marginTop: 'auto',
      alignItems: 'center',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      backgroundColor: colors.primary_90,
    },
    circle: {
      width: dimensions.image_s,
      height: dimensions.image_s,
      borderRadius: dimensions.image_s / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.secondary,
    },
    ownText: { ...fonts.medium, color: readableColor(colors.general_1, colors.primary_90) },
  });

/** Where rooms are searched for, and where one's own reservations are found. */
export function BookingScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { campus, hours, bookingFilters, loadingCampus, loadingHours } = useSlice(
    'booking',
    'campus',
    'hours',
    'bookingFilters',
    'loadingCampus',
    'loadingHours',
  );
  const { spaces, dates } = bookingFilters;
  // The two lists are judged differently. An empty list of hours counts as missing, but an empty
  // list of campuses counts as present: the screen then opens without the campus tags and the
  // place selector. `isHere` also turns the value into a real boolean, which matters because it
  // begins a JSX condition.
  const hasHours = !!hours?.length;
  const isHere = !!campus && hasHours;

  // Runs once, when the screen is mounted, and before anything is painted, so the choices of an
  // earlier visit are not seen for a moment. Coming back from a screen opened on top of this one
  // does not mount it again, and the filters chosen meanwhile stay.
  useLayoutEffect(() => {
    dispatch(BookingActions.clearFilters());
  }, []);
  const connection = useDetailRequest('', {
    isHere,
    // Asks only for what is missing: with the campuses in the slice and no hours, one request goes
    // out instead of two.
    request() {
      if (!campus) dispatch(BookingActions.bookingCampusRequest());
      if (!hasHours) dispatch(BookingActions.bookingHoursRequest());
    },
  });
  // Either request holds back the content, even if both lists are already in the slice. The fields
  // therefore do not appear half filled and then change.
  const isLoading = loadingCampus || loadingHours;
  // Sends just the changed keys, nested under `dates`, and counts on the slice to leave the other
  // dates and hours alone. `DateRange` reports both ends at once, and an end without a value is
  // stored as null, not undefined.
  const saveDates = (changes: Partial<BookingFilters['dates']>) =>
    dispatch(BookingActions.saveBookingFilters({ dates: changes }));
  // The tags know only codes, while the filter holds the whole campus: a tap takes the first code
  // it is given and looks its campus up in the list, and a code that is not found leaves the
  // campus undefined. The search button hands over the filters as they are at that moment, and the
  // list of results puts them back into the slice when it gains focus. The loading sign also
  // covers the time in which the request is still waiting.
  return (
    <ScreenView>
      <KeyboardScrollView contentContainerStyle={styles.page}>
        <ServiceHeader />
        <ContentOrMessage {...connection} isLoading={isLoading} isServiceError>
          {isHere && !isLoading && (
            <>
              {!!campus?.length && (
                <View style={styles.tags}>
                  <BasicTags
                    tags={campus.map(({ code = null, name }) => ({ tid: code, name: name ?? '' }))}
                    activeTags={[spaces.campus?.code ?? null]}
                    allowMultipleSelection={false}
                    allowDeselectAll={false}
                    onPressTag={([code]) =>
                      dispatch(
                        BookingActions.saveBookingFilters({
                          spaces: { campus: campus.find((one) => one.code === code) },
                        }),
                      )
                    }
                    accesibilityLabel={t('onboarding_campus_title')}
                  />
                </View>
              )}
              <View style={styles.fields}>
                {!!campus?.length && <PlaceSelector place="space" />}
                <DateRange
                  from={dates.startDate}
                  to={dates.endDate}
                  required
                  onChange={(from, to) => saveDates({ startDate: from ?? null, endDate: to ?? null })}
                />
                <HourRange initialHour={dates.initialHour} endHour={dates.endHour} onChange={saveDates} />
              </View>
              <View style={styles.buttons}>
                <FullButton
                  title={t('booking_search')}
                  isActive={canSearch(bookingFilters)}
                  onPress={() => navigation.navigate(searchList, { filters: bookingFilters, webview })}
                  style={styles.search}
                />
                <FilterButton
                  label={t('booking_avanced_search')}
                  onPress={() => navigation.navigate(search, { webview })}
                />
              </View>
              <Touchable style={styles.own} onPress={() => navigation.navigate(list, { webview })}>
                <View style={styles.circle}>
                  <ThemeIcon
                    icon={images.buildingC}
                    color={readableColor(colors.white, colors.secondary)}
                    strokeWidth={dimensions.icons_stroke_width_large}
                  />
                </View>
                <Text style={styles.ownText}>{t('booking_my_bookings')}</Text>
              </Touchable>
            </>
          )}
        </ContentOrMessage>
      </KeyboardScrollView>
      {(isLoading || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
