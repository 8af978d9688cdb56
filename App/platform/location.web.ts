import type { Position, PositionOptions } from './location';

export const currentPosition = ({ timeout, maximumAge }: PositionOptions): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, reject, { enableHighAccuracy: false, timeout, maximumAge });
  });

const SEARCH_TIME = 5000;

/** A browser asks with the first request for a position, which may take longer than the answer. */
export const requestLocation = (): Promise<boolean> =>
  new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      { maximumAge: Number.POSITIVE_INFINITY, timeout: SEARCH_TIME },
    );
  });

export const switchOnLocation = async (): Promise<void> => undefined;

const KNOWN_AGE = 60_000;

/** Reports the position each time it changes, until it is stopped; a known one is reported at once. */
export function followPosition(onMove: (position: Position) => void): () => void {
  const watch = navigator.geolocation.watchPosition(onMove, () => undefined, { maximumAge: KNOWN_AGE });
  return () => navigator.geolocation.clearWatch(watch);
}
