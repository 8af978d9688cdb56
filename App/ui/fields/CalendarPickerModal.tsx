import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { today } from '../../core/clock';
import dayjs, { DAY_FORMAT, type Dayjs } from '../../core/dayjs';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { type DateInput, readInstant } from '../../core/zoneDates';
import { FullButton } from '../buttons/FullButton';
import { useWait } from '../hooks/useWait';
import { BottomModal, type BottomModalHandle } from '../sheets/BottomModal';
import { announceChoice } from './announceChoice';
import { MonthCalendar } from './MonthCalendar';

export interface CalendarPickerModalHandle extends BottomModalHandle {
  /** Selects the day, or today. */
  resetDate: (date?: DateInput) => void;
}

export interface CalendarBounds {
  /** The first and the last day that can be chosen. */
  startDate?: DateInput;
  endDate?: DateInput;
  /** The pattern of bounds that are texts. */
  inputDatesFormat?: string;
}

export interface CalendarPickerModalProps extends CalendarBounds {
  ref?: Ref<CalendarPickerModalHandle>;
  /** What the date is for. */
  label?: string;
  /** The day selected at first; today when absent. */
  defaultDate?: DateInput;
  /** The selected day is already the field's own: a bound that changes doesn't replace it. */
  hasDate?: boolean;
  onDateChange: (date: Dayjs) => void;
  /** The pattern in which screen readers get the chosen date. */
  accesibilityFormat?: string;
}

/** Time for the screen reader to say what was chosen. */
const ANNOUNCEMENT_TIME = 2500;

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ button: { marginTop: dimensions.margin_m } });

function toDay(date: DateInput, format?: string): string | undefined {
  // Patterns may write the year's letters small.
  const isPatterned = format && typeof date === 'string';
  const value = isPatterned ? dayjs(date, format.replaceAll('y', 'Y')) : readInstant(date);
  return value?.isValid() ? value.format(DAY_FORMAT) : undefined;
}

export function CalendarPickerModal({
  ref,
  label,
  defaultDate,
  hasDate,
  onDateChange,
  startDate,
  endDate,
  inputDatesFormat,
  accesibilityFormat = DAY_FORMAT,
}: CalendarPickerModalProps) {
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  const minDay = toDay(startDate, inputDatesFormat);
  const maxDay = toDay(endDate, inputDatesFormat);

  const [currentDay, setCurrentDay] = useState(today);
  const [chosenDay = currentDay, setChosenDay] = useState(() => toDay(defaultDate));
  const [lastBounds, setLastBounds] = useState({ minDay, maxDay });
  if (minDay !== lastBounds.minDay || maxDay !== lastBounds.maxDay) {
    setLastBounds({ minDay, maxDay });
    if (!hasDate) setChosenDay(minDay === lastBounds.minDay ? maxDay : minDay);
  }
  // Only a day that can be chosen may be confirmed.
  const beforeEnd = maxDay && chosenDay > maxDay ? maxDay : chosenDay;
  const selectedDay = minDay && beforeEnd < minDay ? minDay : beforeEnd;

  const isConfirmed = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      open() {
        isConfirmed.current = false;
        setCurrentDay(today());
        modal.current?.open();
      },
      close: () => modal.current?.close(),
      resetDate: (date) => setChosenDay(toDay(date)),
    }),
    [],
  );

  const wait = useWait();
  const confirm = async () => {
    if (isConfirmed.current) return;
    isConfirmed.current = true;
    const date = dayjs(selectedDay);
    onDateChange(date);
    const hasListener = await announceChoice(date.format(accesibilityFormat), true);
    if (hasListener) await wait(ANNOUNCEMENT_TIME);
    modal.current?.close();
  };

  return (
    <BottomModal ref={modal} accessibilityLabel={label}>
      <MonthCalendar selectedDay={selectedDay} onDayPress={setChosenDay} minDay={minDay} maxDay={maxDay} />
      <FullButton title={t('datepicker_confirm')} onPress={confirm} style={styles.button} />
    </BottomModal>
  );
}
