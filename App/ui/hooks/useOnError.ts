import { useOnChange } from './useOnChange';

/** Runs `react` when a slice's error becomes another one; an error that is cleared is none. */
export function useOnError<Failure>(error: Failure, react: (error: NonNullable<Failure>) => void): void {
  useOnChange(error, (current) => {
    if (current) react(current);
  });
}
