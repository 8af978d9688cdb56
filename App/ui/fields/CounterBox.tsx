import { type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { leaveSpot } from '../../platform/touches';
import { Touchable } from '../buttons/Touchable';
import { Card } from '../cards/Card';
import { useFieldValue } from '../hooks/useFieldValue';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface CounterBoxHandle {
  /** Shows the value, or 0, and reports nothing. */
  resetValue: (value?: number) => void;
}

export interface CounterBoxProps<Type, Code> {
  ref?: Ref<CounterBoxHandle>;
  /** What one press adds or takes away. */
  factor?: number;
  defaultValue?: number;
  /** The number that the caller holds: the counter follows its changes. */
  value?: number;
  onPressCount?: (value: number, typeTask: Type | undefined, codeTask: Code | undefined, isUp: boolean) => void;
  /** Handed back with each step, as the code is. */
  typeTask?: Type;
  codeTask?: Code;
  /** What is counted, for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: { minWidth: dimensions.counter_width },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 0 },
    button: {
      width: dimensions.size_48,
      height: dimensions.size_48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: dimensions.border_radius_regular,
    },
    unable: { opacity: 0.3 },
    value: { ...fonts.mediumRegular, flexShrink: 1, color: colors.general_1 },
  });

/** Parts of an hour are minutes. */
function write(value: number): string {
  const all = Math.round(value * 60);
  const minutes = all % 60;
  return minutes === 0 ? String(all / 60) : `${Math.floor(all / 60)}:${String(minutes).padStart(2, '0')}`;
}

/** A number between a minus and a plus. It never falls below 0. */
export function CounterBox<Type, Code>({
  ref,
  factor = 0.5,
  defaultValue = 0,
  value: held,
  onPressCount,
  typeTask,
  codeTask,
  label = '',
  style,
}: CounterBoxProps<Type, Code>) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [value, setValue] = useFieldValue(held, defaultValue);
  useImperativeHandle(ref, () => ({ resetValue: (next = 0) => setValue(next) }), []);

  const step = (isUp: boolean) => {
    // As good as typed: the button that saves it may be right below.
    leaveSpot();
    const next = isUp ? value + factor : Math.max(value - factor, 0);
    setValue(next);
    onPressCount?.(next, typeTask, codeTask, isUp);
  };
  const isEmpty = value <= 0;
  return (
    <Card containerStyle={[styles.box, style]} contentStyle={styles.row} testID="CounterBox">
      <Touchable
        onPress={() => step(false)}
        disabled={isEmpty}
        accessibityText={`${label} −`.trim()}
        accessibilityState={{ disabled: isEmpty }}
        style={styles.button}
      >
        {/* On phones the opacity of an icon itself counts twice. */}
        <View style={isEmpty && styles.unable}>
          <ThemeIcon icon={images.minus} />
        </View>
      </Touchable>
      <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit accessibilityLiveRegion="polite">
        {write(value)}
      </Text>
      <Touchable onPress={() => step(true)} accessibityText={`${label} +`.trim()} style={styles.button}>
        <ThemeIcon icon={images.plus} />
      </Touchable>
    </Card>
  );
}
