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

/**
 * Ends a request that isn't done in time, and its connection: a phone opens just a few to one server, and waits without
 * end for the rest of an answer.
 */
export function limitRequest<Result>(
  request: (signal: AbortSignal) => Promise<Result>,
  milliseconds: number,
): Promise<Result> {
  const controller = new AbortController();
  return limitTime(request(controller.signal), milliseconds, `Request timeout after ${milliseconds}ms`).catch(
    (error: unknown) => {
      controller.abort();
      throw error;
    },
  );
}
