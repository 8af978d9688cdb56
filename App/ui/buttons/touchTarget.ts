/** The least height and width of what a finger has to hit. */
export const MIN_TARGET = 44;

export interface Sides {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** What phones and browsers tell alike of a drawn element. */
export interface DrawnElement {
  parentElement: DrawnElement | null;
  children: ArrayLike<DrawnElement>;
  getBoundingClientRect(): Sides;
}

/** Controls further apart in the tree are hardly neighbours on the screen. */
const LEVELS = 6;
const SIDES = ['top', 'right', 'bottom', 'left'] as const;

const controls = new WeakSet<DrawnElement>();

export const addControl = (element: DrawnElement) => void controls.add(element);

function findControls(element: DrawnElement, area: Sides): Sides[] {
  const box = element.getBoundingClientRect();
  const isNear = box.left < area.right && area.left < box.right && box.top < area.bottom && area.top < box.bottom;
  if (!isNear) return [];
  return controls.has(element) ? [box] : Array.from(element.children).flatMap((child) => findControls(child, area));
}

function findNeighbours(control: DrawnElement, area: Sides): Sides[] {
  const found: Sides[] = [];
  let inner = control;
  for (let level = 0; level < LEVELS && inner.parentElement; level++) {
    const outer = inner.parentElement;
    for (const child of Array.from(outer.children)) {
      if (child !== inner) found.push(...findControls(child, area));
    }
    inner = outer;
  }
  return found;
}

/** How far around its drawing a control takes touches: as far as wished and to 44 points, but half-way to the next. */
export function reachAround(control: DrawnElement, wished = 0): Sides {
  const { top, right, bottom, left } = control.getBoundingClientRect();
  const across = Math.max(wished, (MIN_TARGET - (right - left)) / 2);
  const down = Math.max(wished, (MIN_TARGET - (bottom - top)) / 2);
  const reach = { top: down, right: across, bottom: down, left: across };
  const area = { top: top - down, right: right + across, bottom: bottom + down, left: left - across };
  for (const other of findNeighbours(control, area)) {
    const gaps = {
      top: top - other.bottom,
      right: other.left - right,
      bottom: other.top - bottom,
      left: left - other.right,
    };
    const side = SIDES.reduce((widest, next) => (gaps[next] > gaps[widest] ? next : widest));
    reach[side] = Math.min(reach[side], Math.max(0, gaps[side] / 2));
  }
  return reach;
}
