import { Amplify } from 'aws-amplify';
import { fetchAuthSession, signIn, signInWithRedirect, signOut } from 'aws-amplify/auth';
import { defaultStorage } from 'aws-amplify/utils';
import { openSignInPage } from '../../platform/signInPage';
import { limitTime } from '../../platform/timers';
import { API } from '../api/API';
import { areTokensRefused } from '../api/failure';
import { tokenStorage } from '../api/tokenStorage';
import type { AppConfig } from '../config/appConfig';
import { getCurrentLanguage } from '../i18n/Translator';
import { serviceErrorLog } from '../logs';
import type { CodeInfo, Notice } from './userSlice';

/** The answer of every Dokaro-account call; a `status` other than "ok" turns the request down. */
export interface DokaroAnswer {
  status?: string;
  errores?: string[];
  mensaje?: string;
}

type Stored = string | null | undefined;

const PLATFORM_TIMEOUT = 45_000;
const SIGN_OUT_TIMEOUT = 3_000;
const json = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** The sign-in platform waits for an answer without end, and the person would look at the loader as long. */
const inTime = <Answer>(answer: Promise<Answer>, milliseconds = PLATFORM_TIMEOUT) =>
  limitTime(answer, milliseconds, 'The sign-in platform does not answer');

/** Without it the platform takes the session for one that began with a password, and opens no sign-out page. */
async function dropHostedSignIn(): Promise<void> {
  const { userPoolClientId } = Amplify.getConfig().Auth?.Cognito ?? {};
  await tokenStorage.clear();
  await defaultStorage.removeItem(`CognitoIdentityServiceProvider.${userPoolClientId}.oauthSignIn`);
}

/** The platform tells the university first; the phone forgets the session also when that fails or gets no answer. */
async function closeSession(isConnected = true): Promise<void> {
  // The page would only be an error in front of the app.
  if (!isConnected) await dropHostedSignIn();
  await inTime(signOut(), SIGN_OUT_TIMEOUT).catch(serviceErrorLog);
  await Promise.all([tokenStorage.clear(), Amplify.clearCredentials()]);
}

/** A session without tokens has ended. Tokens that are turned down may only be old: their renewal tells. */
async function findSession() {
  try {
    return await fetchAuthSession();
  } catch (error) {
    if (!areTokensRefused(error)) throw error;
    return fetchAuthSession({ forceRefresh: true });
  }
}

async function openSession(username: string, password: string, clientMetadata: Record<string, string>) {
  const input = { username, password, options: { clientMetadata } };
  try {
    return await signIn(input);
  } catch (error) {
    // An earlier session that the app no longer uses must not keep the next person out.
    if (!(error instanceof Error) || error.name !== 'UserAlreadyAuthenticatedException') throw error;
    await closeSession();
    return signIn(input);
  }
}

const authPath = (loginSaaS: unknown, path: string) => `${loginSaaS ? '/authsaas' : '/auth'}${path}`;

/** Where the workflows reach the sign-in platform and the back end's account calls. Failures go to the caller. */
export const UserApi = {
  getCurrentUser: () => inTime(findSession()),

  /** Only its single calls have a limit: after one in all, a late answer would open an account though a failure was told. */
  signIn: (
    username: string,
    password: string,
    authType?: string,
    token?: string,
    credentials: AppConfig['credentials'] = {},
  ) =>
    openSession(username.toLowerCase(), password, {
      access_key: credentials.access_key ?? '',
      secret_key: credentials.secret_key ?? '',
      password,
      auth_type: authType ?? '',
      ...(token && { token }),
    }),

  samlLogin: (providerId: string, isHosted: boolean) =>
    signInWithRedirect({
      ...(!isHosted && { provider: { custom: providerId } }),
      options: { preferPrivateSession: true, authSessionOpener: openSignInPage },
    }),

  logout: closeSession,

  invitationCodeCheck: (code?: string) =>
    API.get<DokaroAnswer & { info?: CodeInfo }>('/dk/auth/invitationcode', { queryParams: { invitation_code: code } }),

  registerDkUser: (
    nombre?: string,
    primer_apellido?: string,
    segundo_apellido?: string,
    password?: string,
    email?: string,
    documento_identificacion?: string | number,
    codigo?: string,
  ) =>
    API.post<DokaroAnswer>('/dk/auth/userregister', {
      body: { nombre, primer_apellido, segundo_apellido, documento_identificacion, email, password, codigo },
    }),

  recoveryPasswordDk: (email?: string) => API.post<DokaroAnswer>('/dk/auth/recoverpassword', { body: { email } }),

  refreshToken: (refreshToken: Stored, userName: Stored, loginSaaS: unknown) =>
    API.post<{ access_token?: string; refresh_token?: string }>(authPath(loginSaaS, '/dokaro/refreshtoken'), {
      headers: json,
      queryParams: { 'custom:dk_refresh': refreshToken, userName },
      body: {},
    }),

  changePassword: (token: Stored, password?: string, new_password?: string) =>
    API.post<DokaroAnswer>('/dk/auth/passwordchange', {
      headers: json,
      queryParams: { 'custom:dk_token': token },
      body: { password, new_password },
    }),

  /** Only the address changes; the back end asks for the other fields and ignores them. */
  changeMail: (email: string | undefined, token: Stored) =>
    API.post<DokaroAnswer>('/dk/auth/userchange', {
      headers: json,
      queryParams: { 'custom:dk_token': token },
      body: {
        nombre: 'debug',
        primer_apellido: 'debug2',
        segundo_apellido: 'debug3',
        email,
        documento_identificacion: '00000000T',
      },
    }),

  getNotice: () =>
    API.get<Notice[]>('/cms/noticeenteringapp', { queryParams: { langcode: getCurrentLanguage(), list: 'true' } }),

  checkRoles: (user_name: Stored, dk_token: Stored, auth_type: Stored, loginSaaS: unknown) =>
    API.post<{ roles?: string[]; updated?: boolean }>(authPath(loginSaaS, '/user/rolecheck'), {
      queryParams: { user_name, dk_token, auth_type },
      body: {},
    }),

  getDkToken: (user_idgriu: string, loginSaaS: unknown) =>
    API.post<{ dk_token?: string; dk_refresh?: string }>(authPath(loginSaaS, '/dokaro/gettoken'), {
      queryParams: { user_idgriu },
      body: {},
    }),
};
