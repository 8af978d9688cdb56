import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useLatest } from '../../ui/hooks/useLatest';

/**
 * Runs when the screen has the focus and a connection: when it opens, when one returns to it and when the connection is
 * back, and with another `question` at once. A function that `load` gives runs when one leaves.
 */
export function useOnlineFocus(load: () => unknown, question?: string): void {
  const isConnected = useIsConnected();
  const latest = useLatest(load);
  useFocusEffect(
    useCallback(() => {
      const onLeave = isConnected ? latest.current() : undefined;
      return typeof onLeave === 'function' ? () => onLeave() : undefined;
    }, [isConnected, question]),
  );
}
