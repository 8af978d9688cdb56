import { ScreenCodes } from '../../../core/screenCodes';
import { every, latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { ServiceCommissionsApi } from './ServiceCommissionsApi';
import { ServiceCommissionsTypes, serviceCommissionsSlice } from './serviceCommissionsSlice';
import {
  addDocumentServiceCommission,
  addServiceCommission,
  deleteDocumentServiceCommission,
  deleteServiceCommission,
  editServiceCommission,
  getServiceCommissions,
  getServiceCommissionsCountries,
  getServiceCommissionsDetail,
  getServiceCommissionsLocations,
  getServiceCommissionsLocationsProposedDestinations,
  getServiceCommissionsLocationsProposedSources,
  getServiceCommissionsLocationsProposedSourcesDefault,
  getServiceCommissionsStatuses,
  getServiceCommissionsWidget,
} from './serviceCommissionsWorkflows';

const {
  SERVICE_COMMISSIONS_REQUEST,
  SERVICE_COMMISSIONS_WIDGET_REQUEST,
  SERVICE_COMMISSIONS_DETAIL_REQUEST,
  SERVICE_COMMISSIONS_ADD_REQUEST,
  SERVICE_COMMISSIONS_EDIT_REQUEST,
  SERVICE_COMMISSIONS_DELETE_REQUEST,
  SERVICE_COMMISSIONS_ADD_DOCUMENT_REQUEST,
  SERVICE_COMMISSIONS_DELETE_DOCUMENT_REQUEST,
  SERVICE_COMMISSIONS_COUNTRIES_REQUEST,
  SERVICE_COMMISSIONS_LOCATIONS_REQUEST,
  SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_SOURCES_REQUEST,
  SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_SOURCES_DEFAULT_REQUEST,
  SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_DESTINATIONS_REQUEST,
  SERVICE_COMMISSIONS_STATUSES_REQUEST,
} = ServiceCommissionsTypes;

const workflows = [
  [SERVICE_COMMISSIONS_REQUEST, getServiceCommissions],
  [SERVICE_COMMISSIONS_WIDGET_REQUEST, getServiceCommissionsWidget],
  [SERVICE_COMMISSIONS_DETAIL_REQUEST, getServiceCommissionsDetail],
  [SERVICE_COMMISSIONS_COUNTRIES_REQUEST, getServiceCommissionsCountries],
  [SERVICE_COMMISSIONS_LOCATIONS_REQUEST, getServiceCommissionsLocations],
  [SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_SOURCES_REQUEST, getServiceCommissionsLocationsProposedSources],
  [
    SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_SOURCES_DEFAULT_REQUEST,
    getServiceCommissionsLocationsProposedSourcesDefault,
  ],
  [SERVICE_COMMISSIONS_LOCATIONS_PROPOSED_DESTINATIONS_REQUEST, getServiceCommissionsLocationsProposedDestinations],
  [SERVICE_COMMISSIONS_STATUSES_REQUEST, getServiceCommissionsStatuses],
] as const;

const changes = [
  [SERVICE_COMMISSIONS_ADD_REQUEST, addServiceCommission],
  [SERVICE_COMMISSIONS_EDIT_REQUEST, editServiceCommission],
  [SERVICE_COMMISSIONS_DELETE_REQUEST, deleteServiceCommission],
  [SERVICE_COMMISSIONS_ADD_DOCUMENT_REQUEST, addDocumentServiceCommission],
  [SERVICE_COMMISSIONS_DELETE_DOCUMENT_REQUEST, deleteDocumentServiceCommission],
] as const;

const { main, detail, filters, editTravel, countries, locations } = ScreenCodes.economic.serviceCommisions;

export const serviceCommissions: Feature = {
  slices: [serviceCommissionsSlice],
  bindings: [
    ...workflows.map(([type, workflow]) => latest(type, workflow, ServiceCommissionsApi)),
    ...changes.map(([type, workflow]) => every(type, workflow, ServiceCommissionsApi)),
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
