import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { failureStatus } from '../api/failure';
import { serviceErrorLog } from '../logs';
import type { StoreState } from '../store/StoreState';
import { UserApi } from './UserApi';
import { readPreferences, writePreferences } from './userPreferences';

type Token = string | null | undefined;

let renewal: Promise<void> | undefined;

async function renewToken(loginSaaS: unknown): Promise<void> {
  const [fullUsername, refreshToken] = await readPreferences('full_username', 'dk_refresh');
  const { data } = await UserApi.refreshToken(refreshToken, fullUsername, loginSaaS);
  if (!data.access_token) throw new Error('Wrong data received after refresh token api call');
  // Whoever has signed out meanwhile leaves no token.
  const [latest] = await readPreferences('dk_refresh');
  if (latest === refreshToken) {
    await writePreferences({ dk_token: data.access_token, dk_refresh: data.refresh_token });
  }
}

/** Calls that find the token expired at the same time wait for the same new one. */
function renewTokenOnce(loginSaaS: unknown): Promise<void> {
  renewal ??= renewToken(loginSaaS)
    .catch(serviceErrorLog)
    .finally(() => {
      renewal = undefined;
    });
  return renewal;
}

/** Calls the Dokaro service, and once more with a new token when the back end finds the stored one expired. */
export function* withDokaroToken<Answer>(send: (token: Token) => Promise<Answer>): SagaGenerator<Answer> {
  const [token, person] = yield* call(readPreferences, 'dk_token', 'full_username');
  try {
    return yield* call(send, token);
  } catch (error) {
    if (failureStatus(error) !== 401) throw error;
    const [latest] = yield* call(readPreferences, 'dk_token');
    const login = yield* select((state: StoreState) => state.config.appConfig?.login);
    if (latest === token) yield* call(renewTokenOnce, login?.loginSaaS);
    const [renewed, latestPerson] = yield* call(readPreferences, 'dk_token', 'full_username');
    // What one person has sent must not reach the next one's account.
    if (latestPerson !== person) throw error;
    return yield* call(send, renewed);
  }
}
