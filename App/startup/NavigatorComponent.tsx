/*
 * Chooses between the sign-in and the tabs by whether the login is completed. Each navigator's
 * modules are required inside a function, so they run at the first call and not on import; later
 * calls get the same module back, which lets start-up load one before it renders.
 */
import type { InitialParams } from '../core/initialParams';

/** The modules of the tabs, which no sign-in screen needs. */
export const loadTabs = (): typeof import('../navigation/AppNavigation') => require('../navigation/AppNavigation');

export const loadSignIn = (): typeof import('../signin/LoginNavigation') => require('../signin/LoginNavigation');

interface NavigatorProps {
  loginCompleted: boolean;
  initialParams: InitialParams;
  initialArea?: string;
}

export function NavigatorComponent({ loginCompleted, initialParams, initialArea }: NavigatorProps) {
  if (!loginCompleted) {
    const { LoginNavigation } = loadSignIn();
    return <LoginNavigation initialParams={initialParams} />;
  }
  const { AppNavigation } = loadTabs();
  return <AppNavigation sdkPath={initialParams.PATH} initialArea={initialArea} />;
}
