import { Amplify } from 'aws-amplify';
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito';
import { Hub } from 'aws-amplify/utils';
import { useLayoutEffect } from 'react';
import { BuildConfig } from '../../platform/BuildConfig';
import { redirectAddress } from '../../platform/redirectAddress';
import type { AppConfig } from '../config/appConfig';
import { type AppDispatch, useAppDispatch, useAppSelector } from '../store/hooks';
import { currentState } from '../store/storeAccess';
import UserActions from '../user/userSlice';
import { areTokensRefused, hasSessionExpired, isRecord, wasCanceled } from './failure';
import { limitPlatformCalls } from './limitPlatformCalls';
import { tokenStorage } from './tokenStorage';

export const awsConfig = () => ({
  REST: { app: { endpoint: BuildConfig.API_ENDPOINT, region: BuildConfig.COGNITO_REGION } },
});

export function isSimpleLoginType(appConfig?: AppConfig | null): boolean {
  const loginType = appConfig?.login?.loginType ?? '';
  return !loginType.includes('saml') && !loginType.includes('hosted_ui');
}

export function awsConfigAuth(appConfig: AppConfig) {
  const hosted = appConfig.login?.loginSaaS ? appConfig.authentication?.saml?.appDomain : undefined;
  return {
    domain: hosted || BuildConfig.SAML_DOMAIN,
    redirectSignIn: [redirectAddress(BuildConfig.SAML_REDIRECT)],
    redirectSignOut: [redirectAddress(BuildConfig.SAML_LOGOUT)],
    responseType: isSimpleLoginType(appConfig) ? ('token' as const) : ('code' as const),
    scopes: [],
  };
}

/** Without an `AppConfig` only the REST part is set, so that the configuration service can be reached. */
export function configureAuthPlatform(appConfig?: AppConfig | null): void {
  if (!appConfig) {
    Amplify.configure({ API: awsConfig() });
    return;
  }
  limitPlatformCalls();
  const pools = appConfig.login?.loginSaaS ? appConfig.authentication?.main : undefined;
  Amplify.configure({
    API: awsConfig(),
    Auth: {
      Cognito: {
        userPoolId: pools?.userPoolId || BuildConfig.COGNITO_USER_POOL,
        userPoolClientId: pools?.appClientId || BuildConfig.COGNITO_WEB_CLIENT,
        identityPoolId: pools?.identityPoolId || BuildConfig.COGNITO_IDENTITY_POOL,
        userPoolEndpoint: BuildConfig.USER_POOL_ENDPOINT,
        identityPoolEndpoint: BuildConfig.IDENTITY_POOL_ENDPOINT,
        loginWith: { oauth: awsConfigAuth(appConfig) },
      },
    },
  });
  // Each configuration goes back to the platform's own storage, where the tokens lie in the clear.
  cognitoUserPoolsTokenProvider.setKeyValueStorage(tokenStorage);
}

interface AuthEvent {
  event: string;
  data?: unknown;
}

const errorOf = ({ data }: AuthEvent): unknown => (isRecord(data) ? data.error : undefined);

/** A hosted sign-in that has come back to the app restores the session, or has to say that it failed. */
function onSamlEvent(payload: AuthEvent, dispatch: AppDispatch): void {
  if (payload.event === 'signInWithRedirect') {
    dispatch(UserActions.userRequest());
    dispatch(UserActions.setLoaderSpinner());
  } else if (payload.event === 'signInWithRedirect_failure' && !wasCanceled(errorOf(payload))) {
    dispatch(UserActions.signInFailure(errorOf(payload)));
  }
}

/** No call of a session that has ended is answered: it is closed, and the person can sign in again. */
function onTokenEvent(payload: AuthEvent, dispatch: AppDispatch): void {
  if (payload.event !== 'tokenRefresh_failure' || !areTokensRefused(errorOf(payload))) return;
  const { isLoggedIn, userChecked } = currentState().user;
  if (userChecked && !isLoggedIn) return;
  if (hasSessionExpired(errorOf(payload))) dispatch(UserActions.signInFailure(errorOf(payload)));
  // Until then the start is looking at the session itself.
  if (userChecked) dispatch(UserActions.logoutRequest());
}

/** Keeps the sign-in platform in step with `AppConfig`, and listens for the hosted sign-in's return and a session's end. */
export function useSamlEvents(): void {
  const dispatch = useAppDispatch();
  const appConfig = useAppSelector((state) => state.config.appConfig);

  // Done before the effects of the screens: a form may wait for the configuration to send what was typed.
  useLayoutEffect(() => {
    configureAuthPlatform(appConfig);
    if (!appConfig || BuildConfig.SDK) return undefined;
    return Hub.listen('auth', ({ payload }) => {
      onSamlEvent(payload, dispatch);
      onTokenEvent(payload, dispatch);
    });
  }, [appConfig, dispatch]);
}
