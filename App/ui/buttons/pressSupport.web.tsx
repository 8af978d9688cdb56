import { type KeyboardEvent, useCallback } from 'react';
import { type AccessibilityRole, type AccessibilityState, type LayoutChangeEvent, View } from 'react-native';
import { useTouchReach } from './useTouchReach';

/** A browser knows no touch margins: an invisible first child, under the content, takes the touches beside it. */
export function useTouchTarget(wished?: number, onLayout?: (event: LayoutChangeEvent) => void) {
  const { reach, measure } = useTouchReach(wished);
  const layOut = useCallback(
    (event: LayoutChangeEvent) => {
      const { nativeEvent } = event;
      if ('target' in nativeEvent && nativeEvent.target instanceof Element)
        measure(nativeEvent.target, nativeEvent.layout);
      onLayout?.(event);
    },
    [measure, onLayout],
  );
  const area = reach && (
    <View
      style={{ position: 'absolute', top: -reach.top, right: -reach.right, bottom: -reach.bottom, left: -reach.left }}
    />
  );
  return { hitSlop: undefined, onLayout: layOut, area };
}

/** Switches, check boxes and tabs promise the space bar; the runtime knows it for buttons only. */
const spaceBar = {
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    if (event.key === ' ') event.preventDefault(); // or the page would scroll
  },
  onKeyUp(event: KeyboardEvent<HTMLElement>) {
    if (event.key === ' ') event.currentTarget.click();
  },
};

/** For words that are pressed within a text: a browser knows the key only for links with an address. */
export const enterKey = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key === 'Enter') event.currentTarget.click();
  },
};

/** For a view around links that a renderer draws, which are no anchors either. */
export const enterKeyOnLinks = {
  onKeyDown({ key, repeat, target }: KeyboardEvent<HTMLElement>) {
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement) || target instanceof HTMLAnchorElement) return;
    if (target.getAttribute('role') === 'link') target.click();
  },
};

/** Browsers read states as ARIA attributes, and a chosen button as a pressed one. */
export function stateProps(role: AccessibilityRole, state: AccessibilityState = {}) {
  return {
    ...(role !== 'button' && role !== 'link' && spaceBar),
    [role === 'button' ? 'aria-pressed' : 'aria-selected']: state.selected,
    'aria-checked': state.checked,
    'aria-disabled': state.disabled,
    'aria-expanded': state.expanded,
    'aria-busy': state.busy,
  };
}

/** A press in a browser takes the focus from a field by itself. */
export const markSearchField = (_hasFocus: boolean): void => {};
export const leaveSearchField = (): void => {};
