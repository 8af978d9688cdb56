import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { showToast } from '../../../ui/messages/showToast';
import type { RegisterScheduleState } from './registerScheduleSlice';

/** The days that hold hours which aren't saved yet, the latest one last. */
export const unsavedDays = ({ register }: Pick<RegisterScheduleState, 'register'>): string[] =>
  Object.keys(register)
    .filter((day) => register[day]?.unsaved.length)
    .sort();

export const tellUnsaved = (days: readonly string[]) =>
  showToast({
    type: 'info',
    text2: t('register_schedule_unsaved', { date: days.map(parseFullDateReducedFormat).join(', ') }),
  });
