/*
 * Shows a warning as a card with a triangle icon and a text, which the caller passes in already
 * translated.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { backgroundColor: colors.warning, borderRadius: dimensions.border_radius_small },
    content: { flexDirection: 'row', gap: dimensions.margin_s, padding: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.warning_text, flex: 1 },
  });

export function TutorStatus({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The caller's style goes to the container and the warning colours to the card itself, so
  // placing the card doesn't replace its look. Icon and text share one colour.
  return (
    <Card notShadow containerStyle={style} style={styles.card} contentStyle={styles.content} testID="TutorStatus">
      <ThemeIcon icon={images.alertTriangle} small color={colors.warning_text} />
      <Text style={styles.text}>{text}</Text>
    </Card>
  );
}
