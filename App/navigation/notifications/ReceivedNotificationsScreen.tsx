import { type NavigationProp, type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { errorLog, serviceErrorLog } from '../../core/Utils';
import { DevicePreferences } from '../../platform/preferences';
import { openNotificationSettings } from '../../platform/push';
import { BouncesView } from '../../ui/BouncesView';
import { ErrorMessage } from '../../ui/ErrorMessage';
import { Header } from '../../ui/Header';
import { HeaderIconButton } from '../../ui/HeaderIconButton';
import { Loading } from '../../ui/Loading';
import { readableColor } from '../../ui/readableColor';
import { ScreenView } from '../../ui/ScreenView';
import { ServiceErrorMessage } from '../../ui/ServiceErrorMessage';
import { HeaderWithBrandLine } from './HeaderWithBrandLine';
import { NotificationRow } from './NotificationRow';
import NotificationsActions, { type ReceivedNotification } from './notificationsSlice';
import { onNotificationPress } from './pushNotifications';
import { splitNotifications } from './splitNotifications';

const LAST_ACCESS = 'notificationsLastAccess';
const FIRST_ACCESS = Date.UTC(2021, 0, 1);

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    news: { backgroundColor: colors.primary_90 },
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
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { notifications, loading, isServiceError } = useAppSelector((state) => state.notifications);
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  const [lastAccess, setLastAccess] = useState<number>();

  useFocusEffect(
    useCallback(() => {
      dispatch(NotificationsActions.notificationsRequest());
      renewLastAccess().then(setLastAccess);
    }, [dispatch]),
  );

  const sections = useMemo(
    () => (lastAccess === undefined ? undefined : splitNotifications(notifications, lastAccess)),
    [notifications, lastAccess],
  );
  const press = (item: ReceivedNotification) => onNotificationPress(item, navigation, webviewScreensFlat);
  const Message = isServiceError ? ServiceErrorMessage : ErrorMessage;

  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <Header
          title={t('notifications_screen_title')}
          customComponentRight={() => (
            <HeaderIconButton
              icon={images.settings}
              label={t('notifications_settings_title')}
              color={readableColor(colors.white, colors.primary)}
              onPress={() => openNotificationSettings().catch(serviceErrorLog)}
            />
          )}
        />
        {!loading && !!sections?.news.length && (
          <View style={styles.news}>
            <HeaderWithBrandLine header={t('notifications_news')} />
            {sections.news.map((item, index) => (
              <NotificationRow key={index} notification={item} isNew onPress={press} />
            ))}
          </View>
        )}
        {!loading && !!sections?.previous.length && (
          <View>
            <HeaderWithBrandLine header={t('notifications_previous')} />
            {sections.previous.map((item, index) => (
              <NotificationRow key={index} notification={item} onPress={press} />
            ))}
          </View>
        )}
        {!loading && notifications.length === 0 && <Message style={styles.message} />}
      </ScrollView>
      {loading && <Loading />}
    </ScreenView>
  );
}
