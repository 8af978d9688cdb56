/** Keeps the result of work that begins before the modules have run that ask for it; who asks first takes it. */
export function earlyResult<Result>() {
  let begun: Promise<Result> | undefined;
  return {
    keep(result: Promise<Result>) {
      // A failure is reported by whoever takes it.
      result.catch(() => undefined);
      begun = result;
    },
    take() {
      const result = begun;
      begun = undefined;
      return result;
    },
  };
}
