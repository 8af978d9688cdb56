import { Fragment, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import MapView, { Circle, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useAfterPaint } from '../hooks/useAfterPaint';
import { useFocus } from '../hooks/useFocus';
import { type CampusMapProps, FLIGHT_TIME, type MapPin } from './CampusMapProps';

/** Its credit has to stay in sight. */
export const isGoogleMap = true;

const FOOT = { x: 0.5, y: 1 };

function Pin({
  latitude,
  longitude,
  title,
  drawing,
  isInFront,
  onPress,
}: Omit<MapPin, 'key'> & { isInFront?: boolean }) {
  // The phone makes a picture of the drawing, again and again until it is told that nothing changes.
  const isDrawn = useAfterPaint();
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={FOOT}
      tracksViewChanges={!isDrawn}
      zIndex={isInFront ? 1 : 0}
      accessibilityLabel={title}
      onPress={onPress}
    >
      {drawing}
    </Marker>
  );
}

export function CampusMap({ ref, pins, frontPin, circles, showsUser, onUserMove, onPress }: CampusMapProps) {
  const { isDark } = useTheme();
  const map = useRef<MapView>(null);
  /** Shows what was asked for or moved to last. */
  const view = useRef<(animated: boolean) => void>(undefined);

  useImperativeHandle(ref, () => {
    const move = (show: (animated: boolean) => void) => {
      // The map begins with the whole world, and would fly all the way from there.
      show(view.current !== undefined);
      view.current = show;
    };
    return {
      fitTo: (points, edgePadding) =>
        move((animated) => map.current?.fitToCoordinates([...points], { edgePadding, animated })),
      flyTo: (center, zoom) =>
        move((animated) => {
          if (animated) map.current?.animateCamera({ center, zoom }, { duration: FLIGHT_TIME });
          else map.current?.setCamera({ center, zoom });
        }),
    };
  }, []);

  // Android's map takes on dark mode only as it is made, and never shows pins if one left it before it was ready.
  const [returns, setReturns] = useState(0);
  useFocus((isOpening) => {
    if (!isOpening && Platform.OS === 'android') setReturns((count) => count + 1);
  });

  const front = pins.find(({ key }) => key === frontPin);
  return (
    <MapView
      key={returns}
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={StyleSheet.absoluteFill}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      showsUserLocation={showsUser}
      showsMyLocationButton={false}
      showsCompass={false}
      showsTraffic={false}
      showsScale={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onUserLocationChange={({ nativeEvent: { coordinate } }) => coordinate && onUserMove(coordinate)}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress();
      }}
      // Android's map ignores every move before.
      onMapReady={() => view.current?.(false)}
      onRegionChangeComplete={(region, { isGesture }) => {
        if (isGesture) view.current = () => map.current?.animateToRegion(region, 0);
      }}
    >
      {/*
        What changes its place among the others is taken off the map and put back, and an iPhone may not draw it again. So
        a changed set is mounted anew as a whole, and the pin in front is one more, over its own.
      */}
      <Fragment key={[isDark, ...[...pins, ...circles].map(({ key }) => key)].join()}>
        {pins.map(({ key, ...pin }) => (
          <Pin key={key} {...pin} />
        ))}
        {circles.map(({ key, radius, color, ...center }) => (
          // An iPhone draws an outline even without a width.
          <Circle
            key={key}
            center={center}
            radius={radius}
            fillColor={color}
            strokeWidth={0}
            strokeColor="transparent"
          />
        ))}
        {front && <Pin {...front} key={`front ${front.key}`} isInFront />}
      </Fragment>
    </MapView>
  );
}
