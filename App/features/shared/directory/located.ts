import type { CmsContact } from './CmsContact';

const toNumber = (coordinate: CmsContact['latitude']) => Number.parseFloat(String(coordinate ?? ''));

/** Places of one kind, as the map takes them: the directory of a kind doesn't name it. */
export const located =
  (entity: string) =>
  <Place extends CmsContact>(places: Place[]) =>
    places.map((place) => ({
      ...place,
      entity,
      latitude: toNumber(place.latitude),
      longitude: toNumber(place.longitude),
    }));
