/*
 * Maps screen codes to screens for a feature that brings routes alone, without slices or bindings.
 * Each screen is wrapped by lazyScreen with a function, so its module is imported when it is
 * needed and not when this table is built. The second argument has to match the name of the
 * module's export, because the component is looked up by it.
 */
import { ScreenCodes } from '../core/screenCodes';
import type { Feature } from './feature';
import { lazyScreen } from './lazyScreen';

/**
 * These codes are the route names, so whoever navigates uses the same ones, as the home screen
 * does with services.widgets.
 */
const { core, publicAccess, services } = ScreenCodes;

/** The screens of the app's frame that have no state and workflows of their own. */
export const frame: Feature = {
  slices: [],
  bindings: [],
  routes: {
    [core.home]: lazyScreen(() => import('./home/HomeScreen'), 'HomeScreen'),
    [core.sdkServicesNotFound]: lazyScreen(() => import('./SdkServicesNotFoundScreen'), 'SdkServicesNotFoundScreen'),
    [core.settings]: lazyScreen(() => import('./settings/SettingsScreen'), 'SettingsScreen'),
    [core.rolesConfig]: lazyScreen(() => import('./settings/RolesConfigScreen'), 'RolesConfigScreen'),
    [services.widgets]: lazyScreen(() => import('./settings/WidgetsConfigScreen'), 'WidgetsConfigScreen'),
    [services.favoritesConfig]: lazyScreen(() => import('./settings/FavoritesConfigScreen'), 'FavoritesConfigScreen'),
    [services.campus]: lazyScreen(() => import('./settings/CampusConfigScreen'), 'CampusConfigScreen'),
    [services.news.config]: lazyScreen(() => import('./settings/NewsConfigScreen'), 'NewsConfigScreen'),
    [publicAccess.publicProfile]: lazyScreen(() => import('./settings/PublicProfileScreen'), 'PublicProfileScreen'),
    [services.birthday.main]: lazyScreen(() => import('./birthday/BirthdaySelectScreen'), 'BirthdaySelectScreen'),
    [services.birthday.user]: lazyScreen(() => import('./birthday/BirthdayScreen'), 'BirthdayScreen'),
  },
};
