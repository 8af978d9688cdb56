/*
 * Plays push messaging in a browser. Listeners lie in a global object, where a page can call them
 * with a message, while actions such as showing a notification are just recorded. The token comes
 * from the device answers and changes with each deletion, which is counted in memory.
 */
import type { LocalNotification, PushMessage } from './push';
import { deviceAnswers, record } from './recorder.web';

type Listener = (message: PushMessage) => void;

declare global {
  /** The app's listeners, for a page that plays the messaging service. */
  var qumoPush: { foreground?: Listener; pressed?: Listener };
}

// Set when the module loads, so a page can look up a listener before one is registered.
globalThis.qumoPush = {};

let deletions = 0;

/** A deletion makes way for another token and needs a connection, as on a phone. */
export async function getToken(): Promise<string> {
  const { pushToken } = deviceAnswers();
  if (!pushToken) throw new Error('A browser has no push messaging');
  // With the token "abc", the first answer is "abc"; after two deletions it is "abc-2".
  return deletions > 0 ? `${pushToken}-${deletions}` : pushToken;
}

export async function deleteToken(): Promise<void> {
  // Failing before the count goes up leaves the former token in force.
  if (!navigator.onLine) throw new Error('The messaging service is out of reach');
  record('push.deleteToken');
  deletions += 1;
}

export const requestPermission = async (): Promise<boolean> => deviceAnswers().pushToken !== undefined;

export async function createChannel(id: string, name: string): Promise<boolean> {
  record('push.createChannel', id, name);
  return true;
}

function listen(kind: 'foreground' | 'pressed', listener: Listener): () => void {
  globalThis.qumoPush[kind] = listener;
  return () => {
    // A listener that was already replaced may still be stopped later; that must not remove its
    // successor.
    if (globalThis.qumoPush[kind] === listener) delete globalThis.qumoPush[kind];
  };
}

export const onForegroundMessage = (listener: Listener): (() => void) => listen('foreground', listener);
export const onNotificationPressed = (listener: Listener): (() => void) => listen('pressed', listener);

export const showNotification = async (notification: LocalNotification): Promise<void> =>
  record('push.showNotification', notification);
export const setBadge = async (count: number): Promise<void> => record('push.setBadge', count);
export const dismissNotifications = async (): Promise<void> => record('push.dismissNotifications');
/** A browser keeps them where no page can lead. */
export const hasNotificationSettings: boolean = false;
export const NotificationSettings = { open: async (): Promise<void> => record('NotificationSettings.open') };
