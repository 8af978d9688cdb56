/**
 * Expo config plugin that changes the generated Android project in two places: the key's four
 * settings go into the Gradle properties, and the app's build.gradle refers to them by the same
 * names. Both steps ask readKey, so they agree on whether there is a key.
 */
const { resolve } = require('node:path');
const { WarningAggregator, withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');

/**
 * The block of signingConfigs stays open here, because the brace that closes it follows in the
 * text after the replaced words.
 */
const RELEASE = `signingConfigs {
        release {
            storeFile file(MYAPP_UPLOAD_STORE_FILE)
            storePassword MYAPP_UPLOAD_STORE_PASSWORD
            keyAlias MYAPP_UPLOAD_KEY_ALIAS
            keyPassword MYAPP_UPLOAD_KEY_PASSWORD
        }`;

function signRelease(gradle) {
  // A replace that finds nothing returns the text as it was, so only the check below notices a
  // template written differently.
  const signed = gradle
    .replace('signingConfigs {', RELEASE)
    .replace(/(buildTypes \{[\s\S]*?release \{[\s\S]*?signingConfig signingConfigs\.)debug/, '$1release');
  if (!signed.includes(RELEASE) || !signed.includes('signingConfig signingConfigs.release')) {
    throw new Error('The Android project has no place for the release signing');
  }
  return signed;
}

/** The settings of the university's key, or nothing when none of them is given. */
function readKey({ env }, projectRoot) {
  const settings = {
    MYAPP_UPLOAD_STORE_FILE: env.MYAPP_UPLOAD_STORE_FILE,
    MYAPP_UPLOAD_KEY_ALIAS: env.MYAPP_UPLOAD_KEY_ALIAS,
    MYAPP_UPLOAD_STORE_PASSWORD: env.MYAPP_UPLOAD_STORE_PASSWORD,
    MYAPP_UPLOAD_KEY_PASSWORD: env.MYAPP_UPLOAD_KEY_PASSWORD,
  };
  // One setting is enough to ask for the rest: with the alias alone, the error names both
  // passwords, while file and alias have defaults. A relative file starts from the project's root.
  if (!Object.values(settings).some(Boolean)) return undefined;
  settings.MYAPP_UPLOAD_STORE_FILE = resolve(projectRoot, settings.MYAPP_UPLOAD_STORE_FILE || 'PELK_QUMO.keystore');
  settings.MYAPP_UPLOAD_KEY_ALIAS ||= 'PELK_QUMO';
  const missing = Object.keys(settings).filter((name) => !settings[name]);
  if (missing.length > 0) throw new Error(`The release can't be signed without ${missing.join(' and ')}`);
  return settings;
}

/**
 * Signs the Android release with the university's own key; without one the debug key stays, which everybody has. Its
 * settings are read here, since what app.config.ts holds travels inside the app.
 */
module.exports = function withReleaseSigning(config) {
  const withKey = withGradleProperties(config, (gradle) => {
    const settings = readKey(process, gradle.modRequest.projectRoot);
    if (!settings)
      WarningAggregator.addWarningAndroid('signing', 'The release gets the debug key: keep it to yourselves');
    for (const [key, value] of Object.entries(settings ?? {})) gradle.modResults.push({ type: 'property', key, value });
    return gradle;
  });
  return withAppBuildGradle(withKey, (gradle) => {
    if (readKey(process, gradle.modRequest.projectRoot))
      gradle.modResults.contents = signRelease(gradle.modResults.contents);
    return gradle;
  });
};
