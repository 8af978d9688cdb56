import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { focusElement } from '../../platform/accessibility.web';
import { useFocus } from '../hooks/useFocus';

// A text field would open the keyboard of a phone.
const CONTROLS = 'a[href], button, [tabindex="0"]:not(input, textarea)';
const SPINNER = '[role="progressbar"]:not([aria-valuenow])';

let takeFocus: (() => void) | undefined;

/** Where nothing has the focus, the screen on show takes it. */
export function returnFocus(): void {
  // In the browser's own bars the focus isn't lost.
  if (document.hasFocus() && document.activeElement === document.body) takeFocus?.();
}

/**
 * Who steps back goes on at the control that opened the other screen. Where a control is gone, which may be by its own
 * press, the next one has the focus, or else the last one before it.
 */
export function useReturnedFocus(content: RefObject<View | null>): void {
  // Unlike an element, a range stays in its place when that is drawn anew.
  const place = useRef<Range>(null);

  useFocus((isOpening) => {
    const screen: unknown = content.current;
    if (!(screen instanceof HTMLElement)) return undefined;

    const take = () => {
      const { activeElement } = document;
      if (!screen.isConnected || (activeElement !== screen && screen.contains(activeElement))) return;
      const range = place.current;
      const isBefore = (control: HTMLElement) => range !== null && range.comparePoint(control, 0) < 0;
      const controls = range ? [...screen.querySelectorAll<HTMLElement>(CONTROLS)] : [];
      const after = controls.filter((control) => !isBefore(control));
      const isTaken = [...after, ...controls.filter(isBefore).reverse()].some((control) => {
        control.focus({ preventScroll: true });
        return document.activeElement === control;
      });
      if (!isTaken) focusElement(content);
    };
    const remember = ({ target }: FocusEvent) => {
      if (!(target instanceof HTMLElement) || target === screen) return;
      place.current ??= document.createRange();
      place.current.selectNode(target);
    };
    const regain = ({ relatedTarget, target }: FocusEvent) => {
      if (relatedTarget || !(target instanceof HTMLElement)) return;
      setTimeout(() => {
        const isStillThere = target.isConnected && !target.matches(':disabled');
        // Out of use only while its press is answered, it gets the focus back at the end of `Loading`.
        if (!isStillThere && !screen.querySelector(SPINNER)) returnFocus();
      });
    };

    if (!isOpening) take();
    takeFocus = take;
    screen.addEventListener('focusin', remember);
    screen.addEventListener('focusout', regain);
    return () => {
      screen.removeEventListener('focusin', remember);
      screen.removeEventListener('focusout', regain);
      if (takeFocus === take) takeFocus = undefined;
    };
  });
}
