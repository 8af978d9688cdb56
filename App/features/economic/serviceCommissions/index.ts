/*
 * Joins the trips to the app: the slice holds their state, the bindings tie request types to
 * workflows, and the routes and the widget say what to draw. A screen dispatches a request, the
 * slice's handler marks it where it has one, and the bound workflow gets ServiceCommissionsApi to
 * work with. Requests that read are bound with `latest`, those that add, edit or delete with
 * `every`.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { every, latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { ServiceCommissionsApi } from './ServiceCommissionsApi';
import { serviceCommissionsSlice, ServiceCommissionsTypes as Types } from './serviceCommissionsSlice';
import * as workflows from './serviceCommissionsWorkflows';

/**
 * The screens take their targets from these same codes when they navigate, so a route under any
 * other key would not be found by them. The single "s" in serviceCommisions is how ScreenCodes
 * spells it.
 */
const { main, detail, filters, editTravel, countries, locations } = ScreenCodes.economic.serviceCommisions;

/**
 * Workflows are imported at once, but screens and the widget stand behind import() callbacks, so
 * loading this module doesn't load them by itself. The text beside each import() repeats the name
 * of the exported component and has to be renamed along with it. For one round, take the detail:
 * serviceCommissionsDetailRequest sets loadingDetail, getServiceCommissionsDetail is bound to that
 * type, and the Success or Failure action clears the flag again.
 */
export const serviceCommissions: Feature = {
  slices: [serviceCommissionsSlice],
  bindings: [
    latest(Types.SERVICE_COMMISSIONS_REQUEST, workflows.getServiceCommissions, ServiceCommissionsApi),
    latest(Types.SERVICE_COMMISSIONS_WIDGET_REQUEST, workflows.getServiceCommissionsWidget, ServiceCommissionsApi),
    latest(Types.SERVICE_COMMISSIONS_DETAIL_REQUEST, workflows.getServiceCommissionsDetail, ServiceCommissionsApi),
    latest(
      Types.SERVICE_COMMISSIONS_COUNTRIES_REQUEST,
      workflows.getServiceCommissionsCountries,
      ServiceCommissionsApi,
    ),
    latest(
      Types.SERVICE_COMMISSIONS_LOCATIONS_REQUEST,
      workflows.getServiceCommissionsLocations,
      ServiceCommissionsApi,
    ),
    latest(
      Types.SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_SOURCES_REQUEST,
      workflows.getServiceCommissionsLocationsProposedSources,
      ServiceCommissionsApi,
    ),
    latest(
      Types.SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_SOURCES_DEFAULT_REQUEST,
      workflows.getServiceCommissionsLocationsProposedSourcesDefault,
      ServiceCommissionsApi,
    ),
    latest(
      Types.SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_DESTINATIONS_REQUEST,
      workflows.getServiceCommissionsLocationsProposedDestinations,
      ServiceCommissionsApi,
    ),
    latest(Types.SERVICE_COMMISSIONS_STATUSES_REQUEST, workflows.getServiceCommissionsStatuses, ServiceCommissionsApi),
    every(Types.SERVICE_COMMISSIONS_ADD_REQUEST, workflows.addServiceCommission, ServiceCommissionsApi),
    every(Types.SERVICE_COMMISSIONS_EDIT_REQUEST, workflows.editServiceCommission, ServiceCommissionsApi),
    every(Types.SERVICE_COMMISSIONS_DELETE_REQUEST, workflows.deleteServiceCommission, ServiceCommissionsApi),
    every(
      Types.SERVICE_COMMISSIONS_ADD_DOCUMENT_REQUEST,
      workflows.addDocumentServiceCommission,
      ServiceCommissionsApi,
    ),
    every(
      Types.SERVICE_COMMISSIONS_DELETE_DOCUMENT_REQUEST,
      workflows.deleteDocumentServiceCommission,
      ServiceCommissionsApi,
    ),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/ServiceCommissionsScreen'), 'ServiceCommissionsScreen'),
    [detail]: lazyScreen(() => import('./screens/ServiceCommissionsDetailScreen'), 'ServiceCommissionsDetailScreen'),
    [filters]: lazyScreen(() => import('./screens/ServiceCommissionsFilterScreen'), 'ServiceCommissionsFilterScreen'),
    [editTravel]: lazyScreen(
      () => import('./editor/screens/ServiceCommissionsEditTravelScreen'),
      'ServiceCommissionsEditTravelScreen',
    ),
    [countries]: lazyScreen(
      () => import('./editor/screens/ServiceCommissionsCountriesScreen'),
      'ServiceCommissionsCountriesScreen',
    ),
    [locations]: lazyScreen(
      () => import('./editor/screens/ServiceCommissionsLocationsScreen'),
      'ServiceCommissionsLocationsScreen',
    ),
  },
  widgets: { serviceCommissions: lazyWidget(() => import('./widgets/ServiceCommissions'), 'ServiceCommissions') },
};
