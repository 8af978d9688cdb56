/*
 * Shows a date as text on a card and lets the user change it in a calendar modal. The field itself
 * keeps only the written text; the modal keeps the selected day. A confirmed day comes back
 * through onDateChange, is written and then reported, while resetDate sets both the text and the
 * modal without a report. It serves the ref, the clear button and changes of the caller's value.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Dayjs } from '../../core/dayjs';
import { t } from '../../core/i18n/Translator';
import { type DateInput, readInstant } from '../../core/zoneDates';
import { useOnChange } from '../hooks/useOnChange';
import { type CalendarBounds, CalendarPickerModal, type CalendarPickerModalHandle } from './CalendarPickerModal';
import { DateCard } from './DateCard';

interface CalendarPickerHandle {
  open: () => void;
  /** Shows the date, or none, and reports nothing. */
  resetDate: (date?: DateInput) => void;
}

export interface CalendarPickerProps extends CalendarBounds {
  ref?: Ref<CalendarPickerHandle>;
  /** Called with the confirmed day at its start, or with null when the field was cleared. */
  onChange?: (date: Dayjs | null) => void;
  /** The date that the caller holds: the field follows its changes. */
  value?: DateInput;
  defaultDate?: DateInput;
  placeholder?: string;
  dateTextFormat?: string;
  /** Shows a button that clears the field. */
  showCancelButton?: boolean;
  disabled?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CalendarPicker({
  ref,
  onChange,
  value,
  defaultDate = value,
  placeholder = t('datepicker_default_placeholder'),
  dateTextFormat = 'DD/MM/YYYY',
  startDate,
  endDate,
  inputDatesFormat,
  showCancelButton = false,
  disabled = false,
  required = false,
  style,
}: CalendarPickerProps) {
  const modal = useRef<CalendarPickerModalHandle>(null);
  // Undefined when no date can be read; the card then has no text, and the modal is told that the
  // field has no date.
  const write = (date: DateInput) => readInstant(date)?.format(dateTextFormat);
  const [dateText, setDateText] = useState(() => write(defaultDate));

  const resetDate = (date?: DateInput) => {
    setDateText(write(date));
    // Without a date or bounds the modal gets undefined and selects the current day.
    modal.current?.resetDate(date || startDate || endDate);
  };
  // Renewed after each render, so that resetDate works with the present bounds and format.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open(), resetDate }));
  // Watches the written text instead of the value, so a new object for the same date doesn't undo
  // what the user has picked.
  useOnChange(write(value), () => resetDate(value));

  return (
    <View style={style}>
      <DateCard
        text={dateText}
        placeholder={placeholder}
        required={required}
        disabled={disabled}
        onPress={() => modal.current?.open()}
        onClear={
          showCancelButton
            ? () => {
                // resetDate reports nothing, so the null has to be sent separately.
                resetDate();
                onChange?.(null);
              }
            : undefined
        }
      />
      <CalendarPickerModal
        ref={modal}
        label={placeholder}
        defaultDate={defaultDate}
        hasDate={!!dateText}
        onDateChange={(date) => {
          // Only the text needs an update, as the modal already holds the confirmed day.
          setDateText(write(date));
          onChange?.(date);
        }}
        startDate={startDate}
        endDate={endDate}
        inputDatesFormat={inputDatesFormat}
        accesibilityFormat={dateTextFormat}
      />
    </View>
  );
}
