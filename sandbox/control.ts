/*
 * Lets tests steer the server and see what reached it. One half is a set of routes that list
 * people, calls and pushes, and that set faults and the configuration. The other half is a
 * middleware that records each call it watches and applies the first fault whose path fits. Both
 * halves share the calls, faults and configuration held in one closure.
 */
import type { HttpBindings } from '@hono/node-server';
import { Hono, type MiddlewareHandler } from 'hono';
import type { AppConfig } from '../App/core/config/appConfig';
import type { Push } from './area';
import { writeAnswer } from './content';
import type { People } from './people';
import type { Tokens } from './signin/tokens';

interface Fault {
  /** The beginning of the paths that it strikes. */
  path: string;
  /**
   * With error, refuse, hang and garbage the real handler never runs. With lost, slow, shape and
   * odd it does, so its effects remain even if the answer is spoilt.
   */
  kind: 'error' | 'refuse' | 'hang' | 'lost' | 'slow' | 'garbage' | 'shape' | 'odd';
  /** How long the answer waits first. */
  ms?: number;
}

/** A call that got no answer, or none yet, has the status 0. */
interface RecordedCall {
  method: string;
  path: string;
  status: number;
}

const SLOW = 3000;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The same with a null at the end of every list, and with texts in place of numbers. */
function oddly(value: unknown): unknown {
  if (Array.isArray(value)) return [...value.map(oddly), null];
  if (isRecord(value)) return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, oddly(field)]));
  return typeof value === 'number' ? String(value) : value;
}

/** Lays a patch over a record, group by group; null takes a field away. */
function patched(base: object, patch: object): object {
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(patch)) {
    // Groups merge, but a list or a plain value replaces what was there. Over { a: { b: 1, c: 2 }
    // }, the patch { a: { b: null } } leaves { a: { c: 2 } }.
    if (value === null) delete merged[key];
    else merged[key] = isRecord(value) ? patched(isRecord(merged[key]) ? merged[key] : {}, value) : value;
  }
  return merged;
}

/** What the tests steer and read under "/_sandbox". */
export function createControl(
  people: People,
  tokens: Tokens,
  baseConfig: AppConfig,
  pushes: Push[],
  reset: () => void,
) {
  const calls: RecordedCall[] = [];
  let faults: Fault[] = [];
  let config: AppConfig = baseConfig;

  const routes = new Hono()
    .get('/users', (c) =>
      c.json(
        people.all.map(({ username, password, about, roles, hostToken }) => ({
          username,
          password,
          about,
          roles,
          hostToken,
        })),
      ),
    )
    .get('/calls', (c) => c.json(calls))
    .get('/pushes', (c) => {
      const messages = pushes.map(({ title, body, url }) => ({ data: { title, body, url } }));
      return c.body(writeAnswer(messages, 'en', new URL(c.req.url).origin));
    })
    .post('/reset', (c) => {
      reset();
      return c.body(null, 204);
    })
    .post('/expire', (c) => {
      tokens.expireDokaro();
      return c.body(null, 204);
    })
    .put('/faults', async (c) => {
      // Replaces the whole list, so sending an empty one lifts every fault.
      faults = await c.req.json<Fault[]>();
      return c.body(null, 204);
    })
    .put('/config', async (c) => {
      // Starts from the base each time, so patches don't add up and an empty one restores the
      // first configuration.
      config = patched(baseConfig, await c.req.json<object>());
      return c.json(config);
    });

  /** Records the call and lets a fault strike it. */
  const watch =
    (pathOf: (request: Request) => string): MiddlewareHandler<{ Bindings: HttpBindings }> =>
    async (c, next) => {
      const call: RecordedCall = { method: c.req.method, path: pathOf(c.req.raw), status: 0 };
      // Recorded before any waiting, so a hanging call can already be seen; its status is filled
      // in later on this same object.
      calls.push(call);
      const fault = faults.find(({ path }) => call.path.startsWith(path));
      // A given ms delays any kind of fault; only slow has a wait of its own.
      const { kind, ms = kind === 'slow' ? SLOW : 0 } = fault ?? {};
      if (ms) await new Promise((resolve) => setTimeout(resolve, ms));
      if (kind === 'hang') await new Promise(() => {});
      if (kind === 'refuse') {
        // Cuts the connection itself, so the caller gets no HTTP answer, and returning here leaves
        // the status at 0.
        c.env.incoming.socket.destroy();
        return c.body(null);
      }
      if (kind === 'error') c.res = Response.json({ message: 'Internal server error' }, { status: 500 });
      else if (kind === 'garbage')
        c.res = new Response('<html>Bad gateway', { headers: { 'content-type': 'text/html' } });
      else await next();
      if (kind === 'shape') {
        const answer: unknown = await c.res.json();
        c.res = Response.json(Array.isArray(answer) ? { answer } : [answer]);
      }
      if (kind === 'lost') c.res = new Response(null, { status: 504 });
      if (kind === 'odd') c.res = Response.json(oddly(await c.res.json()));
      call.status = c.res.status;
      return undefined;
    };

  // The configuration is handed out as a function because the variable is replaced by each patch.
  return { routes, watch, config: () => config };
}
