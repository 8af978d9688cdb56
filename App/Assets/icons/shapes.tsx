import { Circle, Path, Svg } from 'react-native-svg';
import type { IconProps } from '../../core/theme/icon';
import { lineIcon, stretchedShape } from './drawings';

/** The accent under titles: a dash and a dot. */
export function brandLine({ width = 36, height = 4, stroke = 'currentColor', strokeWidth = 3, style }: IconProps) {
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 36 4" style={style}>
      <Path d="M2 2h21M31 2h.01" stroke={stroke} strokeWidth={strokeWidth} strokeLinecap="round" />
    </Svg>
  );
}

/** Head and shoulders under a mortarboard. */
export const student = lineIcon(
  'M12 2 4 5.5l8 3.5 8-3.5z',
  'M8 7.3V10a4 4 0 0 0 8 0V7.3',
  'M20 5.5V10',
  'M20 22v-1a4 4 0 0 0-4-4H8a4 4 0 0 0-4 4v1',
);
export const fileRefresh = lineIcon(
  'M4 11V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2h-2',
  'M14 2v5a1 1 0 0 0 1 1h5',
  'M3 17a4.5 4.5 0 0 1 7.8-2l1.2 1.3',
  'M12 13.5v2.8H9.2',
  'M12 18.7a4.5 4.5 0 0 1-7.8 2L3 19.4',
  'M3 22.2v-2.8h2.8',
);

/** The lower edge of the menu's coloured block. */
export const universityMenuCurve = stretchedShape('M0 0H360C270 26 90 26 0 0Z', 360, 20);
/** Lies over the foot of a coloured band, so that the band ends in a curve. */
export const reverseCurve = stretchedShape('M0 0C90 42 270 42 360 0V33H0Z', 360, 33);
/** The coloured ground of the onboarding's first and last screen. */
export const welcomeShape = stretchedShape(
  'M0 0H360V236C318 216 282 222 240 250C184 288 146 318 92 312C50 307 24 288 0 268Z',
  360,
  313,
);

/** Large pale forms on the coloured band of the university card. */
export function background({ width = 360, height = 640, style }: IconProps) {
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      viewBox="0 0 360 640"
      preserveAspectRatio="xMidYMin slice"
      style={style}
    >
      <Path
        d="M262-118 400 20a28 28 0 0 1 0 40L262 198a28 28 0 0 1-40 0L84 60a28 28 0 0 1 0-40L222-118a28 28 0 0 1 40 0z"
        fill="#ffffff"
        opacity={0.06}
      />
      <Path
        d="M52 92 190 230a28 28 0 0 1 0 40L52 408a28 28 0 0 1-40 0L-126 270a28 28 0 0 1 0-40L12 92a28 28 0 0 1 40 0z"
        fill="#ffffff"
        opacity={0.05}
      />
      <Circle cx={318} cy={214} r={22} fill="none" stroke="#ffffff" strokeWidth={6} opacity={0.1} />
      <Path
        d="M24 40q7-9 14 0t14 0 14 0 14 0M24 54q7-9 14 0t14 0 14 0 14 0"
        stroke="#ffffff"
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
        opacity={0.12}
      />
    </Svg>
  );
}
