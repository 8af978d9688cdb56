import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { deleteToken, dismissNotifications, getToken } from '../../platform/push';
import { limitTime } from '../../platform/timers';

/** While the phone still has the last person's token: how often its deletion was tried. */
const OUTDATED = 'push_token_outdated';
/** What has failed as often will fail again: from then on only the next use of a token tries it. */
const MOST_TRIES = 30;
const DELETION_TIME = 30_000;

let lastDeletion: Promise<unknown> = Promise.resolve();

async function tryDeletion(mostTries: number): Promise<void> {
  const tries = await DevicePreferences.getItem(OUTDATED);
  if (tries === null || Number(tries) >= mostTries) return;
  await DevicePreferences.setItem(OUTDATED, String((Number(tries) || 0) + 1));
  await deleteToken();
  await DevicePreferences.removeItem(OUTDATED);
  // More may have come since the sign-out.
  await dismissNotifications();
}

/** One after the other, and each looks anew whether it is due: a late one would take the next person's token. */
function deleteOutdated(mostTries = Number.POSITIVE_INFINITY): Promise<void> {
  const deletion = lastDeletion.then(() => tryDeletion(mostTries));
  lastDeletion = deletion.catch(() => undefined);
  return limitTime(deletion, DELETION_TIME, 'The push token could not be deleted in time');
}

/** Or the phone goes on showing the former person's messages. What fails now is done later. */
export async function dropMessagingToken(): Promise<void> {
  // The messages of an embedded build are the host app's.
  if (BuildConfig.SDK) return;
  await DevicePreferences.setItem(OUTDATED, '0');
  await Promise.all([dismissNotifications(), deleteOutdated()]);
}

/** Deletes the token of a person who has gone, where that has failed so far. */
export const repeatDeletion = (): Promise<void> => deleteOutdated(MOST_TRIES);

/** The host app receives the messages of an embedded build, so that has no token of its own. */
export async function messagingToken(): Promise<string | undefined> {
  if (BuildConfig.SDK) return undefined;
  await deleteOutdated();
  return getToken();
}
