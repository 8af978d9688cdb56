import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';

const PLACES = new Map([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
]);

// Without it a browser scrolls the page under the finger that drags.
const GRIP_STYLE: object = { touchAction: 'none', cursor: 'grab' };

/** Lets the arrow keys move a row of a list by its grip, one place at a time. */
export function moveSupport(label: string, move: (places: number) => void): ViewProps {
  const grip = {
    role: 'button' as const,
    tabIndex: 0 as const,
    'aria-label': label,
    style: GRIP_STYLE,
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const places = PLACES.get(event.key);
      if (!places) return;
      event.preventDefault();
      const element = event.currentTarget;
      move(places);
      // The row's place in the page has changed, which takes the focus away.
      requestAnimationFrame(() => element.focus());
    },
  };
  return grip;
}
