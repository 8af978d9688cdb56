/*
 * Fetches the legal terms in the current language and records which version a user has accepted.
 */
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { TermsRecord } from './termsAndConditionsSlice';

export const TermsApi = {
  getTermsAndConditions: () =>
    API.get<TermsRecord[]>('/cms/legal/terms', { queryParams: { langcode: getCurrentLanguage() } }),

  // User and version travel in the query; isSaas only picks the path, /authsaas or /auth.
  accept: (userName: string | null, version: TermsRecord['version'], isSaas: boolean) =>
    API.put<{ success?: boolean }>(isSaas ? '/authsaas/legal/userversion' : '/auth/legal/userversion', {
      queryParams: { userName, version },
    }),
};
