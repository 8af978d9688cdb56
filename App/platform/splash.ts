import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the launch picture until there is something to show in its place. */
export function keepSplash(): void {
  preventAutoHideAsync().catch(() => undefined);
}

export function hideSplash(): void {
  hideAsync().catch(() => undefined);
}
