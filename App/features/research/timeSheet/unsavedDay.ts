import { useState } from 'react';
import { useStore } from 'react-redux';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import type { StoreState } from '../../../core/store/StoreState';
import { showToast } from '../../../ui/messages/showToast';

/** The day that holds hours which aren't saved yet. */
export const unsavedDay = ({ registerSchedule: { register, registerDaily } }: StoreState) =>
  register?.unsaved.length ? registerDaily.question?.date : undefined;

/** The one that an earlier visit has left. */
export function useUnsavedBefore() {
  const store = useStore<StoreState>();
  const [day] = useState(() => unsavedDay(store.getState()));
  return day;
}

export const tellUnsaved = (day: string) =>
  showToast({ type: 'info', text2: t('register_schedule_unsaved', { date: parseFullDateReducedFormat(day) }) });
