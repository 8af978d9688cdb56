import type { RefObject } from 'react';
import type { View } from 'react-native';
import { deviceAnswers, record } from './recorder.web';

/**
 * In a browser this is the keyboard's focus too: only an element that takes keys may have it, and what is inside
 * the element keeps it, or a field that grows while one types would lose it.
 */
export function focusElement(ref: RefObject<View | null>): void {
  const element: unknown = ref.current;
  if (!(element instanceof HTMLElement) || element.contains(document.activeElement)) return;
  // The ring shows what a key press would act on; an element that only groups others does nothing.
  if (element.tabIndex < 0) element.style.outline = 'none';
  element.focus({ preventScroll: true });
}

// A browser takes a control for seen of which only the edge shows, at the end of a row that scrolls sideways.
document.addEventListener('keyup', ({ key, target }) => {
  if (key === 'Tab' && target instanceof HTMLElement) target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
});

/** No browser tells a page whether a screen reader runs. */
export const isScreenReaderOn = async (): Promise<boolean> => deviceAnswers().screenReader ?? false;

export const onScreenReaderChange =
  (_listener: (isOn: boolean) => void): (() => void) =>
  () =>
    undefined;

export const announce = (text: string): void => record('announce', text);
