/*
 * Puts the mobility feature together for the app: its slice, the workflows that answer its request
 * actions and its two screens. Each binding joins an action type to a workflow and hands it the
 * API, so the workflows do not import the API's code themselves.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { every, latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { MobilityGrantsApi } from './MobilityGrantsApi';
import { MobilityGrantsTypes, mobilityGrantsSlice } from './mobilityGrantsSlice';
import {
  getMobilityGrantsCountries,
  getMobilityGrantsDurations,
  getMobilityGrantsStudyPlans,
  getMobilityGrantsSubjects,
  getMobilityGrantsTypes,
  getMobilityGrantsUniversities,
  mobilityGrantsSubscribe,
} from './mobilityGrantsWorkflows';

/**
 * The grants screen opens its filters by the same ScreenCodes entry, so route and link stay in
 * step.
 */
const { main, filters } = ScreenCodes.academic.mobility;

/**
 * The reads are bound with latest, as a newer question makes the older answer useless. Requests
 * for a place are bound with every, because each is a change of its own on the server. A new
 * request action needs a binding here, or no workflow answers it.
 */
export const mobility: Feature = {
  slices: [mobilityGrantsSlice],
  bindings: [
    latest(MobilityGrantsTypes.MOBILITY_GRANTS_SUBJECTS_REQUEST, getMobilityGrantsSubjects, MobilityGrantsApi),
    latest(MobilityGrantsTypes.MOBILITY_GRANTS_STUDY_PLANS_REQUEST, getMobilityGrantsStudyPlans, MobilityGrantsApi),
    every(MobilityGrantsTypes.MOBILITY_GRANTS_SUBSCRIBE_REQUEST, mobilityGrantsSubscribe, MobilityGrantsApi),
    latest(MobilityGrantsTypes.MOBILITY_GRANTS_TYPES_REQUEST, getMobilityGrantsTypes, MobilityGrantsApi),
    latest(MobilityGrantsTypes.MOBILITY_GRANTS_COUNTRIES_REQUEST, getMobilityGrantsCountries, MobilityGrantsApi),
    latest(MobilityGrantsTypes.MOBILITY_GRANTS_UNIVERSITIES_REQUEST, getMobilityGrantsUniversities, MobilityGrantsApi),
    latest(MobilityGrantsTypes.MOBILITY_GRANTS_DURATIONS_REQUEST, getMobilityGrantsDurations, MobilityGrantsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/MobilityGrantsScreen'), 'MobilityGrantsScreen'),
    [filters]: lazyScreen(() => import('./screens/MobilityGrantsFilterScreen'), 'MobilityGrantsFilterScreen'),
  },
};
