import equal from 'fast-deep-equal';
import { type RefObject, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type GestureResponderHandlers,
  type LayoutChangeEvent,
  PanResponder,
  type PanResponderGestureState,
} from 'react-native';
import { useLatest } from '../hooks/useLatest';
import type { ListScroller } from './VirtualList';

const STEP_ASIDE_TIME = 150;
/** A row that is held this near to an end of the screen scrolls the list, by so much each time it renders. */
const EDGE = 110;
const SCROLL_STEP = 8;

interface Row {
  shift: Animated.Value;
  y: number;
  height: number;
  /** Where the shift leads to. */
  target: number;
}

interface Drag {
  keys: readonly string[];
  from: number;
  to: number;
  finger: { distance: number; y: number };
  scrolledBefore: number;
  /** 1 while the row is held below the last place, -1 above the first one. */
  beyond: number;
}

interface DraggedOrder {
  draggedKey?: string;
  /** How far a row lies from its place while one is dragged. */
  shiftOf: (key: string) => Animated.Value;
  keepPlace: (key: string) => (event: LayoutChangeEvent) => void;
  start: (key: string) => void;
  /** For the grip of a row: the drag begins at once. */
  gripHandlers: (key: string) => GestureResponderHandlers;
  /** For the view around the rows: goes on with a drag that a long press began. */
  listHandlers: GestureResponderHandlers;
  end: () => void;
  /** Moves a row some places without a drag. */
  move: (key: string, places: number) => void;
}

function moved(keys: readonly string[], from: number, to: number): string[] {
  const order = [...keys];
  order.splice(to, 0, ...order.splice(from, 1));
  return order;
}

/** The order of a list whose rows can be dragged; `onChange` gets it when a row has been let go in another place. */
export function useDraggedOrder(
  keys: readonly string[],
  onChange: (keys: string[]) => void,
  scroller: RefObject<ListScroller | null>,
): DraggedOrder {
  const [draggedKey, setDraggedKey] = useState<string>();
  const drag = useRef<Drag>(undefined);
  const rows = useRef(new Map<string, Row>()).current;
  const latest = useLatest({ keys, onChange });

  const rowOf = (key = ''): Row => {
    const row = rows.get(key) ?? { shift: new Animated.Value(0), y: 0, height: 0, target: 0 };
    rows.set(key, row);
    return row;
  };
  const scrolled = () => scroller.current?.getOffset() ?? 0;

  /** The others step aside only on the screen: the list itself changes once, at the end. */
  const follow = () => {
    const current = drag.current;
    if (!current) return;
    const { from, finger, scrolledBefore } = current;
    const distance = finger.distance + scrolled() - scrolledBefore;
    const step = Math.sign(distance);
    const dragged = rowOf(current.keys[from]);
    let room = 0;
    current.to = from;
    for (let place = from + step; step && current.keys[place] !== undefined; place += step) {
      const { y, height } = rowOf(current.keys[place]);
      room = step < 0 ? dragged.y - y : y + height - dragged.y - dragged.height;
      if (Math.abs(distance) > room - height / 2) current.to = place;
    }
    current.beyond = Math.abs(distance) >= room ? step : 0;
    dragged.shift.setValue(step * Math.min(Math.abs(distance), room));
    current.keys.forEach((key, place) => {
      if (place === from) return;
      const isPassed = place > from ? place <= current.to : place >= current.to;
      const target = isPassed ? Math.sign(from - place) * dragged.height : 0;
      const row = rowOf(key);
      if (row.target === target) return;
      row.target = target;
      Animated.timing(row.shift, { toValue: target, duration: STEP_ASIDE_TIME, useNativeDriver: false }).start();
    });
  };
  const scrollAtEdge = () => {
    if (!drag.current) return;
    const { finger, beyond } = drag.current;
    const isAtEnd = finger.y > Dimensions.get('window').height - EDGE;
    const direction = isAtEnd ? 1 : -1;
    if (finger.y && (isAtEnd || finger.y < EDGE) && beyond !== direction) {
      scroller.current?.scrollTo(Math.max(0, scrolled() + direction * SCROLL_STEP));
      follow();
    }
    requestAnimationFrame(scrollAtEdge);
  };

  const start = (key: string) => {
    const order = latest.current.keys;
    const from = order.indexOf(key);
    if (from < 0) return;
    const finger = { distance: 0, y: 0 };
    drag.current = { keys: order, from, to: from, finger, scrolledBefore: scrolled(), beyond: 0 };
    setDraggedKey(key);
    requestAnimationFrame(scrollAtEdge);
  };
  const end = () => {
    const finished = drag.current;
    if (!finished) return;
    drag.current = undefined;
    setDraggedKey(undefined);
    for (const row of rows.values()) {
      row.shift.setValue(0);
      row.target = 0;
    }
    const { keys: before, from, to } = finished;
    // The list may have changed meanwhile, by another finger or by an answer.
    if (from !== to && equal(before, latest.current.keys)) latest.current.onChange(moved(before, from, to));
  };

  const carried = {
    onPanResponderMove: (_event: unknown, { dy, moveY }: PanResponderGestureState) => {
      if (drag.current) drag.current.finger = { distance: dy, y: moveY };
      follow();
    },
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
    onPanResponderTerminationRequest: () => false,
  };
  const [listResponder] = useState(() =>
    PanResponder.create({ ...carried, onMoveShouldSetPanResponderCapture: () => drag.current !== undefined }),
  );
  const grips = useRef(new Map<string, GestureResponderHandlers>()).current;

  return {
    draggedKey,
    shiftOf: (key) => rowOf(key).shift,
    keepPlace: (key) => (event) => {
      const { y, height } = event.nativeEvent.layout;
      Object.assign(rowOf(key), { y, height });
    },
    start,
    gripHandlers(key) {
      const known = grips.get(key);
      if (known) return known;
      const { panHandlers } = PanResponder.create({
        ...carried,
        onStartShouldSetPanResponder: () => true,
        onPanResponderGrant: () => start(key),
      });
      grips.set(key, panHandlers);
      return panHandlers;
    },
    listHandlers: listResponder.panHandlers,
    end,
    move(key, places) {
      const place = keys.indexOf(key);
      const target = Math.min(Math.max(place + places, 0), keys.length - 1);
      if (target !== place) onChange(moved(keys, place, target));
    },
  };
}
