/*
 * Draws the map of a town as square SVG tiles and serves them over HTTP. A request gives theme,
 * language, zoom, column and row; the tile's corners are turned into metres, and the shapes whose
 * boxes overlap it are put into one picture. The shapes are drawn once for each theme and kept,
 * while the names are set anew for each tile, because their size and choice depend on the zoom.
 * Spots are [x, y] in metres with y growing downwards, as in SVG. Scattered details take their
 * variation from `chance`, so a redrawn town comes out the same.
 */
import { Hono } from 'hono';
import { PLACES, type Spot, toSpot } from './areas/places';
import { inLanguage, type Language, text } from './content';

// The town of the university, drawn in metres from the plan's corner. All maps of it are parts of this one drawing.

const COLOURS = {
  light: {
    ground: '#f1eee7',
    field: '#e8ecd9',
    block: '#e8e3d8',
    house: '#d9d2c5',
    road: '#ffffff',
    edge: '#d8d1c4',
    rail: '#a9a396',
    campus: '#e1ebd3',
    path: '#f8f3e4',
    green: '#c8dfb6',
    tree: '#aacb97',
    water: '#a6cee2',
    quay: '#d9d4ca',
    pitch: '#b7d6a4',
    track: '#dba98b',
    building: '#c3d2de',
    wall: '#8ba4b7',
    text: '#384650',
    faint: '#6d7a70',
    sea: '#3f7690',
    halo: '#ffffff',
  },
  dark: {
    ground: '#1d2125',
    field: '#1f2722',
    block: '#252a2f',
    house: '#30363c',
    road: '#3a4148',
    edge: '#16191c',
    rail: '#59626a',
    campus: '#223028',
    path: '#3b443c',
    green: '#263b2c',
    tree: '#33503b',
    water: '#16384a',
    quay: '#33383d',
    pitch: '#2d4a34',
    track: '#60483b',
    building: '#4c5f6e',
    wall: '#71889a',
    text: '#dbe3e9',
    faint: '#93a398',
    sea: '#6fa5bf',
    halo: '#1a1e22',
  },
};
/**
 * Both palettes have to offer these keys, since either one may be passed to the drawing functions.
 */
type Colours = (typeof COLOURS)['light'];

/**
 * A closed shape whose last point joins the first: isInside does this by itself and drawTown
 * repeats the first point. isNear treats it as an open line, so the far right side is not
 * measured.
 */
const SEA: Spot[] = [
  [5200, 300],
  [3400, 620],
  [2600, 900],
  [2240, 1230],
  [2060, 1480],
  [1975, 1690],
  [1880, 1850],
  [1650, 1965],
  [1300, 2110],
  [800, 2400],
  [100, 2900],
  [-1500, 4200],
  [-1500, 6500],
  [5200, 6500],
];
/**
 * The last point lies beyond the shore of SEA, which is at about x = 2089 for y = 1440. As the
 * river is painted after the sea, its water opens the quay line at the mouth.
 */
const RIVER: Spot[] = [
  [-3000, 240],
  [-1200, 520],
  [-300, 760],
  [380, 800],
  [720, 930],
  [850, 1190],
  [1080, 1300],
  [1450, 1325],
  [1760, 1400],
  [2110, 1440],
];
const AVENUE: Spot[] = [
  [-3000, 900],
  [-700, 560],
  [160, 600],
  [740, 600],
  [860, 690],
  [1030, 850],
  [1480, 860],
  [1530, 1240],
  [1560, 1450],
  [1640, 1780],
  [1850, 1790],
];
/**
 * Starts at a point of AVENUE so that the two roads meet; NORTH_ROAD does the same at [740, 600].
 * Move such shared points together.
 */
const COAST_ROAD: Spot[] = [
  [1560, 1450],
  [1300, 1700],
  [900, 2050],
  [-200, 2600],
  [-1800, 3400],
];
const NORTH_ROAD: Spot[] = [
  [740, 600],
  [790, 300],
  [830, -100],
  [700, -900],
  [900, -3000],
];
const EAST_ROAD: Spot[] = [
  [830, 40],
  [1500, 90],
  [2100, 330],
  [3000, 380],
  [5200, -200],
];
/**
 * Reuses points of NORTH_ROAD and AVENUE to run along them, and leaves them where it has points of
 * its own, as at [1090, 925].
 */
