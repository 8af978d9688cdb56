const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Lets the app save to the shared download folder on Android 10 and ask whether a chat app is installed. */
module.exports = function withSharedFiles(config) {
  return withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$['android:requestLegacyExternalStorage'] =
      'true';
    const chat = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'whatsapp' } }],
    };
    manifest.queries = [{ intent: [...(manifest.queries?.[0]?.intent ?? []), chat] }];
    return android;
  });
};
