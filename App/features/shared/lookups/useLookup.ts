import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import type { StoredList } from '../lists/storedList';

/** Gives what joins a `FullScreenTextSelector` to a lookup, which it loads itself when it opens. */
export function useLookup() {
  const dispatch = useAppDispatch();
  return <Option extends object>(
    { newPage: options, loading, hasMorePages }: StoredList<Option>,
    request: (search: string | undefined, page: number) => Action,
  ) => ({
    options,
    loading,
    hasMorePages,
    getNewPage: (search: string | undefined, page: number) => void dispatch(request(search, page)),
  });
}
