import { Platform } from 'react-native';
import { serviceErrorLog } from '../../core/logs';
import LocalScreensMapping from '../../core/menu/localScreens';
import { navigateWebview, type ScreenOpener } from '../../core/menu/navigateWebview';
import type { MenuEntry } from '../../core/menu/webviewSlice';
import { currentState } from '../../core/store/storeAccess';
import type { Theme } from '../../core/theme/Theme';
import { DevicePreferences } from '../../platform/preferences';
import {
  onForegroundMessage,
  onNotificationPressed,
  type PushMessage,
  requestPermission,
  setBadge,
  showNotification,
} from '../../platform/push';
import { startTimeout } from '../../platform/timers';
import { openOutside } from '../../ui/openOutside';
import { CHANNEL } from './backgroundPush';

/** Within this time after a press it is known whether the menu is built anew. */
const MENU_DELAY = 1000;
const BADGE = 'badgeNotificationIOS';
/** Android counts the notifications itself. */
const hasBadge = Platform.OS !== 'android';

/** What a message tells: an app screen to open on press or, without one, an address. */
interface NotificationPayload {
  title?: string;
  body?: string;
  path?: string;
  url?: string;
}

interface PressedNotification {
  data?: NotificationPayload;
  /** Where the items of the received list have their target. */
  control?: Pick<NotificationPayload, 'path' | 'url'>;
}

type Entries = readonly MenuEntry[] | null;

async function resetBadgeNotification(): Promise<void> {
  if (!hasBadge) return;
  await setBadge(0);
  await DevicePreferences.setItem(BADGE, '0');
}

async function raiseBadge(): Promise<void> {
  if (!hasBadge) return;
  let count = 1;
  await DevicePreferences.update(BADGE, (stored) => {
    count = Math.max(Number.parseInt(stored ?? '', 10) || 0, 0) + 1;
    return String(count);
  });
  await setBadge(count);
}

/** The phone shows no message of its own while the app is open. */
async function onMessageReceived({ data }: PushMessage, theme: Theme): Promise<void> {
  if (!data) return;
  await showNotification({
    channelId: CHANNEL.id,
    color: theme.colors.primary,
    title: String(data.title ?? ''),
    body: String(data.body ?? ''),
    data,
  });
  await raiseBadge();
}

export function onNotificationPress(
  { data, control }: PressedNotification,
  navigation: ScreenOpener,
  webviewScreensFlat: Entries,
): void {
  const { path, url } = data ?? control ?? {};
  if (path) {
    const entries = webviewScreensFlat ? [...webviewScreensFlat, ...LocalScreensMapping()] : [];
    const entry = entries.find(({ key }) => key === path);
    // An open sheet would lie over the screen.
    if (entry) currentState().config.modalRef?.current?.goBack(false);
    navigateWebview(entry, navigation);
  } else if (url) {
    openOutside(url);
  }
}

let interrupted: PressedNotification | undefined;

/** Presses open with this navigation and these entries from now on. */
export function setNavigatorPressNotification(navigation: ScreenOpener, webviewScreensFlat: Entries): void {
  onNotificationPressed((pressed) => {
    // Who is led away from a new choice of areas gets another menu, and with it all screens anew.
    interrupted = webviewScreensFlat ? pressed : undefined;
    startTimeout(() => {
      if (!currentState().user.webviewLoading) interrupted = undefined;
    }, MENU_DELAY);
    onNotificationPress(pressed, navigation, webviewScreensFlat);
  });
}

/** Opens what was pressed just before the screens were built anew. */
export function resumePress(navigation: ScreenOpener, webviewScreensFlat: Entries): void {
  if (interrupted) onNotificationPress(interrupted, navigation, webviewScreensFlat);
  interrupted = undefined;
}

export function setupNotifications(navigation: ScreenOpener, webviewScreensFlat: Entries, theme: Theme): void {
  resetBadgeNotification().catch(serviceErrorLog);
  onForegroundMessage((message) => onMessageReceived(message, theme).catch(serviceErrorLog));
  setNavigatorPressNotification(navigation, webviewScreensFlat);
  requestPermission().then(
    () => console.log('notifications configured'),
    (error: unknown) => console.error('error in notifications configuration', error),
  );
}
