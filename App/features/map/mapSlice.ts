import { defineSlice } from '../../core/store/defineSlice';
import type { MapMarker, MarkerDetail } from './MapApi';

type Failure = { error: string };

export interface MapState {
  /** The places of the chosen categories and the search. */
  markers: MapMarker[];
  /** The places of the active layers. */
  layerMarkers: MapMarker[];
  /** The place that was opened last. */
  markerDetail: MarkerDetail | null;
  activeTags: string[];
  activeLayerTags: string[];
  /** The text about the Wi-Fi, as HTML. */
  wifiInfo: string | null;
  isWifiServiceError: boolean;
  loadingMarkers: boolean;
  loadingLayerMarkers: boolean;
  loadingDetail: boolean;
  /** A new record with each failure, so that each is told. */
  failure: Failure | null;
  isDetailServiceError: boolean;
  /** The map may show where the person is. */
  isLocationEnabled: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    map: MapState;
  }
}

const INITIAL_STATE: MapState = {
  markers: [],
  layerMarkers: [],
  markerDetail: null,
  activeTags: [],
  activeLayerTags: [],
  wifiInfo: null,
  isWifiServiceError: false,
  loadingMarkers: false,
  loadingLayerMarkers: false,
  loadingDetail: false,
  failure: null,
  isDetailServiceError: false,
  isLocationEnabled: false,
};

/** What was shown before a failure stays. */
export const mapSlice = defineSlice(
  'map',
  INITIAL_STATE,
  {
    markersRequest: (tags: readonly string[], search?: string) => ({ tags, search }),
    markersSuccess: (markers: MapMarker[]) => ({ markers }),
    markersFailure: (error: string) => ({ error }),
    layerMarkersRequest: (layers: readonly string[]) => ({ layers }),
    layerMarkersSuccess: (markers: MapMarker[]) => ({ markers }),
    layerMarkersFailure: (error: string) => ({ error }),
    /** An event may take place several times at one point, so its start tells which time is meant. */
    markerDetailRequest: (
      entity: string,
      nid?: MapMarker['nid'],
      longitude?: MapMarker['longitude'],
      latitude?: MapMarker['latitude'],
      startDate?: string | null,
    ) => ({ entity, nid, longitude, latitude, startDate }),
    markerDetailSuccess: (markerDetail: MarkerDetail) => ({ markerDetail }),
    markerDetailFailure: (error: string) => ({ error }),
    wifiRequest: () => ({}),
    wifiSuccess: (wifiInfo?: string | null) => ({ wifiInfo }),
    wifiFailure: (error: string) => ({ error }),
    setActiveTags: (tags: string[]) => ({ tags }),
    setActiveLayerTags: (tags: string[]) => ({ tags }),
    clearTags: () => ({}),
    setLocationEnabled: (isLocationEnabled: boolean) => ({ isLocationEnabled }),
  },
  {
    markersRequest: () => ({ loadingMarkers: true, failure: null }),
    markersSuccess: (_state, { markers }) => ({ markers, loadingMarkers: false }),
    markersFailure: (_state, { error }) => ({ loadingMarkers: false, failure: { error } }),
    layerMarkersRequest: () => ({ loadingLayerMarkers: true, failure: null }),
    layerMarkersSuccess: (_state, { markers }) => ({ layerMarkers: markers, loadingLayerMarkers: false }),
    layerMarkersFailure: (_state, { error }) => ({ loadingLayerMarkers: false, failure: { error } }),
    markerDetailRequest: () => ({ loadingDetail: true, isDetailServiceError: false, failure: null }),
    markerDetailSuccess: (_state, { markerDetail }) => ({ markerDetail, loadingDetail: false }),
    markerDetailFailure: (_state, { error }) => ({
      loadingDetail: false,
      isDetailServiceError: true,
      failure: { error },
    }),
    wifiRequest: () => ({ isWifiServiceError: false }),
    wifiSuccess: (_state, { wifiInfo }) => ({ wifiInfo: wifiInfo ?? null }),
    wifiFailure: () => ({ isWifiServiceError: true }),
    setActiveTags: (_state, { tags }) => ({ activeTags: tags }),
    setActiveLayerTags: (_state, { tags }) => ({ activeLayerTags: tags }),
    clearTags: () => ({ activeTags: [], activeLayerTags: [] }),
    setLocationEnabled: (_state, { isLocationEnabled }) => ({ isLocationEnabled }),
  },
  ['markers'],
);

export const { Types: MapTypes, Actions: MapActions } = mapSlice;
export default MapActions;
