/*
 * Draws a row of icon buttons, one for each link, and opens the pressed link outside the app. The
 * icon and the target are chosen independently: the icon comes from the link's `icon`, the kind of
 * target from its `name`.
 */
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconName } from '../../../Assets/images';
import { parseUrl } from '../../../core/DateUtils';
import { readableColor } from '../../../core/theme/readableColor';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { ContactButtonsStyles } from '../../../ui/buttons/ContactButtonsStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { openOutside } from '../../../ui/openOutside';
import { networkIcon } from '../../../ui/pictures/networkIcons';
import { actionLabel } from '../../../ui/texts/accessibilityTexts';
import type { SocialNetworkLink } from './socialAccounts';

/**
 * Keys are in lower case because the lookup lowers the icon's name first. Undefined is allowed as
 * a key type so that a link without an icon can be looked up, and finds nothing.
 */
const OTHERS = new Map<string | undefined, IconName>([
  ['email', 'mail'],
  ['web', 'linkWeb'],
]);

/**
 * The match on 'Email' is exact, so 'email' would be treated as a web address. A link without an
 * address does nothing when pressed.
 */
function open({ name, link_social_network: link }: SocialNetworkLink): void {
  if (link) openOutside(name === 'Email' ? `mailto:${link}` : parseUrl(link));
}

interface SocialNetworksButtonsProps {
  data: readonly SocialNetworkLink[];
  /** Of each button. */
  style?: StyleProp<ViewStyle>;
}

export function SocialNetworksButtons({ data, style }: SocialNetworksButtonsProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const { containerSocial } = useStyles(ContactButtonsStyles);
  // The name set by the nearest `ActionSubject` above, which tells equal links of different
  // accounts apart in the spoken label.
  const account = use(ActionSubject);
  return (
    <View style={containerSocial}>
      {data.map((link, index) => {
        // Known networks come first, then the two extra icons, then the default: 'Web', if no
        // network icon matches, becomes 'web' and gives 'linkWeb'.
        const Icon = images[networkIcon(link.icon) ?? OTHERS.get(link.icon?.toLowerCase()) ?? 'defaultIcon'];
        return (
          <Touchable
            key={index}
            style={style}
            accessibilityRole="link"
            accessibityText={actionLabel(link.name ?? '', account)}
            onPress={() => open(link)}
            testID="button"
          >
            <Icon
              width={dimensions.icon_size}
              height={dimensions.icon_size}
              stroke={readableColor(colors.terciary, colors.base)}
              strokeWidth={dimensions.icons_stroke_width}
            />
          </Touchable>
        );
      })}
    </View>
  );
}
