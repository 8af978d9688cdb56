/** What a slice knows of the list of things that one can ask for, besides its rows. */
export interface RequestsState<Filters> {
  filters: Filters | null;
  search: string | null;
  /** Each one changes the lists. */
  acceptedRequests: number;
}

export const REQUESTS_STATE = { filters: null, search: null, acceptedRequests: 0 };

/** What a `RequestsList` takes from its slice, besides its rows. */
export const REQUESTS_FIELDS = [
  'loading',
  'isServiceError',
  'hasMorePages',
  'filters',
  'search',
  'acceptedRequests',
] as const;
