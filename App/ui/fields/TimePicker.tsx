/*
 * Shows a time on a card and, at a press, asks for another in a dialog that is reached through a
 * ref and answers with a promise. The caller holds the value.
 */
import { useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { DateCard } from './DateCard';
import { DateTimeDialog, type DateTimeDialogHandle } from './DateTimeDialog';

export interface TimePickerProps {
  /** A time like "09:30". */
  value?: string | null;
  onChange: (time: string) => void;
  /** Where the dialog starts while no time is chosen. */
  defaultTime?: string;
  /**
   * Also the dialog's label.
   */
  placeholder?: string;
  icon?: IconComponent;
  style?: StyleProp<ViewStyle>;
}

/** A field for a time of day. */
export function TimePicker({
  value,
  onChange,
  defaultTime = '00:00',
  placeholder = t('timepicker_default_placeholder'),
  icon,
  style,
}: TimePickerProps) {
  const dialog = useRef<DateTimeDialogHandle>(null);
  const pick = async () => {
    // `||` lets an empty value, like null, start at the default time. That time is just a start:
    // nothing is reported until the dialog answers.
    const time = await dialog.current?.ask({ mode: 'time', value: value || defaultTime });
    // An answer without a time leaves the value as it is.
    if (time) onChange(time);
  };
  return (
    <View style={style} testID="TimePicker">
      <DateCard text={value ?? undefined} placeholder={placeholder} icon={icon} onPress={pick} />
      <DateTimeDialog ref={dialog} label={placeholder} />
    </View>
  );
}
