/*
 * Draws the campus map in a browser with Leaflet. `CampusMap` makes the library's map once its
 * frame is on the page and puts it in its state; only then do the pins, the circles and the
 * person's dot render, each of which adds a layer in an effect and removes it in the cleanup.
 * React still draws the content of the pins, through portals into elements that Leaflet places.
 * The camera calls of the handle and the map's own events share `flightPlan`, which holds a view
 * back while a zoom runs.
 */
import {
  circle,
  circleMarker,
  divIcon,
  type FitBoundsOptions,
  Map as Leaflet,
  type Marker,
  marker,
  tileLayer,
} from 'leaflet';
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { getCurrentLanguage, t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { BuildConfig } from '../../platform/BuildConfig';
import { followPosition } from '../../platform/location.web';
import { record } from '../../platform/recorder.web';
import { useLatest } from '../hooks/useLatest';
import { type CampusMapProps, FLIGHT_TIME, type MapCircle, type MapPin, type MapPoint } from './CampusMapProps';

export const isGoogleMap = false;

const MAX_ZOOM = 19;
/**
 * Leaflet stacks markers by their vertical position in pixels plus this offset, so it has to be
 * larger than such a position and the rise on hover together.
 */
const IN_FRONT = 10_000;

/** What the library needs of its own styles, which a browser would load at the start of the app. */
const STYLES = `
.leaflet-container { overflow: hidden; touch-action: none; }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0;
}
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none; }
.leaflet-tile { visibility: hidden; max-width: none; min-width: 257px; min-height: 257px; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-overlay-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tile-container, .leaflet-pane > svg path { pointer-events: none; }
.leaflet-interactive { cursor: pointer; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
`;

interface OnMap<Item> {
  map: Leaflet;
  item: Item;
  isInFront?: boolean;
}

function Pin({ map, item: { latitude, longitude, title, drawing, size, onPress }, isInFront }: OnMap<MapPin>) {
  const drawn = useRef<Marker>(null);
  // Made once and kept: React draws into this element while Leaflet's icon holds it, so a marker
  // that is built anew takes the same drawing along.
  const [place] = useState(() => document.createElement('div'));
  const press = useLatest(onPress);
  // Neither `drawing` nor `onPress` rebuilds the marker: the portal updates the one, and `press`
  // holds the latest of the other.
  useEffect(() => {
    // With a size of 40 the anchor is [20, 40], the middle of the lower side.
    const icon = divIcon({ html: place, className: '', iconSize: [size, size], iconAnchor: [size / 2, size] });
    const pin = marker([latitude, longitude], { icon, riseOnHover: true }).on('click', () => press.current());
    // It gets its element with the map's first view.
    pin.on('add', () => {
      const element = pin.getElement();
      if (title) element?.setAttribute('aria-label', title);
      element?.addEventListener('keydown', (event) => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        event.preventDefault();
        press.current();
      });
    });
    pin.addTo(map);
    drawn.current = pin;
    return () => {
      pin.remove();
    };
  }, [map, latitude, longitude, title, size]);
  useEffect(() => {
    drawn.current?.setZIndexOffset(isInFront ? IN_FRONT : 0);
  }, [isInFront]);
  return createPortal(drawing, place);
}

function Zone({ map, item: { latitude, longitude, radius, color } }: OnMap<MapCircle>) {
  useEffect(() => {
    // The colour is expected as # and six digits, with two more for the opacity if it isn't full.
    // '#1a73e880' gives the fill '#1a73e8' and 128 / 255, about 0.5; without the last two digits
    // 'ff' stands in and gives 1.
    const look = { fillColor: color.slice(0, 7), fillOpacity: Number.parseInt(color.slice(7) || 'ff', 16) / 255 };
    const zone = circle([latitude, longitude], { ...look, radius, stroke: false, interactive: false }).addTo(map);
    return () => {
      zone.remove();
    };
  }, [map, latitude, longitude, radius, color]);
  return null;
}

function User({ map, onMove }: { map: Leaflet; onMove: (point: MapPoint) => void }) {
  const latest = useLatest(onMove);
  useEffect(() => {
    const look = { radius: 8, color: '#ffffff', weight: 3, fillColor: '#1a73e8', fillOpacity: 1, interactive: false };
    const dot = circleMarker([0, 0], look);
    const stop = followPosition(({ coords: { latitude, longitude } }) => {
      // The dot joins the map with the first position, so it doesn't show at [0, 0] before. Adding
      // it again at later positions changes nothing.
      dot.setLatLng([latitude, longitude]).addTo(map);
      latest.current({ latitude, longitude });
    });
    return () => {
      stop();
      dot.remove();
    };
  }, [map]);
  return null;
}

