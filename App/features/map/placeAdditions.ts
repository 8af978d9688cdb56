import { sameValue } from '../../core/sameValue';
import { useAddition } from '../shared/additions/useAddition';
import { LAYER_ENTITIES, type MapMarker, type MarkerDetail, type PublicServiceCategory } from './MapApi';

/** The kinds of notices, and how each is asked for a place. */
export const NOTICE_IDS = {
  accessibility: 'locationId',
  transportnotice: 'transportId',
  technologicalsupport: 'installationId',
} as const;

type NoticeType = keyof typeof NOTICE_IDS;

/** What may be said about a place; a notice has none of its own. */
export function noticeTypesOf({ entity }: MarkerDetail): NoticeType[] {
  if (!entity || LAYER_ENTITIES.includes(entity)) return [];
  if (entity === 'transport') return ['accessibility', 'transportnotice'];
  return entity === 'installation' ? ['accessibility', 'technologicalsupport'] : ['accessibility'];
}

export const noticesKey = ({ entity, nid }: MarkerDetail, type?: NoticeType): string | null =>
  type ? `${type} ${entity} ${nid}` : null;

/** The place with its notices and menus. */
export function useCompletePlace<Place extends MarkerDetail | null | undefined>(place: Place) {
  const shown: MarkerDetail = place ?? {};
  const [first, second] = noticeTypesOf(shown);
  const groups = [useAddition('notices', noticesKey(shown, first)), useAddition('notices', noticesKey(shown, second))];
  const menus = useAddition('menus', shown.nid);
  return place && { ...place, notices: groups.filter((group) => group !== null), menus };
}

/** A university may have no campuses. */
export const campusKey = (campus: string | null): string => campus ?? 'all';

export function parsePublicService(marker: MapMarker, categories: readonly PublicServiceCategory[]): MapMarker {
  if (marker.entity !== 'publicservice') return marker;
  const category = categories.find(({ tid }) => sameValue(tid, marker.public_service_category));
  return { ...marker, publicServiceIcon: category?.icon };
}
