import { sameValue } from '../../core/sameValue';
import type { Theme } from '../../core/theme/Theme';
import type { MapCircle, MapPin, MapPoint } from '../../ui/maps/CampusMapProps';
import type { MapMarker } from './MapApi';
import { getMapCategoriesMapping, getPublicServiceMarkersMapping } from './mapMappings';
import { pointOf } from './mapPoints';

const SMALL: readonly unknown[] = ['transportnotice', 'accessibility'];
const ZONE_OPACITY = '40';
/** The inner circle of a Wi-Fi zone, where the signal is strong. */
const INNER_SHARE = 0.6;

interface OnPoint {
  key: string;
  marker: MapMarker;
  point: MapPoint;
}

export function placeKey(marker: MapMarker): string {
  const { latitude, longitude } = pointOf(marker) ?? {};
  return [marker.entity, marker.nid, latitude, longitude].join(' ');
}

/** An event is at several places, and has a pin at each. */
export const isSamePlace = (one: MapMarker, other: MapMarker): boolean =>
  one.entity === 'event'
    ? placeKey(one) === placeKey(other)
    : one.entity === other.entity && sameValue(one.nid, other.nid);

/** What the map can draw, each place once: it may have been added to those that are there. */
function placeMarkers(markers: readonly MapMarker[]): OnPoint[] {
  const placed = new Map<string, OnPoint>();
  for (const marker of markers) {
    const point = pointOf(marker);
    const key = placeKey(marker);
    if (point && !placed.has(key)) placed.set(key, { key, marker, point });
  }
  return [...placed.values()];
}

/** In metres: pins at one place touch when the map is as near as it gets, and still stand at the place. */
const PIN_DISTANCE = 8;
const DEGREE = 111_320;
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

/** Room for one more pin at a point where others stand already, or it would hide them from every finger. */
function besideOthers({ latitude, longitude }: MapPoint, others: number): MapPoint {
  const distance = (PIN_DISTANCE * Math.sqrt(others)) / DEGREE;
  const angle = others * GOLDEN_ANGLE;
  return {
    latitude: latitude + distance * Math.sin(angle),
    longitude: longitude + (distance * Math.cos(angle)) / Math.cos((latitude * Math.PI) / 180),
  };
}

/** Pins at the very same point stand around it. */
function spreadPins(pins: readonly MapPin[]): MapPin[] {
  const counts = new Map<string, number>();
  return pins.map((pin) => {
    const point = `${pin.latitude} ${pin.longitude}`;
    const others = counts.get(point) ?? 0;
    counts.set(point, others + 1);
    return others ? { ...pin, ...besideOthers(pin, others) } : pin;
  });
}

function regularMarker(
  { key, marker, point }: OnPoint,
  theme: Theme,
  onMarkerPress: (marker: MapMarker) => void,
): MapPin[] {
  const { colors, dimensions } = theme;
  const { entity, publicServiceIcon, title } = marker;
  const Drawing =
    entity === 'publicservice'
      ? getPublicServiceMarkersMapping(theme).find(({ iconName }) => iconName === publicServiceIcon)?.markerIcon
      : getMapCategoriesMapping(theme).find(({ tid }) => tid === entity)?.markerIcon;
  if (!Drawing) return [];
  const isSmall = SMALL.includes(entity);
  const size = isSmall ? dimensions.marker_small : dimensions.marker_regular;
  const fill = isSmall ? colors.primary : colors.secondary;
  const drawing = <Drawing width={size} height={size} fill={fill} strokeWidth={dimensions.icons_stroke_width} />;
  return [{ ...point, key, title: title ?? undefined, size, drawing, onPress: () => onMarkerPress(marker) }];
}

/** A zone without a radius isn't drawn. */
function wifiMarker({ key, marker, point }: OnPoint, { colors }: Theme): MapCircle[] {
  const reach = Number.parseFloat(String(marker.radio));
  if (!(reach > 0)) return [];
  const color = `${colors.terciary}${ZONE_OPACITY}`;
  return [reach, reach * INNER_SHARE].map((radius) => ({ ...point, key: `${key} ${radius}`, radius, color }));
}

/** What the map draws of the places. */
export function drawMarkers(
  markers: readonly MapMarker[],
  theme: Theme,
  onMarkerPress: (marker: MapMarker) => void,
): { pins: MapPin[]; circles: MapCircle[] } {
  const placed = placeMarkers(markers);
  return {
    pins: spreadPins(
      placed.flatMap((place) => (place.marker.entity === 'wifi' ? [] : regularMarker(place, theme, onMarkerPress))),
    ),
    circles: placed.flatMap((place) => (place.marker.entity === 'wifi' ? wifiMarker(place, theme) : [])),
  };
}
