/*
 * Maps the wellness section's requests to named contents of the shared `getContent`, each with the
 * type of its records. Searchable lists pass on a text and a page; the two page requests need no
 * parameters.
 */
import type { CmsContact } from '../shared/directory/CmsContact';
import { getContent } from '../shared/getContent';
import type { CmsPage } from '../shared/pages/CmsPage';
import type { SocialAccountRecord, SocialNetworkLink } from '../shared/social/socialAccounts';

/**
 * All fields are optional and may be null, so a reader has to handle an entry without `link` or
 * `file`.
 */
export interface MultimediaFile {
  title?: string | null;
  description?: string | null;
  /** A web address, for what isn't a file. */
  link?: string | null;
  file?: string | null;
}

export const WellnessApi = {
  // Without a search text `main` is 1; with one, such as "gym", it is sent as an empty text.
  getWellnessDirectory: (search: string, page: number) =>
    getContent<CmsContact>('wellness', { search, page, main: search ? '' : 1 }),

  getWellnessSustainability: () => getContent<CmsPage>('sustainability'),

  getWellnessBullying: () => getContent<CmsPage>('bullying'),

  getWellnessAssociations: (search: string, page: number) =>
    getContent<SocialAccountRecord>('voluntaryassociations', { search, page }),

  /** The links of one association. */
  getWellnessVoluntary: (nid: string | number) => getContent<SocialNetworkLink>(`voluntaryassociations/links/${nid}`),

  getWellnessMedia: (search: string, page: number) => getContent<MultimediaFile>('multimediafile', { search, page }),
};
