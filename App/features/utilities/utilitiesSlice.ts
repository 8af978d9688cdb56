/*
 * Holds the recommended utilities and their categories. The paged list comes ready from
 * `publishedList`; the categories are added by hand with a success and a failure, and have no
 * loading or error flag.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsCategory } from '../shared/CmsCategory';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { Utility } from './UtilitiesApi';

interface UtilitiesState extends PublishedListState<'utilities', Utility> {
  tags: CmsCategory[];
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    utilities: UtilitiesState;
  }
}

/**
 * The function shapes the request action: `utilitiesRequest(category, page)` carries both, and the
 * workflow reads them from there.
 */
const list = publishedList<Utility>()('utilities', 'utilities', (category: readonly string[], page: number) => ({
  category,
  page,
}));

export const utilitiesSlice = defineSlice(
  'utilities',
  { ...list.INITIAL_STATE, tags: [] },
  {
    ...list.creators,
    // Has no handler, so the old categories stay until the answer comes; the action is there to
    // start the workflow.
    tagsUtilitiesRequest: () => ({}),
    tagsUtilitiesSuccess: (tags: CmsCategory[]) => ({ tags }),
    tagsUtilitiesFailure: (error: string) => ({ error }),
  },
  {
    ...list.handlers,
    tagsUtilitiesSuccess: (_state, { tags }) => ({ tags }),
    // A failure leaves no categories, which the screen shows as a list without chips.
    tagsUtilitiesFailure: () => ({ tags: [] }),
  },
  ['tags', 'storedPage'],
);

export const { Types: UtilitiesTypes, Actions: UtilitiesActions } = utilitiesSlice;
