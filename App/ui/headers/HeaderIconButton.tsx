/*
 * Wraps an icon in a touchable square and settles its colour from the theme unless the caller
 * gives one. It keeps no state; a button that can be on or off passes its fill and
 * accessibilityState anew.
 */
import type { AccessibilityState, StyleProp, ViewStyle } from 'react-native';
import type { IconComponent } from '../../core/theme/icon';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ButtonStyles } from '../buttons/ButtonStyles';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface HeaderIconButtonProps {
  icon: IconComponent;
  /**
   * What a screen reader says, as the icon has no text.
   */
  label: string;
  onPress?: () => void;
  /** White when absent, or what else can be read on the bar. */
  color?: string;
  /**
   * Passed to the icon as given; unlike color it has no default here.
   */
  fill?: string;
  /**
   * Comes after the square style, so it can override its measures.
   */
  style?: StyleProp<ViewStyle>;
  accessibilityState?: AccessibilityState;
  testID?: string;
}

/** The square icon button of the headers. */
export function HeaderIconButton({
  icon,
  label,
  onPress,
  color,
  fill,
  style,
  accessibilityState,
  testID,
}: HeaderIconButtonProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  return (
    <Touchable
      style={[styles.buttonContainerSquare, style]}
      onPress={onPress}
      accessibityText={label}
      accessibilityState={accessibilityState}
      testID={testID}
    >
      <ThemeIcon icon={icon} color={color ?? readableColor(colors.white, colors.primary)} fill={fill} />
    </Touchable>
  );
}
