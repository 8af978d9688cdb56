import { useState } from 'react';
import { useStore } from 'react-redux';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import type { StoreState } from '../../../core/store/StoreState';
import { showToast } from '../../../ui/messages/showToast';
import type { RegisterScheduleState } from './registerScheduleSlice';

/** The days that hold hours which aren't saved yet, the latest one last. */
export const unsavedDays = ({ register }: Pick<RegisterScheduleState, 'register'>): string[] =>
  Object.keys(register)
    .filter((day) => register[day]?.unsaved.length)
    .sort();

/** Those that an earlier visit has left. */
export function useUnsavedBefore() {
  const store = useStore<StoreState>();
  const [days] = useState(() => unsavedDays(store.getState().registerSchedule));
  return days;
}

export const tellUnsaved = (days: readonly string[]) =>
  showToast({
    type: 'info',
    text2: t('register_schedule_unsaved', { date: days.map(parseFullDateReducedFormat).join(', ') }),
  });
