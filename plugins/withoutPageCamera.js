const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withAppBuildGradle, withDangerousMod } = require('expo/config-plugins');

const SOURCE = 'src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';
const GIVEN = 'androidPermission = Manifest.permission.CAMERA;';
const REFUSED = 'continue; // The camera is for the app alone.';

/** Packages that are installed anew have lost the change, and the build would not notice. */
const CHECK = `
if (!project(':react-native-webview').file('${SOURCE}').text.contains('${REFUSED}')) {
    throw new GradleException('The installed react-native-webview gives the camera to every web page: run "npx expo prebuild" again')
}
`;

function refuseCamera(android) {
  const manifest = require.resolve('react-native-webview/package.json', { paths: [android.modRequest.projectRoot] });
  const file = join(dirname(manifest), 'android', SOURCE);
  const source = readFileSync(file, 'utf8');
  if (source.includes(REFUSED)) return android;
  if (!source.includes(GIVEN)) throw new Error('The web view gives pages the camera in another way than before');
  // A package may share its files with other copies of the project.
  writeFileSync(`${file}.new`, source.replace(GIVEN, REFUSED));
  renameSync(`${file}.new`, file);
  return android;
}

/**
 * Android asks the person once, for the app as a whole, and the web view then hands the camera to every page without a
 * word. It has no setting for that, so its own source is changed before it is compiled.
 */
module.exports = function withoutPageCamera(config) {
  return withAppBuildGradle(withDangerousMod(config, ['android', refuseCamera]), (gradle) => {
    if (!gradle.modResults.contents.includes(CHECK)) gradle.modResults.contents += CHECK;
    return gradle;
  });
};
