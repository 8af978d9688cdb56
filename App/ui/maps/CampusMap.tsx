import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Circle, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useAfterPaint } from '../hooks/useAfterPaint';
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
}: Omit<MapPin, 'key'> & { isInFront: boolean }) {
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
  /** The map begins with the whole world, and would fly all the way from there. */
  const isPlaced = useRef(false);

  useImperativeHandle(
    ref,
    () => ({
      fitTo(points, edgePadding) {
        map.current?.fitToCoordinates([...points], { edgePadding, animated: isPlaced.current });
        isPlaced.current = true;
      },
      flyTo(center, zoom) {
        if (isPlaced.current) map.current?.animateCamera({ center, zoom }, { duration: FLIGHT_TIME });
        else map.current?.setCamera({ center, zoom });
        isPlaced.current = true;
      },
    }),
    [],
  );

  return (
    <MapView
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
    >
      {pins.map(({ key, ...pin }) => (
        <Pin key={`${key} ${isDark}`} {...pin} isInFront={key === frontPin} />
      ))}
      {circles.map(({ key, radius, color, ...center }) => (
        <Circle key={key} center={center} radius={radius} fillColor={color} strokeWidth={0} />
      ))}
    </MapView>
  );
}
