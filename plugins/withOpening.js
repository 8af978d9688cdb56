const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

const LAUNCHER = 'campus.traces.LauncherActivity';

const CREATION = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const NEW_INTENT = `  // The script asks what has opened the app once it runs, which may be later.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

const FORGET_FORMER = `    // What has opened the app before doesn't do so again: a new link or message follows in onNewIntent.
    val isReopened = savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isReopened) setIntent(Intent())
`;

// By itself Android would end an activity that another one has started.
const STEP_BACK = `override fun invokeDefaultOnBackPressed() {
    if (!moveTaskToBack(false)) super.invokeDefaultOnBackPressed()
  }`;

const CHANGES = [
  [/^import android\.os\.Build$/m, 'import android.content.Intent'],
  [CREATION, `${NEW_INTENT}${CREATION}${FORGET_FORMER}`],
  [/override fun invokeDefaultOnBackPressed\(\) \{[\s\S]*?\n {2}\}/, STEP_BACK],
];

function changeActivity(activity) {
  const { modResults } = activity;
  if (modResults.contents.includes(NEW_INTENT)) return activity;
  modResults.contents = CHANGES.reduce((source, [found, replacement]) => {
    const changed = source.replace(found, () => replacement);
    if (changed === source) throw new Error(`The main activity is written in another way than before: no ${found}`);
    return changed;
  }, modResults.contents);
  return activity;
}

const isLauncher = ({ category = [] }) =>
  category.some(({ $ }) => $['android:name'] === 'android.intent.category.LAUNCHER');

function giveIcon(android) {
  const main = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
  const filters = main['intent-filter'] ?? [];
  const launching = filters.filter(isLauncher);
  if (launching.length === 0) return android;
  main['intent-filter'] = filters.filter((filter) => !isLauncher(filter));
  AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).activity?.push({
    $: { 'android:name': LAUNCHER, 'android:theme': '@style/Theme.App.SplashScreen', 'android:exported': 'true' },
    'intent-filter': launching,
  });
  return android;
}

/**
 * On Android a link or a pressed message opens the app once, also after the phone has ended it in the background, and
 * its icon leaves the sign-in page open that somebody has left to fetch a code.
 */
module.exports = function withOpening(config) {
  return withAndroidManifest(withMainActivity(config, changeActivity), giveIcon);
};
