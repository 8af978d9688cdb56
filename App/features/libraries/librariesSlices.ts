import { defineSlice } from '../../core/store/defineSlice';
import type { CmsContact } from '../shared/directory/CmsContact';
import { type StoredList, storedList } from '../shared/lists/storedList';
import type { CmsPage } from '../shared/pages/CmsPage';

/** What the university writes about places of one kind, and the places of the chosen campus. */
interface PlacesState {
  information: StoredList<CmsPage>;
  contacts: StoredList<CmsContact>;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    parking: PlacesState;
    libraries: PlacesState;
  }
}

function placesOf<Name extends string>(name: Name) {
  const information = storedList<CmsPage>()('information', `${name}Information`, () => ({}));
  const contacts = storedList<CmsContact>()('contacts', `${name}Contacts`, (page: number) => ({ page }));
  return {
    INITIAL_STATE: { ...information.INITIAL_STATE, ...contacts.INITIAL_STATE },
    creators: { ...information.creators, ...contacts.creators },
    handlers: { ...information.handlers, ...contacts.handlers },
  };
}

const parking = placesOf('parking');
export const parkingSlice = defineSlice('parking', parking.INITIAL_STATE, parking.creators, parking.handlers);
export const { Types: ParkingTypes, Actions: ParkingActions } = parkingSlice;

const libraries = placesOf('libraries');
export const librariesSlice = defineSlice('libraries', libraries.INITIAL_STATE, libraries.creators, libraries.handlers);
export const { Types: LibrariesTypes, Actions: LibrariesActions } = librariesSlice;
