/** What a slice knows of what narrows its list. */
export interface FilteredState<Filters> {
  filters: Filters | null;
  search: string | null;
}

export const FILTERED_STATE = { filters: null, search: null };

/** What a `FilteredList` takes from its slice, besides its rows. */
export const FILTERED_FIELDS = ['loading', 'isServiceError', 'hasMorePages', 'filters', 'search'] as const;
