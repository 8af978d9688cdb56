/*
 * Builds the map's markers by laying a small icon over a drawn pin. One function makes a component
 * from each sign, and the table at the end calls it once per kind of place. Pin and sign are
 * separate SVGs, so the sign is placed by numbers that follow from the pin's outline.
 */
import BedDouble from 'lucide-react-native/icons/bed-double';
import BuildingComplex from 'lucide-react-native/icons/building-complex';
import Bus from 'lucide-react-native/icons/bus';
import Cpu from 'lucide-react-native/icons/cpu';
import ExclamationMark from 'lucide-react-native/icons/exclamation-mark';
import Flame from 'lucide-react-native/icons/flame';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Library from 'lucide-react-native/icons/library';
import PersonWheelchairMobility from 'lucide-react-native/icons/person-wheelchair-mobility';
import Shield from 'lucide-react-native/icons/shield';
import Ticket from 'lucide-react-native/icons/ticket';
import Utensils from 'lucide-react-native/icons/utensils';
import Volleyball from 'lucide-react-native/icons/volleyball';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { IconComponent, IconProps } from '../core/theme/icon';
import { lineIcon } from './icons/drawings';

/**
 * The tip is at (16, 31) and the head is a half circle of radius 11 around (16, 13), in a box of
 * 32 by 32. A change of the head's centre must be carried over to the 0.406 below, which is 13 /
 * 32.
 */
const PIN = 'M16 31C12.5 26.5 5 20.5 5 13a11 11 0 0 1 22 0c0 7.5-7.5 13.5-11 18z';

/** A pin in the given fill colour with the white sign of what stands there. */
function marker(Sign: IconComponent): IconComponent {
  return ({
    width = 32,
    height = width,
    fill = 'currentColor',
    stroke = '#ffffff',
    strokeWidth = 1,
    style,
  }: IconProps) => {
    // At width 32 the sign is 13.44 wide, its left edge is at 9.28 and its top at about 6.27,
    // which puts its middle at (16, 13), the centre of the head.
    const size = width * 0.42;
    return (
      <View style={[{ width, height }, style]}>
        <Svg aria-hidden width={width} height={height} viewBox="0 0 32 32">
          <Path d={PIN} fill={fill} stroke={stroke} strokeWidth={strokeWidth} strokeLinejoin="round" />
        </Svg>
        <View style={{ position: 'absolute', left: (width - size) / 2, top: height * 0.406 - size / 2 }}>
          <Sign width={size} height={size} stroke={stroke} strokeWidth={2.5} />
        </View>
      </View>
    );
  };
}

/**
 * Made once when the module loads: calling marker during a render would give React a new component
 * type each time and mount the marker again.
 */
export const mapMarkers = {
  accessibilityMarker: marker(PersonWheelchairMobility),
  accommodationMarker: marker(BedDouble),
  eventMarker: marker(Ticket),
  firefightersMarker: marker(Flame),
  healthMarker: marker(HeartPulse),
  installationMarker: marker(BuildingComplex),
  libraryMarker: marker(Library),
  parkingMarker: marker(lineIcon('M8 21V3h5.5a5.5 5.5 0 0 1 0 11H8')),
  restaurantMarker: marker(Utensils),
  securityMarker: marker(Shield),
  sportsMarker: marker(Volleyball),
  technologicalMarker: marker(Cpu),
  transportMarker: marker(Bus),
  transportNoticeMarker: marker(ExclamationMark),
};
