/*
 * Turns the payload of the identity token into the flat claims that the session check stores and
 * shows. Simple claims become a text or null; the profile and the roles are JSON within a text and
 * are parsed first.
 */
import type { AppConfig } from '../config/appConfig';
import { capitalizeAllFirstLetters } from '../DateUtils';

interface TokenProfile {
  idgriu?: unknown;
  iddk?: unknown;
  idndi?: unknown;
}

/** Claims come as texts or numbers; an empty one says nothing. */
const textOf = (value: unknown): string | null => String(value ?? '') || null;

/** What the sign-in token says about the person. */
export function readClaims(payload: Record<string, unknown>, login: AppConfig['login']) {
  // Without a profile the three ids are null. Text that isn't JSON throws, which fails the session
  // check.
  const profile: TokenProfile = JSON.parse(textOf(payload.profile) ?? '{}');
  // The kind of login decides which claim holds the roles; without it the list is empty.
  const roles: string[] = JSON.parse(
    textOf(payload[login?.loginSaaS ? 'custom:user_roles_app' : 'custom:user_roles']) ?? '[]',
  );
  const name = capitalizeAllFirstLetters(textOf(payload.name) ?? '') || null;
  const familyName = capitalizeAllFirstLetters(textOf(payload.family_name) ?? '');
  return {
    username: textOf(payload.preferred_username),
    fullUsername: textOf(payload['cognito:username']),
    name,
    fullName: [name, familyName].filter(Boolean).join(' ') || null,
    timeZone: textOf(payload.zonename),
    timeZoneOld: Number(payload.zoneinfo) || 0,
    userIdentity: textOf(payload['custom:user_identity']),
    userLegal: textOf(payload['custom:user_legal']),
    userCard: textOf(payload['custom:user_card']),
    dkToken: textOf(payload.dk_token),
    dkRefresh: textOf(payload.dk_refresh),
    idgriu: textOf(profile.idgriu),
    iddk: textOf(profile.iddk),
    idndi: textOf(profile.idndi),
    roles,
  };
}
