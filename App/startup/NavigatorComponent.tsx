import type { InitialParams } from '../core/initialParams';
import { AppNavigation } from '../navigation/AppNavigation';
import { LoginNavigation } from '../signin/LoginNavigation';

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
