/*
 * Fills a NoticeSheet with an icon, a title, a description and one button. It keeps no state: the
 * caller's `isVisible` opens the sheet, and the button calls the caller's `close`, after which the
 * sheet follows the changed value.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { type NoticeProps, NoticeSheet } from './NoticeSheet';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.roboto_bold_18, color: colors.success_text, textAlign: 'center' },
    description: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });

/** Says that the document comes later, with a notification. */
export function HighDemandDownloadModal(notice: NoticeProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The notice is passed on whole, so `close` reaches the sheet as well as the button. It
  // therefore runs when the person hides the sheet without pressing anything, and may run twice
  // after a press.
  return (
    <NoticeSheet {...notice} testID="HighDemandDownloadModal">
      <ThemeIcon icon={images.downloadDocument} size={dimensions.size_80} color={colors.success_text} />
      <Text accessibilityRole="header" style={styles.title}>
        {t('high_demand_download_title')}
      </Text>
      <Text style={styles.description}>{t('high_demand_download_description')}</Text>
      <FullButton title={t('modal_ok')} onPress={notice.close} style={styles.button} />
    </NoticeSheet>
  );
}
