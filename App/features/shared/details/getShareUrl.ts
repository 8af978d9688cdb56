import { Platform } from 'react-native';
import { BuildConfig } from '../../../platform/BuildConfig';

/** The link that opens a record in the app of whoever receives it; `path` is one that the app's links know. */
export const getShareUrl = (path: string, id: string | number): string =>
  `${Platform.OS === 'ios' ? `${BuildConfig.APP_DOMAIN}://` : `https://${BuildConfig.APP_DOMAIN}/`}${path}/${id}`;
