import { useCallback, useEffect, useRef } from 'react';

/** Waits that don't outlive their component: each gives true when its time is over, and false when it was cut short. */
export function useWait() {
  const cuts = useRef(new Set<() => void>());
  useEffect(
    () => () => {
      for (const cut of cuts.current) cut();
    },
    [],
  );
  return useCallback(
    (milliseconds: number) =>
      new Promise<boolean>((resolve) => {
        const end = (isOver: boolean) => {
          clearTimeout(timer);
          cuts.current.delete(cut);
          resolve(isOver);
        };
        const cut = () => end(false);
        const timer = setTimeout(() => end(true), milliseconds);
        cuts.current.add(cut);
      }),
    [],
  );
}
