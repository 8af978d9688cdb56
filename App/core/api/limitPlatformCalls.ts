import { limitRequest } from '../../platform/timers';

const ANSWER_TIMEOUT = 20_000;

let isLimited = false;

/**
 * The sign-in platform's library waits for an answer without end, and whatever needs the session waits with it. It takes
 * no limit of its own, so its calls get one on their way through `fetch`.
 */
export function limitPlatformCalls(): void {
  if (isLimited) return;
  isLimited = true;
  const send = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    if (!new Headers(init?.headers).has('x-amz-target')) return send(input, init);
    return limitRequest(async (signal) => {
      const answer = await send(input, { ...init, signal });
      const { status, headers } = answer;
      return new Response(await answer.text(), { status, headers });
    }, ANSWER_TIMEOUT);
  };
}
