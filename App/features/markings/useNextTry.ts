import { useOnlineFocus } from '../shared/useOnlineFocus';

const PAUSE = 10_000;

/** Asks again for markings that could not be had, every few seconds while the screen is on show. */
export function useNextTry(hasFailed: boolean, load: () => void): void {
  useOnlineFocus(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(load, PAUSE);
    return () => clearTimeout(timer);
  }, String(hasFailed));
}
