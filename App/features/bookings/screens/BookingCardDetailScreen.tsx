/*
 * Shows one room or reservation in detail, with the actions that fit it. `useBookingRecord` loads
 * the record, and the navigation parameters supply the dates and a fallback for the code. An own
 * reservation can be corrected, cancelled or reserved again, while a found room offers only to be
 * reserved. Corrections and cancellations go out through `useChange`. A typed reason outlives a
 * refused correction as a draft, stored under the reservation's code.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '../../../core/clock';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { FullButton } from '../../../ui/buttons/FullButton';
import { useButtonGrid } from '../../../ui/buttons/useButtonGrid';
import { Header } from '../../../ui/headers/Header';
import { useChange } from '../../../ui/hooks/useChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { useDrafts } from '../../shared/drafts/useDrafts';
import { useRefusedDraft } from '../../shared/drafts/useFormDraft';
import { PublishedList } from '../../shared/lists/PublishedList';
import { BookingDates } from '../BookingDates';
import { isActive } from '../bookingRecord';
import BookingActions, { BookingTypes } from '../bookingSlice';
import { BookingDeleteModal } from '../components/BookingDeleteModal';
import { BookingDetail } from '../components/BookingDetail';
import { BookingEditModal } from '../components/BookingEditModal';
import { useBookingRecord } from '../useBookingRecord';

/**
 * Adds a key to the shared `Drafts` interface by declaration merging, which is what lets
 * `useDrafts('reservationReasons')` below be typed with a string.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    /** What was sent in place of a reservation's reason. */
    reservationReasons: string;
  }
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    buttons: { marginTop: 0, borderTopWidth: dimensions.border_ml, borderTopColor: colors.general_3 },
    reserve: { margin: dimensions.margin_m, marginTop: 0 },
  });

