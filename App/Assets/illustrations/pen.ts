import type { Tones } from './tones';

export type Point = readonly [x: number, y: number];

/** What all illustrations share: lines of one width with round ends, on a soft pale ground. */
export const sheet = (tones: Tones, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240" fill="none"><path d="M122 18C176 14 222 52 225 108C228 166 186 214 126 220C68 225 18 186 14 128C10 66 60 22 122 18Z" fill="${tones.pale}"/><g stroke="${tones.line}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${parts.join('')}</g></svg>`;

/** A form with its outline; without a fill, only lines. */
export const form = (d: string, fill = 'none') => `<path d="${d}" fill="${fill}"/>`;

/** A form without an outline. */
export const tint = (d: string, fill: string) => `<path d="${d}" fill="${fill}" stroke="none"/>`;

export const disc = ([x, y]: Point, radius: number, fill = 'none') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const box = ([x, y]: Point, width: number, height: number, radius: number, fill = 'none') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/** The same lines at another place, and larger or smaller. */
export const at = ([x, y]: Point, drawing: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

/** What lies below a height of the soft ground, up to its edge. */
export const WATER = 'M222 140C211 183 174 215 126 220C72 225 25 191 15.5 140Z';
export const LAND = 'M208 172C191 198 161 216.5 126 220C84 223.6 47 204.5 27.5 172Z';

/** A phone that shows what is drawn on its screen of 84 by 148. */
export const phone = (tones: Tones, place: Point, screen: string, scale = 1) =>
  at(place, `${box([0, 0], 84, 148, 13, tones.paper)}${form('M36 8h12')}${screen}`, scale);

/** Lines of writing, as long as given. */
export const writing = (color: string, [x, y]: Point, ...lengths: number[]) =>
  `<path d="${lengths.map((length, line) => `M${x} ${y + line * 9}h${length}`).join('')}" stroke="${color}" stroke-width="4"/>`;

export const HEART = 'M0 9C-7 4-11 0-11-5a5.5 5.5 0 0 1 11-2.5a5.5 5.5 0 0 1 11 2.5C11 0 7 4 0 9z';
export const STAR = 'M0-11l3.3 6.9l7.6 1l-5.5 5.3l1.4 7.5L0 6.1l-6.8 3.6l1.4-7.5l-5.5-5.3l7.6-1z';

/** The ground, open at its ends. */
export const ground = (y: number, from = 26, to = 214) =>
  form(`M${from} ${y}h5M${from + 13} ${y}H${to - 13}M${to - 5} ${y}h5`);

/** Small sparks around whatever there is to be glad about. */
export const sparks = (...places: Point[]) => form(places.map(([x, y]) => `M${x} ${y - 4}v8M${x - 4} ${y}h8`).join(''));

export const dots = (fill: string, ...places: Point[]) =>
  places.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.5" fill="${fill}" stroke="none"/>`).join('');

export const cloud = (place: Point, fill: string, scale = 1) =>
  at(place, form('M-20 8a8 8 0 0 1 1-16a12 12 0 0 1 22-3a9.5 9.5 0 0 1 14 9a5.5 5.5 0 0 1 0 10z', fill), scale);

/** A round tree that stands on the given place. */
export const tree = (place: Point, fill: string, scale = 1) =>
  at(
    place,
    `${form('M0 0v-22')}${form('M0-18c-13 0-17-9-16-18c1-12 8-22 16-22s15 10 16 22c1 9-3 18-16 18z', fill)}${form('M0 0v-36M0-24l7-7M0-30l-6-6')}`,
    scale,
  );

/** A pot plant that stands on the given place. */
export const plant = (tones: Tones, place: Point, scale = 1) =>
  at(
    place,
    `${form('M0-14c-2-12-10-17-16-16c0 9 6 16 16 16z', tones.middle)}${form('M0-14c0-16 6-25 14-27c3 12-3 22-14 27z', tones.middle)}${form('M0-14c-3-14-2-24-5-32c-8 9-6 23 5 32z', tones.deep)}${form('M-9-14H9L7 0H-7z', tones.paper)}`,
    scale,
  );

