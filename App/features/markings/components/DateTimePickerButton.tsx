import { useRef } from 'react';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Button } from '../../../ui/buttons/Button';
import { DateTimeDialog, type DateTimeDialogHandle } from '../../../ui/fields/DateTimeDialog';
import { useIsMounted } from '../../../ui/hooks/useIsMounted';

interface DateTimePickerButtonProps {
  type: 'date' | 'time';
  /** A day like "2025-03-07", or a time like "09:30". */
  value: string;
  onChange: (value: string) => void;
}

/** An icon beside a date or a time, with which one chooses another. */
export function DateTimePickerButton({ type, value, onChange }: DateTimePickerButtonProps) {
  const { images } = useTheme().theme;
  const dialog = useRef<DateTimeDialogHandle>(null);
  const isMounted = useIsMounted();
  const label = t(type === 'date' ? 'datepicker_default_placeholder' : 'markings_time_selector');
  const pick = async () => {
    const chosen = await dialog.current?.ask({ mode: type, value });
    // Android's dialog outlives the button.
    if (chosen && isMounted.current) onChange(chosen);
  };
  return (
    <>
      <Button icon={images.edit} onPress={pick} accessibityText={label} />
      <DateTimeDialog ref={dialog} label={label} />
    </>
  );
}
