import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { ButtonStyles } from './ButtonStyles';
import { Touchable } from './Touchable';

export interface ButtonProps {
  onPress?: () => void;
  label?: string;
  icon?: IconComponent;
  /** Drawn after the label, to its right. */
  iconLeft?: IconComponent;
  textIconColor?: string;
  small?: boolean;
  iconSize?: number;
  strokeWidth?: number;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  activeFlex?: boolean;
  disabled?: boolean;
  /** Keeps its place and the focus, and takes no press. */
  busy?: boolean;
  accessibityText?: string;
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
  accessibityText,
}: ButtonProps) {
  const { theme, secondaryLight } = useTheme();
  const { colors } = theme;
  const styles = useStyles(ButtonStyles);
  const activeColor = textIconColor === colors.white && secondaryLight ? colors.black : textIconColor;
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
      accessibityText={accessibityText}
    >
      {icon && <ThemeIcon {...look} icon={icon} />}
      {!!label && <Text style={[styles.getDefaultLabel(small, !!icon, color), labelStyle]}>{label}</Text>}
      {iconLeft && <ThemeIcon {...look} icon={iconLeft} />}
    </Touchable>
  );
}
