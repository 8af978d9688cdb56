import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';

interface LabelTextProps {
  label: string;
  value?: string | number;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    label: { ...fonts.small, color: colors.general_2 },
    value: { ...fonts.mediumRegular, color: colors.general_1 },
  });

export function LabelText({ label, value, style }: LabelTextProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={style} accessible>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}
