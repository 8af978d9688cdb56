import type { Action } from '../../../core/store/action';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/StoreState';

type Fields<Key extends keyof StoreState> = keyof StoreState[Key] & string;

/**
 * What joins a `FullScreenTextSelector` to a lookup, which it loads itself when it opens: the slice, the lookup's fields
 * there, as `lookupLists` gives them, and what asks for a page.
 */
export function useLookup<Key extends keyof StoreState, List extends Fields<Key>, Flag extends Fields<Key>>(
  key: Key,
  [list, loading, hasMorePages]: readonly [list: List, loading: Flag, hasMorePages: Flag],
  request: (search: string | undefined, page: number) => Action,
) {
  const dispatch = useAppDispatch();
  const slice = useSlice<Key, List | Flag>(key, list, loading, hasMorePages);
  return {
    options: slice[list],
    loading: slice[loading],
    hasMorePages: slice[hasMorePages],
    getNewPage: (search: string | undefined, page: number) => void dispatch(request(search, page)),
  };
}
