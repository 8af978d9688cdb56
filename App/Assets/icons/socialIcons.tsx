/*
 * Gives the marks of social networks as icon components on one grid of 24 by 24. Those in a single
 * colour are path data handed to `lineIcon` or `solidIcon`, which take size and colour from the
 * props at render. The last two draw their own `Svg` with fixed colours, so a theme can change
 * their size and style but not their paint.
 */
import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '../../core/theme/icon';
import { lineIcon, solidIcon } from './drawings';

const BIRD =
  'M22 4s-.7 2.1-2 3.4c1.6 10-9.4 17.3-18 11.6 2.2.1 4.4-.6 6-2C3 15.5.5 9.6 3 5c2.2 2.6 5.6 4.1 9 4-.9-4.2 4-6.6 7-3.8 1.1 0 3-1.2 3-1.2z';

export const twitter = lineIcon(BIRD);
export const backgroundTweet = solidIcon(BIRD);
export const facebook = lineIcon('M18 2h-3a5 5 0 0 0-5 5v3H7v4h3v8h4v-8h3l1-4h-4V7a1 1 0 0 1 1-1h3z');
/**
 * The last path is a line of only 0.01: its round ends make it a dot as wide as the stroke.
 */
export const instagram = lineIcon(
  'M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5z',
  'M12 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8z',
  'M17.5 6.5h.01',
);
/**
 * The circle is two half arcs, from 4,2 to 4,6 and back, because a single arc that ends where it
 * starts draws nothing.
 */
export const linkedin = lineIcon(
  'M16 8a6 6 0 0 1 6 6v7h-4v-7a2 2 0 0 0-4 0v7h-4v-7a6 6 0 0 1 6-6z',
  'M2 9h4v12H2z',
  'M4 2a2 2 0 1 0 0 4 2 2 0 0 0 0-4z',
);
/**
 * The triangle must stay a string of its own: its leading `m` counts as absolute only at the start
 * of a path.
 */
export const youtube = lineIcon(
  'M4.5 5.2Q12 4.2 19.5 5.2a2.4 2.4 0 0 1 2 1.9q.8 4.9 0 9.8a2.4 2.4 0 0 1-2 1.9q-7.5 1-15 0a2.4 2.4 0 0 1-2-1.9q-.8-4.9 0-9.8a2.4 2.4 0 0 1 2-1.9z',
  'm10 15 5-3-5-3z',
);
export const tiktok = lineIcon(
  'M13 3h3.5a4.5 4.5 0 0 0 4.5 4.5V11a8 8 0 0 1-4.5-1.5V15a6 6 0 1 1-7-5.9v3.7a2.4 2.4 0 1 0 3.5 2.2z',
);
export const vimeo = lineIcon(
  'M2 8.2 5.6 5c1.7-1.4 3.2-.9 3.7 1.3l1.4 6.3c.4 1.8 1.2 1.8 2.2.2 1.1-1.7 1.6-3 .8-3.9-.6-.6-1.4-.5-2.2 0C12.2 5.7 14.6 4 17.6 4c3.2 0 4.7 2.2 4 5.2-1 4.2-5 8.7-8.8 10.8-2.5 1.3-4.3.2-5.1-2.5L5.7 10.4c-.4-1.5-1-1.5-2.3-.5z',
);
export const flickr = lineIcon('M7 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8z', 'M17 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8z');

/** Shown in its own colours, whatever it is given. */
export function whatsapp({ width = 24, height = 24, style }: IconProps) {
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 24 24" style={style}>
      <Path d="M12 1.5a10.5 10.5 0 0 0-9.1 15.7L1.5 22.5l5.5-1.4A10.5 10.5 0 1 0 12 1.5z" fill="#25d366" />
      <Path
        d="M8.8 6.8c-.3-.6-.5-.6-.8-.6-.7 0-2 .8-2 2.9 0 2.9 4.2 8.3 8.7 8.3 2 0 3.1-1.3 3.1-2.6 0-.4-.1-.5-.4-.7l-2.3-1.1c-.4-.2-.6-.1-.8.2l-.9 1.1c-.2.2-.4.3-.7.1-1.6-.7-2.9-1.9-3.7-3.4-.2-.3-.1-.5.1-.7l.7-.9c.2-.2.2-.4.1-.7z"
        fill="#ffffff"
      />
    </Svg>
  );
}

/** The name that the map's provider asks to show over its map, in its own colours. */
export function google({ width = 58, height = 29, style }: IconProps) {
  const letters: [string, string][] = [
    ['M14.6 9.7A6.2 6.2 0 1 0 16 14H10.2', '#4285f4'],
    ['M23 11.2a4 4 0 1 0 0 8 4 4 0 0 0 0-8z', '#ea4335'],
    ['M32.6 11.2a4 4 0 1 0 0 8 4 4 0 0 0 0-8z', '#fbbc05'],
    ['M42.2 11.2a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM46.2 11.2V20a4 4 0 0 1-7.4 2', '#4285f4'],
    ['M49.9 6.5V19.2', '#34a853'],
    ['M53.3 16.2l6.6-2.7A3.7 3.7 0 1 0 60 17.6', '#ea4335'],
  ];
  // All white strokes come before the coloured ones, so that no halo covers a neighbouring letter.
  // Widths of 4.5 and 2.2 leave a white rim of 1.15 on each side.
  return (
    <Svg aria-hidden width={width} height={height} viewBox="2 0 60 30" style={style}>
      {['#ffffff', undefined].map((halo) =>
        letters.map(([letter, color]) => (
          <Path
            key={letter + halo}
            d={letter}
            fill="none"
            stroke={halo ?? color}
            strokeWidth={halo ? 4.5 : 2.2}
            strokeLinejoin="round"
          />
        )),
      )}
    </Svg>
  );
}
