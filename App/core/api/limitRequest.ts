import { limitTime } from '../../platform/timers';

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
