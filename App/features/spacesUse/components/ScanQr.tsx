/*
 * Draws a card with an icon and a caption, and passes a press on to its caller. It starts no scan
 * itself, so whoever shows the card must open the scanner.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

/**
 * The width is set but the height is only a minimum, so a longer translation can make the card
 * taller; `surface` grows to fill it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { alignSelf: 'center', minHeight: dimensions.image_m, width: dimensions.image_l },
    surface: { flexGrow: 1 },
    content: { alignItems: 'center', justifyContent: 'center', gap: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.general_1, textAlign: 'center' },
  });

export function ScanQr({ onPress }: { onPress: () => void }) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card onPress={onPress} containerStyle={styles.card} style={styles.surface} contentStyle={styles.content}>
      <ThemeIcon icon={images.qrCode} size={dimensions.circularButtonSmall} />
      <Text style={styles.text}>{t('qr_title_button')}</Text>
    </Card>
  );
}
