import Constants from 'expo-constants';

/** What differs between the builds of the universities. The texts come from the build's settings (app.config.ts). */
export interface BuildConstants {
  APP_DOMAIN: string;
  MYAPP_ID: string;
  APP_CONFIG_KEY: string;
  APP_CONFIG_SECRET_KEY: string;
  ENVIRONMENT: string;
  API_ENDPOINT: string;
  COGNITO_REGION: string;
  COGNITO_USER_POOL: string;
  COGNITO_WEB_CLIENT: string;
  COGNITO_IDENTITY_POOL: string;
  SAML_PROVIDER: string;
  SAML_DOMAIN: string;
  SAML_REDIRECT: string;
  SAML_LOGOUT: string;
  /** The pools' addresses where they aren't the region's own. */
  USER_POOL_ENDPOINT?: string;
  IDENTITY_POOL_ENDPOINT?: string;
  /** Goes with the host app's token at its sign-in; only embedded builds have it. */
  SDK_SIGNIN_PASSWORD?: string;
  MAP_DATA: { tags: string[] };
  /** The address of the browser map's pictures, with {theme}, {language}, {z}, {x} and {y}; phones have a map of their own. */
  MAP_TILES?: string;
  SDK: boolean;
  HUAWEI: boolean;
}

declare global {
  /** A page can set build constants before it loads the app. */
  var qumoBuild: Partial<BuildConstants> | undefined;
}

const NONE: BuildConstants = {
  APP_DOMAIN: '',
  MYAPP_ID: '',
  APP_CONFIG_KEY: '',
  APP_CONFIG_SECRET_KEY: '',
  ENVIRONMENT: '',
  API_ENDPOINT: '',
  COGNITO_REGION: '',
  COGNITO_USER_POOL: '',
  COGNITO_WEB_CLIENT: '',
  COGNITO_IDENTITY_POOL: '',
  SAML_PROVIDER: '',
  SAML_DOMAIN: '',
  SAML_REDIRECT: '',
  SAML_LOGOUT: '',
  MAP_DATA: { tags: [] },
  SDK: false,
  HUAWEI: false,
};

export const BuildConfig: BuildConstants = { ...NONE, ...Constants.expoConfig?.extra, ...globalThis.qumoBuild };

/** The names of the settings without which this build can't start; the app tells of them instead of failing later. */
export function missingConstants(): string[] {
  const missing = Object.entries(BuildConfig).flatMap(([name, value]) => (value === '' ? [name] : []));
  // The host app brings the keys of the configuration service itself.
  if (!BuildConfig.SDK) return missing;
  const own = missing.filter((name) => name !== 'APP_CONFIG_KEY' && name !== 'APP_CONFIG_SECRET_KEY');
  return BuildConfig.SDK_SIGNIN_PASSWORD ? own : [...own, 'SDK_SIGNIN_PASSWORD'];
}
