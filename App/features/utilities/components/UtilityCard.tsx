/*
 * Shows one recommended app or web service as a card, with up to two buttons: one opens the store
 * of the phone in hand, the other the web address. A missing field leaves out its picture, text or
 * button. A store link that can't be opened ends in an alert that names the store.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { openUrl } from '../../../core/openUrl';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { showAlert } from '../../../platform/showAlert';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Card } from '../../../ui/cards/Card';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { openOutside } from '../../../ui/openOutside';
import { RemoteImage } from '../../../ui/pictures/RemoteImage';
import type { Utility } from '../UtilitiesApi';

/**
 * The minimum height with `space-between` keeps the buttons at the bottom of a card with little
 * text, and `flexWrap` lets the second one drop to a new row when the labels are long.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { minHeight: dimensions.card_l, justifyContent: 'space-between', gap: dimensions.margin_m },
    heading: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    image: { width: dimensions.image_xs, height: dimensions.image_xs, borderRadius: dimensions.border_radius_small },
    title: { ...fonts.medium, flex: 1, color: colors.general_1 },
    description: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: dimensions.margin_s },
  });

/**
 * Worked out once, as the platform can't change while the app runs. Anything but iOS counts as
 * Android.
 */
const isAppleStore = Platform.OS === 'ios';

/**
 * The catch handles a rejected `openUrl`, so a press leaves no unhandled rejection. On iOS the
 * alert speaks of the 'App Store', elsewhere of the 'Google Play Store'.
 */
const openStore = (link: string) =>
  openUrl(link).catch(() => showAlert(`Please check for the ${isAppleStore ? 'App' : 'Google Play'} Store`));

export function UtilityCard({ data }: { data: Utility }) {
  const styles = useStyles(getStyles);
  const { card } = useStyles(DirectoryListStyles);
  const { title, description, image, link_ios, link_android, link_external: page } = data;
  // There is no fallback to the other store: on an iPhone, a utility with just `link_android` gets
  // no store button.
  const store = isAppleStore ? link_ios : link_android;
  return (
    <Card containerStyle={card} contentStyle={styles.content} testID="utility">
      <View>
        <View style={styles.heading}>
          {!!image && <RemoteImage address={image} style={styles.image} />}
          <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
            {title}
          </Text>
        </View>
        {!!description && (
          <Text style={styles.description} numberOfLines={4}>
            {description}
          </Text>
        )}
      </View>
      <View style={styles.buttons}>
        {!!store && <FullButton title={t('utilities_open_market')} onPress={() => openStore(store)} useSmallStyle />}
        {!!page && <FullButton title={t('utilities_open_web')} onPress={() => openOutside(page)} useSmallStyle />}
      </View>
    </Card>
  );
}
