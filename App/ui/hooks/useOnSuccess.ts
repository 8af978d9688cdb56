import { useOnChange } from './useOnChange';

/** Runs `react` when a success flag rises. */
export function useOnSuccess(isSuccess: boolean | null | undefined, react: () => void): void {
  useOnChange(Boolean(isSuccess), (hasRisen) => {
    if (hasRisen) react();
  });
}
