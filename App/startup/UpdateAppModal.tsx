import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { t } from '../core/i18n/Translator';
import type { Theme } from '../core/theme/Theme';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { SecondaryButton } from '../ui/buttons/SecondaryButton';
import { NoticeBackgroundContainer } from '../ui/screens/NoticeBackgroundContainer';
import { BottomModal, type BottomModalHandle } from '../ui/sheets/BottomModal';

const ILLUSTRATION_SIZE = 0.75;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    page: { padding: dimensions.margin_m, paddingBottom: dimensions.margin_xxl },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    title: {
      ...fonts.titiliumweb_bold_26,
      color: colors.general_1,
      textAlign: 'center',
      marginTop: dimensions.margin_m,
    },
    text: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center', marginTop: dimensions.margin_m },
  });

/** Covers an app that is older than the university's configuration allows. */
export function UpdateAppModal({ isVisible, onPress }: { isVisible: boolean; onPress?: () => void }) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { width } = useWindowDimensions();
  const modal = useRef<BottomModalHandle>(null);

  useEffect(() => {
    if (isVisible) modal.current?.open();
    else modal.current?.close();
  }, [isVisible]);

  const size = width * ILLUSTRATION_SIZE;
  return (
    <BottomModal ref={modal} fullScreen testID="UpdateAppModal">
      <NoticeBackgroundContainer style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <images.illustrations.updateApp width={size} height={size} fill={colors.primary} />
          <Text style={styles.title} accessibilityRole="header">
            {t('update_modal_title')}
          </Text>
          <Text style={styles.text}>{t('update_modal_content')}</Text>
        </ScrollView>
        <SecondaryButton label={t('update_modal_button').toUpperCase()} onPress={onPress} />
      </NoticeBackgroundContainer>
    </BottomModal>
  );
}
