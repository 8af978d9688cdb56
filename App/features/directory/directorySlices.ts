import { defineSlice } from '../../core/store/defineSlice';
import { type DirectoryState, directoryList } from '../shared/directory/directoryList';

declare module '../../core/store/StoreState' {
  interface StoreState {
    directory: DirectoryState<'contacts'>;
    emergencies: DirectoryState<'contacts'>;
    technological: DirectoryState<'contacts'>;
    transports: DirectoryState<'transports'>;
    restaurants: DirectoryState<'restaurants'>;
    accommodations: DirectoryState<'accommodations'>;
    sports: DirectoryState<'sports'>;
  }
}

const searched = (search: string, page: number) => ({ search, page });
const whole = (page: number) => ({ page });

export const directorySlice = defineSlice('directory', ...directoryList('contacts', 'contacts', searched));
export const { Types: DirectoryTypes, Actions: DirectoryActions } = directorySlice;

export const emergenciesSlice = defineSlice('emergencies', ...directoryList('contacts', 'contactsEmergency', searched));
export const { Types: EmergencyDirectoryTypes, Actions: EmergencyDirectoryActions } = emergenciesSlice;

export const technologicalSlice = defineSlice(
  'technological',
  ...directoryList('contacts', 'contactsTechnological', searched),
);
export const { Types: TechnologicalSupportDirectoryTypes, Actions: TechnologicalSupportDirectoryActions } =
  technologicalSlice;

export const transportsSlice = defineSlice('transports', ...directoryList('transports', 'transports', whole));
export const { Types: TransportDirectoryTypes, Actions: TransportDirectoryActions } = transportsSlice;

export const restaurantsSlice = defineSlice('restaurants', ...directoryList('restaurants', 'restaurants', searched));
export const { Types: RestaurantsTypes, Actions: RestaurantsActions } = restaurantsSlice;

export const accommodationsSlice = defineSlice(
  'accommodations',
  ...directoryList('accommodations', 'accommodations', whole),
);
export const { Types: AccommodationsTypes, Actions: AccommodationsActions } = accommodationsSlice;

export const sportsSlice = defineSlice('sports', ...directoryList('sports', 'sports', whole));
export const { Types: SportsTypes, Actions: SportsActions } = sportsSlice;
