import { type Ref, useImperativeHandle, useRef } from 'react';
import { t } from '../../../core/i18n/Translator';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { WarningContent } from '../../../ui/sheets/WarningContent';

interface PollsExitModalProps {
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  /** Leaves the poll. */
  exit: () => void;
}

/** Asks before one leaves a poll with answers that aren't saved. */
export function PollsExitModal({ ref, exit }: PollsExitModalProps) {
  const modal = useRef<BottomModalHandle>(null);
  const isLeaving = useRef(false);
  // One step back more while the sheet falls doesn't ask again.
  useImperativeHandle(ref, () => ({ open: () => void (isLeaving.current || modal.current?.open()) }), []);
  const close = () => modal.current?.close();
  const leave = () => {
    isLeaving.current = true;
    close();
  };
  // Only now: while a sheet is open, the browser's steps back are for the sheet.
  const finish = () => {
    if (isLeaving.current) exit();
    isLeaving.current = false;
  };
  return (
    <BottomModal ref={modal} onModalHide={finish} testID="PollsExitModal">
      <WarningContent
        title={t('polls_title_modal')}
        subtitle={t('polls_subtitle_modal')}
        button={{ title: t('polls_title_modal_button'), onPress: close }}
        linkButton={{ title: t('polls_title_modal_exit_button'), onPress: leave }}
      />
    </BottomModal>
  );
}
