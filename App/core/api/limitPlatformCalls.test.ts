import { limitPlatformCalls } from './limitPlatformCalls';

test('a call to the sign-in platform ends without an answer, also in the middle of one; other calls pass', async () => {
  jest.useFakeTimers();
  const never = new Promise<never>(() => undefined);
  const send = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
  globalThis.fetch = send;
  limitPlatformCalls();
  const request = { method: 'POST', headers: { 'x-amz-target': 'InitiateAuth' } };

  const unfinished = Object.assign(new Response('{'), { text: () => never });
  for (const answer of [never, Promise.resolve(unfinished)]) {
    send.mockReturnValueOnce(answer);
    const failing = expect(fetch('https://pool.example', request)).rejects.toThrow('timeout');
    await jest.advanceTimersByTimeAsync(20_000);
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
