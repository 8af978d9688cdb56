import { BuildConfig } from '../../platform/BuildConfig';
import { exitApp } from '../../platform/exitApp';
import { GoBackSdk } from '../../platform/hostApp';

interface BackNavigation {
  canGoBack(): boolean;
  goBack(): void;
}

/** One step back: to the last screen, else to what the screen does at the root, else out of the app. */
export function checkGoBack(
  navigation?: BackNavigation | null,
  state?: { history?: readonly unknown[] } | null,
  onRoot?: (() => void) | null,
  toHost = false,
): void {
  if (toHost) {
    GoBackSdk.goBack();
    return;
  }
  // Tabs tell that they can go back when their history holds only the tab on show.
  if (navigation?.canGoBack() && state?.history?.length !== 1) navigation.goBack();
  else if (onRoot) onRoot();
  else if (BuildConfig.SDK) GoBackSdk.goBack();
  else exitApp();
}
