/*
 * Turns touch and pointer events into a downward drag of the sheet, writing to the element's style
 * directly rather than rendering for each move. A gesture runs through begin, follow and end,
 * which share its start point and whether it has become a drag. On release the sheet either slides
 * back or slides out, and in the second case onDragAway is called once the slide is over.
 */
import { type RefObject, useEffect } from 'react';
import { useLatest } from '../hooks/useLatest';

const START_DISTANCE = 6;
/**
 * A share of the sheet's height.
 */
const FAR_ENOUGH = 0.3;
const FAST_ENOUGH = 0.5; // pixels a millisecond

interface SheetDrag {
  panel: RefObject<HTMLElement | null>;
  dragBar: RefObject<HTMLElement | null>;
  backdrop: RefObject<HTMLElement | null>;
  isActive: boolean;
  onDragAway: () => void;
}

/**
 * Looks at each element from the touched one up to the panel, which itself is not checked. If one
 * is scrolled down, the finger belongs to the content.
 */
function isScrolled(from: EventTarget | null, panel: HTMLElement) {
  for (let node = from instanceof Element ? from : null; node && node !== panel; node = node.parentElement) {
    if (node.scrollTop > 0) return true;
  }
  return false;
}

/** Lets a finger anywhere on the sheet, or any pointer on its bar, pull it down; content scrolls up first. */
export function useSheetDrag({ panel, dragBar, backdrop, isActive, onDragAway }: SheetDrag) {
  const leave = useLatest(onDragAway);

  useEffect(() => {
    const sheet = panel.current;
    const bar = dragBar.current;
    // The refs are read when isActive changes, so both elements must be in the page by the time it
    // turns true.
    if (!isActive || !sheet || !bar) return undefined;
    let start: { x: number; y: number; time: number } | undefined;
    let isDragging = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const begin = (x: number, y: number) => {
      start = { x, y, time: performance.now() };
      isDragging = false;
    };
    /** True while the sheet follows the pointer. */
    const follow = (x: number, y: number) => {
      if (!start) return false;
      const way = y - start.y;
      if (!isDragging) {
        if (Math.max(Math.abs(way), Math.abs(x - start.x)) < START_DISTANCE) return false;
        // The direction is decided once. After 8 pixels down and 2 across, the drag begins; a move
        // that goes up, or at least as far sideways as down, gives up the gesture until the next
        // press.
        isDragging = way > Math.abs(x - start.x);
        if (!isDragging) {
          start = undefined;
          return false;
        }
        sheet.style.transition = 'none';
      }
      // Above its resting place the sheet doesn't follow.
      sheet.style.transform = `translateY(${Math.max(0, way)}px)`;
      return true;
    };
    const end = (y: number) => {
      if (start && isDragging) {
        const way = y - start.y;
        // The average since the press, with at least 1 ms to divide by. A sheet 400 high leaves
        // after more than 120 pixels, or sooner if quick: 60 pixels in 100 ms make 0.6 and close
        // it, 60 in 200 ms make 0.3 and let it return.
        const speed = way / Math.max(1, performance.now() - start.time);
        const isAway = way > sheet.offsetHeight * FAR_ENOUGH || (way > 0 && speed > FAST_ENOUGH);
        sheet.style.transition = 'transform 200ms ease-out';
        sheet.style.transform = isAway ? 'translateY(100%)' : 'none';
        if (isAway) {
          if (backdrop.current) backdrop.current.style.opacity = '0';
          // As long as the transition above; change both together.
          timer = setTimeout(() => leave.current(), 200);
        }
      }
      start = undefined;
      isDragging = false;
    };

    const onTouchStart = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (touch && event.touches.length === 1 && !isScrolled(event.target, sheet)) begin(touch.clientX, touch.clientY);
    };
    const onTouchMove = (event: TouchEvent) => {
      const touch = event.touches[0];
      // Keeps the browser from scrolling along, which works only because the listener is
      // registered as not passive.
      if (touch && follow(touch.clientX, touch.clientY) && event.cancelable) event.preventDefault();
    };
    // The lifted finger is no longer in `touches`.
    const onTouchEnd = (event: TouchEvent) => end(event.changedTouches[0]?.clientY ?? 0);
    const onPointerDown = (event: PointerEvent) => {
      // A finger on the bar sends pointer events as well, and its touch events are handled
      // already.
      if (event.pointerType === 'touch') return;
      // Moves and the release still reach the bar when the mouse has left it.
      bar.setPointerCapture(event.pointerId);
      begin(event.clientX, event.clientY);
    };
    const onPointerMove = (event: PointerEvent) => {
      if (event.pointerType !== 'touch') follow(event.clientX, event.clientY);
    };
    const onPointerUp = (event: PointerEvent) => {
      if (event.pointerType !== 'touch') end(event.clientY);
    };

    const listeners = new AbortController();
    const { signal } = listeners;
    sheet.addEventListener('touchstart', onTouchStart, { signal, passive: true });
    sheet.addEventListener('touchmove', onTouchMove, { signal, passive: false });
    sheet.addEventListener('touchend', onTouchEnd, { signal });
    sheet.addEventListener('touchcancel', onTouchEnd, { signal });
    bar.addEventListener('pointerdown', onPointerDown, { signal });
    bar.addEventListener('pointermove', onPointerMove, { signal });
    bar.addEventListener('pointerup', onPointerUp, { signal });
    return () => {
      // Removes every listener at once. The timer goes too, or a sheet closed in the meantime
      // would still call onDragAway.
      listeners.abort();
      clearTimeout(timer);
    };
  }, [isActive]);
}
