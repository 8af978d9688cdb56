import isEqual from 'fast-deep-equal';
import { useCallback, useState } from 'react';
import { addControl, type DrawnElement, MIN_TARGET, reachAround, type Sides } from './touchTarget';

let due: (() => void)[] = [];

/** Once all that is drawn together stands, so that each control finds its neighbours. */
function afterLayout(task: () => void) {
  if (due.push(task) > 1) return;
  setTimeout(() => {
    const tasks = due;
    due = [];
    for (const run of tasks) run();
  });
}

/** Widens what can be touched, without moving anything that is drawn. */
export function useTouchReach(wished?: number) {
  const [reach, setReach] = useState<Sides>();
  const measure = useCallback(
    (control: DrawnElement, { width, height }: { width: number; height: number }) => {
      addControl(control);
      const isWide = wished === undefined && width >= MIN_TARGET && height >= MIN_TARGET;
      if (isWide) setReach(undefined);
      else if (width && height) {
        afterLayout(() => {
          const next = reachAround(control, wished);
          setReach((last) => (isEqual(last, next) ? last : next));
        });
      }
    },
    [wished],
  );
  return { reach, measure };
}
