import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';

/** Asks the content service, which answers with a list in the person's language. */
export const getContent = <Item>(path: string, query?: Record<string, unknown>) =>
  API.get<Item[]>(`/cms/${path}`, { queryParams: { ...query, langcode: getCurrentLanguage() } });
