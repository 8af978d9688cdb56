import RNDateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';

export interface PickerRequest {
  mode: 'date' | 'time';
  /** A day like "2025-03-07" or a time like "09:30", as are the bounds. */
  value: string;
  min?: string;
  max?: string;
}

export interface PickerProps extends PickerRequest {
  onChange: (value: string) => void;
  locale: string;
  isDark: boolean;
  /** What the value is for. */
  label?: string;
}

// The picker gets the texts as times in UTC, so that neither the phone's zone nor its clock changes touch them.
const toDate = (text?: string) => (text ? new Date(text.includes(':') ? `2000-01-01T${text}:00Z` : text) : undefined);
const toText = (mode: PickerRequest['mode'], date: Date) =>
  mode === 'date' ? date.toISOString().slice(0, 10) : date.toISOString().slice(11, 16);

const nativeProps = ({ mode, value, min, max }: PickerRequest) => ({
  mode,
  value: toDate(value) ?? new Date(),
  minimumDate: toDate(min),
  maximumDate: toDate(max),
  timeZoneName: 'UTC',
});

/** Asks in the phone's own dialog, and gives nothing when it was cancelled. Phones without one draw the picker. */
export const askInDialog =
  Platform.OS === 'android'
    ? (request: PickerRequest) =>
        new Promise<string | undefined>((resolve) => {
          DateTimePickerAndroid.open({
            ...nativeProps(request),
            is24Hour: true,
            onValueChange: (_event, date) => resolve(toText(request.mode, date)),
            onDismiss: () => resolve(undefined),
            onError: () => resolve(undefined),
          });
        })
    : undefined;

/** The phone's wheels, to be laid into a sheet. */
export const Picker = ({ onChange, locale, isDark, label, ...request }: PickerProps) => (
  <RNDateTimePicker
    {...nativeProps(request)}
    display="spinner"
    // Only some languages count the hours to 24 by themselves.
    locale={request.mode === 'time' ? 'en_GB' : locale}
    themeVariant={isDark ? 'dark' : 'light'}
    accessibilityLabel={label}
    onValueChange={(_event, date) => onChange(toText(request.mode, date))}
  />
);