const TRAM: Spot[] = [
  [830, -100],
  [790, 300],
  [740, 330],
  [752, 590],
  [860, 690],
  [1030, 850],
  [1090, 925],
  [1480, 860],
  [1530, 1240],
  [1560, 1450],
  [1640, 1780],
];

/**
 * `from` is the upper left corner and `to` the lower right one. A path may run past the ground to
 * reach a road, as those ending at y = 600 do where the ground ends at 575; drawTown leaves 40 m
 * of room below for this.
 */
const CAMPUSES: { name: string; from: Spot; to: Spot; paths: [Spot, Spot][] }[] = [
  {
    name: 'Campus Cerro Alto',
    from: [150, 130],
    to: [765, 575],
    paths: [
      [
        [150, 345],
        [765, 345],
      ],
      [
        [475, 320],
        [475, 600],
      ],
      [
        [546, 130],
        [546, 345],
      ],
      [
        [404, 180],
        [404, 345],
      ],
      [
        [690, 345],
        [690, 600],
      ],
      [
        [245, 200],
        [245, 600],
      ],
      [
        [245, 195],
        [640, 195],
      ],
    ],
  },
  {
    name: 'Campus Ribera',
    from: [875, 880],
    to: [1455, 1225],
    paths: [
      [
        [885, 1070],
        [1330, 1070],
      ],
      [
        [1196, 925],
        [1196, 1215],
      ],
      [
        [1078, 900],
        [1078, 1070],
      ],
      [
        [960, 960],
        [960, 1200],
      ],
      [
        [960, 1178],
        [1330, 1178],
      ],
      [
        [1330, 880],
        [1330, 1200],
      ],
    ],
  },
  {
    name: 'Campus Puerto',
    from: [1630, 1515],
    to: [1945, 1760],
    paths: [
      [
        [1640, 1612],
        [1940, 1612],
      ],
      [
        [1742, 1530],
        [1742, 1760],
      ],
      [
        [1840, 1600],
        [1840, 1760],
      ],
    ],
  },
];

/** How large the building of a place is, by its `nid`; lots and sports grounds have a surface of their own. */
const BUILDINGS: Record<string, [width: number, height: number, kind?: 'round' | 'court' | 'lot' | 'pitch' | 'track']> =
  {
    511: [104, 66],
    512: [64, 70],
    521: [66, 52],
    531: [56, 46],
    601: [110, 52],
    602: [66, 96, 'court'],
    603: [84, 64, 'round'],
    604: [92, 48],
    621: [110, 84, 'court'],
    622: [96, 54],
    623: [104, 66, 'court'],
    631: [54, 54, 'round'],
    632: [100, 50],
    711: [44, 30],
    712: [60, 50],
    713: [40, 34],
    721: [60, 40],
    722: [36, 26],
    731: [50, 36],
    811: [96, 56, 'lot'],
    812: [46, 76, 'lot'],
    821: [110, 40, 'lot'],
    411: [84, 56, 'pitch'],
    412: [56, 50],
    421: [96, 72],
    422: [96, 170, 'track'],
    431: [44, 56],
    311: [120, 36],
    321: [40, 96],
    322: [40, 70],
    211: [44, 44],
    212: [20, 16],
    213: [50, 40],
    214: [26, 20],
    221: [46, 38],
  };

/**
 * Each oval is its centre x and y followed by its horizontal and vertical radius.
 */
const WOODS: [...Spot, number, number][] = [
  [-60, 330, 150, 240],
  [-330, 120, 260, 190],
  [300, -120, 330, 170],
  [760, 1420, 260, 130],
  [1230, 1500, 150, 90],
  [2650, 560, 300, 130],
];
const PARKS: [...Spot, number, number][] = [
  [1270, 560, 150, 90],
  [1890, 1130, 110, 130],
  [420, 700, 160, 44],
];

/**
 * Metres from a spot to the segment between two points. For [13, 4] and the segment from [0, 0] to
 * [10, 0], the projection falls at 1.3 and is held to 1, so the result is the distance to the end
 * point, 5.
 */
