import { useEffect, useState } from 'react';
import { startTimeout } from '../../platform/timers';

/** False until the first drawing is on the screen: what can wait for that doesn't hold it up. */
export function useAfterPaint(): boolean {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    let stop: (() => void) | undefined;
    const frame = requestAnimationFrame(() => {
      stop = startTimeout(() => setIsPainted(true), 0);
    });
    return () => {
      cancelAnimationFrame(frame);
      stop?.();
    };
  }, []);
  return isPainted;
}
