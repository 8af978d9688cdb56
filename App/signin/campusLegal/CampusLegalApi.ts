/*
 * Asks for the campuses and the terms in a single call, in the current language and with the given
 * token; either part may be absent from the answer.
 */
import { API } from '../../core/api/API';
import type { Campus } from '../../core/config/configSlice';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { TermsRecord } from '../terms/termsAndConditionsSlice';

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
