import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from './useLatest';

/** Runs when the screen opens and each time one comes back to it. A function that it gives runs when one leaves. */
export function useFocus(onFocus: (isOpening: boolean) => unknown): void {
  const latest = useLatest(onFocus);
  const isOpening = useRef(true);
  useFocusEffect(
    useCallback(() => {
      const onLeave = latest.current(isOpening.current);
      isOpening.current = false;
      return typeof onLeave === 'function' ? () => onLeave() : undefined;
    }, []),
  );
}
