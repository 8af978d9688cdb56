/*
 * Wraps a single icon in a square touch area with a fixed icon size and stroke from the theme. The
 * back, close and favourite buttons beside it supply the icon, the spoken label and the colours,
 * so the look of header buttons is decided here.
 */
import type { AccessibilityState, StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { ButtonStyles } from './ButtonStyles';
import type { IconComponent } from './icon';
import { Touchable } from './Touchable';

export interface HeaderIconButtonProps {
  icon: IconComponent;
  /**
   * Spoken by screen readers only; nothing of it is drawn.
   */
  label: string;
  onPress?: () => void;
  color?: string;
  /**
   * Passed to the icon only when set, so that an icon keeps its own fill otherwise.
   */
  fill?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Lets a toggle tell screen readers its state, as the favourite button does with selected.
   */
  accessibilityState?: AccessibilityState;
  testID?: string;
}

/** The square icon button of the headers. */
export function HeaderIconButton({
  icon: Icon,
  label,
  onPress,
  color,
  fill,
  style,
  accessibilityState,
  testID,
}: HeaderIconButtonProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  return (
    <Touchable
      style={[styles.buttonContainerSquare, style]}
      onPress={onPress}
      accessibityText={label}
      accessibilityState={accessibilityState}
      testID={testID}
    >
      <Icon
        width={dimensions.icon_size}
        height={dimensions.icon_size}
        strokeWidth={dimensions.icons_stroke_width}
        stroke={color}
        {...(fill && { fill })}
      />
    </Touchable>
  );
}
