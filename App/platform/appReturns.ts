import { AppState, type AppStateStatus } from 'react-native';

/** After so long others may have changed what the screens show. */
const LONG_ABSENCE = 10 * 60_000;

let returns = 0;
let leftAt: number | undefined;
let isWatching = false;
const listeners = new Set<() => void>();

function follow(state: AppStateStatus) {
  // An iPhone's app is "inactive" while something only lies over it.
  if (state === 'background') leftAt ??= Date.now();
  if (state !== 'active' || leftAt === undefined) return;
  const isLong = Date.now() - leftAt > LONG_ABSENCE;
  leftAt = undefined;
  if (!isLong) return;
  returns += 1;
  for (const tell of listeners) tell();
}

/** How often the person has come back to the app after a long time. */
export const countReturns = (): number => returns;

export function watchReturns(listener: () => void): () => void {
  if (!isWatching) AppState.addEventListener('change', follow);
  isWatching = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
