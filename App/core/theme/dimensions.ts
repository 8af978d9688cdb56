/*
 * Turns the design's base sizes into the sizes for the current screen. Named sizes and plain
 * numbers go through scaleSize into one flat record, and the values that must not grow with the
 * screen are added as they are. The scale is applied during the call, so a change of width shows
 * only after getDimensions is called again.
 */
import { scaleSize } from './scaleSize';

const SCALED = {
  headerTopPadding: 30,
  headerVerticalPadding: 8,
  circularButtonSmall: 40,
  button_width: 140,
  button_width_s: 95,
  qumo_button_login: 116,
  iconMedium: 25,
  iconSmall: 20,
  icon_size_qr: 120,
  icon_size_qr_big: 240,
  icon_size_photo: 40,
  icon_size_medium: 32,
  icon_size: 24,
  icon_size_small: 16,
  icon_size_xsmall: 12,
  margin_s: 8,
  margin_m: 16,
  margin_l: 24,
  margin_xl: 32,
  margin_xxl: 40,
  margin_xxxl: 48,
  card_xxxs: 88,
  card_xxs: 100,
  card_xs: 115,
  card_s: 138,
  card_l: 200,
  card_xl: 231,
  card_xxl: 276,
  catalog_card_type: 160,
  image_xxxl: 250,
  image_xxl: 220,
  image_xl: 164,
  image_l: 140,
  image_m: 104,
  image_s: 56,
  image_xs: 48,
  text_container_s: 20,
  text_container_m: 50,
  marker_regular: 32,
  marker_small: 24,
  google_map_padding: 50,
  google_map_icon: 58,
  loading: 48,
  percentBar: 4,
  percentBar_large: 16,
  graph_max_bar_size: 240,
  counter_width: 125,
  border_radius_small: 4,
  border_radius_regular: 8,
  border_radius_large: 16,
  /** The height kept free for the bottom tab bar. */
  bottom_tabs_padding: 48,
  downloads_close_padding: 12,
};

/** Each is there as `size_` and the number. */
const PLAIN_SIZES = [
  5, 6, 11, 12, 28, 34, 38, 40, 42, 44, 48, 52, 54, 56, 59, 64, 65, 68, 70, 74, 78, 80, 88, 96, 100, 107, 112, 128, 136,
  144, 152, 154, 156, 160, 163, 167, 168, 176, 184, 187, 191, 192, 196, 205, 212, 216, 248, 264, 272, 288, 296, 320,
  328, 384,
] as const;

/**
 * These bypass scaleSize. The opacity values have to, being texts: '90' is hexadecimal, 144 of
 * 255, and so about 56 percent opaque rather than 90.
 */
const UNSCALED = {
  icons_stroke_width: 1,
  icons_stroke_width_normal: 1.25,
  icons_stroke_width_medium: 1.5,
  icons_stroke_width_large: 2,
  icons_stroke_width_xlarge: 3,
  border_l: 2.5,
  border_ml: 1,
  border_m: 0.8,
  border_s: 0.5,
  border_xs: 0.2,
  /** Alpha as two hexadecimal digits, to be appended to a colour. */
  opacity_l: '90',
  opacity_m: '70',
  opacity_s: '15',
  spinner_height: 100,
  spinner_width: 170,
  shadow_opacity: 0.2,
  shadow_radius: 1.41,
  shadow_elevation: 1,
  shadow_with_margin_tag: 16,
};

/**
 * Derived from the two tables, so a new entry there gets its typed name without a change here: 44
 * in the plain list becomes size_44. A number missing from the list is a type error where it is
 * used.
 */
type ScaledName = keyof typeof SCALED | `size_${(typeof PLAIN_SIZES)[number]}`;

export type Dimensions = Record<ScaledName, number> & typeof UNSCALED;

/**
 * The mode makes no difference to the sizes.
 */
export function getDimensions(_isDark?: boolean): Dimensions {
  const sizes = [...Object.entries(SCALED), ...PLAIN_SIZES.map((size) => [`size_${size}`, size] as const)];
  // Object.fromEntries loses the single names, so the cast restores them. It holds because the
  // entries come from the same two tables as ScaledName.
  const scaled = Object.fromEntries(sizes.map(([name, size]) => [name, scaleSize(size)])) as Record<ScaledName, number>;
  return { ...scaled, ...UNSCALED };
}
