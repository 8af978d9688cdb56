/*
 * Fetches the questions, their categories and the contact of the help section from the content
 * service.
 */
import type { CmsCategory } from '../shared/CmsCategory';
import { getContent } from '../shared/getContent';

export interface HelpRecord {
  question?: string | null;
  /** HTML */
  answer?: string | null;
}

export interface HelpContact {
  email?: string | null;
}

export const HelpApi = {
  // The ids are joined with commas: ['3', '5'] asks for faq/category/3,5, and an empty list leaves
  // the path ending in the slash.
  getHelpApi: (category: readonly string[], search: string | undefined, page: number) =>
    getContent<HelpRecord>(`faq/category/${category.join(',')}`, { search, page }),

  getHelpTagsApi: () => getContent<CmsCategory>('faqcategory'),

  getHelpContact: () => getContent<HelpContact>('faqcontact'),
};
