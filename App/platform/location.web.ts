import type { Position, PositionOptions } from './location';

export const currentPosition = ({ timeout, maximumAge }: PositionOptions): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, reject, { enableHighAccuracy: false, timeout, maximumAge });
  });