const distance = ([x, y]: Spot, [ax, ay]: Spot, [bx, by]: Spot) => {
  // Held between 0 and 1 so that the nearest point stays on the segment. The two ends must differ:
  // a segment without length gives 0 / 0, and the resulting NaN never counts as near.
  const along = Math.max(
    0,
    Math.min(1, ((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) ** 2 + (by - ay) ** 2)),
  );
  return Math.hypot(x - ax - along * (bx - ax), y - ay - along * (by - ay));
};
/**
 * The first point has no predecessor and is skipped, so the line is not closed.
 */
const isNear = (spot: Spot, line: readonly Spot[], reach: number) =>
  line.some((end, at) => at > 0 && distance(spot, line[at - 1] ?? end, end) < reach);
/**
 * Counts the edges that a ray from the spot towards greater x crosses: an odd number means inside.
 */
const isInside = ([x, y]: Spot, shape: readonly Spot[]) =>
  shape.reduce((inside, [ax, ay], at) => {
    // For the first point, `at(-1)` gives the last one, which closes the shape.
    const [bx, by] = shape.at(at - 1) ?? [ax, ay];
    // The first condition holds only if the edge's ends lie on different sides of y. It also keeps
    // horizontal edges from reaching the division by `by - ay`, which would be zero.
    return ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax ? !inside : inside;
  }, false);
/**
 * The margin is added to both radii: 60 keeps blocks away from a wood, while -8 draws the limit
 * inwards for trees.
 */
const isOnOval = ([x, y]: Spot, [cx, cy, rx, ry]: [...Spot, number, number], margin: number) =>
  ((x - cx) / (rx + margin)) ** 2 + ((y - cy) / (ry + margin)) ** 2 < 1;

/**
 * Tests the middle of a block only, so the margins have to allow for its half size of 59.5 by 40.5
 * m. A corner that still touches a road is covered later, because roads are painted over blocks.
 */
const isFree = (spot: Spot) =>
  !isInside(spot, SEA) &&
  !isNear(spot, SEA, 110) &&
  !isNear(spot, RIVER, 90) &&
  ![AVENUE, NORTH_ROAD, EAST_ROAD, COAST_ROAD].some((road) => isNear(spot, road, 58)) &&
  ![...WOODS, ...PARKS].some((oval) => isOnOval(spot, oval, 60)) &&
  !CAMPUSES.some(
    ({ from, to }) => spot[0] > from[0] - 70 && spot[0] < to[0] + 70 && spot[1] > from[1] - 50 && spot[1] < to[1] + 50,
  );

/** Always the same chance at the same place. */
const chance = (x: number, y: number) => Math.abs(Math.sin(x * 12.9898 + y * 78.233) * 43758.5453) % 1;

/**
 * A ready piece of the drawing with what is needed to decide whether a tile shows it. The svg must
 * stay within the box, or it would be cut off at a tile that the box does not reach.
 */
interface Shape {
  /** Where it is: left, top, right and bottom. */
  box: [number, number, number, number];
  /**
   * The lowest zoom at which the shape is drawn; 0 means at every zoom.
   */
  minZoom: number;
  svg: string;
}

/**
 * `width` and `height` are the steps of the street grid and include the street, which leaves
 * blocks of 119 by 81 m.
 */
const TOWN = { from: [-500, -40], to: [2250, 1980], width: 132, height: 94, street: 13 } as const;

