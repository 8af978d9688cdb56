/*
 * Creates the channel under which notifications are shown; a failure is logged here and doesn't
 * reach the caller.
 */
import { serviceErrorLog } from '../../core/logs';
import { createChannel } from '../../platform/push';

export const CHANNEL = { id: 'default', name: 'General' };

export async function setupBackgroundPushNotifications(): Promise<void> {
  try {
    console.log(`push notification channel created: ${await createChannel(CHANNEL.id, CHANNEL.name)}`);
  } catch (error) {
    serviceErrorLog(error);
  }
}
