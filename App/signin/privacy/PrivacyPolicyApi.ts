/*
 * Fetches the privacy policy in the app's current language, as a list of records.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

export const PrivacyPolicyApi = {
  getPrivacyPolicy: () =>
    API.get<{ body?: string }[]>('/cms/legal/policy', { queryParams: { langcode: getCurrentLanguage() } }),
};
