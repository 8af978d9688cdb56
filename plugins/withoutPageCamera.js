const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const SOURCE = 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';
const GIVEN = 'androidPermission = Manifest.permission.CAMERA;';
const REFUSED = 'continue; // The camera is for the app alone.';

/**
 * Android asks the person once, for the app as a whole, and the web view then hands the camera to every page without a
 * word. It has no setting for that, so its own source is changed before it is compiled.
 */
module.exports = function withoutPageCamera(config) {
  return withDangerousMod(config, [
    'android',
    (android) => {
      const { projectRoot } = android.modRequest;
      const manifest = require.resolve('react-native-webview/package.json', { paths: [projectRoot] });
      const file = join(dirname(manifest), SOURCE);
      const source = readFileSync(file, 'utf8');
      if (source.includes(REFUSED)) return android;
      if (!source.includes(GIVEN)) throw new Error('The web view gives pages the camera in another way than before');
      // A package may share its files with other copies of the project.
      writeFileSync(`${file}.new`, source.replace(GIVEN, REFUSED));
      renameSync(`${file}.new`, file);
      return android;
    },
  ]);
};
