import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import dayjs from '../../../core/dayjs';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { startInterval } from '../../../platform/timers';
import { useFocus } from '../../../ui/hooks/useFocus';
import { LottieAnimation } from '../../../ui/pictures/LottieAnimation';

const SECOND = 1000;

const now = () => dayjs().format('DD/MM/YY HH:mm:ss');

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

/** It ticks, so that whoever checks the card sees that it is no picture of one. Each tick draws only the clock. */
export function CardClock() {
  const styles = useStyles(getStyles);
  const [datetime, setDatetime] = useState(now);
  useFocus(() => {
    const tick = () => setDatetime(now());
    tick();
    return startInterval(tick, SECOND);
  });
  return (
    <View style={styles.row}>
      <LottieAnimation name="clockAnimation" color={styles.color} style={styles.animation} />
      <Text style={styles.time}>{datetime}</Text>
    </View>
  );
}
