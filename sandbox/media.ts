/*
 * Draws pictures and writes PDF documents, web pages and film pages on request, storing none of
 * them. The name in the address is hashed into a row of numbers, and a drawing takes its colours,
 * counts and positions from that row, so the same address gives the same picture. Three of the
 * drawings put their own foreground into a common landscape. The film page has no video: it moves
 * a scene drawing, fetched by the film's title, across the screen.
 */
import { createHash } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { PictureKind } from './content';

/**
 * The order within a palette matters, since the drawings take colours by position: a landscape
 * reads them as sky, far hill, near hill and sun.
 */
const PALETTES = [
  ['#cfe8f3', '#6fa8bf', '#00557d', '#f4b860'],
  ['#fbe3d0', '#e29a6c', '#a4482d', '#fff1c9'],
  ['#dcefe0', '#86b894', '#2f6b4f', '#f6d365'],
  ['#e6e0f3', '#a593c9', '#54407f', '#f7c6b2'],
  ['#fdf0c4', '#e0b84c', '#7b5a12', '#e8745a'],
] as const;
const SKIN = ['#f2cdb0', '#d9a27c', '#a8704b', '#7a4b31'] as const;
const HAIR = ['#2b2320', '#5b3a24', '#a8733a', '#8a8a8a'] as const;

/** Each name has its own numbers, always the same ones. */
function dice(name: string) {
  // The hash gives 32 bytes, used in turn and then again from the start. Each draw moves the
  // position, so adding, removing or reordering a draw changes everything drawn after it for all
  // existing names.
  const bytes = createHash('sha256').update(name).digest();
  let position = 0;
  // The result runs from 0 to below - 1, but never passes 255, the highest byte. A wider spread
  // needs scaling, as the trees do with next(250) * 2.3.
  const next = (below: number) => (bytes[position++ % bytes.length] ?? 0) % below;
  return { next, pick: <Item, Rest>(items: readonly [Item, ...Rest[]]) => items[next(items.length)] ?? items[0] };
}
type Dice = ReturnType<typeof dice>;

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/**
 * The shape is closed along the bottom edge at 360, so a hill covers whatever was drawn earlier
 * below its crest.
 */
const hill = (colour: string, top: number, wave: number) =>
  `<path fill="${colour}" d="M0 ${top} C160 ${top - wave} 260 ${top + wave} 400 ${top} S580 ${top - wave} 640 ${top} V360 H0 Z"/>`;

/**
 * SVG paints in order: sky and sun, far hill, the foreground given by front, then the near hill
 * over its foot. The callback draws from the same numbers, after the far hill has taken its own.
 */
function landscape({ next, pick }: Dice, front: (colours: (typeof PALETTES)[number]) => string): string {
  const colours = pick(PALETTES);
  const [sky, far, near, sun] = colours;
  return svg(
    640,
    360,
    `<path fill="${sky}" d="M0 0h640v360H0z"/><circle cx="${100 + next(440)}" cy="${60 + next(50)}" r="${28 + next(20)}" fill="${sun}"/>` +
      hill(far, 200 + next(40), 20 + next(50)) +
      front(colours) +
      hill(near, 300 + next(20), 10 + next(20)),
  );
}

/**
 * The type demands a drawing for each PictureKind. A new kind also has to be added to the pattern
 * of the last route in media, or its address finds nothing.
 */
