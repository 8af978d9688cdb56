import { useRef, useState } from 'react';
import { t } from '../../../../core/i18n/Translator';
import { useSlice } from '../../../../core/store/hooks';
import type { BottomModalHandle } from '../../../../ui/sheets/BottomModal';
import { tellUnsaved, unsavedDays } from '../unsavedDays';
import { FloatingButton } from './FloatingButton';
import { SendReviewModal } from './SendReviewModal';

interface SendMonthProps {
  /** Its first day. */
  month: string;
  send: (month: string) => void;
}

export function SendMonth({ month, send }: SendMonthProps) {
  const held = useSlice('registerSchedule', 'register');
  const review = useRef<BottomModalHandle>(null);
  // Another month may begin while the sheet is open.
  const [reviewed, setReviewed] = useState(month);
  const check = () => {
    // A month that was sent takes no more hours: those that aren't saved by then would be lost.
    const unsaved = unsavedDays(held).filter((day) => day.slice(0, 7) === month.slice(0, 7));
    if (unsaved.length > 0) {
      tellUnsaved(unsaved);
      return;
    }
    setReviewed(month);
    review.current?.open();
  };
  return (
    <>
      <FloatingButton title={t('register_schedule_send_ip')} onPress={check} />
      <SendReviewModal ref={review} month={reviewed} sendReview={() => send(reviewed)} />
    </>
  );
}
