/*
 * Builds the three store slices of wellness from shared list and page pieces, then merges their
 * types and actions into one set that the screens and workflows use. The contacts and both
 * published pages live together in `wellness`; the files and the voluntary list have a slice each.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsContact, CmsListSlice } from '../shared/directory/CmsContact';
import { keptList, type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import { type PublishedPageState, publishedPage } from '../shared/pages/publishedPageState';
import type { SocialAccount } from '../shared/social/socialAccounts';
import type { MultimediaFile } from './WellnessApi';

declare module '../../core/store/StoreState' {
  interface StoreState {
    /**
     * The second name of each page is the one inside its flags: 'Sustainability' gives
     * `loadingSustainability` and `isSustainabilityServiceError`.
     */
    wellness: CmsListSlice<'contacts'> &
      PublishedPageState<'sustainability', 'Sustainability'> &
      PublishedPageState<'bullying', 'Bullying'>;
    wellnessFiles: PublishedListState<'files', MultimediaFile>;
    voluntary: PublishedListState<'voluntary', SocialAccount>;
  }
}

/**
 * The workflows take `search` and `page` out of the request action by these names.
 */
const searched = (search: string, page: number) => ({ search, page });

const contacts = publishedList<CmsContact>()('contacts', 'contactsWellness', searched);
const sustainability = publishedPage()('sustainability', 'sustainabilityWellness', 'Sustainability');
const bullying = publishedPage()('bullying', 'bullyingWellness', 'Bullying');

/**
 * Three pieces are spread into one object, where a later key would replace an equal earlier one,
 * so their field and action names must differ.
 */
export const wellnessSlice = defineSlice(
  'wellness',
  { ...contacts.INITIAL_STATE, ...sustainability.INITIAL_STATE, ...bullying.INITIAL_STATE },
  { ...contacts.creators, ...sustainability.creators, ...bullying.creators },
  { ...contacts.handlers, ...sustainability.handlers, ...bullying.handlers },
  ['storedPage', 'sustainability', 'bullying'],
);

/**
 * `keptList` gives the remaining arguments of `defineSlice` in order, hence the spread.
 */
export const wellnessFilesSlice = defineSlice(
  'wellnessFiles',
  ...keptList(publishedList<MultimediaFile>()('files', 'mediaWellness', searched)),
);

export const voluntarySlice = defineSlice(
  'voluntary',
  ...keptList(publishedList<SocialAccount>()('voluntary', 'voluntaryWellness', searched)),
);

export const WellnessTypes = { ...wellnessSlice.Types, ...wellnessFilesSlice.Types, ...voluntarySlice.Types };
/**
 * A name used in two slices would leave only the last one's creator here.
 */
export const WellnessActions = { ...wellnessSlice.Actions, ...wellnessFilesSlice.Actions, ...voluntarySlice.Actions };