const flight = (): FitBoundsOptions => {
  const animate = !matchMedia('(prefers-reduced-motion: reduce)').matches;
  // Leaflet counts in seconds, so 500 becomes 0.5. The browser's setting is read for each flight,
  // so a change of it counts from the next one on.
  return { animate, duration: FLIGHT_TIME / 1000 };
};

export function CampusMap({ ref, pins, frontPin, circles, showsUser, onUserMove, onPress }: CampusMapProps) {
  const { isDark, theme } = useTheme();
  const frame = useRef<HTMLElement>(null);
  const [map, setMap] = useState<Leaflet>();
  const press = useLatest(onPress);
  /** The library ignores a view that is asked for while it zooms to another one. */
  const flightPlan = useRef<{ isZooming: boolean; next?: () => void }>({ isZooming: false });

  useLayoutEffect(() => {
    if (!frame.current) return undefined;
    const created = new Leaflet(frame.current, {
      zoomControl: false,
      attributionControl: false,
      maxZoom: MAX_ZOOM,
      // Places fill the screen, whatever its size.
      zoomSnap: 0.25,
    });
    created.on('click', () => press.current());
    created.on('zoomstart', () => {
      flightPlan.current.isZooming = true;
    });
    created.on('moveend', () => {
      const { lat, lng } = created.getCenter();
      record('moveCamera', { latitude: lat, longitude: lng, zoom: created.getZoom() });
      const { next } = flightPlan.current;
      // The plan is emptied before `next` runs, because `next` may start a zoom of its own, whose
      // mark would otherwise be wiped out.
      flightPlan.current = { isZooming: false };
      next?.();
    });
    // Leaflet remembers the size of its frame, so it has to be told of a change. `pan: false`
    // keeps it from shifting the map to hold the old centre.
    const observer = new ResizeObserver(() => created.invalidateSize({ pan: false }));
    observer.observe(frame.current);
    setMap(created);
    return () => {
      observer.disconnect();
      // The library ends its zoom on a map that is gone, and breaks off.
      if (flightPlan.current.isZooming) flightPlan.current.next = () => created.remove();
      else created.remove();
    };
  }, []);

  const language = getCurrentLanguage();
  useEffect(() => {
    if (!map || !BuildConfig.MAP_TILES) return undefined;
    const tiles = tileLayer(BuildConfig.MAP_TILES, {
      maxZoom: MAX_ZOOM,
      ...{ theme: isDark ? 'dark' : 'light', language },
    }).addTo(map);
    return () => {
      tiles.remove();
    };
  }, [map, isDark, language]);

  // Built anew when the map arrives; until then its calls do nothing.
  useImperativeHandle(ref, () => {
    const fly = (view: () => void) => {
      // Only the last view asked for during a zoom is kept: of two, the first is not shown.
      if (flightPlan.current.isZooming) flightPlan.current.next = view;
      else view();
    };
    return {
      fitTo: (points, { top, right, bottom, left }) =>
        fly(() => {
          // The frame may have changed its size in this very drawing.
          map?.invalidateSize({ pan: false });
          // The points must not be empty, as Leaflet throws for bounds without any. The zoom it
          // finds is rounded down to a quarter step, such as 15.6 to 15.5, so that all points stay
          // in sight.
          map?.fitBounds(
            points.map(({ latitude, longitude }) => [latitude, longitude]),
            { paddingTopLeft: [left, top], paddingBottomRight: [right, bottom], ...flight() },
          );
        }),
      flyTo: ({ latitude, longitude }, zoom) =>
        fly(() => {
          map?.invalidateSize({ pan: false });
          // The first view is a jump, since Leaflet animates only from a view that it already
          // shows.
          map?.setView([latitude, longitude], zoom, flight());
        }),
    };
  }, [map]);

  return (
    <>
      <style href="campusMap" precedence="default">
        {STYLES}
      </style>
      <section
        ref={frame}
        aria-label={t('map_buttons_small')}
        data-testid="campusMap"
        style={{ position: 'absolute', inset: 0, isolation: 'isolate', background: theme.colors.general_background }}
      />
      {map && pins.map((pin) => <Pin key={pin.key} map={map} item={pin} isInFront={pin.key === frontPin} />)}
      {map && circles.map((zone) => <Zone key={zone.key} map={map} item={zone} />)}
      {map && showsUser && <User map={map} onMove={onUserMove} />}
    </>
  );
}