/** The blocks of the town's streets, with the houses around their yards. */
function drawBlocks({ block, house }: Colours): Shape[] {
  const shapes: Shape[] = [];
  const { from, to, street } = TOWN;
  for (let x = from[0]; x < to[0]; x += TOWN.width) {
    for (let y = from[1]; y < to[1]; y += TOWN.height) {
      const width = TOWN.width - street;
      const height = TOWN.height - street;
      // The town ends in an ellipse around [1000, 850] whose limit varies from 0.85 to 1.05, which
      // makes the edge ragged. The first grid corner, [-500, -40], gives about 1.49 and is left
      // out.
      const isOutside = Math.hypot((x - 1000) / 1250, (y - 850) / 1000) > 0.85 + chance(x, y) * 0.2;
      if (isOutside || !isFree([x + width / 2, y + height / 2])) continue;
      const houses: string[] = [];
      // Row 0 stands along the upper street and row 1 along the lower one.
      for (const row of [0, 1]) {
        for (let at = 4; at < width - 12; ) {
          // Houses are 14 to 32 m wide, and the last is cut to end 4 m before the block does.
          // Since the loop stops at 107 of 119 m, even a cut house keeps more than 8 m.
          const wide = Math.min(14 + chance(x + at, y + row) * 18, width - 4 - at);
          // With at most 29 m on either side and 4 m margins, the 81 m of a block leave a yard of
          // at least 15 m.
          const deep = 20 + chance(y + at, x + row) * 9;
          houses.push(
            `M${(x + at).toFixed(1)} ${(row ? y + height - 4 - deep : y + 4).toFixed(1)}h${wide.toFixed(1)}v${deep.toFixed(1)}h-${wide.toFixed(1)}z`,
          );
          at += wide + (chance(at, y) > 0.6 ? 5 : 1);
        }
      }
      const box: Shape['box'] = [x, y, x + width, y + height];
      shapes.push({
        box,
        minZoom: 0,
        svg: `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="5" fill="${block}"/>`,
      });
      // The houses are a shape of their own, so that lower zooms can show the plain block without
      // them. It has to follow the block, which would otherwise cover it.
      shapes.push({ box, minZoom: 15, svg: `<path d="${houses.join('')}" fill="${house}"/>` });
    }
  }
  return shapes;
}

/**
 * A box that overlaps any tile of the town, for shapes that are not worth sorting by place.
 */
const EVERYWHERE: Shape['box'] = [-1e9, -1e9, 1e9, 1e9];

/** A soft line through the points. */
function curve(points: readonly Spot[]): string {
  const middle = ([ax, ay]: Spot, [bx, by]: Spot) => `${(ax + bx) / 2} ${(ay + by) / 2}`;
  // Each inner point is the control point of a bend that ends halfway to the next one; only the
  // first and last points are touched exactly. [0, 0], [10, 0], [10, 10] becomes "M0 0Q10 0 10
  // 5L10 10". Two points have no inner one and give a straight line.
  const steps = points.slice(1, -1).map((spot, at) => `Q${spot.join(' ')} ${middle(spot, points[at + 2] ?? spot)}`);
  return `M${points[0]?.join(' ')}${steps.join('')}L${points.at(-1)?.join(' ')}`;
}
const line = (points: readonly Spot[], colour: string, width: number, more = '') =>
  `<path d="${curve(points)}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
const oval = ([x, y, rx, ry]: [...Spot, number, number], colour: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${colour}"/>`;

/**
 * Puts at most one tree in each cell of a grid, shifted by up to one step so that the rows don't
 * show. `isTree` judges the shifted spot, not the cell's corner. The crowns, 4 to 8 m in radius,
 * are joined into the data of a single path, each as two half circles.
 */
function trees(
  left: number,
  top: number,
  right: number,
  bottom: number,
  step: number,
  isTree: (spot: Spot) => boolean,
) {
  const crowns: string[] = [];
  for (let x = left; x < right; x += step) {
    for (let y = top; y < bottom; y += step) {
      const spot: Spot = [x + chance(x, y) * step, y + chance(y, x) * step];
      const size = 4 + chance(x + y, y) * 4;
      if (isTree(spot))
        crowns.push(
          `M${(spot[0] - size).toFixed(1)} ${spot[1].toFixed(1)}a${size.toFixed(1)} ${size.toFixed(1)} 0 1 0 ${(2 * size).toFixed(1)} 0a${size.toFixed(1)} ${size.toFixed(1)} 0 1 0 -${(2 * size).toFixed(1)} 0`,
        );
    }
  }
  return crowns.join('');
}

interface Built {
  nid: string;
  title: string;
  centre: Spot;
  size: (typeof BUILDINGS)[string];
}

/**
 * Joins the places with their sizes by `nid`. A place without an entry in BUILDINGS is left out,
 * and so gets neither a building nor a name on the map.
 */
const built = (): Built[] =>
  PLACES.flatMap(({ nid, title, latitude, longitude }) => {
    const size = BUILDINGS[nid];
    return size
      ? { nid, title, size, centre: toSpot({ latitude: Number(latitude), longitude: Number(longitude) }) }
      : [];
  });

/**
 * Works outwards from the centre, as the coordinates of a place mark the middle of its building.
 */
