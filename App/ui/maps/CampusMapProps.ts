import type { ReactElement, Ref } from 'react';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapPin extends MapPoint {
  key: string;
  /** What a screen reader calls it. */
  title?: string;
  /** Stands with the middle of its lower side on the point. */
  drawing: ReactElement;
  size: number;
  onPress: () => void;
}

export interface MapCircle extends MapPoint {
  key: string;
  /** In metres. */
  radius: number;
  color: string;
}

export interface MapInsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface CampusMapHandle {
  /** Shows all points, as near as they allow, with this much room at the sides. */
  fitTo: (points: readonly MapPoint[], insets: MapInsets) => void;
  flyTo: (point: MapPoint, zoom: number) => void;
}

/** The map of the phone and that of the browser. It fills its parent. */
export interface CampusMapProps {
  ref?: Ref<CampusMapHandle>;
  pins: readonly MapPin[];
  /** The key of the pin that lies over the others. */
  frontPin?: string;
  circles: readonly MapCircle[];
  showsUser: boolean;
  /** The person's position, each time that it changes while it is shown. */
  onUserMove: (point: MapPoint) => void;
  /** The bare map was pressed. */
  onPress: () => void;
}

/** How long the camera flies, in milliseconds. */
export const FLIGHT_TIME = 500;