type Hair = 'short' | 'long' | 'bun' | 'curls';

const HAIR: Record<Hair, string> = {
  short: 'M-9.5 0c-2-8 2-12.5 8-12.5c3-2.5 10 0 10.5 6.5c-5 2-10 1-13-1c-1 3-3 5-5.5 7z',
  long: 'M-8 13c-5-4-4-12-3-17c1.5-7 7-9.5 11.5-9.5c6 0 10 4 10 9.5c-5 1-10-.5-13-3c0 5 1 8-.5 12c-1 3-2.5 6-5 8z',
  bun: 'M-9.5 1c-1-5-.5-9 3-11.5c-3-6 5-9 7.5-4.5c5 0 9 4 9 9c-5 1-10 0-13-2c-1 4-3 7-6.5 9z',
  curls: 'M-10 3c-4-2-3-6-1-7c-2-4 2-8 5-7c2-4 8-4 10-1c4 0 7 4 5 8c-4 1-7 0-9-2c-2 2-5 2-6 1c0 3-1 6-4 8z',
};

export interface Person {
  /** Where the hips are; everything else is measured from there. */
  hips: Point;
  shirt: string;
  trousers: string;
  hair?: Hair;
  /** How far the shoulders lie before the hips. */
  lean?: number;
  /** Elbow and hand of the arm behind the body and of the one before it. */
  arms?: readonly [readonly [Point, Point], readonly [Point, Point]];
  /** Knee and foot of each leg; none for somebody who sits behind something. */
  legs?: readonly (readonly [Point, Point])[];
  scale?: number;
}

const STANDING: NonNullable<Person['legs']> = [
  [
    [-5, 20],
    [-6, 40],
  ],
  [
    [6, 20],
    [6, 40],
  ],
];

/** People are built alike: bent limbs, a round body, a plain friendly face. */
export function person(
  tones: Tones,
  { hips, shirt, trousers, hair = 'short', lean = 0, arms, legs = STANDING, scale = 1 }: Person,
) {
  const limb = (from: Point, bend: Point, to: Point, width: number, fill: string) => {
    const d = `M${from.join(' ')}Q${bend.join(' ')} ${to.join(' ')}`;
    return `<path d="${d}" stroke-width="${width + 5}"/><path d="${d}" stroke="${fill}" stroke-width="${width}"/>`;
  };
  const arm = ([bend, hand]: readonly [Point, Point], side: number) =>
    `${disc(hand, 4, tones.skin)}${limb([lean + side, -27], bend, hand, 4.5, shirt)}${disc(hand, 3.5, tones.skin)}`;
  const leg = ([bend, foot]: readonly [Point, Point]) =>
    `${limb([0, -1], bend, foot, 6, trousers)}<path d="M${foot[0] - 1} ${foot[1] + 2}h7" stroke-width="7"/>`;
  const [behind, before] = arms ?? [
    [
      [-13, -14],
      [-11, -2],
    ],
    [
      [13, -14],
      [11, -2],
    ],
  ];
  const body = limb([lean, -25], [lean / 2, -12], [0, -3], 15, shirt);
  const head = at(
    [lean * 1.3, -46],
    `${form('M-1 7v7')}${disc([0, 0], 9.5, tones.skin)}${form(HAIR[hair], tones.hair)}<path d="M1.5 1v.01M6.5 1v.01" stroke="${tones.hair}"/><path d="M1.8 4.4q2.2 2.6 4.4 0" stroke="${tones.hair}" stroke-width="1.5"/>`,
  );
  return at(hips, `${arm(behind, -6)}${legs.map(leg).join('')}${body}${head}${arm(before, 6)}`, scale);
}
