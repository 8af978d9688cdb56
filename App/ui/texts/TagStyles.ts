/*
 * Turns the theme into the style tables that `HtmlContent` hands to the renderer. Headings and
 * list items are shared through `common`, and two tables add the other tags: one for detail texts,
 * one for the softer help texts. Styles by class and the plain text styles go along with them, so
 * a change of theme means calling the function again.
 */
import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';
import type { FontStyle } from '../../core/theme/fonts';
import { accentColor, readableColor } from '../../core/theme/readableColor';
import { scaleSize } from '../../core/theme/scaleSize';
import type { Theme } from '../../core/theme/Theme';

const LINE_HEIGHT = 22;

/** How texts of the university are drawn, by the tag and the class of their elements. */
export function TagStyles(theme: Theme) {
  const { colors, dimensions, fonts } = theme;
  const { general_1, general_2, base } = colors;
  const accent = accentColor(theme);
  const title = readableColor(colors.secondary, base);
  // The font's own line height is dropped, so that only the styles that set a scaled one have any;
  // help texts go without.
  const { lineHeight: _, ...regular } = fonts.regular;

  const body = {
    ...regular,
    color: general_1,
    lineHeight: scaleSize(LINE_HEIGHT),
    marginVertical: dimensions.margin_s,
  };
  const detailText = { ...regular, color: general_1, lineHeight: scaleSize(LINE_HEIGHT) };
  const help = { ...regular, color: general_2, marginVertical: dimensions.margin_s };
  const struck: MixedStyleDeclaration = { textDecorationLine: 'line-through', textDecorationStyle: 'solid' };
  const underlined: MixedStyleDeclaration = { textDecorationLine: 'underline', textDecorationStyle: 'solid' };
  // The fonts are bold enough themselves: a browser would thicken their letters once more.
  const heading = (font: FontStyle, color = title): MixedStyleDeclaration => ({
    ...font,
    fontWeight: 'normal',
    color,
    marginVertical: dimensions.margin_m,
  });

  // Both tables spread this first, so an entry of the same name further down in them would win.
  // `li` looks like `body` but without its margin, which would push the items apart. The last
  // three headings pass `general_1` in place of the default title colour.
  const common: MixedStyleRecord = {
    li: { ...body, marginVertical: 0 },
    h1: heading(fonts.roboto_bold_24),
    h2: heading(fonts.roboto_medium_21),
    h3: heading(fonts.roboto_medium_18),
    h4: heading(fonts.roboto_bold_14, general_1),
    h5: heading(fonts.medium, general_1),
    h6: heading(fonts.mediumSmall, general_1),
  };
  const tagsDetailStyles: MixedStyleRecord = {
    ...common,
    strong: body,
    em: { ...regular, color: general_1, marginVertical: dimensions.margin_s },
    s: { ...struck, color: general_1, marginVertical: dimensions.margin_s },
    u: { ...underlined, color: general_1, marginVertical: dimensions.margin_s },
    p: body,
    a: { ...body, ...underlined, color: accent },
    ul: { paddingLeft: dimensions.margin_m },
    pre: body,
  };
  // Of the entries added here, only `p`, `a` and `pre` have a vertical margin, which they take
  // from `help`; in the detail table `em`, `s` and `u` have one too.
  const tagsHelpStyles: MixedStyleRecord = {
    ...common,
    // Its numbers stand beside texts that look like this.
    ol: detailText,
    ul: detailText,
    strong: { ...regular, color: general_2 },
    em: { ...regular, color: general_2 },
    s: { ...struck, color: general_2 },
    u: { ...underlined, color: general_2 },
    p: help,
    a: { ...help, ...underlined, color: accent },
    pre: help,
  };
  const classesStyles: MixedStyleRecord = {
    'align-center': { alignSelf: 'center' },
    'align-right': { alignSelf: 'flex-end' },
    'text-align-center': { alignSelf: 'center', textAlign: 'center' },
    'text-align-right': { alignSelf: 'flex-end', textAlign: 'right' },
    'text-align-justify': { color: general_1 },
  };
  // `families` tells the renderer which fonts it may use. Several fonts can share a family, and
  // the Set names it once.
  return {
    tagsDetailStyles,
    tagsHelpStyles,
    classesStyles,
    /** Text that stands in no tag. */
    detailText,
    helpText: { ...regular, color: general_2 },
    families: [...new Set(Object.values(fonts).map(({ fontFamily }) => fontFamily))],
  };
}
