import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { now } from '../../core/clock';
import { DAY_FORMAT } from '../../core/dayjs';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { type DateInput, readInstant } from '../../core/zoneDates';
import { DateCard } from './DateCard';
import { DateTimeDialog, type DateTimeDialogHandle } from './DateTimeDialog';

export interface DateTimeSelectorProps {
  /** Shown as its own zone shows it. */
  value?: DateInput;
  /** Told a text like "2025-03-07 09:30" when the day is confirmed, and again with the time. */
  onChange: (dateTime: string) => void;
  placeholder?: string;
  icon?: IconComponent;
  style?: StyleProp<ViewStyle>;
}

/** A field for a day and a time, which are asked for one after the other: whoever leaves the one can still choose the other. */
export function DateTimeSelector({
  value,
  onChange,
  placeholder = t('service_commissions_date_hour_placeholder'),
  icon,
  style,
}: DateTimeSelectorProps) {
  const dialog = useRef<DateTimeDialogHandle>(null);
  const date = readInstant(value);

  const pick = async () => {
    const start = date ?? now();
    const [shownDay, shownTime] = [start.format(DAY_FORMAT), start.format('HH:mm')];
    const day = await dialog.current?.ask({ mode: 'date', value: shownDay });
    if (day) onChange(`${day} ${shownTime}`);
    const time = await dialog.current?.ask({ mode: 'time', value: shownTime });
    if (time) onChange(`${day ?? shownDay} ${time}`);
  };
  return (
    <>
      <DateCard
        text={date?.format('DD/MM/YYYY - HH:mm')}
        placeholder={placeholder}
        icon={icon}
        onPress={pick}
        style={style}
      />
      <DateTimeDialog ref={dialog} label={placeholder} />
    </>
  );
}
