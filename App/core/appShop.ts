import { Platform } from 'react-native';
import { BuildConfig } from '../platform/BuildConfig';
import { openLink } from '../platform/links';
import { shareLink } from '../platform/share';
import type { AppConfig } from './config/appConfig';
import { t } from './i18n/Translator';

/** An iPhone's shop has a page for the app only where the university names it. */
export const hasStorePage = (appConfig: AppConfig | null): boolean =>
  Platform.OS === 'android' || Boolean(appConfig?.identifiers?.appleId);

/** The app's page in the phone's app shop. */
function storeAddress({ identifiers }: AppConfig): string {
  return Platform.OS === 'android'
    ? `https://play.google.com/store/apps/details?id=${BuildConfig.MYAPP_ID}`
    : ['https://apps.apple.com/app', identifiers?.appleName, `id${identifiers?.appleId}`].filter(Boolean).join('/');
}

export function openStore(appConfig: AppConfig): void {
  openLink(storeAddress(appConfig)).catch(console.log);
}

export function shareStore(appConfig: AppConfig): void {
  shareLink({ url: storeAddress(appConfig), title: t('share_tag') }).catch(console.log);
}
