/*
 * Shows a small centred card with a title and a link that calls openWifiModal. MapFooter mounts it
 * while the wifi layer is active.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { TextLink } from '../../../ui/texts/TextLink';

/**
 * The link colour goes through readableColor with the base colour as its ground, instead of using
 * the primary colour directly.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.card_l, alignSelf: 'center' },
    content: { alignItems: 'center', padding: dimensions.margin_s, gap: dimensions.margin_s },
    title: { ...fonts.mediumSmall, color: colors.general_1, textAlign: 'center' },
    link: { ...fonts.small, color: readableColor(colors.primary, colors.base), textAlign: 'center' },
  });

/** Leads to what is said about the Wi-Fi while its zones are on the map. */
export function MapWifiCard({ openWifiModal }: { openWifiModal: () => void }) {
  const styles = useStyles(getStyles);
  // Only the link reacts to a press; the card itself is given no onPress.
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <Text style={styles.title}>{t('card_l_title')}</Text>
      <TextLink onPress={openWifiModal} style={styles.link}>
        {t('card_l_button')}
      </TextLink>
    </Card>
  );
}
