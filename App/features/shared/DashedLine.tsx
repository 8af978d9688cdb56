import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';

// Phones draw dashes only around a whole box, so all but its upper side is cut off.
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    line: { height: dimensions.border_m, overflow: 'hidden' },
    box: {
      height: dimensions.margin_m,
      borderWidth: dimensions.border_m,
      borderStyle: 'dashed',
      borderColor: colors.general_3,
    },
  });

interface DashedLineProps {
  /** Where the ground is another one than the cards'. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function DashedLine({ color, style }: DashedLineProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={[styles.line, style]}>
      <View style={[styles.box, color && { borderColor: color }]} />
    </View>
  );
}
