/*
 * Draws a card that shows a chosen value, or a placeholder while there is none, and opens whatever
 * the caller ties to its press. The text inside is grouped into one element for screen readers,
 * with a label built from the field's name, the value and, where given, the options.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from '../cards/Card';
import { useLargeLetters } from '../hooks/useLetterScale';
import { selectorLabel, selectorLabelShort } from '../texts/accessibilityTexts';

export interface SelectorCardProps {
  /** The name of the chosen option. */
  value?: string;
  /** The small text above the value. */
  label?: string;
  /**
   * Shown as the placeholder; it isn't handed out as a value.
   */
  defaultValue?: string;
  /**
   * Names the field for screen readers and goes before `defaultValue`. It isn't drawn.
   */
  defaultLabel?: string;
  /** Screen readers tell their number; absent where the choice isn't one of a list. */
  options?: readonly unknown[] | null;
  /**
   * Puts "* " before the placeholder, so the star goes away once there is a value.
   */
  required?: boolean;
  disabled?: boolean;
  /**
   * The most lines the value may take, raised to at least 2 with large letters, where one line
   * would cut off more of it.
   */
  numberOfLines?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { minHeight: dimensions.margin_xxxl, justifyContent: 'center', paddingVertical: dimensions.margin_s / 2 },
    disabled: { backgroundColor: colors.general_3 },
    arrow: { marginVertical: 0 },
    label: { ...fonts.roboto_regular_10, color: colors.general_2 },
    value: { ...fonts.mediumRegular, color: colors.general_1 },
    placeholder: { ...fonts.mediumRegular, color: colors.general_2 },
  });

export function SelectorCard({
  value,
  label,
  defaultValue,
  defaultLabel,
  options,
  required,
  disabled,
  numberOfLines = 1,
  onPress,
  style,
}: SelectorCardProps) {
  const styles = useStyles(getStyles);
  const hasLargeLetters = useLargeLetters();
  // `??` keeps an empty `defaultLabel` as the name; just null or undefined passes on to the next.
  const name = defaultLabel ?? defaultValue ?? '';
  // Disabled, the card loses its press handler and its arrow as well as changing colour. `options`
  // decides the label by being undefined or not: null still counts as a list. An empty `value` is
  // treated like none and shows the placeholder.
  return (
    <Card
      onPress={disabled ? undefined : onPress}
      activeOpacity={1}
      showArrowIcon={!disabled}
      arrowStyle={styles.arrow}
      adjustToContainer
      containerStyle={style}
      style={disabled && styles.disabled}
      contentStyle={styles.content}
    >
      <View
        accessible
        role="group"
        accessibilityLabel={
          options === undefined ? selectorLabelShort(name, value) : selectorLabel(name, value, options)
        }
      >
        {!!label && <Text style={styles.label}>{label}</Text>}
        <Text
          style={value ? styles.value : styles.placeholder}
          numberOfLines={hasLargeLetters ? Math.max(numberOfLines, 2) : numberOfLines}
        >
          {value || `${required ? '* ' : ''}${defaultValue ?? ''}`}
        </Text>
      </View>
    </Card>
  );
}
