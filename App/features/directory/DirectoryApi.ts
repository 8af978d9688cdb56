/*
 * Maps each kind of directory to its content path and query. The calls differ in whether they take
 * a search text, a campus and the main flag, and all of them go page by page through getContent.
 */
import type { RestaurantMenu } from '../../core/routes';
import type { CmsContact } from '../shared/directory/CmsContact';
import { getContent } from '../shared/getContent';

type Campus = string | null;

/**
 * Fixes the item type of getContent without wrapping it in another function.
 */
const getDirectory = getContent<CmsContact>;

/** Without a text only the main entries are asked for. */
const mainOnly = (search: string) => (search ? '' : 1);

export const DirectoryApi = {
  // With a text, mainOnly gives '' and this turns it into undefined; the emergency and
  // technological calls pass the '' on as it is.
  getContacts: (search: string, page: number, campus_id: Campus) =>
    getDirectory('directory', { search, page, main: mainOnly(search) || undefined, campus_id }),
};

export const EmergencyDirectoryApi = {
  getEmergencies: (search: string, page: number, campus_id: Campus) =>
    getDirectory('emergency', { search, page, main: mainOnly(search), campus_id }),
};

export const TechnologicalSupportDirectoryApi = {
  // Takes no campus, so the answer does not depend on the chosen one.
  getTechnological: (search: string, page: number) =>
    getDirectory('technologydirectory', { search, page, main: mainOnly(search) }),
};

export const TransportDirectoryApi = {
  getTransports: (page: number, campus_id: Campus) => getDirectory('transportdirectory', { page, campus_id }),
};

export const AccommodationsApi = {
  getAccommodations: (page: number, campus_id: Campus) => getDirectory('accommodation', { page, campus_id }),
};

export const SportsApi = {
  getSports: (page: number, campus_id: Campus) => getDirectory('sportsfacility', { page, campus_id }),
};

export const RestaurantsApi = {
  getRestaurants: (search: string, page: number, campus_id: Campus) =>
    getDirectory('restaurant', { search, page, campus_id }),

  // The nid is part of the path here, not of the query.
  getRestaurantMenu: (nid: CmsContact['nid'], page: number) =>
    getContent<RestaurantMenu>(`restaurant/menu/${nid}`, { page }),
};
