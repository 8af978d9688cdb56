/*
 * Draws a coloured box with an icon at the left and a translated title above a translated
 * explanation at its right. It takes no props and keeps no state, so whoever renders it decides
 * when the notice applies.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

/**
 * `flex: 1` gives the texts the width that the icon leaves, so that a long translation wraps
 * within the box instead of running out of it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.info,
    },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    title: { ...fonts.mediumSmall, color: colors.general_1 },
    text: { ...fonts.regular, color: colors.general_1 },
  });

/** Says why the roll can't be called any more. */
export function ClosedMinutes() {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.box}>
      <ThemeIcon icon={images.info} color={colors.general_1} small />
      <View style={styles.texts}>
        <Text style={styles.title}>{t('assist_control_introduction_closed_minutes')}</Text>
        <Text style={styles.text}>{t('assist_control_description_closed_minutes')}</Text>
      </View>
    </View>
  );
}
