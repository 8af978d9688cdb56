import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import type { InitialParams } from '../core/initialParams';
import { checkLogs } from '../core/logs';
import { launchParams } from '../platform/hostApp';
import { keepSplash } from '../platform/splash';
import { startTimeout } from '../platform/timers';
import { HeadStart } from './HeadStart';

checkLogs();
keepSplash();
startTimeout(() => {
  // On a phone its library is a large one, and runs while the storage is being read.
  const push: typeof import('../navigation/notifications/backgroundPush') = require('../navigation/notifications/backgroundPush');
  push.setupBackgroundPushNotifications();
}, 0);

/** The platform runs the script without a window to hand over a push message; nothing renders then. */
function HeadlessCheck(platformParams: InitialParams) {
  const initialParams = launchParams(platformParams);
  return initialParams.isHeadless ? null : <HeadStart initialParams={initialParams} />;
}

// A host app starts the component by this name; the app's own projects and the browser page start the root.
AppRegistry.registerComponent('QUMO', () => HeadlessCheck);
registerRootComponent(HeadlessCheck);
