/*
 * Puts a yes-or-no question in a bottom sheet and runs the given callback on yes. `open` stores
 * the question together with its callback and then opens the sheet, so a single instance can serve
 * different deletions. No, or dismissing the sheet, just drops the question.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../buttons/FullButton';
import { BottomModal, type BottomModalHandle } from './BottomModal';

export interface DeleteModalHandle {
  /** Asks the question, and deletes only after a yes. */
  open: (question: string, onPressDelete: () => void) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    question: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
    buttons: { flexDirection: 'row', gap: dimensions.margin_m, marginTop: dimensions.margin_l },
    button: { flex: 1 },
  });

/** Asks before something is deleted. One serves a whole screen, whatever can be deleted there. */
export function DeleteModal({ ref }: { ref: Ref<DeleteModalHandle> }) {
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  // Undefined until the first `open`, and not cleared on closing, so the text stays in place while
  // the sheet goes down.
  const [asked, setAsked] = useState<{ question: string; onPressDelete: () => void }>();
  useImperativeHandle(
    ref,
    () => ({
      open: (question, onPressDelete) => {
        // `BottomModal` hands over its content after the next render, which already holds this
        // question and not the one before.
        setAsked({ question, onPressDelete });
        modal.current?.open();
      },
    }),
    [],
  );

  const close = () => modal.current?.close();
  const confirm = () => {
    // The result isn't awaited: the sheet closes at once, even if the callback starts something
    // that takes longer.
    asked?.onPressDelete();
    close();
  };
  return (
    <BottomModal ref={modal} testID="DeleteModal">
      <Text accessibilityRole="header" style={styles.question}>
        {asked?.question}
      </Text>
      <View style={styles.buttons}>
        <FullButton title={t('no')} useInvertedStyle onPress={close} style={styles.button} />
        <FullButton title={t('yes')} onPress={confirm} style={styles.button} />
      </View>
    </BottomModal>
  );
}
