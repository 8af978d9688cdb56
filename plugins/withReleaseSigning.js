const { resolve } = require('node:path');
const { withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');

const RELEASE = `signingConfigs {
        release {
            storeFile file(MYAPP_UPLOAD_STORE_FILE)
            storePassword MYAPP_UPLOAD_STORE_PASSWORD
            keyAlias MYAPP_UPLOAD_KEY_ALIAS
            keyPassword MYAPP_UPLOAD_KEY_PASSWORD
        }`;

function signRelease(gradle) {
  const signed = gradle
    .replace('signingConfigs {', RELEASE)
    .replace(/(buildTypes \{[\s\S]*?release \{[\s\S]*?signingConfig signingConfigs\.)debug/, '$1release');
  if (!signed.includes(RELEASE) || !signed.includes('signingConfig signingConfigs.release')) {
    throw new Error('The Android project has no place for the release signing');
  }
  return signed;
}

/**
 * Signs the Android release with the university's own key; without its passwords the debug key stays. They are read
 * here, since what app.config.ts holds travels inside the app.
 */
module.exports = function withReleaseSigning(config) {
  const { env } = process;
  if (!env.MYAPP_UPLOAD_STORE_PASSWORD || !env.MYAPP_UPLOAD_KEY_PASSWORD) return config;
  const withKey = withGradleProperties(config, (gradle) => {
    const settings = {
      MYAPP_UPLOAD_STORE_FILE: resolve(
        gradle.modRequest.projectRoot,
        env.MYAPP_UPLOAD_STORE_FILE || 'PELK_QUMO.keystore',
      ),
      MYAPP_UPLOAD_KEY_ALIAS: env.MYAPP_UPLOAD_KEY_ALIAS || 'PELK_QUMO',
      MYAPP_UPLOAD_STORE_PASSWORD: env.MYAPP_UPLOAD_STORE_PASSWORD,
      MYAPP_UPLOAD_KEY_PASSWORD: env.MYAPP_UPLOAD_KEY_PASSWORD,
    };
    for (const [key, value] of Object.entries(settings)) gradle.modResults.push({ type: 'property', key, value });
    return gradle;
  });
  return withAppBuildGradle(withKey, (gradle) => {
    gradle.modResults.contents = signRelease(gradle.modResults.contents);
    return gradle;
  });
};
