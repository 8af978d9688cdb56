import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useLatest } from '../../ui/hooks/useLatest';

/**
 * Runs when the screen has the focus and a connection: when it opens, when one returns to it and when the connection is
 * back, and with another `question` at once.
 */
export function useOnlineFocus(load: () => void, question?: string): void {
  const isConnected = useIsConnected();
  const latest = useLatest(load);
  useFocusEffect(
    useCallback(() => {
      if (isConnected) latest.current();
    }, [isConnected, question]),
  );
}