/** One of the person's reservations, or a room that was found. */
export function BookingCardDetailScreen() {
  const navigation = useNavigation();
  const opened = useParameters<'BOOKING_CARD_DTL'>();
  const { isMyBooking, data, webview } = opened;
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const buttons = useButtonGrid();
  const zone = useAppSelector(({ user }) => user.timeZone);
  const changeCount = useAppSelector(({ booking }) => booking.changeCount);
  // The count is passed for own reservations only; for a found room the argument stays undefined,
  // however many changes are made.
  const { record, ...pages } = useBookingRecord(opened, isMyBooking ? changeCount : undefined);

  // The modals are rendered only when there is a code, so both refs can be null, and the buttons
  // open them with `?.`.
  const deleteModal = useRef<Pick<BottomModalHandle, 'open'>>(null);
  const editModal = useRef<Pick<BottomModalHandle, 'open'>>(null);
  // The loaded record comes first. Until it is there, an own reservation uses the code it was
  // opened with, and a found room has none, so neither modal is rendered for it.
  const code = record?.codigo_reserva ?? (isMyBooking ? data.cod_reserva : undefined);
  const reasons = useDrafts('reservationReasons');
  // Read once, on the first render, so that keeping or dropping a draft later doesn't change what
  // the form started with.
  const [unsaved] = useState(() => reasons.find(`${code}`));
  /** What was typed in place of the reason and isn't saved. */
  const [reason, setReason] = useState(unsaved);
  // The modal shows the typed reason, then the record's, then an empty text. These are chained
  // with `??`, so a reason that was emptied by hand stays empty and doesn't jump back to the saved
  // one.
  const draft = useRefusedDraft({
    filled: { reason },
    isKept: unsaved !== undefined,
    isNew: false,
    // Null is stored when there is nothing to keep, which covers both a missing draft and one
    // without a reason.
    keep: (kept) => reasons.keep(`${code}`, kept?.reason ?? null),
  });
  // Identified by the type and the booking code together, which ties the change to this
  // reservation.
  const cancellation = useChange({ requests: [{ type: BookingTypes.BOOKING_DELETE_REQUEST, bookingCode: code }] });
  // A ref, because `onSuccess` needs the text that was sent and not the one typed since, and
  // setting it needs no render.
  const sentReason = useRef<string>(undefined);
  // If "A" was sent and the field still holds "A", success clears it and the record's reason shows
  // again. If "B" was typed in the meantime, it differs from what was sent and stays.
  const correction = useChange({
    requests: [{ type: BookingTypes.BOOKING_MODIFY_REQUEST, bookingCode: code }],
    // Meanwhile another one may have been typed.
    onSuccess: () => setReason((typed) => (typed === sentReason.current ? undefined : typed)),
    onEnd: draft.onEnd,
  });
  // Either change puts the loading message over the page; the edit modal's own `isSaving` follows
  // the correction alone.
  const isRunning = cancellation.isRunning || correction.isRunning;

  // Taken from the parameters, not from the loaded record. Without a final date the optional call
  // gives undefined, so the reservation counts as ended, as it does when the end is exactly now.
  const hasEnded = !BookingDates(data, zone).finalDate?.isAfter(now());
  // Governs the edit and cancel buttons. All four conditions must hold, so they are missing until
  // the record has loaded. The button to reserve again doesn't depend on this and shows for ended
  // reservations too.
  const isOpen = code !== undefined && !!record && isActive(record) && !hasEnded;
  // Serves both the own reservation's button and the footer of a found room. The parameters are
  // handed on whole, with `isDetail` added last so that it wins over one already there.
  const navigationToSpace = () =>
    navigation.navigate(ScreenCodes.academic.bookings.spaces, { ...opened, isDetail: true });
  // Common to the three buttons of the grid, so that they keep one size and style.
  const look = { iconSize: dimensions.icon_size_small, style: buttons.button };
  return (
    <PublishedList
      {...pages}
      header={<Header title={webview?.title ?? undefined} />}
      renderItem={(shown) =>
        shown === record && (
          <BookingDetail opened={opened} record={record}>
            {isMyBooking && (
              <View style={[buttons.frame, styles.buttons]}>
                <View style={buttons.grid}>
                  {isOpen && (
                    <>
                      <Button
                        {...look}
                        icon={images.edit}
                        label={t('booking_edit')}
                        onPress={() => editModal.current?.open()}
                      />
                      <Button
                        {...look}
                        icon={images.slash}
                        label={t('booking_delete')}
                        onPress={() => deleteModal.current?.open()}
                      />
                    </>
                  )}
                  <Button
                    {...look}
                    icon={images.rotatecw}
                    label={t('booking_return_date')}
                    onPress={navigationToSpace}
                  />
                </View>
              </View>
            )}
          </BookingDetail>
        )
      }
      footer={
        !isMyBooking &&
        record && <FullButton title={t('spaces_buttons_reserve')} onPress={navigationToSpace} style={styles.reserve} />
      }
      emptyMessage={<ErrorMessage />}
    >
      {code !== undefined && (
        <>
          <BookingDeleteModal
            ref={deleteModal}
            onPressDelete={() =>
              cancellation.send(BookingActions.bookingDeleteRequest(code), record?.nombre_aula_completo)
            }
          />
          <BookingEditModal
            ref={editModal}
            reason={reason ?? record?.motivo ?? ''}
            onChange={setReason}
            isSaving={correction.isRunning}
            save={(edit) => {
              // Must be set before sending, since `onSuccess` compares the field with it.
              sentReason.current = edit;
              // Told before the request goes out, as the counterpart of `draft.onEnd`, which is
              // called when the correction ends.
              draft.onSend();
              // The room's name goes along as the second argument and is undefined if the record
              // isn't there.
              correction.send(BookingActions.bookingModifyRequest(code, edit), record?.nombre_aula_completo);
            }}
          />
        </>
      )}
      {isRunning && <Loading />}
    </PublishedList>
  );
}
