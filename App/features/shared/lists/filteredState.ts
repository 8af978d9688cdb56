/** What a slice knows of what narrows its list. */
export interface FilteredState<Filters> {
  filters: Filters | null;
  search: string | null;
}

export const FILTERED_STATE = { filters: null, search: null };

/** What a `FilteredList` takes from its slice, besides its rows. */
export const FILTERED_FIELDS = ['loading', 'isServiceError', 'hasMorePages', 'filters', 'search'] as const;

type Creators<Filters, Name extends string> = Record<
  `set${Name}Filters`,
  (filters: Filters | null) => { filters: Filters | null }
> &
  Record<`set${Name}Search`, (search?: string | null) => { search: string | null }> &
  Record<'resetFilters', () => object>;

type Handlers<Filters, Name extends string> = Record<
  `set${Name}Filters` | `set${Name}Search`,
  (state: unknown, action: object) => Partial<FilteredState<Filters>>
> &
  Record<'resetFilters', () => Partial<FilteredState<Filters>>>;

/** What `defineSlice` takes for the filters and the search of its list, by the name that their actions have in common. */
export const storedFilters =
  <Filters extends object>() =>
  <Name extends string>(name: Name) => {
    const INITIAL_STATE: FilteredState<Filters> = FILTERED_STATE;
    return {
      INITIAL_STATE,
      creators: {
        [`set${name}Filters`]: (filters: Filters | null) => ({ filters }),
        [`set${name}Search`]: (search: string | null = null) => ({ search }),
        /** Reaches the filters of every list that has some. */
        resetFilters: () => ({}),
      } as Creators<Filters, Name>,
      handlers: {
        [`set${name}Filters`]: (_state: unknown, { filters }: FilteredState<Filters>) => ({ filters }),
        [`set${name}Search`]: (_state: unknown, { search }: FilteredState<Filters>) => ({ search }),
        resetFilters: () => ({ filters: null }),
      } as Handlers<Filters, Name>,
    };
  };
