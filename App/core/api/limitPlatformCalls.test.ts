import { limitPlatformCalls } from './limitPlatformCalls';
import { tokenStorage } from './tokenStorage';

const send = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
const requestFor = (operation: string) => ({ headers: { 'x-amz-target': `Pool.${operation}` } });

beforeAll(() => {
  globalThis.fetch = send;
  limitPlatformCalls();
});

test.each([
  ['an answer', async () => new Response('{"a":1}')],
  ['a lost connection', () => Promise.reject(new TypeError('Failed to fetch'))],
])('a call of a session that was closed meanwhile ends for the library, with %s', async (_case, end) => {
  const sent = requestFor('GetTokensFromRefreshToken');
  send.mockImplementationOnce(end);
  const late = fetch('https://pool.example', sent);
  const closing = tokenStorage.clear();
  // By another name the library would remove the next session's tokens, or send the call again.
  await expect(late).rejects.toMatchObject({ name: 'Error' });
  await closing;
  send.mockResolvedValueOnce(new Response('{"a":1}'));
  expect(await (await fetch('https://pool.example', sent)).json()).toEqual({ a: 1 });
});

test('a call to the sign-in platform ends without an answer, also in the middle of one; other calls pass', async () => {
  jest.useFakeTimers();
  const never = new Promise<never>(() => undefined);
  const request = requestFor('InitiateAuth');

  const unfinished = Object.assign(new Response('{'), { text: () => never });
  for (const [answer, sent, limit, path = ''] of [
    [never, request, 20_000],
    [Promise.resolve(unfinished), request, 20_000],
    [never, requestFor('RevokeToken'), 2000],
    [never, {}, 20_000, '/oauth2/token'],
  ] as const) {
    send.mockReturnValueOnce(answer);
    const failing = expect(fetch(`https://pool.example${path}`, sent)).rejects.toThrow('timeout');
    await jest.advanceTimersByTimeAsync(limit);
    await failing;
    expect(send.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
  }

  send.mockResolvedValueOnce(new Response('{"a":1}', { status: 400 }));
  const answer = await fetch('https://pool.example', request);
  expect([answer.status, await answer.json()]).toEqual([400, { a: 1 }]);

  const own = new Response('');
  send.mockResolvedValueOnce(own);
  expect(await fetch('https://api.example')).toBe(own);
});
