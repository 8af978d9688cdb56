/*
 * Keeps two things side by side: the paged accounts of the screen, whose state, creators and
 * handlers come from `publishedList`, and the links of the menu, which have handlers and a loading
 * flag of their own. A menu request raises `loadingMenu`, and its success or failure lowers it
 * again.
 */
import { defineSlice } from '../../core/store/defineSlice';
import { type PublishedListState, publishedList } from '../shared/lists/publishedListState';
import type { SocialAccount, SocialNetworkLink } from '../shared/social/socialAccounts';

interface SocialState extends PublishedListState<'contacts', SocialAccount> {
  /** The links at the foot of the services menu. */
  socialNetworksMenu: SocialNetworkLink[];
  loadingMenu: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    social: SocialState;
  }
}

const list = publishedList<SocialAccount>()('contacts', 'contactsSocial', (search: string, page: number) => ({
  search,
  page,
}));

export const socialSlice = defineSlice(
  'social',
  { ...list.INITIAL_STATE, socialNetworksMenu: [], loadingMenu: false },
  {
    ...list.creators,
    socialNetworksMenuRequest: () => ({}),
    socialNetworksMenuSuccess: (socialNetworksMenu: SocialNetworkLink[]) => ({ socialNetworksMenu }),
    socialNetworksMenuFailure: (error: string) => ({ error }),
  },
  {
    ...list.handlers,
    socialNetworksMenuRequest: () => ({ loadingMenu: true }),
    socialNetworksMenuSuccess: (_state, { socialNetworksMenu }) => ({ socialNetworksMenu, loadingMenu: false }),
    // A failure empties the menu but leaves `isServiceError` alone, so the screen that lists the
    // accounts doesn't show an error because of it.
    socialNetworksMenuFailure: () => ({ socialNetworksMenu: [], loadingMenu: false }),
  },
  ['storedPage', 'socialNetworksMenu'],
);

export const { Types: SocialNetworksTypes, Actions: SocialNetworksActions } = socialSlice;
export default SocialNetworksActions;
