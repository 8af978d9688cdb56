import { useEffect, useState } from 'react';
import { startTimeout } from '../../platform/timers';

/** Runs something once the coming frame is on the screen; gives what calls it off. */
export function afterPaint(run: () => void): () => void {
  let stop: (() => void) | undefined;
  const frame = requestAnimationFrame(() => {
    stop = startTimeout(run, 0);
  });
  return () => {
    cancelAnimationFrame(frame);
    stop?.();
  };
}

/** False until the first render is on the screen: what can wait for that doesn't hold it up. */
export function useAfterPaint(): boolean {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => afterPaint(() => setIsPainted(true)), []);
  return isPainted;
}
