/*
 * Draws a card with a name, an optional description and a row of link buttons. The name is also
 * provided as the subject of those buttons, which read it from context for their spoken labels. So
 * the buttons have to stay inside the `ActionSubject`, or several cards on a screen would offer
 * links that sound alike.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SocialNetworksButtons } from './SocialNetworksButtons';
import type { SocialAccount } from './socialAccounts';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    texts: { marginBottom: dimensions.margin_m },
    name: { ...fonts.medium, color: colors.general_1 },
    description: { ...fonts.regular, color: colors.general_2 },
    button: {
      height: dimensions.margin_xl,
      marginLeft: dimensions.margin_xl,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });

/** An account or an association, with a button for each of its links. */
export function SocialCard({ data, style }: { data: SocialAccount; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(getStyles);
  // `main` may come as a number or as text, and the text '0' is truthy, hence the comparison as a
  // string: 1 and '1' make the card stand out, while 0, '0', null and an empty string don't.
  const { name, description, main, socialNetworks } = data;
  return (
    <View testID="socialCard">
      <LeftBorderCard standOutCard={!!main && String(main) !== '0'} style={style}>
        <View style={styles.texts}>
          <Text style={styles.name} accessibilityRole="header">
            {name}
          </Text>
          <BrandLineIcon />
          {!!description && <Text style={styles.description}>{description}</Text>}
        </View>
        <ActionSubject value={name}>
          <SocialNetworksButtons data={socialNetworks} style={styles.button} />
        </ActionSubject>
      </LeftBorderCard>
    </View>
  );
}
