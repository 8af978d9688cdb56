import type { BuildConstants } from '../App/platform/BuildConfig';

export const REGION = 'eu-central-1';

export interface Pools {
  userPoolId: string;
  appClientId: string;
  identityPoolId: string;
}

/** The university's own pools. */
export const OWN_POOLS: Pools = {
  userPoolId: `${REGION}_Montealba`,
  appClientId: 'montealbasandboxwebclient1',
  identityPoolId: `${REGION}:00000000-0000-4000-8000-000000000001`,
};

/** The pools that an app uses while its configuration has `login.loginSaaS` on. */
export const SHARED_POOLS: Pools = {
  userPoolId: `${REGION}_Universal`,
  appClientId: 'universalsandboxwebclient1',
  identityPoolId: `${REGION}:00000000-0000-4000-8000-000000000002`,
};

export const SDK_SIGNIN_PASSWORD = '10203040';
export const APP_SCHEME = 'montealba';

/** The build constants of an app that points at the university at this address. */
export const settings = (url: string): BuildConstants => ({
  APP_DOMAIN: APP_SCHEME,
  MYAPP_ID: 'example.montealba.campus',
  APP_CONFIG_KEY: '00000000000000000000000000000011',
  APP_CONFIG_SECRET_KEY: '00000000000000000000000000000012',
  ENVIRONMENT: 'sandbox',
  API_ENDPOINT: url,
  COGNITO_REGION: REGION,
  COGNITO_USER_POOL: OWN_POOLS.userPoolId,
  COGNITO_WEB_CLIENT: OWN_POOLS.appClientId,
  COGNITO_IDENTITY_POOL: OWN_POOLS.identityPoolId,
  SAML_PROVIDER: '00000000000000000000000000000021',
  // The sign-in client only speaks https to this host; the university answers both on its one port.
  SAML_DOMAIN: new URL(url).host,
  SAML_REDIRECT: 'redirect',
  SAML_LOGOUT: 'logout',
  USER_POOL_ENDPOINT: `${url}/userpool`,
  IDENTITY_POOL_ENDPOINT: `${url}/identitypool`,
  SDK_SIGNIN_PASSWORD,
  MAP_DATA: {
    tags: [
      'library',
      'installation',
      'transport',
      'parking',
      'technologicalsupport',
      'event',
      'sportsfacility',
      'accommodation',
      'publicservice',
      'restaurant',
    ],
  },
  MAP_TILES: `${url}/plan/{theme}/{language}/{z}/{x}/{y}.svg`,
  SDK: false,
  HUAWEI: false,
});
