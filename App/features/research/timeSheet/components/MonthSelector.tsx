/*
 * Lets the user pick a month from a full-screen list that carries the title of the menu entry. The
 * choice can be changed but not cleared.
 */
import { parseDateMonthYear } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { FullScreenTextSelector } from '../../../../ui/fields/FullScreenTextSelector';
import { useMenuEntry } from '../../../shared/menuEntry';
import type { Period } from '../../../shared/rrhh/months';

interface MonthSelectorProps {
  months: readonly Period[];
  month?: Period;
  /**
   * Receives the start date of the chosen period, not the period itself. That date is also the key
   * of the option, so no two months may share it.
   */
  onChangeMonth: (startDate: string) => void;
}

export function MonthSelector({ months, month, onChangeMonth }: MonthSelectorProps) {
  const title = useMenuEntry()?.title ?? undefined;
  return (
    <FullScreenTextSelector
      options={months}
      value={month}
      itemKey={({ startDate }) => startDate}
      itemName={({ startDate }) => parseDateMonthYear(startDate)}
      onChange={(option) => option && onChangeMonth(option.startDate)}
      defaultValue={t('markings_date_selector_placeholder')}
      screenName={title}
      isDeselectable={false}
    />
  );
}
