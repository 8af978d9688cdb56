import type { ViewProps } from 'react-native';

/** Lets a screen reader's user move a row of a list by its grip, one place at a time. */
export const moveSupport = (label: string, move: (places: number) => void): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? -1 : 1),
});
