import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import dayjs, { DAY_FORMAT } from '../../core/dayjs';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { type DateInput, readInstant } from '../../core/zoneDates';
import { DateCard } from './DateCard';
import { DateTimeDialog, type DateTimeDialogHandle } from './DateTimeDialog';

export interface DateTimeSelectorProps {
  /** Shown as its own zone shows it. */
  value?: DateInput;
  /** Told a text like "2025-03-07 09:30" once both day and time are confirmed. */
  onChange: (dateTime: string) => void;
  placeholder?: string;
  icon?: IconComponent;
  style?: StyleProp<ViewStyle>;
}

/** A field for a day and a time, which are asked for one after the other. */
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
    const first = date ?? dayjs();
    const day = await dialog.current?.ask({ mode: 'date', value: first.format(DAY_FORMAT) });
    const time = day && (await dialog.current?.ask({ mode: 'time', value: first.format('HH:mm') }));
    if (time) onChange(`${day} ${time}`);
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
