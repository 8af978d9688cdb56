import type { ReactNode, Ref } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type View,
  type ViewStyle,
} from 'react-native';
import { leaveSearchField, stateProps, useTouchTarget } from './pressSupport';

export interface TouchableProps {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  onLongPress?: () => void;
  activeOpacity?: number;
  /** Takes an equal share of its row, whatever `style` says. */
  activeFlex?: boolean;
  disabled?: boolean;
  /** How far around its drawing a touch counts, where no other control is nearer; at least to 44 points. */
  reach?: number;
  /** Its children are reached one by one, instead of the whole as one element. */
  notAccessible?: boolean;
  accessibityText?: string;
  accessibilityRole?: AccessibilityRole;
  accessibilityState?: AccessibilityState;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

const styles = StyleSheet.create({ activeFlex: { flex: 1 } });

export function Touchable({
  children,
  style,
  onPress,
  activeFlex,
  disabled,
  reach,
  notAccessible,
  accessibityText,
  accessibilityRole = 'button',
  accessibilityState,
  onLayout,
  testID = 'touchableOpacity',
  ...handlers
}: TouchableProps) {
  const { area, ...target } = useTouchTarget(reach, onLayout);
  return (
    <TouchableOpacity
      {...handlers}
      {...target}
      onPress={
        onPress &&
        (() => {
          onPress();
          leaveSearchField();
        })
      }
      {...(notAccessible ? undefined : stateProps(accessibilityRole, accessibilityState))}
      style={[style, activeFlex && styles.activeFlex]}
      disabled={disabled}
      accessible={!notAccessible}
      focusable={!notAccessible}
      accessibilityRole={notAccessible ? undefined : accessibilityRole}
      accessibilityLabel={accessibityText}
      testID={testID}
    >
      {!disabled && area}
      {children}
    </TouchableOpacity>
  );
}
