import { appVersion } from '../../platform/deviceInfo';
import { API } from '../api/API';
import { getCurrentLanguage } from '../i18n/Translator';
import type { AppConfig } from './appConfig';

export const AppConfigApi = {
  getAuthConfig: (appConfigKey = '', appConfigSecretKey = '') =>
    API.post<{ access_token?: string }>('/general/utilities/oauthtoken', {
      headers: { Authorization: `Basic ${btoa(`${appConfigKey}:${appConfigSecretKey}`)}` },
      queryParams: { langcode: getCurrentLanguage(), grant_type: 'client_credentials' },
    }),

  getAppConfig: (accessToken: string | null, jweToken?: string) =>
    API.get<AppConfig>('/panel/config', {
      headers: { Authorization: `Bearer ${accessToken}` },
      queryParams: { langcode: getCurrentLanguage(), token: jweToken, version: appVersion() },
    }),
};
