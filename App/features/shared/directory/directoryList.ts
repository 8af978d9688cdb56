import { type PublishedListState, publishedList } from '../lists/publishedListState';
import type { CmsContact } from './CmsContact';

export type DirectoryState<List extends string, Item = CmsContact> = PublishedListState<List, Item>;

/**
 * What `defineSlice` takes after the key of a slice that is one directory. Its beginning stays on the phone, for those
 * who look for a number without a connection.
 */
export function directoryList<List extends string, Name extends string, Request extends (...values: never[]) => object>(
  list: List,
  name: Name,
  request: Request,
) {
  const { INITIAL_STATE, creators, handlers } = publishedList<CmsContact>()(list, name, request);
  return [INITIAL_STATE, creators, handlers, ['storedPage', 'storedCampus']] as const;
}
