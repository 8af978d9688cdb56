/*
 * Draws a square and a label that act as one control: a press on either runs the same handler,
 * which reports, announces and stores the flipped value. The tick lives in this component's own
 * state, so the parent learns of changes through `onPress` and can change the value later only
 * through the ref handle. That second path touches the state alone, with no callback and no
 * announcement.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { accentColor, readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { checkBoxLabel } from '../texts/accessibilityTexts';
import { TextLink } from '../texts/TextLink';
import { announceChoice } from './announceChoice';

export interface CheckBoxHandle {
  /** Sets the value and reports nothing. */
  select: (isTicked?: boolean) => void;
}

export interface CheckBoxProps {
  /**
   * Changing `defaultValue` after the first render has no effect, so a form that has to reset the
   * box needs this ref.
   */
  ref?: Ref<CheckBoxHandle>;
  /** The first value only. */
  defaultValue?: boolean;
  /**
   * Receives the new value, not the old one, and runs before the box itself is redrawn.
   */
  onPress?: (isTicked: boolean) => void;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** A text to be pressed on its own, right after the label. */
  innerLabel?: string;
  innerLabelStyle?: StyleProp<TextStyle>;
  innerLabelOnPress?: () => void;
}

/**
 * Takes the whole theme rather than its parts because `accentColor` needs it.
 */
const getStyles = (theme: Theme) => {
  const { colors, dimensions, fonts } = theme;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    square: {
      width: dimensions.margin_l,
      height: dimensions.margin_l,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: dimensions.icons_stroke_width,
      borderColor: accentColor(theme),
      borderRadius: dimensions.border_radius_regular,
    },
    ticked: { backgroundColor: colors.terciary },
    label: { ...fonts.regular, color: colors.general_2, flexShrink: 1, marginLeft: dimensions.margin_s },
  });
};

export function CheckBox({
  ref,
  defaultValue = false,
  onPress,
  label,
  labelStyle,
  containerStyle,
  innerLabel,
  innerLabelStyle,
  innerLabelOnPress,
}: CheckBoxProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [isTicked, setIsTicked] = useState(defaultValue);
  // The empty list is enough because the handle uses only the state setter, which React keeps the
  // same for the component's whole life. `select()` without a value unticks the box.
  useImperativeHandle(ref, () => ({ select: (value = false) => setIsTicked(value) }), []);

  // Works from the value of the current render, so the caller, the announcement and the state
  // agree: an unticked box passes `true` to all three.
  const press = () => {
    onPress?.(!isTicked);
    announceChoice(t('checkbox'), !isTicked);
    setIsTicked(!isTicked);
  };
  return (
    <View style={[styles.row, containerStyle]}>
      <Touchable
        style={[styles.square, isTicked && styles.ticked]}
        reach={dimensions.margin_l}
        activeOpacity={1}
        onPress={press}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isTicked }}
        accessibityText={checkBoxLabel(label, isTicked)}
        testID="CheckBox"
      >
        {isTicked && <ThemeIcon icon={images.check} small color={readableColor(colors.white, colors.terciary)} />}
      </Touchable>
      {/* The screen reader meets the label with the square. */}
      <Text style={[styles.label, labelStyle]} onPress={press} aria-hidden={!innerLabel}>
        {label}
        {!!innerLabel && (
          <TextLink style={innerLabelStyle} onPress={innerLabelOnPress}>
            {innerLabel}
          </TextLink>
        )}
      </Text>
    </View>
  );
}
