import { all, call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { errorMessage } from '../../core/api/failure';
import { sameValue } from '../../core/menu/sameValue';
import type { RestaurantMenu } from '../../core/routes';
import type { StoreState } from '../../core/store/StoreState';
import { infoLog, serviceErrorLog } from '../../core/Utils';
import { answerWith, chosenCampus, firstOfEachNid, readList } from '../shared/answerWith';
import type { CmsEventDate } from '../shared/event/CmsEvent';
import { readRecords } from '../shared/event/eventDates';
import {
  LAYER_ENTITIES,
  type MapApi,
  type MapMarker,
  type MapNoticeGroup,
  type MarkerDetail,
  type PublicServiceCategory,
} from './MapApi';
import MapActions from './mapSlice';

type Api = typeof MapApi;

/** The service leaves out a coordinate in many ways, which all become 0. */
export function parseCoordinate(value: string | number | false | null | undefined | never[]): string | number {
  return !value || Array.isArray(value) ? 0 : value;
}

export function parsePublicService(marker: MapMarker, categories: readonly PublicServiceCategory[]): MapMarker {
  if (marker.entity !== 'publicservice') return marker;
  const category = categories.find(({ tid }) => sameValue(tid, marker.public_service_category));
  return { ...marker, publicServiceIcon: category?.icon };
}

const parsePoint = ({ longitude, latitude }: CmsEventDate) => ({
  longitude: parseCoordinate(longitude),
  latitude: parseCoordinate(latitude),
});

/** One marker for each time and place of an event, after all others. */
function parseEvents(markers: readonly MapMarker[]): MapMarker[] {
  const events = markers.filter(({ entity }) => entity === 'event');
  return [
    ...markers.filter(({ entity }) => entity !== 'event'),
    ...events.flatMap((event) =>
      (readRecords(event.location) ?? []).map((place) => ({
        ...event,
        ...parsePoint(place),
        start_date: place.start_date,
      })),
    ),
  ];
}

/** Without their icons public services aren't drawn; the other places don't wait for that. */
function* withPublicServiceIcons(api: Api, markers: MapMarker[], campus: string | null): SagaGenerator<MapMarker[]> {
  if (!markers.some(({ entity }) => entity === 'publicservice')) return markers;
  try {
    const wrongData = 'Wrong data received after public service categories api call';
    const { data } = yield* call(api.getPublicServiceCategories, campus);
    const categories = readList<PublicServiceCategory>(data, wrongData);
    if (!categories.length) throw new Error(wrongData);
    return markers.map((marker) => parsePublicService(marker, categories));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(MapActions.markersFailure(errorMessage(error)));
    return markers;
  }
}

export const getMarkers = (api: Api, { tags, search, ready }: ReturnType<typeof MapActions.markersRequest>) =>
  answerWith(MapActions.markersFailure, function* () {
    if (ready) return MapActions.markersSuccess(ready);
    const campus = yield* chosenCampus();
    const offered = yield* select((state: StoreState) => state.config.mapData?.tags ?? []);
    const keys = tags.length ? tags : offered.filter((tag) => !LAYER_ENTITIES.includes(tag));
    const { data } = yield* call(api.getMapMarkers, keys, search, campus);
    const markers = readList<MapMarker>(data, 'Wrong data received after markers api call');
    infoLog('Marcadores OK');
    return MapActions.markersSuccess(parseEvents(yield* withPublicServiceIcons(api, markers, campus)));
  });

export const getLayerMarkers = (api: Api, { layers }: ReturnType<typeof MapActions.layerMarkersRequest>) =>
  answerWith(MapActions.layerMarkersFailure, function* () {
    if (!layers.length) return MapActions.layerMarkersSuccess([]);
    const campus = yield* chosenCampus();
    const { data } = yield* call(api.getMapMarkers, layers, undefined, campus);
    return MapActions.layerMarkersSuccess(
      readList<MapMarker>(data, 'Wrong data received after layer markers api call'),
    );
  });

type DetailRequest = ReturnType<typeof MapActions.markerDetailRequest>;

/** When and where the event takes place at the chosen point, and its other times. */
function parseEventPlace(event: MarkerDetail, { latitude, startDate }: DetailRequest): Partial<MarkerDetail> {
  const places = readRecords(event.location) ?? [];
  const place = latitude
    ? places.find((one) => Number(one.latitude) === Number(latitude) && (!startDate || one.start_date === startDate))
    : undefined;
  return {
    start_date: place?.start_date,
    end_date: place?.end_date,
    address: place?.address,
    location: places.filter((other) => other !== place).map((other) => ({ ...other, ...parsePoint(other) })),
  };
}

/** What only adds to a place: its failure costs nothing else. */
function* fetchMore<Item extends object>(request: () => Promise<{ data: Item[] }>): SagaGenerator<Item[]> {
  try {
    const { data } = yield* call(request);
    return readList<Item>(data, 'Wrong data received after map detail api call');
  } catch (error) {
    serviceErrorLog(error);
    return [];
  }
}

/** What is said about a place, by the kind of the notices. */
const getNoticeSources = ({ entity, nid }: MarkerDetail) => [
  { type: 'accessibility', ids: { locationId: nid } },
  ...(entity === 'transport' ? [{ type: 'transportnotice', ids: { transportId: nid } }] : []),
  ...(entity === 'installation' ? [{ type: 'technologicalsupport', ids: { installationId: nid } }] : []),
];

function* fetchNotices(api: Api, detail: MarkerDetail, campus: string | null): SagaGenerator<MapNoticeGroup[]> {
  const sources = getNoticeSources(detail);
  const answers = yield* all(
    sources.map(({ type, ids }) => fetchMore(() => api.getMapMarkerDetail(type, ids, campus))),
  );
  return sources.flatMap(({ type }, index) => {
    const records = answers[index] ?? [];
    if (!records.length) return [];
    // A notice about two lines comes once for each.
    const notices = type === 'transportnotice' ? records : firstOfEachNid(records);
    return { type, items: notices.map((notice) => ({ ...notice, entity: type })), moreOne: records.length > 1 };
  });
}

function* fetchMenus(api: Api, { entity, nid }: MarkerDetail): SagaGenerator<RestaurantMenu[]> {
  return entity === 'restaurant' && nid ? yield* fetchMore(() => api.getRestaurantMenu(nid, 0)) : [];
}

export const getMarkerDetail = (api: Api, request: DetailRequest) =>
  answerWith(MapActions.markerDetailFailure, function* () {
    const wrongData = 'Wrong data received after map detail api call';
    const { entity, nid: asked } = request;
    const campus = yield* chosenCampus();
    const { data } = yield* call(api.getMapMarkerDetail, entity, { nid: asked }, campus);
    const [record] = readList<MarkerDetail>(data, wrongData);
    if (!record) throw new Error(wrongData);
    // An event is asked for at one of its places; what a notice leads to needn't be where the notice is.
    const [first, other] = entity === 'event' ? [request, record] : [record, request];
    const detail: MarkerDetail = {
      ...record,
      entity,
      longitude: parseCoordinate(first.longitude || other.longitude),
      latitude: parseCoordinate(first.latitude || other.latitude),
      ...(entity === 'event' && parseEventPlace(record, request)),
    };
    if (LAYER_ENTITIES.includes(entity)) return MapActions.markerDetailSuccess(detail);

    const { notices, menus } = yield* all({
      notices: fetchNotices(api, detail, campus),
      menus: fetchMenus(api, detail),
    });
    return MapActions.markerDetailSuccess({ ...detail, notices, ...(menus.length > 0 && { menus }) });
  });

export const getWifiInfo = (api: Api) =>
  answerWith(MapActions.wifiFailure, function* () {
    const { data } = yield* call(api.getWifiInfo, yield* chosenCampus());
    return MapActions.wifiSuccess(data[0]?.body);
  });
