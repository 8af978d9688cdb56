import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';

/** Gives what joins a `FullScreenTextSelector` to a lookup, which it loads itself when it opens. */
export function useLookup() {
  const dispatch = useAppDispatch();
  return <Option extends object>(
    options: readonly Option[] | null,
    loading: boolean,
    hasMorePages: boolean,
    request: (search: string | undefined, page: number) => Action,
  ) => ({
    options,
    loading,
    hasMorePages,
    getNewPage: (search: string | undefined, page: number) => void dispatch(request(search, page)),
  });
}
