/*
 * Answers the map's requests: each exported generator but the coordinate helper calls the service
 * and returns the success action that the slice stores, with a failure action handed to answerWith
 * beside it. Places, layers, one place's detail and the Wi-Fi text each have their own path. Icons
 * of public services, notices and menus go through findLater or findMenus under a key, apart from
 * the main answer, and the screen reads them back by the same key. Coordinates are brought to one
 * form on the way, with 0 for a missing one.
 */
import { call, put, select } from 'typed-redux-saga';
import { errorMessage } from '../../core/api/failure';
import { infoLog } from '../../core/logs';
import type { StoreState } from '../../core/store/StoreState';
import { findLater } from '../shared/additions/findLater';
import { answerWith, chosenCampus, firstOfEachNid, readList } from '../shared/answerWith';
import { findMenus } from '../shared/directory/menus';
import type { CmsEventDate } from '../shared/event/CmsEvent';
import { readRecords } from '../shared/event/eventDates';
import { LAYER_ENTITIES, type MapApi, type MapMarker, type MarkerDetail, type PublicServiceCategory } from './MapApi';
import MapActions, { isForAll } from './mapSlice';
import { campusKey, NOTICE_IDS, noticesKey, noticeTypesOf } from './placeAdditions';

type Api = typeof MapApi;

/** The service leaves out a coordinate in many ways, which all become 0. */
export function parseCoordinate(value: string | number | false | null | undefined | never[]): string | number {
  // An empty array is truthy, so it needs its own check. The string '0' passes unchanged, and
  // pointOf still takes it for missing, as Number('0') is 0.
  return !value || Array.isArray(value) ? 0 : value;
}

const parsePoint = ({ longitude, latitude }: CmsEventDate) => ({
  longitude: parseCoordinate(longitude),
  latitude: parseCoordinate(latitude),
});

