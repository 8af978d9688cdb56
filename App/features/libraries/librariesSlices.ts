/*
 * Builds the state, actions and handlers of the libraries and the car parks from one recipe,
 * `placesOf`. It merges a published page, for the texts, with a published list, for the places,
 * into one flat slice. The name given to it starts the action names, which keeps the two slices'
 * requests apart.
 */
import { defineSlice } from '../../core/store/defineSlice';
import type { CmsContact, CmsListSlice } from '../shared/directory/CmsContact';
import { publishedList } from '../shared/lists/publishedListState';
import type { CmsPage } from '../shared/pages/CmsPage';
import { type PublishedPageState, publishedPage } from '../shared/pages/publishedPageState';

/** What the university writes about places of one kind, and the places of the chosen campus. */
type PlacesState = CmsListSlice<'contacts'> & PublishedPageState<'information', 'Information', CmsPage[]>;

declare module '../../core/store/StoreState' {
  interface StoreState {
    parking: PlacesState;
    libraries: PlacesState;
  }
}

/** What `defineSlice` takes after its key. Both can be read without a connection. */
function placesOf<Name extends string>(name: Name) {
  // The keys of both parts must differ, since on a clash the one from `contacts` would win.
  // 'Information' marks this part's flags, as in `loadingInformation` beside the list's `loading`.
  const information = publishedPage<CmsPage[]>()('information', `${name}Information`, 'Information');
  const contacts = publishedList<CmsContact>()('contacts', `${name}Contacts`, (page: number) => ({ page }));
  return [
    { ...information.INITIAL_STATE, ...contacts.INITIAL_STATE },
    { ...information.creators, ...contacts.creators },
    { ...information.handlers, ...contacts.handlers },
    ['information', 'storedPage', 'storedCampus'],
  ] as const;
}

export const parkingSlice = defineSlice('parking', ...placesOf('parking'));
export const { Types: ParkingTypes, Actions: ParkingActions } = parkingSlice;

export const librariesSlice = defineSlice('libraries', ...placesOf('libraries'));
export const { Types: LibrariesTypes, Actions: LibrariesActions } = librariesSlice;
