/*
 * Offers the save button for the day on show and checks that day's hours before they leave. Within
 * the limits, all tasks held for the day go to `save`; beyond them, a toast names both limits and
 * nothing is sent.
 */
import { writeCount } from '../../../../core/i18n/numbers';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector } from '../../../../core/store/hooks';
import { showToast } from '../../../../ui/messages/showToast';
import type { DayTasks } from '../RegisterScheduleApi';
import { exceededLimits, toDayTasks } from '../registerDay';
import { dayOnShow } from '../registerScheduleSlice';
import { FloatingButton } from './FloatingButton';

interface SaveDayProps {
  /** The day on show is there as a whole. */
  isLoaded: boolean;
  save: (tasks: DayTasks) => void;
}

export function SaveDay({ isLoaded, save }: SaveDayProps) {
  const register = useAppSelector(({ registerSchedule }) => dayOnShow(registerSchedule));
  const check = () => {
    if (!register) return;
    // With a working day of 7.5 hours and 5 for research, 6 research hours give the limits 5 and
    // 2.5. If the day came without numeric limits, this is undefined and the day is saved.
    const limits = exceededLimits(register);
    if (!limits) {
      save(toDayTasks(register));
      return;
    }
    const research = writeCount(limits.maxHoursInv, 'register_schedule_hours_investigation');
    const overtime = writeCount(limits.maxHoursExt, 'register_schedule_overtime');
    showToast({
      type: 'info',
      text1: t('register_schedule_allow_advice_header'),
      text2: `${t('register_schedule_allow_advice_subheader')}: ${research}, ${overtime}`,
    });
  };
  return (
    <FloatingButton
      title={t('register_schedule_save_changes')}
      isActive={isLoaded && !!register?.unsaved.length}
      onPress={check}
    />
  );
}
