/*
 * Fetches the login information in the app's current language; one answer carries both the text
 * and the password recovery address.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

interface LoginInformation {
  /** An HTML text. */
  body?: string;
  /**
   * Ends up as urlPassword in the slice.
   */
  password_recovery?: string;
}

export const LoginInformationApi = {
  getInformationLogin: () =>
    API.get<LoginInformation[]>('/cms/logininformation', { queryParams: { langcode: getCurrentLanguage() } }),
};
