import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useLatest } from '../../ui/hooks/useLatest';
import { useReturns } from '../../ui/hooks/useReturns';

/**
 * Runs when the screen has the focus and a connection: when it opens, when one returns to it, when the connection is
 * back and when the app was left for long, and with another `question` at once. A function that `load` gives runs when
 * one leaves, and before the next run.
 */
export function useOnlineFocus(load: () => unknown, question?: string): void {
  const isConnected = useIsConnected();
  const returns = useReturns();
  const latest = useLatest(load);
  useFocusEffect(
    useCallback(() => {
      const onLeave = isConnected ? latest.current() : undefined;
      return typeof onLeave === 'function' ? () => onLeave() : undefined;
    }, [isConnected, returns, question]),
  );
}
