import { latest } from '../store/bindings';
import type { StoreFeature } from '../store/feature';
import { ConfigTypes, configSlice } from './configSlice';
import * as workflows from './configWorkflows';
import { StartConfigApi } from './firstCalls';

/** The widget registry belongs to the home screen; the configuration only needs its default choice. */
export const createConfigFeature = (defaultWidgetKeys: () => string[]): StoreFeature => ({
  outlivesSignOut: true,
  slices: [configSlice],
  bindings: [
    latest(ConfigTypes.CONFIG_REQUEST, workflows.getConfig, defaultWidgetKeys),
    latest(ConfigTypes.EDIT_FAVORITE_WIDGETS, workflows.editFavoriteWidgets, undefined),
    latest(ConfigTypes.EDIT_FAVORITES, workflows.editFavorites, undefined),
    latest(ConfigTypes.EDIT_NEWS_FAVORITES, workflows.editNewsFavoriteTags, undefined),
    latest(ConfigTypes.EDIT_CAMPUS_PREFERENCES, workflows.editCampus, undefined),
    latest(ConfigTypes.APP_CONFIG_REQUEST, workflows.getAppConfig, StartConfigApi),
    latest(ConfigTypes.AUTH_CONFIG_REQUEST, workflows.getAuthConfig, StartConfigApi),
  ],
});
