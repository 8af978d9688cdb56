import { useLayoutEffect } from 'react';
import { useLatest } from './useLatest';

/** A step that leads anywhere is heard of by then, also while a new screen keeps the browser busy. */
const STEP_TIME = 1000;

/** Who takes the button; the last one has it. */
const takers: { onBack: () => void }[] = [];

interface Step {
  by: number;
  /** Takes back a person's step, and is nobody's to hear. */
  isReturn: boolean;
}

/** The app's own steps through the history that haven't been heard of. */
const ownSteps: Step[] = [];
const goBy = history.go.bind(history);

function go(by: number, isReturn: boolean) {
  const step = { by, isReturn };
  ownSteps.push(step);
  setTimeout(() => {
    if (ownSteps.includes(step)) ownSteps.splice(ownSteps.indexOf(step), 1);
  }, STEP_TIME);
  goBy(by);
}
// The navigation steps back with its screens, and nothing else tells that from a person's press.
history.go = (by = 0) => go(by, false);

/** How far the last step led, in a browser that tells it. */
let moved: number | undefined;
window.navigation?.addEventListener('currententrychange', ({ from }) => {
  const { currentEntry } = window.navigation;
  moved = currentEntry ? currentEntry.index - from.index : undefined;
});

// Whoever listens first hears first, and the navigation listens once it is mounted.
window.addEventListener('popstate', (event) => {
  const next = ownSteps.shift();
  // A person may have stepped in between.
  const own = moved === undefined || moved === next?.by ? next : undefined;
  const taker = takers.at(-1);
  if (own ? !own.isReturn : !taker) return;
  event.stopImmediatePropagation();
  if (own) return;
  const by = -(moved ?? -1);
  go(by, true);
  if (by > 0) taker?.onBack();
});

/** While it is taken, the browser's back button only calls `onBack`, and the page stays where it is. */
export function useBrowserBack(isTaken: boolean, onBack: () => void): void {
  const latest = useLatest(onBack);
  // The next press may come before the browser paints.
  useLayoutEffect(() => {
    if (!isTaken) return undefined;
    const taker = { onBack: () => latest.current() };
    takers.push(taker);
    return () => void takers.splice(takers.indexOf(taker), 1);
  }, [isTaken]);
}
