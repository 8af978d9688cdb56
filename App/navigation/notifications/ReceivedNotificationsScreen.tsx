import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import NotificationsActions, { type ReceivedNotification } from '../../core/notifications/notificationsSlice';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { errorLog, serviceErrorLog } from '../../core/Utils';
import { DevicePreferences } from '../../platform/preferences';
import { hasNotificationSettings, openNotificationSettings } from '../../platform/push';
import { Header } from '../../ui/headers/Header';
import { HeaderIconButton } from '../../ui/headers/HeaderIconButton';
import { useFocus } from '../../ui/hooks/useFocus';
import { VirtualList } from '../../ui/lists/VirtualList';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { Loading } from '../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../ui/screens/ScreenView';
import { HeaderWithBrandLine } from './HeaderWithBrandLine';
import { NotificationRow } from './NotificationRow';
import { onNotificationPress } from './pushNotifications';
import { splitNotifications } from './splitNotifications';

const LAST_ACCESS = 'notificationsLastAccess';
const FIRST_ACCESS = Date.UTC(2021, 0, 1);

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    // Where pixels are fractions, a line would shine through between the rows.
    news: { backgroundColor: colors.primary_90, marginBottom: -1, paddingBottom: 1 },
    message: { marginTop: dimensions.margin_xxl },
  });

/** When the list was last looked at; from now on that is now. */
async function renewLastAccess(): Promise<number> {
  let last: string | null = null;
  try {
    last = await DevicePreferences.getItem(LAST_ACCESS);
    await DevicePreferences.setItem(LAST_ACCESS, String(Date.now()));
  } catch (error) {
    errorLog('Notifications', error);
  }
  return last ? Number(last) : FIRST_ACCESS;
}

/** The messages that the university has sent to the person. */
export function ReceivedNotificationsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { notifications, loading, isServiceError } = useSlice(
    'notifications',
    'notifications',
    'loading',
    'isServiceError',
  );
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  const [lastAccess, setLastAccess] = useState<number>();

  useFocus(() => {
    dispatch(NotificationsActions.notificationsRequest());
    renewLastAccess().then(setLastAccess);
  });

  const isReady = !loading && lastAccess !== undefined;
  const { news, previous } = useMemo(
    () => (isReady ? splitNotifications(notifications, lastAccess) : { news: [], previous: [] }),
    [notifications, lastAccess, isReady],
  );
  const press = (item: ReceivedNotification) => onNotificationPress(item, navigation, webviewScreensFlat);
  const Message = isServiceError ? ServiceErrorMessage : ErrorMessage;

  return (
    <ScreenView>
      <VirtualList
        rows={[...news, ...previous]}
        renderHeader={() => (
          <Header
            title={t('notifications_screen_title')}
            customComponentRight={() =>
              hasNotificationSettings && (
                <HeaderIconButton
                  icon={images.settings}
                  label={t('notifications_settings_title')}
                  color={readableColor(colors.white, colors.primary)}
                  onPress={() => openNotificationSettings().catch(serviceErrorLog)}
                />
              )
            }
          />
        )}
        renderItem={(item, index) => {
          const isNew = index < news.length;
          const isFirst = index === 0 || index === news.length;
          return (
            <View style={isNew && styles.news}>
              {isFirst && <HeaderWithBrandLine header={t(isNew ? 'notifications_news' : 'notifications_previous')} />}
              <NotificationRow notification={item} isNew={isNew} onPress={press} />
            </View>
          );
        }}
        renderEmptyMessage={!loading && notifications.length === 0 && <Message style={styles.message} />}
      />
      {loading && <Loading />}
    </ScreenView>
  );
}
