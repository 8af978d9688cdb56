/*
 * Wraps a bottom sheet that asks for confirmation; the parent opens it through a ref and is called
 * back only if the person agrees.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { t } from '../../../core/i18n/Translator';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { WarningContent } from '../../../ui/sheets/WarningContent';

interface BookingDeleteModalProps {
  /**
   * Only open is offered, so closing stays with the two buttons and the sheet itself.
   */
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  onPressDelete: () => void;
}

/** Asks before a reservation is cancelled. */
export function BookingDeleteModal({ ref, onPressDelete }: BookingDeleteModalProps) {
  const modal = useRef<BottomModalHandle>(null);
  // The empty dependency list is enough, because modal.current is read when open is called.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open() }), []);
  const close = () => modal.current?.close();
  // Closes right after the callback returns, without waiting for the outcome of the cancellation.
  const confirm = () => {
    onPressDelete();
    close();
  };
  return (
    <BottomModal ref={modal} testID="BookingDeleteModal">
      <WarningContent
        title={t('booking_modal_remove_title')}
        button={{ title: t('booking_remove_yes_button'), onPress: confirm }}
        linkButton={{ title: t('booking_remove_no_button'), onPress: close }}
      />
    </BottomModal>
  );
}
