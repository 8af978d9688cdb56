import { FILTERED_FIELDS, FILTERED_STATE, type FilteredState } from '../lists/filteredState';

/** What a slice knows of the list of things that one can ask for, besides its rows. */
export interface RequestsState<Filters> extends FilteredState<Filters> {
  /** Each one changes the lists. It may also have been accepted without an answer. */
  acceptedRequests: number;
}

export const REQUESTS_STATE = { ...FILTERED_STATE, acceptedRequests: 0 };

/** What a `RequestsList` takes from its slice, besides its rows. */
export const REQUESTS_FIELDS = [...FILTERED_FIELDS, 'acceptedRequests'] as const;
