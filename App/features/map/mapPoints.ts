import type { Theme } from '../../core/theme/Theme';
import type { MapInsets, MapPoint } from '../../ui/maps/CampusMapProps';
import type { MapMarker } from './MapApi';

/** Where a place is, if it is anywhere: a coordinate that the service leaves out is 0. */
export function pointOf({ latitude, longitude }: Pick<MapMarker, 'latitude' | 'longitude'>): MapPoint | undefined {
  const point = { latitude: Number(latitude), longitude: Number(longitude) };
  return point.latitude && point.longitude ? point : undefined;
}

const SIDE_SHARE = 0.05;
/** Header and footer leave at least the rest to the places, also on a phone held sideways. */
const MAX_TOP_SHARE = 0.5;
const MAX_BOTTOM_SHARE = 0.25;

/** The room at the sides of the map that the places it shows stay clear of. */
export function getZoomMultiple(
  topInset: number,
  bottomInset: number,
  { dimensions }: Theme,
  { width, height }: { width: number; height: number },
): MapInsets {
  const side = width * SIDE_SHARE;
  return {
    top: Math.min(height * MAX_TOP_SHARE, dimensions.marker_regular + topInset),
    bottom: Math.min(height * MAX_BOTTOM_SHARE, dimensions.bottom_tabs_padding + bottomInset),
    left: side,
    right: side,
  };
}
