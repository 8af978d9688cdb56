/*
 * Shows the reservations held in the slice as a paged list and, once the end is reached, a button
 * to search for a room. The callback given to `usePagedRequest` dispatches a request for one page,
 * the answer comes back through `bookings`, and the resulting page state is spread into
 * `PublishedList`. The menu entry gives the header its title and travels on to the search screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Header } from '../../../ui/headers/Header';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';
import BookingActions from '../bookingSlice';
import { BookingCard } from '../components/BookingCard';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    heading: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s, margin: dimensions.margin_m },
    title: { ...fonts.medium, flex: 1, color: colors.general_1 },
    search: { margin: dimensions.margin_m },
  });

/** One's own reservations, the newest first. */
export function BookingListScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { bookings, changeCount } = useSlice('booking', 'bookings', 'changeCount');
  // `changeCount` is the whole question, so another count makes another question and the
  // reservations are asked for anew. The callback leaves the question out because the request
  // takes nothing but the page.
  const pages = usePagedRequest(
    { changeCount },
    (_question, page) => dispatch(BookingActions.bookingListRequest(page)),
    bookings,
  );
  // The button must not appear between pages or under an empty list. With an answer of 3
  // reservations, nothing loading and no further page this is true; with 0 reservations in
  // `newPage` it is false, and the footer draws nothing.
  const isWhole = pages.isAnswered && !pages.isLoading && !pages.hasMorePages && pages.newPage.length > 0;
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <Header title={webview?.title ?? undefined} />
          <View style={styles.heading}>
            <ThemeIcon icon={images.buildingC} />
            <Text style={styles.title} accessibilityRole="header">
              {t('booking_list_title')}
            </Text>
          </View>
        </>
      }
      renderItem={(reservation) => <BookingCard data={reservation} />}
      emptyMessage={<ErrorMessage />}
      footer={
        isWhole && (
          <FullButton
            title={t('booking_full_button')}
            onPress={() => navigation.navigate(ScreenCodes.academic.bookings.search, { webview })}
            style={styles.search}
          />
        )
      }
    />
  );
}
