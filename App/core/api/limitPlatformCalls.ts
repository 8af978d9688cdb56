import { limitRequest } from '../../platform/timers';
import { countClosings } from './tokenStorage';

const ANSWER_TIMEOUT = 20_000;
/** Less than a sign-out waits: the library then goes on to remove the tokens, which may be the next person's by now. */
const REVOCATION_TIMEOUT = 2_000;

let isLimited = false;

/**
 * The sign-in platform's library waits for an answer without end, and whatever needs the session waits with it. It takes
 * no limit of its own, so its calls get one on their way through `fetch`.
 *
 * It also keeps whatever it is answered, however late. Renewed tokens would open an account again that was signed out, and
 * the former person's keys, or a refusal of their tokens, would shut out the next one: such an answer never reaches it.
 */
export function limitPlatformCalls(): void {
  if (isLimited) return;
  isLimited = true;
  const send = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    const operation = new Headers(init?.headers).get('x-amz-target');
    // Where a hosted sign-in gets its tokens; in a browser every other sign-in waits for them.
    const isHostedSignIn = String(input).endsWith('/oauth2/token');
    if (!operation && !isHostedSignIn) return send(input, init);
    const limit = operation?.endsWith('.RevokeToken') ? REVOCATION_TIMEOUT : ANSWER_TIMEOUT;
    const closings = countClosings();
    return limitRequest(async (signal) => {
      const answer = await send(input, { ...init, signal });
      const { status, headers } = answer;
      return new Response(await answer.text(), { status, headers });
    }, limit).finally(() => {
      // A plain error: at one that names a refusal the library removes the tokens on the phone, which may be new ones, and
      // after a lost connection it asks once more.
      if (countClosings() !== closings) throw new Error('The session was closed before the answer came');
    });
  };
}
