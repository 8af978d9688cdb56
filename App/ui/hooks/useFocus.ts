import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from './useLatest';

/** Runs when the screen opens and each time one comes back to it. */
export function useFocus(onFocus: (isOpening: boolean) => void): void {
  const latest = useLatest(onFocus);
  const isOpening = useRef(true);
  useFocusEffect(
    useCallback(() => {
      latest.current(isOpening.current);
      isOpening.current = false;
    }, []),
  );
}
