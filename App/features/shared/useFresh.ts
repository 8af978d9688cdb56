import { useRef } from 'react';
import { useOnlineFocus } from './useOnlineFocus';

/**
 * Asks for what a screen shows beside its own list: when the screen opens, as what is here may be of an earlier time,
 * and again while there is none.
 */
export function useFresh(isHere: boolean, request: () => void): void {
  const isFresh = useRef(false);
  useOnlineFocus(() => {
    if (isFresh.current && isHere) return;
    isFresh.current = true;
    request();
  });
}
