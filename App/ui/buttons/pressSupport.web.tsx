import {
  type AccessibilityRole,
  type AccessibilityState,
  type LayoutChangeEvent,
  StyleSheet,
  View,
} from 'react-native';
import { MIN_TARGET } from './touchTarget';

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: MIN_TARGET,
    minHeight: MIN_TARGET,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});

const area = <View style={styles.area} />;

/** A browser knows no touch margins: an invisible first child, under the content, takes the touches beside it. */
export const useTouchTarget = (onLayout?: (event: LayoutChangeEvent) => void) => ({
  hitSlop: undefined,
  onLayout,
  area,
});

/** Browsers read states as ARIA attributes, and a chosen button as a pressed one. */
export function stateProps(role: AccessibilityRole, state?: AccessibilityState) {
  if (!state) return {};
  return {
    [role === 'button' ? 'aria-pressed' : 'aria-selected']: state.selected,
    'aria-checked': state.checked,
    'aria-disabled': state.disabled,
    'aria-expanded': state.expanded,
    'aria-busy': state.busy,
  };
}
