import { call, put, select } from 'typed-redux-saga';
import { BuildConfig } from '../../platform/BuildConfig';
import { wasCanceled } from '../api/failure';
import type { AppConfig } from '../config/appConfig';
import { errorLog, serviceErrorLog } from '../logs';
import type { StoreState } from '../store/StoreState';
import { getParametersUserDefault, RoleCodes } from './roles';
import type { UserApi } from './UserApi';
import { writePreferences } from './userPreferences';
import UserActions from './userSlice';

type Api = typeof UserApi;

const selectAppConfig = (state: StoreState): AppConfig => state.config.appConfig ?? {};

function* signInAs(api: Api, username?: string, password = '', authType?: string, hostToken?: string) {
  const { credentials } = yield* select(selectAppConfig);
  // A phone's keyboard adds a blank to the word that it completes.
  const platformName = `${credentials?.access_key}-${username?.trim()}`;
  const { isSignedIn } = yield* call(api.signIn, platformName, password, authType, hostToken, credentials);
  // A password that must be changed first comes as an answer, not as the refusal that it is to the person.
  if (!isSignedIn) {
    throw Object.assign(new Error('The sign-in asks for a further step'), { name: 'PasswordResetRequiredException' });
  }
}

function* reportFailure(error: unknown) {
  errorLog('Login', error);
  yield* put(UserActions.userFailure(error));
}

export function* signIn(
  api: Api,
  { username, password, authType, sdkDk }: ReturnType<typeof UserActions.signInRequest>,
) {
  try {
    yield* signInAs(api, username, password, authType);
    // Without a type this removes one that an earlier sign-in left.
    yield* call(writePreferences, { auth_type: authType });
    yield* put(UserActions.setLoaderSpinner());
    yield* put(UserActions.userRequest(undefined, undefined, undefined, undefined, sdkDk));
  } catch (error) {
    yield* reportFailure(error);
  }
}

/** The host app's token says who the person is. */
export function* sdkLogin(api: Api, { jweToken }: ReturnType<typeof UserActions.sdkLoginRequest>) {
  try {
    const { credentials, login } = yield* select(selectAppConfig);
    const password = BuildConfig.SDK_SIGNIN_PASSWORD;
    yield* signInAs(api, credentials?.username, password, login?.loginType, jweToken);
    yield* call(writePreferences, { lastSdkLoginIsSaas: String(Boolean(login?.loginSaaS)) });
    yield* put(UserActions.userRequest());
  } catch (error) {
    yield* reportFailure(error);
  }
}

export function* guestLogin(api: Api, { rol }: ReturnType<typeof UserActions.guestLoginRequest>) {
  try {
    const appConfig = yield* select(selectAppConfig);
    const username = getParametersUserDefault(rol, appConfig);
    yield* signInAs(api, username, appConfig.publicAccessAuth?.password, 'guest');
    const isGuest = rol === RoleCodes.guests;
    yield* put(UserActions.userRequest(isGuest, !isGuest, rol));
  } catch (error) {
    yield* reportFailure(error);
  }
}

/** Ends a session that an earlier sign-in may have left open. */
function* checkUserSession(api: Api) {
  try {
    yield* call(api.logout);
  } catch {
    // Nothing was open, or the new sign-in replaces it.
  }
}

/** Opens the hosted sign-in page; the platform's redirect event goes on from there. */
export function* samlLogin(api: Api, _action: unknown) {
  try {
    const { authentication, login } = yield* select(selectAppConfig);
    const provider = login?.loginSaaS ? authentication?.saml?.idp : BuildConfig.SAML_PROVIDER;
    const isHosted = Boolean(login?.loginSaaS && login.loginType?.includes('hosted_ui'));
    if (login?.loginType) yield* call(writePreferences, { auth_type: login.loginType });
    yield* checkUserSession(api);
    yield* call(api.samlLogin, provider ?? '', isHosted);
  } catch (error) {
    // Or the login screen would speak of a wrong password.
    if (wasCanceled(error)) return;
    serviceErrorLog(error);
    yield* put(UserActions.userFailure(error));
  }
}
