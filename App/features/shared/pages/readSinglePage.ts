import type { CmsPage } from './CmsPage';

/** The page of a service that publishes a single one; null while it is empty. An answer without any is a failure. */
export function readSinglePage([page]: CmsPage[]): CmsPage | null {
  if (!page) throw new Error('No page received');
  return page.body ? page : null;
}
