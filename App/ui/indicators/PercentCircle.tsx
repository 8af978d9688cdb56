import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '../../core/theme/ThemeProvider';
import { progressProps } from './progressProps';

export interface PercentCircleProps {
  /** The fraction shown: 0.5 is half. Less than nothing is empty, more than the whole is full. */
  percent: number;
  radius?: number;
  borderWidth?: number;
  color?: string;
  showPercentText?: boolean;
  styleText?: StyleProp<TextStyle>;
  /** What the share is of, for screen readers; only where it isn't written beside it. */
  label?: string;
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});

export function PercentCircle({
  percent,
  radius,
  borderWidth,
  color,
  showPercentText,
  styleText,
  label,
}: PercentCircleProps) {
  const { colors, dimensions } = useTheme().theme;
  const outer = radius ?? dimensions.margin_m;
  const width = borderWidth ?? outer / 2;
  const value = Math.min(Math.max(percent || 0, 0), 1) * 100;
  const ring = { cx: outer, cy: outer, r: outer - width / 2, strokeWidth: width };
  const length = 2 * Math.PI * ring.r;
  const size = { width: outer * 2, height: outer * 2 };
  return (
    <View
      style={[styles.circle, size]}
      // The text in the ring is read by itself.
      {...(label || !showPercentText ? progressProps(value / 100, label) : undefined)}
    >
      <Svg {...size} style={styles.ring}>
        <Circle {...ring} fill={colors.base} stroke={colors.general_3} />
        <Circle
          {...ring}
          fill="none"
          stroke={color ?? (value < 100 ? colors.status_yellow : colors.status_red)}
          strokeDasharray={[(length * value) / 100, length]}
        />
      </Svg>
      {showPercentText && <Text style={styleText}>{`${Math.round(value)}%`}</Text>}
    </View>
  );
}
