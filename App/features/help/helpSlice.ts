/*
 * Holds the list of common questions, the categories to narrow it by and the contact for other
 * questions in one slice of the store. What publishedList makes for the paged list is spread in
 * first, and the entries for tags and contact are added beside it. Screens dispatch the request
 * actions, the workflows answer with a success or a failure, and the handlers turn that into
 * state.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsCategory } from '../shared/CmsCategory';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { HelpContact } from './HelpApi';

export interface HelpQuestion {
  name?: string | null;
  /** The answer, as HTML. */
  content?: string | null;
}

interface HelpState extends PublishedListState<'help', HelpQuestion> {
  tags: CmsCategory[];
  /** Whom to write to with any other question. */
  contact: HelpContact | null;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    help: HelpState;
  }
}

const list = publishedList<HelpQuestion>()(
  'help',
  'help',
  (category: readonly string[], search: string | undefined, page: number) => ({ category, search, page }),
);

export const helpSlice = defineSlice(
  'help',
  { ...list.INITIAL_STATE, tags: [], contact: null },
  {
    ...list.creators,
    tagsHelpRequest: () => ({}),
    tagsHelpSuccess: (tags: CmsCategory[]) => ({ tags }),
    tagsHelpFailure: (error: string) => ({ error }),
    helpContactRequest: () => ({}),
    helpContactSuccess: (contact: HelpContact | null) => ({ contact }),
    helpContactFailure: (error: string) => ({ error }),
  },
  {
    ...list.handlers,
    tagsHelpSuccess: (_state, { tags }) => ({ tags }),
    // A failure empties the tags, so the screen drops its row of chips instead of offering old
    // ones.
    tagsHelpFailure: () => ({ tags: [] }),
    helpContactSuccess: (_state, { contact }) => ({ contact }),
  },
  ['tags', 'contact', 'storedPage'],
);

export const { Types: HelpTypes, Actions: HelpActions } = helpSlice;
