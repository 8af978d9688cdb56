import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import type { StoreState } from '../../core/store/StoreState';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { useReturns } from '../../ui/hooks/useReturns';
import { showToast } from '../../ui/messages/showToast';
import type { GroupStudent } from '../shared/academic/subject';
import { isChanged, isUnsaved, type OpenedRollCall } from './assistControlSlice';

interface UnsavedMarks {
  rollCall: OpenedRollCall;
  /** What people call it. */
  name: string;
  /** All of them are there. */
  isWhole: boolean;
  students: readonly GroupStudent[];
  today: string;
  /** People have chosen its day. */
  isChosen: boolean;
  /** Its marks hold a day that is over. */
  isOutdated: boolean;
  /** Goes on to today. */
  leaveDay: () => void;
}

/** When unsaved marks last kept the day of an opening: a step back may mount the screen anew after they are saved. */
const keptOn = new Map<number | undefined, string>();

/** Tells of the marks that aren't saved: they lie over the list, and would look as if they were. */
export function useUnsavedMarks({
  rollCall,
  name,
  isWhole,
  students,
  today,
  isChosen,
  isOutdated,
  leaveDay,
}: UnsavedMarks) {
  const failure = useAppSelector(({ assistControl }) => assistControl.rollCalls[rollCall.name]?.failure);
  const opened = useRef<string>(undefined);
  useEffect(() => {
    if (!isWhole || opened.current === rollCall.name) return;
    opened.current = rollCall.name;
    if (failure) showToast({ type: 'error', text1: name, text2: failure.words ?? t('update_error') });
  }, [isWhole, rollCall.name]);

  const store = useStore<StoreState>();
  const returns = useReturns();
  const toldOn = useRef<string>(undefined);
  // The next class may have begun meanwhile.
  useOnChange(returns, () => {
    toldOn.current = undefined;
    if (isOutdated && !isUnsaved(store.getState().assistControl, rollCall)) leaveDay();
  });
  // Today's class would otherwise be marked on the day before.
  useEffect(() => {
    if (!isWhole || isChosen || toldOn.current === today) return;
    toldOn.current = today;
    if (!isOutdated) return;
    const now = `${today} ${returns}`;
    if (isChanged(store.getState().assistControl, rollCall, students)) {
      keptOn.set(rollCall.opening, now);
      showToast({ type: 'info', text1: name, text2: t('assist_control_unsaved') });
    } else if (keptOn.get(rollCall.opening) !== now) leaveDay();
  }, [isWhole, today, isChosen]);
}
