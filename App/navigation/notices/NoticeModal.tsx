import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { openStore } from '../../core/deviceFunctions';
import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { errorLog } from '../../core/Utils';
import type { Notice } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import { Button } from '../../ui/buttons/Button';
import { SecondaryButton } from '../../ui/buttons/SecondaryButton';
import { NoticeBackgroundContainer } from '../../ui/screens/NoticeBackgroundContainer';
import { ScreenViewModal } from '../../ui/screens/ScreenViewModal';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';

const ILLUSTRATION_SIZE = 0.75;
const STORE_KEY = 'MARKETS';

export interface NoticeModalProps {
  isVisible: boolean;
  notice?: readonly Notice[] | null;
  showButtonClose?: boolean;
  onModalHide?: () => void;
  /** The notice at the index was answered, and its key names a place in the app. */
  onPress?: (index: number) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    page: { padding: dimensions.margin_m },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    title: {
      ...fonts.titiliumweb_bold_26,
      color: colors.general_1,
      textAlign: 'center',
      marginTop: dimensions.margin_m,
    },
    description: {
      ...fonts.mediumRegular,
      color: colors.general_2,
      textAlign: 'center',
      marginTop: dimensions.margin_m,
    },
    skip: {
      alignSelf: 'center',
      justifyContent: 'center',
      marginTop: dimensions.margin_m,
      padding: dimensions.margin_s,
    },
  });

function addNotice(stored: string | null, nid: Notice['nid']): string {
  let checked: unknown;
  try {
    checked = stored && JSON.parse(stored);
  } catch (error) {
    errorLog('CheckedNotices', error);
  }
  return JSON.stringify([...(Array.isArray(checked) ? checked : []), nid]);
}

/** Shows the university's notices one after the other. */
export function NoticeModal({ isVisible, notice, showButtonClose, onModalHide, onPress }: NoticeModalProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { width } = useWindowDimensions();
  const appConfig = useAppSelector((state) => state.config.appConfig);
  const modal = useRef<BottomModalHandle>(null);
  const [index, setIndex] = useState(0);
  const shown = notice?.[index];

  useEffect(() => {
    if (isVisible) modal.current?.open();
    else modal.current?.close();
  }, [isVisible]);

  const close = (force = false) => {
    if (!force && notice && index < notice.length - 1) setIndex(index + 1);
    else modal.current?.close();
  };
  const answer = () => {
    if (!shown) return;
    close(Boolean(shown.text_clave));
    if (shown.text_clave === STORE_KEY) {
      if (appConfig) openStore(appConfig);
    } else if (showButtonClose) {
      onPress?.(index);
    }
    DevicePreferences.update('checked_notices', (stored) => addNotice(stored, shown.nid)).catch((error: unknown) =>
      errorLog('CheckedNotices', error),
    );
  };

  const size = width * ILLUSTRATION_SIZE;
  return (
    <BottomModal ref={modal} fullScreen onModalHide={onModalHide} testID="NoticeModal">
      <ScreenViewModal fullScreen>
        <NoticeBackgroundContainer style={styles.page}>
          <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
            <images.illustrations.notice width={size} height={size} fill={colors.primary} />
            <Text style={styles.title} numberOfLines={2} accessibilityRole="header">
              {shown?.title ?? ''}
            </Text>
            <Text style={styles.description} numberOfLines={3}>
              {shown?.description ?? ''}
            </Text>
          </ScrollView>
          <View>
            <SecondaryButton label={shown?.text ?? ''} onPress={answer} />
            {showButtonClose && (
              <Button label={t('onboarding_skip_button_label')} onPress={() => close()} style={styles.skip} />
            )}
          </View>
        </NoticeBackgroundContainer>
      </ScreenViewModal>
    </BottomModal>
  );
}
