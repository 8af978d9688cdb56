import { parseTextLower } from '../../core/DateUtils';
import { defineSlice } from '../../core/store/defineSlice';
import { LAYER_ENTITIES, type MapMarker, type MarkerDetail } from './MapApi';

type Failure = { error: string };

export interface MapState {
  /** The places of the chosen categories and the search. */
  markers: MapMarker[];
  /** All places of the campus, as they came last: those of a choice never pass for them. */
  allMarkers: MapMarker[];
  /** The campus whose places and texts these are. */
  campus: string | null;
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
  allMarkers: [],
  campus: null,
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

export const isForAll = (tags: readonly string[], search?: string) => !tags.length && !search;

/** What is known of a new choice: it doesn't wait for an answer that may fail. */
function knownPlaces({ markers, allMarkers }: MapState, tags: readonly string[], search = ''): MapMarker[] {
  if (isForAll(tags, search)) return allMarkers;
  const isInLayer = ({ entity }: MapMarker) => LAYER_ENTITIES.includes(entity ?? '');
  // The others on the map may be one place that was shown alone.
  const known = allMarkers.length ? [...allMarkers, ...markers.filter(isInLayer)] : markers;
  return known.filter((marker) => {
    const isOfKind = tags.length ? tags.includes(marker.entity ?? '') : !isInLayer(marker);
    return isOfKind && parseTextLower(String(marker.title ?? '')).includes(search);
  });
}

export const mapSlice = defineSlice(
  'map',
  INITIAL_STATE,
  {
    /** Places that are here already take the place of an answer, also of one that is on its way. */
    markersRequest: (tags: readonly string[], search?: string, ready?: MapMarker[]) => ({ tags, search, ready }),
    markersSuccess: (markers: MapMarker[], isAll = false) => ({ markers, isAll }),
    markersFailure: (error: string) => ({ error }),
    publicServicesFailure: (error: string) => ({ error }),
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
    /** What is here of another campus goes. */
    changeMapCampus: (campus: string | null) => ({ campus }),
    setActiveTags: (tags: string[]) => ({ tags }),
    setActiveLayerTags: (tags: string[]) => ({ tags }),
    clearTags: () => ({}),
    setLocationEnabled: (isLocationEnabled: boolean) => ({ isLocationEnabled }),
  },
  {
    markersRequest: (state, { tags, search, ready }) => ({
      markers: ready ?? knownPlaces(state, tags, search),
      loadingMarkers: true,
      failure: null,
    }),
    markersSuccess: (_state, { markers, isAll }) => ({
      markers,
      ...(isAll && { allMarkers: markers }),
      loadingMarkers: false,
    }),
    markersFailure: (_state, { error }) => ({ loadingMarkers: false, failure: { error } }),
    publicServicesFailure: (_state, { error }) => ({ failure: { error } }),
    layerMarkersRequest: ({ layerMarkers }, { layers }) => ({
      layerMarkers: layerMarkers.filter(({ entity }) => layers.includes(entity ?? '')),
      loadingLayerMarkers: true,
      failure: null,
    }),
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
    changeMapCampus: (_state, { campus }) => ({
      campus,
      markers: [],
      allMarkers: [],
      layerMarkers: [],
      wifiInfo: null,
    }),
    setActiveTags: (_state, { tags }) => ({ activeTags: tags }),
    setActiveLayerTags: (_state, { tags }) => ({ activeLayerTags: tags }),
    clearTags: () => ({ activeTags: [], activeLayerTags: [] }),
    setLocationEnabled: (_state, { isLocationEnabled }) => ({ isLocationEnabled }),
  },
  ['allMarkers', 'campus'],
);

export const { Types: MapTypes, Actions: MapActions } = mapSlice;
export default MapActions;
