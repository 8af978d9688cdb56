import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { usePagedRequest } from '../shared/lists/usePagedRequest';
import { type OpenedRoom, type ReservationDetail, roomCodeOf } from './BookingApi';
import BookingActions from './bookingSlice';

/**
 * The whole record of a reservation, or of a room that was found: the lists have only a part of it. With another
 * `version` it is asked for anew.
 */
export function useBookingRecord({ isMyBooking, data }: OpenedRoom, version?: number) {
  const dispatch = useAppDispatch();
  const { bookingsDetail, bookingsClassRoomDetail } = useSlice('booking', 'bookingsDetail', 'bookingsClassRoomDetail');
  const code = isMyBooking ? data.cod_reserva : roomCodeOf(data);
  const request = isMyBooking ? BookingActions.bookingDetailRequest : BookingActions.bookingClassRoomDetailRequest;
  const pages = usePagedRequest<{ code: string | number; version?: number }, ReservationDetail>(
    code ? { code, version } : null,
    (question) => dispatch(request(question.code)),
    isMyBooking ? bookingsDetail : bookingsClassRoomDetail,
  );
  return { ...pages, record: pages.isAnswered ? pages.newPage[0] : undefined };
}
