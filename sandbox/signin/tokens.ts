/*
 * Issues and reads the signed tokens for sign-ins and for the dokaro pair. Tokens carry their use
 * and, in most cases, a session id. Reading checks signature, expiry, use and session together, so
 * ending a session makes its tokens unreadable before they expire. The key, the ended sessions and
 * the current dokaro session belong to one call of the creating function.
 */
import { randomUUID } from 'node:crypto';
import { sign, verify } from 'hono/jwt';
import type { AppConfig } from '../../App/core/config/appConfig';
import { TIME_ZONE } from '../content';
import type { Person } from '../people';
import { type Pools, REGION } from '../settings';

const HOUR = 3600;
const MONTH = 30 * 24 * HOUR;

export type TokenUse = 'id' | 'access' | 'refresh' | 'dokaro' | 'dokaro-refresh' | 'app';
type Claims = Record<string, unknown>;

/** Hours from UTC now. */
function zoneHours(): number {
  // Writes the same instant as wall-clock time in both zones and parses both as local time, so the
  // machine's own zone cancels out. When it is 12:00 in UTC and 14:00 in the zone, the result is
  // 2.
  const now = new Date();
  const inZone = (timeZone: string) => new Date(now.toLocaleString('en-US', { timeZone })).getTime();
  return Math.round((inZone(TIME_ZONE) - inZone('UTC')) / (HOUR * 1000));
}

/**
 * The identity pool compares this with the provider name of a login, so both must keep the same
 * form.
 */
const issuer = (userPoolId: string) => `https://cognito-idp.${REGION}.amazonaws.com/${userPoolId}`;

export function createTokens(config: () => AppConfig) {
  // The key is random and kept in memory, so tokens from another instance fail verification.
  const key = randomUUID();
  const endedSessions = new Set<unknown>();
  let dokaroSession = randomUUID();

  // The caller's claims come first, so they can't override the use, id or times. The random id
  // keeps two tokens issued in the same second apart.
  const issue = (use: TokenUse, claims: Claims, seconds = HOUR) => {
    const now = Math.floor(Date.now() / 1000);
    return sign({ ...claims, token_use: use, jti: randomUUID(), iat: now, exp: now + seconds }, key);
  };

  /** The claims of a token that this university issued for this use, that hasn't expired and whose session is open. */
  const read = async (use: TokenUse, token = ''): Promise<Claims | undefined> => {
    // A bad signature, a malformed token and an expired one all make the verification throw, and
    // each ends as undefined here.
    const claims: Claims | undefined = await verify(token, key, 'HS256').catch(() => undefined);
    return claims?.token_use === use && !endedSessions.has(claims.origin_jti) ? claims : undefined;
  };

  // Only the access token is tied to the dokaro session. The refresh token carries no session id,
  // so it outlives an expiry of that session.
  const dokaroPair = async ({ iddk }: Person) => ({
    access_token: await issue('dokaro', { iddk, origin_jti: dokaroSession }),
    refresh_token: await issue('dokaro-refresh', { iddk }, MONTH),
  });

  /** What the user pool hands out at a sign-in or renewal. */
  const openSession = async (person: Person, username: string, pools: Pools, session: unknown = randomUUID()) => {
    const common = { sub: person.id, iss: issuer(pools.userPoolId), origin_jti: session };
    // Elsewhere the app has to ask for them.
    const areTokensIncluded = !config().login?.loginType?.endsWith('_dk');
    // Without a pair both dk claims are undefined, and they drop out when the token is serialised.
    const dokaro = person.iddk && areTokensIncluded ? await dokaroPair(person) : undefined;
    const roles = JSON.stringify(person.roles);
    return {
      AccessToken: await issue('access', { ...common, username, client_id: pools.appClientId }),
      RefreshToken: await issue('refresh', { ...common, username, client_id: pools.appClientId }, MONTH),
      IdToken: await issue('id', {
        ...common,
        aud: pools.appClientId,
        'cognito:username': username,
        preferred_username: person.username,
        email: person.email,
        name: person.name,
        family_name: person.familyName,
        zoneinfo: String(zoneHours()),
        zonename: TIME_ZONE,
        profile: JSON.stringify({ idgriu: person.idgriu, iddk: person.iddk, idndi: person.idndi }),
        'custom:user_identity': person.idndi,
        'custom:user_card': person.idgriu && `card-${person.idgriu}`,
        'custom:user_legal': person.acceptedTerms,
        'custom:user_roles': roles,
        'custom:user_roles_app': roles,
        dk_token: dokaro?.access_token,
        dk_refresh: dokaro?.refresh_token,
      }),
      ExpiresIn: HOUR,
      TokenType: 'Bearer',
    };
  };

  const endSession = (session: unknown) => endedSessions.add(session);
  /** Those handed out so far; they can be renewed. */
  const expireDokaro = () => {
    // The old id has to be ended before it is replaced. All people's dokaro tokens share this id,
    // so they expire together.
    endSession(dokaroSession);
    dokaroSession = randomUUID();
  };

  return { issue, read, openSession, dokaroPair, endSession, expireDokaro };
}
export type Tokens = ReturnType<typeof createTokens>;
