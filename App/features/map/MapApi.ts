import type { RestaurantMenu } from '../../core/routes';
import type { CmsEvent } from '../shared/event/CmsEvent';
import { getContent } from '../shared/getContent';

type Campus = string | null;
type Id = string | number;

/** What is a notice about a place: it has none of its own, and is shown only when it is asked for. */
export const LAYER_ENTITIES: readonly string[] = ['accessibility', 'transportnotice', 'technologicalsupport'];

/** A place on the map. What it is stands in `entity`: the key of a category or of a layer. */
export interface MapMarker {
  nid?: Id | null;
  entity?: string | null;
  title?: string | null;
  latitude?: string | number | null;
  longitude?: string | number | null;
  public_service_category?: Id | null;
  /** The icon of that category, which the app looks up. */
  publicServiceIcon?: string | null;
  /** How many metres a Wi-Fi zone reaches. */
  radio?: string | number | null;
  /** The places of an event; each has a marker of its own, which also has the start there. */
  location?: CmsEvent['location'];
  start_date?: string | null;
}

/** A notice about a place is a place itself. */
interface MapNotice extends MapMarker {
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
  /** A group is undefined while it is on its way, and so are the menus. */
  notices?: (MapNoticeGroup | undefined)[];
  menus?: RestaurantMenu[] | null;
}

export interface PublicServiceCategory {
  tid?: Id | null;
  icon?: string | null;
}

declare module '../shared/additions/additionsSlice' {
  interface Additions {
    /** What is said about a place, of one kind. */
    notices: MapNoticeGroup;
    /** The kinds of public services, by campus. */
    publicServices: PublicServiceCategory[];
  }
}

interface DetailIds {
  nid?: Id | null;
  locationId?: Id | null;
  transportId?: Id | null;
  installationId?: Id | null;
}

const isGiven = (part: Id | null | undefined): part is Id => !!part;
const encode = (part: Id) => encodeURIComponent(part);

export const MapApi = {
  getMapMarkers: (tags: readonly string[], search: string | undefined, campus_id: Campus) =>
    getContent<MapMarker>(`map/${tags.map(encode).join(',')}`, { ...(search && { search }), campus_id }),

  /** One place, or without its id the list of those that belong to another one. */
  getMapMarkerDetail: (
    entity: string,
    { nid, locationId, transportId, installationId }: DetailIds,
    campus_id: Campus,
  ) =>
    getContent<MarkerDetail>([entity, nid].filter(isGiven).map(encode).join('/'), {
      campus_id,
      ...(locationId && { location_id: locationId }),
      ...(transportId && { transport_id: transportId }),
      ...(installationId && { installation_id: installationId }),
    }),

  getWifiInfo: (campus_id: Campus) => getContent<{ body?: string | null }>('wifi/info', { campus_id }),

  getPublicServiceCategories: (campus_id: Campus) =>
    getContent<PublicServiceCategory>('publicservicecategory', { campus_id }),

  getRestaurantMenu: (nid: Id, page: number) => getContent<RestaurantMenu>(`restaurant/menu/${encode(nid)}`, { page }),
};