function drawBuilding({ centre: [x, y], size: [width, height, kind] }: Built, colours: Colours): string {
  const left = x - width / 2;
  const top = y - height / 2;
  // `inset` moves all four sides inwards, so a rectangle within another needs twice that much
  // space in both directions.
  const rect = (inset: number, fill: string, more = '') =>
    `<rect x="${left + inset}" y="${top + inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" fill="${fill}" ${more}/>`;
  const walls = `stroke="${colours.wall}" stroke-width="1.6"`;
  if (kind === 'round') {
    return `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${colours.building}" ${walls}/><ellipse cx="${x}" cy="${y}" rx="${width / 3.4}" ry="${height / 3.4}" fill="none" ${walls} opacity=".6"/>`;
  }
  // The yard begins 20 m inside the walls, so a court must measure more than 40 m each way; the
  // narrowest, at 66 m, keeps a yard of 26 m.
  if (kind === 'court')
    return rect(0, colours.building, `rx="2" ${walls}`) + rect(20, colours.green, `rx="2" ${walls}`);
  if (kind === 'lot') {
    // One line every 8 m, at the upper and the lower side. A lot 96 m wide gets 12 - 1 = 11 lines,
    // from 8 to 88 m, and none on its own edge.
    const bays = Array.from(
      { length: Math.floor(width / 8) - 1 },
      (_none, at) => `M${left + 8 + at * 8} ${top + 3}v11M${left + 8 + at * 8} ${top + height - 14}v11`,
    );
    return `${rect(0, colours.quay, 'rx="4"')}<path d="${bays.join('')}" stroke="${colours.road}" stroke-width="1"/>`;
  }
  if (kind === 'pitch') {
    return `${rect(0, colours.track, 'rx="3"')}${rect(8, colours.pitch, `stroke="${colours.road}" stroke-width="1.5"`)}<path d="M${x} ${top + 8}v${height - 16}M${left + 8} ${y}h${width - 16}" stroke="${colours.road}" stroke-width="1.5"/>`;
  }
  if (kind === 'track') {
    // A radius of half the width turns the short ends into half circles. The inner one is smaller
    // by the inset of 16 m, which keeps the lane equally wide around the bends.
    return `${rect(0, colours.track, `rx="${width / 2}"`)}${rect(16, colours.pitch, `rx="${width / 2 - 16}" stroke="${colours.road}" stroke-width="1.5"`)}`;
  }
  // The ridge follows the longer side; a square building gets a vertical one.
  const ridge = width > height ? `M${left + 6} ${y}h${width - 12}` : `M${x} ${top + 6}v${height - 12}`;
  return `${rect(0, colours.building, `rx="2" ${walls}`)}<path d="${ridge}" stroke="${colours.wall}" stroke-width="1.2" opacity=".6"/>`;
}

/**
 * Returns the shapes in painting order: each one covers those before it. Blocks therefore come
 * before water and roads, campus grounds after the roads, and buildings last. A new shape has to
 * be put in at the right place in this order.
 */
