/*
 * Answers the requests of the directory slices. Most workflows just tell fetchDirectory which call
 * to make with the chosen campus, which actions report the outcome and how to shape the items. The
 * technological one has no campus and uses fetchList, and the restaurants have a longer path
 * because a menu is looked up for each of them. Data that is not a list ends in the failure
 * action, with wrongData as its message.
 */
import { call, select } from 'typed-redux-saga';
import { infoLog } from '../../core/logs';
import type { StoreState } from '../../core/store/StoreState';
import { answerWith, chosenCampus, fetchList, firstOfEachNid, readList } from '../shared/answerWith';
import { fetchDirectory } from '../shared/directory/fetchDirectory';
import { located } from '../shared/directory/located';
import { findMenus } from '../shared/directory/menus';
import type {
  AccommodationsApi,
  DirectoryApi,
  EmergencyDirectoryApi,
  RestaurantsApi,
  SportsApi,
  TechnologicalSupportDirectoryApi,
  TransportDirectoryApi,
} from './DirectoryApi';
import {
  AccommodationsActions,
  DirectoryActions,
  EmergencyDirectoryActions,
  RestaurantsActions,
  SportsActions,
  TechnologicalSupportDirectoryActions,
  TransportDirectoryActions,
} from './directorySlices';

/**
 * The campus comes from fetchDirectory, not from the action, so a request follows the choice in
 * the store. firstOfEachNid leaves one contact for each nid, the first.
 */
export const getContacts = (
  api: typeof DirectoryApi,
  { search, page }: ReturnType<typeof DirectoryActions.contactsRequest>,
) =>
  fetchDirectory((campus) => api.getContacts(search, page, campus), {
    success: DirectoryActions.contactsSuccess,
    failure: DirectoryActions.contactsFailure,
    wrongData: 'Wrong data received after directory api call',
    log: 'Contactos OK',
    shape: firstOfEachNid,
  });

export const getEmergencies = (
  api: typeof EmergencyDirectoryApi,
  { search, page }: ReturnType<typeof EmergencyDirectoryActions.contactsEmergencyRequest>,
) =>
  fetchDirectory((campus) => api.getEmergencies(search, page, campus), {
    success: EmergencyDirectoryActions.contactsEmergencySuccess,
    failure: EmergencyDirectoryActions.contactsEmergencyFailure,
    wrongData: 'Wrong data received after emergency directory api call',
    log: 'Emergencias OK',
    shape: firstOfEachNid,
  });

export const getTechnological = (
  api: typeof TechnologicalSupportDirectoryApi,
  { search, page }: ReturnType<typeof TechnologicalSupportDirectoryActions.contactsTechnologicalRequest>,
) =>
  fetchList(() => api.getTechnological(search, page), {
    // fetchList is given no shape here, so repeated contacts are removed just before the success
    // action is made.
    success: (contacts) => TechnologicalSupportDirectoryActions.contactsTechnologicalSuccess(firstOfEachNid(contacts)),
    failure: TechnologicalSupportDirectoryActions.contactsTechnologicalFailure,
    wrongData: 'Wrong data received after technological directory api call',
    log: 'Apoyo tecnologico OK',
  });

export const getTransports = (
  api: typeof TransportDirectoryApi,
  { page }: ReturnType<typeof TransportDirectoryActions.transportsRequest>,
) =>
  fetchDirectory((campus) => api.getTransports(page, campus), {
    success: TransportDirectoryActions.transportsSuccess,
    failure: TransportDirectoryActions.transportsFailure,
    wrongData: 'Wrong data received after transport directory api call',
    log: 'Transportes OK',
    shape: firstOfEachNid,
  });

/**
 * These are places: located gives each one its entity and turns the coordinates into numbers, NaN
 * where there are none.
 */
export const getAccommodations = (
  api: typeof AccommodationsApi,
  { page }: ReturnType<typeof AccommodationsActions.accommodationsRequest>,
) =>
  fetchDirectory((campus) => api.getAccommodations(page, campus), {
    success: AccommodationsActions.accommodationsSuccess,
    failure: AccommodationsActions.accommodationsFailure,
    wrongData: 'Wrong data received after accommodations api call',
    log: 'Alojamientos OK',
    shape: located('accommodation'),
  });

/**
 * The argument of located becomes the entity of each item, so '41.5' in a facility with nid '1'
 * leaves as latitude 41.5 with entity 'sportsfacility'.
 */
export const getSports = (api: typeof SportsApi, { page }: ReturnType<typeof SportsActions.sportsRequest>) =>
  fetchDirectory((campus) => api.getSports(page, campus), {
    success: SportsActions.sportsSuccess,
    failure: SportsActions.sportsFailure,
    wrongData: 'Wrong data received after sports api call',
    log: 'Deportes OK',
    shape: located('sportsfacility'),
  });

/**
 * Written out in full because the menus have to be started between reading the list and reporting
 * it. The lookup also runs after a failure, for the restaurants that are still on show.
 */
export function* getRestaurants(
  api: typeof RestaurantsApi,
  { search, page }: ReturnType<typeof RestaurantsActions.restaurantsRequest>,
) {
  yield* answerWith(RestaurantsActions.restaurantsFailure, function* () {
    // Read once and used for both the query and the success action, so the stored page is labelled
    // with the campus it was asked for, even if the choice changes meanwhile.
    const campus = yield* chosenCampus();
    const { data } = yield* call(api.getRestaurants, search, page, campus);
    // Throws when the data is no list, which skips the menus of this page and leads to the failure
    // action.
    const restaurants = readList(data, 'Wrong data received after restaurants api call');
    infoLog('Restaurantes OK');
    // findMenus does not hold up the loop until a menu arrives: a menu that stays unanswered does
    // not delay the restaurants.
    for (const { nid } of restaurants) yield* findMenus(api.getRestaurantMenu, nid);
    // A page with at least one restaurant gives true, so four give true and an empty page gives
    // false.
    return RestaurantsActions.restaurantsSuccess(restaurants, restaurants.length > 0, campus);
  });
  // Has to be read after answerWith, when the outcome of this request is in the state. Page 0
  // alone falls back on storedPage; when a later page fails, no menus are looked up.
  const { isServiceError, storedPage } = yield* select(({ restaurants }: StoreState) => restaurants);
  // Those of the last time are shown then.
  if (isServiceError && page === 0) for (const { nid } of storedPage) yield* findMenus(api.getRestaurantMenu, nid);
}
