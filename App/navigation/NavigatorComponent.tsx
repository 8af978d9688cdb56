/*
 * Shows the app or the sign-in, whichever `loginCompleted` asks for; when it changes, one
 * navigator is unmounted with its state and the other starts afresh.
 */
import type { InitialParams } from '../core/startup/initialParams';
import { LoginNavigation } from '../signin/LoginNavigation';
import { AppNavigation } from './AppNavigation';

interface NavigatorProps {
  loginCompleted: boolean;
  initialParams: InitialParams;
  initialArea?: string;
}

export const NavigatorComponent = ({ loginCompleted, initialParams, initialArea }: NavigatorProps) =>
  loginCompleted ? (
    <AppNavigation sdkPath={initialParams.PATH} initialArea={initialArea} />
  ) : (
    <LoginNavigation initialParams={initialParams} />
  );
