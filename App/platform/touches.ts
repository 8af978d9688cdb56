const waiting = new Set<() => void>();

/** Runs the action once, when a screen of the app is touched next. */
export const onNextTouch = (action: () => void) => waiting.add(action);

export function tellTouch(): void {
  for (const action of waiting) action();
  waiting.clear();
}
