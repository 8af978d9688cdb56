/*
 * Turns a theme into the fixed styles of the small buttons plus functions for label styles that
 * depend on size, icon and colour. These functions share one helper, so font, colour and the gap
 * to the icon follow the same rules.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { accentColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';

/** What the small icon-and-label buttons share. */
export const ButtonStyles = (theme: Theme) => {
  const { dimensions, fonts } = theme;
  const accent = accentColor(theme);
  // The accent default applies when the colour is undefined, so callers may pass on an optional
  // colour as it is. Shrinking lets a long label give way instead of pushing the icon out.
  const label = (small?: boolean, marginLeft = 0, color = accent): TextStyle => ({
    ...(small ? fonts.small : fonts.regular),
    color,
    flexShrink: 1,
    marginLeft,
  });
  // Half the gap for small: a margin of 8 gives 4.
  const gap = (small?: boolean) => (small ? dimensions.margin_s / 2 : dimensions.margin_s);

  return {
    ...StyleSheet.create({
      buttonContainer: {
        flexDirection: 'row',
        alignItems: 'center',
        borderRadius: dimensions.border_radius_regular,
      },
      buttonContainerSquare: {
        width: dimensions.margin_xxxl,
        height: dimensions.margin_xxxl,
        alignItems: 'center',
        justifyContent: 'center',
      },
      calendarLabel: { ...fonts.regular, color: accent, marginLeft: dimensions.margin_s / 2 },
      mailboxLabel: { ...fonts.titilliumWebRegular, color: accent, marginLeft: dimensions.margin_m },
    }),
    getDefaultLabel: (small?: boolean, hasIcon?: boolean, color?: string) =>
      label(small, hasIcon ? gap(small) : 0, color),
    // Font and gap have separate flags here, so a regular label can follow a small icon; without
    // an icon the gap is 0.
    getDefaultLabel2: (small?: boolean, smallIcon?: boolean, showIcon?: boolean) =>
      label(small, showIcon ? gap(smallIcon) : 0),
    // Has a gap in every case, as it takes no flag for a missing icon.
    getNavigationLabel: (small?: boolean, smallIcon?: boolean, color?: string) => label(small, gap(smallIcon), color),
  };
};
