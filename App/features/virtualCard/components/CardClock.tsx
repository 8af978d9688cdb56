import { StyleSheet, Text, View } from 'react-native';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useClock } from '../../../ui/hooks/useClock';
import { LottieAnimation } from '../../../ui/pictures/LottieAnimation';

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const color = readableColor(colors.white, colors.primary);
  return {
    color,
    ...StyleSheet.create({
      row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
      animation: { width: dimensions.iconSmall, height: dimensions.iconSmall },
      // Digits of one width, or the line would tremble at each second.
      time: { ...fonts.regular, color, fontVariant: ['tabular-nums'] },
    }),
  };
};

/** It ticks, so that whoever checks the card sees that it is no picture of one. Each tick renders only the clock. */
export function CardClock() {
  const styles = useStyles(getStyles);
  const datetime = useClock('DD/MM/YY HH:mm:ss');
  return (
    <View style={styles.row}>
      <LottieAnimation name="clockAnimation" color={styles.color} style={styles.animation} />
      <Text style={styles.time}>{datetime}</Text>
    </View>
  );
}
