import { useCallback, useState } from 'react';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useLatest } from '../../ui/hooks/useLatest';

export interface Connection {
  /** As it was at the last load: a screen changes between its online and its offline form only then. */
  isOnline: boolean;
  /** Looks at the connection anew, and loads when there is one. */
  whenOnline: (load: () => void) => void;
  /** The offline message waits before it tries again. */
  isWaiting: boolean;
  setIsWaiting: (isWaiting: boolean) => void;
}

export function useConnection(): Connection {
  const isConnected = useIsConnected();
  const latest = useLatest(isConnected);
  const [isOnline, setIsOnline] = useState(isConnected);
  const [isWaiting, setIsWaiting] = useState(false);
  const whenOnline = useCallback((load: () => void) => {
    setIsOnline(latest.current);
    if (latest.current) load();
  }, []);
  return { isOnline, whenOnline, isWaiting, setIsWaiting };
}
