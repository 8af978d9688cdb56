import type { TermsRecord } from '../../signin/terms/termsAndConditionsSlice';
import { API } from '../api/API';
import { getCurrentLanguage } from '../i18n/Translator';
import type { Campus } from './configSlice';

export interface CampusLegal {
  campus?: Campus[];
  terms?: TermsRecord[];
}

export const CampusLegalApi = {
  checkCampusAndLegal: (accessToken: string | null) =>
    API.get<CampusLegal>('/cms1/legalcampus/oauth', {
      headers: { Authorization: `Bearer ${accessToken}` },
      queryParams: { langcode: getCurrentLanguage(), _format: 'hal_json' },
    }),
};