/** One marker for each time and place of an event, after all others. */
function parseEvents(markers: readonly MapMarker[]): MapMarker[] {
  // An event with three records in `location` becomes three markers with the same nid, each with
  // its own point and start. One without readable records gives no marker at all.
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
const findPublicServices = (api: Api, campus: string | null) =>
  findLater('publicServices', [campusKey(campus)], function* () {
    try {
      const wrongData = 'Wrong data received after public service categories api call';
      const { data } = yield* call(api.getPublicServiceCategories, campus);
      const categories = readList<PublicServiceCategory>(data, wrongData);
      // An empty list counts as wrong data, since no place could get its icon from it.
      if (!categories.length) throw new Error(wrongData);
      return () => categories;
    } catch (error) {
      // This sets only `failure` and leaves `loadingMarkers` alone, as the places have an answer
      // of their own. The error is thrown again so that findLater doesn't take the search for
      // finished with a result.
      yield* put(MapActions.publicServicesFailure(errorMessage(error)));
      throw error;
    }
  });

export const getMarkers = (api: Api, { tags, search, ready }: ReturnType<typeof MapActions.markersRequest>) =>
  answerWith(MapActions.markersFailure, function* () {
    // Places handed over need no call. They are not marked as all places, so `allMarkers` keeps
    // what it had.
    if (ready) return MapActions.markersSuccess(ready);
    const campus = yield* chosenCampus();
    const offered = yield* select((state: StoreState) => state.config.mapData?.tags ?? []);
    // No tags means every offered kind except the layers, which getLayerMarkers asks for
    // separately.
    const keys = tags.length ? tags : offered.filter((tag) => !LAYER_ENTITIES.includes(tag));
    const { data } = yield* call(api.getMapMarkers, keys, search, campus);
    const markers = readList<MapMarker>(data, 'Wrong data received after markers api call');
    infoLog('Marcadores OK');
    if (markers.some(({ entity }) => entity === 'publicservice')) yield* findPublicServices(api, campus);
    // With tags ['library'] the second argument is false and `allMarkers` stays; only without tags
    // and search does the answer replace it.
    return MapActions.markersSuccess(parseEvents(markers), isForAll(tags, search));
  });

export const getLayerMarkers = (api: Api, { layers }: ReturnType<typeof MapActions.layerMarkersRequest>) =>
  answerWith(MapActions.layerMarkersFailure, function* () {
    // Here an empty list means nothing, not everything as in getMarkers. The empty answer also
    // ends `loadingLayerMarkers`.
    if (!layers.length) return MapActions.layerMarkersSuccess([]);
    const campus = yield* chosenCampus();
    const { data } = yield* call(api.getMapMarkers, layers, undefined, campus);
    return MapActions.layerMarkersSuccess(
      readList<MapMarker>(data, 'Wrong data received after layer markers api call'),
    );
  });

const WRONG_DETAIL = 'Wrong data received after map detail api call';

type DetailRequest = ReturnType<typeof MapActions.markerDetailRequest>;

/** When and where the event takes place at the chosen point, and its other times. */
function parseEventPlace(event: MarkerDetail, { latitude, startDate }: DetailRequest): Partial<MarkerDetail> {
  // With neither latitude nor start, no place is chosen: start, end and address become undefined,
  // and every record stays in `location`. Both latitudes pass through Number, so '40.5' matches
  // 40.5, and a missing one matches as 0.
  const places = readRecords(event.location) ?? [];
  // A place without a point is found by its start alone.
  const place =
    latitude || startDate
      ? places.find(
          (one) =>
            Number(parseCoordinate(one.latitude)) === Number(latitude || 0) &&
            (!startDate || one.start_date === startDate),
        )
      : undefined;
  return {
    start_date: place?.start_date,
    end_date: place?.end_date,
    address: place?.address,
    location: places.filter((other) => other !== place).map((other) => ({ ...other, ...parsePoint(other) })),
  };
}

/**
 * The key must equal the one useCompletePlace builds, such as 'accessibility library 7', or the
 * notices are never found. So `place` must already carry its final entity and nid.
 */
const findNotices = (api: Api, place: MarkerDetail, type: keyof typeof NOTICE_IDS, campus: string | null) =>
  findLater('notices', [noticesKey(place, type)], function* () {
    const { data } = yield* call(api.getMapMarkerDetail, type, { [NOTICE_IDS[type]]: place.nid }, campus);
    const records = readList<MarkerDetail>(data, WRONG_DETAIL);
    // A notice about two lines comes once for each.
    const notices = type === 'transportnotice' ? records : firstOfEachNid(records);
    const items = notices.map((notice) => ({ ...notice, entity: type }));
    // null says that there are none, and useCompletePlace drops such a group.
    return () => (items.length > 0 ? { type, items, moreOne: records.length > 1 } : null);
  });

export const getMarkerDetail = (api: Api, request: DetailRequest) =>
  answerWith(MapActions.markerDetailFailure, function* () {
    const { entity, nid: asked } = request;
    const campus = yield* chosenCampus();
    const { data } = yield* call(api.getMapMarkerDetail, entity, { nid: asked }, campus);
    const [record] = readList<MarkerDetail>(data, WRONG_DETAIL);
    if (!record) throw new Error(WRONG_DETAIL);
    // An event is asked for at one of its places; what a notice leads to needn't be where the notice is.
    const [first, other] = entity === 'event' ? [request, record] : [record, request];
    // The order matters: `entity` and the coordinates override those of the record, and for an
    // event its chosen time overrides them in turn. A library whose record lacks a longitude takes
    // the one from the request.
    const detail: MarkerDetail = {
      ...record,
      entity,
      longitude: parseCoordinate(first.longitude || other.longitude),
      latitude: parseCoordinate(first.latitude || other.latitude),
      ...(entity === 'event' && parseEventPlace(record, request)),
    };
    for (const type of noticeTypesOf(detail)) yield* findNotices(api, detail, type, campus);
    if (entity === 'restaurant' && detail.nid) yield* findMenus(api.getRestaurantMenu, detail.nid);
    return MapActions.markerDetailSuccess(detail);
  });

export const getWifiInfo = (api: Api) =>
  answerWith(MapActions.wifiFailure, function* () {
    const { data } = yield* call(api.getWifiInfo, yield* chosenCampus());
    // Without a record the body is undefined, which the slice stores as null.
    return MapActions.wifiSuccess(data[0]?.body);
  });
