import { BuildConfig } from '../../platform/BuildConfig';
import { canExitApp, exitApp } from '../../platform/exitApp';
import { GoBackSdk } from '../../platform/hostApp';
import { ScreenCodes } from '../screenCodes';
import { currentState } from '../store/storeAccess';

interface BackNavigation {
  canGoBack(): boolean;
  goBack(): void;
  navigate(screen: string): void;
  reset(state: { routes: { name: string }[] }): void;
}

/** Whether a step back leads anywhere before someone is in: neither a browser nor an iPhone lets an app close itself. */
export const canLeave = (navigation?: Pick<BackNavigation, 'canGoBack'> | null): boolean =>
  BuildConfig.SDK || canExitApp() || Boolean(navigation?.canGoBack());

/**
 * One step back: to the last screen, else to what the screen does at the root, else out of the app. A screen that a link
 * has opened leads to the first one: not every phone lets an app close itself, and Android brings it back as it was left.
 */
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
  else {
    const name = currentState().config.initialScreen ?? ScreenCodes.core.home;
    if (!canExitApp()) navigation?.navigate(name);
    else {
      // Only tabs have a history, and before the sign-in there are none to go to. It begins anew, or a step back would
      // bring the link's screen again.
      if (state?.history) navigation?.reset({ routes: [{ name }] });
      exitApp();
    }
  }
}
