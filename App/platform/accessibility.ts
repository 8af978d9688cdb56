import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Moves the screen reader to the element. */
export function focusElement(ref: RefObject<View | null>): void {
  if (ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
}

/** The keyboard's focus is a browser's: a phone's screen reader finds its place by itself. */
export const keepFocus = (_content: RefObject<View | null>, _isReturn: boolean): (() => void) | undefined => undefined;
export const returnFocus = (): void => undefined;

export const isScreenReaderOn = (): Promise<boolean> => AccessibilityInfo.isScreenReaderEnabled();

export function onScreenReaderChange(listener: (isOn: boolean) => void): () => void {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
}

export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
