import { AppState, type NativeEventSubscription } from 'react-native';

let last: NativeEventSubscription | undefined;

/**
 * Calls the listener each time the person leaves the app, the last moment to save something. A new listener takes the
 * last one's place: the script may go on when the app is opened again.
 */
export function onAppPaused(listener: () => void): void {
  last?.remove();
  last = AppState.addEventListener('change', (state) => {
    if (state !== 'active') listener();
  });
}
