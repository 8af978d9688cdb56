import { Platform } from 'react-native';
import { limitTime } from './timers';

export interface Position {
  coords: { latitude: number; longitude: number };
}

/** How long to wait for the position, and how old a known one may be, both in milliseconds. */
export interface PositionOptions {
  timeout: number;
  maximumAge: number;
}

export async function currentPosition({ timeout, maximumAge }: PositionOptions): Promise<Position> {
  const location = await import('expo-location');
  await location.requestForegroundPermissionsAsync();
  const known = await location.getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known;
  const search = location.getCurrentPositionAsync({ accuracy: location.Accuracy.Balanced });
  return limitTime(search, timeout, 'Location request timed out');
}

/** Asks whether the app may know where the person is. */
export async function requestLocation(): Promise<boolean> {
  const { requestForegroundPermissionsAsync } = await import('expo-location');
  return (await requestForegroundPermissionsAsync()).granted;
}

/** Asks to switch the phone's location services on, where they are off; it fails when the person doesn't want to. */
export async function switchOnLocation(): Promise<void> {
  if (Platform.OS === 'android') await (await import('expo-location')).enableNetworkProviderAsync();
}
