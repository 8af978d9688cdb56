import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { deleteToken, getToken } from '../../platform/push';
import { limitTime } from '../../platform/timers';

const OUTDATED = 'push_token_outdated';
const DELETION_TIME = 30_000;

let deletion: Promise<void> | undefined;

/** One at a time: a late one would take the next person's token. */
function deleteOutdated(): Promise<void> {
  deletion ??= limitTime(deleteToken(), DELETION_TIME, 'The push token could not be deleted in time')
    .then(() => DevicePreferences.removeItem(OUTDATED))
    .finally(() => {
      deletion = undefined;
    });
  return deletion;
}

/** Or the phone goes on showing the former person's messages. What fails now is done before the next use. */
export async function dropMessagingToken(): Promise<void> {
  if (BuildConfig.SDK || BuildConfig.HUAWEI) return;
  await DevicePreferences.setItem(OUTDATED, 'true');
  await deleteOutdated();
}

/** The host app receives the messages of an embedded build, so that has no token of its own. */
export async function messagingToken(): Promise<string | undefined> {
  if (BuildConfig.SDK) return undefined;
  if (await DevicePreferences.getItem(OUTDATED)) await deleteOutdated();
  return getToken();
}
