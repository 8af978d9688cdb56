/*
 * Draws a centred, wrapping row of social network icons from a list of links. Each entry's `icon`
 * is looked up as a known network, whose picture then comes from the theme, and a press opens the
 * entry's address outside the app.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { openOutside } from '../openOutside';
import { networkIcon } from '../pictures/networkIcons';
import { Touchable } from './Touchable';

/** A link to one of the social networks that the app has a picture of. */
export interface SocialLink {
  icon?: string;
  link_social_network?: string;
  /** The address where the other one is empty. */
  url?: string;
  name?: string;
}

/**
 * The tile's opacity is a suffix on the colour's text, so `terciary` must be written in a form
 * that accepts one.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: dimensions.margin_m },
    link: {
      width: dimensions.image_xs,
      height: dimensions.image_xs,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: `${colors.terciary}${dimensions.opacity_s}`,
    },
  });

export function MenuFooterSocial({ data, style }: { data: readonly SocialLink[]; style?: StyleProp<ViewStyle> }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={[styles.row, style]} testID="menuFooterSocial">
      {data.map(({ icon, link_social_network, url, name }, index) => {
        // An entry without a known network is left out entirely, even when it has a valid address.
        const network = networkIcon(icon);
        if (!network) return null;
        const Icon = images[network];
        // `||` makes an empty first address fall back to `url`. If both are empty the icon is
        // still drawn, but pressing it does nothing.
        const link = link_social_network || url;
        // The index in the key keeps two entries with the same icon apart. It counts the skipped
        // entries as well, because it comes from the full list.
        return (
          <Touchable
            key={`${icon}/${index}`}
            style={styles.link}
            accessibilityRole="link"
            accessibityText={name}
            onPress={() => link && openOutside(link)}
          >
            <Icon
              width={dimensions.icon_size}
              height={dimensions.icon_size}
              stroke={readableColor(colors.terciary, colors.general_3)}
              strokeWidth={dimensions.icons_stroke_width_normal}
            />
          </Touchable>
        );
      })}
    </View>
  );
}
