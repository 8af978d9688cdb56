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

// A text field would open the keyboard of a phone.
const CONTROLS = 'a[href], button, [tabindex="0"]:not(input, textarea)';
const SPINNER = '[role="progressbar"]:not([aria-valuenow])';
/** From these a browser goes on by itself. On a neighbour, the next press of the same key would do something else. */
const LEFT_ALONE = 'input, textarea, :disabled';

let takeFocus: (() => void) | undefined;

/** Where nothing has the focus, the screen on show takes it. */
export function returnFocus(): void {
  // In the browser's own bars the focus isn't lost.
  if (document.hasFocus() && document.activeElement === document.body) takeFocus?.();
}

/** Where the focus was in each screen. Unlike an element, a range stays in its place when that renders anew. */
const places = new WeakMap<HTMLElement, Range>();

/**
 * For the screen on show, until the function that it gives is called. Who steps back goes on at the control that opened
 * the other screen. Where a control is gone, which may be by its own press, the next one has the focus, or else the last
 * one before it.
 */
export function keepFocus(content: RefObject<View | null>, isReturn: boolean): (() => void) | undefined {
  const screen: unknown = content.current;
  if (!(screen instanceof HTMLElement)) return undefined;

  let last: HTMLElement | undefined;
  const take = () => {
    const { activeElement } = document;
    if (!screen.isConnected || (activeElement !== screen && screen.contains(activeElement))) return;
    const range = places.get(screen);
    const isBefore = (control: HTMLElement) => range !== undefined && range.comparePoint(control, 0) < 0;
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
    last = target;
    const range = places.get(screen) ?? document.createRange();
    range.selectNode(target);
    places.set(screen, range);
  };
  const regain = ({ relatedTarget, target }: FocusEvent) => {
    if (relatedTarget || !(target instanceof HTMLElement)) return;
    setTimeout(() => {
      // `Loading` returns the focus at its end.
      if (!target.isConnected && !screen.querySelector(SPINNER)) returnFocus();
    });
  };
  const takeBack = () => {
    if (!last?.isConnected || !last.matches(LEFT_ALONE)) take();
  };

  if (isReturn) take();
  takeFocus = takeBack;
  screen.addEventListener('focusin', remember);
  screen.addEventListener('focusout', regain);
  return () => {
    screen.removeEventListener('focusin', remember);
    screen.removeEventListener('focusout', regain);
    if (takeFocus === takeBack) takeFocus = undefined;
  };
}

// A browser takes a control for seen of which only the edge shows, at the end of a row that scrolls sideways.
// The key's release also reaches a page that is come back to by Ctrl and Tab, which must stay where it was scrolled to.
document.addEventListener('keydown', ({ key }) => {
  if (key === 'Tab') setTimeout(() => document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' }));
});

/** No browser tells a page whether a screen reader runs. */
export const isScreenReaderOn = async (): Promise<boolean> => deviceAnswers().screenReader ?? false;

export const onScreenReaderChange =
  (_listener: (isOn: boolean) => void): (() => void) =>
  () =>
    undefined;

export const announce = (text: string): void => record('announce', text);
