const waiting = new Set<() => void>();

/** Runs the action once, when the app is touched next. */
export const onNextTouch = (action: () => void) => waiting.add(action);

export interface Press {
  /** The same for all presses in one place that nothing else came between. */
  readonly spot: object;
  readonly x?: number;
  readonly y?: number;
  /** By a key that presses again as long as it is down. */
  readonly isHeld?: boolean;
}

/** In points: a finger that presses again comes down this near. */
const REACH = 40;

let last: Press = { spot: {} };

/** Some screen readers and keyboards of phones press without telling it: then it is still the one before. */
export const lastPress = (): Press => last;

const isNear = (x: number, y: number) =>
  last.x !== undefined && last.y !== undefined && Math.hypot(x - last.x, y - last.y) < REACH;

export function tellTouch(x: number, y: number): void {
  last = { x, y, spot: isNear(x, y) ? last.spot : {} };
  for (const action of waiting) action();
  waiting.clear();
}

/** A finger that was drawn away has scrolled. */
export function tellTouchEnd(x: number, y: number): void {
  if (!isNear(x, y)) leaveSpot();
}

/** The key presses what has the focus, which is what was pressed last unless another key came between. */
export function tellKeyPress(isHeld: boolean): void {
  last = { ...last, isHeld };
}

/** Whoever types, scrolls, or goes elsewhere by a key, means what is pressed next. */
export function leaveSpot(): void {
  last = { spot: {} };
}
