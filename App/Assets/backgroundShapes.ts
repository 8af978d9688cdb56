type Point = readonly [x: number, y: number];
/** Path commands and the points between them; kept apart so that an outline can be moved and scaled. */
type Outline = readonly (string | Point)[];

export interface ShapeRow {
  opacity: number;
  outlines: Outline[];
  /** Drawn as a line instead of a filled form. */
  stroked?: boolean;
}

/** How far the handles of a curve lie along a quarter of a circle of radius 1. */
const ARC = 0.5523;

function ellipse([x, y]: Point, width: number, height: number, backwards = false): Outline {
  const [right, down] = [backwards ? -width / 2 : width / 2, height / 2];
  const at = (across: number, along: number): Point => [x + across * right, y + along * down];
  return [
    ...['M', at(0, -1), 'C', at(ARC, -1), at(1, -ARC), at(1, 0), at(1, ARC), at(ARC, 1), at(0, 1)],
    ...[at(-ARC, 1), at(-1, ARC), at(-1, 0), at(-1, -ARC), at(-ARC, -1), at(0, -1), 'Z'],
  ];
}

/** The hole runs the other way round, which leaves it empty. */
const ring = (centre: Point, [width, height]: Point, hole: Point): Outline => [
  ...ellipse(centre, width, height),
  ...ellipse(centre, hole[0], hole[1], true),
];

const polygon = (...corners: Point[]): Outline => ['M', ...corners.slice(0, 1), 'L', ...corners.slice(1), 'Z'];

const square = (left: number, right: number, top: number, bottom: number) =>
  polygon([left, top], [right, top], [right, bottom], [left, bottom]);

/** A square on its tip; its corners are arcs, the lowest of its own radius. */
function diamond([x, y]: Point, side: number, radius: number, lowest = radius): Outline {
  const reach = side / Math.SQRT2;
  const tips: Point[] = [
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ];
  const corners = tips.flatMap(([across, along], index): Outline => {
    const length = (index === 2 ? lowest : radius) / Math.SQRT2;
    const tip: Point = [x + across * reach, y + along * reach];
    // Both edges leave the tip towards the centre, one to each side.
    const before = (part: number): Point => [
      tip[0] - (across - along) * length * part,
      tip[1] - (along + across) * length * part,
    ];
    const after = (part: number): Point => [
      tip[0] - (across + along) * length * part,
      tip[1] - (along - across) * length * part,
    ];
    return [index ? 'L' : 'M', before(1), 'C', before(1 - ARC), after(1 - ARC), after(1)];
  });
  return [...corners, 'Z'];
}

const steps = (count: number) => Array.from({ length: count }, (_, index) => index);

const dotGrid = ([left, top]: Point, [across, down]: Point, columns: number, rows: number, size: number) =>
  steps(columns * rows).map((index) =>
    ellipse([left + (index % columns) * across, top + Math.floor(index / columns) * down], size, size),
  );

const dotCircle = ([x, y]: Point, radius: number, size: number) =>
  steps(28).map((index) => {
    const angle = (index / 14) * Math.PI;
    return ellipse([x + radius * Math.sin(angle), y - radius * Math.cos(angle)], size, size);
  });

const WAVE = 22.6;
const THICKNESS = 3.4;
const RISE = 6.5;

/** A line of five waves with round ends, drawn as the form that it covers. */
function wavyLine(left: number, top: number, endsAtTop: boolean): Outline {
  const half = THICKNESS / 2;
  const swing = endsAtTop ? RISE / 2 : -RISE / 2;
  const turn = (2 * Math.PI) / WAVE;
  const edge = (x: number, side: number): Point => {
    const slope = swing * turn * Math.sin(x * turn);
    const away = (side * half) / Math.hypot(1, slope);
    return [left + half + x + slope * away, top + half + RISE / 2 - swing * Math.cos(x * turn) - away];
  };
  const run = (from: number, direction: number): Point[] =>
    steps(20).flatMap((step) => {
      const [start, end] = [step, step + 1].map((at) => from + (direction * at * WAVE) / 4) as [number, number];
      // The handles follow the edge's own direction at both ends of the piece.
      const handle = (x: number, sign: number): Point => {
        const [here, next] = [edge(x, direction), edge(x + 0.001, direction)];
        const reach = (sign * direction * WAVE) / 12 / 0.001;
        return [here[0] + (next[0] - here[0]) * reach, here[1] + (next[1] - here[1]) * reach];
      };
      return [handle(start, 1), handle(end, -1), edge(end, direction)];
    });
  const cap = ([x, y]: Point, out: number): Point[] => [
    [x + out * half * ARC, y],
    [x + out * half, y + out * half * (1 - ARC)],
    [x + out * half, y + out * half],
    [x + out * half, y + out * half * (1 + ARC)],
    [x + out * half * ARC, y + out * THICKNESS],
    [x, y + out * THICKNESS],
  ];
  const length = 5 * WAVE;
  return [
    'M',
    edge(0, 1),
    'C',
    ...run(0, 1),
    ...cap(edge(length, 1), 1),
    ...run(length, -1),
    ...cap(edge(0, -1), -1),
    'Z',
  ];
}

