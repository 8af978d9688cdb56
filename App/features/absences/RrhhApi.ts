import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';
import type { CollectiveRecord } from '../shared/rrhh/collectives';

export const RrhhApi = {
  /** Those that the person belongs to, or belonged to between two days like "2025-03-07". */
  getCollectives: (start_date?: string | null, end_date?: string | null) =>
    API.get<PagedResponse<CollectiveRecord>>('/rrhh/license/absencecollective', {
      queryParams: { language: getCurrentLanguage(), start_date, end_date },
    }),
};