const DRAWINGS: Record<PictureKind, (dice: Dice) => string> = {
  person({ next, pick }) {
    const [light, , dark] = pick(PALETTES);
    const hair = pick(HAIR);
    const skin = pick(SKIN);
    // Comes before the body and the head in the SVG, so that it falls behind them.
    const longHair = next(2) ? `<path fill="${hair}" d="M62 96c0-70 116-70 116 0v66H62z"/>` : '';
    return svg(
      240,
      240,
      `<path fill="${light}" d="M0 0h240v240H0z"/>${longHair}<path fill="${dark}" d="M30 240c0-50 40-68 90-68s90 18 90 68z"/>` +
        `<path fill="${skin}" d="M102 140h36v36c0 22-36 22-36 0z"/><ellipse cx="120" cy="106" rx="42" ry="50" fill="${skin}"/>` +
        `<path fill="${hair}" d="M74 112C66 36 174 36 166 112C${158 - next(12)} 84 ${136 + next(16)} 74 120 76S${84 + next(10)} 86 74 112z"/>`,
    );
  },
  place: (numbers) =>
    landscape(numbers, ([, , dark, warm]) => {
      const floors = 2 + numbers.next(3);
      const wide = 5 + numbers.next(4);
      // Each window takes 44 units, and half of that on either side of 320 centres the building.
      // Six windows give a left edge of 188 and a width of 264, which ends at 452.
      const left = 320 - wide * 22;
      // The ground floor always rests at 310, so the building grows upwards: three floors put the
      // top at 178.
      const top = 310 - floors * 44;
      // Counts the windows row by row. With six to a floor, number 7 is in column 1 of row 1, both
      // counted from 0.
      const windows = Array.from({ length: floors * wide }, (_none, at) => {
        const x = left + 12 + (at % wide) * 44;
        const y = top + 14 + Math.floor(at / wide) * 44;
        return `<rect x="${x}" y="${y}" width="20" height="24" rx="2" fill="${warm}"/>`;
      });
      return `<path fill="#fff" d="M${left} ${top}h${wide * 44}v${floors * 44}H${left}z"/><path fill="${dark}" d="M${left - 12} ${top}l${wide * 22 + 12} -${30 + numbers.next(30)} ${wide * 22 + 12} ${30}z"/>${windows.join('')}`;
    }),
  scene: (numbers) =>
    landscape(numbers, ([, far, dark]) =>
      Array.from({ length: 4 + numbers.next(5) }, () => {
        // Spreads the trunks from 30 to about 603 across the width of 640.
        const x = 30 + numbers.next(250) * 2.3;
        const size = 26 + numbers.next(30);
        return `<path fill="${dark}" d="M${x - 3} 240h6v80h-6z"/><circle cx="${x}" cy="${240 - size / 2}" r="${size}" fill="${dark}" opacity=".8"/><circle cx="${x + size / 3}" cy="${232 - size / 2}" r="${size / 2}" fill="${far}" opacity=".6"/>`;
      }).join(''),
    ),
  people({ next, pick }) {
    const [light, middle, dark, warm] = pick(PALETTES);
    const figures = Array.from({ length: 3 + next(3) }, (_none, at) => {
      const x = 80 + at * 120 + next(30);
      const y = 150 + next(40);
      const skin = pick(SKIN);
      // The shoulders start 90 below the centre of the head. With y at 160, the sides rise 110
      // from the bottom edge, to 250.
      return `<path fill="${[dark, warm, middle][at % 3]}" d="M${x - 62} 360v-${270 - y}c0-56 124-56 124 0v${270 - y}z"/><path fill="${skin}" d="M${x - 12} ${y + 20}h24v34c0 14-24 14-24 0z"/><circle cx="${x}" cy="${y}" r="36" fill="${skin}"/><path fill="${pick(HAIR)}" d="M${x - 38} ${y}c-4-56 80-56 76 0c-12-26-60-26-76 0z"/>`;
    });
    return svg(640, 360, `<path fill="${light}" d="M0 0h640v360H0z"/>${figures.join('')}`);
  },
  sea: (numbers) =>
    landscape(numbers, ([, far, dark, warm]) =>
      Array.from({ length: 2 + numbers.next(2) }, (_none, at) => {
        // Boats stand 170 apart and shift by less than 60, so they keep their order from left to
        // right.
        const x = 120 + at * 170 + numbers.next(60);
        const y = 268 + numbers.next(16);
        return `<path fill="#fff" d="M${x} ${y}v-110l62 110z"/><path fill="${warm}" d="M${x - 6} ${y}v-84l-40 84z"/><path fill="${dark}" d="M${x - 60} ${y + 6}h140l-22 26h-96z"/><path fill="${far}" d="M${x - 90} ${y + 30}h200v6h-200z"/>`;
      }).join(''),
    ),
  desk({ next, pick }) {
    const [light, middle, dark, warm] = pick(PALETTES);
    const books = Array.from({ length: 4 + next(4) }, (_none, at) => {
      const wide = 130 + next(60);
      // The first book ends at 262 + 22 = 284, the edge of the table, and each further one lies 24
      // higher, which leaves a gap of 2.
      return `<rect x="${200 - wide / 2 + next(16)}" y="${262 - at * 24}" width="${wide}" height="22" rx="3" fill="${[dark, warm, middle, '#fff'][at % 4]}"/>`;
    });
    return svg(
      640,
      360,
      `<path fill="${light}" d="M0 0h640v360H0z"/><circle cx="470" cy="150" r="${70 + next(30)}" fill="${warm}" opacity=".45"/><path fill="${middle}" d="M0 284h640v76H0z"/>${books.join('')}` +
        `<path fill="none" stroke="${dark}" stroke-width="8" d="M500 284V190l-50-50"/><path fill="${dark}" d="M420 170l30-60 40 40z"/><rect x="340" y="244" width="40" height="40" rx="6" fill="#fff"/>`,
    );
  },
  dish({ next, pick }) {
    const [light, middle, dark, warm] = pick(PALETTES);
    // The index serves as an angle in radians, so seven bites go almost once around. The centre of
    // a bite is at most 69 from the middle and its radius at most 31, which keeps it within the
    // inner circle of 104.
    const bites = Array.from(
      { length: 7 },
      (_none, at) =>
        `<circle cx="${320 + Math.cos(at) * (20 + next(50))}" cy="${180 + Math.sin(at) * (20 + next(50))}" r="${14 + next(18)}" fill="${[middle, dark, warm][at % 3]}"/>`,
    );
    return svg(
      640,
      360,
      `<path fill="${light}" d="M0 0h640v360H0z"/><circle cx="320" cy="180" r="140" fill="#fff"/><circle cx="320" cy="180" r="104" fill="${light}" opacity=".5"/>${bites.join('')}`,
    );
  },
};

