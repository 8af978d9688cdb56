import { AppState } from 'react-native';

/** Calls the listener each time the person leaves the app, the last moment to save something. */
export function onAppPaused(listener: () => void): void {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') listener();
  });
}