const wavyLines = (left: number, tops: number[], endsAtTop = true) => tops.map((top) => wavyLine(left, top, endsAtTop));

const moved = (outline: Outline, across: number, down: number): Outline =>
  outline.map((part) => (typeof part === 'string' ? part : [part[0] + across, part[1] + down]));

export const movedRow = (row: ShapeRow, across: number, down: number): ShapeRow => ({
  ...row,
  outlines: row.outlines.map((outline) => moved(outline, across, down)),
});

const SMALL_RING: [Point, Point] = [
  [29.2, 28.6],
  [22.1, 21.6],
];

/** The shapes of the pattern behind the screens, on a canvas of 480 by 1676, from back to front. */
export function backgroundRows(): ShapeRow[] {
  const diamonds = [diamond([424.2, -218], 537.1, 78.1), diamond([328.9, -174.6], 537.1, 79.6, 85.6)] as const;
  const triangle = polygon([293, 472.6], [308.4, 525.3], [347, 483.3]);
  const triangles: ShapeRow = { opacity: 0.04, stroked: true, outlines: [triangle, moved(triangle, -20.7, 6.5)] };
  return [
    { opacity: 0.02, outlines: [diamonds[0]] },
    { opacity: 0.02, outlines: [diamonds[1]] },
    { opacity: 0.02, outlines: [moved(diamonds[0], -598.6, 901.2)] },
    { opacity: 0.02, outlines: [moved(diamonds[1], -489.3, 999.4)] },
    { opacity: 0.03, outlines: [ellipse([93.9, 846.8], 27.2, 26.4)] },
    { opacity: 0.03, outlines: [ring([76.2, 847.3], [37.8, 36.8], [29.9, 29.1])] },
    { opacity: 0.03, outlines: [square(240.04, 324.24, -41.7738, 40.3262)] },
    { opacity: 0.03, outlines: dotGrid([220.3, 7.4], [13.28, 12.93], 7, 5, 4.6) },
    { opacity: 0.03, outlines: [ring([128.5, 60.2], [20.5, 20], [15.5, 15.2])] },
    { opacity: 0.04, outlines: dotCircle([326.5, 329.8], 29.7, 2.6) },
    { opacity: 0.04, outlines: wavyLines(69.9, [694.9, 709.4, 724], false) },
    { opacity: 0.04, outlines: dotCircle([54.6, 552.9], 36.1, 3.1) },
    { opacity: 0.04, outlines: [ring([110.1, 301.5], ...SMALL_RING)] },
    { opacity: 0.03, outlines: wavyLines(168.8, [118.9, 133.4, 148]) },
    { opacity: 0.04, outlines: [ring([14.8, 495.3], [35.5, 34.8], [27, 26.2])] },
    { opacity: 0.04, outlines: [ring([233.9, 561.6], ...SMALL_RING)] },
    triangles,
    { opacity: 0.03, outlines: [square(119.986, 190.086, 960.699, 1029)] },
    { opacity: 0.03, outlines: dotGrid([103.6, 980], [11.07, 10.77], 7, 7, 3.8) },
    { opacity: 0.06, outlines: wavyLines(149.6, [1154.5, 1169.1, 1183.6]) },
    { ...movedRow(triangles, 3.4, 1043), opacity: 0.06 },
    { opacity: 0.06, outlines: dotCircle([97.1, 1397.7], 37.7, 3.2) },
    { opacity: 0.06, outlines: [ring([54.4, 1351.9], ...SMALL_RING)] },
    { opacity: 0.02, outlines: [diamond([571.4, 1262.5], 622.5, 78.1)] },
  ];
}

/** Where the colour goes in a text that `painter` paints. */
const COLOR = '{color}';

const rounded = (value: number) => String(Math.round(value * 100) / 100);

/** The elements of a row, each outline scaled by the two factors. */
export function rowPaths({ opacity, outlines, stroked }: ShapeRow, [across, down]: Point = [1, 1]): string[] {
  const paint = stroked ? `stroke="${COLOR}" stroke-width="3.4016" stroke-miterlimit="10"` : `fill="${COLOR}"`;
  return outlines.map((outline) => {
    const d = outline.map((part) =>
      typeof part === 'string' ? part : `${rounded(part[0] * across)} ${rounded(part[1] * down)}`,
    );
    return `<path opacity="${opacity}" d="${d.join(' ')}" ${paint}/>`;
  });
}

/** A function that gives the drawing in a colour. It lays the shapes out once and keeps the texts it has given. */
export function painter(draw: () => string): (color?: string) => string {
  let pieces: string[] | undefined;
  const painted = new Map<string, string>();
  return (color = '') => {
    const known = painted.get(color);
    if (known !== undefined) return known;
    pieces ??= draw().split(COLOR);
    const text = pieces.join(color);
    painted.set(color, text);
    return text;
  };
}
