import { type RefObject, useCallback, useRef, useState } from 'react';
import { useLatest } from '../../../ui/hooks/useLatest';
import type { PaginatedScrollViewHandle } from '../../../ui/lists/PaginatedScrollView';
import { type Connection, useConnection } from '../useConnection';

export interface PagedRequest<Query> extends Connection {
  /** What the list is asked for: a search text, the chosen chips. */
  query: Query;
  /** Starts the list anew with another query. */
  search: (query: Query) => void;
  /** Starts the list anew with the same query. */
  reload: () => void;
  requestPage: (page: number) => void;
  listRef: RefObject<PaginatedScrollViewHandle | null>;
}

interface PagedRequestOptions {
  /** The list has no offline form: it shows its stored page, and to return to it always asks for a new one. */
  keepsStoredPage?: boolean;
}

/** The requests of a list that comes page by page. Offline none is sent, and the list keeps what it has. */
export function usePagedRequest<Query>(
  firstQuery: Query,
  request: (query: Query, page: number) => void,
  { keepsStoredPage = false }: PagedRequestOptions = {},
): PagedRequest<Query> {
  const connection = useConnection();
  const [query, setQuery] = useState(firstQuery);
  const asked = useRef(firstQuery);
  const listRef = useRef<PaginatedScrollViewHandle>(null);
  const latestRequest = useLatest(request);
  const isOpening = useRef(true);

  const requestPage = useCallback((page: number) => {
    const load = () => {
      if (page === 0) listRef.current?.reset();
      latestRequest.current(asked.current, page);
    };
    if (keepsStoredPage && page === 0 && !isOpening.current) load();
    else connection.whenOnline(load);
    isOpening.current = false;
  }, []);
  const reload = useCallback(() => requestPage(0), []);
  const search = useCallback((next: Query) => {
    asked.current = next;
    setQuery(next);
    reload();
  }, []);
  const isOnline = keepsStoredPage || connection.isOnline;
  return { ...connection, isOnline, query, search, reload, requestPage, listRef };
}
