/*
 * Offers a calendar in a bottom sheet and hands the accepted day to the caller. The parent opens
 * and closes the sheet through a ref, and a picked day stays a local draft until the button is
 * pressed.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DAY_FORMAT } from '../../../../core/dayjs';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { CalendarPicker } from '../../../../ui/fields/CalendarPicker';
import { BottomModal, type BottomModalHandle } from '../../../../ui/sheets/BottomModal';

interface RegisterScheduleModalProps {
  ref: Ref<BottomModalHandle>;
  /** The day at first, and the last one that can be chosen. */
  day: string;
  today: string;
  navigateTo: (day: string) => void;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ content: { gap: dimensions.margin_m } });

/** Chooses the day whose hours are to be recorded. */
export function RegisterScheduleModal({ ref, day, today, navigateTo }: RegisterScheduleModalProps) {
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  const [chosen, setChosen] = useState(day);
  // The handle is rebuilt when the day changes, because open would otherwise go back to an
  // outdated one.
  useImperativeHandle(
    ref,
    () => ({
      open() {
        // The initial state counts for the first render only. Setting it again here drops a day
        // that was picked earlier but not accepted.
        setChosen(day);
        modal.current?.open();
      },
      close: () => modal.current?.close(),
    }),
    [day],
  );
  return (
    <BottomModal ref={modal} testID="RegisterScheduleModal" accessibilityLabel={t('register_schedule_add_register')}>
      <View style={styles.content}>
        <CalendarPicker
          value={chosen}
          endDate={today}
          onChange={(date) => date && setChosen(date.format(DAY_FORMAT))}
        />
        <FullButton
          title={t('accept_button')}
          onPress={() => {
            // The sheet is told to close before the caller navigates, so it isn't left open over
            // the next screen.
            modal.current?.close();
            navigateTo(chosen);
          }}
        />
      </View>
    </BottomModal>
  );
}
