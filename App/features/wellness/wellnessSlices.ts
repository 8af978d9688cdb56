import { defineSlice } from '../../core/store/defineSlice';
import type { CmsContact } from '../shared/directory/CmsContact';
import { keptList, type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { CmsPage } from '../shared/pages/CmsPage';
import type { SocialAccount } from '../shared/social/socialAccounts';
import type { MultimediaFile } from './WellnessApi';

declare module '../../core/store/StoreState' {
  interface StoreState {
    wellness: PublishedListState<'contacts', CmsContact>;
    wellnessFiles: PublishedListState<'files', MultimediaFile>;
    voluntary: PublishedListState<'voluntary', SocialAccount>;
    /** One page, or none. */
    sustainability: PublishedListState<'sustainability', CmsPage>;
    bullying: PublishedListState<'bullying', CmsPage>;
  }
}

const searched = (search: string, page: number) => ({ search, page });

const contacts = publishedList<CmsContact>()('contacts', 'contactsWellness', searched);
const files = publishedList<MultimediaFile>()('files', 'mediaWellness', searched);
const voluntary = publishedList<SocialAccount>()('voluntary', 'voluntaryWellness', searched);
const sustainability = publishedList<CmsPage>()('sustainability', 'sustainabilityWellness', () => ({}));
const bullying = publishedList<CmsPage>()('bullying', 'bullyingWellness', () => ({}));

const slices = {
  contacts: defineSlice('wellness', ...keptList(contacts)),
  files: defineSlice('wellnessFiles', ...keptList(files)),
  voluntary: defineSlice('voluntary', ...keptList(voluntary)),
  sustainability: defineSlice('sustainability', ...keptList(sustainability)),
  bullying: defineSlice('bullying', ...keptList(bullying)),
};
export const wellnessSlices = Object.values(slices);

export const WellnessTypes = {
  ...slices.contacts.Types,
  ...slices.files.Types,
  ...slices.voluntary.Types,
  ...slices.sustainability.Types,
  ...slices.bullying.Types,
};
export const WellnessActions = {
  ...slices.contacts.Actions,
  ...slices.files.Actions,
  ...slices.voluntary.Actions,
  ...slices.sustainability.Actions,
  ...slices.bullying.Actions,
};
