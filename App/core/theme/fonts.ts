/*
 * Turns a table of text styles into the font styles for the current screen and build. Each row
 * names a family, a size and mostly a line height; toStyle swaps the family in an embedded build
 * and scales both numbers. As with the dimensions, the scaling happens during the call, so a new
 * width needs a new call of getFonts.
 */
import { BuildConfig } from '../../platform/BuildConfig';
import { scaleSize } from './scaleSize';

/**
 * Without a line height the key is absent, which leaves the spacing of lines to the platform.
 */
export interface FontStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight?: number;
}

/** The family that an embedded build draws in place of the app's own. */
const EMBEDDED_FAMILIES = {
  'TitilliumWeb-SemiBold': 'Lato-Semibold',
  'TitilliumWeb-Bold': 'Lato-Bold',
  'TitilliumWeb-Regular': 'Lato-Regular',
  'Roboto-Bold': 'Lato-Bold',
  'Roboto-Medium': 'Lato-Medium',
  'Roboto-Regular': 'Lato-Regular',
  Monserrat_Medium: 'Lato-Medium',
} as const;

/**
 * Only families with an embedded counterpart can be used in a row, so a new family needs an entry
 * in the table above first. The names on both sides must match those under which loadFonts
 * registers the fonts, or the text is not drawn in the intended family.
 */
type Family = keyof typeof EMBEDDED_FAMILIES;
type Row = readonly [family: Family, size: number, lineHeight?: number];

/**
 * The key is what components ask for, and the row alone decides what is drawn. The check at the
 * end tests every row against Row yet keeps the literal keys, from which Fonts is derived; a plain
 * type annotation would lose them.
 */
const STYLES = {
  title: ['TitilliumWeb-SemiBold', 22, 32],
  titiliumweb_semi_bold_20: ['TitilliumWeb-SemiBold', 20, 32],
  titiliumweb_semi_bold_32: ['TitilliumWeb-SemiBold', 32, 32],
  title2: ['TitilliumWeb-SemiBold', 18, 32],
  titiliumweb_bold_30: ['TitilliumWeb-Bold', 30, 32],
  titiliumweb_bold_26: ['TitilliumWeb-Bold', 26, 32],
  titiliumweb_bold_24: ['TitilliumWeb-Bold', 24, 32],
  titiliumweb_bold_22: ['TitilliumWeb-Bold', 22, 32],
  large: ['Roboto-Regular', 18, 24],
  notUse1: ['TitilliumWeb-Regular', 18, 24],
  bold: ['Roboto-Bold', 18, 24],
  medium: ['Roboto-Medium', 16, 24],
  mediumRegular: ['Roboto-Regular', 16, 24],
  roboto_regular_15: ['Roboto-Regular', 15, 24],
  mediumBold: ['Roboto-Bold', 16, 24],
  roboto_bold_15: ['Roboto-Bold', 15, 24],
  notUse2: ['TitilliumWeb-Regular', 16, 24],
  titilliumWebRegular: ['TitilliumWeb-Regular', 14, 16],
  titilliumWebSmall: ['TitilliumWeb-Regular', 12, 16],
  mediumSmall: ['Roboto-Medium', 14, 16],
  roboto_medium_13: ['Roboto-Medium', 13, 16],
  regular: ['Roboto-Regular', 14, 16],
  roboto_regular_13: ['Roboto-Regular', 13, 16],
  small: ['Roboto-Regular', 12, 16],
  titleUtilitiesCard: ['TitilliumWeb-Regular', 24, 32],
  roboto_bold_24: ['Roboto-Bold', 24, 32],
  roboto_medium_24: ['Roboto-Regular', 24, 32],
  roboto_regular_8: ['Roboto-Regular', 10, 16],
  roboto_bold_14: ['Roboto-Bold', 14, 16],
  roboto_bold_12: ['Roboto-Bold', 12, 16],
  roboto_bold_18: ['Roboto-Bold', 18, 24],
  roboto_bold_22: ['Roboto-Bold', 22, 24],
  roboto_medium_21: ['Roboto-Medium', 21, 24],
  roboto_medium_20: ['Roboto-Medium', 20, 24],
  roboto_medium_18: ['Roboto-Medium', 18, 24],
  roboto_medium_12: ['Roboto-Medium', 12, 16],
  roboto_regular_10: ['Roboto-Regular', 10, 16],
  roboto_regular_40: ['Roboto-Regular', 40],
  titiliumweb_bold_34: ['TitilliumWeb-Bold', 34],
  titiliumweb_bold_20: ['TitilliumWeb-Bold', 20, 32],
  titiliumweb_bold_18: ['TitilliumWeb-Bold', 18, 24],
  titiliumweb_bold_17: ['TitilliumWeb-Bold', 17, 24],
  titiliumweb_bold_16: ['TitilliumWeb-Bold', 16, 24],
  titiliumweb_semi_bold_18: ['TitilliumWeb-SemiBold', 18, 24],
  titiliumweb_semi_bold_14: ['TitilliumWeb-SemiBold', 14, 16],
  titiliumweb_semi_bold_13: ['TitilliumWeb-SemiBold', 13, 16],
  titilliumWeb_regular_13: ['TitilliumWeb-Regular', 13, 16],
  titiliumweb_regular_24: ['TitilliumWeb-Regular', 24, 32],
  monserrat_medium_12: ['Monserrat_Medium', 12, 24],
} satisfies Record<string, Row>;

export type Fonts = Record<keyof typeof STYLES, FontStyle>;

/**
 * The title row becomes 'Lato-Semibold' in an embedded build and keeps 'TitilliumWeb-SemiBold'
 * otherwise, with 22 and 32 scaled alike so that lines keep their proportion to the letters. A row
 * without a third value spreads undefined, which adds no key.
 */
function toStyle([family, size, lineHeight]: Row): FontStyle {
  return {
    fontFamily: BuildConfig.SDK ? EMBEDDED_FAMILIES[family] : family,
    fontSize: scaleSize(size),
    ...(lineHeight && { lineHeight: scaleSize(lineHeight) }),
  };
}

/**
 * The mode has no influence on fonts. The cast is needed because Object.fromEntries forgets the
 * names, which come straight from STYLES.
 */
export function getFonts(_isDark?: boolean): Fonts {
  return Object.fromEntries(Object.entries(STYLES).map(([name, row]) => [name, toStyle(row)])) as Fonts;
}
