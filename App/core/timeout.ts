/**
 * Resolves without a value after the delay; it offers no cancelling.
 */
export const timeout = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
