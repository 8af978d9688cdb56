import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { focusElement } from '../../platform/accessibility.web';
import { useFocus } from '../hooks/useFocus';

// A text field would open the keyboard of a phone.
const CONTROLS = 'a[href], button, [tabindex="0"]:not(input, textarea)';

let takeFocus: (() => void) | undefined;

/** Gives the focus that nothing has to the screen on show. */
export const returnFocus = (): void => takeFocus?.();

/** Who steps back goes on at the control that opened the other screen or, when it is gone, at the next one. */
export function useReturnedFocus(content: RefObject<View | null>): void {
  // Unlike an element, a range stays in its place when that is drawn anew.
  const place = useRef<Range>(null);

  useFocus((isOpening) => {
    const screen: unknown = content.current;
    if (!(screen instanceof HTMLElement)) return undefined;
    const remember = ({ target }: FocusEvent) => {
      if (!(target instanceof HTMLElement) || target === screen) return;
      place.current ??= document.createRange();
      place.current.selectNode(target);
    };
    const take = () => {
      const { activeElement } = document;
      if (activeElement !== screen && screen.contains(activeElement)) return;
      for (const control of screen.querySelectorAll<HTMLElement>(CONTROLS)) {
        if (!place.current || place.current.comparePoint(control, 0) < 0) continue;
        control.focus({ preventScroll: true });
        if (document.activeElement === control) return;
      }
      focusElement(content);
    };
    if (!isOpening) take();
    takeFocus = take;
    screen.addEventListener('focusin', remember);
    return () => {
      screen.removeEventListener('focusin', remember);
      if (takeFocus === take) takeFocus = undefined;
    };
  });
}
