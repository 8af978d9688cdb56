/*
 * Plays the browser side of a sign-in with the OAuth code flow. The authorize route checks the
 * request, shows a form or recognises a cookie, and sends the browser back to the app with a
 * one-time code. The token route exchanges that code for tokens, provided that the app repeats the
 * same client and address and knows the secret behind its challenge. The logout route forgets the
 * page's own session. Codes and sessions live in memory, separately for each call of the exported
 * function.
 */
import { createHash, randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import type { University } from '../area';
import { inLanguage, type Language, text } from '../content';
import type { Person } from '../people';
import { APP_SCHEME, type Pools, settings } from '../settings';
import { poolsOf } from './userPool';

/**
 * What a code stands for between the two routes. The pools, the address and the challenge are kept
 * so that the token request can be held against the authorize request.
 */
interface Grant {
  person: Person;
  pools: Pools;
  redirectUri: string;
  challenge: string;
}

const SESSION = 'hosted-session';

const TEXTS = {
  title: text('Iniciar sesión', 'Log in', 'Inicia la sessió'),
  university: text('Universidad de Montealba', 'University of Montealba', 'Universitat de Montealba'),
  username: text('Usuario', 'Username', 'Usuari'),
  password: text('Contraseña', 'Password', 'Contrasenya'),
  wrong: text(
    'El usuario o la contraseña no son correctos.',
    'The username or the password is not correct.',
    "L'usuari o la contrasenya no són correctes.",
  ),
};

/**
 * The form has no action, so it posts to the address it was loaded from. That keeps the query with
 * the client, redirect address, state and challenge, which the authorize route reads again on the
 * POST. Values put into the template are escaped, while the nested alert stays markup because it
 * is built with the same tag.
 */
const signInPage = (language: Language, failed: boolean) => {
  const say = (key: keyof typeof TEXTS) => inLanguage(TEXTS[key], language);
  return html`<!doctype html>
<html lang="${language}">
<meta name="viewport" content="width=device-width" />
<title>${say('title')}</title>
<style>
  body { font: 16px system-ui, sans-serif; margin: 0; color: #222; background: #eef3f6; }
  main { max-width: 20rem; margin: 15vh auto; padding: 2rem; background: #fff; border-radius: 12px; }
  h1 { font-size: 1.25rem; color: #00557d; }
  label { display: block; margin: 1rem 0; }
  input, button { box-sizing: border-box; width: 100%; padding: .75rem; font: inherit; border-radius: 8px; border: 1px solid #667; }
  button { color: #fff; background: #00557d; border: 0; }
  [role=alert] { color: #b00020; }
</style>
<main>
  <h1>${say('university')}</h1>
  <form method="post">
    ${failed ? html`<p role="alert">${say('wrong')}</p>` : ''}
    <label>${say('username')}<input name="username" autocomplete="username" autocapitalize="none" required /></label>
    <label>${say('password')}<input name="password" type="password" autocomplete="current-password" required /></label>
    <button>${say('title')}</button>
  </form>
</main>`;
};

/** Where a signed-in or signed-out person may be sent: the app itself, or the app in a browser on this machine. */
function isOwnAddress(address: string, host: string, path: string): boolean {
  if (address === `${APP_SCHEME}://${path}`) return true;
  return URL.canParse(address) && new URL(address).hostname === host && new URL(address).pathname === `/${path}`;
}

/** The user pool's own pages for a sign-in in the browser, which gives the app a code to exchange for tokens. */
export function hostedPage({ people, tokens, config }: University) {
  const grants = new Map<string, Grant>();
  /** Who is signed in on the page itself, until its sign-out is visited. */
  const sessions = new Map<string, Person>();
  // These three values don't depend on the address given to the settings, so any valid one will do
  // here.
  const { SAML_PROVIDER, SAML_REDIRECT, SAML_LOGOUT } = settings('http://localhost');
  // Looks only at how the header begins: "en-US,es" gives en, while "fr,en" gives es, the
  // fallback.
  const languageOf = (accepted = '') => (['es', 'en', 'ca'] as const).find((code) => accepted.startsWith(code)) ?? 'es';

  // Stores a grant under a new code and sends the browser back with that code and the app's own
  // state. It redirects to whatever the query names, so callers must have checked the address
  // before.
  function letIn(c: Context, person: Person, pools: Pools) {
    const { redirect_uri = '', state = '', code_challenge = '' } = c.req.query();
    const code = randomUUID();
    grants.set(code, { person, pools, redirectUri: redirect_uri, challenge: code_challenge });
    return c.redirect(`${redirect_uri}?${new URLSearchParams({ code, state })}`);
  }

  return new Hono()
    .on(['GET', 'POST'], '/oauth2/authorize', async (c) => {
      const { redirect_uri = '', response_type, client_id, identity_provider, code_challenge } = c.req.query();
      // An unknown client makes this throw a PoolError, so that case never reaches the
      // invalid_request answer below.
      const pools = poolsOf(client_id);
      const providers = ['COGNITO', SAML_PROVIDER, config().authentication?.saml?.idp];
      const isValid =
        response_type === 'code' &&
        code_challenge &&
        providers.includes(identity_provider) &&
        isOwnAddress(redirect_uri, new URL(c.req.url).hostname, SAML_REDIRECT);
      if (!isValid) return c.text('invalid_request', 400);
      // Someone already signed in on the page skips the form and gets a fresh code at once.
      const known = sessions.get(getCookie(c, SESSION) ?? '');
      if (known) return letIn(c, known, pools);
      const language = languageOf(c.req.header('accept-language'));
      if (c.req.method === 'GET') return c.html(signInPage(language, false));

      const { username, password } = await c.req.parseBody();
      const person = people.find(String(username));
      // An unknown username and a wrong password lead to the same page with the same message.
      if (!person || person.password !== password) return c.html(signInPage(language, true));
      const session = randomUUID();
      sessions.set(session, person);
      setCookie(c, SESSION, session, { httpOnly: true, secure: true, sameSite: 'Lax' });
      return letIn(c, person, pools);
    })
    .post('/oauth2/token', async (c) => {
      const form = await c.req.parseBody();
      const grant = grants.get(String(form.code));
      // The code is removed before anything is checked, so it works for one attempt at most, even
      // when that attempt fails.
      grants.delete(String(form.code));
      // The app sent the SHA-256 hash of a secret as its challenge and now has to show the secret
      // itself. Hashing the verifier in base64url must give the stored challenge, so a code alone
      // isn't enough to get tokens.
      const isValid =
        form.grant_type === 'authorization_code' &&
        grant?.pools.appClientId === form.client_id &&
        grant?.redirectUri === form.redirect_uri &&
        grant?.challenge === createHash('sha256').update(String(form.code_verifier)).digest('base64url');
      if (!grant || !isValid) return c.json({ error: 'invalid_grant' }, 400);
      // Builds the same form of name that the user pool expects, the access key and a hyphen
      // before the username: "montealba" and "laia.serra" give "montealba-laia.serra".
      const username = `${config().credentials?.access_key}-${grant.person.username}`.toLowerCase();
      const session = await tokens.openSession(grant.person, username, grant.pools);
      return c.json({
        access_token: session.AccessToken,
        id_token: session.IdToken,
        refresh_token: session.RefreshToken,
        token_type: session.TokenType,
        expires_in: session.ExpiresIn,
      });
    })
    .get('/logout', (c, next) => {
      const { logout_uri } = c.req.query();
      // The app's own page of this name, to which the person then comes back.
      if (!logout_uri) return next();
      // Deleting the cookie returns its old value, which is the key of the session to forget.
      sessions.delete(deleteCookie(c, SESSION) ?? '');
      return isOwnAddress(logout_uri, new URL(c.req.url).hostname, SAML_LOGOUT)
        ? c.redirect(logout_uri)
        : c.text('invalid_request', 400);
    });
}
