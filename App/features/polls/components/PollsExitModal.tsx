import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';

interface PollsExitModalProps {
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  /** Leaves the poll. */
  exit: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    subtitle: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });

/** Asks before one leaves a poll with answers that aren't saved. */
export function PollsExitModal({ ref, exit }: PollsExitModalProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  const isLeaving = useRef(false);
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open() }), []);
  const close = () => modal.current?.close();
  const leave = () => {
    isLeaving.current = true;
    close();
  };
  // Only now: while a sheet is open, the browser's steps back are for the sheet.
  const finish = () => {
    if (isLeaving.current) exit();
    isLeaving.current = false;
  };
  return (
    <BottomModal ref={modal} onModalHide={finish} testID="PollsExitModal">
      <View style={styles.content}>
        <ThemeIcon icon={images.alertTriangle} size={dimensions.size_64} color={colors.warning_text} />
        <Text style={styles.title} accessibilityRole="header">
          {t('polls_title_modal')}
        </Text>
        <Text style={styles.subtitle}>{t('polls_subtitle_modal')}</Text>
        <FullButton title={t('polls_title_modal_button')} onPress={close} style={styles.button} />
        <FullButton title={t('polls_title_modal_exit_button')} onPress={leave} useLinkStyle style={styles.button} />
      </View>
    </BottomModal>
  );
}
