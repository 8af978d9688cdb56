/*
 * Draws a section heading with the brand line below it; the text has the header role, so that
 * screen readers can jump to it, and the line's own bottom margin is set to zero, leaving the
 * view's padding.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { BrandLineIcon } from '../../ui/pictures/BrandLineIcon';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    header: { padding: dimensions.margin_m },
    headerText: { ...fonts.title, color: colors.general_1 },
    brandLine: { marginBottom: 0 },
  });

export function HeaderWithBrandLine({ header }: { header: string }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.header}>
      <Text style={styles.headerText} accessibilityRole="header">
        {header}
      </Text>
      <BrandLineIcon style={styles.brandLine} />
    </View>
  );
}
