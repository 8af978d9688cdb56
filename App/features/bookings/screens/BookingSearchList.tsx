import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { Header } from '../../../ui/headers/Header';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import BookingActions from '../bookingSlice';
import { BookingCardSearch } from '../components/BookingCardSearch';
import { BookingHeaderSearch } from '../components/BookingHeaderSearch';

/** The rooms that were found. */
export function BookingSearchList() {
  const dispatch = useAppDispatch();
  const { filters, webview } = useParameters<'BOOKING_SEARCH_LIST'>();
  const { searchSpaces, changeCount } = useSlice('booking', 'searchSpaces', 'changeCount');
  // Another search may have begun since. What is asked for, and the filters that one opens from here, are in the slice.
  useFocusEffect(useCallback(() => void dispatch(BookingActions.saveBookingFilters(filters)), [filters]));
  const question = { filters, changeCount };
  const pages = usePagedRequest(
    question,
    (_question, page) => dispatch(BookingActions.bookingSearchRequest(page)),
    searchSpaces,
  );

  // A later page may be empty: the first one tells how many there are, if it does.
  const [counted, setCounted] = useState<{ question: string; count?: number }>();
  const asked = JSON.stringify(question);
  if (pages.isAnswered && counted?.question !== asked) {
    const [first] = pages.newPage;
    setCounted({ question: asked, count: first ? Number(first.registros) || undefined : 0 });
  }
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <Header title={webview?.title ?? undefined} />
          <BookingHeaderSearch count={pages.isAnswered ? counted?.count : undefined} />
        </>
      }
      renderItem={(space) => <BookingCardSearch data={space} />}
      emptyMessage={<ErrorMessage />}
    />
  );
}
