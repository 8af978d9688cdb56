/*
 * Defines the seven directory slices from one recipe. publishedList makes the state and actions of
 * a paged list, keptList extends it to keep the beginning of the list and its campus, and the
 * result is spread into defineSlice. What varies is the slice name, the field for the items, the
 * prefix of the actions and the payload of the request.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsContact, CmsListSlice } from '../shared/directory/CmsContact';
import { keptList, publishedList } from '../shared/lists/publishedListState';

/**
 * Each key has to match the name given to defineSlice below, and each type argument the field that
 * holds the items.
 */
declare module '../../core/store/StoreState' {
  interface StoreState {
    directory: CmsListSlice<'contacts'>;
    emergencies: CmsListSlice<'contacts'>;
    technological: CmsListSlice<'contacts'>;
    transports: CmsListSlice<'transports'>;
    restaurants: CmsListSlice<'restaurants'>;
    accommodations: CmsListSlice<'accommodations'>;
    sports: CmsListSlice<'sports'>;
  }
}

/**
 * These two set the payload of a request: with a text to search for, or just the page.
 */
const searched = (search: string, page: number) => ({ search, page });
const whole = (page: number) => ({ page });
/**
 * Called once for the item type alone, so that TypeScript can still infer the names in the calls
 * below.
 */
const list = publishedList<CmsContact>();

export const directorySlice = defineSlice('directory', ...keptList(list('contacts', 'contacts', searched)));
export const { Types: DirectoryTypes, Actions: DirectoryActions } = directorySlice;

/**
 * The items sit in 'contacts' as in the directory slice, but the prefix differs, so the actions
 * are called contactsEmergencyRequest and so on and cannot be confused with contactsRequest.
 */
export const emergenciesSlice = defineSlice(
  'emergencies',
  ...keptList(list('contacts', 'contactsEmergency', searched)),
);
export const { Types: EmergencyDirectoryTypes, Actions: EmergencyDirectoryActions } = emergenciesSlice;

export const technologicalSlice = defineSlice(
  'technological',
  ...keptList(list('contacts', 'contactsTechnological', searched)),
);
export const { Types: TechnologicalSupportDirectoryTypes, Actions: TechnologicalSupportDirectoryActions } =
  technologicalSlice;

export const transportsSlice = defineSlice('transports', ...keptList(list('transports', 'transports', whole)));
export const { Types: TransportDirectoryTypes, Actions: TransportDirectoryActions } = transportsSlice;

export const restaurantsSlice = defineSlice('restaurants', ...keptList(list('restaurants', 'restaurants', searched)));
export const { Types: RestaurantsTypes, Actions: RestaurantsActions } = restaurantsSlice;

export const accommodationsSlice = defineSlice(
  'accommodations',
  ...keptList(list('accommodations', 'accommodations', whole)),
);
export const { Types: AccommodationsTypes, Actions: AccommodationsActions } = accommodationsSlice;

export const sportsSlice = defineSlice('sports', ...keptList(list('sports', 'sports', whole)));
export const { Types: SportsTypes, Actions: SportsActions } = sportsSlice;
