import { useSyncExternalStore } from 'react';
import { onAppReturned } from '../../platform/appReturned';

/** After so long others may have changed what the screens show. */
const LONG_ABSENCE = 10 * 60_000;

let returns = 0;
let isWatching = false;
const listeners = new Set<() => void>();

function countReturn(absence: number): void {
  if (absence < LONG_ABSENCE) return;
  returns += 1;
  for (const tell of listeners) tell();
}

function watchReturns(listener: () => void): () => void {
  // One listener for all: each screen would count for itself, and miss what was before it.
  if (!isWatching) onAppReturned(countReturn);
  isWatching = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** How often the person has come back to the app after a long time: what was loaded before may be outdated. */
export const useReturns = (): number => useSyncExternalStore(watchReturns, () => returns);
