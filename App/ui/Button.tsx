/*
 * Draws a pressable row of an optional icon, an optional label and an optional second icon. Size,
 * stroke and colour are settled once and shared by both icons, while the label takes its style
 * from the shared button styles. Whatever the caller passes as a style comes last and wins.
 */
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { ButtonStyles } from './ButtonStyles';
import type { IconComponent } from './icon';
import { readableColor } from './readableColor';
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
  accessibityText?: string;
}

export function Button({
  onPress,
  label,
  icon: Icon,
  iconLeft: IconLeft,
  textIconColor,
  small,
  iconSize,
  strokeWidth,
  labelStyle,
  style,
  activeFlex,
  accessibityText,
}: ButtonProps) {
  const { theme, secondaryLight } = useTheme();
  const { colors, dimensions } = theme;
  const styles = useStyles(ButtonStyles);
  // White gives way to black where the theme reports a light secondary colour. Only the theme's
  // own white is exchanged; other colours pass unchanged, and an absent one stays undefined, so
  // that icons and label each use their own default.
  const color = textIconColor === colors.white && secondaryLight ? colors.black : textIconColor;
  // An explicit size beats the small flag: small with iconSize 30 gives a 30 wide icon that still
  // has the thinner or thicker stroke chosen for small.
  const size = iconSize ?? (small ? dimensions.icon_size_small : dimensions.icon_size);
  const iconProps = {
    width: size,
    height: size,
    stroke: color ?? readableColor(colors.terciary, colors.base),
    strokeWidth: strokeWidth ?? (small ? dimensions.icons_stroke_width_medium : dimensions.icons_stroke_width),
  };
  return (
    <Touchable
      style={[styles.buttonContainer, style]}
      onPress={onPress}
      activeOpacity={onPress ? 0.5 : 1}
      activeFlex={activeFlex}
      accessibityText={accessibityText}
    >
      {Icon && <Icon {...iconProps} />}
      {!!label && <Text style={[styles.getDefaultLabel(small, !!Icon, color), labelStyle]}>{label}</Text>}
      {IconLeft && <IconLeft {...iconProps} />}
    </Touchable>
  );
}
