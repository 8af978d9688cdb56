/*
 * Fills a NoticeSheet with a text and two buttons, one that leads to the app's settings and one
 * that only dismisses it. Visibility comes from the caller, so both buttons go through the
 * caller's `close`.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { serviceErrorLog } from '../../../core/logs';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { openAppSettings } from '../../../platform/links';
import { FullButton } from '../../../ui/buttons/FullButton';
import { type NoticeProps, NoticeSheet } from './NoticeSheet';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    text: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });

/** Says that the storage permission is missing, and leads to where it is given. */
export function DownloadModal(notice: NoticeProps) {
  const styles = useStyles(getStyles);
  // Dismisses the sheet before leaving, so it isn't still open when the person comes back. A
  // failure to open the settings is only logged.
  const openSettings = () => {
    notice.close();
    openAppSettings().catch(serviceErrorLog);
  };
  return (
    <NoticeSheet {...notice} testID="DownloadsModal">
      <Text style={styles.text}>{t('downloads_modal')}</Text>
      <FullButton title={t('downloads_modal_settings_button')} onPress={openSettings} style={styles.button} />
      <FullButton title={t('downloads_modal_close_button')} onPress={notice.close} useLinkStyle style={styles.button} />
    </NoticeSheet>
  );
}
