/*
 * Registers the utilities feature: one slice, a workflow each for the list and for its categories,
 * and a screen whose module loads on demand. The name 'UtilitiesScreen' has to match the export of
 * that module.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { UtilitiesApi } from './UtilitiesApi';
import { UtilitiesTypes, utilitiesSlice } from './utilitiesSlice';
import { getUtilities, getUtilitiesTags } from './utilitiesWorkflows';

export const utilities: Feature = {
  slices: [utilitiesSlice],
  bindings: [
    latest(UtilitiesTypes.UTILITIES_REQUEST, getUtilities, UtilitiesApi),
    latest(UtilitiesTypes.TAGS_UTILITIES_REQUEST, getUtilitiesTags, UtilitiesApi),
  ],
  routes: {
    [ScreenCodes.services.utilities]: lazyScreen(() => import('./screens/UtilitiesScreen'), 'UtilitiesScreen'),
  },
};
