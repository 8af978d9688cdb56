import type { MapItem } from '../additions/places';
import type { PublishedListState } from '../lists/publishedListState';

/** An entry of a published directory: somebody to turn to, or a place with its own address and hours. */
export interface CmsContact {
  nid: string | number;
  title?: string | null;
  subtitle?: string | null;
  image?: string | null;
  schedule?: string | null;
  additional_information?: string | null;
  email?: string | null;
  phone?: string | null;
  link?: string | null;
  /** Anything but 0 makes it stand out. */
  main?: string | number | null;
  /** What kind of place it is itself. */
  entity?: string | null;
  /** The published place that it belongs to. */
  entity_relation?: string | null;
  location_id?: string | number | null;
  latitude?: string | number | null;
  longitude?: string | number | null;
}

/** What a slice knows of a published directory. */
export type CmsListSlice<List extends string> = PublishedListState<List, CmsContact>;

/** What the map opens for a contact. */
export const parseMapData = ({ entity_relation: entity, location_id: id }: CmsContact): MapItem | undefined =>
  entity && id ? { entity, id } : undefined;

/** Whether it can be drawn on the map: what stands nowhere has no coordinates, or zeros. */
export const isOnMap = ({ latitude, longitude }: CmsContact): boolean => !!Number(latitude) && !!Number(longitude);
