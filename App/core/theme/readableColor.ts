import type { Theme } from './Theme';

const MIN_CONTRAST = 4.5;
/** Tenths of the way to black or white. */
const CLEAR_STEP = 8;
const BLACK = [0, 0, 0];
const WHITE = [255, 255, 255];

const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

const luminances = new Map<string, number>();

function computeLuminance(color: string) {
  const [red = 0, green = 0, blue = 0] = channels(color).map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** Kept, as the same few colours are compared at each render. */
function luminance(color: string) {
  const known = luminances.get(color) ?? computeLuminance(color);
  luminances.set(color, known);
  return known;
}

export function contrast(one: string, other: string) {
  const [low = 0, high = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (high + 0.05) / (low + 0.05);
}

const isColor = (color?: string): color is string => /^#[0-9a-f]{6}/i.test(color ?? '');

/**
 * The university chooses its colours, so a text may meet a background that hides it. Gives `color` where it can
 * be read on `background`, else the nearest lighter or darker tone of it that can.
 */
export function readableColor(color: string | undefined, background: string | undefined) {
  if (!isColor(background)) return color;
  const end = contrast('#000000', background) > contrast('#ffffff', background) ? BLACK : WHITE;
  const from = isColor(color) ? channels(color) : end;
  if (isColor(color) && contrast(color, background) >= MIN_CONTRAST) return color;
  // White, black and greys have no tone to keep: the clear opposite reads better than the nearest grey.
  const isGrey = new Set(from).size === 1;
  for (let step = isGrey ? CLEAR_STEP : 1; step <= 10; step++) {
    const mixed = from.map((value, at) => Math.round(value + (((end[at] ?? 0) - value) * step) / 10));
    const tone = `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
    if (contrast(tone, background) >= MIN_CONTRAST) return tone;
  }
  return color;
}

/** The university's accent colour, as it can be read on cards and on the screen behind them. */
export const accentColor = ({ colors: { terciary, base, general_background } }: Pick<Theme, 'colors'>) =>
  readableColor(readableColor(terciary, base), general_background);
