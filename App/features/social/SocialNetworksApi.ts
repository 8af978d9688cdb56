import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { SocialAccountRecord, SocialNetworkLink } from '../shared/social/socialAccounts';

export const SocialNetworksApi = {
  /** `menu` asks for the account whose links stand at the foot of the services menu. */
  getContactsSocial: (search: string, page: number | '', menu: boolean) =>
    API.get<SocialAccountRecord[]>('/cms/socialnetworks', {
      queryParams: { search, page, main: '', menu: menu ? 1 : '', langcode: getCurrentLanguage() },
    }),

  getSocialNetwork: (nid: string | number) =>
    API.get<SocialNetworkLink[]>(`/cms/socialnetworks/links/${nid}`, {
      queryParams: { langcode: getCurrentLanguage() },
    }),
};
