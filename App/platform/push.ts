import * as Notifications from 'expo-notifications';
import { Linking, Platform, type TurboModule, TurboModuleRegistry } from 'react-native';
import { BuildConfig } from './BuildConfig';
import { limitTime } from './timers';

/** What a message or a pressed notification carries. */
export interface PushMessage {
  data?: Record<string, unknown>;
}

export interface LocalNotification {
  title: string;
  body: string;
  color?: string;
  channelId: string;
  data: Record<string, unknown>;
}

/**
 * On iOS the system's own token is not one of the messaging service, so a phone build brings the service's native
 * module. On Android the token is the service's already.
 */
interface MessagingModule extends TurboModule {
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
}

const TOKEN_TIME = 30_000;

function messagingModule(): MessagingModule {
  const messaging = TurboModuleRegistry.get<MessagingModule>('PushMessaging');
  if (!messaging) throw new Error('This build has no push messaging');
  return messaging;
}

async function askToken(): Promise<string> {
  if (Platform.OS === 'ios') return messagingModule().getToken();
  const { data } = await Notifications.getDevicePushTokenAsync();
  return String(data);
}

/** The token under which the messaging service reaches this phone. */
export const getToken = (): Promise<string> => limitTime(askToken(), TOKEN_TIME, 'The push token took too long');

/** From here on this phone gets no message that was meant for its former token. */
export async function deleteToken(): Promise<void> {
  if (Platform.OS === 'ios') await messagingModule().deleteToken();
  else await Notifications.unregisterForNotificationsAsync();
}

export const requestPermission = async (): Promise<boolean> => (await Notifications.requestPermissionsAsync()).granted;

/** Tells whether the channel is new. Only Android has channels. */
export async function createChannel(id: string, name: string): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  const known = await Notifications.getNotificationChannelAsync(id);
  await Notifications.setNotificationChannelAsync(id, {
    name,
    importance: Notifications.AndroidImportance.HIGH,
  });
  return !known;
}

const isPush = ({ request }: Notifications.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

function toMessage({ request: { content, trigger } }: Notifications.Notification): PushMessage {
  const isFromService = trigger !== null && 'type' in trigger && trigger.type === 'push';
  const sent = isFromService ? (trigger.remoteMessage?.data ?? trigger.payload) : undefined;
  // One that Android has shown by itself comes back with its data in the content alone.
  const { aps: _aps, ...data } = sent ?? content.data ?? {};
  return Object.keys(data).length > 0 ? { data } : {};
}

// While the app is open it shows its own notification for a message, so the message's own one stays away.
Notifications.setNotificationHandler({
  handleNotification: async (notification) => {
    const isShown = !isPush(notification);
    return { shouldShowBanner: isShown, shouldShowList: isShown, shouldPlaySound: isShown, shouldSetBadge: false };
  },
});

let received: Notifications.EventSubscription | undefined;
let pressed: Notifications.EventSubscription | undefined;

/** Hands over each message that arrives while the app is open. A new listener takes the last one's place. */
export function onForegroundMessage(listener: (message: PushMessage) => void): () => void {
  received?.remove();
  const subscription = Notifications.addNotificationReceivedListener((notification) => {
    if (isPush(notification)) listener(toMessage(notification));
  });
  received = subscription;
  return () => subscription.remove();
}

/**
 * Hands over each pressed notification, also the app's own one that launched it. A new listener takes the last
 * one's place.
 */
export function onNotificationPressed(listener: (message: PushMessage) => void): () => void {
  pressed?.remove();
  const handOn = ({ notification }: Notifications.NotificationResponse) => {
    Notifications.clearLastNotificationResponse();
    listener(toMessage(notification));
  };
  const subscription = Notifications.addNotificationResponseReceivedListener(handOn);
  pressed = subscription;
  const launching = Notifications.getLastNotificationResponse();
  if (launching && !isPush(launching.notification)) handOn(launching);
  return () => subscription.remove();
}

export async function showNotification({ channelId, ...content }: LocalNotification): Promise<void> {
  await Notifications.scheduleNotificationAsync({
    content,
    trigger: Platform.OS === 'android' ? { channelId } : null,
  });
}

export async function setBadge(count: number): Promise<void> {
  await Notifications.setBadgeCountAsync(count);
}

/** Takes away every message of the app that the phone still shows. */
export async function dismissNotifications(): Promise<void> {
  await Notifications.dismissAllNotificationsAsync();
  // Android counts what it shows.
  if (Platform.OS !== 'android') await setBadge(0);
}

export const hasNotificationSettings: boolean = true;

/** The phone's settings of this app's notifications. */
export const NotificationSettings = {
  async open(): Promise<void> {
    if (Platform.OS !== 'android') return Linking.openSettings();
    return Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: BuildConfig.MYAPP_ID },
    ]);
  },
};
