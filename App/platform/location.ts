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
