/*
 * Registers the map with the app: its state slice, the workflows that answer four request actions
 * with MapApi, and two screens that are imported lazily.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { MapApi } from './MapApi';
import { MapTypes, mapSlice } from './mapSlice';
import { getLayerMarkers, getMarkerDetail, getMarkers, getWifiInfo } from './mapWorkflows';

const { services } = ScreenCodes;

/**
 * Each request type has its own binding, so places, layers, details and the Wi-Fi text are handled
 * by separate workflows.
 */
export const map: Feature = {
  slices: [mapSlice],
  bindings: [
    latest(MapTypes.MARKERS_REQUEST, getMarkers, MapApi),
    latest(MapTypes.LAYER_MARKERS_REQUEST, getLayerMarkers, MapApi),
    latest(MapTypes.MARKER_DETAIL_REQUEST, getMarkerDetail, MapApi),
    latest(MapTypes.WIFI_REQUEST, getWifiInfo, MapApi),
  ],
  routes: {
    [services.map]: lazyScreen(() => import('./screens/MapScreen'), 'MapScreen'),
    [services.cmsDetail]: lazyScreen(() => import('./screens/ServicesCmsDetailScreen'), 'ServicesCmsDetailScreen'),
  },
};
