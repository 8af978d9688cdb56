import { BuildConfig } from '../platform/BuildConfig';
import { appVersion } from '../platform/deviceInfo';
import { DevicePreferences } from '../platform/preferences';
import { askForReview } from '../platform/storeReview';

/** Asks for a review once for each version of the app. */
export async function checkShareModal(): Promise<void> {
  if (BuildConfig.SDK) return;
  try {
    if ((await DevicePreferences.getItem('sharedVersion')) === appVersion()) return;
    if (await askForReview()) await DevicePreferences.setItem('sharedVersion', appVersion());
  } catch (error) {
    console.log(error);
  }
}
