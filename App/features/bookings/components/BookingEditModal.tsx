import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { InputBox } from '../../../ui/fields/InputBox';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';

interface BookingEditModalProps {
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  /** The saved reason, or what was typed in its place. */
  reason: string;
  onChange: (reason: string) => void;
  /** A former text is on its way: the next one has to wait. */
  isSaving: boolean;
  save: (reason: string) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1 },
  });

/** The sheet in which the reason of a reservation is changed. */
export function BookingEditModal({ ref, reason, onChange, isSaving, save }: BookingEditModalProps) {
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  // What is pressed in the sheet may belong to the render before the last letter.
  const typed = useRef(reason);
  const [openings, setOpenings] = useState(0);
  useImperativeHandle(ref, () => ({
    open() {
      typed.current = reason;
      setOpenings(openings + 1);
      modal.current?.open();
    },
  }));
  return (
    <BottomModal ref={modal} testID="BookingEditModal">
      <View key={openings} style={styles.form}>
        <Text style={styles.title} accessibilityRole="header">
          {t('booking_edit_modal_title')}
        </Text>
        <InputBox
          placeholder={t('booking_edit_modal_placeholder')}
          defaultValue={reason}
          onChangeInput={(text) => {
            typed.current = text;
            onChange(text);
          }}
          handleKeyboardEvents
        />
        <FullButton
          title={t('save_button')}
          isActive={!!reason && !isSaving}
          onPress={() => {
            if (typed.current) save(typed.current);
            modal.current?.close();
          }}
        />
      </View>
    </BottomModal>
  );
}
