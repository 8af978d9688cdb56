/*
 * Ties the directory lists to the app: the state they keep, the requests that fill it and the
 * screens that show it. A screen dispatches a request action, the binding for that action's type
 * names the workflow and the API object it works with, and the screen reads the result from the
 * matching slice. A new list needs an entry in slices, bindings and routes alike.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import {
  AccommodationsApi,
  DirectoryApi,
  EmergencyDirectoryApi,
  RestaurantsApi,
  SportsApi,
  TechnologicalSupportDirectoryApi,
  TransportDirectoryApi,
} from './DirectoryApi';
import {
  AccommodationsTypes,
  accommodationsSlice,
  DirectoryTypes,
  directorySlice,
  EmergencyDirectoryTypes,
  emergenciesSlice,
  RestaurantsTypes,
  restaurantsSlice,
  SportsTypes,
  sportsSlice,
  TechnologicalSupportDirectoryTypes,
  TransportDirectoryTypes,
  technologicalSlice,
  transportsSlice,
} from './directorySlices';
import {
  getAccommodations,
  getContacts,
  getEmergencies,
  getRestaurants,
  getSports,
  getTechnological,
  getTransports,
} from './directoryWorkflows';

/**
 * Restaurants hold two codes, main and detail; the other entries are used as route keys directly.
 */
const { contacts, emergency, technologicalSupport, transports, restaurants, accommodations, sports } =
  ScreenCodes.services;
/**
 * A function rather than a promise, so the module isn't imported while this one is evaluated.
 * Seven routes share it, and the menu screen has an import of its own.
 */
const load = () => import('./screens/directories');

/**
 * The names given to lazyScreen are plain strings that have to match the exports of the imported
 * module, so renaming a screen means changing its string here too.
 */
export const directory: Feature = {
  slices: [
    directorySlice,
    emergenciesSlice,
    technologicalSlice,
    transportsSlice,
    restaurantsSlice,
    accommodationsSlice,
    sportsSlice,
  ],
  bindings: [
    latest(DirectoryTypes.CONTACTS_REQUEST, getContacts, DirectoryApi),
    latest(EmergencyDirectoryTypes.CONTACTS_EMERGENCY_REQUEST, getEmergencies, EmergencyDirectoryApi),
    latest(
      TechnologicalSupportDirectoryTypes.CONTACTS_TECHNOLOGICAL_REQUEST,
      getTechnological,
      TechnologicalSupportDirectoryApi,
    ),
    latest(TransportDirectoryTypes.TRANSPORTS_REQUEST, getTransports, TransportDirectoryApi),
    latest(RestaurantsTypes.RESTAURANTS_REQUEST, getRestaurants, RestaurantsApi),
    latest(AccommodationsTypes.ACCOMMODATIONS_REQUEST, getAccommodations, AccommodationsApi),
    latest(SportsTypes.SPORTS_REQUEST, getSports, SportsApi),
  ],
  routes: {
    [contacts]: lazyScreen(load, 'ContactDirectoryScreen'),
    [emergency]: lazyScreen(load, 'EmergencyDirectoryScreen'),
    [technologicalSupport]: lazyScreen(load, 'TechnologicalSupportDirectoryScreen'),
    [transports]: lazyScreen(load, 'TransportDirectoryScreen'),
    [restaurants.main]: lazyScreen(load, 'RestaurantsScreen'),
    [restaurants.detail]: lazyScreen(() => import('./screens/RestaurantMenuScreen'), 'RestaurantMenuScreen'),
    [accommodations]: lazyScreen(load, 'AccommodationsScreen'),
    [sports]: lazyScreen(load, 'SportsScreen'),
  },
};
