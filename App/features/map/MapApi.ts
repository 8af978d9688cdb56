import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { RestaurantMenu } from '../../core/routes';
import type { CmsEvent } from '../shared/event/CmsEvent';

type Campus = string | null;
type Id = string | number;

/** A place on the map. What it is stands in `entity`: the key of a category or of a layer. */
export interface MapMarker {
  nid?: Id | null;
  entity?: string | null;
  title?: string | null;
  latitude?: string | number | null;
  longitude?: string | number | null;
  public_service_category?: Id | null;
  /** The icon of that category. */
  publicServiceIcon?: string | null;
  /** How many metres a Wi-Fi zone reaches. */
  radio?: string | number | null;
  /** The places of an event; each has a marker of its own, which also has the start there. */
  location?: CmsEvent['location'];
  start_date?: string | null;
}

/** A notice about a place is a place itself. */
export interface MapNotice extends MapMarker {
  description?: string | null;
}

export interface MapNoticeGroup {
  type: string;
  items: MapNotice[];
  /** More than one notice was received. */
  moreOne: boolean;
}

/** All that is published about one place. */
export interface MarkerDetail extends MapNotice, Partial<Omit<CmsEvent, keyof MapNotice>> {
  field_description?: string | null;
  schedule?: string | null;
  space?: Id | null;
  collective?: string | null;
  room_type?: string | null;
  entity_relation?: string | null;
  relation_id?: Id | null;
  transport_id?: Id | null;
  address?: string | null;
  id?: Id;
  notices?: MapNoticeGroup[];
  menus?: RestaurantMenu[] | null;
}

export interface PublicServiceCategory {
  tid?: Id | null;
  icon?: string | null;
}

interface DetailIds {
  nid?: Id | null;
  locationId?: Id | null;
  transportId?: Id | null;
  installationId?: Id | null;
}

const encode = (part: Id) => encodeURIComponent(part);

export const MapApi = {
  getMapMarkers: (tags: readonly string[], search: string | undefined, campus_id: Campus) =>
    API.get<MapMarker[]>(`/cms/map/${tags.map(encode).join(',')}`, {
      queryParams: { ...(search && { search }), campus_id, langcode: getCurrentLanguage() },
    }),

  /** One place, or without its id the list of those that belong to another one. */
  getMapMarkerDetail: (
    entity: string,
    { nid, locationId, transportId, installationId }: DetailIds,
    campus_id: Campus,
  ) =>
    API.get<MarkerDetail[]>(`/cms/${encode(entity)}${nid ? `/${encode(nid)}` : ''}`, {
      queryParams: {
        campus_id,
        langcode: getCurrentLanguage(),
        ...(locationId && { location_id: locationId }),
        ...(transportId && { transport_id: transportId }),
        ...(installationId && { installation_id: installationId }),
      },
    }),

  getWifiInfo: (campus_id: Campus) =>
    API.get<{ body?: string | null }[]>('/cms/wifi/info', {
      queryParams: { campus_id, langcode: getCurrentLanguage() },
    }),

  getPublicServiceCategories: (campus_id: Campus) =>
    API.get<PublicServiceCategory[]>('/cms/publicservicecategory', {
      queryParams: { campus_id, langcode: getCurrentLanguage() },
    }),

  getRestaurantMenu: (nid: Id, page: number) =>
    API.get<RestaurantMenu[]>(`/cms/restaurant/menu/${encode(nid)}`, {
      queryParams: { page, langcode: getCurrentLanguage() },
    }),
};