/** A PDF document of one page that holds its title. */
export function pdf(title: string): Buffer {
  // Parentheses delimit a text in PDF and the backslash escapes, so "Plan (B)" has to become "Plan
  // \(B\)".
  const shown = title.replace(/[\\()]/g, '\\$&');
  const content = `BT /F1 20 Tf 60 760 Td (${shown}) Tj 0 -30 Td /F1 11 Tf (Universidad de Montealba) Tj ET`;
  // An object's number is its place in this list plus one, and references such as "4 0 R" rely on
  // it, so the order can't change alone.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let body = '%PDF-1.4\n';
  // The table needs the byte at which each object begins. The length of the text serves for that
  // because latin1 writes one byte per character; with UTF-8, an accent in the title would shift
  // all later offsets. Each entry must be exactly 20 bytes, hence the padding and the space before
  // the line break.
  const offsets = objects.map((object, at) => {
    const offset = body.length;
    body += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // The table follows the body directly, so the body's length is where it starts. The size counts
  // the free entry 0 too, which makes 6.
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF`;
  return Buffer.from(`${body}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}${end}`, 'latin1');
}

/**
 * The html tag escapes the title. The link at the end is relative, so from one page it leads to
 * another page of this same route.
 */
const webPage = (title: string) => html`<!doctype html>
<meta name="viewport" content="width=device-width" />
<title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; margin: 0; color: #222; }
  header { padding: 2rem 1rem; color: #fff; background: #00557d; }
  p { margin: 1rem; }
</style>
<header><h1>${title}</h1></header>
<p>Universidad de Montealba · University of Montealba · Universitat de Montealba</p>
<p><label>Escríbenos · Write to us · Escriu-nos<br /><textarea rows="4"></textarea></label></p>
<p><a href="Montealba">Montealba</a></p>`;

/** A short film: the camera travels along a drawing. */
const filmPage = (title: string) => html`<!doctype html>
<meta name="viewport" content="width=device-width" />
<title>${title}</title>
<style>
  body { margin: 0; }
  button { position: fixed; inset: 0; width: 100%; border: 0; color: #fff; font-size: 20vw; cursor: pointer; background: url('../scene/${encodeURIComponent(title)}.svg') 0 / 180% auto; animation: travel 9s ease-in-out infinite alternate paused; }
  button.on { color: transparent; animation-play-state: running; }
  @keyframes travel { to { background-position-x: 100%; } }
</style>
<button aria-label="${title}" onclick="this.classList.toggle('on')">▶</button>`;

/** Pictures, documents, web pages and films, all made on the spot. */
export const media = () =>
  new Hono()
    .get('/page/:title', (c) => c.html(webPage(c.req.param('title'))))
    .get('/film/:title', (c) => c.html(filmPage(c.req.param('title'))))
    .get('/file/:name', (c) => {
      const title = c.req.param('name').replace(/\.pdf$/, '');
      return c.body(new Uint8Array(pdf(title)), 200, { 'content-type': 'application/pdf' });
    })
    .get('/:kind{person|people|place|scene|sea|desk|dish}/:name', (c) => {
      // The name is hashed with its ".svg" ending. The film page asks for that same address, so it
      // shows the very drawing that the scene of its title has. As the picture depends on nothing
      // but kind and name, it may be cached for a day.
      const drawing = new Map(Object.entries(DRAWINGS)).get(c.req.param('kind'));
      return drawing
        ? c.body(drawing(dice(c.req.param('name'))), 200, {
            'content-type': 'image/svg+xml',
            'cache-control': 'max-age=86400',
          })
        : c.notFound();
    });
