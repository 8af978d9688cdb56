/*
 * Draws the row of icon, label and second icon on which the other labelled and round buttons
 * build. It decides one colour for all the parts, what screen readers say, and how the disabled
 * and busy states act on a press. Sizes left undefined are passed on as such for ThemeIcon to
 * settle.
 */
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { useActionLabel } from './actionSubject';
import { ButtonStyles } from './ButtonStyles';
import { Touchable } from './Touchable';

export interface ButtonProps {
  onPress?: () => void;
  label?: string;
  icon?: IconComponent;
  /** Rendered after the label, to its right. */
  iconLeft?: IconComponent;
  textIconColor?: string;
  small?: boolean;
  iconSize?: number;
  strokeWidth?: number;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  activeFlex?: boolean;
  /**
   * Greys the button and is passed to the touch area, unlike busy, which changes neither the
   * colour nor this flag.
   */
  disabled?: boolean;
  /** Keeps its place and the focus, and takes no press. */
  busy?: boolean;
  /** What it does, for screen readers, where no label says it. */
  action?: string;
  /** The whole of what screen readers say. */
  accessibityText?: string;
  testID?: string;
}

export function Button({
  onPress,
  label,
  icon,
  iconLeft,
  textIconColor,
  small,
  iconSize,
  strokeWidth,
  labelStyle,
  style,
  activeFlex,
  disabled,
  busy,
  action,
  accessibityText,
  testID,
}: ButtonProps) {
  const { theme, secondaryLight } = useTheme();
  const { colors } = theme;
  const styles = useStyles(ButtonStyles);
  // The action counts only without a visible label. If the hook returns nothing, a labelled button
  // gets no spoken text of its own, while an icon alone still has its action read out.
  const spokenLabel = useActionLabel(label || action) ?? (label ? undefined : action);
  const activeColor = textIconColor === colors.white && secondaryLight ? colors.black : textIconColor;
  // Disabled outranks a colour from the caller. Undefined is a valid result and makes the label
  // take the accent colour.
  const color = disabled ? colors.general_2 : activeColor;
  const look = { small, size: iconSize, strokeWidth, color };
  return (
    <Touchable
      style={[styles.buttonContainer, style]}
      onPress={busy ? undefined : onPress}
      activeOpacity={onPress ? 0.5 : 1}
      activeFlex={activeFlex}
      disabled={disabled}
      accessibilityState={busy ? { busy } : undefined}
      accessibityText={accessibityText ?? spokenLabel}
      testID={testID}
    >
      {icon && <ThemeIcon {...look} icon={icon} />}
      {!!label && <Text style={[styles.getDefaultLabel(small, !!icon, color), labelStyle]}>{label}</Text>}
      {iconLeft && <ThemeIcon {...look} icon={iconLeft} />}
    </Touchable>
  );
}
