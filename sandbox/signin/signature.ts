/*
 * Checks that a request was signed with keys handed out by the identity pool. It looks up the key,
 * tests session token, expiry, clock and scope, then rebuilds the signed text from what arrived
 * and computes the signature again. Any change to the method, path, query, signed headers or body
 * gives another result. The answer is the person, or a string with the reason for refusal.
 */
import { createHash, createHmac } from 'node:crypto';
import type { Person } from '../people';
import { REGION } from '../settings';
import type { Credentials } from './identityPool';

const MAXIMUM_SKEW = 5 * 60_000;
const FORM =
  /^AWS4-HMAC-SHA256 Credential=([^/]+)\/((\d{8})\/([^/]+)\/([^/]+)\/aws4_request), SignedHeaders=([^,]+), Signature=([0-9a-f]+)$/;

const sha256 = (value: string | Buffer) => createHash('sha256').update(value).digest('hex');
const hmac = (key: string | Buffer, value: string) => createHmac('sha256', key).update(value).digest();
/**
 * The built-in function leaves the characters !'()* as they are, but the signing rules want them
 * escaped too: "a*" becomes "a%2A".
 */
const escapeUri = (value: string) =>
  encodeURIComponent(value).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/**
 * Pairs are sorted after escaping, so "b=2&a=1" and "a=1&b=2" give the same text.
 */
function canonicalQuery(query: URLSearchParams): string {
  return [...query]
    .map(([name, value]) => `${escapeUri(name)}=${escapeUri(value)}`)
    .sort()
    .join('&');
}

/** Who signed the request (AWS Signature Version 4), or why it is turned down. */
export function readSignature(request: Request, body: Buffer, known: Map<string, Credentials>): Person | string {
  const header = (name: string) => request.headers.get(name) ?? '';
  if (!header('authorization')) return 'Missing Authentication Token';
  // A header that doesn't fit the form leaves the key id empty, and the lookup below then refuses
  // it as an invalid token.
  const [, keyId = '', scope = '', date = '', region, service, signedHeaders = '', signature] =
    FORM.exec(header('authorization')) ?? [];
  const credentials = known.get(keyId);
  if (!credentials || header('x-amz-security-token') !== credentials.sessionToken) {
    return 'The security token included in the request is invalid.';
  }
  if (credentials.expires < Date.now()) return 'The security token included in the request is expired';
  const time = header('x-amz-date');
  const signedAt = Date.parse(time.replace(/^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z$/, '$1-$2-$3T$4:$5:$6Z'));
  // Written as a negated "less than" because a malformed time gives NaN, for which every
  // comparison is false. It is thus refused too.
  if (!(Math.abs(Date.now() - signedAt) < MAXIMUM_SKEW)) return `Signature not yet current or expired: ${time}`;
  if (region !== REGION || service !== 'execute-api') return `Credential should be scoped to ${REGION}/execute-api.`;

  const url = new URL(request.url);
  const names = signedHeaders.split(';');
  if (!names.includes('host') || !names.includes('x-amz-date')) return "'Host' and 'X-Amz-Date' must be signed.";
  // The path is escaped once more on top of the escaping it arrived with, so "%20" turns into
  // "%2520", and the slashes are then restored. Headers follow the order in which the client
  // listed them, and the empty entry makes the blank line that ends them.
  const canonicalRequest = [
    request.method,
    encodeURIComponent(url.pathname).replaceAll('%2F', '/'),
    canonicalQuery(url.searchParams),
    ...names.map((name) => `${name}:${header(name).trim().replace(/\s+/g, ' ')}`),
    '',
    signedHeaders,
    sha256(body),
  ].join('\n');
  const toSign = ['AWS4-HMAC-SHA256', time, scope, sha256(canonicalRequest)].join('\n');
  // The secret is folded with date, region, service and a fixed ending, each result being the key
  // for the next step. Changing the order would change the signature.
  const key = [date, region, service, 'aws4_request'].reduce<string | Buffer>(hmac, `AWS4${credentials.secretKey}`);
  return hmac(key, toSign).toString('hex') === signature
    ? credentials.person
    : 'The request signature we calculated does not match the signature you provided.';
}
