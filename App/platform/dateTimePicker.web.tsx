import type { CSSProperties } from 'react';
import type { PickerProps, PickerRequest } from './dateTimePicker';

/** No browser has a dialog that a page could open by itself. */
export const askInDialog: ((request: PickerRequest) => Promise<string | undefined>) | undefined = undefined;

const getStyle = (isDark: boolean): CSSProperties => ({
  boxSizing: 'border-box',
  width: '100%',
  padding: 12,
  border: 0,
  background: 'transparent',
  color: isDark ? '#fff' : '#222',
  colorScheme: isDark ? 'dark' : 'light',
  font: '24px Roboto-Regular, sans-serif',
  textAlign: 'center',
});

/** The browser's own field, which says nothing while its date or time is incomplete. */
export const Picker = ({ mode, value, min, max, onChange, locale, isDark, label }: PickerProps) => (
  <input
    type={mode}
    value={value}
    min={min}
    max={max}
    lang={locale}
    aria-label={label}
    // biome-ignore lint/a11y/noAutofocus: the dialog that holds it was opened to fill it
    autoFocus
    onChange={(event) => onChange(event.target.value)}
    style={getStyle(isDark)}
  />
);
