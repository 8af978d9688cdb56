// The platforms keep each timer's due time: one that passes while the app is in the background runs on its return.

export function startTimeout(action: () => void, milliseconds: number): () => void {
  const timer = setTimeout(action, milliseconds);
  return () => clearTimeout(timer);
}

export function startInterval(action: () => void, milliseconds: number): () => void {
  const timer = setInterval(action, milliseconds);
  return () => clearInterval(timer);
}

/** Fails with the message when the work isn't done in time. */
export function limitTime<Result>(work: Promise<Result>, milliseconds: number, message: string): Promise<Result> {
  return new Promise((resolve, reject) => {
    const stop = startTimeout(() => reject(new Error(message)), milliseconds);
    work.then(resolve, reject).finally(stop);
  });
}
