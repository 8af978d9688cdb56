import { type DimensionValue, StyleSheet, Text } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    note: { ...fonts.regular, color: colors.general_2 },
    small: fonts.small,
  });

export function FormNote({ text, small, width }: { text: string; small?: boolean; width?: DimensionValue }) {
  const styles = useStyles(getStyles);
  return <Text style={[styles.note, small && styles.small, { width }]}>{text}</Text>;
}
