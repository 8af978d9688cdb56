import type { InitialParams } from '../core/initialParams';
import { LoginNavigation } from '../signin/LoginNavigation';

/** The modules of the tabs, which no sign-in screen needs. */
export const loadTabs = (): typeof import('../navigation/AppNavigation') => require('../navigation/AppNavigation');

interface NavigatorProps {
  loginCompleted: boolean;
  initialParams: InitialParams;
  initialArea?: string;
}

export function NavigatorComponent({ loginCompleted, initialParams, initialArea }: NavigatorProps) {
  if (!loginCompleted) return <LoginNavigation initialParams={initialParams} />;
  const { AppNavigation } = loadTabs();
  return <AppNavigation sdkPath={initialParams.PATH} initialArea={initialArea} />;
}
