// Draws the app's animations, the start-up one with the pen of its illustrations:
//   npx tsx scripts/make-animation.mjs
// CHROMIUM_PATH names the browser that turns the drawings into pictures when it is not Playwright's own.
import { writeFileSync } from 'node:fs';
import { crc32, deflateSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { at, box, cloud, disc, form, ground, person, tint, tree } from '../App/Assets/illustrations/pen.ts';

/**
 * At 25 frames a second the loop lasts 9.6 seconds. The nods of 30 frames, the pebbles of 40 and
 * the leg steps of 5 all divide it evenly; another length must keep that.
 */
const FRAMES = 240;
const ROAD = 925;
const RIDER = { middle: 352, scale: 96 };
/** Pixels a frame that what stands beside the road goes by. */
const PACE = 5;

const COLORS = {
  line: '#2184ae',
  deep: '#f5b333',
  middle: '#8fc4da',
  paper: '#ffffff',
  skin: '#ffe3cd',
  hair: '#1b5a78',
};
const LEAVES = { line: '#4c9dbe', fill: '#8ec8de' };
/**
 * `leaves` is no colour but the opacity, in percent, of the trees and poplars.
 */
const THEMES = {
  Light: { line: '#8fbdd0', wall: '#ffffff', roof: '#c9e2ec', window: '#d9ebf2', sky: '#fbd98f', leaves: 100 },
  Dark: { line: '#477a92', wall: '#1b2f3a', roof: '#28495a', window: '#f5c25c', sky: '#f3e3b8', leaves: 55 },
};

// The drawings. `from` is the corner of the drawing that a picture begins at, `unit` its pixels to a unit.

const picture = (width, height, from, unit, line, drawing) => ({
  width,
  height,
  from,
  unit,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${from.join(' ')} ${width / unit} ${height / unit}" fill="none"><g stroke="${line}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${drawing}</g></svg>`,
});
const thick = (d, width, color = 'inherit') => `<path d="${d}" stroke="${color}" stroke-width="${width}"/>`;

const UNIT = 2.6;
/**
 * Chosen from below: 407 pixels are 156.5 units, so the sheet's lower edge lies at 202.2, just
 * under the wheels, which reach 176 + 24.5 and half a line.
 */
const SHEET = [46, 202.2 - 407 / UNIT];
/**
 * Points in the units of the drawing. The pictures and the movements share them, so a moved point
 * must also be moved in the path of the frame.
 */
const [REAR, FRONT, CRANK, HIP] = [
  [72, 176],
  [158, 176],
  [112, 178],
  [95, 134],
];
/**
 * Thigh and shin have this same length, which the reckoning in `leg` relies on.
 */
const LEG = 29;
const PEDAL = 9;
const ARMS = [
  [35, -16],
  [50, -7],
];

const limb = (width, height, color, foot = '') =>
  picture(width, height, [-6.5, -6.5], UNIT, color, thick(`M0 0V${LEG}`, 10) + foot);
const shoe = thick(`M0 ${LEG + 2}h8`, 8, COLORS.hair);
const spokes = [0, 45, 90, 135].map((turn) => `<path d="M-24 0H24" transform="rotate(${turn})" stroke-width="1.2"/>`);
/**
 * Puts 0, 0 in the middle of a square picture, the point that `turning` turns it about.
 */
const centred = (size, drawing) =>
  picture(size, size, [-size / 2 / UNIT, -size / 2 / UNIT], UNIT, COLORS.line, drawing);

/**
 * The figure is drawn without legs: whatever moves by itself is a picture of its own.
 */
const rider = {
  figure: picture(
    360,
    407,
    SHEET,
    UNIT,
    COLORS.line,
    at(HIP, form('M6-33Q-12-36-16-22Q-20-6-8-3Q2-2 6-8z', COLORS.middle)) +
      person(COLORS, { hips: HIP, shirt: COLORS.deep, hair: 'bun', lean: 14, legs: [], arms: [ARMS, ARMS] }),
  ),
  thigh: limb(34, 110, COLORS.line),
  shin: limb(62, 122, COLORS.line, shoe),
  farThigh: limb(34, 110, COLORS.hair),
  farShin: limb(62, 122, COLORS.hair, shoe),
  crank: centred(84, disc([0, 0], 6, COLORS.deep) + thick(`M0-${PEDAL}V${PEDAL}`, 3.5, COLORS.hair)),
  frame: picture(
    260,
    160,
    [66, 122],
    UNIT,
    COLORS.line,
    thick('M72 176L94 142H145L112 178H72M94 142L112 178M158 176L142 127h9', 3.5) + thick('M87 138h13', 6),
  ),
  wheel: centred(140, disc([0, 0], 24.5) + spokes.join('') + disc([0, 0], 3, COLORS.paper)),
};

/**
 * 194 pixels over 44 units, starting at -22, put the trunk in the middle of the picture, where
 * `passing` anchors it.
 */
const poplar = picture(
  194,
  577,
  [-22, -129.5],
  194 / 44,
  LEAVES.line,
  form('M0 0V-24') +
    form('M0-12C-14-12-19-24-18-42C-17-74-9-108 0-126C9-108 17-74 18-42C19-24 14-12 0-12z', LEAVES.fill) +
    form('M0 0V-84M0-34l9-10M0-50l-8-9M0-66l6-8'),
);

const surroundings = ({ line, wall, roof, window, sky }, isDark) => ({
  hall: picture(
    552,
    577,
    [-69, -143],
    4,
    line,
    form('M0-108V-138') +
      form('M0-137c8-5 12 4 20-1v14c-8 5-12-4-20 1z', roof) +
      box([-15, -108], 30, 34, 1, wall) +
      disc([0, -95], 8, window) +
      form('M0-99v4l3 2') +
      box([-52, -62], 104, 48, 1, wall) +
      form('M0-88L60-66a2.5 2.5 0 0 1-1 4.5H-59a2.5 2.5 0 0 1-1-4.5z', roof) +
      [-44, -28, 18, 34].map((x) => box([x, -50], 10, 26, 5, window)).join('') +
      form('M-9-14V-36a9 9 0 0 1 18 0V-14z', window) +
      box([-58, -14], 116, 7, 1, wall) +
      box([-65, -7], 130, 7, 1, wall),
  ),
  tree: picture(160, 244, [-20, -60], 4, LEAVES.line, tree([0, 0], LEAVES.fill)),
  cloud: picture(208, 116, [-29, -18], 4, line, cloud([0, 0], wall)),
  sky: picture(
    132,
    132,
    [-16.5, -16.5],
    4,
    sky,
    isDark
      ? tint('M4-15A15 15 0 1 0 15 4A12 12 0 0 1 4-15z', sky)
      : tint('M0-15a15 15 0 0 0 0 30a15 15 0 0 0 0-30z', sky),
  ),
  road: picture(666, 12, [19, -2], 3, line, ground(0, 22, 238)),
  pebble: picture(48, 12, [-6, -1.5], 4, line, form('M-4 0h8')),
});

// The layers, from front to back. A key is a frame and the value that it has there.

const still = (value) => ({ a: 0, k: value });
/**
 * The handles of the curve between two keys: these give a straight line, so an even speed.
 */
const linear = { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } };
/**
 * Flat at both ends, so a movement starts and stops softly.
 */
const gentle = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };
/**
 * A single number becomes a list as well: [5, 90] turns into a key at frame 5 with the value [90].
 */
const keys = (list, ease = linear) => ({ a: 1, k: list.map(([t, value]) => ({ t, s: [value].flat(), ...ease })) });

/**
 * Makes one layer. `opacity`, `turn` and `size` take a plain number or ready keys, told apart by
 * their `k`. Without a picture it becomes an empty layer that others can hang on.
 */
function layer({
  picture: refId,
  anchor = [0, 0],
  place = still([0, 0]),
  size = 100,
  turn = 0,
  opacity = 100,
  life,
  parent,
}) {
  // Without a life of its own a layer is there for the whole loop.
  const [ip, op] = life ?? [0, FRAMES];
  const ks = {
    o: opacity.k ? opacity : still(opacity),
    r: turn.k ? turn : still(turn),
    p: place,
    a: still(anchor),
    s: size.k ? size : still([size, size]),
  };
  return { ddd: 0, ty: refId ? 2 : 3, refId, parent, sr: 1, ks, ao: 0, ip, op, st: 0, bm: 0 };
}

/**
 * From the units of a drawing to pixels in its picture: the hip at 95, 134 lies at about 127, 230
 * on the rider's sheet.
 */
const within = ({ from, unit }, [x, y]) => [(x - from[0]) * unit, (y - from[1]) * unit];
const onSheet = (point) => within(rider.figure, point);
const degrees = (angle) => (angle * 180) / Math.PI;

/** Thigh and shin, turned so that the foot stays on its pedal through four turns of the crank. */
function leg(thigh, shin, phase, thighIndex) {
  // 49 steps of 30 degrees, five frames apart, count both ends: the last falls on frame 240, four
  // full turns on, and so matches the first.
  const turns = Array.from({ length: 49 }, (_, step) => {
    const angle = phase + (step * 8 * Math.PI) / 48;
    // The end of the shin as seen from the hip. It stays 3 units behind the pedal and 5 above it,
    // which leaves room for the shoe.
    const [x, y] = [CRANK[0] + PEDAL * Math.sin(angle) - 3 - HIP[0], CRANK[1] - PEDAL * Math.cos(angle) - 5 - HIP[1]];
    // Two equal limbs and the line from hip to foot form a triangle with equal sides, so half that
    // line over `LEG` is the cosine at the hip. With the pedal on top, the foot is at 14, 30, so
    // 33.1 away, which gives 55 degrees. The limit of 1 keeps a foot out of reach from giving NaN;
    // the leg is then straight.
    const bend = Math.acos(Math.min(1, Math.hypot(x, y) / (2 * LEG)));
    // A limb is drawn hanging down, which is 90 degrees here, hence the subtraction. The shin
    // hangs on the thigh and turns against it by twice the bend: with the pedal on top, the thigh
    // is at -80 and the shin at 110.
    return { frame: step * 5, thigh: degrees(Math.atan2(y, x) - bend) - 90, shin: degrees(2 * bend) };
  });
  // Both limbs begin at the same corner with the same unit, so `top` is the joint in either
  // picture.
  const [top, knee] = [within(rider.thigh, [0, 0]), within(rider.thigh, [0, LEG])];
  // The shin lies in front of its thigh, so `thighIndex` must be the place of the second of these
  // two layers in the scene, counted from 1.
  return [
    layer({
      picture: shin,
      parent: thighIndex,
      anchor: top,
      place: still(knee),
      turn: keys(turns.map((turn) => [turn.frame, turn.shin])),
    }),
    layer({
      picture: thigh,
      parent: 1,
      anchor: top,
      place: still(onSheet(HIP)),
      turn: keys(turns.map((turn) => [turn.frame, turn.thigh])),
    }),
  ];
}

/**
 * `turns` must be whole, or the picture jumps when the loop starts again.
 */
const turning = (picture, { width }, point, turns) =>
  layer({
    picture,
    parent: 1,
    anchor: [width / 2, width / 2],
    place: still(onSheet(point)),
    turn: keys([
      [0, 0],
      [FRAMES, turns * 360],
    ]),
  });

/** What is still under way at the end of the loop is there at its beginning too. */
const looped = (start, end, make) => [make(start, end), ...(end > FRAMES ? [make(start - FRAMES, end - FRAMES)] : [])];

/** Grows ahead of the rider, passes the middle at a frame, and sinks behind; no screen edge ever cuts it. */
function passing(picture, { width, height }, size, middle, opacity) {
  // How far from the middle of the screen, 360, a picture of full size just touches the edge. The
  // hall is 552 wide at 68 percent, half of which is 188, so 172 remain.
  const reach = 360 - (width * size) / 200;
  // At 5 pixels a frame the hall needs 34 frames for each half, and so lives from frame 26 to 94.
  const half = Math.round(reach / PACE);
  // The last tree passes the middle at frame 234 and lives from 178 to 290, so a second one runs
  // from -62 to 50 and carries on where the loop cut the first.
  return looped(middle - half, middle + half, (start, end) =>
    layer({
      picture,
      opacity,
      life: [start, end],
      anchor: [width / 2, height],
      place: keys([
        [start, [360 + reach, ROAD]],
        [end, [360 - reach, ROAD]],
      ]),
      size: keys(
        [
          [start, 0],
          [start + 9, 107],
          [start + 14, 100],
          [end - 10, 100],
          [end, 0],
        ].map(([t, part]) => [t, [(size * part) / 100, (size * part) / 100]]),
        gentle,
      ),
    }),
  );
}

/** Fades in, moves along, and fades out. */
const drifting = (picture, { width, height }, size, [first, last], [from, to], y) =>
  looped(first, last, (start, end) => {
    // A fifth of the life at each end: 8 frames for a pebble, 48 for a cloud.
    const fade = (end - start) / 5;
    return layer({
      picture,
      size,
      life: [start, end],
      anchor: [width / 2, height / 2],
      place: keys([
        [start, [from, y]],
        [end, [to, y]],
      ]),
      opacity: keys([
        [start, 0],
        [start + fade, 100],
        [end - fade, 100],
        [end, 0],
      ]),
    });
  });

/**
 * The order is more than depth: `parent: 1` means the first layer, which carries the rider, and
 * the 4 and 8 given to `leg` are the places of the thighs. A layer put in before them shifts these
 * numbers. The first layer's anchor is the middle of the sheet's lower edge, so the wheels stand
 * on the road.
 */
const scene = (around, leaves) => [
  layer({ anchor: [180, 407], place: still([RIDER.middle, ROAD]), size: RIDER.scale }),
  layer({
    picture: 'figure',
    parent: 1,
    place: keys(
      [0, 1, 2, 3, 4, 5, 6, 7, 8].map((nod) => [nod * 30, [0, (nod % 2) * 3]]),
      gentle,
    ),
  }),
  ...leg('thigh', 'shin', 0, 4),
  turning('crank', rider.crank, CRANK, 4),
  layer({ picture: 'frame', parent: 1, place: still(onSheet(rider.frame.from)) }),
  ...leg('farThigh', 'farShin', Math.PI, 8),
  turning('wheel', rider.wheel, REAR, 8),
  turning('wheel', rider.wheel, FRONT, 8),
  layer({ picture: 'road', anchor: [333, 6], place: still([360, ROAD + 1]) }),
  ...[0, 40, 80, 120, 160, 200].flatMap((start, index) =>
    drifting('pebble', around.pebble, 100, [start, start + 40], [610, 110], ROAD + 22 + (index % 2) * 12),
  ),
  ...passing('hall', around.hall, 68, 60, 100),
  ...passing('poplar', poplar, 60, 115, leaves),
  ...passing('tree', around.tree, 78, 152, leaves),
  ...passing('poplar', poplar, 46, 194, leaves),
  ...passing('tree', around.tree, 98, 234, leaves),
  ...drifting('cloud', around.cloud, 100, [0, 240], [540, 250], 420),
  ...drifting('cloud', around.cloud, 70, [120, 360], [470, 150], 500),
  layer({ picture: 'sky', anchor: [66, 66], place: still([566, 420]) }),
];

// The pictures. Fewer shades at the edges cannot be seen and make a file half as large.

const SHADES = 15;

function png(width, height, pixels) {
  // Each row of a PNG begins with a byte for its filter. These stay 0, for no filter.
  const rows = Buffer.alloc((width * 4 + 1) * height);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width * 4; x++) {
      const at = y * width * 4 + x;
      // Judged by the alpha of the pixel that this byte belongs to. A pixel that can hardly be
      // seen becomes 0 in all four bytes, which packs better.
      const seen = pixels[at - (x % 4) + 3] >= SHADES / 2;
      // `y + 1` skips the filter bytes up to this row. Values go to the nearest multiple of 15:
      // 100 becomes 105, and 255 stays as it is.
      rows[at + y + 1] = seen ? Math.round(pixels[at] / SHADES) * SHADES : 0;
    }
  // The length counts the data alone, while the checksum covers the type as well.
  const chunk = (type, data) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
    length.writeUInt32BE(data.length);
    check.writeUInt32BE(crc32(body));
    return Buffer.concat([length, body, check]);
  };
  // The eight zeros first are room for width and height, written below; 8 and 6 stand for eight
  // bits a channel and colour with alpha.
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 6, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function save(name, animation) {
  // Two decimals make the file smaller. Strings, and so the pictures, pass unchanged.
  const text = JSON.stringify(animation, (_, value) =>
    typeof value === 'number' ? Math.round(value * 100) / 100 : value,
  );
  writeFileSync(new URL(`../App/Assets/animations/${name}.json`, import.meta.url), text);
  console.log(`${name}: ${Math.ceil(text.length / 1024)} kB`);
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
const page = await browser.newPage();
async function dataUri({ svg, width, height }) {
  // The function runs in the browser and sees nothing of this module, so the drawing is handed
  // over, and the pixels come back as a plain list.
  const pixels = await page.evaluate(
    async ([source, w, h]) => {
      const image = new Image();
      // Unescaped, the # of the first colour would end the address.
      image.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
      await image.decode();
      const context = Object.assign(document.createElement('canvas'), { width: w, height: h }).getContext('2d');
      context.drawImage(image, 0, 0);
      return Array.from(context.getImageData(0, 0, w, h).data);
    },
    [svg, width, height],
  );
  return `data:image/png;base64,${png(width, height, pixels).toString('base64')}`;
}

for (const [theme, colors] of Object.entries(THEMES)) {
  // The rider looks the same in both themes; what stands around is drawn anew with the theme's
  // colours.
  const around = surroundings(colors, theme === 'Dark');
  // The players know the first three by their places.
  const pictures = { figure: rider.figure, poplar, hall: around.hall, ...rider, ...around };
  // A key that comes again keeps its first place, so spreading `rider` and `around` leaves figure,
  // poplar and hall as numbers 0 to 2.
  const names = Object.keys(pictures);
  const assets = [];
  for (const name of names) {
    const { width: w, height: h } = pictures[name];
    assets.push({ id: `image_${assets.length}`, w, h, u: '', p: await dataUri(pictures[name]), e: 1 });
  }
  // `ind` is the number that `parent` refers to, counted from 1. The names of pictures turn into
  // the ids of their assets; the first layer has none, and JSON leaves the undefined field out.
  const layers = scene(around, colors.leaves).map((one, index) => ({
    ...one,
    ind: index + 1,
    nm: one.refId ?? 'rider',
    refId: one.refId && `image_${names.indexOf(one.refId)}`,
  }));
  const meta = { g: 'LottieFiles AE 3.4.5', a: '', k: '', d: '', tc: '' };
  const size = { w: 720, h: 1280, nm: 'cargando-bici-base', ddd: 0 };
  const animation = { v: '4.8.0', meta, fr: 25, ip: 0, op: FRAMES, ...size, assets, layers };
  save(`loadingAnimation${theme}`, animation);
}
await browser.close();

// The two small ones are discs that move, and need no pictures. The app may give them a colour.

const discLayer = (nm, size, place, motion) => ({
  ...layer({ place, ...motion }),
  ty: 4,
  nm,
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', d: 1, p: still([0, 0]), s: still([size, size]) },
        { ty: 'fl', r: 1, c: still([1, 1, 1, 1]), o: still(100) },
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});
/**
 * `layer` lets a disc live for the 240 frames of the long loop; `op` cuts it to the length of this
 * one.
 */
const discs = (nm, [w, h], op, layers) =>
  save(nm, {
    ...{ v: '4.8.0', fr: 25, ip: 0, op, w, h, nm, ddd: 0, assets: [] },
    layers: layers.map((one, index) => ({ ...one, ind: index + 1, op })),
  });

/**
 * Rest, hop and rest: with a start of 2, the disc leaves 60 at frame 2, is up at 36 on frame 9 and
 * back on frame 16. The start may be 22 at most, or the landing comes after frame 36.
 */
const hop = (x, start) =>
  [0, start, start + 7, start + 14, 36].map((frame, step) => [frame, [x, step === 2 ? 36 : 60]]);
discs(
  'sdkLoadingAnimation',
  [170, 100],
  36,
  [0, 1, 2, 3].map((index) =>
    discLayer(`Shape Layer ${7 + index}`, 16, keys(hop(40 + index * 30, 2 + index * 4), gentle)),
  ),
);

// The clock of the university card: a dot that sends out a ring.
const growing = keys([
  [0, [100, 100]],
  [40, [270, 270]],
]);
/**
 * The ring is gone at frame 40, so the dot stands alone for the last 10 of the 50 frames. By then
 * the ring measures 14 × 2.7 = 37.8, which still fits the 40 pixels.
 */
const fading = keys([
  [0, 55],
  [40, 0],
]);
discs('clockAnimation', [40, 40], 50, [
  discLayer('dot', 14, still([20, 20])),
  discLayer('ring', 14, still([20, 20]), { size: growing, opacity: fading }),
]);
