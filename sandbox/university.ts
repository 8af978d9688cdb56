/*
 * Builds the web server that plays the university for the app: its control calls, media, plan,
 * sign-in page, two sign-in pools and the calls of the areas. With an app folder it also serves
 * the built app. One `university` object carries the people, tokens, configuration, pushes and
 * markings, so sign-in and the areas work on the same state. A call to an area goes through
 * `register`, which finds the caller, reads language and body, runs the handler and writes its
 * answer. Handlers are tried in the order they are registered, so that order matters.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HttpBindings } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import type { Access, Handler, Push, Routes, University } from './area';
import { areas } from './areas';
import { createConfiguration } from './areas/configuration';
import { type Language, writeAnswer } from './content';
import { createControl } from './control';
import { media } from './media';
import { createPeople, NOBODY, type Person } from './people';
import { plan } from './plan';
import { settings } from './settings';
import { hostedPage } from './signin/hostedPage';
import { createIdentityPool } from './signin/identityPool';
import { readSignature } from './signin/signature';
import { createTokens } from './signin/tokens';
import { createUserPool, PoolError } from './signin/userPool';

type Environment = { Bindings: HttpBindings };

/** The operation that a call to a pool names, such as "InitiateAuth". */
const operationOf = (request: Request) => request.headers.get('x-amz-target')?.split('.')[1] ?? '';
const pathOf = (request: Request) => new URL(request.url).pathname;

/**
 * `langcode` goes before `language`, and the first two letters count: "en-GB" gives "en", while
 * "fr" or no value at all gives "es".
 */
function languageOf({ langcode, language }: Record<string, string>): Language {
  const asked = (langcode ?? language ?? '').slice(0, 2);
  return asked === 'en' || asked === 'ca' ? asked : 'es';
}

/** The built app, told on its way out that this is its university; what a test has set before wins. */
function appPage(appFolder: string, origin: string): string {
  const constants = JSON.stringify(settings(origin));
  const script = `<script>globalThis.qumoBuild={...${constants},...globalThis.qumoBuild}</script>`;
  // Put first in the head, the script has set the constants before any later script of the page
  // reads them.
  return readFileSync(join(appFolder, 'index.html'), 'utf8').replace('<head>', `<head>${script}`);
}

/** Their names change with their content. Without this, a browser asks anew at each start for files that were just made. */
function keepNamedByContent(_path: string, c: Context) {
  if (/^\/(_expo|assets)\//.test(c.req.path)) c.header('cache-control', 'max-age=86400');
}

/** A file may come as it is. */
function readBody(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    // Text that is not JSON reaches the handler unchanged, as a string.
    return text;
  }
}

export function createUniversity(reset: () => void, appFolder?: string) {
  const people = createPeople();
  // `control` is declared two lines below and itself needs `tokens`, so the configuration is
  // passed as a function, to be called once both exist.
  const tokens = createTokens(() => control.config());
  const pushes: Push[] = [];
  const control = createControl(people, tokens, createConfiguration(), pushes, reset);
  // `pushes` is the very array that `control` got: change it in place, since a new array would
  // part the two.
  const university: University = { people, tokens, config: control.config, pushes, markings: {} };
  const identityPool = createIdentityPool(university);

  const app = new Hono<Environment>();
  app.use(cors({ origin: '*', exposeHeaders: ['*'], maxAge: 7200 }));
  app.route('/_sandbox', control.routes);
  app.route('/media', media());
  app.route('/plan', plan());
  app.get('/favicon.ico', (c) => c.body(null, 204));
  app.route('/', hostedPage(university));
  if (appFolder && existsSync(appFolder)) {
    // Whatever its path, a GET that accepts HTML gets the start page, so a screen's address can be
    // reloaded. Other GETs go on to the files, and from there to the areas when no file matches.
    app.get('*', (c, next) =>
      c.req.header('accept')?.includes('text/html') ? c.html(appPage(appFolder, new URL(c.req.url).origin)) : next(),
    );
    app.get('*', serveStatic({ root: appFolder, onFound: keepNamedByContent }));
  }

  const pools = { userpool: createUserPool(university), identitypool: identityPool.operations };
  for (const [name, operations] of Object.entries(pools)) {
    app.post(
      `/${name}`,
      control.watch((request) => `/${name}/${operationOf(request)}`),
      async (c) => {
        // The operation comes from a header, not from the path; an unknown one gets the 404 answer
        // below.
        const operation = operations[operationOf(c.req.raw)];
        return operation ? c.json(await operation(await c.req.json())) : c.notFound();
      },
    );
  }

  // Gives the person, or a string that says why the call is refused. A signed call is checked even
  // where anyone may call.
  async function callerOf(c: Context<Environment>, access: Access): Promise<Person | string> {
    const authorization = c.req.header('authorization') ?? '';
    if (access === 'app') {
      const isKnown = await tokens.read('app', authorization.replace(/^Bearer /, ''));
      return isKnown ? NOBODY : 'The incoming token has expired';
    }
    if (access === 'anyone' && !authorization.startsWith('AWS4')) return NOBODY;
    // Reading through `c.req` keeps the body, so `register` can still read it as text afterwards.
    return readSignature(c.req.raw, Buffer.from(await c.req.arrayBuffer()), identityPool.credentials);
  }

  const register =
    (method: string) =>
    <Body>(path: string, handler: Handler<Body>, access: Access = 'person') => {
      app.on(method, path, async (c) => {
        const person = await callerOf(c, access);
        if (typeof person === 'string') {
          const status = access === 'app' ? 401 : 403;
          return c.json({ message: person }, status, { 'x-amzn-errortype': 'ForbiddenException' });
        }
        const query = c.req.query();
        const language = languageOf(query);
        // Without a content-length this compares NaN with 0, which is false, and the handler gets
        // an empty object.
        const hasBody = Number(c.req.header('content-length')) > 0;
        const answer = await handler({
          person,
          language,
          query,
          params: c.req.param(),
          body: hasBody ? readBody(await c.req.text()) : {},
          authorization: c.req.header('authorization') ?? '',
        });
        const { origin } = new URL(c.req.url);
        // Files and other answers that are not JSON go out untouched. A JSON response is unpacked
        // and written anew with its status, so that `writeAnswer` sees its data too.
        if (answer instanceof Response && !answer.headers.get('content-type')?.includes('json')) return answer;
        const status = answer instanceof Response ? answer.status : 200;
        const data = answer instanceof Response ? await answer.json() : answer;
        return new Response(writeAnswer(data, language, origin), {
          status,
          headers: { 'content-type': 'application/json' },
        });
      });
    };
  const routes: Routes = {
    get: register('GET'),
    post: register('POST'),
    put: register('PUT'),
    del: register('DELETE'),
  };

  // Stands after the pools, which have their own watch by operation, so their calls are not
  // watched twice.
  app.use(control.watch(pathOf));
  for (const area of areas) area(routes, university);

  app.notFound((c) => c.json({ message: `No such call: ${c.req.method} ${c.req.path}` }, 404));
  app.onError((error, c) => {
    if (error instanceof PoolError) return c.json({ __type: error.type, message: error.message }, 400);
    console.error(error);
    return c.json({ message: 'Internal server error' }, 500);
  });
  return app;
}
