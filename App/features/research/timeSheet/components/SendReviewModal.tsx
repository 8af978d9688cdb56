/*
 * Builds the sheet that asks for confirmation before a month is sent. The parent opens it through
 * the ref that it passes in, which receives a handle that forwards to the inner `BottomModal`. The
 * month is only displayed here, and the sending is left to `sendReview`. Both buttons close the
 * sheet, but only the first one sends.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseDateMonthYear } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { ThemeIcon } from '../../../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../../../ui/sheets/BottomModal';

interface SendReviewModalProps {
  ref: Ref<BottomModalHandle>;
  /** Any day of the month that is sent. */
  month: string;
  /**
   * It is given no month, so the caller has to send the same one that it passes as `month`.
   */
  sendReview: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m },
    text: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
    month: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    warning: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.info,
    },
    warningText: { ...fonts.regular, flex: 1, color: colors.general_1 },
    button: { alignSelf: 'stretch' },
  });

/** Asks before a month goes to the principal investigator: it can't be changed afterwards. */
export function SendReviewModal({ ref, month, sendReview }: SendReviewModalProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The caller's `ref` may be a function or null, so the sheet is held by a ref of its own that
  // can be read here.
  const modal = useRef<BottomModalHandle>(null);
  const close = () => modal.current?.close();
  // The handle can be built once, because both functions read `modal.current` when they are called
  // and not when the handle is made.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open(), close }), []);
  return (
    <BottomModal ref={modal} testID="SendReviewModal">
      <View style={styles.content}>
        <Text style={styles.text}>{t('register_schedule_text1_modal')}</Text>
        <Text style={styles.month} accessibilityRole="header">
          {parseDateMonthYear(month)}
        </Text>
        <View style={styles.warning}>
          <ThemeIcon icon={images.alert} color={colors.general_1} />
          <Text style={styles.warningText}>{t('register_schedule_text2_modal')}</Text>
        </View>
        <Text style={styles.text}>{t('register_schedule_text3_modal')}</Text>
        <FullButton
          title={t('register_schedule_send_review')}
          onPress={() => {
            // The sheet closes right after the request, without waiting for its outcome.
            sendReview();
            close();
          }}
          style={styles.button}
        />
        <FullButton title={t('register_schedule_cancel_button')} onPress={close} useLinkStyle style={styles.button} />
      </View>
    </BottomModal>
  );
}
