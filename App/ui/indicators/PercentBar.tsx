/*
 * Draws a horizontal bar whose filled part shows a fraction. The fraction is clamped once, and
 * that one value sets the width of the fill, the end of the gradient and what progressProps tells
 * screen readers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../core/theme/ThemeProvider';
import { progressProps } from './progressProps';

export interface PercentBarProps {
  /** The fraction filled: 0.5 is half. Less than nothing is empty, more than the whole is full. */
  percent: number;
  height?: number;
  color?: string;
  useGradient?: boolean;
  /** What the share is of, for screen readers; only where it isn't written beside it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Opacity at the left end of the gradient. The right end rises with the share: half full it
 * reaches 0.4 + 0.6 * 0.5 = 0.7, and only a full bar ends opaque.
 */
const START_OPACITY = 0.4;

const styles = StyleSheet.create({ track: { flex: 1, flexDirection: 'row' } });

/**
 * Needs a colour that begins with #rrggbb: the first seven characters are kept, so an opacity
 * already in it is replaced. 0.4 gives 102, hence "66"; the padding keeps two digits for values
 * below 16.
 */
const withOpacity = (color: string, opacity: number) =>
  `${color.slice(0, 7)}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')}`;

export function PercentBar({
  percent,
  height,
  color,
  useGradient,
  label,
  style,
  testID = 'percentBar',
}: PercentBarProps) {
  const { colors, dimensions } = useTheme().theme;
  // `|| 0` turns NaN into an empty bar, which Math.min and Math.max would let through; 1.3 becomes
  // 1.
  const part = Math.min(Math.max(percent || 0, 0), 1);
  const size = height ?? dimensions.percentBar;
  const fill = color ?? colors.status_green;
  const shape: ViewStyle = { height: size, maxHeight: size, borderRadius: size / 2 };
  const filled: ViewStyle = { ...shape, width: `${part * 100}%` };
  return (
    <View
      style={[styles.track, shape, { backgroundColor: colors.general_3 }, style]}
      testID={testID}
      {...progressProps(part, label)}
    >
      {useGradient ? (
        <LinearGradient
          colors={[withOpacity(fill, START_OPACITY), withOpacity(fill, START_OPACITY + (1 - START_OPACITY) * part)]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={filled}
        />
      ) : (
        <View style={[filled, { backgroundColor: fill }]} />
      )}
    </View>
  );
}
