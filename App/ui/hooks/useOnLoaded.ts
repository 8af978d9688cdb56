import { useOnChange } from './useOnChange';

/** Runs `react` when a loading flag falls. */
export function useOnLoaded(isLoading: boolean | null | undefined, react: () => void): void {
  useOnChange(Boolean(isLoading), (isStillLoading) => {
    if (!isStillLoading) react();
  });
}