function drawTown(colours: Colours): Shape[] {
  const always = (svg: string, minZoom = 0): Shape => ({ box: EVERYWHERE, minZoom, svg });
  // Widths in metres. The edges of all roads, 4 m wider, are laid before any surface, so that no
  // edge crosses a junction.
  const roads: [Spot[], number][] = [
    [COAST_ROAD, 15],
    [NORTH_ROAD, 15],
    [EAST_ROAD, 15],
    [AVENUE, 20],
  ];
  const fields = WOODS.map(([x, y, rx, ry]) => oval([x, y, rx * 1.5, ry * 1.4], colours.field));
  // The margin of -8 matches the largest crown, which roughly keeps the trees within the green.
  const isInWood = (spot: Spot) => WOODS.some((wood) => isOnOval(spot, wood, -8));
  const isInPark = (spot: Spot) => PARKS.some((park) => isOnOval(spot, park, -8) && chance(...spot) > 0.5);
  const buildings = built();
  // The distances leave room for a crown of up to 8 m: 9 m from a wall, and 13 m from the middle
  // of a path that is itself 9 m wide.
  const isOnLawn = (spot: Spot) =>
    chance(...spot) > 0.45 &&
    !buildings.some(
      ({ centre, size }) =>
        Math.abs(spot[0] - centre[0]) < size[0] / 2 + 9 && Math.abs(spot[1] - centre[1]) < size[1] / 2 + 9,
    ) &&
    !CAMPUSES.some(({ paths }) => paths.some((path) => isNear(spot, path, 13)));
  return [
    always(fields.join('')),
    ...drawBlocks(colours),
    always([...WOODS, ...PARKS].map((wood) => oval(wood, colours.green)).join('')),
    always(
      `<path d="${trees(-600, -320, 1500, 1650, 21, (spot) => isInWood(spot) || isInPark(spot))}" fill="${colours.tree}"/>`,
      15,
    ),
    always(
      `<path d="${curve([...SEA, SEA[0] ?? [0, 0]])}" fill="${colours.water}" stroke="${colours.quay}" stroke-width="9"/>`,
    ),
    always(line(RIVER, colours.quay, 62) + line(RIVER, colours.water, 48)),
    always(
      roads.map(([road, width]) => line(road, colours.edge, width + 4)).join('') +
        roads.map(([road, width]) => line(road, colours.road, width)).join(''),
    ),
    ...CAMPUSES.map(
      ({ from: [x, y], to: [right, bottom], paths }): Shape => ({
        box: [x - 20, y - 20, right + 20, bottom + 40],
        minZoom: 0,
        svg:
          `<rect x="${x}" y="${y}" width="${right - x}" height="${bottom - y}" rx="26" fill="${colours.campus}"/>` +
          paths.map((path) => line(path, colours.path, 9)).join('') +
          `<path d="${trees(x + 12, y + 12, right - 20, bottom - 20, 27, isOnLawn)}" fill="${colours.tree}"/>`,
      }),
    ),
    always(line(TRAM, colours.rail, 2.2) + line(TRAM, colours.rail, 7, 'stroke-dasharray="1.5 9"'), 15),
    // The pier of the ferry.
    always(`<path d="M1850 1716h150v18h-150z" fill="${colours.quay}"/>`),
    ...buildings.map(
      (building): Shape => ({
        box: [building.centre[0] - 90, building.centre[1] - 90, building.centre[0] + 90, building.centre[1] + 90],
        minZoom: 0,
        svg: drawBuilding(building, colours),
      }),
    ),
  ];
}

/**
 * The kind is also the key of the colour in the palette.
 */
const PLAIN_NAMES: [name: string, spot: Spot, kind: 'sea' | 'faint'][] = [
  [text('Bahía de Montealba', 'Bay of Montealba', 'Badia de Montealba'), [2350, 1800], 'sea'],
  [text('Río Claro', 'River Claro', 'Riu Claro'), [1290, 1318], 'sea'],
  [text('Parque del Molino', 'Mill park', 'Parc del Molí'), [1270, 560], 'faint'],
  [text('Bosque Alto', 'High wood', 'Bosc Alt'), [-60, 330], 'faint'],
];

/** A text of so many pixels, its lines around the spot or below it. */
function label(name: string, [x, y]: Spot, size: number, pixel: number, colour: string, halo: string, isBelow = false) {
  // Fills lines with whole words up to 15 characters. "Bay of Montealba" has 16 and becomes "Bay
  // of" and "Montealba"; a single longer word stays whole.
  const lines = name.split(' ').reduce<string[]>((done, word) => {
    const last = done.at(-1);
    if (last !== undefined && `${last} ${word}`.length <= 15) done[done.length - 1] = `${last} ${word}`;
    else done.push(word);
    return done;
  }, []);
  // `pixel` is the number of metres in one pixel, so the text keeps its size on the screen at
  // every zoom.
  const height = size * 1.15 * pixel;
  const top = isBelow ? y + height : y - ((lines.length - 1) / 2) * height + height / 3;
  return lines
    .map(
      (part, at) =>
        `<text x="${x}" y="${top + at * height}" font-size="${size * pixel}" fill="${colour}" stroke="${halo}" stroke-width="${3 * pixel}">${part}</text>`,
    )
    .join('');
}

const BUILDING_NAMES_FROM = 17;
/**
 * Matches the beginning of the `nid`, so each one that starts with 6 is included.
 */
const MAIN_BUILDINGS = /^(511|521|531|6)/;

