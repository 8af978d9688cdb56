/*
 * Sorts messages by descending id and cuts the list in two at the first one that isn't newer than
 * the last visit.
 */
import type { ReceivedNotification } from '../../core/notifications/notificationsSlice';

/** Newest first, parted where the last visit ended. */
export function splitNotifications(notifications: readonly ReceivedNotification[], lastAccess: number) {
  // Copied first, because sort changes the array in place and the caller's list must stay as it
  // is.
  const sorted = [...notifications].sort((one, other) => other.messageId - one.messageId);
  const seen = sorted.findIndex(({ messageId }) => messageId <= lastAccess);
  // findIndex gives -1 if no message is old enough, and then all of them are new. Ids 40, 30, 20
  // and 10 with a visit at 30 are cut at 1.
  const end = seen < 0 ? sorted.length : seen;
  return { news: sorted.slice(0, end), previous: sorted.slice(end) };
}
