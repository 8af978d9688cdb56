import type { ChangeCount } from '../changeCount';
import { FILTERED_FIELDS, FILTERED_STATE, type FilteredState } from '../lists/filteredState';

/** What a slice knows of the list of things that one can ask for, besides its rows. */
export interface RequestsState<Filters> extends FilteredState<Filters>, ChangeCount {}

export const REQUESTS_STATE = { ...FILTERED_STATE, changeCount: 0 };

/** What a `RequestsList` takes from its slice, besides its rows. */
export const REQUESTS_FIELDS = [...FILTERED_FIELDS, 'changeCount'] as const;
