/*
 * Lists the received notifications in two sections, those sent since the last visit and the older
 * ones. Focus while online notes the time and dispatches the request; when the store's list
 * changes, the noted time is swapped for the stored one of the previous visit. The list and that
 * earlier time are then kept together in seen, from which the sections are split. The rows on show
 * therefore come from seen and not straight from the store, and the messages for an empty list
 * depend on whether the two are the same.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '../../core/clock';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { errorLog, serviceErrorLog } from '../../core/logs';
import NotificationsActions, { type ReceivedNotification } from '../../core/notifications/notificationsSlice';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { useOnlineFocus } from '../../features/shared/useOnlineFocus';
import { DevicePreferences } from '../../platform/preferences';
import { hasNotificationSettings, NotificationSettings } from '../../platform/push';
import { Header } from '../../ui/headers/Header';
import { HeaderIconButton } from '../../ui/headers/HeaderIconButton';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { VirtualList } from '../../ui/lists/VirtualList';
import { ConnectionErrorMessage } from '../../ui/messages/ConnectionErrorMessage';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { Loading } from '../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../ui/screens/ScreenView';
import { HeaderWithBrandLine } from './HeaderWithBrandLine';
import { NotificationRow } from './NotificationRow';
import { onNotificationPress } from './pushNotifications';
import { splitNotifications } from './splitNotifications';

const LAST_ACCESS = 'notificationsLastAccess';
/**
 * Stands in for the last visit when none is stored. Months count from 0, so this is the start of
 * January 2021, and every later message is new on the first visit.
 */
const FIRST_ACCESS = Date.UTC(2021, 0, 1);

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    // Where pixels are fractions, a line would shine through between the rows.
    news: { backgroundColor: colors.primary_90, marginBottom: -1, paddingBottom: 1 },
    message: { marginTop: dimensions.margin_xxl },
  });

/** When the list was looked at before this visit, which takes its place. */
async function renewLastAccess(visit: number): Promise<number> {
  let last: string | null = null;
  try {
    // The old time must be read before the new one is written, or the visit would be compared with
    // itself and nothing would be new.
    last = await DevicePreferences.getItem(LAST_ACCESS);
    await DevicePreferences.setItem(LAST_ACCESS, String(visit));
  } catch (error) {
    errorLog('Notifications', error);
  }
  // If only the writing failed, the time that was read still counts. If the reading failed,
  // everything since FIRST_ACCESS is shown as new.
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
  const isConnected = useIsConnected();
  // Set by the connection message while it tries again; it hides the messages and shows the
  // loading sign just as loading does.
  const [isWaiting, setIsWaiting] = useState(false);
  const [seen, setSeen] = useState<{ list: readonly ReceivedNotification[]; lastAccess: number }>();
  // A ref, because the time is only handed on when the list arrives and nothing on the screen
  // depends on it.
  const askedAt = useRef(0);

  useOnlineFocus(() => {
    // Taken before the request goes out. With a request at 5000 and a message sent at 5200 during
    // the call, 5000 is stored, so the message is still new on the next visit.
    askedAt.current = now().valueOf();
    dispatch(NotificationsActions.notificationsRequest());
  });
  // Only a list that the person sees counts as a visit; what is sent during the call may not be in it.
  useOnChange(notifications, (list) => {
    if (isServiceError || !navigation.isFocused()) return;
    // Both values are set in one step, so a new list is never split by the time that belonged to
    // an older one.
    renewLastAccess(askedAt.current).then((lastAccess) => setSeen({ list, lastAccess }));
  });

  // They stay while they are asked for again.
  const { news, previous } = useMemo(
    () => (seen && !isServiceError ? splitNotifications(seen.list, seen.lastAccess) : { news: [], previous: [] }),
    [seen, isServiceError],
  );
  const press = (item: ReceivedNotification) => onNotificationPress(item, navigation, webviewScreensFlat);
  const getMessage = () => {
    // The loading sign is on show, so no message is given yet.
    if (loading || isWaiting) return undefined;
    if (isServiceError) return <ServiceErrorMessage style={styles.message} />;
    // The same list object means that the store's list has been split and had nothing in it. Until
    // the last visit has been read the two differ, so "nothing there" doesn't flash up before the
    // rows.
    if (seen?.list === notifications) return <ErrorMessage style={styles.message} />;
    return !isConnected && <ConnectionErrorMessage setLoading={setIsWaiting} style={styles.message} />;
  };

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
                  onPress={() => NotificationSettings.open().catch(serviceErrorLog)}
                />
              )
            }
          />
        )}
        renderItem={(item, index) => {
          // The rows are the news followed by the previous ones, so the position alone tells the
          // section.
          const isNew = index < news.length;
          // With 2 new and 3 previous messages the headings stand above rows 0 and 2. Without news
          // both conditions meet at row 0, which then gets the heading of the previous ones.
          const isFirst = index === 0 || index === news.length;
          return (
            <View style={isNew && styles.news}>
              {isFirst && <HeaderWithBrandLine header={t(isNew ? 'notifications_news' : 'notifications_previous')} />}
              <NotificationRow notification={item} isNew={isNew} onPress={press} />
            </View>
          );
        }}
        renderEmptyMessage={getMessage()}
      />
      {(loading || isWaiting) && <Loading />}
    </ScreenView>
  );
}
