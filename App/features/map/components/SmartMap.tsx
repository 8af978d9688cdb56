/*
 * Feeds CampusMap with pins and circles made from the store's markers, moves its camera and
 * follows the person's position. The camera moves for two reasons: an effect reacts to a new
 * target or a change in the room for it, and the owner can call the handle to centre on the
 * person. Both go through centerMap, which chooses between flying to one point and fitting
 * several. Location permission is asked for on focus, and its answer is written to the store.
 */
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { requestLocation, switchOnLocation } from '../../../platform/location';
import { useFocus } from '../../../ui/hooks/useFocus';
import { useLatest } from '../../../ui/hooks/useLatest';
import { CampusMap } from '../../../ui/maps/CampusMap';
import type { CampusMapHandle, MapPoint } from '../../../ui/maps/CampusMapProps';
import { useAddition } from '../../shared/additions/useAddition';
import { drawMarkers, placeKey } from '../drawMarkers';
import type { MapMarker } from '../MapApi';
import { getZoomMultiple, pointOf } from '../mapPoints';
import MapActions from '../mapSlice';
import { campusKey, parsePublicService } from '../placeAdditions';

const PLACE_ZOOM = 15;
/** Near enough to tell the pins of one point apart. */
const PINS_ZOOM = 19;

export interface SmartMapHandle {
  centerMapInCurrentLocation: () => void;
}

interface SmartMapProps {
  ref?: Ref<SmartMapHandle>;
  /** What the camera shows. It moves when this changes, or the room for it. */
  target: readonly MapMarker[];
  /** How much of the map a sheet takes away from below. */
  coveredHeight: number;
  /** The heights of what lies over the map; nothing until they are known. */
  topInset?: number;
  bottomInset?: number;
  onMarkerPress: (marker: MapMarker) => void;
  onPress: () => void;
}

/** The map with its places, the person's position and the camera. */
export function SmartMap({ ref, target, coveredHeight, topInset, bottomInset, onMarkerPress, onPress }: SmartMapProps) {
  const dispatch = useAppDispatch();
  const { theme } = useTheme();
  const { markers, layerMarkers, campus } = useSlice('map', 'markers', 'layerMarkers', 'campus');
  // These carry the icons for public services; until they are there, an empty list is used and the
  // map is drawn without waiting.
  const publicServices = useAddition('publicServices', campusKey(campus));
  const map = useRef<CampusMapHandle>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [isLocationAvailable, setIsLocationAvailable] = useState(false);
  // A ref, since every movement would otherwise render the map again.
  const userLocation = useRef<MapPoint>(undefined);

  useFocus(() => {
    const checkLocationPermissions = async () => {
      const isAllowed = await requestLocation();
      dispatch(MapActions.setLocationEnabled(isAllowed));
      // The refusal is already in the store by now, so other components can react to it.
      if (!isAllowed) return;
      // Set before location is switched on, so a failure of that step doesn't hide the person's
      // position.
      setIsLocationAvailable(true);
      await switchOnLocation();
    };
    // Whoever refuses goes on with the map.
    checkLocationPermissions().catch(() => undefined);
    // Forgets the position on leaving, so centring does nothing until the map reports a new one.
    return () => {
      userLocation.current = undefined;
      setIsLocationAvailable(false);
    };
  });

  // Places without a point are skipped, and with no point at all the camera stays where it is.
  const centerMap = (places: readonly MapMarker[]) => {
    const points = places.flatMap((place) => pointOf(place) ?? []);
    const [first] = points;
    if (!first) return;
    const isOnePoint = points.every(
      ({ latitude, longitude }) => latitude === first.latitude && longitude === first.longitude,
    );
    // Two different places at one point give two keys and so the nearer zoom, 19 instead of 15.
    // The person's own position is a single key.
    const isOnePin = new Set(places.map(placeKey)).size === 1;
    if (isOnePoint) map.current?.flyTo(first, isOnePin ? PLACE_ZOOM : PINS_ZOOM);
    else map.current?.fitTo(points, getZoomMultiple(topInset ?? 0, bottomInset ?? 0, theme, size));
  };
  const isLaidOut = size.width > 0 && topInset !== undefined && bottomInset !== undefined;
  // A keyboard takes height away too, but then nobody wants the map to move.
  const room = coveredHeight ? size.height : 0;
  // The target is compared by identity, so a new array moves the camera even with the same places
  // in it. A change of the insets alone doesn't, once both are known.
  useEffect(() => {
    if (isLaidOut) centerMap(target);
  }, [isLaidOut, target, size.width, room]);

  // Without a dependency list the handle is renewed on each render, so centerMap works with the
  // current size and insets.
  useImperativeHandle(ref, () => ({
    centerMapInCurrentLocation() {
      if (userLocation.current) centerMap([userLocation.current]);
    },
  }));

  // Read at the time of the press, so a new callback doesn't force all pins to be drawn again.
  const press = useLatest(onMarkerPress);
  // Layer markers come last: drawMarkers keeps the first of two equal places, so the regular
  // marker wins.
  const drawings = useMemo(
    () =>
      drawMarkers(
        [...markers, ...layerMarkers].map((marker) => parsePublicService(marker, publicServices ?? [])),
        theme,
        (marker) => press.current(marker),
      ),
    [markers, layerMarkers, publicServices, theme],
  );
  // Only beside a sheet is the first target brought to the front.
  const [place] = coveredHeight ? target : [];
  // The map ends where the sheet begins, so the measured height, and with it the camera's centre,
  // belongs to the visible part.
  return (
    <View
      style={[StyleSheet.absoluteFill, { bottom: coveredHeight }]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      onTouchStart={() => Keyboard.dismiss()}
    >
      <CampusMap
        ref={map}
        {...drawings}
        frontPin={place && placeKey(place)}
        showsUser={isLocationAvailable}
        onUserMove={(point) => {
          userLocation.current = point;
        }}
        onPress={onPress}
      />
    </View>
  );
}
