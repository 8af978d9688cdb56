import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** The app may itself still be stepping back onto the screen that takes the button; a person is never that quick. */
const SETTLE_TIME = 300;

/** Who takes the button; the last one has it. */
const takers: { onBack: () => void }[] = [];
let returning: ReturnType<typeof setTimeout> | undefined;

// Whoever listens first hears first, and the navigation listens once it is mounted.
window.addEventListener('popstate', (event) => {
  const taker = takers.at(-1);
  if (!taker && !returning) return;
  event.stopImmediatePropagation();
  clearTimeout(returning);
  if (returning) {
    returning = undefined;
    return;
  }
  // Nothing is heard of the return when it was the forward button, and no page follows.
  returning = setTimeout(() => {
    returning = undefined;
  }, SETTLE_TIME);
  history.forward();
  taker?.onBack();
});

/** While it is taken, the browser's back button only calls `onBack`, and the page stays where it is. */
export function useBrowserBack(isTaken: boolean, onBack: () => void): void {
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!isTaken) return undefined;
    const taker = { onBack: () => latest.current() };
    const timer = setTimeout(() => takers.push(taker), SETTLE_TIME);
    return () => {
      clearTimeout(timer);
      if (takers.includes(taker)) takers.splice(takers.indexOf(taker), 1);
    };
  }, [isTaken]);
}
