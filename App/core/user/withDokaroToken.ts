import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { failureStatus, isRefused } from '../api/failure';
import type { AppConfig } from '../config/appConfig';
import { serviceErrorLog } from '../logs';
import type { StoreState } from '../store/StoreState';
import { UserApi } from './UserApi';
import { readPreferences, writePreferences } from './userPreferences';

type Token = string | null | undefined;
type Login = AppConfig['login'];

/** The sign-in of some universities brings no token of the Dokaro service: it is asked for there. */
export async function fetchDokaroToken(idgriu: string | null | undefined, login: Login): Promise<void> {
  if (!idgriu || !/(^|_)dk$/.test(login?.loginType ?? '')) return;
  const [person] = await readPreferences('full_username');
  const { data } = await UserApi.getDkToken(idgriu, login?.loginSaaS);
  const [latest] = await readPreferences('full_username');
  if (latest === person) await writePreferences({ dk_token: data.dk_token, dk_refresh: data.dk_refresh });
}

let renewal: Promise<void> | undefined;

async function renewToken(login: Login): Promise<void> {
  const [fullUsername, refreshToken] = await readPreferences('full_username', 'dk_refresh');
  const { data } = await UserApi.refreshToken(refreshToken, fullUsername, login?.loginSaaS);
  if (!data.access_token) {
    serviceErrorLog(new Error('Wrong data received after refresh token api call'));
    return;
  }
  // Whoever has signed out meanwhile leaves no token.
  const [latest] = await readPreferences('dk_refresh');
  if (latest === refreshToken) {
    await writePreferences({ dk_token: data.access_token, dk_refresh: data.refresh_token });
  }
}

/** Calls that find the token expired at the same time wait for the same new one. */
function renewTokenOnce(login: Login): Promise<void> {
  renewal ??= renewToken(login)
    .catch((error) => {
      // Only a refusal says that the person has nothing there.
      if (!isRefused(error)) throw error;
      serviceErrorLog(error);
    })
    .finally(() => {
      renewal = undefined;
    });
  return renewal;
}

/** Calls the Dokaro service, and once more with a new token when the back end finds the stored one expired. */
export function* withDokaroToken<Answer>(send: (token: Token) => Promise<Answer>): SagaGenerator<Answer> {
  const login = yield* select((state: StoreState) => state.config.appConfig?.login);
  const [person, idgriu] = yield* call(readPreferences, 'full_username', 'idgriu');
  const findToken = async (): Promise<Token> => {
    const [token, latest] = await readPreferences('dk_token', 'full_username');
    // What one person has sent must not reach the next one's account.
    if (latest !== person) throw new Error('Somebody else is signed in by now');
    return token;
  };

  if (!(yield* call(findToken))) yield* call(fetchDokaroToken, idgriu, login);
  const token = yield* call(findToken);
  try {
    return yield* call(send, token);
  } catch (error) {
    if (failureStatus(error) !== 401) throw error;
    if ((yield* call(findToken)) === token) yield* call(renewTokenOnce, login);
    return yield* call(send, yield* call(findToken));
  }
}
