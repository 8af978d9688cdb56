import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import type { InitialParams } from '../core/initialParams';
import { checkLogs } from '../core/Utils';
import { setupBackgroundPushNotifications } from '../navigation/notifications/pushNotifications';
import { launchParams } from '../platform/hostApp';
import { keepSplash } from '../platform/splash';
import { App } from './App';

checkLogs();
keepSplash();
setupBackgroundPushNotifications();

/** The platform runs the script without a window to hand over a push message; nothing is drawn then. */
function HeadlessCheck(platformParams: InitialParams) {
  const initialParams = launchParams(platformParams);
  return initialParams.isHeadless ? null : <App initialParams={initialParams} />;
}

// A host app starts the component by this name; the app's own projects and the browser page start the root.
AppRegistry.registerComponent('QUMO', () => HeadlessCheck);
registerRootComponent(HeadlessCheck);