/**
 * Chooses names by zoom: landscape from 14, campuses below 16, the main buildings at 16 and all
 * buildings from 17. Nothing is filtered by tile, because a label may reach over an edge and then
 * each tile has to show its part; the rest falls outside the view.
 */
function drawNames(colours: Colours, language: Language, zoom: number, pixel: number): string {
  const read = (name: string) => inLanguage(name, language);
  const names: string[] = [];
  for (const [name, spot, kind] of PLAIN_NAMES) {
    if (zoom >= 14)
      names.push(`<g font-style="italic">${label(read(name), spot, 12, pixel, colours[kind], colours.halo)}</g>`);
  }
  if (zoom < 16) {
    for (const { name, from, to } of CAMPUSES) {
      names.push(
        `<g font-weight="600">${label(name, [(from[0] + to[0]) / 2, to[1]], 12, pixel, colours.text, colours.halo, true)}</g>`,
      );
    }
  }
  for (const { nid, title, centre, size } of built()) {
    if (zoom >= BUILDING_NAMES_FROM || (zoom === 16 && MAIN_BUILDINGS.test(nid))) {
      names.push(
        label(
          read(title),
          [centre[0], centre[1] + size[1] / 2 - 2 * pixel],
          zoom === 16 ? 10 : 12,
          pixel,
          colours.text,
          colours.halo,
          true,
        ),
      );
    }
  }
  return names.join('');
}

const TILE = 256;

function createTiles() {
  // The palette object itself is the key, so this holds at most two towns.
  const towns = new Map<Colours, Shape[]>();
  return (theme: string, language: Language, zoom: number, column: number, row: number): string => {
    // Any theme other than "dark" is drawn light.
    const colours = COLOURS[theme === 'dark' ? 'dark' : 'light'];
    const town = towns.get(colours) ?? drawTown(colours);
    towns.set(colours, town);
    // Turns tile numbers into degrees by the inverse of the Web Mercator projection, then into
    // metres of the plan. At zoom 1, x = 1 and y = 1 give longitude 0 and latitude 0.
    const corner = (x: number, y: number) =>
      toSpot({
        longitude: (x / 2 ** zoom) * 360 - 180,
        latitude: (Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / 2 ** zoom))) * 180) / Math.PI,
      });
    const [left, top] = corner(column, row);
    // The lower right corner is the upper left one of the next tile diagonally, so neighbours meet
    // without a gap.
    const [right, bottom] = corner(column + 1, row + 1);
    // Filtering keeps the painting order of drawTown. A box that merely touches the tile's edge is
    // dropped.
    const shapes = town
      .filter(
        ({ box, minZoom }) => zoom >= minZoom && box[0] < right && box[2] > left && box[1] < bottom && box[3] > top,
      )
      .map(({ svg }) => svg);
    // The last argument is metres per pixel: a tile 1024 m wide gives 4, and a 12 pixel name is
    // then 48 m high in the drawing.
    const names = drawNames(colours, language, zoom, (right - left) / TILE);
    // The view is in metres, so the shapes need no conversion. `preserveAspectRatio="none"` fills
    // the square even if the area is not quite square, and `paint-order` puts the halo behind the
    // letters.
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="${left} ${top} ${right - left} ${bottom - top}" preserveAspectRatio="none"><path d="M${left} ${top}H${right}V${bottom}H${left}z" fill="${colours.ground}"/>${shapes.join('')}<g font-family="Roboto, system-ui, sans-serif" text-anchor="middle" stroke-linejoin="round" paint-order="stroke">${names}</g></svg>`;
  };
}

/** The pictures that the browser's map is put together from. */
export function plan() {
  // Made once, outside the handler, so that the drawn towns last from one request to the next.
  const draw = createTiles();
  // The row carries the file ending, and parseInt reads just its leading digits: "12.svg" gives
  // 12. Browsers may keep a tile for a day, so a changed drawing can take that long to appear.
  return new Hono().get('/:theme/:language/:zoom/:column/:row{[0-9]+.svg}', (c) => {
    const { theme, language, zoom, column, row } = c.req.param();
    const spoken = language === 'en' || language === 'ca' ? language : 'es';
    return c.body(draw(theme, spoken, Number(zoom), Number(column), Number.parseInt(row, 10)), 200, {
      'content-type': 'image/svg+xml',
      'cache-control': 'max-age=86400',
    });
  });
}
