import { useLayoutEffect, useState } from 'react';

/**
 * For a screen whose choices lie in the store: `reset` takes back those of the last visit when it opens. Gives false until
 * then, or the list would be asked for with them.
 */
export function useFreshStart(reset: () => void): boolean {
  const [isFresh, setIsFresh] = useState(false);
  useLayoutEffect(() => {
    reset();
    setIsFresh(true);
  }, []);
  return isFresh;
}
