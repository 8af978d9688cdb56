import type { CmsPage } from './CmsPage';

/** The one page of a service that publishes a single one, or none while it is empty. An answer without any is a failure. */
export function readPage([page]: CmsPage[]): CmsPage[] {
  if (!page) throw new Error('No page received');
  return page.body ? [page] : [];
}
