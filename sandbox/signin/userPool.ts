/*
 * Answers the user pool's operations. A sign-in takes two calls: the first checks the account and
 * the app's keys and starts a password exchange, the second checks the proof and opens a session.
 * The secret block sent to the client links the two calls. Renewal and revocation work on the
 * refresh token and on the session id inside it. Refusals are thrown as PoolError.
 */
import type { University } from '../area';
import type { Person } from '../people';
import { OWN_POOLS, type Pools, SDK_SIGNIN_PASSWORD, SHARED_POOLS } from '../settings';
import { startExchange } from './srp';

/** A refusal in the form in which the pools tell of it. */
export class PoolError extends Error {
  constructor(
    readonly type: string,
    message: string,
  ) {
    super(message);
  }
}

type Metadata = Partial<Record<'access_key' | 'secret_key' | 'password' | 'auth_type' | 'token', string>>;

/**
 * One shape serves all the operations, so each field is optional and the handlers deal with
 * missing ones themselves.
 */
interface PoolRequest {
  ClientId?: string;
  AuthFlow?: string;
  AuthParameters?: { USERNAME?: string; SRP_A?: string };
  ChallengeName?: string;
  ChallengeResponses?: Record<string, string>;
  ClientMetadata?: Metadata;
  RefreshToken?: string;
  Token?: string;
}

/**
 * An unknown account, wrong app keys and a wrong password all give this same refusal, so the
 * answer doesn't tell which it was.
 */
const refused = () => new PoolError('NotAuthorizedException', 'Incorrect username or password.');

export function poolsOf(clientId: string | undefined): Pools {
  const pools = [OWN_POOLS, SHARED_POOLS].find(({ appClientId }) => appClientId === clientId);
  if (!pools) throw new PoolError('ResourceNotFoundException', `User pool client ${clientId} does not exist.`);
  return pools;
}

export function createUserPool({ people, tokens, config }: University) {
  // Sign-ins that have begun but not been answered, by the secret block in base64 as the client
  // returns it.
  const exchanges = new Map<
    string,
    { person: Person; pools: Pools; isProof: (sign: string, time: string) => boolean }
  >();

  /** The account behind the platform's user name, which begins with the app's access key. */
  function findAccount(username: string): Person | undefined {
    // With the access key "montealba", the name "montealba-laia.serra" leads to "laia.serra". The
    // prefix is in lower case and compared exactly, so the name has to begin in lower case too.
    const prefix = `${config().credentials?.access_key}-`.toLowerCase();
    return username.startsWith(prefix) ? people.find(username.slice(prefix.length)) : undefined;
  }

  /** The password that opens the account in this kind of sign-in; none when the app or the kind isn't accepted. */
  function passwordFor(person: Person, { access_key, secret_key, auth_type, token }: Metadata): string | undefined {
    const { credentials } = config();
    if (access_key !== credentials?.access_key || secret_key !== credentials?.secret_key) return undefined;
    if (auth_type === 'dk' && !person.iddk) return undefined;
    // A sign-in without a token, or with an empty one, uses the person's own password. A token
    // that matches the person's host token switches to the fixed SDK password, so the client has
    // to run the exchange with that one.
    if (!token) return person.password;
    return token === person.hostToken ? SDK_SIGNIN_PASSWORD : undefined;
  }

  function initiateAuth({ ClientId, AuthFlow, AuthParameters, ClientMetadata = {} }: PoolRequest) {
    const pools = poolsOf(ClientId);
    const { USERNAME = '', SRP_A = '' } = AuthParameters ?? {};
    if (AuthFlow !== 'USER_SRP_AUTH') throw new PoolError('InvalidParameterException', `${AuthFlow} is not enabled.`);
    const person = findAccount(USERNAME);
    const password = person && passwordFor(person, ClientMetadata);
    // The exchange hashes only the part of the pool id after the underscore, "Montealba" for
    // "eu-central-1_Montealba". The result stays falsy when there is no account, no accepted
    // password or an unusable client value, and all of these are refused together.
    const exchange = password && startExchange(pools.userPoolId.split('_')[1] ?? '', USERNAME, password, SRP_A);
    if (!person || !exchange) throw refused();
    exchanges.set(exchange.secretBlock, { person, pools, isProof: exchange.isProof });
    return {
      ChallengeName: 'PASSWORD_VERIFIER',
      ChallengeParameters: {
        USERNAME,
        USER_ID_FOR_SRP: USERNAME,
        SALT: exchange.salt,
        SRP_B: exchange.serverValue,
        SECRET_BLOCK: exchange.secretBlock,
      },
    };
  }

  async function respondToAuthChallenge({ ChallengeResponses = {} }: PoolRequest) {
    const {
      USERNAME = '',
      PASSWORD_CLAIM_SECRET_BLOCK = '',
      PASSWORD_CLAIM_SIGNATURE = '',
      TIMESTAMP = '',
    } = ChallengeResponses;
    const exchange = exchanges.get(PASSWORD_CLAIM_SECRET_BLOCK);
    // Removed before the proof is checked, so each block allows a single attempt and a wrong
    // password means starting again.
    exchanges.delete(PASSWORD_CLAIM_SECRET_BLOCK);
    if (!exchange?.isProof(PASSWORD_CLAIM_SIGNATURE, TIMESTAMP)) throw refused();
    const AuthenticationResult = await tokens.openSession(exchange.person, USERNAME, exchange.pools);
    return { AuthenticationResult, ChallengeParameters: {} };
  }

  async function renew({ ClientId, RefreshToken }: PoolRequest) {
    const pools = poolsOf(ClientId);
    const claims = await tokens.read('refresh', RefreshToken);
    const person = people.findBy('id', String(claims?.sub));
    // The token must belong to the client that asks. One issued for the other pools is refused
    // like an expired one.
    if (!claims || !person || claims.client_id !== pools.appClientId) {
      throw new PoolError('NotAuthorizedException', 'Refresh Token has expired');
    }
    // The session id is carried over so that a later revocation still reaches the renewed tokens.
    // The new refresh token is left out of the answer, so the client goes on with the one it has
    // and that token's original expiry.
    const { RefreshToken: _kept, ...AuthenticationResult } = await tokens.openSession(
      person,
      String(claims.username),
      pools,
      claims.origin_jti,
    );
    return { AuthenticationResult };
  }

  async function revoke({ Token }: PoolRequest) {
    const claims = await tokens.read('refresh', Token);
    // Ending the session also makes its access and ID tokens unreadable. A token that can't be
    // read is passed over, and the answer is the same empty object.
    if (claims) tokens.endSession(claims.origin_jti);
    return {};
  }

  const operations: Record<string, (request: PoolRequest) => object | Promise<object>> = {
    InitiateAuth: initiateAuth,
    RespondToAuthChallenge: respondToAuthChallenge,
    GetTokensFromRefreshToken: renew,
    RevokeToken: revoke,
  };
  return operations;
}
