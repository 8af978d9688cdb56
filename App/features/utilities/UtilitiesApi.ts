import type { CmsCategory } from '../shared/CmsCategory';
import { getContent } from '../shared/getContent';

/** An app or a web service that the university recommends. */
export interface Utility {
  title?: string | null;
  description?: string | null;
  image?: string | null;
  /** Its pages in the stores of the phones. */
  link_android?: string | null;
  link_ios?: string | null;
  /** Its web address. */
  link_external?: string | null;
}

export const UtilitiesApi = {
  getUtilitiesApi: (category: readonly string[], page: number) =>
    getContent<Utility>(`utility/category/${category.join(',')}`, { page }),

  getUtilitiesTagsApi: () => getContent<CmsCategory>('utilitycategory'),
};
