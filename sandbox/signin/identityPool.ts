/*
 * Exchanges an ID token from the user pool for temporary keys with which an app signs its calls. A
 * client first asks for its identity and then for credentials, presenting the token both times.
 * The issued keys go into a map that is returned beside the operations, in the form that the
 * signature check takes.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import type { University } from '../area';
import type { Person } from '../people';
import { OWN_POOLS, REGION, SHARED_POOLS } from '../settings';
import { PoolError } from './userPool';

const HOUR = 3_600_000;

/** Keys with which a person's app signs its calls. */
export interface Credentials {
  person: Person;
  secretKey: string;
  sessionToken: string;
  expires: number;
}

interface PoolRequest {
  IdentityPoolId?: string;
  IdentityId?: string;
  Logins?: Record<string, string>;
}

export function createIdentityPool({ people, tokens }: University) {
  const identities = new Map<string, string>();
  const credentials = new Map<string, Credentials>();

  // Only the first login is read. Its name is the issuer without the https scheme, so a token from
  // one pool doesn't pass under the name of the other. When the token can't be read the claims are
  // undefined, and the issuer comparison then fails as well.
  async function signedInPerson({ Logins = {} }: PoolRequest): Promise<Person> {
    const [login] = Object.entries(Logins);
    if (!login) {
      throw new PoolError('NotAuthorizedException', 'Unauthenticated access is not supported for this identity pool.');
    }
    const [provider, token] = login;
    const claims = await tokens.read('id', token);
    const person = people.findBy('id', String(claims?.sub));
    if (!person || claims?.iss !== `https://${provider}`) {
      throw new PoolError('NotAuthorizedException', 'Invalid login token. Token expired or not issued here.');
    }
    return person;
  }

  async function getId(request: PoolRequest) {
    if (![OWN_POOLS, SHARED_POOLS].some(({ identityPoolId }) => identityPoolId === request.IdentityPoolId)) {
      throw new PoolError('ResourceNotFoundException', `IdentityPool '${request.IdentityPoolId}' not found.`);
    }
    const { id } = await signedInPerson(request);
    // A person keeps the same identity on later calls, since the random one is made only when none
    // is stored.
    const IdentityId = identities.get(id) ?? `${REGION}:${randomUUID()}`;
    identities.set(id, IdentityId);
    return { IdentityId };
  }

  async function getCredentials(request: PoolRequest) {
    const person = await signedInPerson(request);
    // GetId has to come before this, and the identity must belong to the person in the token, not
    // merely exist.
    if (!request.IdentityId || identities.get(person.id) !== request.IdentityId) {
      throw new PoolError('ResourceNotFoundException', `Identity '${request.IdentityId}' not found.`);
    }
    const AccessKeyId = `ASIA${randomBytes(8).toString('hex').toUpperCase()}`;
    const SecretKey = randomBytes(30).toString('base64');
    const SessionToken = randomBytes(120).toString('base64');
    // Kept in milliseconds for comparison with the clock, but sent to the client in seconds.
    const expires = Date.now() + HOUR;
    credentials.set(AccessKeyId, { person, secretKey: SecretKey, sessionToken: SessionToken, expires });
    return {
      IdentityId: request.IdentityId,
      Credentials: { AccessKeyId, SecretKey, SessionToken, Expiration: expires / 1000 },
    };
  }

  const operations: Record<string, (request: PoolRequest) => Promise<object>> = {
    GetId: getId,
    GetCredentialsForIdentity: getCredentials,
  };
  return { operations, credentials };
}
