import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Translator, t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { askInDialog, Picker, type PickerRequest } from '../../platform/dateTimePicker';
import { FullButton } from '../buttons/FullButton';
import { BottomModal, type BottomModalHandle } from '../sheets/BottomModal';

export interface DateTimeDialogHandle {
  /** Gives the confirmed day or time in the form of `value`, or nothing when the dialog was left. */
  ask: (request: PickerRequest) => Promise<string | undefined>;
}

export interface DateTimeDialogProps {
  ref?: Ref<DateTimeDialogHandle>;
  /** What the date is for. */
  label?: string;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ button: { marginTop: dimensions.margin_m } });

/** Asks for a day or a time in the phone's own way; renders nothing until then. */
export function DateTimeDialog({ ref, label }: DateTimeDialogProps) {
  const { isDark } = useTheme();
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  const [request, setRequest] = useState<PickerRequest>({ mode: 'date', value: '' });
  const answer = useRef<(value?: string) => void>(undefined);

  const finish = (value?: string) => {
    answer.current?.(value);
    answer.current = undefined;
  };
  useImperativeHandle(
    ref,
    () => ({
      ask: (asked) =>
        askInDialog?.(asked) ??
        new Promise((resolve) => {
          finish();
          answer.current = resolve;
          setRequest(asked);
          modal.current?.open();
        }),
    }),
    [],
  );

  const { value, min = value, max = value } = request;
  return (
    // The wheels follow the finger, not the sheet.
    <BottomModal ref={modal} disableSwipe accessibilityLabel={label} onModalHide={() => finish()}>
      <Picker
        key={request.mode}
        {...request}
        onChange={(changed) => setRequest({ ...request, value: changed })}
        locale={Translator.locale}
        isDark={isDark}
        label={label}
      />
      <FullButton
        title={t('datepicker_confirm')}
        // A browser's field takes what is typed, also beyond the bounds.
        isActive={value !== '' && min <= value && value <= max}
        onPress={() => {
          modal.current?.close();
          finish(value);
        }}
        style={styles.button}
      />
      <FullButton
        title={t('cancel_button')}
        useLinkStyle
        onPress={() => modal.current?.close()}
        style={styles.button}
      />
    </BottomModal>
  );
}
